/** An answer that is no list is a failure, never an empty list. */
export function requireList<Entry>(answer: Entry[] | null): Entry[] {
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}
