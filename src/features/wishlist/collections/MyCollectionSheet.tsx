import { useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IcAddPlus } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { useMember } from '@/state/useMember'
import { useUserChange } from '@/state/useUserChange'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { collectionSheet, type WishlistItem } from '@/widgets/hearts/MyCollectionRef'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { CloseOnNavigation } from '@/widgets/overlays/CloseOnNavigation'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { wishlist } from '../actions'
import type { WishlistCollection } from '../records'
import { announce, sayWithHeart } from './announce'
import { NameDialog } from './NameDialog'

const idOf = ({ experienceId, placeId }: WishlistItem) =>
  experienceId ? { experience_id: experienceId } : { place_id: placeId }

/** Lets people choose the collection to save something in. Mounted once, it opens above any screen. */
export function MyCollectionSheet() {
  const dispatch = useDispatch()
  const asMember = useMember()
  const sheet = useRef<SheetHandle<WishlistItem>>(null)
  const [collections, setCollections] = useState<WishlistCollection[]>([])
  const newName = useRef('')
  /** The name of the new collection is asked for once the sheet has closed. */
  const itemForNewCollection = useRef<WishlistItem>(undefined)

  // The next user has collections of their own.
  useUserChange(() => {
    setCollections([])
    newName.current = ''
  })

  function open(item: WishlistItem) {
    if (item.isWishlist) return remove(item)
    dispatch(
      wishlist.getCollectionList({
        data: { page: 1, limit: 1000 },
        cb: ({ data }) => setCollections(data?.collections ?? []),
      }),
    )
    sheet.current?._onOpen(item)
  }
  useImperativeHandle(collectionSheet, () => ({ open }))

  const remove = (item: WishlistItem) =>
    dispatch(
      wishlist.addWishlist({
        data: { ...idOf(item), ...(!item.experienceId && { active: '0' }) },
        cb({ data }) {
          announce(item, false)
          sayWithHeart(data?.message)
        },
      }),
    )

  const save = (item: WishlistItem, { collection_id }: WishlistCollection) =>
    dispatch(
      wishlist.addWishlist({
        data: { collection_id, ...idOf(item), ...(!item.experienceId && { active: '1' }) },
        cb() {
          announce(item, true)
          sayWithHeart(translator.t('save_to_wishlist'))
        },
      }),
    )

  const create = (item: WishlistItem, name: string) =>
    asMember(() =>
      dispatch(
        wishlist.addCollection({
          data: { ...idOf(item), name },
          cb() {
            announce(item, true)
            newName.current = ''
            sayWithHeart(translator.t('successfully_create_wishlist'))
          },
        }),
      ),
    )

  function askName() {
    const item = itemForNewCollection.current
    itemForNewCollection.current = undefined
    if (item)
      NameDialog.ask({
        title: tCA('create_your_wishlist'),
        name: newName.current,
        onChange: (name) => {
          newName.current = name
        },
        onSave: (name) => create(item, name),
      })
  }

  const { tCA } = translator
  return (
    <>
      <Sheet ref={sheet} withCloseButton margin={70} label={tCA('mycollection')} closeFnc={askName}>
        {(item, close) => (
          <>
            <CloseOnNavigation onLeave={close} />
            <Typography type="Heading3" role="heading" containerStyle="mb-2">
              {tCA('mycollection')}
            </Typography>
            <Row
              picture={
                <View style={tw`fill items-center justify-center bg-blue10`}>
                  <IcAddPlus stroke={colors.blue50} />
                </View>
              }
              text={tCA('create_your_wishlist')}
              isAction
              onPress={() => {
                itemForNewCollection.current = item
                close()
              }}
            />
            {collections.map((each) => (
              <Row
                key={each.collection_id}
                picture={<ImageAlt source={each.main_image} style={tw`h-full w-full`} />}
                text={each.name}
                onPress={() => {
                  close()
                  save(item, each)
                }}
              />
            ))}
          </>
        )}
      </Sheet>
      <NameDialog />
    </>
  )
}

interface RowProps {
  picture: React.ReactNode
  text: string
  isAction?: true
  onPress(): void
}

const Row = ({ picture, text, isAction, onPress }: RowProps) => (
  <TouchableOpacity onPress={onPress} boxProps={{ style: tw`flex-row items-center gap-4 py-2` }}>
    <View style={tw`h-[55px] w-[55px] overflow-hidden rounded-3`}>{picture}</View>
    <Typography
      type={isAction ? 'Body-Semibold' : 'Body-Regular'}
      color={isAction ? 'blue50' : 'black60'}
      numberOfLines={1}
      containerStyle="flex-1"
    >
      {text}
    </Typography>
  </TouchableOpacity>
)
