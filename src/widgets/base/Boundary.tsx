import { Component, type ReactNode } from 'react'
import { crashes } from '@/platform/crashes'

interface Props {
  /** Drawn in the place of what has broken; `retry` draws that anew. */
  fallback(retry: () => void): ReactNode
  children?: ReactNode
}

/** What breaks inside costs only what is inside, and is reported. */
export class Boundary extends Component<Props> {
  state = { hasBroken: false }

  static getDerivedStateFromError = () => ({ hasBroken: true })

  componentDidCatch(error: unknown) {
    crashes.capture(error)
  }

  render() {
    const retry = () => this.setState({ hasBroken: false })
    return this.state.hasBroken ? this.props.fallback(retry) : this.props.children
  }
}
