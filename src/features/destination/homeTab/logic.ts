import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { device } from '@/platform/device'
import { selectors } from '@/state/selectors'
import { isNewer } from '@/utilities/versions'
import { home, registerHome } from './actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.UPDATE_PAGE]: { mandatory: unknown; isSuccess: boolean; from?: string }
  }
}

export const homeSlice = registerHome({
  checkVersion: {
    done(_, { payload: { from } }, { dispatch, getState }) {
      const { version, mandatory } = getState().home
      if (!version) return
      const wasChecked = selectors.versionChecked(getState())
      dispatch(home.setIsVersionChecked({ status: true }))
      if (isNewer(version, device.version)) {
        // The update page opens only once until the app is restarted.
        if (!wasChecked) service.navigate(name.UPDATE_PAGE, { mandatory, isSuccess: false, from })
      } else if (from === 'about')
        service.navigate(name.UPDATE_PAGE, { mandatory: '', isSuccess: true, from })
    },
  },
})
