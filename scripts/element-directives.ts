import { resolve } from 'node:path';
import type { JsonDocsComponent, OutputTargetCustom } from '@stencil/core/internal';

/**
 * Writes a directive for each element: it tells the app's compiler what a template may say to it, and hands that over,
 * also while the element's own script is still on the way. Each has a file, so a page loads those that it places.
 */
export const elementDirectives: OutputTargetCustom = {
  type: 'custom',
  name: 'element-directives',
  generator: async (_config, { fs }, _build, { components }) => {
    const write = (name: string, code: string) => fs.writeFile(resolve('generated/elements', name), code);
    await Promise.all(components.map((component) => write(`${component.tag}.ts`, directiveOf(component))));
    await write('index.ts', components.map(({ tag }) => `export * from './${tag}';\n`).join(''));
  },
};

function directiveOf({ tag, props }: JsonDocsComponent): string {
  const name = tag.replace(/(?:^|-)(.)/g, (_, letter: string) => letter.toUpperCase());
  const inputs = props.map(
    (prop) =>
      `  @Input() set ${prop.name}(value: Attribute<Props['${prop.name}']>) { this.element.${prop.name} = value; }\n`,
  );
  return `import { Directive, ElementRef, inject, Input } from '@angular/core';
import type { Attribute } from '../../src/design-system/attribute';
import type { Components } from '../web-components/types/components';

type Props = Components.${name};

@Directive({ selector: '${tag}' })
export class ${name} {
  private readonly element = inject(ElementRef).nativeElement;
${inputs.join('')}}
`;
}
