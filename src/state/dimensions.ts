import { Dimensions } from 'react-native'
import { device } from '@/platform/device'
import { maxAppWidth } from '@/platform/page'
import { everything } from './persistence'
import type { Slice } from './slice'
import { createReducer } from './slice'
import { types } from './types'

/** Columns of a grid of cards, and how many pages of a review carousel fit beside each other. */
const grids = {
  phone: { portrait: [2, 1], landscape: [3, 2], widths: ['100%', '50%'] },
  tablet: { portrait: [4, 3], landscape: [5, 4], widths: ['50%', '25%'] },
} as const

const atStart = device.orientation()

export function appDimensions(isTablet: boolean, orientation: string = atStart) {
  const window = Dimensions.get('window')
  const isPortrait = !orientation.includes('LANDSCAPE')
  const appWidth = Math.min(maxAppWidth, isPortrait ? window.width : Math.max(window.width, window.height))
  const grid = grids[isTablet ? 'tablet' : 'phone']
  const [numColumns, pages] = grid[isPortrait ? 'portrait' : 'landscape']
  const [phoneOneColWidth, phoneTwoColWidth] = grid.widths
  return {
    window,
    orientation,
    isPortrait,
    isTablet,
    isPortraitPhone: isPortrait && !isTablet,
    appWidth,
    gridView: {
      numColumns,
      flex: 1 / numColumns,
      phoneOneColWidth,
      phoneTwoColWidth,
      reviewCarouselWidth: appWidth / pages,
    },
  }
}

type AppDimensions = ReturnType<typeof appDimensions>

declare module './slices' {
  interface Slices {
    dimensions: AppDimensions
  }
}

export const dimensions = {
  set: (payload: Partial<AppDimensions>) => ({ type: types.DIMENSIONS_SET, payload }),
  change: () => ({ type: types.DIMENSIONS_CHANGE }),
}

export const dimensionsSlice: Slice<'dimensions'> = {
  key: 'dimensions',
  stored: everything,
  reducer: createReducer(appDimensions(false), {
    [types.DIMENSIONS_SET]: (slice, { payload }) => ({ ...slice, ...payload }),
  }),
  units: [
    {
      types: types.DIMENSIONS_CHANGE,
      debounce: 1000,
      async work(_, { dispatch }) {
        const isTablet = await device.isTablet().catch(() => false)
        dispatch(dimensions.set(appDimensions(isTablet, device.orientation())))
      },
    },
  ],
}
