import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';

const STOP_TIMEOUT_MS = 5_000;

/** A child process that can be restarted. */
export class RestartableProcess {
  private child?: ChildProcess;
  private isStopping = false;
  private resolveReady?: () => void;
  private wasReady = false;
  /** Resolves when the program has first reported that it is ready, even if that took several starts. */
  readonly ready = new Promise<void>(resolve => (this.resolveReady = resolve));

  constructor(
    private readonly args: string[],
    private readonly options: {
      env?: Record<string, string | undefined>;
      onOutput: (text: string) => void;
      /** The program ended by itself; `wasReady` says whether it had worked before. */
      onCrash: (wasReady: boolean) => void;
    },
  ) {}

  start() {
    if (this.isRunning) return;
    const { env, onOutput, onCrash } = this.options;
    const child = spawn(
      process.execPath,
      ['--require', './scripts/endWithParent.js', ...this.args],
      {
        env: { ...process.env, ...env },
        stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
      },
    );
    child.stdout?.on('data', data => onOutput(String(data)));
    child.stderr?.on('data', data => onOutput(String(data)));
    child.once('exit', () => {
      if (this.child === child && !this.isStopping) onCrash(this.wasReady);
    });
    child.once('message', () => {
      this.wasReady = true;
      this.resolveReady?.();
    });
    this.wasReady = false;
    this.child = child;
    this.isStopping = false;
  }

  private get isRunning() {
    return this.child?.exitCode === null && this.child.signalCode === null;
  }

  async stop() {
    const { child } = this;
    this.isStopping = true;
    if (!child || !this.isRunning) return;
    const timer = setTimeout(() => child.kill('SIGKILL'), STOP_TIMEOUT_MS);
    child.kill('SIGTERM');
    await once(child, 'exit');
    clearTimeout(timer);
  }

  async restart() {
    await this.stop();
    this.start();
  }
}
