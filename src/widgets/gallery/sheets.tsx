import { type ReactNode, type Ref, useRef, useState } from 'react'
import { View } from 'react-native'
import { ImgAntusiasNoBg, ImgSedihNoBg } from '@/asset/images'
import { tw } from '@/theme'
import { ButtonNew } from '../buttons/ButtonNew'
import { ConfirmationChangeProfileSheet } from '../sheets/ConfirmationChangeProfileSheet'
import { ConfirmationSheet } from '../sheets/ConfirmationSheet'
import { DetailSheet } from '../sheets/DetailSheet'
import { FilterByExperienceIdSheet } from '../sheets/FilterByExperienceIdSheet'
import { FilterByStatusSheet } from '../sheets/FilterByStatusSheet'
import { InfoSheet } from '../sheets/InfoSheet'
import { OptionSheet } from '../sheets/OptionSheet'
import { ReasonRejectionSheet } from '../sheets/ReasonRejectionSheet'
import { SelectPhotoSourceSheet } from '../sheets/SelectPhotoSourceSheet'
import { PromoSettingSheet } from '../sheets/SettingSheet'
import type { SheetHandle } from '../sheets/Sheet'
import { SheetInfo } from '../sheets/SheetInfo'
import { SuccessPopUpSheet } from '../sheets/SuccessPopUpSheet'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

const terms = [
  { description: 'Free cancellation until seven days before the experience' },
  { description: 'Half of the price is paid back until three days before; after that nothing is paid back' },
]
const booking = { bookingId: 7, cancellation_policy: terms }
const answers = { textButtonTop: 'Yes, Sure', textButtonBottom: 'No' }
const voucher = {
  ...{ name: 'Dry season', coupon_code: 'DRY10', from_date: '2026-05-01', to_date: 'Not Set' },
  ...{
    discount_type: 'Percentage',
    discount_amount: 10,
    maximum_discount: 50000,
    uses_limit: 100,
    time_used: 12,
  },
}
const statuses = [
  { status: 'all', text: 'All order status' },
  { status: 'complete', text: 'Order Completed' },
  { status: 'cancel', text: 'Order Cancelled' },
]
const reasons = [
  { id: 1, reason: 'I want to cancel the event' },
  { id: 2, reason: 'Participant doesn’t meet the requirements' },
]
const experiences = [
  { experience_id: 'all', name: 'All Business' },
  ...Array.from({ length: 60 }, (_, index) => ({
    experience_id: index + 1,
    name: index % 4 ? `Cooking class ${index}` : 'Sunrise at the crater rim, and breakfast with the farmers',
  })),
]

interface OpenerProps {
  name: string
  /** What the sheet is opened with. */
  value?: unknown
  children(ref: Ref<SheetHandle<any>>): ReactNode
}

const Opener = ({ name, value, children }: OpenerProps) => {
  const sheet = useRef<SheetHandle<any>>(null)
  return (
    <>
      <ButtonNew mode="ghost" onPress={() => sheet.current?._onOpen(value)}>
        {name}
      </ButtonNew>
      {children(sheet)}
    </>
  )
}

export function Sheets() {
  const [last, setLast] = useState('')
  const tell = (...what: unknown[]) => setLast(JSON.stringify(what))
  const closeFnc = () => setLast((said) => `${said} closed`)
  return (
    <Sample name="Sheets">
      <Typography type="Small-Regular" testID="sheet-said">
        {last}
      </Typography>
      <View style={tw`gap-3`}>
        <Opener name="Photo source">
          {(ref) => <SelectPhotoSourceSheet ref={ref} isAddPhoto openCameraPress={() => tell('camera')} />}
        </Opener>
        <Opener name="Confirm a cancellation" value={booking}>
          {(ref) => (
            <ConfirmationSheet
              {...answers}
              ref={ref}
              isCancellation
              appLanguage="en"
              title="Are you sure you want to cancel this order?"
              onSubmit={tell}
              closeFnc={closeFnc}
            />
          )}
        </Opener>
        <Opener name="Confirm with a link" value={{ bookingId: 7, urlType: 'manual', needSetupUrl: true }}>
          {(ref) => (
            <ConfirmationSheet
              {...answers}
              ref={ref}
              title="Do you want to confirm this order?"
              desc="The traveller is told at once."
              onSubmit={tell}
              closeFnc={closeFnc}
            />
          )}
        </Opener>
        <Opener name="Explain the statistics">{(ref) => <InfoSheet ref={ref} withCloseButton />}</Opener>
        <Opener name="Explain a payment">
          {(ref) => <InfoSheet ref={ref} isPaymentInfo title="Payment detail" />}
        </Opener>
        <Opener name="Explain terms">
          {(ref) => <InfoSheet ref={ref} isCancelInfo isList title="Cancellation Policy" desc={terms} />}
        </Opener>
        <Opener name="Download">
          {(ref) => (
            <OptionSheet
              ref={ref}
              isDownloadOption
              withCloseButton
              title="Choose file type"
              onPressOption={(value) => () => tell(value)}
            />
          )}
        </Opener>
        <Opener name="Change the phone number">
          {(ref) => <ConfirmationChangeProfileSheet ref={ref} onPressYes={() => tell('yes')} />}
        </Opener>
        <Opener name="Success">
          {(ref) => (
            <SuccessPopUpSheet
              ref={ref}
              withImage
              withCloseButton
              successImage={ImgAntusiasNoBg}
              title="Voucher created"
              desc="Travellers see it from now on."
              buttonText="Okay"
              onPress={() => tell('okay')}
              closeFnc={closeFnc}
            />
          )}
        </Opener>
        <Opener name="Menu of a voucher" value={7}>
          {(ref) => (
            <PromoSettingSheet
              ref={ref}
              statusToggle="Active"
              onPressStatusToggle={tell}
              onPressEditPromo={tell}
              onPressDeletePromo={tell}
            />
          )}
        </Opener>
        <Opener name="Terms of a voucher" value={voucher}>
          {(ref) => <DetailSheet ref={ref} withCloseButton />}
        </Opener>
        <Opener name="Filter by status" value="complete">
          {(ref) => <FilterByStatusSheet ref={ref} list={statuses} onSubmit={tell} closeFnc={closeFnc} />}
        </Opener>
        <Opener name="Filter by experience">
          {(ref) => (
            <FilterByExperienceIdSheet ref={ref} list={experiences} onSubmit={tell} closeFnc={closeFnc} />
          )}
        </Opener>
        <Opener name="Reject an order">
          {(ref) => (
            <ReasonRejectionSheet
              ref={ref}
              merchantCancellation
              isOrderRejection
              list={reasons}
              onSubmit={tell}
              closeFnc={closeFnc}
            />
          )}
        </Opener>
        <Opener name="Reject a complaint">
          {(ref) => (
            <ReasonRejectionSheet ref={ref} isComplaintRejection onSubmit={tell} closeFnc={closeFnc} />
          )}
        </Opener>
        <ButtonNew mode="ghost" onPress={openInfo}>
          Information
        </ButtonNew>
        <ButtonNew mode="ghost" onPress={openWarning}>
          Warning
        </ButtonNew>
      </View>
    </Sample>
  )
}

const openInfo = () =>
  SheetInfo.open({
    image: ImgSedihNoBg,
    title: 'Your account is no longer active',
    description: 'Contact us if you want to use it again.',
    buttonPrimary: { label: 'Contact us', onPress: ({ close }) => close() },
    buttonSecondary: { label: 'Cancel', onPress: ({ close }) => close() },
  })

const openWarning = () =>
  SheetInfo.open({
    closeButton: true,
    warning: true,
    title: 'Delete account',
    description: 'Your e-mail address is not verified yet.',
    buttonPrimary: { label: 'Confirm' },
  })
