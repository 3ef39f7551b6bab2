import { IcFilterCheck } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { ExperienceTheme } from '../records'
import type { MerchantExperienceFilterParam } from './filter'

interface Props {
  param: MerchantExperienceFilterParam
  listTheme?: readonly ExperienceTheme[]
  onApply(param: MerchantExperienceFilterParam): void
}

/** Floats over a list of experiences. */
export const MerchantFilterButton = ({ param, listTheme = [], onApply }: Props) => (
  <TouchableOpacity
    style={[tw`absolute bottom-6 self-center rounded-full bg-blue50`, themeStyles.boxShadow]}
    boxProps={{ style: tw`min-h-11 flex-row items-center gap-2 px-5` }}
    onPress={() =>
      service.push(name.MERCHANT_EXPERIENCE_FILTER, { param, listTheme, onApplyFilter: onApply })
    }
  >
    <IcFilterCheck />
    <Typography type="Small-Semibold" color="white">
      {translator.tCA('filter')}
    </Typography>
  </TouchableOpacity>
)
