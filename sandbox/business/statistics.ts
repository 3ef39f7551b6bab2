import dayjs from 'dayjs'
import type { ExperienceStatisticData, StatisticFigure } from '../../src/features/experience/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { incomeWith, ordersOf, statusOf } from '../booking/merchant.ts'
import type { Booking } from '../booking/types.ts'
import { pdf, workbook } from '../documents.ts'
import { findExperience } from '../experience/experiences.ts'
import { ownBusiness } from '../experience/organisers.ts'
import { ratingOf } from '../experience/reviews.ts'
import { dateText, rupiah, say } from '../format.ts'
import { refuse } from '../refusal.ts'
import { keepFile } from '../uploads.ts'
import { now } from '../world.ts'
import { span, viewsOf } from './views.ts'

/** The figures of an experience day by day, today last. */
function daysOf(user: Account, id: number | string) {
  const { experience_id, name, bussiness_id } = findExperience(id)
  if (ownBusiness(user).bussiness_id !== bussiness_id)
    refuse(['This experience is not yours', 'Ini bukan experience milikmu'])
  const views = viewsOf(experience_id)
  const orders = ordersOf(user).filter((each) => each.experience_id === experience_id)
  const days = views.map((total_view, i) => {
    const day = dayjs(now())
      .startOf('day')
      .subtract(span - 1 - i, 'day')
    const made = orders.filter(({ created }) => day.isSame(created, 'day'))
    const count = (is: (booking: Booking) => unknown) => made.filter(is).length
    const cancel = count((each) => statusOf(each) === 'cancel')
    return {
      day,
      total_view,
      income: made.reduce((sum, each) => sum + incomeWith(each), 0),
      complete: made.length - cancel,
      complain: count(({ complain_id }) => complain_id),
      cancel,
    }
  })
  return { name, days }
}

type Day = ReturnType<typeof daysOf>['days'][number]

function figureOf(
  days: Day[],
  field: Exclude<keyof Day, 'day'>,
  format = (value: number) => value.toLocaleString('id-ID'),
): StatisticFigure {
  const values = days.map((each) => each[field])
  const today = values.at(-1)!
  const change = today - values.at(-8)!
  return {
    today: format(today),
    increase: `${change < 0 ? '-' : '+'}${format(Math.abs(change))}`,
    chart: days.map(({ day }, i) => [day.unix(), values[i]!]),
  }
}

on<{ experience_id: number }>('GetStatistics', 'member', ({ data, user }): ExperienceStatisticData => {
  const days = daysOf(user, data.experience_id).days.slice(-30)
  const { rating } = ratingOf('experience_id', Number(data.experience_id))
  return {
    income: figureOf(days, 'income', rupiah),
    total_view: figureOf(days, 'total_view'),
    performance: {
      complete: figureOf(days, 'complete'),
      complain: figureOf(days, 'complain'),
      cancel: figureOf(days, 'cancel'),
    },
    rating: { today: String(rating), increase: '+0', chart: [] },
  }
})

on<{ experience_id: number; file_type: 'pdf' | 'excel' }>(
  'DownloadExperienceStatistic',
  'member',
  ({ data, user, lang }) => {
    const { name, days } = daysOf(user, data.experience_id)
    const head = say(lang, [
      'Date|Income (Rp)|Views|Successful|Complained|Cancelled',
      'Tanggal|Pendapatan (Rp)|Dilihat|Berhasil|Dikomplain|Dibatalkan',
    ]).split('|')
    const rows = days.map(({ day, income, total_view, complete, complain, cancel }) => [
      dateText(day, lang),
      income,
      total_view,
      complete,
      complain,
      cancel,
    ])
    const table = [head, ...rows]
    return { s3_url: keepFile(data.file_type === 'pdf' ? pdf(say(lang, name), table) : workbook(table)) }
  },
)
