import type { ReactElement, Ref } from 'react'
import type { AlertButton, AlertOptions, ImageSourcePropType, StyleProp, ViewStyle } from 'react-native'

/** Each service has one type for phones, browsers and tests. If the user cancels, its promise rejects. */

export interface KeyValueStorage {
  read(key: string): Promise<string | null | undefined>
  write(records: Record<string, string>): Promise<void>
}

export interface SecureStore {
  get(key: string): Promise<string | null>
  set(key: string, text: string): Promise<void>
  remove(key: string): Promise<void>
  /** Browsers only: calls `changed` when another window has written the key. */
  watch?(key: string, changed: (text: string) => void): void
}

export interface Device {
  readonly os: 'ios' | 'android'
  readonly model: string
  readonly systemVersion: string
  readonly version: string
  readonly build: string
  uniqueId(): Promise<string>
  isTablet(): Promise<boolean>
  orientation(): 'PORTRAIT' | 'LANDSCAPE'
  /** "in_ID" for every Indonesian locale. */
  locale(): string
}

export interface Position {
  latitude: number
  longitude: number
}

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again'

export interface Location {
  /** On Android, users who have refused before are shown the reason first. */
  requestPermission(always?: boolean, reason?: { title: string; text: string }): Promise<PermissionAnswer>
  isEnabled(): Promise<boolean>
  /** Whether the position is switched off, or refused for good. Never asks the user. */
  isRefused(): Promise<boolean>
  position(): Promise<Position>
}

export interface OpenedNotification {
  notification: { additionalData?: object }
}

export interface Push {
  start(appId: string, onOpened: (event: OpenedNotification) => void): void
  addTag(key: string, text: string): void
  removeTags(keys: string[]): void
}

export interface Links {
  /** Reports the link that opened the app and every later one, until the returned function is called. */
  listen(onLink: (url: string) => void): () => void
}

export interface Updates {
  check(): Promise<boolean>
  /** The update is used from the next start on. `onProgress` gets the part that has arrived, 0 to 1. */
  download(onProgress: (part: number) => void): Promise<void>
  restart(): Promise<void>
}

type Property = string | number | Property[] | { [name: string]: Property }

export interface Analytics {
  event(name: string, properties?: Record<string, Property>): void
  screenView(name: string): void
}

export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable'

export interface Tracking {
  request(): Promise<TrackingStatus>
  status(): Promise<TrackingStatus>
}

export interface Crashes {
  start(settings: { address: string; environment: string }): void
  wrap<Root extends React.ComponentType<any>>(root: Root): Root
  capture(error: unknown): void
}

export interface Downloads {
  requestStoragePermission(): Promise<boolean>
  exists(name: string): Promise<boolean>
  save(url: string, name: string): Promise<void>
  open(name: string): Promise<void>
}

export type Alert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: Pick<AlertOptions, 'cancelable' | 'onDismiss'>,
) => void

export interface System {
  canOpen(url: string): Promise<boolean>
  open(url: string): Promise<void>
  /** Starts another app by its package name; rejects if it is not installed. */
  launch(packageName: string): Promise<void>
  openSettings(): Promise<void>
  /** Shows a page in the in-app browser. */
  browse(url: string): Promise<void>
  /** Resolves to false if there is no share sheet. */
  share(text: string, title: string): Promise<boolean>
  copy(text: string): Promise<void>
}

export interface GoogleAccount {
  serverAuthCode: string
  accessToken: string
}

export interface Google {
  configure(webClientId: string): void
  /** False in browsers and on phones without Google's services: there Google's web page is used instead. */
  isAvailable(): Promise<boolean>
  signIn(signOutFirst?: boolean): Promise<GoogleAccount>
  signOut(): Promise<void>
}

export interface AppleAccount {
  identityToken: string
  givenName: string
  familyName: string
}

export interface Apple {
  isAvailable(): boolean
  signIn(): Promise<AppleAccount>
}

export interface MediaFile {
  path: string
  mime: string
  name: string
}

export interface MediaOptions {
  mediaType?: 'photo' | 'video' | 'any'
  multiple?: boolean
  /** How many files can be picked if `multiple` is set. */
  maxFiles?: number
  cropping?: boolean
  freeStyleCropEnabled?: boolean
  forceJpg?: boolean
  includeBase64?: boolean
  width?: number
  height?: number
  compressImageMaxWidth?: number
  compressImageMaxHeight?: number
  compressImageQuality?: number
}

/**
 * A picked file; "forbidden" if the user has refused access to the camera or the photos; or "unreadable", for
 * example if a photo can't be loaded from the cloud.
 */
export type Picked = MediaFile | 'forbidden' | 'unreadable'

/** The first three reject if the user cancels. */
export interface Media {
  openCamera(options: MediaOptions): Promise<Picked[]>
  openPicker(options: MediaOptions): Promise<Picked[]>
  openDocument(mime: string): Promise<Picked[]>
  /** Deletes copies that a picker made. */
  clean(paths: string[]): Promise<void>
}

export interface FilePart {
  path: string
  name: string
  type: string
}

export interface Files {
  /** Adds a local file to a form. */
  append(form: FormData, part: string, file: FilePart): Promise<void>
  /** Fetches a file and gives the path of the local copy. */
  fetch(url: string, headers?: Record<string, string>): Promise<string>
}

/** Posts a form. `onProgress` gets the part that has left the phone, 0 to 1. */
export type Upload = (
  url: string,
  form: { headers: Headers; body: FormData; signal: AbortSignal },
  onProgress?: (part: number) => void,
) => Promise<Pick<Response, 'ok' | 'json'>>

/** Makes a smaller copy of a photo or film, perhaps in another format. `onProgress` goes from 0 to 1. */
export type Transcode = (
  file: Pick<MediaFile, 'path' | 'mime'>,
  wanted: {
    /** In pixels. Nothing is enlarged. */
    maxHeight: number
    signal?: AbortSignal
    onProgress?(part: number): void
  },
) => Promise<Pick<MediaFile, 'path' | 'mime'>>

/** Makes a still picture of a video's beginning and gives its path. */
export type Thumbnail = (videoPath: string) => Promise<string>

export interface StatusBar {
  /** Shows the bar with dark text. `color` and `translucent` only have an effect on Android. */
  set(look: { color: string; translucent: boolean }): void
}

export interface RemoteFile {
  uri: string
  headers?: Record<string, string>
}

export interface RemoteFileProps {
  source: RemoteFile
  style?: StyleProp<ViewStyle>
}

export interface PictureProps {
  source: ImageSourcePropType | RemoteFile | undefined
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center'
  style?: StyleProp<ViewStyle>
  onLoad?(size: { width: number; height: number }): void
  onError?(): void
  testID?: string
  accessibilityLabel?: string
}

export interface DatePickerProps {
  mode?: 'date' | 'time' | 'datetime'
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  onConfirm(date: Date): void
  onCancel(): void
  /** Called instead of `onCancel` if a dialog of the system was closed without a choice. */
  onDismiss?(): void
}

export interface PinMapProps {
  /** The middle of the map, which moves when this changes. */
  center: Position
  pin?: Position
  /** The pin was dragged, or the map tapped. */
  onMove(position: Position): void
  style?: StyleProp<ViewStyle>
}

interface WebViewHandle {
  reload(): void
}

export interface WebViewProps {
  source: { uri: string } | { html: string }
  ref?: Ref<WebViewHandle>
  style?: StyleProp<ViewStyle>
  userAgent?: string
  originWhitelist?: string[]
  bounces?: boolean
  scrollEnabled?: boolean
  overScrollMode?: 'always' | 'content' | 'never'
  startInLoadingState?: boolean
  renderLoading?(): ReactElement
  /** Runs in the page when it has loaded. */
  injectedJavaScript?: string
  /** The page could not be loaded. */
  onError?(): void
  onMessage?(event: { nativeEvent: { data: string } }): void
  onNavigationStateChange?(event: { url: string; loading: boolean }): void
  /** `isTopFrame` is false for a frame within the page. */
  onShouldStartLoadWithRequest?(request: { url: string; isTopFrame?: boolean }): boolean
}
