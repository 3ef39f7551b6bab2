import { explanationModal } from './explanationModal'

export default explanationModal('liveMoment', 0.5)
