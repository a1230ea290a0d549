import { CssSelector, type TmplAstElement, TmplAstRecursiveVisitor, tmplAstVisitAll } from '@angular/compiler';
import {
  createCompilerHost,
  defaultGatherDiagnostics,
  ErrorCode,
  exitCodeFromResult,
  formatDiagnostics,
  NgtscProgram,
  OptimizeFor,
  readConfiguration,
  type TypeCheckableDirectiveMeta,
} from '@angular/compiler-cli';
import ts from 'typescript';
import glyphs from '../generated/icons/glyphs.json' with { type: 'json' };

/*
 * Has the compiler check names and types of all that lies below src. In templates it lets two mistakes pass, which are
 * found here: an attribute that nothing takes, and a class for an icon that doesn't exist.
 */
const { rootNames, options, errors } = readConfiguration('tsconfig.check.json', {
  noEmit: true,
  _enableTemplateTypeChecker: true,
});
const program = new NgtscProgram(rootNames, options, createCompilerHost({ options }));
const mistakes = [...errors, ...defaultGatherDiagnostics(program)];

const checker = program.compiler.getTemplateTypeChecker();
const ofEveryElement = /^(class|role|slot|for|(aria|data)-.+|animate\..+|ngProjectAs)$/;
program.getTsProgram().getSourceFiles().forEach(checkTemplates);

console.error(formatDiagnostics(mistakes));
process.exitCode = exitCodeFromResult(mistakes);

function checkTemplates(node: ts.Node): void {
  if (ts.isClassDeclaration(node)) checkTemplate(node);
  else ts.forEachChild(node, checkTemplates);
}

function checkTemplate(component: ts.ClassDeclaration): void {
  const places = checker.getUsedDirectives(component)?.flatMap(({ ngContentSelectors }) => ngContentSelectors ?? []);

  function checkAttributes({ name: tag, attributes }: TmplAstElement, directives: TypeCheckableDirectiveMeta[]): void {
    const selectors = [...(places ?? []), ...directives.flatMap(({ selector }) => selector ?? [])];
    const ofBrowser = checker.getPotentialDomBindings(tag).map(({ property }) => property.toLowerCase());
    const known = [...selectors.flatMap(attributesIn), ...ofBrowser];
    for (const { name, sourceSpan } of attributes) {
      const isInput = directives.some(({ inputs }) => inputs.hasBindingPropertyName(name));
      if (!isInput && !known.includes(name) && !ofEveryElement.test(name))
        report(sourceSpan, `Nothing takes the attribute '${name}' of '${tag}'.`);
    }
  }

  function checkIcon({ attributes, startSourceSpan: tag }: TmplAstElement): void {
    if (!attributes.some(({ name, value }) => name === 'class' && value.split(' ').includes('icon'))) return;
    for (const [name] of `${tag}`.matchAll(/(?<=\bicon-)\w[\w-]*/g)) {
      if (!(name in glyphs)) report(tag, `There is no icon '${name}'.`);
    }
  }

  function report(place: TmplAstElement['sourceSpan'], message: string): void {
    const { Error } = ts.DiagnosticCategory;
    const code = ErrorCode.SCHEMA_INVALID_ATTRIBUTE;
    mistakes.push(checker.makeTemplateDiagnostic(component, place, Error, code, message) as ts.Diagnostic);
  }

  class Check extends TmplAstRecursiveVisitor {
    override visitElement(element: TmplAstElement): void {
      checkAttributes(element, checker.getDirectivesOfNode(component, element) ?? []);
      checkIcon(element);
      super.visitElement(element);
    }
  }
  tmplAstVisitAll(new Check(), checker.getTemplate(component, OptimizeFor.WholeProgram) ?? []);
}

function attributesIn(selector: string): string[] {
  return CssSelector.parse(selector).flatMap(({ attrs }) => attrs);
}
