import { shallowEqual, useSelector } from 'react-redux'
import { PdfView } from '../../../../platform/pdf'
import type { RemoteFile } from '../../../../platform/types'
import { buildRequestHeaders } from '../../../../state/headers'
import { tw } from '../../../../theme'
import { storedFile } from '../../../../widgets'

export default function OpenPDF({ route }: { route: { params: { pdfFile: string } } }) {
  const headers = useSelector(buildRequestHeaders, shallowEqual) as RemoteFile['headers']
  return <PdfView source={{ uri: storedFile(route.params.pdfFile), headers }} style={tw`fill bg-iceBlue`} />
}
