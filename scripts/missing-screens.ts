import { screenNames } from '@/app/screens/screenNames';
import { screens } from '@/app/screens/screens';

/** Lists the routes that still show the placeholder. */
const missing = screenNames.filter(name => !(name in screens));
console.log(missing.join('\n'));
console.log(`${missing.length} of ${screenNames.length} screens are missing.`);
