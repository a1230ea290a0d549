import { clamp } from '../foundation/clamp';

const STEP_WIDTH = 100;
const minPossibleBars = 3;

/** The numbers of the first and the last step in view, counted from 1. */
export interface StepWindow {
  minVisible: number;
  maxVisible: number;
}

/** As many steps as fit into the width, with one step ahead of the active one. */
export function windowAround(activeStep: number, stepsCount: number, width: number): StepWindow {
  const allowedVisibleSteps = clamp(Math.floor(width / STEP_WIDTH), minPossibleBars, stepsCount);
  const maxVisible = clamp(activeStep + 1, allowedVisibleSteps, stepsCount);
  return { minVisible: maxVisible - allowedVisibleSteps + 1, maxVisible };
}
