/** The cookies that scripts may read, as one "name=value; name=value" text. */
export type PageCookies = () => string;
