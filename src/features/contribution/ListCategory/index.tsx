import { useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { SubCategoryCell } from '@/widgets/cells/SubCategoryCell'
import { Loaded } from '@/widgets/empty/Loaded'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import { place } from '../place/actions'
import { CategoryCell } from '../place/CategoryCell'
import type { PlaceCategory } from '../records'

interface Chosen {
  category: PlaceCategory
  subCategory: PlaceCategory[]
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_CATEGORY]: { cb?(chosen: Chosen): void }
  }
}

const placeholder = (
  <Shimmer>
    {[1, 2, 3, 4, 5, 6].map((key) => (
      <View key={key} style={tw`min-h-14 flex-row items-center gap-3 py-2`}>
        <Grey style="h-10 w-10 rounded-full" />
        <Grey style="h-4 w-1/2 rounded-1" />
      </View>
    ))}
  </Shimmer>
)

/** Lets people choose the category of a new place, and one or more of its subcategories. */
export default function ListCategory({ route }: ScreenProps<typeof name.LIST_CATEGORY>) {
  const [category, setCategory] = useState<PlaceCategory>()
  const [subCategory, setSubCategory] = useState<PlaceCategory[]>([])
  const categories = useAnswer<{ data: PlaceCategory[] }>((callbacks) => place.getMasterCategori(callbacks))
  useDidMount(categories.load)
  const { t, tCA } = translator

  const toggle = (tapped: PlaceCategory) =>
    setSubCategory(
      subCategory.includes(tapped) ? subCategory.filter((each) => each !== tapped) : [...subCategory, tapped],
    )
  function undo() {
    setCategory(undefined)
    setSubCategory([])
  }
  function onSave() {
    route.params?.cb?.({ category: category!, subCategory })
    service.goBack()
  }

  return (
    <FormScreen button={subCategory.length > 0 && { text: t('save_category'), onPress: onSave }}>
      <Typography type="Heading2" role="heading" containerStyle="mb-4">
        {tCA('choose_place_category')}
      </Typography>
      {category ? (
        <>
          <CategoryCell title={category.category_name} onPress={undo} />
          <SubCategories of={category.category_id} chosen={subCategory} onPress={toggle} />
        </>
      ) : (
        <Loaded of={categories} placeholder={placeholder}>
          {categories.data?.data.map((each) => (
            <CategoryCell
              key={each.category_id}
              arrow="on"
              title={each.category_name}
              onPress={() => setCategory(each)}
            />
          ))}
        </Loaded>
      )}
    </FormScreen>
  )
}

interface SubCategoriesProps {
  of: number
  chosen: PlaceCategory[]
  onPress(category: PlaceCategory): void
}

function SubCategories({ of: parent_id, chosen, onPress }: SubCategoriesProps) {
  const answer = useAnswer<{ data: PlaceCategory[] }>((callbacks) =>
    place.getSubCategory({ data: { parent_id }, ...callbacks }),
  )
  useDidMount(answer.load)
  return (
    <Loaded of={answer} placeholder={placeholder}>
      {answer.data?.data.map((each) => (
        <SubCategoryCell
          key={each.category_id}
          title={each.category_name}
          active={chosen.includes(each)}
          onPress={() => onPress(each)}
        />
      ))}
    </Loaded>
  )
}
