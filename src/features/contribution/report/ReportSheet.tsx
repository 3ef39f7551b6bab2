import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { ImgSuccessReport } from '@/asset/images'
import { translator } from '@/i18n'
import type { LoadState } from '@/state/useLoadState'
import { colors, size, tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { Image } from '@/widgets/base/Image'
import { Button } from '@/widgets/buttons/Button'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { useKeyboardShown } from '@/widgets/containers/KeyboardFrame'
import { Loaded } from '@/widgets/empty/Loaded'
import { ErrorInput } from '@/widgets/inputs/ErrorInput'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetList } from '@/widgets/sheets/SheetList'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { TextBox } from '@/widgets/sheets/TextBox'
import { Typography } from '@/widgets/text/Typography'
import type { ReportReason, ReportReply } from '../records'

export interface ReportSheetHandle {
  _onOpen(): void
  _onClose(): void
  /** Shows the server's thanks instead of the reasons. */
  _onSuccess(): void
}

interface ReasonsProps {
  data: readonly ReportReason[]
  /** Whether the reasons are loading, have loaded or have failed to load. */
  reasons: LoadState
  /** With "experience" the title of the sheet speaks of a review, otherwise of tips. */
  type?: string
  isLoading?: boolean
  onPressSendReport(reason: ReportReason & { reportText: string }): void
}

interface Props extends ReasonsProps {
  ref?: Ref<ReportSheetHandle>
  successMessage?: ReportReply['message']
}

const textLength = { min: 10, max: 500 }

export function ReportSheet({ ref, successMessage, ...props }: Props) {
  const sheet = useRef<SheetHandle>(null)
  const [isSuccess, setSuccess] = useState(false)
  // Kept here, so that the text is still there when a closed sheet opens again.
  const [reportText, setReportText] = useState('')

  useImperativeHandle(ref, () => ({
    _onOpen: () => sheet.current?._onOpen(),
    _onClose: () => sheet.current?._onClose(),
    _onSuccess() {
      setSuccess(true)
      sheet.current?._onOpen()
    },
  }))

  return (
    <Sheet
      ref={sheet}
      height={isSuccess ? 390 : 'full'}
      isList
      label={translator.tCA('report')}
      closeFnc={() => setSuccess(false)}
    >
      {(_, close) =>
        isSuccess ? (
          <>
            <CloseButton onPress={close} />
            <Thanks {...successMessage} />
          </>
        ) : (
          <Reasons {...props} {...{ reportText, setReportText, close }} />
        )
      }
    </Sheet>
  )
}

const Thanks = ({ title, message }: { title?: string; message?: string }) => (
  <View style={tw`items-center gap-3`}>
    <Image
      source={ImgSuccessReport}
      resizeMode="contain"
      style={{ width: size.fullWidth - 66, aspectRatio: 2.5 }}
    />
    <Typography type="Heading3" style="text-center" containerStyle="mt-4" role="heading">
      {title}
    </Typography>
    <Typography type="Small-Regular" color="black50" style="text-center leading-5">
      {message}
    </Typography>
  </View>
)

interface TextProps {
  reportText: string
  setReportText(text: string): void
}

function Reasons({
  data,
  reasons,
  type,
  isLoading,
  onPressSendReport,
  ...props
}: ReasonsProps & TextProps & { close(): void }) {
  const [selected, setSelected] = useState<ReportReason>()
  const [errorReport, setErrorReport] = useState<string>()
  const isTyping = useKeyboardShown()
  const { t, tCA } = translator
  const { reportText } = props

  function send() {
    if (!selected) return
    if (selected.input_type === 'Text' && reportText.length < textLength.min)
      setErrorReport(t('reportMinLength'))
    else onPressSendReport({ ...selected, reportText })
  }

  const renderReason = (reason: ReportReason) => {
    const active = reason.report_id === selected?.report_id
    return (
      <>
        <ChoiceRow
          role="radio"
          isMarkFirst
          label={reason.text}
          active={active}
          onPress={() => setSelected(reason)}
        />
        {active && reason.input_type === 'Text' && (
          <ReportText
            error={errorReport}
            reportText={reportText}
            setReportText={(text) => {
              props.setReportText(text)
              setErrorReport(undefined)
            }}
          />
        )}
      </>
    )
  }

  return (
    <>
      {!isTyping && (
        <>
          <CloseButton onPress={props.close} />
          <SheetTitle containerStyle={tw`mb-4 mt-2`}>
            {t(type === 'experience' ? 'is_there_something_wrong_with_review' : 'is_there_something_wrong')}
          </SheetTitle>
        </>
      )}
      <SheetList
        data={data}
        keyExtractor={({ report_id }) => `${report_id}`}
        renderItem={({ item }) => renderReason(item)}
        ListEmptyComponent={<Loaded of={reasons} placeholder={<ActivityIndicator />} />}
        keyboardShouldPersistTaps="handled"
      />
      <Button
        text={tCA('send_report')}
        disabled={!selected}
        isLoading={isLoading}
        marginTop={16}
        onPress={send}
      />
    </>
  )
}

const ReportText = ({ error, reportText, setReportText }: TextProps & { error?: string }) => (
  <View style={tw`mb-2 gap-1`}>
    <TextBox
      multiline
      maxLength={textLength.max}
      placeholder={translator.t('report_placeholder')}
      value={reportText}
      onChangeText={setReportText}
      boxStyle={[tw`h-24`, !!error && { borderColor: colors.error }]}
    />
    <View style={tw`flex-row justify-between`}>
      <ErrorInput error={error ? [error] : []} style={tw`m-0 text-xs`} />
      <Typography type="xSmall-Regular" color="black40" containerStyle="ml-auto">
        {`${reportText.length}/${textLength.max}`}
      </Typography>
    </View>
  </View>
)
