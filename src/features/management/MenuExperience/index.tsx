import { useRef } from 'react'
import { View } from 'react-native'
import { IcTrash } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { type ColorName, colors, tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { ComfirmDeleteExperienceSheet, ConfirmUnpublisExperienceSheet } from './ConfirmSheet'
import { ExperienceMenuCell, MenuCellPlaceholder, RejectedMessageCell, SuspendedNotice } from './notices'
import { useMenuExperience } from './useMenuExperience'

/** The server names a status in the request's language, and the app's may have changed since. */
const published = ['Published', 'Telah Dipublish']
const badges: Record<string, ColorName> = {
  Published: 'green50',
  'Telah Dipublish': 'green50',
  'In Progress': 'yellow50',
  'Dalam Proses': 'yellow50',
  Rejected: 'black20',
}

export default function MenuExperience({ route }: ScreenProps<typeof name.MENU_EXPERIENCE>) {
  const menu = useMenuExperience(route)
  const { data, isLoading, open } = menu
  const { status = '' } = data ?? {}
  const isPublished = published.includes(status)
  const isWaiting = !data && !menu.hasFailed
  const sheet = useRef<SheetHandle>(null)
  const { t } = translator
  return (
    <>
      <ContainerScrollViewWrap isLoading={isLoading && !!data} onRefresh={menu.load}>
        {isWaiting && (
          <Shimmer>
            <Grey style="h-[23px] w-20 rounded-full" />
          </Shimmer>
        )}
        {!!status && (
          <View
            style={[
              tw`self-start rounded-full px-3 py-1`,
              { backgroundColor: colors[badges[status] ?? 'black30'] },
            ]}
          >
            <Typography type="xSmall-Semibold" color={status === 'Rejected' ? 'black40' : 'white'}>
              {translator.fromServer(status.toLowerCase())}
            </Typography>
          </View>
        )}
        <View style={tw`mt-3 flex-row items-center gap-4`}>
          <ImageAlt source={data?.image?.thumbnail} style={{ width: 72, height: 72, borderRadius: 12 }} />
          {isWaiting ? (
            <Shimmer style="flex-1">
              <Grey style="h-5 w-2/3 rounded-1" />
            </Shimmer>
          ) : (
            <Typography type="Body-Semibold" role="heading" containerStyle="flex-1">
              {data?.title}
            </Typography>
          )}
        </View>
        {menu.hasFailed && <LoadFailed onRetry={menu.retry} />}
        {!isLoading && data && (status === 'Suspended' || !!data.suspend_reason) && (
          <SuspendedNotice reason={data.suspend_reason} onContact={menu.contact} />
        )}
        {!!data?.reject && <RejectedMessageCell message={data.reject} />}
        <View style={tw`mt-4`}>
          {isWaiting && <MenuCellPlaceholder />}
          {isPublished && (
            <ExperienceMenuCell
              title={t('review_experience')}
              desc={t('desc_review_experience')}
              onPress={open.preview}
            />
          )}
          <ExperienceMenuCell
            title={t('your_experience_ideas')}
            desc={t('your_experience_ideas_desc')}
            disabled={!data}
            onPress={open.ideas}
          />
          <ExperienceMenuCell
            title={t('detail_experience')}
            desc={t('detail_experience_desc')}
            alert={data?.reject_detail}
            onPress={open.detail}
          />
          <ExperienceMenuCell
            title={t('edit_slot_experience')}
            desc={t('desc_edit_slot_experience')}
            alert={data?.reject_slot}
            disabled={!data}
            onPress={open.slots}
          />
          <ExperienceMenuCell
            title={t('edit_slot_price')}
            desc={t('desc_edit_slot_price')}
            alert={data?.reject_price}
            disabled={isLoading}
            onPress={open.prices}
          />
          <ExperienceMenuCell
            title={t('reviews')}
            desc={t('reviews_desc')}
            disabled={!data}
            onPress={open.reviews}
          />
        </View>
        {data && (
          <TouchableOpacity
            style={tw`mt-4 self-center`}
            boxProps={{ style: tw`min-h-11 flex-row items-center gap-2 px-4` }}
            onPress={() => sheet.current?._onOpen()}
          >
            {!isPublished && <IcTrash width={20} height={20} stroke={colors.red} />}
            <Typography type="Small-Semibold" color="red">
              {t(isPublished ? 'cancel_publish_experience' : 'delete_experience')}
            </Typography>
          </TouchableOpacity>
        )}
      </ContainerScrollViewWrap>
      {isPublished ? (
        <ConfirmUnpublisExperienceSheet ref={sheet} unpublishExperience={menu.unpublish} />
      ) : (
        <ComfirmDeleteExperienceSheet ref={sheet} deleteExperience={menu.remove} />
      )}
    </>
  )
}
