import Pdf from 'react-native-pdf'
import type { RemoteFileProps } from './types'

export const PdfView = ({ source, style }: RemoteFileProps) => (
  <Pdf source={{ ...source, cache: false }} style={style} trustAllCerts={false} />
)
