import { styleOf } from './textType'

test.each([
  ['Heading3', { fontFamily: 'Poppins-Bold', fontSize: 20, lineHeight: 26 }],
  ['Body-Regular', { fontFamily: 'Poppins-Regular', fontSize: 16, lineHeight: 20 }],
  ['Small-Semibold', { fontFamily: 'Poppins-SemiBold', fontSize: 14, lineHeight: 18 }],
  ['Small-Light', { fontFamily: 'Poppins-Bold', fontSize: 14, lineHeight: 18 }],
  ['LargeText-Regular', { fontFamily: 'Poppins-Regular', fontSize: 36, lineHeight: 50 }],
  ['Huge-Regular', { fontFamily: 'Poppins-Regular' }],
])('%s', (type, style) => expect(styleOf(type)).toEqual(style))
