/** Which part of a list a reply holds. */
export interface Paging {
  /** Counted from 1. */
  page: number;
  pageSize: number;
  total: number;
}
