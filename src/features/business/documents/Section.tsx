import type { ReactNode } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title: string
  isOptional?: boolean
  text?: string
  children: ReactNode
}

/** A part of the form with its own heading. */
export const Section = ({ title, isOptional, text, children }: Props) => (
  <View style={tw`gap-3`}>
    <View style={tw`gap-1`}>
      <View style={tw`flex-row flex-wrap items-baseline gap-1`}>
        <Typography type="Small-Semibold" role="heading">
          {title}
        </Typography>
        {isOptional && (
          <Typography type="xSmall-Regular" color="black40">
            ({translator.t('optional')})
          </Typography>
        )}
      </View>
      {text && (
        <Typography type="xSmall-Regular" color="black40">
          {text}
        </Typography>
      )}
    </View>
    {children}
  </View>
)
