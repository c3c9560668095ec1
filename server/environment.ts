/** The process's environment; the app's own types would make every variable an `any`. */
export const environment: Record<string, string | undefined> = process.env;
