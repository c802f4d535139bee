import { createStack } from '@platform/createStack';
import type { ParamListBase } from '@react-navigation/native';

/** Every stack of the storefront is made here. */
export const createNavigator = <Routes extends ParamListBase>() => createStack<Routes>();
