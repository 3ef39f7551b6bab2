import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { IcPDFDocument } from '@/asset/icons/services'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { boxes } from '../offer/CardListExperienceCell'
import type { MerchantSummary } from '../records'

export function MerchantInfoPanel({ description, certificates = [], photos = [] }: Partial<MerchantSummary>) {
  const { t, tCA } = translator
  return (
    <View style={tw`gap-8 pt-3`}>
      <Section title={tCA('description_of_business')}>
        <Typography type="Small-Regular" color="black50" style="leading-5">
          {description || '-'}
        </Typography>
      </Section>
      <Section title={tCA('certificate_of_business')}>
        {certificates.length
          ? certificates.map((certificate, i) => <Certificate key={i} {...certificate} />)
          : '-'}
      </Section>
      <Section title={tCA('photo')}>
        {photos.length ? (
          <View style={tw`flex-row flex-wrap gap-x-5 gap-y-4`}>
            {photos.map((photo, i) => (
              <MerchantPhotoCell key={i} {...photo} />
            ))}
          </View>
        ) : (
          <View style={tw`h-70`}>
            <CardEmptyPanel icon={<IcEmptyI />} subTitle={t('no_photo_from_organizer')} />
          </View>
        )}
      </Section>
    </View>
  )
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={tw`gap-3`}>
    <Typography type="Body" role="heading">
      {title}
    </Typography>
    {typeof children === 'string' ? <Typography type="Small-Regular">{children}</Typography> : children}
  </View>
)

const Certificate = (certificate: MerchantSummary['certificates'][number]) => (
  <TouchableOpacity
    boxProps={{ style: tw`min-h-11 flex-row items-center gap-3` }}
    onPress={() => service.push(name.OPEN_PDF, { pdfFile: certificate.file })}
  >
    <IcPDFDocument />
    <Typography type="Small-Regular" containerStyle="flex-1" numberOfLines={2}>
      {certificate.name}
    </Typography>
    <Typography type="Small-Semibold" color="blue50">
      {translator.tCA('see')}
    </Typography>
  </TouchableOpacity>
)

const MerchantPhotoCell = ({ file, caption }: MerchantSummary['photos'][number]) => (
  <TouchableOpacity
    accessibilityLabel={caption || translator.t('photo')}
    boxProps={{ style: tw`gap-2` }}
    onPress={() => service.push(name.IMAGE_DETAIL, { files: file, caption })}
  >
    <ImageAlt source={file} style={[boxes.grid, tw`rounded-3`]} />
    <Typography type="xSmall-Regular" numberOfLines={1} containerStyle={{ width: boxes.grid.width }}>
      {caption}
    </Typography>
  </TouchableOpacity>
)
