/** What the API server wraps its answers in. */
export interface Reply<D = any> {
  code: number
  data?: D
  message?: string
  status_code?: number
  meta?: { next_page?: number; [field: string]: unknown }
  error?: { message?: string; errors?: { code: string | number; message: string }[] }
}

/** What a list that comes in pages says of itself. */
export interface Page {
  page: number
  /** 0 when there is no further page. */
  next_page: number
  total: number
}

/** Nothing is shown as done, closed or counted before this says yes. */
export const isAccepted = (reply: Reply | undefined) => reply?.code === 200 && !reply.error

/** The code of the first error that a refusal names. */
export const firstError = (reply: Reply | undefined) => reply?.error?.errors?.[0]?.code
