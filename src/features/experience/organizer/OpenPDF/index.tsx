import { shallowEqual, useSelector } from 'react-redux'
import { storedFile } from '../../../../api/storedFile'
import { PdfView } from '../../../../platform/pdf'
import type { RemoteFile } from '../../../../platform/types'
import { buildRequestHeaders } from '../../../../state/headers'
import { tw } from '../../../../theme'

export default function OpenPDF({ route }: { route: { params: { pdfFile: string } } }) {
  const headers = useSelector(buildRequestHeaders, shallowEqual) as RemoteFile['headers']
  return <PdfView source={{ uri: storedFile(route.params.pdfFile), headers }} style={tw`fill bg-iceBlue`} />
}
