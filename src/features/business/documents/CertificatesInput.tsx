import { useRef, useState } from 'react'
import { View } from 'react-native'
import { IcClose } from '@/asset/icons/actions'
import { ImgFiletypePDF } from '@/asset/images'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { fromDocuments } from '@/widgets/media/pick'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import type { Certificate } from '../account/forms'
import { AddLink } from './AddLink'
import { FileSheet } from './FileSheet'
import { readable, shortName } from './fileName'
import { UploadBox } from './UploadBox'

interface Props {
  certificates: Certificate[]
  onAdd(certificate: Certificate): void
  onRemove(certificate: Certificate): void
}

const noFile = { file: '', fileName: '' }
const none = { ...noFile, name: '', organization: '' }

/** The certificates of a business as PDF files, each with its name and the organization that issued it. */
export function CertificatesInput({ certificates, onAdd, onRemove }: Props) {
  const sheet = useRef<SheetHandle>(null)
  const [next, setNext] = useState(none)
  const change = (fields: Partial<typeof none>) => setNext((now) => ({ ...now, ...fields }))
  const { t } = translator

  async function pick() {
    const [picked] = await fromDocuments('application/pdf')
    if (picked) change({ file: readable(picked.path), fileName: shortName(picked.name) })
  }

  return (
    <View>
      {certificates.map((certificate, i) => (
        <Row
          key={`${certificate.file} ${i}`}
          title={certificate.name}
          text={certificate.organization}
          onRemove={() => onRemove(certificate)}
        />
      ))}
      <AddLink text={t('add_certification')} onPress={() => sheet.current?._onOpen()} />
      <DoubleTapShield key={certificates.length} />
      <FileSheet
        ref={sheet}
        title={t('add_certification')}
        add={t('add_certificate')}
        isReady={!!next.file && !!next.name && !!next.organization}
        onAdd={() => {
          const { file, name, organization } = next
          onAdd({ file, name, organization })
          setNext(none)
        }}
      >
        {next.file ? (
          <Row title={next.fileName} onRemove={() => change(noFile)} />
        ) : (
          <UploadBox text={t('add_certificate_in_pdf')} onPress={pick} />
        )}
        <InputTextNew<string>
          label={t('certificate_name')}
          placeholder={t('enter_certificate_name')}
          wraps
          value={next.name}
          onChangeText={(name) => change({ name })}
        />
        <InputTextNew<string>
          label={t('organization')}
          placeholder={t('organization_issued')}
          wraps
          value={next.organization}
          onChangeText={(organization) => change({ organization })}
        />
      </FileSheet>
    </View>
  )
}

const Row = ({ title, text, onRemove }: { title: string; text?: string; onRemove(): void }) => (
  <View style={tw`min-h-11 flex-row items-center gap-3 py-2`}>
    <Image source={ImgFiletypePDF} style={tw`h-4 w-4`} aria-hidden />
    <View style={tw`flex-1 gap-0.5`}>
      <Typography type="Small-Semibold">{title}</Typography>
      {text && (
        <Typography type="xSmall-Regular" color="black40">
          {text}
        </Typography>
      )}
    </View>
    <TouchableOpacity
      accessibilityLabel={`${translator.t('delete')} ${title}`}
      hitSlop={12}
      onPress={onRemove}
    >
      <IcClose width={18} height={18} />
    </TouchableOpacity>
  </View>
)
