import type { TrueSheetProps } from '@lodev09/react-native-true-sheet';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface State {
  shouldRenderNativeView: boolean;
  index: number;
}

const CLOSED = -1;

/**
 * Stands in for the native bottom sheet in tests: follows each request at once and reports it as the device would.
 * What a closed sheet holds is there and hidden.
 */
export class TrueSheet extends Component<TrueSheetProps, State> {
  override state: State = { shouldRenderNativeView: false, index: CLOSED };

  override componentDidMount() {
    this.props.onMount?.({ nativeEvent: null } as never);
  }

  async present(index = 0) {
    if (this.state.index !== CLOSED) return;
    this.setState({ shouldRenderNativeView: true, index });
    this.props.onDidPresent?.(describe(index));
  }

  async resize(index: number) {
    if (this.state.index === CLOSED) return;
    this.setState({ index });
    this.props.onDetentChange?.(describe(index));
  }

  async dismiss() {
    if (this.state.index === CLOSED) return;
    this.setState({ shouldRenderNativeView: false, index: CLOSED });
    this.props.onDidDismiss?.({ nativeEvent: null } as never);
  }

  override render() {
    const { testID, children, footer, style, ...props } = this.props;
    if (!this.state.shouldRenderNativeView) return null;
    return (
      <View {...props} testID={testID} style={this.state.index === CLOSED && styles.closed}>
        <View style={style}>{children}</View>
        {footer as ReactNode}
      </View>
    );
  }
}

const describe = (index: number) => ({ nativeEvent: { index, position: 100, detent: 0.5 } }) as never;

const styles = StyleSheet.create({ closed: { display: 'none' } });
