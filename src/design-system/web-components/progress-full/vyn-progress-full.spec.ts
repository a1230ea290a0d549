import { inside, place } from '../foundation/place.testing';
import { windowAround } from './step-window';

it.each([
  { active: 3, count: 10, width: 420, shown: [1, 4] },
  { active: 4, count: 10, width: 420, shown: [2, 5] },
  { active: 10, count: 10, width: 420, shown: [7, 10] },
  { active: 1, count: 10, width: 250, shown: [1, 3] },
  { active: 2, count: 2, width: 100, shown: [1, 2] },
  { active: 5, count: 10, width: 1200, shown: [1, 10] },
])('shows $shown at step $active of $count in $width px', ({ active, count, width, shown }) => {
  expect(windowAround(active, count, width)).toEqual({ minVisible: shown[0], maxVisible: shown[1] });
});

interface Bar {
  stepChangeCallback(active: number, previous?: number): void;
  setActiveStep(step: unknown): Promise<void>;
  nextStep(): Promise<void>;
  previousStep(): Promise<void>;
}

async function placeBar(step: number) {
  const reports: string[] = [];
  const steps = '<vyn-progress-full-step></vyn-progress-full-step>'.repeat(6);
  const bar = await place<Bar>(`<vyn-progress-full step="${step}" animated="false">${steps}</vyn-progress-full>`, {
    stepChangeCallback: (active, previous) => reports.push(`${previous} > ${active}`),
  });
  return { bar, reports };
}

it('reports each change of the step once, and goes back only to completed steps', async () => {
  const { bar, reports } = await placeBar(2);

  await bar.nextStep();
  for (const index of [3, 2, 0]) inside(bar.children[index], 'button').click();
  await bar.previousStep();
  await bar.setActiveStep(99);
  await bar.nextStep();
  await bar.setActiveStep('none');

  expect(reports).toEqual(['undefined > 2', '2 > 3', '3 > 1', '1 > 6', '6 > 1']);
});

it('moves its window by the arrows, never beyond the step after the active one', async () => {
  const { bar, reports } = await placeBar(4);
  const shownAfter = (arrow: string) => {
    inside(bar, arrow).click();
    return [...bar.querySelectorAll('.open')].map((step) => step.getAttribute('value')).join('');
  };

  const arrows = ['.left', '.left', '.left', '.right', '.right', '.right'];
  expect(arrows.map(shownAfter)).toEqual(['234', '123', '123', '234', '345', '345']);
  expect(reports).toHaveLength(1);
});
