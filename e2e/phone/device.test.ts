import assert from 'node:assert/strict'
import dayjs from 'dayjs'
import { isClosed } from '../../sandbox/business/holidays.ts'
import { opinionsOf } from '../../sandbox/contribution/store.ts'
import { findPlace } from '../../sandbox/destination/destinations.ts'
import { feedback } from '../../sandbox/help.ts'
import { uploadedFile } from '../../sandbox/uploads.ts'
import { name } from '../../src/navigation/name.ts'
import { answerWith, phoneTest, requests } from './phone.ts'

phoneTest('a photo from the gallery goes out with the feedback', { as: 'ayu' }, async (phone) => {
  phone.puts('/photos/ayu.webp', 'sandbox/files/people/ayu.webp')
  await phone.press('Profile')
  await phone.press('Give us feedback')
  await phone.press('Select category')
  await phone.press('An idea')
  await phone.press('Select')
  await phone.type('Add your feedback details', 'Show me the tides')
  await phone.press('Add Photo')
  await phone.press('Choose from your gallery collection')
  await phone.see('Delete 1')
  await phone.press('Send Feedback')
  await phone.see(/^We have received your/)
  const [key] = feedback()[0]!.media
  assert.equal(uploadedFile(key!)!.size, phone.device.files.get('/photos/ayu.webp')!.length)
})

phoneTest(
  'a film and a photo are made smaller by the phone and go out with a tip',
  { as: 'ayu' },
  async (phone) => {
    phone.puts('/films/beach.mp4', 'sandbox/files/reviews/film.mp4')
    phone.puts('/photos/beach.jpg', 'sandbox/files/places/bali-beach.webp')
    await phone.see('Popular Experience')
    phone.opensLink('https://kelvaro.example/?entity=destination_detail&entity_id=1003')
    await phone.press('Add Tips')
    await phone.type('What is the title for your tip?', 'Low tide')
    await phone.type('What are the details for your tips?', 'Walk across at ten.')
    for (const added of ['1/10 Photos', '2/10 Photos']) {
      await phone.press('Add Media')
      await phone.press('Choose from your gallery collection')
      await phone.see(added)
    }
    await phone.press('Add Tips')
    await phone.see('Tips Added Successfully')

    const wanted = phone.calls.filter(([name]) => /^Compressor\.(compress|image_compress)$/.test(name))
    // Both are upright: the limit for their longer side is that of the height.
    assert.deepEqual(
      wanted.map(([, , options]) => options.maxSize ?? options.maxHeight),
      [720, 720],
    )
    const sent = opinionsOf(findPlace(1003)).tips[0]!.files.map(({ file }) => uploadedFile(file)!)
    assert.deepEqual(
      sent.map(({ name, type }) => [name, type]),
      [
        ['file_0.mp4', 'video/mp4'],
        ['file_1.jpg', 'image/jpeg'],
      ],
    )
    const picked = ['/films/beach.mp4', '/photos/beach.jpg'].map(
      (path) => phone.device.files.get(path)!.length,
    )
    assert(sent.every(({ size }, i) => size < picked[i]!))
  },
)

phoneTest("no copy of a business's files stays among the documents", { as: 'bima' }, async (phone) => {
  await phone.see('Popular Experience')
  await phone.go(name.EDIT_BUSINESS_INFORMATION)
  await phone.type('Description of the business', 'Coffee, from cherry to cup')
  await phone.press('Save Changes')
  await requests('bussiness/add', 1)
  const copies = [...phone.device.files.keys()]
  assert(copies.length && copies.every((path) => path.startsWith('/cache/')), copies.join())
})

phoneTest('statistics are downloaded and opened', { as: 'bima' }, async (phone) => {
  await phone.press('Profile')
  await phone.press(/^Manage Business/i)
  await phone.press('See Statistics')
  await phone.press(/^Number of experience views/)
  await phone.press('Download Statistic Data')
  await phone.press('Pdf')
  const [, file] = await phone.until('the file', () =>
    [...phone.device.files].find(([path]) => path.endsWith('.pdf')),
  )
  assert.match(file.toString('latin1'), /^%PDF/)
  await phone.until('the file on the screen', () =>
    phone.calls.some(([name]) =>
      /^ReactNativeBlobUtil\.(actionViewIntent|presentPreview|openDocument)$/.test(name),
    ),
  )
})

phoneTest(
  'an order leads over the payment page to what is still to be paid',
  { as: 'ayu' },
  async (phone) => {
    await phone.see('Popular Experience')
    phone.opensLink('https://kelvaro.example/?entity=experience_detail&entity_id=104')
    await phone.press(/^Select .*:\d\d/)
    await phone.press('Select payment method')
    await phone.press('Bank Transfer')
    await phone.press('Mandiri Bill Payment')
    await phone.press('Select payment method')
    await phone.press('Order now')
    await phone.goes('?transaction_status=pending')
    await phone.see('Waiting For Payment')
  },
)

phoneTest(
  'the notice of a withdrawal whose answer was lost leads to the history',
  { as: 'bima' },
  async (phone) => {
    await phone.see('Popular Experience')
    await answerWith({ path: 'balance/withdraw', silent: true })
    const withdrawPayload = { account_id: 1, amount: '20000', withdrawal_fee: 5000 }
    await phone.dispatch({ type: 'WITHDRAW_BALANCE', payload: { withdrawPayload, bankAccount: {} } })
    await phone.see('Transaction History')
  },
)

phoneTest('a tapped message opens what it is about', { as: 'ayu' }, async (phone) => {
  await phone.see('Popular Experience')
  phone.opensMessage({ entity: 'upgrade_badge' })
  await phone.see('Badge')
})

phoneTest(
  'a tap on the map moves the pin of a new place, and so does a finger that drags it',
  { as: 'ayu' },
  async (phone) => {
    await phone.press('Destination')
    await phone.press(/^Add Place/)
    await phone.type('Address', 'sanur')
    await phone.press('Pantai Sanur, Sanur, Denpasar, Bali')
    await phone.press('Change Pin')
    await phone.sends(/^RNMaps\w*MapView$/, 'topPress', {
      coordinate: { latitude: -8.51, longitude: 115.26 },
    })
    await requests('search/address', 1)
    await phone.sends(/^RNMaps\w*Marker$/, 'topDragEnd', { coordinate: { latitude: -8.5, longitude: 115.3 } })
    const asked = await requests('search/address', 2)
    assert.deepEqual(
      asked.map(({ body }) => body),
      [
        { lat: -8.51, lng: 115.26 },
        { lat: -8.5, lng: 115.3 },
      ],
    )
    await phone.press('Choose This Location')
    await phone.see('Bedulu, Gianyar, Bali')
  },
)

phoneTest(
  'a business is closed from the day and the time that were chosen',
  { as: 'bima' },
  async (phone) => {
    const { platform, answers } = phone.device
    await phone.see('Popular Experience')
    await phone.go(name.SET_CLOSING_TIME)
    await phone.press('Add Closing Date')
    const [start, end] = [3, 5].map((days) => dayjs().add(days, 'day').hour(9).minute(30).second(0))
    // Both dates show tomorrow at first. `press` takes the last match, which is the end: it is set first.
    for (const time of [end!, start!]) {
      const utcOffset = time.utcOffset()
      answers.set('RNCDatePicker.open', {
        ...{ action: 'dateSetAction', utcOffset },
        timestamp: time.hour(0).valueOf(),
      })
      answers.set('RNCTimePicker.open', { action: 'timeSetAction', utcOffset, timestamp: time.valueOf() })
      await phone.press(new RegExp(`^${dayjs().add(1, 'day').format('DD MMM YYYY')}, `))
      if (platform === 'ios') {
        await phone.sends('RNDateTimePicker', 'topChange', { timestamp: time.valueOf(), utcOffset })
        await phone.press('Select')
      }
      await phone.see(time.format('DD MMM YYYY, HH:mm'))
      // On Android the time picker opens with the day that has just been chosen.
      const asked: any = phone.calls.findLast(([called]) => called === 'RNCTimePicker.open')
      if (asked) assert.equal(dayjs(asked[1].value).format('DD MMM'), time.format('DD MMM'))
    }
    await phone.press('Save Changes')
    const isClosedAt = (time: dayjs.Dayjs) => isClosed(401, time.toISOString())
    await phone.until('the closing', () => isClosedAt(start!.add(1, 'minute')))
    assert.deepEqual(
      [start!.subtract(1, 'minute'), end!.subtract(1, 'minute'), end!.add(1, 'minute')].map(isClosedAt),
      [false, true, false],
    )
  },
)

phoneTest('sheets have room for their titles and their buttons', { as: 'bima' }, async (phone) => {
  await phone.see('Popular Experience')
  for (const [route, button, title] of [
    [name.ADD_NEW_BANK_ACCOUNT, 'Choose bank name', 'Destination Bank'],
    [name.DETAIL_EXPERIENCE, '2.5+ hrs', 'Maximum duration (hours)'],
  ] as const) {
    await phone.go(route, { screen: 'edit', experienceId: 402 })
    await phone.press(button)
    await phone.see(title)
    await phone.settled()
    assert.deepEqual(await phone.faults(), [])
    await phone.press(route === name.DETAIL_EXPERIENCE ? 'Save' : 'Close')
  }
})
