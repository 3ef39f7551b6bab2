import { AppConfig } from '@/api/AppConfig'
import { mayLoad, meaningOf } from './address'

const page = 'https://pay.gateway.example/snap/?token=abc'

beforeAll(() => Object.assign(AppConfig, { DOMAIN: 'kelvaro.example' }))

test.each([
  [page, undefined],
  ['https://pay.gateway.example/done?order_id=1&transaction_status=settlement', 'outcome'],
  ['https://pay.gateway.example/done?transaction_status=pending#top', 'outcome'],
  ['https://pay.gateway.example/done?transaction_status=failed', 'outcome'],
  ['https://pay.gateway.example/done?transaction_status=Settlement', undefined],
  ['https://pay.gateway.example/done?transaction_status=deny', undefined],
  ['https://api.kelvaro.example/api/midtrans/finish?transaction_status=settlement', 'finished'],
  ['https://pay.gateway.example/?back=https://kelvaro.example/api/midtrans/finish', undefined],
  ['https://evilkelvaro.example/api/midtrans/finish', undefined],
  ['https://3ds.bank.example/check?transaction_status=pending', 'outcome'],
])('%s says: %s', (url, meaning) => expect(meaningOf(url)).toBe(meaning))

test.each([
  ['https://pay.gateway.example/other', true],
  ['https://kelvaro.example/api/midtrans/finish', true],
  ['https://3ds.bank.example/confirm', true],
  ['http://3ds.bank.example/confirm', false],
  ['javascript:alert(1)', false],
])('%s may load: %s', (url, may) => expect(mayLoad(url, page)).toBe(may))
