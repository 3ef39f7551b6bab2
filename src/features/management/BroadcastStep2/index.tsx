import { type Ref, useRef, useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IcTime } from '@/asset/icons/places'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { BroadcastMessage } from '@/features/business/dashboard/records'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { doubleJson } from '@/utilities/forms'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { useSending } from '@/widgets/inputs/useSending'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { Typography } from '@/widgets/text/Typography'
import { StepHeader } from '../broadcast/StepHeader'
import { limitSendTime } from '../broadcast/sendTimes'
import type { AgendaPart } from '../broadcast/slotChoice'
import { resetToBusiness } from '../resetToBusiness'
import { SelectedLimitBookingSheet } from '../slots/SelectedLimitBookingSheet'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BROADCAST_STEP_2]: {
      data: { agenda: AgendaPart[]; from_date: string; to_date: string }
      /** The message of the stored broadcast, empty for a new one. */
      detail: BroadcastMessage | ''
      screen: 'create' | 'experience' | 'broadcast'
      broadcast_group?: number
    }
  }
}

const blank: BroadcastMessage = { title: '', description: '', delivery_time: '' }

/** What a broadcast says, and when it is sent. */
export default function BroadcastStep2({ route }: ScreenProps<typeof name.BROADCAST_STEP_2>) {
  const { data, detail, screen, broadcast_group } = route.params
  const dispatch = useDispatch()
  const { isBusy, sending } = useSending()
  const options = limitSendTime()
  const [message, setMessage] = useState(detail || blank)
  const { title, description, delivery_time } = message
  const time = options.find(({ id }) => id === delivery_time)
  const times = useRef<SheetHandle>(null)
  const success = useRef<SheetHandle>(null)
  const { t, tCA } = translator

  const write = (fields: Partial<BroadcastMessage>) => setMessage((now) => ({ ...now, ...fields }))

  function send() {
    const broadcast = {
      agenda: data.agenda.map(doubleJson),
      from_date: data.from_date,
      to_date: data.to_date,
      title,
      description,
      delivery_time,
    }
    if (screen === 'broadcast')
      dispatch(
        dashboardBusiness.editBroadcast({
          data: { ...broadcast, broadcast_group: broadcast_group! },
          ...sending,
          cb: () => resetToBusiness([name.LIST_BROADCAST]),
        }),
      )
    else
      dispatch(
        dashboardBusiness.createBroadcast({
          data: broadcast,
          ...sending,
          cb: () => success.current?._onOpen(),
        }),
      )
  }

  return (
    <>
      <FormScreen
        ListHeaderComponent={<StepHeader step={2} />}
        button={{
          text: tCA('go_on'),
          disabled: !title || !description || !time,
          isLoading: isBusy,
          onPress: send,
        }}
        scrollViewStyle={tw`gap-8`}
      >
        <View style={tw`gap-3`}>
          <Typography type="Body-Semibold" role="heading">
            {t('send_broadcast')}
          </Typography>
          <SelectBoxNew
            leftIcon={<IcTime width={20} height={20} />}
            type="Small-Regular"
            placeholder={t('choose_limit_lime')}
            value={time?.name}
            onPress={() => times.current?._onOpen()}
          />
        </View>
        <InputTextNew<string>
          label={t('title_broadcast')}
          placeholder={t('placeholder_title_broadcast')}
          value={title}
          onChangeText={(title) => write({ title })}
          wraps
          maxLength={150}
        />
        <InputTextNew<string>
          label={t('detail_broadcast')}
          placeholder={t('placeholder_detail_broadcast')}
          value={description}
          onChangeText={(description) => write({ description })}
          multiline
          withMaximize
          maxLength={500}
          minHeight={120}
        />
      </FormScreen>
      <SelectedLimitBookingSheet
        ref={times}
        label={t('send_broadcast')}
        data={options}
        activeValue={time?.id}
        onSelectedValue={({ id }) => write({ delivery_time: id })}
      />
      <SuccessBroadcastSheet ref={success} closeFnc={() => resetToBusiness([name.AGENDA])} />
    </>
  )
}

const SuccessBroadcastSheet = ({ ref, closeFnc }: { ref: Ref<SheetHandle>; closeFnc(): void }) => (
  <SuccessPopUpSheet
    ref={ref}
    withCloseButton
    title={translator.t('success_send_broadcast')}
    desc={translator.t('desc_success_send_broadcast')}
    closeFnc={closeFnc}
  />
)
