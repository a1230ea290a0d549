/** For what a screen would state or a request would send: a gap is a failure, never a fact. 0 and false are values. */
export function required<Value>(value: Value | null | undefined, complaint: string): Value {
  if (value === null || value === undefined || value === '') throw new Error(complaint);
  return value;
}

/** For an answer of which any field may be missing: without all of them it can't be read. */
export function requireAny<Answer extends object>(answer: Answer | null, ...fields: (keyof Answer)[]): Answer {
  if (!answer || !fields.some((field) => field in answer)) throw new Error(`The answer has no ${fields.join()}`);
  return answer;
}

/** An answer that is no list is a failure, never an empty list. */
export function requireList<Entry>(answer: Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}
