import { icon } from './icon'
import { at, blue, line, type Shape, solid, white, yellow } from './shapes'

const handset =
  'm12.2 5.5-3.8.8A4.3 4.3 0 0 0 5 10.7C5.8 23.9 16.1 34.2 29.3 35a4.3 4.3 0 0 0 4.4-3.4l.8-3.8a2.6 2.6 0 0 0-1.5-2.9l-5.3-2.3a2.6 2.6 0 0 0-3 .7l-2.2 2.6a18 18 0 0 1-8.4-8.4l2.6-2.2a2.6 2.6 0 0 0 .7-3L15.1 7a2.6 2.6 0 0 0-2.9-1.5z'

export const IcHealthCall = icon(40, [solid(blue, handset), line(yellow, 'M29 7v9m-4.5-4.5h9', 5)])

export const IcWhatsApp = icon(24, [
  solid('#25D366', 'M12 2a10 10 0 0 0-8.6 15.1l-1.3 3.6a1 1 0 0 0 1.2 1.2l3.7-1.2A10 10 0 1 0 12 2z'),
  ...at(5.7, 5.7, [solid(white, handset)], 0.32),
])

const arc = (colour: string, d: string): Shape => ({
  ...line(colour, d, 3.5),
  strokeLinecap: 'butt',
  strokeLinejoin: 'miter',
})
export const IcGoogle = icon(24, [
  arc('#EA4335', 'M17.95 6.65A8 8 0 0 0 4.94 8.24'),
  arc('#FBBC05', 'M4.94 8.24a8 8 0 0 0 0 7.52'),
  arc('#34A853', 'M4.94 15.76a8 8 0 0 0 12.41 2.19'),
  arc('#4285F4', 'M17.35 17.95A8 8 0 0 0 20 12h-8'),
])

const sheet = (colour: string, light: string, label: Shape) => [
  solid(colour, 'M10 2h13v6.5a3.5 3.5 0 0 0 3.5 3.5H33v22a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4z'),
  solid(light, 'M25 2.6a.7.7 0 0 1 1.1-.5l6.3 6.3a.9.9 0 0 1-.6 1.6h-5.3A1.5 1.5 0 0 1 25 8.5z'),
  label,
]
const letters = 'M10.5 29v-9h2.2a2.6 2.6 0 0 1 0 5.2h-2.2M18 20v9h1.5a4 4 0 0 0 0-9zM26.5 29v-9H30m-3.5 4.5h3'
const pdf = sheet('#E2383F', '#F3A0A4', line(white, letters, 1.75))
export const IcPDF = icon(40, pdf)
export const IcPDFDocument = icon(24, pdf, { viewBox: '0 0 40 40' })
export const IcExcel = icon(40, sheet('#1D7A47', '#8FCBA8', line(white, 'm15 19 9 11.5m0-11.5-9 11.5', 3)))

const heart =
  'M20 35.5C11 29.6 4 23.3 4 15.4a8.9 8.9 0 0 1 8.9-8.9 8.9 8.9 0 0 1 7.1 3.6 8.9 8.9 0 0 1 7.1-3.6 8.9 8.9 0 0 1 8.9 8.9c0 7.9-7 14.2-16 20.1z'
export const IcPeduliLindungi = icon(40, [
  solid('#2FA9E0', heart),
  line(white, 'm13.5 18.5 4.75 4.75 8.75-9', 3),
])
