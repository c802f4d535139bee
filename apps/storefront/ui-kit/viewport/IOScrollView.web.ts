/** A browser observes every `InView` by itself, so the plain views are enough. */
export {
  FlatList as IOFlatList,
  ScrollView as IOScrollView,
  SectionList as IOSectionList,
  VirtualizedList as IOVirtualizedList,
} from 'react-native';
