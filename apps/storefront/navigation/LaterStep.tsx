import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

type Props = {
  /** The route of the step that the stack begins with. */
  first: string;
  /** Whether the step has what an earlier one asks for. */
  canShow: boolean;
  children: ReactNode;
};

/**
 * A step that goes on with what an earlier one has asked for. Without that, as after a link to it or a reload,
 * its stack begins at the first step.
 */
export function LaterStep({ first, canShow, children }: Props) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute();

  useEffect(() => {
    if (canShow) return;
    // A stack that mounts together with this step stores its own state after the step's effects.
    queueMicrotask(() => navigation.reset({ index: 0, routes: [{ name: first, params }] }));
  }, [canShow, first, params, navigation]);

  return canShow ? children : null;
}
