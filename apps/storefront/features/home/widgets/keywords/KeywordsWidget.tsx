import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { WidgetProps } from '../widgetRecord';
import { KeywordsSection } from './KeywordsSection';

type Keywords = {
  keywords?: unknown;
  keywordIcon?: string;
  /** Added by the app to keywords that can be pressed. */
  onPress?: (keyword: string) => void;
};

export const KeywordsWidget = memo(function KeywordsWidget({
  widgetDetails: { title, data, analytics },
  style,
}: Pick<WidgetProps<Keywords>, 'widgetDetails' | 'style'>) {
  const keywords = useMemo(() => readKeywords(data?.keywords), [data?.keywords]);
  return (
    <KeywordsSection
      sectionTitle={title}
      chipIcon={data?.keywordIcon}
      data={keywords}
      style={[styles.widget, style]}
      onPress={data?.onPress}
      analytics={analytics}
    />
  );
});

const readKeywords = (list: unknown): string[] =>
  Array.isArray(list) ? [...new Set(list.filter(entry => typeof entry === 'string' && entry))] : [];

const styles = StyleSheet.create({ widget: { marginTop: 24, marginHorizontal: 16 } });
