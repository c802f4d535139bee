import { AppRoutes } from '@fervola/shell/AppRoutes';
import { getDealCategoryScreenName, getDealNoteObjectName } from '@fervola/shell/deals/analyticsNames';
import { type ComponentProps, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { DealNoteWidget } from '../cards/DealNoteWidget';
import { DealCounterContext } from '../DealCounterContext';

type Props = {
  widget: { data?: object | null };
  restaurantId?: string;
  dealCategory?: string;
};

/** What a diner is to know before booking, once there are guests. */
export function DealSelectionNote({ widget, restaurantId, dealCategory }: Props) {
  const { count } = useContext(DealCounterContext);
  if (!count) return <View testID="no-selected-count" />;
  return (
    <DealNoteWidget
      data={widget.data as ComponentProps<typeof DealNoteWidget>['data']}
      sourceScreen={AppRoutes.DealSelection.DealSelection}
      sourceScreenForEvent={getDealCategoryScreenName(dealCategory)}
      restaurantId={restaurantId}
      objectName={getDealNoteObjectName(dealCategory)}
      accordionStyle={styles.accordion}
    />
  );
}

const styles = StyleSheet.create({ accordion: { paddingLeft: 12 } });
