import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import {
  BOOKING_CANCELLATION_POLICIES,
  CANCELLATION_POLICIES,
  DIGITAL_CANCELLATION_POLICIES,
  PLAN_CANCELLATION_POLICIES,
} from '@storefront/shell/constants/cancellationPolicies';

const POLICIES = {
  PHYSICAL: CANCELLATION_POLICIES,
  APPOINTMENT: BOOKING_CANCELLATION_POLICIES,
  PLAN: PLAN_CANCELLATION_POLICIES,
  DIGITAL: DIGITAL_CANCELLATION_POLICIES,
};

export const getCancellationPolicies = (productType: ProductRecord['productType'] = 'PHYSICAL') =>
  POLICIES[productType] ?? CANCELLATION_POLICIES;
