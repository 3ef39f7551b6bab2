import { View } from 'react-native'
import type { RemoteFileProps } from './types'

export const PdfView = (props: RemoteFileProps) => <View testID="pdf" {...props} />
