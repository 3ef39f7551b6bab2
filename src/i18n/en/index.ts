import authentication from './authentication'
import balance from './balance'
import booking from './booking'
import business from './business'
import complaint from './complaint'
import contribution from './contribution'
import core from './core'
import destination from './destination'
import experience from './experience'
import management from './management'
import only from './only'
import profile from './profile'
import promotion from './promotion'
import shared from './shared'
import titles from './titles'
import unused from './unused'
import widgets from './widgets'
import wishlist from './wishlist'

export default {
  ...core,
  ...shared,
  ...widgets,
  ...authentication,
  ...experience,
  ...booking,
  ...destination,
  ...contribution,
  ...wishlist,
  ...profile,
  ...business,
  ...management,
  ...balance,
  ...complaint,
  ...promotion,
  ...titles,
  ...unused,
  ...only,
}
