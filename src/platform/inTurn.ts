let last: Promise<unknown> = Promise.resolve()

/** For the systems' questions to the user: a second one beside an open one is dropped, or counts as refused. */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask)
  last = answer.catch(() => undefined)
  return answer
}
