// A switchboard that is set right once.
import type { ScriptStep } from '../../../script.ts'

interface PanelTexts {
  /** What is seen before the puzzle, what its solving brings, and what is seen ever after. */
  dead: string
  lit: readonly ScriptStep[]
  humming: string
}

export const panel = (puzzle: string, { dead, lit, humming }: PanelTexts): ScriptStep[] => [
  { if: puzzle, jump: 'humming' },
  dead,
  { magflow: puzzle },
  ...lit,
  { end: true },
  '#humming',
  humming,
]
