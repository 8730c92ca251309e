import type { CustomerMessaging } from './localCustomerMessaging';
import { localCustomerMessaging } from './localCustomerMessaging';

export type { CustomerMessaging, CustomerPush } from './localCustomerMessaging';

export const customerMessaging: CustomerMessaging = localCustomerMessaging;
