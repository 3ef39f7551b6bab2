import { meetingPage } from './meetingPage'

test.each([
  ['https://meet.example/batik?pwd=a.B1', 'https://meet.example/batik?pwd=a.B1'],
  [' meet.example/batik ', 'https://meet.example/batik'],
  [
    'Bima is inviting you, 7.30 WIB. Join: https://us02.zoom.example/j/855?pwd=x. Meeting ID: 855 12, see zoom.example',
    'https://us02.zoom.example/j/855?pwd=x',
  ],
  ['Join at meet.example/abc-defg, or call 0812', 'https://meet.example/abc-defg'],
  ['intent://meet.example/x', 'https://meet.example/x'],
  ['Zoom ID 855 1234, passcode 99', undefined],
  ['', undefined],
])('"%s" opens %s', (location, page) => expect(meetingPage(location)).toBe(page))
