import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ContainerScrollViewWrap } from '../containers/ContainerScrollViewWrap'
import { Typography } from '../text/Typography'

/** The footer of a form, which stays at the bottom. The fields above fade out under its gradient. */
export const FormFooter = ({ children }: { children: ReactNode }) => (
  <View style={tw`bg-white p-4`}>
    <View
      style={[
        tw`absolute -top-4 left-0 right-0 h-4`,
        {
          backgroundImage: 'linear-gradient(rgba(255,255,255,0), rgba(255,255,255,1))',
          pointerEvents: 'none',
        },
      ]}
    />
    {children}
  </View>
)

interface Props extends ComponentProps<typeof ContainerScrollViewWrap> {
  title?: string
  description?: string
  /** The button in the footer, which is always visible. */
  button?: ComponentProps<typeof Button> | false
}

/** A page with one task: what to do, the fields for it, and the button. */
export const FormScreen = ({ title, description, button, children, ...page }: Props) => (
  <ContainerScrollViewWrap
    isSent={!!button && button.isLoading}
    {...page}
    ListFooterComponent={
      button && (
        <FormFooter>
          <Button {...button} />
        </FormFooter>
      )
    }
  >
    {title && (
      <Typography type="Heading2" role="heading">
        {title}
      </Typography>
    )}
    {description && (
      <Typography color="black2" containerStyle="mt-2 mb-7">
        {description}
      </Typography>
    )}
    {children}
  </ContainerScrollViewWrap>
)
