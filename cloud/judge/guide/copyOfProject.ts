import { execFileSync, execSync } from 'node:child_process';
import { cpSync, existsSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

/** A copy of the working folder as git would check it out, to build and deploy in. */
export function copyOfProject(folder: string) {
  const git = (...args: string[]) => execFileSync('git', args, { encoding: 'utf8' });
  const repository = git('rev-parse', '--absolute-git-dir').trim();
  const files = git('ls-files', '-z', '--cached', '--others', '--exclude-standard').split('\0');
  for (const file of files.filter(existsSync)) cpSync(file, join(folder, file));
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));

  return {
    /** Runs a command in the copy. */
    run(command: string, env?: Record<string, string>) {
      execSync(command, {
        cwd: folder,
        env: { ...process.env, ...env },
        stdio: ['ignore', 'ignore', 'inherit'],
      });
    },
    /** The files that have come since, and that git does not ignore. */
    leftBehind() {
      const args = [`--git-dir=${repository}`, `--work-tree=${folder}`, '-C', folder];
      const found = git(...args, 'ls-files', '-z', '--others', '--exclude-standard').split('\0');
      return found.filter((file) => !files.includes(file));
    },
  };
}
