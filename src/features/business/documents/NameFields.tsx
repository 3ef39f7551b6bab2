import { translator } from '@/i18n'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import type { useBusinessForm } from './useBusinessForm'

/** The inputs for the name and the description of a business. */
export const NameFields = ({ field }: Pick<ReturnType<typeof useBusinessForm>, 'field'>) => {
  const { t } = translator
  return (
    <>
      <InputTextNew<string>
        {...field('bussiness_name')}
        label={t('business_name')}
        placeholder={t('enter_business_name')}
        autoCapitalize="words"
      />
      <InputTextNew<string>
        {...field('description')}
        label={t('description_of_business')}
        placeholder={t('enter_business_description')}
        autoCapitalize="sentences"
        multiline
        minHeight={66}
      />
    </>
  )
}
