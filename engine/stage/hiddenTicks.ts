/** Browsers slow the timers of a hidden page, but not those of a worker. */
const source = `let timer = 0;
onmessage = ({ data }) => {
  clearInterval(timer);
  if (data) timer = setInterval(() => postMessage(0), data);
};`;

/** Calls every so many ms also while the page is hidden; 0 stops. */
export function makeTicks(tick: () => void): (interval: number) => void {
  const address = URL.createObjectURL(new Blob([source], { type: 'text/javascript' }));
  const worker = new Worker(address);
  worker.onmessage = tick;
  return (interval) => worker.postMessage(interval);
}
