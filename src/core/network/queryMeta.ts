/** What can be blocked or deleted while records that show it are loaded. */
export interface Subject {
  /** An id. */
  chat?: string;
  /** A handle. */
  creator?: string;
  /** An id. */
  conversation?: string;
  /** An id. */
  story?: string;
}

type Finders<T> = { [Kind in keyof Subject]?: (record: T) => string | undefined };
type Entry<Field> = NonNullable<Field> extends readonly (infer Item)[] ? Item : never;

/** How to find what a record shows; a block or a deletion takes the record along. */
export type Subjects<T> = Finders<T> & {
  /** Lists inside the record, whose entries can go while it stays. */
  within?: { [Field in keyof T]?: Finders<Entry<T[Field]>> };
};

/** The same, of a record whose type is no longer known. */
export type AnySubjects = Finders<never> & {
  within?: { [field: string]: Finders<never> | undefined };
};

type QueryMeta = {
  subjects?: AnySubjects | null;
  /** The server writes the texts in the app's language: a change of language fetches them again. */
  isTranslated?: boolean;
};

/** A list has to say what its records show; `null`: nothing that could be blocked or deleted. */
export type ListMeta<Item> = Omit<QueryMeta, 'subjects'> & { subjects: Subjects<Item> | null };

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: QueryMeta;
  }
}
