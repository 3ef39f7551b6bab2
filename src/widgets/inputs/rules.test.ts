import { type FieldRules, finalErrors, tidy, typingErrors } from './rules'

const email: FieldRules = { keyboardType: 'email-address' }
const phone: FieldRules = { keyboardType: 'phone-pad', phonepad: true }
const password: FieldRules = { roles: 'password' }
const person: FieldRules = { alphabet: true }

const mail = 'Incorrect Email Address'
const form = 'Phone number not valid'
const length = 'Minimum 10 and maximum 14 digit number'
const weak =
  'Password must be longer than nine characters and includes lowercase, uppercase, number, and special character.'
const letters = 'name can contain alphabet and space only'

test.each<[string, FieldRules, string[]]>([
  ['', email, []],
  ['wayan.sari+bali@mail.co.id', email, []],
  ['wayan@mail', email, [mail]],
  ['wayan @mail.com', email, [mail]],
  ['@mail.com', email, [mail]],
  ['wayan@@mail.com', email, [mail]],
  ['', phone, []],
  ['81234567', phone, []],
  ['+81234 56789', phone, []],
  ['81234', phone, [length]],
  ['0812345678', phone, [form]],
  ['+4915123456789', phone, [form, length]],
  ['8123456789012', phone, [length]],
  ['Abcdefg1!', password, []],
  ['Abcdefg1 ', password, [weak]],
  ['Abcdef1!', password, [weak]],
  ['abcdefgh1!', password, [weak]],
  ['abc', { ...password, loginPage: true }, []],
  ["Made D'Souza-Wijaya, Jr.", person, []],
  ['Ayu 2', person, [letters]],
  [' Ayu', person, ['name must start with alphabet']],
  ['Ayu ', person, ['Name must end with alphabet']],
  ['Ayu  Lestari', person, ['Name cannot contain two or more space in a row']],
])('%j is checked when the user leaves the field', (text, rules, errors) => {
  expect(finalErrors(text, rules)).toEqual(errors)
})

test('a text is cut, lower-cased and missed while it is typed', () => {
  expect(tidy('WAYAN Sari', { maxLength: 5, lowercase: true })).toBe('wayan')
  expect(tidy('Bali🌴🌴', { maxLength: 5 })).toBe('Bali🌴')
  expect(typingErrors('', { required: true })).toEqual(['Required'])
  expect(typingErrors('', {})).toEqual([])
})
