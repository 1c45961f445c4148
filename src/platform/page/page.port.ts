/** Styles the browser page around the app and makes it behave like an app. Only the first call counts. */
export type SetUpPage = (css: string) => void;

/** Tells the browser what its tab, its history and a screen reader should say of the page. */
export type DescribePage = (description: { title: string; language: string }) => void;
