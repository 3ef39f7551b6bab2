import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'

/** Shown to a business without experiences, with a button to add the first. */
export const EmptyListExperiencePanel = () => {
  const { t } = translator
  return (
    <CardEmptyPanel
      icon={<IcEmptyI />}
      title={t('not_yet_add_experience')}
      subTitle={t('add_experience_now_create_opportunities')}
      button={{ label: t('add_experience'), onPress: () => service.push(name.CHOOSE_TYPE_EXPERIENCE) }}
    />
  )
}
