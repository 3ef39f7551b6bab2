import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import type { ThisOrThatAnswer } from '../records'
import { suit } from '../suit/actions'

export interface ChosenMood {
  mood_id: number
  mood_name: string
}

export function useThisOrThat(mood: ChosenMood) {
  const dispatch = useDispatch()
  const questions = useSelector(selectors.getThisOrThatList)
  const [answers, setAnswers] = useState<ThisOrThatAnswer[]>([])
  const total = questions.length
  const isComplete = answers.length > 0 && answers.length >= total

  function load() {
    setAnswers([])
    dispatch(suit.getThisOrThat({ data: { ...mood } }))
  }
  const save = (selected_categories: ThisOrThatAnswer[]) =>
    dispatch(suit.setThisOrThat({ data: { mood_id: mood.mood_id, selected_categories } }))
  const state = useLoadState(
    (root) => root.suit.statusThisOrThat,
    () => (isComplete ? save(answers) : load()),
  )
  useDidMount(load)
  // Saving the answers empties the list of questions: on the way back to this screen new ones are loaded.
  useRefocus(() => {
    if (!total) load()
  })

  return {
    /** Missing until the questions have loaded: the store may still hold those for another mood. */
    question: state.isLoaded ? questions[answers.length] : undefined,
    /** The server has sent no questions. The list is also empty after saving, but then there are answers. */
    hasNoQuestions: state.isLoaded && !total && !answers.length,
    number: Math.min(answers.length + 1, total),
    total,
    state,
    choose({ question_id, category_id }: ThisOrThatAnswer) {
      const all = [...answers, { question_id, category_id }]
      setAnswers(all)
      if (all.length === total) save(all)
    },
  }
}
