/** A setting that stands empty in `.env` counts as absent. */
export const setting = (name: string) => (process.env[name] as string | undefined) || undefined;
