import type { InsiderTipList } from '../../src/features/contribution/records.ts'
import { on } from '../api.ts'
import { findPlace } from '../destination/destinations.ts'
import { typedText } from '../format.ts'
import { notify } from '../notifications.ts'
import { refuse, textOf } from '../refusal.ts'
import { keepMedia } from '../uploads.ts'
import { tipRecord } from './records.ts'
import { addTip, findTip, opinionsOf } from './store.ts'

on<{ place_id: number; offset?: number; limit?: number }>('TipsList', 'guest', (ask): InsiderTipList => {
  const { place_id, offset = 0, limit = 20 } = ask.data
  const { tips } = opinionsOf(findPlace(place_id))
  return {
    suggestion: tips.slice(offset, offset + limit).map((each) => tipRecord(each, ask)),
    tips_total: tips.length,
  }
})

on<{ review_id: number }>('GetTipsDetail', 'guest', (ask) => tipRecord(findTip(ask.data.review_id), ask))

on<{ review_id: number }>('LikeTips', 'member', ({ data, user }) => {
  const tip = findTip(data.review_id)
  const isLiked = tip.liked_by.includes(user.user_id)
  tip.liked_by = tip.liked_by.filter((id) => id !== user.user_id)
  if (isLiked) return
  tip.liked_by.push(user.user_id)
  if (!('user_id' in tip.by) || tip.by.user_id === user.user_id) return
  const { name } = findPlace(tip.place_id)
  notify(
    tip.by.user_id,
    ['like_tips', tip.id],
    [
      `<bold>${user.name}</bold> likes your tip about <bold>${name}</bold>`,
      `<bold>${user.name}</bold> menyukai tips kamu tentang <bold>${name}</bold>`,
    ],
    { avatar: user.avatar },
  )
})

on<{ place_id: string; title: string; text: string; file?: File | File[] }>('CreateTips', 'member', (ask) => {
  const { data, user } = ask
  const title = textOf(data.title)
  const content = textOf(data.text)
  if (!title || !content) refuse(['A tip needs a title and a text', 'Tips perlu judul dan isi'])
  addTip(findPlace(data.place_id), user.user_id, {
    title: typedText(title),
    content: typedText(content),
    files: keepMedia(data.file),
    likes: 0,
    liked_by: [],
  })
})
