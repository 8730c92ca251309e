import VirtualizedList from 'react-native-web/dist/vendor/react-native/VirtualizedList';

/**
 * Also notices the end of a list when its last rows are rendered, as lists on phones do. Otherwise nothing more would
 * load for users who have already stopped there.
 */
export default class extends VirtualizedList {
  componentDidUpdate(before) {
    super.componentDidUpdate(before);
    this._maybeCallOnEdgeReached();
  }
}
