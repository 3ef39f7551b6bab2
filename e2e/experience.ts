import assert from 'node:assert/strict'
import { test } from 'node:test'
import dayjs from 'dayjs'
import 'dayjs/locale/id.js'
import type { Page } from 'playwright-core'
import { findExperience, onSale, slotsOn } from '../sandbox/experience/experiences.ts'
import { placesLeft } from '../sandbox/experience/slots.ts'
import { say } from '../sandbox/format.ts'
import {
  answerWith,
  closeBanner,
  device,
  letGo,
  openApp,
  press,
  requests,
  scroll,
  see,
  seesNot,
  tab,
  type,
  until,
} from './app.ts'
import { type Language, texts } from './texts.ts'

const people = { en: 'ayu', id: 'bima' }
const locales = { en: 'en-US', id: 'id-ID' }

/** The name of a day in the calendar, as screen readers say it. */
const dayIn = (days: number, language: Language) =>
  dayjs().add(days, 'day').locale(language).format('dddd, D MMMM YYYY')

/** Journeys from the home to a ticket, with the texts of one language. */
export async function journeys(language: Language) {
  const t = await texts(language)
  const open = (options: Parameters<typeof openApp>[0] = {}) =>
    openApp({ locale: locales[language], ...options })
  /** Matches the card of the experience whose English name begins so, in the journey's language. */
  const titled = (begins: string) =>
    new RegExp(`^${say(language, onSale().find(({ name }) => name[0].startsWith(begins))!.name)}`)
  const openExperience = async (page: Page, name: RegExp) => {
    await page.getByRole('button', { name }).first().click()
    await tab(page, t('reviews')).waitFor()
  }
  const chooseDay = async (page: Page, days: number) => {
    // Where the home is scrolled, the bar pinned to its top has this button, too, and comes first. A key
    // presses it even while it moves.
    const today = page.getByRole('button', { name: new RegExp(`^${t('today')}$`, 'i') }).first()
    await today.press('Enter')
    await page.getByRole('button', { name: dayIn(days, language) }).click()
    await press(page, t('go_on'))
  }
  /**
   * The positions of the results' title on the home. Where the home is scrolled, the bar pinned to its top
   * has the title, too, and comes first.
   */
  const titles = (page: Page) =>
    page
      .getByText(new RegExp(`^${t('explore_all_experience')}$`, 'i'))
      .evaluateAll((all) => all.map((each) => each.getBoundingClientRect().top))
  const signIn = async (page: Page) => {
    await press(page, t('sign_in'))
    await type(page, t('login_placeholder'), people[language])
    await type(page, t('password'), 'Kelvaro#2026')
    await press(page, t('sign_in'))
  }

  test('a guest is asked to sign in at the ticket only, and goes on from there', async () => {
    const page = await open()
    await openExperience(page, titled('Blend Your Own'))
    await press(page, t('go_on'))
    await press(page, new RegExp(`^${t('label_choose_guest')}`))
    await press(page, `${t('label_adult')} +`)
    await press(page, t('label_search_tickets'))
    const choose = page
      .getByRole('button', { name: new RegExp(`^${t('choose')} .*:00`), disabled: false })
      .first()
    await choose.click()
    await see(page, t('registerOrLoginFirst'))
    await signIn(page)
    await choose.click()
    await see(page, t('SCREEN_TITLE_order_confirmation'))
    const [order] = await requests('booking/create', 1)
    assert.deepEqual([order!.body.adult_participant, order!.body.is_confirmation], ['2', 1])
  })

  test('a day and the guests once chosen hold up to the order, and concern no other experience', async () => {
    const cooking = findExperience(102)
    const dayAfter = (days: number) => dayjs().add(days, 'day')
    const hasRoom = (days: number) => {
      const [first] = slotsOn(cooking, dayAfter(days).day())
      return first && placesLeft(cooking, first.slot_id, dayAfter(days).format('YYYY-MM-DD')) >= 5
    }
    const days = Array.from({ length: 28 }, (_, i) => i + 2).find(hasRoom)!
    const date = dayAfter(days).format('YYYY-MM-DD')
    const pickDay = async (days: number) => {
      await press(page, new RegExp(`^${t('label_choose_date')}, `))
      await page.getByRole('button', { name: dayIn(days, language) }).click()
      await press(page, t('go_on'))
    }
    const page = await open({ as: people[language] })
    await openExperience(page, titled('Balinese Cooking'))
    await pickDay(days)
    const guests = page.getByRole('button', { name: new RegExp(`^${t('label_choose_guest')}`) }).last()
    await guests.click()
    await press(page, `${t('label_adult')} +`)
    await press(page, `${t('label_child')} +`)
    const asked2 = (await requests('experience/slot')).length
    await press(page, t('apply'))
    const party = (await requests('experience/slot', asked2 + 1)).at(-1)!.body
    assert.deepEqual([party.adult_participant, party.child_participant], ['2', '1'])
    await press(page, /^(Select|Pilih) .*(Adult|Dewasa)$/i)
    const { book_date, adult_participant, child_participant } = (await requests('booking/create', 1))[0]!.body
    assert.deepEqual([book_date, adult_participant, child_participant], [date, '2', '1'])
    await see(page, 'Rp 1.115.000')
    await page.goBack()
    // A group ticket begins with the smallest number of guests that it allows.
    await press(page, /^(Select|Pilih) .*(5 to 8|5 sampai 8)/)
    const group = (await requests('booking/create', 2))[1]!.body
    assert.deepEqual([group.book_date, group.adult_participant, group.is_group], [date, 5, true])

    await device(page, 'go', 'dovuzezez_detail_experience', { experience_id: 104 })
    await pickDay(days + 7)
    const next = dayAfter(days + 7).format('YYYY-MM-DD')
    const asked = async () =>
      (await requests('experience/slot')).flatMap((each) =>
        each.body.book_date === next ? each.body.experience_id : [],
      )
    await until('the tickets of that day', async () => (await asked()).length)
    assert.deepEqual([...new Set(await asked())], [104])

    await device(page, 'go', 'home')
    await openExperience(page, titled('Blend Your Own'))
    const last = async () => (await requests('experience/slot')).at(-1)!.body
    await until('its tickets', async () => (await last()).experience_id !== 104)
    assert.notEqual((await last()).book_date, next)
  })

  test('on a day without online experiences the home shows those on the spot', async () => {
    const page = await open()
    await tab(page, t('online')).waitFor()
    await chooseDay(page, 75)
    await tab(page, t('online')).waitFor({ state: 'hidden' })
    await page
      .getByRole('button', { name: titled('Birds of Paradise') })
      .first()
      .waitFor()
  })

  test('the pinned tabs of the home take over only where the scrolled ones are under them', async () => {
    const page = await open()
    await page
      .getByRole('button', { name: titled('Blend Your Own') })
      .first()
      .waitFor()
    await scroll(page, 15, async () => (await titles(page)).length > 1)
    const [pinned, scrolled] = await titles(page)
    assert.ok(scrolled! <= pinned! + 1, `${scrolled} is below ${pinned}`)
  })

  test('the home is where one left it, and shows another day from its first experience on', async () => {
    const page = await open()
    const card = page.getByRole('button', { name: titled('Sketch Your Street') }).first()
    const top = async () => Math.round((await card.boundingBox())!.y)
    await page
      .getByRole('button', { name: titled('Blend Your Own') })
      .first()
      .waitFor()
    await scroll(page, 100, () => card.isVisible())
    await card.scrollIntoViewIfNeeded()
    const before = await top()
    await card.click()
    await tab(page, t('reviews')).waitFor()
    await page.goBack()
    await card.waitFor()
    assert.equal(await top(), before)

    // Scrolls until the pinned bar shows: only then does another day scroll back to the first result.
    await scroll(page, 100, async () => (await titles(page)).length > 1)
    await chooseDay(page, 3)
    const [first] = (await requests('experience/search')).slice(-1)
    assert.equal(first!.body.page, 1)
    await page.getByRole('button', { name: /Rp/ }).first().waitFor()
    await until('the first of them', async () => {
      const [pinned, scrolled] = await titles(page)
      return Math.abs(pinned! - scrolled!) < 10
    })
  })

  test('a search with its filter, its order and its history', async () => {
    const page = await open()
    const search = async (text: string) => {
      await page.getByRole('textbox').last().fill(text)
      await page.keyboard.press('Enter')
    }
    const found = () => page.getByRole('button', { name: /Rp/ }).allInnerTexts()
    const prices = async () =>
      (await found()).map((card) => Number(card.match(/Rp([\d.]+)/)![1]!.replaceAll('.', '')))

    await press(page, t('placeholder_search_experience'))
    await search('zzz')
    await see(page, t('try_changing_your_search_filter'))
    await search('coffee')
    await page
      .getByRole('button', { name: titled('Coffee on the Farm') })
      .first()
      .waitFor()

    await press(page, t('filter'))
    await press(page, t('label_filter_price'))
    await press(page, t('show_results'))
    await page
      .getByRole('button', { name: titled('Brew Better Coffee') })
      .first()
      .waitFor()
    const sorted = await prices()
    assert.deepEqual(
      sorted,
      sorted.toSorted((a, b) => a - b),
    )
    assert.equal(sorted.length, 2)

    await page.getByRole('textbox').last().click()
    await press(page, 'zzz')
    await see(page, t('try_changing_your_search_filter'))
  })

  test('searches are remembered after a restart, and forgotten after a sign-out', async () => {
    const page = await open({ as: people[language] })
    const openSearch = () => press(page, t('placeholder_search_experience'))
    const remembered = page.getByRole('button', { name: /^kopi$/ })
    await openSearch()
    await page.getByRole('textbox').last().fill('kopi')
    await page.keyboard.press('Enter')
    await see(page, '"kopi"')
    await page.reload()
    await openSearch()
    await remembered.waitFor()

    await device(page, 'dispatch', { type: 'AUTH_LOGOUT' })
    await requests('user/logout', 1)
    await closeBanner(page)
    await openSearch()
    await page.getByRole('textbox').last().waitFor()
    assert.equal(await remembered.count(), 0)
  })

  test('the mood that was chosen is the one that is saved, and the home follows it', async () => {
    const page = await open()
    await press(page, t('change_mood'))
    const sixth = page.getByRole('radio').nth(5)
    await sixth.press('Enter')
    const mood = await sixth.innerText()
    await press(page, t('go_on'))
    await see(page, `${t('you_got_suit_desc')} ${mood} !`)
    assert.equal((await requests('suitcase/save/mood', 1))[0]!.body.mood_id, 6)
    assert.ok((await requests('experience/search')).some(({ body }) => body.mood_id === 6))
  })

  test('reviews can be read and reported, and the organiser has a profile', async () => {
    const page = await open()
    await openExperience(page, titled('Balinese Cooking'))
    await tab(page, t('reviews')).click()
    const report = page.getByRole('button', { name: t('report') }).first()
    await report.evaluate((button) => button.scrollIntoView({ block: 'center' }))
    await report.click()
    await see(page, t('registerOrLoginFirst'))
    await signIn(page)
    await report.click()
    await page.getByRole('radio').last().click()
    await press(page, t('send_report'))
    await see(page, t('reportMinLength'))
    await page.getByRole('textbox').last().fill('This is about another place')
    await press(page, t('send_report'))
    assert.equal((await requests('report/create', 1)).length, 1)
    await press(page, t('close_panel'))

    await tab(page, t('details')).click()
    await press(page, /Dapur Nusantara/)
    await see(page, t('info_and_photo'))
  })

  test('a slow server finds the home standing, a refusing one can be asked again', async () => {
    const page = await open({ answers: [{ path: 'experience/search', isHeld: true, times: 9 }] })
    await see(page, t('top_category'))
    assert.equal(await page.getByRole('button', { name: titled('Blend Your Own') }).count(), 0)
    letGo()
    await page
      .getByRole('button', { name: titled('Blend Your Own') })
      .first()
      .waitFor()
    await answerWith({ path: 'experience/detail', code: 500, message: 'Too many travellers' })
    await page
      .getByRole('button', { name: titled('Blend Your Own') })
      .first()
      .click()
    await see(page, 'Too many travellers')
    await press(page, t('retry'))
    await tab(page, t('reviews')).waitFor()
  })

  test('double taps open one screen, back leads the way one came, and a broken connection can be mended', async () => {
    const page = await open()
    const card = page.getByRole('button', { name: titled('Pottery with the Women') }).first()
    await card.dblclick()
    await tab(page, t('reviews')).waitFor()
    await page
      .getByRole('button', { name: t('label_see_all_price') })
      .last()
      .dblclick()
    await see(page, t('label_pricing_details'))
    await page.goBack()
    await seesNot(page, t('label_pricing_details'))
    await page.goBack()
    await card.waitFor()

    await page.context().setOffline(true)
    await card.click()
    const retry = page.getByRole('button', { name: t('retry') })
    await retry.waitFor()
    await page.context().setOffline(false)
    await retry.dblclick()
    await press(page, t('go_on'))
    await page
      .getByRole('button', { name: t('label_guest') })
      .last()
      .waitFor()
  })
}
