let last: Promise<unknown> = Promise.resolve()

/** Asks for permissions one after the other: systems drop or refuse a second request while one is open. */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask)
  last = answer.catch(() => undefined)
  return answer
}
