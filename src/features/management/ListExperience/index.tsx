import { View } from 'react-native'
import { IcCancelOrder, IcNewOrder, IcOther, IcRescheduleOrder } from '@/asset/icons/orders'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Typography } from '@/widgets/text/Typography'
import { CardExperienceCell, type ExperienceRow } from './CardExperienceCell'
import { EmptyListExperiencePanel } from './EmptyListExperiencePanel'

const menu = [
  { Icon: IcNewOrder, label: 'Pesanan Baru' },
  { Icon: IcRescheduleOrder, label: 'Permintaan jadwal' },
  { Icon: IcCancelOrder, label: 'Pesanan dibatalkan' },
  { Icon: IcOther, label: 'Lainnya' },
]

const experiences: ExperienceRow[] = []

/** An overview of orders and experiences. No other screen opens it yet. */
export default function ListExperience() {
  return (
    <ContainerFlatListWrap
      data={experiences}
      keyExtractor="label"
      renderItem={({ item, index }) => (
        <CardExperienceCell {...item} lastIndex={index === experiences.length - 1} />
      )}
      flatListProps={{
        ListHeaderComponent: (
          <View style={tw`pb-4`}>
            <View style={tw`flex-row items-center justify-between`}>
              <Typography type="Body-Semibold" role="heading">
                Daftar Pemesanan
              </Typography>
              <Typography type="Small-Regular" color="blue50">
                {translator.t('seeAll')}
              </Typography>
            </View>
            <View style={tw`mb-6 mt-4 flex-row justify-between`}>
              {menu.map(({ Icon, label }) => (
                <View key={label} style={tw`min-h-[90px] flex-1 items-center gap-2`}>
                  <View style={tw`h-10 justify-center`}>
                    <Icon />
                  </View>
                  <Typography type="xSmall-Regular" maxFontSizeMultiplier={1.15} style="text-center">
                    {label}
                  </Typography>
                </View>
              ))}
            </View>
            <Typography type="Body-Semibold" role="heading">
              Daftar Experience
            </Typography>
          </View>
        ),
        ListEmptyComponent: <EmptyListExperiencePanel />,
      }}
    />
  )
}
