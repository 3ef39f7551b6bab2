import { explanationModal } from './explanationModal'

export default explanationModal('crowd', 0.35)
