let show: () => void

const firstScreen = new Promise<void>((resolve) => {
  show = resolve
})

/** The app's first real screen stands: from now on heavy services may load. */
export const firstScreenShown = () => show()

/**
 * A heavy service that must not slow down the start. What it is used for waits, in order, until it is loaded: after
 * the first screen, or at once for what is urgent.
 */
export const late = <Service>(load: () => Promise<Service>) => {
  let service: Promise<Service> | undefined
  return async (use: (service: Service) => void, isUrgent = false) => {
    if (!isUrgent) await firstScreen
    service ??= load()
    await service.then(use, () => {
      service = undefined
    })
  }
}
