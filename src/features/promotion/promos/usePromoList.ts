import { type ComponentProps, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted } from '@/api/reply'
import { useRefocus } from '@/navigation/useRefocus'
import type { With } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import type { Callbacks } from '@/state/request'
import { usePagedList } from '@/state/usePagedList'
import { useDidMount } from '@/utilities/hooks'
import { useAppEvent } from '@/widgets/events'
import type { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import type { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { promoMerchant } from '../business/actions'
import type { DirectDiscount, PromoList, PromoStatus, PromoVoucher } from '../business/records'

type Question = With<{ page: number; limit: typeof paginationLimit; status: PromoStatus }>
type StatusChange = With<{ rule_id: number; status: PromoStatus }> & Callbacks
type HandleOf<Sheet extends (props: any) => any> =
  NonNullable<ComponentProps<Sheet>['ref']> extends React.Ref<infer Handle> ? Handle : never

/** What differs between the list of discounts and the list of vouchers. */
export interface PromoKind<Item> {
  event: 'TRIGGER_ON_SUCCESS_CREATE_DISCOUNT' | 'TRIGGER_ON_SUCCESS_CREATE_VOUCHER'
  getList(question: Question & Callbacks<PromoList<Item>>): Action
  getListMore(question: Question & Callbacks<PromoList<Item>>): Action
  setStatus(change: StatusChange): Action
  onEdit(item: Item): void
}

/** Waits until a sheet has closed, before another sheet or screen opens. */
const afterSheet = (go: () => void) => setTimeout(go, 300)

function useStatusList<Item>({ getList, getListMore }: PromoKind<Item>, status: PromoStatus) {
  return usePagedList(
    ({ page = 1 }: { page?: number }, callbacks: Callbacks<PromoList<Item>>, isMore) =>
      (isMore ? getListMore : getList)({ data: { page, limit: paginationLimit, status }, ...callbacks }),
    ({ list }) => list,
  )
}

export function usePromoList<Item extends DirectDiscount | PromoVoucher>(kind: PromoKind<Item>) {
  const dispatch = useDispatch()
  const [tab, setTab] = useState(0)
  const lists = [useStatusList(kind, 'Active'), useStatusList(kind, 'Inactive')]
  const list = lists[tab]!
  const [opened, setOpened] = useState<Item>()
  const [statusToggle, setStatusToggle] = useState<PromoStatus>('Active')
  const settingSheet = useRef<SheetHandle<number>>(null)
  const askSheet = useRef<HandleOf<typeof ConfirmationSheet>>(null)
  const successSheet = useRef<HandleOf<typeof SuccessPopUpSheet>>(null)

  const reload = () => {
    for (const each of lists) each.load({})
  }
  useDidMount(reload)
  useAppEvent(kind.event, reload)
  // Whoever comes back may want to see whether something was saved whose response was lost.
  useRefocus(() => {
    for (const each of lists) each.refresh()
  })
  const closeSettings = () => settingSheet.current?._onClose()

  return {
    tab,
    setTab(next: number) {
      setTab(next)
      setTimeout(reload, 150)
    },
    list,
    reload,
    /** The server has answered for both tabs without sending a list. */
    isBlank: lists.every(({ first }) => first && !first.list),
    openSettings(item: Item) {
      setOpened(item)
      setStatusToggle(item.status)
      settingSheet.current?._onOpen(item.rule_id)
    },
    sheets: { settingSheet, askSheet, successSheet },
    statusToggle,
    toggleStatus(rule_id: number) {
      const status = statusToggle === 'Active' ? 'Inactive' : 'Active'
      setStatusToggle(status)
      dispatch(
        kind.setStatus({
          data: { rule_id, status },
          cb: (reply) => (isAccepted(reply) ? reload() : setStatusToggle(statusToggle)),
          onDone: closeSettings,
        }),
      )
    },
    edit() {
      closeSettings()
      afterSheet(() => opened && kind.onEdit(opened))
    },
    askToDelete(rule_id: number) {
      closeSettings()
      afterSheet(() => askSheet.current?._onOpen(rule_id))
    },
    remove: (rule_id: number) =>
      dispatch(
        promoMerchant.deletePromo({
          data: { rule_id },
          onStart: () => askSheet.current?._onClose(),
          cb() {
            afterSheet(() => successSheet.current?._onOpen())
            reload()
          },
        }),
      ),
  }
}
