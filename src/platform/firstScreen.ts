let show: () => void

const firstScreen = new Promise<void>((resolve) => {
  show = resolve
})

/** Called when the first real screen shows: from now on large libraries may load. */
export const firstScreenShown = () => show()

/**
 * For a large library that must not slow down the start. An urgent call loads it at once. Calls wait for it
 * and keep their order.
 */
export const loadAfterFirstScreen = <Service>(load: () => Promise<Service>) => {
  let service: Promise<Service> | undefined
  return async (use: (service: Service) => void, isUrgent = false) => {
    if (!isUrgent) await firstScreen
    service ??= load()
    await service.then(use, () => {
      service = undefined
    })
  }
}
