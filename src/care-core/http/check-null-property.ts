/** Whether the back end sent null for a field; one that it left out does not count. */
export function checkNullProperty(record: object): boolean {
  return Object.values(record).includes(null);
}
