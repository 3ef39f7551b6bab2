import { explanationModal } from './explanationModal'

export default explanationModal('CHSE', 0.5)
