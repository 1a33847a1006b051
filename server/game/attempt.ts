/** Runs what nobody waits for; a fault is told in the log. */
export function attempt(name: string, action: () => void): void {
  try {
    action();
  } catch (error) {
    console.error(`${name}:`, error);
  }
}
