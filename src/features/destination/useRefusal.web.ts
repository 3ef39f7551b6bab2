import { allowLocation } from './allowLocation'

export const useRefusal = () => (answer: 'denied' | 'never_ask_again') => {
  if (answer === 'never_ask_again') allowLocation()
}
