import { type CSSProperties, useState } from 'react'
import { createRoot } from 'react-dom/client'
import ReactCrop, { type PercentCrop } from 'react-image-crop'
import { translator } from '@/i18n'

const whole: PercentCrop = { unit: '%', x: 0, y: 0, width: 100, height: 100 }

const page: CSSProperties = {
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  padding: 0,
  border: 0,
  background: '#111',
}
const column: CSSProperties = { display: 'flex', flexDirection: 'column', height: '100%' }
const middle: CSSProperties = { flex: 1, minHeight: 0, display: 'grid', placeItems: 'center', padding: 20 }
const row: CSSProperties = { display: 'flex', justifyContent: 'space-between', padding: 16 }
const button: CSSProperties = {
  width: 56,
  height: 56,
  border: 0,
  borderRadius: 28,
  background: '#333',
}

const Icon = ({ path }: { path: string }) => (
  <svg
    viewBox="0 0 24 24"
    width="24"
    height="24"
    fill="none"
    stroke="#fff"
    strokeWidth="2"
    aria-hidden="true"
  >
    <path d={path} />
  </svg>
)

interface Props {
  src: string
  onEnd(crop?: PercentCrop): void
}

const Cropper = ({ src, onEnd }: Props) => {
  const [crop, setCrop] = useState(whole)
  return (
    <div style={column}>
      <link rel="stylesheet" href="/generated/ReactCrop.css" precedence="default" />
      <div style={middle}>
        <ReactCrop
          crop={crop}
          onChange={(_, changed) => setCrop(changed)}
          keepSelection
          minWidth={20}
          minHeight={20}
        >
          <img
            src={src}
            alt=""
            data-testid="crop"
            style={{ maxHeight: 'calc(100vh - 130px)', maxWidth: '100%' }}
          />
        </ReactCrop>
      </div>
      <div style={row}>
        <button type="button" aria-label={translator.t('cancel')} style={button} onClick={() => onEnd()}>
          <Icon path="M6 6l12 12M18 6L6 18" />
        </button>
        <button
          type="button"
          aria-label={translator.t('choose')}
          style={{ ...button, background: '#0080C9' }}
          onClick={() => onEnd(crop)}
        >
          <Icon path="M5 12.5l4.5 4.5L19 7.5" />
        </button>
      </div>
    </div>
  )
}

/** Lets the user choose a part of a picture, in per cent of its sides. */
export const askCrop = (src: string) =>
  new Promise<PercentCrop>((resolve, reject) => {
    const dialog = document.createElement('dialog')
    Object.assign(dialog.style, page)
    const root = createRoot(dialog)
    const end = (crop?: PercentCrop) => {
      root.unmount()
      dialog.remove()
      if (crop) resolve(crop)
      else reject(new Error('The crop was cancelled'))
    }
    dialog.oncancel = () => end()
    root.render(<Cropper src={src} onEnd={end} />)
    document.body.append(dialog)
    dialog.showModal()
  })
