import { Component, type ReactNode } from 'react'
import { crashes } from '@/platform/crashes'

interface Props {
  /** Drawn instead of children that have thrown an error; `retry` draws them again. */
  fallback(retry: () => void): ReactNode
  children?: ReactNode
}

/** Catches and reports errors in what it contains, so that the rest of the app goes on working. */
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
