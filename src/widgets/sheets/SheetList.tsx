import { type ComponentType, createContext, use } from 'react'
import { FlatList, type FlatListProps } from 'react-native'

/** The list component whose scrolling also moves the sheet around it. */
export const SheetListContext = createContext<ComponentType<FlatListProps<any>>>(FlatList)

/** A long list as the content of a sheet with `isList`. */
export function SheetList<Item>(props: FlatListProps<Item>) {
  const List = use(SheetListContext)
  return <List {...props} />
}
