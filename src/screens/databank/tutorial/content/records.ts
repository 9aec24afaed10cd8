// The forms of the tutorial's articles and trials. In their texts, words between <orange> and </orange> are highlighted.
import type { BattleBuff } from '../../../../battle/unit.ts'
import type { ElementId } from '../../../../core/elements.ts'

export interface TutorialTab {
  id: string
  label: string
  /** A menu icon. */
  icon: string
}

export interface TutorialArt {
  /** Which picture; see screen/pictures.ts. */
  kind?: string
  /** For the plate in its corner. */
  label?: string
}

export interface TutorialPage {
  /** Empty for the title of the entry. */
  title: string
  text: string
  art?: readonly TutorialArt[]
}

export interface TutorialEntry {
  id: string
  cat: 'combat' | 'adv' | 'sys' | 'modes' | 'special'
  title: string
  pages: readonly TutorialPage[]
  /** The trial that practises it. */
  trialId?: string
}

export interface TrialStep {
  /** An ultimate names the place of its hero in the party. */
  cmd?: 'basic' | 'skill' | 'contact' | 'fusion' | `ult:${number}`
  /** The hero who is to act. */
  u?: string
  text: string
  /** The place of the ally that a skill is meant for. */
  targetAlly?: number
}

export interface TrialHero {
  id: string
  lvl?: number
  spd?: number
  breakE?: number
  atk?: number
  /** Share of the full health. */
  hpPct?: number
  energy?: number
  startDebuff?: BattleBuff
}

export interface TrialFoe {
  id: string
  lvl?: number
  /** Multiplies its usual health. */
  hp?: number
  spd?: number
  tough?: number
  weak?: readonly ElementId[]
  startBuff?: BattleBuff
  /** The move that it has charged. */
  startCharge?: number
  /** How content it is already. */
  startJoy?: number
}

export interface TrialSetup {
  lvl?: number
  seed?: number
  sp?: number
  /** Foes listen. */
  contact?: boolean
  party: readonly TrialHero[]
  enemies: readonly TrialFoe[]
}

export interface TrialReward {
  jade: number
  items?: Record<string, number>
  credits?: number
}

export interface TrainingTrial {
  id: string
  group: string
  title: string
  badge: string
  summary: string
  art: TutorialArt
  reward: TrialReward
  steps: readonly TrialStep[]
  setup: TrialSetup
}

export const TUTORIAL = {
  stripTags: (text: string): string => text.replace(/<\/?orange>/g, ''),
}
