import type { CustomerMessaging } from './customerMessaging';
import { localCustomerMessaging } from './localCustomerMessaging';

export type { CustomerMessaging, CustomerPush } from './customerMessaging';

export const customerMessaging: CustomerMessaging = localCustomerMessaging;
