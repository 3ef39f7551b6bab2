import type { ReactNode } from 'react'
import { translator } from '../../../i18n'
import { Button, ContainerScrollViewWrap, Typography } from '../../../widgets'
import { Footer } from './Footer'

interface Props {
  title: string
  description: string
  /** The text of the button that goes on. */
  next?: string
  isLoading: boolean
  onNext: () => void
  children: ReactNode
}

/** One step of a road that proves who somebody is: what to do, the field for it, and the way on. */
export const Step = ({
  title,
  description,
  next = translator.t('next'),
  isLoading,
  onNext,
  children,
}: Props) => (
  <ContainerScrollViewWrap
    ListFooterComponent={
      <Footer>
        <Button text={next} isLoading={isLoading} onPress={onNext} />
      </Footer>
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
