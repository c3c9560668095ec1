const AT_ONCE = 4;

/** Works off a list, a few at a time. */
export async function inTurns<T>(jobs: T[], work: (job: T) => Promise<void>) {
  const waiting = [...jobs];
  const workers = Array.from({ length: AT_ONCE }, async () => {
    for (let job = waiting.shift(); job !== undefined; job = waiting.shift()) await work(job);
  });
  await Promise.all(workers);
}
