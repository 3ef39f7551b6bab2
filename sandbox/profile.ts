import type { UserProfile } from '../src/features/profile/records.ts'
import { on } from './api.ts'

on('GetProfile', 'member', ({ user }): UserProfile => {
  const { password: _, status: __, invited_by: ___, ...profile } = user
  return profile
})
