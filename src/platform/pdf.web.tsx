import { GlobalWorkerOptions, getDocument } from 'pdfjs-dist'
import { type ComponentRef, useEffect, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import type { RemoteFileProps } from './types'

GlobalWorkerOptions.workerSrc = '/generated/pdf.worker.min.mjs'

type Document = Awaited<ReturnType<typeof getDocument>['promise']>

const draw = async (file: Document, host: HTMLElement) => {
  for (let number = 1; number <= file.numPages; number++) {
    const page = await file.getPage(number)
    const size = page.getViewport({ scale: 1 })
    const scale = ((host.clientWidth || size.width) / size.width) * devicePixelRatio
    const viewport = page.getViewport({ scale })
    const canvas = document.createElement('canvas')
    Object.assign(canvas, { width: viewport.width, height: viewport.height })
    Object.assign(canvas.style, { width: '100%', marginBottom: '8px' })
    host.append(canvas)
    await page.render({ canvas, viewport }).promise
  }
  host.dataset.pages = String(file.numPages)
}

export const PdfView = ({ source, style }: RemoteFileProps) => {
  const host = useRef<ComponentRef<typeof View>>(null)
  const headers = JSON.stringify(source.headers ?? {})
  useEffect(() => {
    const element = host.current as unknown as HTMLElement
    const task = getDocument({ url: source.uri, httpHeaders: JSON.parse(headers) })
    task.promise.then((file) => draw(file, element)).catch((error) => console.warn('PDF', String(error)))
    return () => {
      task.destroy()
      element.replaceChildren()
    }
  }, [source.uri, headers])
  return (
    <ScrollView style={style}>
      <View ref={host} testID="pdf" />
    </ScrollView>
  )
}
