import { View } from 'react-native'
import { IcAddPlus } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useMember } from '@/state/useMember'
import { colors, tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import { ReportSheet } from '../report/ReportSheet'
import { ReviewPlaceholder } from '../review/ReviewPlaceholder'
import { InsiderTipsCardCell } from '../tips/InsiderTipsCardCell'
import { useInsiderTips } from './useInsiderTips'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.INSIDER_TIPS]: { place_id: number | string }
  }
}

/** All tips for one place. */
export default function InsiderTips({ route }: ScreenProps<typeof name.INSIDER_TIPS>) {
  const { list, onRefresh, _onOpenSheet, reportSheet } = useInsiderTips(route.params.place_id)
  const asMember = useMember()
  const { t, tCA } = translator
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        data={list.items}
        keyExtractor="tips_id"
        isLoading={list.isLoading && list.items.length > 0}
        onRefresh={onRefresh}
        renderItem={({ item }) => (
          <View style={tw`pb-3`}>
            <InsiderTipsCardCell item={item} onPressReport={_onOpenSheet} />
          </View>
        )}
        flatListProps={{
          onEndReached: () => list.more(),
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<ReviewPlaceholder cards={4} />}>
              <Typography
                type="Small-Regular"
                color="black40"
                style="text-center leading-5"
                containerStyle="px-8 py-24"
              >
                {t('no_reviews_yet_be_the_first_reviewer')}
              </Typography>
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
        ListFooterComponent={
          <FormFooter>
            <Button
              text={tCA('add_tips')}
              leftIcon={<IcAddPlus width={18} height={18} stroke={colors.white} />}
              onPress={() => asMember(() => service.push(name.CREATE_TIPS, route.params))}
            />
          </FormFooter>
        }
      />
      <ReportSheet {...reportSheet} />
    </>
  )
}
