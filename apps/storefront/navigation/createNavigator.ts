import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** Every stack of the storefront is made here. */
export const createNavigator = <Routes extends ParamListBase>() => createNativeStackNavigator<Routes>();
