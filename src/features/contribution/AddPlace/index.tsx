import { useRef } from 'react'
import { Keyboard, type ScrollViewInstance, View, type ViewInstance } from 'react-native'
import { IcChevronRight, IcClose } from '@/asset/icons/actions'
import { IcPinPoint, IcPlaceCategory } from '@/asset/icons/places'
import { ImgMapsPin } from '@/asset/images'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { DefaultTextInput } from '@/widgets/inputs/DefaultTextInput'
import { FormRow } from '@/widgets/inputs/FormRow'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'
import { Suggestions } from './Suggestions'
import { useAddPlace } from './useAddPlace'

/** The first step of adding a place: its name, category, address and description. */
export default function AddPlace() {
  const { form, setForm, field, category, address, canGoOn, isBusy, ...on } = useAddPlace()
  const { t, tCA } = translator
  const page = useRef<ScrollViewInstance>(null)
  const addressBox = useRef<ViewInstance>(null)
  /** Scrolls the suggestions above the keyboard: phones do so only for the field itself. */
  function showSuggestions() {
    const content = page.current?.getInnerViewRef()
    if (content && address.suggestions.length && Keyboard.isVisible())
      addressBox.current?.measureLayout(content, (_, top) => page.current?.scrollTo({ y: top }))
  }
  return (
    <FormScreen
      scrollViewProps={{ ref: page }}
      button={{ text: t('go_on'), disabled: !canGoOn, isLoading: isBusy, onPress: on.onNext }}
    >
      <Typography type="Heading2" role="heading">
        {t('title_add_place')}
      </Typography>
      <Typography type="Small-Regular" color="black40" style="leading-5" containerStyle="mb-6 mt-2">
        {t('desc_add_place')}
      </Typography>
      <View style={tw`gap-6`}>
        <DefaultTextInput
          {...field('place_name')}
          required
          label={tCA('name')}
          textInputProps={{ placeholder: t('label_name_place'), autoCapitalize: 'none' }}
        />
        <FormRow {...field('subCategory')} label={tCA('title_category')}>
          <TouchableOpacity
            boxProps={{
              style: tw`min-h-12 flex-row items-center gap-3 rounded-6 border border-black20 px-4`,
            }}
            onPress={on.onCategory}
          >
            <IcPlaceCategory />
            <Typography type="Small-Regular" color={category ? 'black60' : 'gray5'} containerStyle="flex-1">
              {category?.category_name ?? t('label_category')}
            </Typography>
            <IcChevronRight />
          </TouchableOpacity>
          {form.subCategory.length > 0 && (
            <View style={tw`mt-3 flex-row flex-wrap gap-2`}>
              {form.subCategory.map((chosen) => (
                <BubbleFilterCell
                  key={chosen.category_id}
                  title={chosen.category_name}
                  onPress={() =>
                    setForm(
                      'subCategory',
                      form.subCategory.filter((each) => each !== chosen),
                    )
                  }
                />
              ))}
            </View>
          )}
        </FormRow>
        <View ref={addressBox} onLayout={showSuggestions}>
          <DefaultTextInput
            {...field('address')}
            onChangeUseForm={(_, text) => address.onType(text)}
            label={t('address')}
            iconLeftProps={{ source: <IcPinPoint />, style: tw`mr-2` }}
            textInputProps={{
              placeholder: t('label_address'),
              returnKeyType: 'search',
              onSubmitEditing: ({ nativeEvent }) => address.onSearch(nativeEvent.text),
            }}
          />
          <Suggestions addresses={address.suggestions} onPress={address.onChoose} />
        </View>
        {address.isChosen && (
          <>
            <View style={tw`items-center justify-center overflow-hidden rounded-4`}>
              <Image source={ImgMapsPin} style={tw`h-36 w-full`} />
              <ButtonNew full={false} containerStyle="absolute" style="px-2 py-2.5" onPress={on.onPinPoint}>
                {t('label_change_pin')}
              </ButtonNew>
            </View>
            <View>
              <LabelPlaceCell title={t('label_address_detail')} optional />
              <InputTextNew<string>
                {...field('address_detail')}
                placeholder={t('label_address_detail_desc')}
                multiline
                minHeight={96}
              />
            </View>
          </>
        )}
        <InputTextNew<string>
          {...field('desc_address')}
          label={t('title_desc_address')}
          placeholder={t('label_detail_place')}
          maxLength={150}
          multiline
          minHeight={120}
          withMaximize
        />
      </View>
    </FormScreen>
  )
}

/** A chosen category; a tap removes it. */
const BubbleFilterCell = ({ title, onPress }: { title: string; onPress(): void }) => (
  <TouchableOpacity
    accessibilityLabel={`${translator.t('delete')} ${title}`}
    hitSlop={6}
    boxProps={{ style: tw`flex-row items-center gap-2 rounded-full border border-blue50 px-3 py-2` }}
    onPress={onPress}
  >
    <Typography type="Small-Regular" color="blue50">
      {title}
    </Typography>
    <IcClose width={14} height={14} stroke={colors.blue50} />
  </TouchableOpacity>
)
