/** The list with the value at its end, or without it when it was in the list. */
export function toggleListValue<Value>(list: readonly Value[], value: Value): Value[] {
  return list.includes(value) ? list.filter((entry) => entry !== value) : [...list, value];
}

export function previousInRing<Value>(list: readonly Value[], current?: Value): Value | undefined {
  if (current === undefined) return list[0];
  return list.at(Math.max(list.indexOf(current), 0) - 1);
}

export function nextInRing<Value>(list: readonly Value[], current?: Value): Value | undefined {
  if (current === undefined) return list[0];
  return list[(list.indexOf(current) + 1) % list.length];
}
