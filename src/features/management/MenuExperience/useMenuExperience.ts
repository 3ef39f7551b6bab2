import { useDispatch } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { chat } from '@/features/profile/chat/actions'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { ownExperience } from '../experience/actions'
import { withEmptyLists } from '../experience/lists'
import type { OwnExperienceDetail } from '../experience/records'
import { priceScreenParams } from '../prices/pricedSlots'
import { slotSetupOf } from '../slots/slots'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MENU_EXPERIENCE]: { experienceId: number; screen?: 'edit' }
  }
}

/** The experience as the menu shows it and hands it to the next screens. */
function menuRecord({ experience: stored, ...verdict }: OwnExperienceDetail) {
  const { t } = translator
  const { reject_type, reject_reason, suspend_reason, service_id } = verdict
  const isRejected = (part: 'detail' | 'slot' | 'price') => reject_type?.includes(part)
  return {
    experience_id: stored.experience_id,
    title: stored.name,
    status: stored.status,
    // A draft may have no picture yet.
    image: stored.files?.[0],
    reject: reject_reason,
    type: stored.type,
    theme_id: stored.theme_id,
    reject_detail: isRejected('detail') ? t('alert_detail_menu') : '',
    reject_slot: isRejected('slot') ? t('alert_slot_menu') : '',
    reject_price: isRejected('price') ? t('alert_price_menu') : '',
    isLoading: false,
    service_id,
    suspend_reason,
  }
}

/** One of the business's own experiences, and everything that can be done with it. */
export function useMenuExperience({ params }: ScreenProps<typeof name.MENU_EXPERIENCE>['route']) {
  const { experienceId } = params
  const id = { experience_id: experienceId }
  const dispatch = useDispatch()
  const answer = useAnswer<OwnExperienceDetail>((callbacks) =>
    ownExperience.getExperience({ data: id, ...callbacks }),
  )
  useDidMount(answer.load)
  const stored = answer.data && withEmptyLists(answer.data.experience)
  const data = answer.data && menuRecord(answer.data)

  function contact() {
    const chatParams = (service_id: number) => ({ service_id, isFromDashboardBusiness: true })
    if (data?.service_id) return service.push(name.HELP_SERVICE, chatParams(data.service_id))
    dispatch(
      chat.createContactUs({
        data: {
          topic: 'experience_suspend',
          reference_id: experienceId,
          description: `${translator.t('why_my_experience_hasbeen_suspend')} ${data?.title}`,
        },
        cb(reply) {
          if (isAccepted(reply) && reply.data)
            service.replace(name.HELP_SERVICE, chatParams(reply.data.service_id))
        },
      }),
    )
  }

  return {
    ...answer,
    data,
    contact,
    // `navigate` would go back to the editor of another experience if one is open, and give it this id.
    open: {
      preview: () => service.push(name.DOVUZEZEZ_DETAIL_EXPERIENCE, id),
      // The steps that follow start from the experience's present type and theme.
      ideas: () => data && service.push(name.CHOOSE_TYPE_EXPERIENCE, { ...id, screen: 'edit', data }),
      detail: () => service.push(name.DETAIL_EXPERIENCE, { ...id, experienceId, screen: 'edit', data }),
      slots() {
        if (!stored?.duration) return
        service.push(name.BOOKING_SLOT_EXPERIENCE, {
          ...id,
          data: slotSetupOf(stored),
          duration: { value: stored.duration, label: stored.duration_format },
          screen: 'menu',
        })
      },
      prices: () => stored && service.push(name.CHANGE_SLOT_PRICE, priceScreenParams(stored)),
      reviews: () => data && service.push(name.LIST_REVIEW_EXPERIENCE, { ...id, data }),
    },
    remove: () => dispatch(ownExperience.deleteExperience({ data: id })),
    unpublish: () => dispatch(ownExperience.unpublishExperience({ data: id })),
  }
}
