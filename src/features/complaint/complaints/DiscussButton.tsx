import { IcChatting } from '@/asset/icons/menus'
import { translator } from '@/i18n'
import { colors } from '@/theme'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'

/** Leads a traveller to customer service. */
export const DiscussButton = ({ onPress }: { onPress(): void }) => (
  <ButtonNew
    style="py-3"
    leftIcon={<IcChatting width={20} height={20} stroke={colors.white} />}
    onPress={onPress}
  >
    {translator.t('discuss_with_kelvaro_cs')}
  </ButtonNew>
)
