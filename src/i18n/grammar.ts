/** Both languages keep the singular for exactly one: none of something is plural. */
export function plural(count: number, one: string, many: string): string {
  return count === 1 ? one : many;
}

/** "1 meal", "2 meals" */
export function counted(count: number, one: string, many: string): string {
  return `${count} ${plural(count, one, many)}`;
}

/** The same for a count that comes already written, as the console's do: "1 device", "1,200 devices". */
export function countedText(count: string, one: string, many: string): string {
  return `${count} ${count === '1' ? one : many}`;
}

/** Joins the parts that are there, so that one can be written as `cats > 0 && counted(cats, …)`. */
export function listed(...parts: (string | false)[]): string {
  return parts.filter(Boolean).join(', ');
}
