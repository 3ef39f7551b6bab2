export type Platform = 'android' | 'ios'

/** A native view, as React asks for it. */
export interface View {
  tag: number
  view: string
  props: Record<string, any>
  /** React's side of the view, to which events go. */
  handle: unknown
  children: View[]
}

/** What lies in the phone and its surroundings; it outlives a restart of the app. */
export interface Device {
  platform: Platform
  locale: string
  storage: Map<string, string>
  secrets: Map<string, string>
  /** By path. */
  files: Map<string, Buffer>
  /** What the camera or the gallery gives next: paths of `files`. Nothing cancels. */
  pictures: string[]
  /** What people answer to the systems' own dialogs: by the native function that opens one. */
  answers: Map<string, unknown>
  /** What the server has not answered yet. */
  requests: Map<number, AbortController>
}
