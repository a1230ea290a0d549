/** For what a screen would state or a request would send: a gap is a failure, never a fact. 0 and false are values. */
export function required<Value>(value: Value | null | undefined, complaint: string): Value {
  if (value === null || value === undefined || value === '') throw new Error(complaint);
  return value;
}

/** An answer that is no list is a failure, never an empty list. */
export function requireList<Entry>(answer: Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}
