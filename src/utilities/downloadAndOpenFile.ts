import { storedFile } from '@/api/storedFile'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { downloads } from '@/platform/downloads'

interface Download {
  /** The storage key of a file on the server; with `type` "excel" a whole address. */
  url: string
  fileName: string
  prefix?: string
  type?: string
  /** The file has been opened, or lies on the device at least. */
  callback?: () => void
  /** The operation has failed, and the user knows. */
  callbackError?: () => void
}

/** Whether the app may write to the device's download folder, asking the user where the system wants that. */
export const requestStoragePermission = () => downloads.requestStoragePermission()

async function openFile(source: string, name: string) {
  if (!(await downloads.exists(name))) {
    if (!(await requestStoragePermission())) throw new Error('The download folder is closed to the app')
    await downloads.save(source, name)
  }
  // Not every phone has an app that opens spreadsheets.
  await downloads.open(name).catch(() => alert(translator.t('file_downloaded_successfully')))
}

/** Returns at once; a file that was downloaded before is opened without asking the server. */
export function downloadAndOpenFile({ url, fileName, prefix = '', type, callback, callbackError }: Download) {
  const source = type === 'excel' ? url : storedFile(url)
  openFile(source, prefix + fileName).then(callback, () => {
    alert(translator.t('failed_download'))
    callbackError?.()
  })
}
