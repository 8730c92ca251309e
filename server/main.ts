import { makeSampleAccounts } from './sampleAccounts';
import { settings } from './settings';
import { startServices } from './startServices';

/** Runs the local services until they are stopped. */
async function main() {
  const services = await startServices({
    ...settings,
    onMail: ({ email, oobLink }) => console.log(`Mail to ${email}: ${oobLink}`),
  });
  await makeSampleAccounts(services);
  if (process.send) process.send('ready');
  else console.log(`The local services answer at ${services.service.apiUrl}`);
}

main().catch((failure: NodeJS.ErrnoException) => {
  console.error(
    failure.code === 'EADDRINUSE'
      ? `A port of the local services is taken (${failure.message}).`
      : failure.message,
  );
  process.exit(1);
});
