import type { ReactNode } from 'react'
import { View } from 'react-native'
import { translator } from '../../i18n'
import { tw } from '../../theme'
import { Button } from '../buttons/Button'
import { ContainerScrollViewWrap } from '../containers/ContainerScrollViewWrap'
import { Typography } from '../text/Typography'

/** Stays at the bottom, while the form fades away behind it. */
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

interface Props {
  title: string
  description: string
  /** The text of the button that goes on. */
  next?: string
  isBusy: boolean
  onNext(): void
  children: ReactNode
}

/** One step of a road: what to do, the fields for it, and the way on. */
export const FormScreen = ({
  title,
  description,
  next = translator.t('next'),
  isBusy,
  onNext,
  children,
}: Props) => (
  <ContainerScrollViewWrap
    ListFooterComponent={
      <FormFooter>
        <Button text={next} isLoading={isBusy} onPress={onNext} />
      </FormFooter>
    }
  >
    <Typography type="Heading2" role="heading">
      {title}
    </Typography>
    <Typography color="black2" containerStyle="mt-2 mb-7">
      {description}
    </Typography>
    {children}
  </ContainerScrollViewWrap>
)
