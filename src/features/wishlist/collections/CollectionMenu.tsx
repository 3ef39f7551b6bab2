import { useNavigation, useRoute } from '@react-navigation/native'
import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import { IcEditPencil, IcShare, IcThreeDots, IcTrash } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import type { name as routes, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { AppEvent } from '@/widgets/events'
import { HeaderButton } from '@/widgets/headers/HeaderButton'
import { shareText } from '@/widgets/overlays/shareText'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import { SettingSheet } from '@/widgets/sheets/SettingSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { wishlist } from '../actions'
import { sayWithHeart } from './announce'
import { NameDialog } from './NameDialog'

/** The menu in the header of one's own collection, to share, rename or delete it. */
export function CollectionMenu() {
  const dispatch = useDispatch()
  const navigation = useNavigation<{ setParams(params: object): void }>()
  const { params } = useRoute() as ScreenProps<typeof routes.WISHLIST_BY_MY_COLLECTION>['route']
  const { collection_id, title = '', share_link } = params
  const menu = useRef<SheetHandle>(null)
  const confirmation = useRef<SheetHandle<undefined>>(null)
  /** What opens in the menu's place once it has closed. */
  const next = useRef<() => void>(undefined)
  const typed = useRef<string>(undefined)
  const { t, tCA } = translator

  const goOn = (open: () => void) => () => {
    next.current = open
    menu.current?._onClose()
  }

  const askName = () =>
    NameDialog.ask({
      title: tCA('edit_colection'),
      name: typed.current ?? title,
      onChange: (name) => {
        typed.current = name
      },
      onSave: rename,
    })

  const rename = (name: string) =>
    dispatch(
      wishlist.editCollection({
        data: { collection_id, name },
        cb({ data }) {
          navigation.setParams({ title: name })
          AppEvent.send('REFRESH_WISHLIST_PAGE')
          // The link for sharing contains the name, so the open collection loads it again.
          AppEvent.send('REFRESH_WISHLIST_BY_COLLECTION')
          sayWithHeart(data?.message)
        },
      }),
    )

  const remove = () =>
    dispatch(
      wishlist.deleteCollection({
        data: { collection_id },
        cb({ data }) {
          AppEvent.send('REFRESH_WISHLIST_PAGE')
          tellSuccess(data?.message)
          service.pop()
        },
      }),
    )

  return (
    <>
      <HeaderButton icon={<IcThreeDots />} label="setting" onPress={() => menu.current?._onOpen()} />
      <SettingSheet
        ref={menu}
        closeFnc={() => {
          next.current?.()
          next.current = undefined
        }}
        entries={() => [
          { icon: <IcShare />, text: tCA('share_collection'), onPress: () => shareText(share_link) },
          { icon: <IcEditPencil />, text: tCA('edit_colection'), onPress: goOn(askName) },
          {
            icon: <IcTrash />,
            text: tCA('delete_collection'),
            onPress: goOn(() => confirmation.current?._onOpen()),
          },
        ]}
      />
      <ConfirmationSheet
        ref={confirmation}
        title={t('are_you_sure_want_to_delete_this_collection')}
        desc={t('collection_not_able_find_if_you_delete_this')}
        titleStyle={tw`text-center`}
        descStyle={tw`text-center`}
        textButtonTop={tCA('confirm2')}
        textButtonBottom={tCA('cancel2')}
        onSubmit={remove}
      />
    </>
  )
}
