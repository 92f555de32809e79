import { Component, type ReactNode } from 'react';

import { reportError } from '@/platform/reporting';

interface Props {
  children: ReactNode;
  /** Stands in place of the children once they could not be drawn; `retry` draws them anew. */
  instead(error: Error, retry: () => void): ReactNode;
}

interface State {
  error?: Error;
}

/** Keeps a failure to draw from taking down what stands around it. */
export class Boundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError = (error: Error): State => ({ error });

  override componentDidCatch(error: Error) {
    reportError(error);
  }

  override render() {
    const { error } = this.state;
    return error ? this.props.instead(error, () => this.setState({ error: undefined })) : this.props.children;
  }
}
