import dayjs from 'dayjs'
import type { ServiceChat, ServiceMessage } from '../src/features/complaint/records.ts'
import type { ContactUs, FeedbackCategory } from '../src/features/profile/records.ts'
import { type Account, accounts } from './accounts.ts'
import { type Ask, on } from './api.ts'
import { numberOf, offerOf } from './booking/bookings.ts'
import { bookingOf, findComplaint, isFinal, mediate, ownerOf } from './complaint/store.ts'
import { dateText, type Lang, say, typedText, type Words } from './format.ts'
import { notify } from './notifications.ts'
import { refuse } from './refusal.ts'
import { keepFiles } from './uploads.ts'
import { now, seeded } from './world.ts'

interface Message {
  /** Missing when customer support wrote the message. */
  by?: Account
  isMerchant?: boolean
  text: Words
  files: string[]
  created: string
}

interface Service {
  service_id: number
  user_id: number
  topic: string
  reference_id?: number
  /** The opening request is the first. */
  messages: Message[]
}

const stamp = () => new Date(now()).toISOString()
const isOfBusiness = (topic: string) => topic.endsWith('_suspend')

const answered: Words = [
  'Thank you. We will look into it today.',
  'Terima kasih. Kami cek hari ini juga, ya.',
]

/** Conversations that exist from the start: who opened them, about what, and with which message. */
const begun: [username: string, topic: string, reference_id: number, request: Words][] = [
  [
    'ayu',
    'complain',
    4,
    [
      'A longer walk does not bring the light back. Could you look at my complaint again?',
      'Jalan lebih lama tidak mengembalikan cahayanya. Bisa tolong cek lagi komplain saya?',
    ],
  ],
  [
    'bima',
    'experience_suspend',
    406,
    ['Hello, why can nobody see my experience yet?', 'Halo, kenapa experience saya belum bisa tayang?'],
  ],
]

const state = seeded(() => ({
  services: begun.map(([username, topic, reference_id, request], i): Service => {
    const by = accounts.list.find((each) => each.username === username)!
    const first = { by, isMerchant: isOfBusiness(topic), text: request, files: [], created: stamp() }
    const messages = [first, { text: answered, files: [], created: stamp() }]
    return { service_id: i + 1, user_id: by.user_id, topic, reference_id, messages }
  }),
  feedback: [] as { user_id: number; category_id: number; description: string; media: string[] }[],
}))

export const feedback = () => state.feedback

/** Opens a conversation with customer support; gives its number. */
function openService(
  by: Account,
  topic: string,
  reference_id: number | undefined,
  text: string,
  files: string[] = [],
) {
  const service_id = state.services.length + 1
  state.services.push({
    service_id,
    user_id: by.user_id,
    topic,
    reference_id,
    messages: [{ by, isMerchant: isOfBusiness(topic), text: typedText(text), files, created: stamp() }],
  })
  return service_id
}

/** The conversation that somebody has opened about a topic; 0 when there is none. */
export const serviceAbout = ({ user_id }: Account, topic: string, reference_id?: number) =>
  state.services.findLast(
    (each) =>
      each.user_id === user_id &&
      each.topic === topic &&
      (reference_id === undefined || each.reference_id === reference_id),
  )?.service_id ?? 0

/** Travellers send a form with pictures about a complaint, businesses only a text. */
interface Request extends Omit<ContactUs, 'topic'> {
  topic: ContactUs['topic'] | 'complain'
  media?: File | File[]
}

on<Request>('CreateContactUs', 'member', ({ data, user }) => {
  const { topic, description } = data
  const reference_id = data.reference_id && Number(data.reference_id)
  const complaint = topic === 'complain' && findComplaint(user, reference_id ?? '')
  if (complaint) mediate(complaint)
  const files = keepFiles(data.media ?? []).map(({ key }) => key)
  return { service_id: openService(user, topic, reference_id, description, files) }
})

/** The conversation about a complaint, whoever has opened it; 0 when there is none. */
export const serviceOfComplaint = (complain_id?: number) =>
  state.services.findLast((each) => each.topic === 'complain' && each.reference_id === complain_id)
    ?.service_id ?? 0

const complaintOf = ({ topic, reference_id, user_id }: Service) =>
  topic === 'complain'
    ? findComplaint(accounts.list.find((each) => each.user_id === user_id)!, reference_id!)
    : undefined

/** A conversation is only for the person who opened it and, if it is about a complaint, for the organizer. */
function findService({ data, user }: Ask<{ service_id: number }>) {
  const service = state.services.find(({ service_id }) => service_id === Number(data.service_id))
  const complaint = service && complaintOf(service)
  if (service?.user_id === user.user_id || (complaint && ownerOf(complaint) === user.user_id)) return service!
  return refuse(['This conversation is not known', 'Percakapan ini tidak ditemukan'])
}

/** What the conversation is about. */
function subjectOf(service: Service, lang: Lang): Pick<ServiceChat, 'complain' | 'experience'> {
  const complaint = complaintOf(service)
  if (!complaint) return {}
  const booking = bookingOf(complaint)
  const { name, picture = '' } = offerOf(booking)
  const created_at_format = dateText(booking.created, lang)
  return {
    complain: { description: say(lang, complaint.text) },
    experience: {
      name: say(lang, name),
      thumbnail: picture,
      created_at_format,
      booking_number: numberOf(booking),
    },
  }
}

const messageOf = ({ by, isMerchant, text, files, created }: Message, lang: Lang): ServiceMessage => ({
  created_by: by?.name ?? say(lang, ['Customer Support', 'Layanan Bantuan']),
  thumbnail: by?.avatar ?? '',
  is_merchant: isMerchant ? 1 : 0,
  created_at_format: dateText(created, lang),
  time: dayjs(created).format('HH:mm'),
  description: say(lang, text),
  files: files.map((file) => ({ file, image_source: 'kelvaro' })),
})

on<{ service_id: number }>('GetListChat', 'member', (ask): ServiceChat => {
  const service = findService(ask)
  const { messages } = service
  const complaint = complaintOf(service)
  const isSolved = !!complaint && (complaint.status === 'approve' || isFinal(complaint))
  const [first, ...replies] = messages.map((each) => messageOf(each, ask.lang))
  return {
    contact_us: {
      ...first!,
      name: first!.created_by,
      status: isSolved ? 'Solved' : 'In Progress',
      status_name: say(ask.lang, isSolved ? ['Solved', 'Selesai'] : ['In progress', 'Sedang diproses']),
    },
    chat_list: replies,
    ...subjectOf(service, ask.lang),
  }
})

interface Reply {
  service_id: number
  description?: string
  media?: File | File[]
  role?: string
}

/** Customer support answers at once, but only the first message after the opening request. */
on<Reply>('CreateChat', 'member', (ask) => {
  const { data, user } = ask
  const service = findService(ask)
  const files = keepFiles(data.media ?? []).map(({ key }) => key)
  if (!data.description && !files.length) refuse(['Please write a message', 'Tulis pesanmu dulu, ya'])
  const isMerchant = data.role === 'merchant'
  const text = typedText(data.description ?? '')
  service.messages.push({ by: user, isMerchant, text, files, created: stamp() })
  if (service.messages.some(({ by }) => !by)) return
  service.messages.push({
    text: answered,
    files: [],
    created: stamp(),
  })
  notify(
    user.user_id,
    [isMerchant ? 'chat_service_merchant' : 'chat_service', service.service_id],
    ['<bold>Customer Support</bold> has answered you', '<bold>Layanan Bantuan</bold> sudah membalas pesanmu'],
  )
})

const categories: Words[] = [
  ['Finding places and experiences', 'Mencari tempat dan experience'],
  ['Booking and payment', 'Booking dan pembayaran'],
  ['Tickets and rescheduling', 'Tiket dan reschedule'],
  ['My account', 'Akun saya'],
  ['Something does not work', 'Ada yang tidak berfungsi'],
  ['An idea', 'Ide baru'],
]

on('GetFeedbackCategoryList', 'member', ({ lang }): FeedbackCategory[] =>
  categories.map((each, i) => ({ category_id: i + 1, name: say(lang, each) })),
)

interface Feedback {
  category_id: string
  description: string
  media?: File | File[]
}

on<Feedback>('CreateFeedback', 'member', ({ data, user }) => {
  const category_id = Number(data.category_id)
  if (!categories[category_id - 1]) refuse(['Please choose a topic', 'Pilih kategorinya dulu, ya'])
  if (!data.description) refuse(['Please tell us more', 'Ceritakan lebih banyak, ya'])
  const media = keepFiles(data.media ?? []).map(({ key }) => key)
  if (media.length > 10) refuse(['Ten pictures at most', 'Maksimal sepuluh foto'])
  state.feedback.push({ user_id: user.user_id, category_id, description: data.description, media })
  return { feedback_id: state.feedback.length, media }
})
