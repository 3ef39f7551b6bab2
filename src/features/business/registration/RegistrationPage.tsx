import { Fragment, type ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** The present step of three; 0 before the first one. */
  step?: number
  /** Shown on the blue band below the screen's header. */
  intro: string
  footer: ReactNode
  children: ReactNode
}

/** The frame of each page of a business's registration: an introduction, the progress and a footer. */
export const RegistrationPage = ({ step = 0, intro, footer, children }: Props) => (
  <ContainerScrollViewWrap scrollViewStyle={tw`p-0`} ListFooterComponent={<FormFooter>{footer}</FormFooter>}>
    <View style={tw`bg-blue`}>
      <Typography type="Small-Regular" color="white" containerStyle="px-4 pb-5 pt-1">
        {intro}
      </Typography>
      <View style={tw`h-5 rounded-t-5 bg-white`} />
    </View>
    <Steps reached={step} />
    <View style={tw`grow gap-5 px-4 py-5`}>{children}</View>
  </ContainerScrollViewWrap>
)

const Steps = ({ reached }: { reached: number }) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={`${reached}/3`}
    style={tw`flex-row items-center justify-center`}
  >
    {[1, 2, 3].map((step) => (
      <Fragment key={step}>
        {step > 1 && <View style={tw`h-px w-8 bg-black20`} />}
        <View
          style={tw.style(
            'h-8 w-8 items-center justify-center rounded-full',
            step <= reached ? 'bg-blue20' : 'bg-black20',
          )}
        >
          <Typography type="Small-Semibold" color={step <= reached ? 'blue50' : 'black40'}>
            {step}
          </Typography>
        </View>
      </Fragment>
    ))}
  </View>
)
