import { Input } from '@storefront/design/controls/Input';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { textStyle } from '@storefront/design/text/textStyle';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { CATALOG_COPIES } from '../../copies';

type Props = {
  /** Called when the typing pauses. */
  onChangeText: (text: string) => void;
  searchText: string;
  clearSearch: () => void;
};

const PAUSE_MS = 300;

export function CatalogSearchInput({ onChangeText, searchText, clearSearch }: Props) {
  const { name } = useStoreInfo();
  const field = useRef<TextInputInstance>(null);
  const [typed, setTyped] = useState('');
  const tell = useEffectEvent(() => onChangeText(typed));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the text begins another pause
  useEffect(() => {
    const timer = setTimeout(() => tell(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  const clear = () => {
    setTyped('');
    clearSearch();
    field.current?.focus();
  };
  return (
    <Input
      ref={field}
      autoFocus
      autoCorrect={false}
      enterKeyHint="search"
      value={typed}
      placeholder={CATALOG_COPIES.SEARCH(name)}
      onChangeText={setTyped}
      textStyle={textStyle('s2')}
      accessoryLeft={<SvgIcon icon="Magnifier" width={16} height={16} color="color-basic-60" />}
      accessoryRight={
        searchText ? (
          <SvgIcon
            icon="Close"
            width={16}
            height={16}
            color="color-basic-60"
            hitSlop={16}
            accessibilityLabel={CATALOG_COPIES.CLEAR}
            onPress={clear}
          />
        ) : null
      }
    />
  );
}
