// Quests: their steps and where each one leads.
import type { GiveRecord } from './rewards.ts'

export interface QuestStepDef {
  /** The task line. */
  text: string
  /** `map:mark`, or a map id alone. */
  at?: string
  /** The target of the first pair whose flag is not set yet. */
  ats?: [flag: string, target: string][]
  /** Flags whose number set so far stands behind the text. */
  count?: string[]
  desc?: string
}

export interface QuestDef {
  name: string
  /** Display name of who gives it. */
  giver: string
  /** `comp` when absent. */
  type?: 'grobrax' | 'comp' | 'adv'
  /** Chapter of the mission log. */
  ch?: string
  /** Whose portrait the log shows. */
  face?: string
  /** Map or area that the log names. */
  area?: string
  /** For steps without a description of their own. */
  desc?: string
  /** Shown in the log; the quest's own scenes pay it. */
  reward?: GiveRecord
  /** Character who joins at its end. */
  joins?: string
  steps: Record<string, QuestStepDef>
}

export const QUESTS: Record<string, QuestDef> = {}
