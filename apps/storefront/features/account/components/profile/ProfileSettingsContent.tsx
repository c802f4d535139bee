import { Input } from '@storefront/design/controls/Input';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { useTheme } from '@storefront/design/theme/useTheme';
import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { PROFILE_COPIES } from '../../copies';
import { User } from '../../data/User';
import { useSuspenseUser } from '../../data/useSuspenseUser';
import { AccountProfilePictureIcon } from '../AccountProfilePictureIcon';
import { useSaveName } from './useSaveName';

/** The shopper's details, of which the name can be changed. */
export function ProfileSettingsContent() {
  const { value } = useTheme();
  const profile = useSuspenseUser();
  const [typed, setTyped] = useState<string | null>(null);
  useSaveName(typed, profile);
  const name = typed ?? profile?.name ?? '';

  const layout = useSelectScreen<ViewStyle>({ lg: styles.wide, default: styles.narrow });
  if (!profile)
    return (
      <GenericErrorView
        applyInset={false}
        customBGColor="color-background-secondary"
        onRetry={() => invalidate(User())}
      />
    );
  return (
    <View style={[styles.card, layout, { backgroundColor: value['color-background-primary'] }]}>
      <AccountProfilePictureIcon userName={name} />
      <View style={styles.fields}>
        <Input
          label={PROFILE_COPIES.NAME}
          size="large"
          autoComplete="name"
          value={name}
          onChangeText={setTyped}
        />
        <Input label={PROFILE_COPIES.EMAIL} size="large" disabled value={profile.email} />
        <Input label={PROFILE_COPIES.PHONE} size="large" disabled value={profile.mobile} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, marginVertical: 16 },
  wide: { flexDirection: 'row', gap: 32, padding: 32 },
  narrow: { alignItems: 'center', gap: 28, paddingHorizontal: 16, paddingVertical: 24 },
  fields: { flexGrow: 1, alignSelf: 'stretch', gap: 28 },
});
