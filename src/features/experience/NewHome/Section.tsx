import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'

export const Section = ({ children }: { children: ReactNode }) => <View style={tw`pt-8`}>{children}</View>
