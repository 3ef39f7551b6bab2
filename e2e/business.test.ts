import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { codeFor } from '../sandbox/authentication.ts'
import { name } from '../src/navigation/name.ts'
import { answerWith, device, openApp, press, pressTwice, requests, see, seesNot, tab, type } from './app.ts'

const picture = (file: string) => `src/asset/images/${file}.png`

/** Presses a button, and chooses a file in the picker that it opens. */
async function pick(page: Page, file: string, button: string | RegExp) {
  const chooser = page.waitForEvent('filechooser')
  await press(page, button)
  await (await chooser).setFiles(file)
}

/** Opens a screen as the owner of the business Kopi Lereng. */
async function openBusiness(route: string) {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', route)
  return page
}

test('a traveller becomes a business, whatever goes wrong on the way', async () => {
  const page = await openApp({ as: 'ayu' })
  await tab(page, 'Profile').click()
  await press(page, /^Switch to Business|business account/i)
  await press(page, 'Start Business Account')
  await press(page, 'Next')

  // The owner: the e-mail address comes from Google, and the form keeps what the server refuses.
  await press(page, 'Sign in with Google')
  await page.frameLocator('iframe').getByRole('link', { name: 'Allow' }).click()
  await see(page, 'ayu@example.com')
  await type(page, 'Owner ID card', '3204-1112-0885-0003')
  await press(page, 'Send Owner Data')
  await see(page, 'This ID card belongs to another business')
  await type(page, 'Owner ID card', '5104 0101 0190 0001')
  await press(page, 'Send Owner Data')

  // The bank account: whoever comes back to this step changes the same account.
  await type(page, 'Account Owner Name', 'Ayu Lestari')
  await press(page, 'Choose bank name')
  await type(page, 'Find the bank here', 'JAGO')
  await page.getByRole('radio', { name: 'Bank Jago' }).click()
  await press(page, 'Select')
  await type(page, 'Account number', '1022-3344.55')
  await press(page, 'Send Account Information')
  await see(page, 'Change Business Profile Photo')
  await page.goBack()
  await type(page, 'Account number', '1022334466')
  await press(page, 'Send Account Information')

  await type(page, 'Business name', 'Perahu Ayu')
  await type(page, 'Description of the business', 'Dolphins at dawn')
  await pick(page, picture('surfing'), 'Change Business Profile Photo')
  await type(page, 'Instagram', 'perahu.ayu')
  for (const [file, caption] of [
    ['yoga', ''],
    ['quadbike', 'Home again'],
  ] as const) {
    await press(page, 'Add business photo')
    await pick(page, picture(file), 'Add a photo of your business')
    await type(page, 'Description (Optional)', caption)
    await press(page, 'Add Photo')
    await seesNot(page, 'Tell Kelvaro about the photo you added')
  }
  await press(page, 'Add Certification')
  await pick(page, 'sandbox/files/documents/certificate.pdf', /^Add Certificate in/)
  await type(page, 'Certificate Name', 'Boat Licence')
  await type(page, 'Organization', 'Harbour Office')
  await press(page, 'Add Certificate')
  await see(page, 'Harbour Office')
  await answerWith({ path: 'bussiness/add', code: 500, message: 'Not now' })
  await press(page, 'Send Business Information')
  await see(page, 'Not now')
  await press(page, 'Try Again')
  await requests('bussiness/add', 2)
  await see(page, 'Your experience list')
  await see(page, 'Perahu Ayu')
  await device(page, 'go', name.BALANCE_HISTORY)
  await see(page, 'Withdraw Balance')

  await device(page, 'go', name.BANK_ACCOUNT_SETTING)
  await see(page, '1022334466')
  assert.equal(await page.getByRole('button', { name: /^Account Owner Name/ }).count(), 1)
  await device(page, 'go', name.EDIT_BUSINESS_INFORMATION)
  await see(page, 'Home again')
  await see(page, 'Boat Licence')
  assert.equal(await page.getByLabel('Business name').inputValue(), 'Perahu Ayu')
})

test('a business changes its profile, and travellers read it', async () => {
  const page = await openBusiness(name.BUSINESS_SETTING)
  await press(page, /^Edit business information/)
  await type(page, 'Description of the business', 'Coffee, from cherry to cup')
  await pressTwice(page, 'Delete 2')
  await press(page, 'Delete Website')
  await press(page, 'Add contact list')
  await page.getByRole('radio', { name: 'Facebook' }).click()
  await press(page, 'Select')
  await type(page, 'Enter the username for your facebook', 'kopilereng')
  await press(page, 'Add Contact')
  await press(page, 'Save Changes')
  await see(page, 'Set closing date')
  await device(page, 'go', name.MERCHANT_DETAIL, { merchantInfo: { bussiness_id: 4 } })
  await see(page, /^Info/)
  // A new screen is covered for a moment: Playwright would scroll to reach the button, and move it away.
  await page.getByTestId('tap-shield').first().waitFor({ state: 'detached' })
  await press(page, /^Info/)
  await see(page, 'Coffee, from cherry to cup')
  await see(page, 'Cupping on the porch')
  await see(page, /^Bees love coffee flowers/)
  await seesNot(page, 'Our neighbours pick tea')
})

test('a new phone number of the business takes a code at the old one and at the new one', async () => {
  const page = await openBusiness(name.BUSINESS_SETTING)
  await press(page, /^Edit owner data/)
  await press(page, 'Change')
  await press(page, 'Yes, sure')
  const confirm = async (phone: string) => {
    await see(page, `Enter the OTP code that we have sent to your phone at +${phone}`)
    await page.getByRole('textbox').last().waitFor()
    await page.getByRole('textbox').first().fill(codeFor(phone))
    await press(page, 'Next')
  }
  await confirm('6281234567802')
  await type(page, 'Enter phone number', '81234567802')
  await press(page, 'Next')
  await see(page, 'A business has this number already')
  await type(page, 'Enter phone number', '81300001111')
  await press(page, 'Next')
  await confirm('6281300001111')
  await see(page, 'Set closing date')
  await press(page, /^Edit owner data/)
  await see(page, '81300001111')
})

test('a bank account leaves the list when it is deleted', async () => {
  const page = await openBusiness(name.BANK_ACCOUNT_SETTING)
  await press(page, /Bank BJB/)
  await press(page, 'Delete bank account')
  await see(page, 'Bank Account Deleted Successfully')
  await press(page, 'Back')
  await seesNot(page, '1300014587721')
  await see(page, '7310245581')
})
