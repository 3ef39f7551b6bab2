import assert from 'node:assert/strict'
import { test } from 'node:test'
import dayjs from 'dayjs'
import type { Booking } from '../sandbox/booking/types.ts'
import 'dayjs/locale/id.js'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { codeFor } from '../sandbox/authentication.ts'
import { bookings } from '../sandbox/booking/bookings.ts'
import { experiences } from '../sandbox/experience/experiences.ts'
import { rupiah } from '../sandbox/format.ts'
import { passTime } from '../sandbox/world.ts'
import { name } from '../src/navigation/name.ts'
import { chooseTicket, device, openApp, press, see, tab, type } from './app.ts'
import { type Language, texts } from './texts.ts'

const locales = { en: 'en-US', id: 'id-ID' }
const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']
/** Buttons for the same thing have different texts on some screens. */
const next = /^(Next|Lanjut(kan)?)$/i
const confirm = /^(Confirm|Konfirmasi(kan)?)$/i
const dayAt = (days: number) => dayjs().add(days, 'day')
const iso = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD')

async function pick(page: Page, button: string | RegExp, ...files: string[]) {
  const chooser = page.waitForEvent('filechooser')
  await press(page, button)
  await (await chooser).setFiles(files.map((file) => `src/asset/images/${file}.png`))
}

async function enterCode(page: Page, login: string) {
  await page.getByLabel(/1\/4/).click()
  await page.keyboard.type(codeFor(findAccount(login)!.phone_number), { delay: 30 })
}

/**
 * One long journey of a business and its guest, from the registration of the business to the withdrawal of
 * what it has earned. Both see the same amounts.
 */
export async function season(language: Language) {
  const t = await texts(language)
  const open = async (as: string, keepsData = true) => {
    const page = await openApp({ as, keepsData, locale: locales[language] })
    await see(page, t('top_category'))
    return page
  }
  /** Chooses an option in a sheet of the app. */
  const choose = async (page: Page, option: string | RegExp) => {
    await page.getByRole('radio', { name: option }).first().click()
    await press(page, t('choose'))
  }
  const balance = (login: string) => findAccount(login)!.total_balance
  const title = 'Layang-layang Bali'

  async function register(host: Page) {
    await tab(host, t('myProfile')).click()
    await press(host, new RegExp(`^${t('move_to_business_account')}`, 'i'))
    await press(host, t('start_business_account'))
    await press(host, next)
    await press(host, t('connect_to_google'))
    await host.frameLocator('iframe').getByRole('link', { name: 'Allow' }).click()
    await see(host, 'citra@example.com')
    await type(host, t('owner_id_card'), '5104 0101 0190 0001')
    await press(host, t('send_owner_data'))
    await type(host, t('account_holder_name'), 'Citra Maharani')
    await press(host, t('choose_bank_name'))
    await choose(host, 'Bank Jago')
    await type(host, t('account_number'), '1022334455')
    await press(host, t('send_account_information'))
    await pick(host, t('change_business_profile_photo'), 'surfing')
    await type(host, t('business_name'), 'Layang Citra')
    await type(host, t('description_of_business'), 'Bambu, kertas, dan angin')
    await type(host, t('instagram'), 'layang.citra')
    await press(host, t('add_business_photo'))
    await pick(host, t('add_your_business_photo'), 'yoga')
    await press(host, t('add_photos'))
    await press(host, t('send_business_information'))
    await see(host, 'Layang Citra')
  }

  async function createExperience(host: Page, weekday: string) {
    await press(host, t('create_new_experience'))
    await host.getByRole('radio', { name: new RegExp(`^${t('label_on_the_spot')}`) }).click()
    await press(host, next)
    await press(host, t('other'))
    await type(host, t('national_park_night_tour'), 'Layang-layang')
    await press(host, next)

    await press(host, new RegExp(`${t('upload_file')}$`))
    await pick(host, t('choose_from_gallery'), 'quadbike', 'yoga', 'surfing')
    await type(host, t('activity_name'), title)
    await press(host, t('enter_location'))
    await type(host, t('enter_address'), 'Sanur')
    await host.getByRole('button', { name: /Sanur/ }).first().click()
    await press(host, t('set_duration'))
    await press(host, t('save'))
    await press(host, t('select_language'))
    await host.getByRole('checkbox').first().click()
    await press(host, t('save'))
    await type(host, t('label_what_to_do'), 'Bambu, kertas, dan angin')

    await press(host, t('add_booking_slot'))
    await press(host, weekday)
    await type(host, `${t('max_visitor')} ${weekday} Slot 1`, '8')
    await press(host, new RegExp(`^${weekday} Slot 1 ${t('start2')}`))
    await host.getByTestId('time-field').fill('09:00')
    await press(host, t('choose'))
    for (const deadline of ['label_limit_option_10', 'label_limit_option_5']) {
      await host
        .getByRole('button', { name: t('select_expired_date') })
        .first()
        .click()
      await choose(host, t(deadline))
    }
    await press(host, t('save'))

    await press(host, t('manage_price'))
    await host.getByRole('checkbox', { name: t('checkbox_all_induvidual') }).click()
    await type(host, t('label_setup_price'), '175000')
    await host.getByRole('checkbox', { name: t('yes_i_agree') }).click()
    await press(host, t('agree'))
    await host.getByRole('checkbox', { name: t('yes_i_agree'), checked: true }).waitFor()
    await press(host, t('save'))
    await press(host, t('manage_tnc'))
    await type(host, t('minimum_age'), '8')
    await press(host, t('save'))
    await host.getByRole('checkbox', { name: /^(Happy|Senang)$/ }).click()

    await press(host, next)
    await host.getByRole('checkbox', { name: t('yes_i_agree') }).click()
    await host.frameLocator('iframe').locator('main, body').first().waitFor()
    await press(host, t('agree'))
    await press(host, next)
    await see(host, t('otp_sent'))
    await enterCode(host, 'citra')
    await press(host, next)
    await see(host, t('label_success_add_experience'))
  }

  async function discount(host: Page) {
    await device(host, 'go', name.MANAGE_BUSINESS)
    await press(host, t('promo'))
    await press(host, new RegExp(`^${t('direct_discount')}`))
    await press(host, t('create_discount'))
    await type(host, t('discount_name'), 'Angin Pertama')
    for (const days of [0, 90]) {
      await host
        .getByRole('button', { name: new RegExp(`^${t('date')}$`, 'i') })
        .first()
        .click()
      if (days) await host.getByTestId('date-field').fill(dayAt(days).toISOString().slice(0, 10))
      await press(host, t('choose'))
    }
    await press(host, t('select_experience'))
    await choose(host, title)
    await press(host, t('set_discount'))
    await host.getByRole('switch').first().click()
    await type(host, t('fixed_cut'), '25000')
    await press(host, t('save'))
    await host.getByRole('switch', { name: t('discount_status') }).click()
    await press(host, t('create_discount'))
    await see(host, t('promo_created_successfully'))
    await press(host, t('okay'))
  }

  /** Books a ticket for this day, pays it, and returns the order. */
  async function order(guest: Page, date: string, amounts: number[], voucher?: string): Promise<Booking> {
    const { experience_id } = experiences.list.at(-1)!
    await device(guest, 'go', name.LIST_BOOKING_EXPERIENCE, { experience_id, from: 'detail', date })
    await chooseTicket(guest, t('choose'))
    await see(guest, rupiah(amounts[0]!))
    if (voucher) {
      await press(guest, t('use_promo_code'))
      await type(guest, t('enter_promo_code'), voucher)
      await press(guest, t('use'))
      await see(guest, rupiah(amounts[1]!))
    }
    await press(guest, t('select_payment_method'))
    await press(guest, /^(Credit Card|Kartu Kredit)$/)
    await guest.getByRole('radio', { name: /^(Credit Card|Kartu Kredit)$/ }).click()
    await press(guest, t('select_payment_method'))
    await press(guest, t('order_now'))
    await guest.frameLocator('iframe').locator('button.main').click()
    await see(guest, t('payment_successful'))
    return bookings().at(-1)!
  }

  async function announce(host: Page, date: string) {
    await device(host, 'go', name.MANAGE_BUSINESS)
    await press(host, t('broadcast'))
    await press(host, t('create_broadcast'))
    await press(host, t('choose_business'))
    await choose(host, title)
    await host
      .getByRole('button', { name: /^\d\d \w{3} \d{4}$/ })
      .last()
      .click()
    await host.getByTestId('date-field').fill(date)
    await press(host, t('choose'))
    await host.getByRole('checkbox', { name: /09:00/ }).click()
    await press(host, next)
    await press(host, t('choose_limit_lime'))
    await choose(host, t('label_limit_option_0'))
    await type(host, t('title_broadcast'), 'Bawa topi')
    await type(host, t('detail_broadcast'), 'Anginnya kencang.')
    await press(host, next)
    await see(host, t('success_send_broadcast'))
    await press(host, t('close_panel'))
    await see(host, t('SCREEN_TITLE_agenda'))
  }

  /** Moves the first booking to another day, starting from the agenda. */
  async function reschedule(host: Page, to: dayjs.Dayjs) {
    await host
      .getByRole('button', { name: t('reschedule') })
      .first()
      .click()
    await press(host, new RegExp(`^${t('choose')} Slot`))
    await press(host, to.locale(language).format('dddd, D MMMM YYYY'))
    await press(host, next)
    await host
      .getByRole('button', { name: new RegExp(`^${t('choose')} Slot`), disabled: false })
      .first()
      .click()
    await type(host, t('what_are_details_for_your_info'), 'Belum ada angin')
    await press(host, t('save'))
    await see(host, t('submission_successfully_cancelled'))
    await press(host, t('close_panel'))
    await see(host, t('SCREEN_TITLE_agenda'))
  }

  async function review(guest: Page) {
    await device(guest, 'go', name.MYTICKET_DASHBOARD)
    await press(guest, new RegExp(`^\\d+ ?${t('order_completed')}`, 'i'))
    await guest
      .getByRole('button', { name: t('write_a_review') })
      .first()
      .click()
    await press(guest, t('add_photo'))
    await pick(guest, t('choose_from_gallery'), 'yoga')
    await guest.getByRole('radio', { name: '5/5' }).click()
    await press(guest, /^(Friendliness|Keramahan)$/)
    await type(guest, t('write_your_review_here'), 'Terbang tinggi')
    await press(guest, t('send'))
    await see(guest, t('review_success_sent'))
    await press(guest, t('close_panel'))
    await see(guest, t('SCREEN_TITLE_myticket_list'))
  }

  async function complain(guest: Page, { booking_id }: Booking) {
    await device(guest, 'go', name.COMPLAINT_LIST)
    await press(guest, t('create_a_new_complaint'))
    await press(guest, t('choose_experience'))
    await guest.getByRole('radio', { name: new RegExp(`-${booking_id}`) }).click()
    await type(guest, t('tell_kelvaro_about_the_discomfort_you_feel'), 'Layangannya robek')
    await press(guest, t('continue'))
    await guest.getByRole('button', { name: new RegExp(`^1 ?${t('complaint_filed')}`) }).waitFor()
  }

  async function withdraw(host: Page, amount: string) {
    await device(host, 'go', name.BALANCE_HISTORY)
    await press(host, t('withdraw_balance'))
    await press(host, /Citra Maharani/)
    await type(host, t('input_nominal'), amount)
    await press(host, t('continue'))
    await see(host, t('otp_sent'))
    await enterCode(host, 'citra')
    await press(host, next)
    await see(host, t('withdraw_pending'))
    await press(host, t('close_panel'))
  }

  test(`a business and its guest through a season (${language})`, async () => {
    const host = await open('citra', false)
    // Far enough ahead that bookings can still be moved.
    const first = dayAt(4)
    await register(host)
    await createExperience(host, t(weekdays[first.day()]!))
    passTime(5)
    await discount(host)

    const guest = await open('ayu')
    await press(guest, t('placeholder_search_experience'))
    await guest.getByRole('textbox').last().fill('layang')
    await guest.keyboard.press('Enter')
    await guest
      .getByRole('button', { name: new RegExp(title) })
      .first()
      .click()
    await tab(guest, t('reviews')).waitFor()
    await guest
      .getByRole('checkbox', { name: t('wishlist') })
      .last()
      .click()
    await press(guest, /^(Islands|Pulau-pulau)$/)
    await see(guest, t('save_to_wishlist'))

    // The price is 175.000, the discount 25.000, the fee 5.000, and the voucher takes off 25.000 more.
    const kites = await order(guest, iso(first), [155_000, 130_000], 'HALO25')
    const again = await order(guest, iso(first.add(7, 'day')), [155_000])
    assert.deepEqual([kites.price.bill, again.price.bill], [130_000, 155_000])

    await device(host, 'go', name.MANAGE_BUSINESS)
    await host.getByRole('button', { name: new RegExp(`^2 ?${t('waiting_for_confirmation')}`, 'i') }).click()
    for (const left of [1, 0]) {
      const waiting = host.getByRole('button', { name: t('confirm_please'), exact: true })
      await waiting.first().click()
      await press(host, confirm)
      await see(host, new RegExp(`^${t('order_confirmed_successfully')}$`, 'i'))
      await press(host, t('close_panel'))
      await host.waitForFunction(
        ([text, count]) =>
          [...document.querySelectorAll('[role=button]')].filter((each) => each.textContent === text)
            .length === count,
        [t('confirm_please'), left] as const,
      )
    }
    await announce(host, iso(first))
    const moved = first.add(14, 'day')
    await reschedule(host, moved)
    assert.equal(kites.date, iso(moved))
    await device(guest, 'go', name.NOTIFICATION)
    await press(guest, /Bawa topi/)
    await see(guest, 'Anginnya kencang.')
    await device(guest, 'go', name.TICKET_DETAIL, { bookingId: kites.booking_id })
    await see(guest, new RegExp(moved.locale(language).format('D MMMM YYYY')))
    await see(guest, rupiah(130_000))

    await device(host, 'go', name.ORDER_DETAIL, { orderId: kites.booking_id })
    await see(host, rupiah(130_000))
    // The business gets the price without the fee; Kelvaro itself pays for the voucher.
    await see(host, rupiah(150_000))

    // It is the day after the second experience, and the business has not been paid for it yet.
    passTime(12 * 24 * 60)
    await complain(guest, again)
    const savings = balance('ayu')
    await device(host, 'go', name.NOTIFICATION)
    await press(host, /complaint about|mengajukan komplain/)
    await see(host, 'Layangannya robek')
    await press(host, confirm)
    await press(host, confirm)
    await see(host, t('complain_has_been_approved'))
    await press(host, t('close_panel'))
    await see(host, /(Travellers can book|Sekarang) /)
    await device(guest, 'go', name.MYPROFILE)
    await see(guest, rupiah(savings + 150_000))

    // The rescheduled experience is over, too, and the guest does not complain about it.
    passTime(10 * 24 * 60)
    await review(guest)
    await device(host, 'go', name.MYPROFILE)
    await see(host, rupiah(150_000))
    await device(host, 'go', name.BALANCE_HISTORY)
    await see(host, rupiah(150_000))
    await withdraw(host, '145000')
    await see(host, rupiah(0))
    assert.equal(balance('citra'), 0)
  })
}
