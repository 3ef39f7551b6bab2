import type { FlashListRef } from '@shopify/flash-list'
import type { RefObject } from 'react'

/** Phones keep a hidden list as it is. */
export const useKeptPlace = (_list: RefObject<FlashListRef<any> | null>) => {}
