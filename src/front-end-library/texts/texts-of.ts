import { inject } from '@angular/core';
import { InterpolationParameters, TranslateService } from '@ngx-translate/core';

/** The text for the rest of a key. It follows the language when a template or a `computed` calls it. */
type Texts<Group> = (key: TextKey<Group>, parameters?: InterpolationParameters) => string;

/**
 * Makes a feature's `injectTexts`: a component names its group once, and the compiler checks the rest of each key.
 * Without a group the keys are whole.
 */
export function textsOf<Table>() {
  return <Path extends GroupKey<Table> | '' = ''>(group?: Path): Texts<GroupAt<Table, Path>> => {
    const translateService = inject(TranslateService);
    return (key, parameters) => translateService.instant(group ? `${group}.${key}` : key, parameters) as string;
  };
}

type TextKey<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string ? Name : `${Name}.${TextKey<Group[Name]>}`;
}[keyof Group & string];

type GroupKey<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string ? never : Name | `${Name}.${GroupKey<Group[Name]>}`;
}[keyof Group & string];

type GroupAt<Group, Path> = Path extends keyof Group
  ? Group[Path]
  : Path extends `${infer Name extends keyof Group & string}.${infer Rest}`
    ? GroupAt<Group[Name], Rest>
    : Group;
