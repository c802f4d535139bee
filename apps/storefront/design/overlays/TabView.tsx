import { Children, isValidElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tab } from './Tab';
import { TabPanel } from './TabPanel';
import { Tabs } from './Tabs';

type Props = {
  index: number;
  onIndexChange: (index: number) => void;
  /** As many `TabPanel`s as `Tab`s, paired by their order; anything else is left out. */
  children?: ReactNode;
};

/** Tabs over their panels. A panel is made when its tab is first selected, and keeps its state from then on. */
export function TabView({ index, onIndexChange, children }: Props) {
  const elements = Children.toArray(children).filter(child => isValidElement(child));
  const panels = elements.filter(({ type }) => type === TabPanel);
  const [seen, setSeen] = useState([index]);
  if (!seen.includes(index)) setSeen([...seen, index]);

  return (
    <>
      <Tabs index={index} onIndexChange={onIndexChange}>
        {elements.filter(({ type }) => type === Tab)}
      </Tabs>
      {panels.map(
        (panel, panelIndex) =>
          seen.includes(panelIndex) && (
            <View
              key={panel.key}
              // Otherwise Android would rebuild a panel's views each time that it comes or goes.
              collapsable={false}
              role="tabpanel"
              style={panelIndex !== index && styles.hidden}
            >
              {panel}
            </View>
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
