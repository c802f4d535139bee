import { type ComponentProps, memo, useEffect, useState } from 'react';
import { type HostInstance, Pressable, StyleSheet, View } from 'react-native';
import { type ChatKit, useChatKit } from './ChatKit';

export const MENU_ITEM_IDS = { BLOCK: 'BLOCK' } as const;

export type MenuItem = {
  id: string;
  text: string;
  icon?: string;
  textProps?: Partial<ComponentProps<ChatKit['Text']>>;
  iconProps?: Partial<ComponentProps<ChatKit['SvgIcon']>>;
};

type Props<Item extends MenuItem> = {
  menuItems?: readonly Item[];
  onMenuItemPress: (item: Item) => void;
  /** Called each time that the menu opens. */
  onViewCallback?: () => void;
};

/** Three dots that open a menu. */
export const KebabMenu = memo(function KebabMenu<Item extends MenuItem>({
  menuItems = [],
  onMenuItemPress,
  onViewCallback,
}: Props<Item>) {
  const { SimpleMenu, SvgIcon, Text } = useChatKit();
  const [button, setButton] = useState<HostInstance | null>(null);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  useEffect(() => {
    if (isOpen) onViewCallback?.();
  }, [isOpen, onViewCallback]);

  return (
    <View ref={setButton} collapsable={false} style={styles.button}>
      <SvgIcon
        icon="More"
        width={20}
        height={20}
        color="color-basic-75"
        hitSlop={10}
        accessibilityLabel="More"
        onPress={() => setIsOpen(true)}
      />
      {isOpen && button && (
        <SimpleMenu
          anchorEl={button}
          xOrigin="right"
          skipAndroidStatusBar
          onClose={close}
          style={styles.menu}
        >
          {menuItems.map(item => (
            <Pressable
              key={item.id}
              accessibilityRole="menuitem"
              style={styles.item}
              onPress={() => {
                onMenuItemPress(item);
                close();
              }}
            >
              <Text category="b1" weight="medium" {...item.textProps}>
                {item.text}
              </Text>
              {item.icon && (
                <SvgIcon icon={item.icon} width={16} height={16} color="color-basic-75" {...item.iconProps} />
              )}
            </Pressable>
          ))}
        </SimpleMenu>
      )}
    </View>
  );
}) as <Item extends MenuItem>(props: Props<Item>) => React.ReactNode;

const styles = StyleSheet.create({
  button: { paddingHorizontal: 8 },
  menu: { marginTop: 32, minWidth: 100, borderRadius: 16 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
});
