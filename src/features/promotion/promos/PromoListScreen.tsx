import type { ReactElement } from 'react'
import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import { PromoSettingSheet } from '@/widgets/sheets/SettingSheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import type { DirectDiscount, PromoVoucher } from '../business/records'
import type { usePromoList } from './usePromoList'

interface Props<Item extends DirectDiscount | PromoVoucher> {
  promos: ReturnType<typeof usePromoList<Item>>
  renderItem(item: Item): ReactElement
  create: { label: string; onPress(): void }
  empty: { title: string; subTitle: string; button: string }
}

/** A business's discounts or vouchers in two tabs, with the sheets to edit, switch off and delete them. */
export function PromoListScreen<Item extends DirectDiscount | PromoVoucher>(props: Props<Item>) {
  const { promos, renderItem, create, empty } = props
  const { list, sheets } = promos
  const { t, tCA } = translator
  const nothing = (
    <CardEmptyPanel
      icon={<IcEmptyI />}
      title={empty.title}
      subTitle={empty.subTitle}
      button={{ label: empty.button, onPress: create.onPress }}
    />
  )
  if (promos.isBlank) return nothing
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        ListHeaderComponent={
          <View style={tw`px-5 py-3`}>
            <FilterChips
              color="black40"
              options={[
                { id: 0, label: tCA('active') },
                { id: 1, label: tCA('not_active') },
              ]}
              selected={promos.tab}
              onPress={promos.setTab}
            />
          </View>
        }
        data={list.items}
        keyExtractor={({ rule_id }) => String(rule_id)}
        flatListStyle={tw`px-5 pb-6 pt-2`}
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={promos.reload}
        renderItem={({ item }) => renderItem(item)}
        flatListProps={{
          onEndReached: () => list.more(),
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<TicketPlaceholder />}>
              {nothing}
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
        ListFooterComponent={
          list.items.length > 0 && (
            <View style={tw`border-t border-black20 bg-white px-5 py-3`}>
              <ButtonNew onPress={create.onPress}>{create.label}</ButtonNew>
            </View>
          )
        }
      />
      <PromoSettingSheet
        ref={sheets.settingSheet}
        statusToggle={promos.statusToggle}
        onPressStatusToggle={promos.toggleStatus}
        onPressEditPromo={promos.edit}
        onPressDeletePromo={promos.askToDelete}
      />
      <ConfirmationSheet
        ref={sheets.askSheet}
        isPromo
        title={t('are_you_sure_want_to_delete_promo')}
        desc={t('promo_will_disappear_from_search')}
        titleStyle={{ textAlign: 'center' }}
        descStyle={{ textAlign: 'center' }}
        textButtonTop={tCA('confirm2')}
        textButtonBottom={tCA('cancel2')}
        onSubmit={(rule_id) => promos.remove(Number(rule_id))}
      />
      <SuccessPopUpSheet
        ref={sheets.successSheet}
        title={tCA('promo_deleted_successfull')}
        desc={t('create_more_promos')}
      />
    </>
  )
}
