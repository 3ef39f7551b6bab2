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

/** What the phone stores, and what its user will do next; all this outlives a restart of the app. */
export interface Device {
  platform: Platform
  locale: string
  storage: Map<string, string>
  secrets: Map<string, string>
  /** By path. */
  files: Map<string, Buffer>
  /** What the camera or the gallery gives next: paths of `files`. If it is empty, the user cancels. */
  pictures: string[]
  /** What the user answers to dialogs of the system, by the native function that opens the dialog. */
  answers: Map<string, unknown>
  /** Requests that the server has not answered yet. */
  requests: Map<number, AbortController>
}
