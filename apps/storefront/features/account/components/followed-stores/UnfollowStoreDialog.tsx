import { Button } from '@storefront/design/controls/Button';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useSetFollowed } from '@storefront/features/store/data/useSetFollowed';
import { Logger } from '@storefront/shell/Logger';
import { memo } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { FOLLOWED_STORES_COPIES } from '../../copies';

type Props = { showModal: boolean; closeModal: () => void; storeId: string; storeName: string };

/** Asks before the shopper stops following a store. */
export const UnfollowStoreDialog = memo(function UnfollowStoreDialog({
  showModal,
  closeModal,
  storeId,
  storeName,
}: Props) {
  const setFollowed = useSetFollowed(storeId);
  const maxWidth = useSelectScreen<DimensionValue>({ lg: 340, default: '90%' });

  const unfollow = () => {
    closeModal();
    setFollowed(false).catch(Logger.recordError);
  };

  return (
    <Modal
      showModal={showModal}
      setShowModal={closeModal}
      modalStyles={{ modalBodyStyle: { width: '90%', maxWidth } }}
      component={<ModalBody storeName={storeName} onPressCancel={closeModal} onPressRemove={unfollow} />}
    />
  );
});

type BodyProps = { storeName: string; onPressCancel: () => void; onPressRemove: () => void };

export const ModalBody = memo(function ModalBody({ storeName, onPressCancel, onPressRemove }: BodyProps) {
  const { value } = useTheme();
  const categories = useSelectScreen({
    lg: { title: 'h4', text: 'b1' } as const,
    default: { title: 'h5', text: 'b2' } as const,
  });

  return (
    <View style={styles.body}>
      <Text category={categories.title} weight="bold" role="heading">
        {`${FOLLOWED_STORES_COPIES.UNFOLLOW} ${storeName}`}
      </Text>
      <Text category={categories.text} color="medium">
        {FOLLOWED_STORES_COPIES.UNFOLLOW_TEXT}
      </Text>
      <View style={styles.buttons}>
        <Button
          color="tertiary"
          onPress={onPressCancel}
          style={[styles.button, { backgroundColor: value['color-positive-25'] }]}
          textStyle={{ color: value['color-positive-500'] }}
        >
          {FOLLOWED_STORES_COPIES.CANCEL}
        </Button>
        <Button color="critical" disableElevation onPress={onPressRemove} style={styles.button}>
          {FOLLOWED_STORES_COPIES.UNFOLLOW}
        </Button>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  body: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
