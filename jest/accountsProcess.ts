import { startAccounts } from '../server/accounts/startAccounts';

const [, , port] = process.argv;

startAccounts({ port: Number(port) })
  .then(() => console.log('ready'))
  .catch(failure => {
    console.error(failure);
    process.exit(1);
  });
// The tests hold the other end, so that this process never outlives them.
process.stdin.on('end', () => process.exit(0)).resume();
