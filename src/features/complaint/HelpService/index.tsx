import { Fragment, useRef } from 'react'
import { type ScrollViewInstance, View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcInfo } from '@/asset/icons/states'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { colors, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { complaint } from '../actions'
import { RelatedComplaint } from '../complaints/RelatedComplaint'
import type { Attachment, ServiceChat } from '../records'
import { AnswerBox } from './AnswerBox'
import { Message } from './Message'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.HELP_SERVICE]: {
      service_id: number | string
      role?: 'dovuzezez' | 'merchant'
      isFromDashboardBusiness?: boolean
    }
  }
}

/** A conversation with customer service. */
export default function HelpService({ route }: ScreenProps<typeof name.HELP_SERVICE>) {
  const { service_id, isFromDashboardBusiness, role } = route.params
  const chat = useAnswer<ServiceChat>((callbacks) => complaint.getListChat({ service_id, ...callbacks }))
  const held = useSelector(selectors.chatList)
  const known = chat.data ?? (String(held.service_id) === String(service_id) ? held : {})
  const { contact_us, chat_list = [], experience, complain }: Partial<ServiceChat> = known
  useDidMount(chat.load)
  const scroll = useRef<ScrollViewInstance>(null)
  /** After people have sent a message, the page scrolls to its end to show it. */
  const hasWritten = useRef(false)
  const isOpen = contact_us && contact_us.status !== 'Solved'
  const openFile = (files: Attachment) =>
    service.push(isFromDashboardBusiness ? name.PREVIEW_IMAGE : name.COMPLAINT_IMAGE, {
      files,
      image_source: files.image_source,
    })
  return (
    <ContainerScrollViewWrap
      register
      scrollViewStyle={tw`gap-4 p-5`}
      scrollViewProps={{
        ref: scroll,
        onContentSizeChange: () => hasWritten.current && scroll.current?.scrollToEnd(),
      }}
      ListFooterComponent={
        isOpen && (
          <AnswerBox
            service_id={service_id}
            role={isFromDashboardBusiness ? 'merchant' : role}
            onSent={() => {
              hasWritten.current = true
              chat.retry()
            }}
          />
        )
      }
    >
      {contact_us ? (
        <>
          {!isFromDashboardBusiness && <State {...contact_us} />}
          {!isFromDashboardBusiness && experience && (
            <RelatedComplaint
              image={experience.thumbnail}
              name={experience.name}
              date={experience.created_at_format}
              bookingNumber={experience.booking_number}
              description={complain?.description}
            />
          )}
          <View role="log" style={tw`gap-4 rounded-4 bg-black10 p-4`}>
            <Message {...contact_us} onPressFile={openFile} />
            {chat_list.map((message, i) => (
              <Fragment key={i}>
                <View style={tw`h-px bg-outline`} />
                <Message {...message} onPressFile={openFile} />
              </Fragment>
            ))}
          </View>
        </>
      ) : (
        <Loaded of={chat} placeholder={<Placeholder />} />
      )}
    </ContainerScrollViewWrap>
  )
}

function State({ status, status_name, created_at_format }: ServiceChat['contact_us']) {
  const [ground, ink] =
    status === 'Solved' ? (['bg-green50', 'white'] as const) : (['bg-yellow10', 'black60'] as const)
  return (
    <>
      <View style={tw`flex-row items-center gap-3 rounded-3 p-4 ${ground}`}>
        <IcInfo stroke={colors[ink]} />
        <Typography type="Small-Semibold" color={ink} containerStyle="flex-1">
          {status_name}
        </Typography>
      </View>
      <Typography type="xSmall-Regular" containerStyle="self-center rounded-full bg-black20 px-3 py-1">
        {created_at_format}
      </Typography>
    </>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-5">
    {[1, 2, 3, 4].map((row) => (
      <Grey key={row} style="h-14 rounded-3" />
    ))}
  </Shimmer>
)
