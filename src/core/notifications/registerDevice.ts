import { ChatApi } from '@/core/api';
import { logNonFatal } from '@/core/logging';

/** Being offline or signed out is no fault of the registration. */
const isExpected = (error: string) =>
  ['Network Error', 'Request failed with status code 401'].includes(error) ||
  error.startsWith('timeout');

/** Asks our service to send the pushes of the chat to this device; true when it will. */
export async function registerDevice(token: string | undefined) {
  if (!token) {
    logNonFatal('No token provided on registration');
    return false;
  }
  const { data, error } = await ChatApi.registerDevice(token);
  if (data?.success) return true;
  if (error && !isExpected(error)) logNonFatal(`Could not register device error: ${error}`);
  return false;
}
