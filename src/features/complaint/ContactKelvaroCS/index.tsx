import type { name, ScreenProps } from '@/navigation/name'
import HelpService from '../HelpService'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CONTACT_KELVARO_CS]: { service_id: number | string }
  }
}

/** A business's conversation with customer service. */
export default function ContactKelvaroCS({ route }: ScreenProps<typeof name.CONTACT_KELVARO_CS>) {
  return <HelpService route={{ params: { ...route.params, isFromDashboardBusiness: true } }} />
}
