import 'react'

declare global {
  namespace jest {
    interface Matchers<R> {
      toHaveAnimatedStyle(style: object): R
    }
  }
}
