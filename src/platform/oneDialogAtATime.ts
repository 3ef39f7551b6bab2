let last: Promise<unknown> = Promise.resolve()

/** Systems drop or refuse a second request for a permission while one is open. */
export function oneDialogAtATime<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask)
  last = answer.catch(() => undefined)
  return answer
}
