// The stats that relics, cones, set bonuses and buffs share, and what relic pieces can roll.
import type { ElementId } from '../elements.ts'

export type ElementStat = 'physP' | 'fireP' | 'iceP' | 'elecP' | 'windP' | 'quantP' | 'imagP'

/** Keys that end in P are shares, keys that end in F flat amounts. */
export type StatKey =
  | ElementStat
  | 'hpF'
  | 'atkF'
  | 'defF'
  | 'hpP'
  | 'atkP'
  | 'defP'
  | 'spd'
  | 'critR'
  | 'critD'
  | 'healP'
  | 'ehr'
  | 'res'
  | 'breakE'
  | 'err'
  | 'dmgP'
  | 'ultP'
  | 'skillP'
  | 'followP'
  | 'glaiklor'
  | 'merry'

/** What cones and sets can raise besides. */
export type BonusStat = StatKey | 'spdP' | 'dotP' | 'dr' | 'allRes' | 'breakDmgP' | 'shieldOut'

type ElementKeys = Record<`${ElementId}${'Vuln' | 'ResDown'}`, true>

/** Every key that a stat sheet or a buff can have. Heroes, cones and packs add their own by declaring this interface again. */
export interface Stats extends Record<BonusStat, true>, ElementKeys {
  hp: true
  atk: true
  def: true
  spdF: true

  // Of who deals damage.
  defIgnore: true
  resPen: true
  breakEff: true
  dmgDealtDown: true
  followCritR: true
  followDefIgnore: true
  /** Against the frozen, against those at half of their health or more; for bursts of anomalies. */
  vsFrozen: true
  vsHigh: true
  chaosP: true
  glaiklorDefIgnore: true

  // Of who takes damage, healing or a shield.
  vuln: true
  dotVuln: true
  glaiklorVuln: true
  defDown: true
  resDown: true
  critTaken: true
  toughIn: true
  healIn: true
  shieldP: true
  aggro: true

  // Markers: buffs that a mechanic looks up.
  hotMark: true
  mark: true
  survival: true
  shackle: true
}
export type Stat = keyof Stats

/** Values by stat; what is absent is 0. */
export type StatSheet = { [S in Stat]?: number }

export const statEntries = (sheet: StatSheet): [Stat, number][] => Object.entries(sheet) as [Stat, number][]

/** Display labels. Later features add labels of stats that only they use. */
export const STAT_NAMES: Record<string, string> = {
  hpF: 'HP',
  atkF: 'Атака',
  defF: 'Защита',
  hpP: 'HP%',
  atkP: 'Атака%',
  defP: 'Защита%',
  spd: 'Скорость',
  critR: 'Шанс крита',
  critD: 'Крит. урон',
  healP: 'Лечение',
  ehr: 'Шанс эффекта',
  res: 'Сопр. эффектам',
  breakE: 'Эффект пробития',
  err: 'Восст. энергии',
  dmgP: 'Урон',
  ultP: 'Урон абс.',
  skillP: 'Урон навыка',
  followP: 'Урон бонус-атак',
  glaiklor: 'Глайклор',
  merry: 'Веселье',
  physP: 'Физ. урон',
  fireP: 'Огн. урон',
  iceP: 'Лёд. урон',
  elecP: 'Элк. урон',
  windP: 'Втр. урон',
  quantP: 'Квн. урон',
  imagP: 'Мнм. урон',
  spdP: 'Скорость%',
  dotP: 'Период. урон',
  dr: 'Снижение урона',
  allRes: 'Сопр. урону',
  breakDmgP: 'Урон пробития',
  shieldOut: 'Прочность накладываемых щитов',
}

/** Sub-stat rolls in the order of the pool: the value, and 1 for a flat stat that grows with the level. */
export const STAT_ROLL: Partial<Record<StatKey, [roll: number, flat: 0 | 1]>> = {
  hpF: [30, 1],
  atkF: [15, 1],
  defF: [15, 1],
  hpP: [0.043, 0],
  atkP: [0.043, 0],
  defP: [0.054, 0],
  spd: [2.3, 0],
  critR: [0.032, 0],
  critD: [0.065, 0],
  healP: [0.05, 0],
  ehr: [0.043, 0],
  res: [0.043, 0],
  breakE: [0.065, 0],
}

export const ELEM_MAINS: ElementStat[] = ['physP', 'fireP', 'iceP', 'elecP', 'windP', 'quantP', 'imagP']

const elementMain: [number, number] = [0.062, 0.019]

/** Main stats: the value at relic level 0 and the step a level. */
export const MAIN_VALUE: Partial<Record<StatKey, [base: number, step: number]>> = {
  hpF: [60, 18],
  atkF: [30, 9],
  hpP: [0.07, 0.02],
  atkP: [0.07, 0.02],
  defP: [0.087, 0.025],
  spd: [4, 0.8],
  critR: [0.052, 0.015],
  critD: [0.104, 0.03],
  healP: [0.055, 0.016],
  ehr: [0.07, 0.02],
  breakE: [0.1, 0.031],
  err: [0.03, 0.0093],
  physP: elementMain,
  fireP: elementMain,
  iceP: elementMain,
  elecP: elementMain,
  windP: elementMain,
  quantP: elementMain,
  imagP: elementMain,
}
