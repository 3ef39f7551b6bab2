import { shallowEqual, useSelector } from 'react-redux'
import { storedFile } from '@/api/storedFile'
import { name, type ScreenProps } from '@/navigation/name'
import { PdfView } from '@/platform/pdf'
import type { RemoteFile } from '@/platform/types'
import { buildRequestHeaders } from '@/state/headers'
import { tw } from '@/theme'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.OPEN_PDF]: { pdfFile: string }
  }
}

export default function OpenPDF({ route }: ScreenProps<typeof name.OPEN_PDF>) {
  const headers = useSelector(buildRequestHeaders, shallowEqual) as RemoteFile['headers']
  return <PdfView source={{ uri: storedFile(route.params.pdfFile), headers }} style={tw`fill bg-iceBlue`} />
}
