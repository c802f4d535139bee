/** A browser tells every `InView` without their help. */
export {
  FlatList as IOFlatList,
  ScrollView as IOScrollView,
  SectionList as IOSectionList,
  VirtualizedList as IOVirtualizedList,
} from 'react-native';
