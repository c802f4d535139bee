import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { SimpleMenu } from '@storefront/ui-kit/overlays/SimpleMenu';
import { useRef, useState } from 'react';
import { type HostInstance, Pressable, StyleSheet } from 'react-native';
import { WidgetPresser } from './WidgetPresser';

type Props = { text: string; onOpen: () => void; onPress: () => void };

/** Three dots that open a menu with one entry. */
export function Kebab({ text, onOpen, onPress }: Props) {
  const { value } = useTheme();
  const button = useRef<HostInstance>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isPressed, setIsPressed] = useState(false);

  const close = () => {
    setIsOpen(false);
    setIsPressed(false);
  };
  return (
    <>
      <Pressable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel="More"
        hitSlop={12}
        onPress={() => {
          onOpen();
          setIsOpen(true);
        }}
      >
        <SvgIcon icon="More" width={16} height={16} />
      </Pressable>
      {isOpen && (
        <SimpleMenu anchorEl={button.current} xOrigin="right" onClose={close}>
          <WidgetPresser
            accessibilityRole="menuitem"
            animationDuration={200}
            onPress={() => setIsPressed(true)}
            callback={() => {
              onPress();
              close();
            }}
            style={[styles.entry, isPressed && { backgroundColor: value['color-critical-100'] }]}
          >
            <SvgIcon icon="Bin" width={16} height={16} color="color-critical-400" />
            <Text category="b2" color="color-critical-400">
              {text}
            </Text>
          </WidgetPresser>
        </SimpleMenu>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
});
