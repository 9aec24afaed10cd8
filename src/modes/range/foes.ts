// What the training range makes of a foe: its names, its place on the stage, how it can behave.
import { ENEMIES, type EnemyDef } from '../../core/content/foes.ts'
import { inRussian } from '../../core/english/switch.ts'
import { inLang } from '../../core/language.ts'
import { type RangeTier, TUN } from './tables.ts'
import type { RangeMech, RangeRow } from './types.ts'

export const GAME_ACT = 'game'
export const IDLE_ACT = 'idle'

/** Ids come from saves and players: only the table's own count, and of these whoever fights by turns. */
export const isFoe = (id: unknown): id is string => typeof id === 'string' && Object.hasOwn(ENEMIES, id) && !ENEMIES[id].arena

export const tierOf = ({ boss, elite }: EnemyDef): RangeTier => (boss ? 'boss' : elite ? 'elite' : 'normal')

export function nameOf({ name, phase2, lifespan }: EnemyDef): string {
  const kind = phase2 ? '2-я форма' : lifespan ? 'клон' : ''
  return kind ? `${inLang(name)} · ${inLang(kind)}` : name
}

/** What a foe is called where there is little room. */
export const shortName = (name: string): string =>
  name.includes(':') ? name.slice(name.lastIndexOf(':') + 1).trim() : name.split(',')[0]
export const shortOf = ({ name }: EnemyDef): string => shortName(name)

const sizeOf = (id: string): number => TUN.sizes[tierOf(ENEMIES[id])]

/** The width that foes take side by side. */
export const widthOf = (ids: readonly string[]): number => ids.reduce((sum, id) => sum + sizeOf(id) * TUN.step, 0)

/** Where foes stand on a stage: the middle and the size of each. */
export function layout(ids: readonly string[], width: number): { x: number; s: number }[] {
  let left = width / 2 + 34 - widthOf(ids) / 2
  return ids.map((id) => {
    const s = sizeOf(id)
    const x = left + (TUN.step / 2) * s
    left += TUN.step * s
    return { x, s }
  })
}

/** The ways in which a foe can behave. */
export const actsOf = ({ skills, pat = [] }: EnemyDef): string[] => [
  GAME_ACT,
  IDLE_ACT,
  ...skills.map((_, i) => `skill:${i}`),
  ...pat.slice(1).map((_, i) => `step:${i + 1}`),
]

/** The index that a behaviour names, if it is of this kind. */
export function actIndex(act: string | undefined, kind: 'skill' | 'step'): number | null {
  return act?.startsWith(`${kind}:`) ? Number(act.slice(kind.length + 1)) : null
}

export function actName({ skills, pat = [] }: EnemyDef, act = GAME_ACT): string {
  if (act === IDLE_ACT) return 'Манекен'
  const only = actIndex(act, 'skill')
  const step = actIndex(act, 'step')
  if (only === null && step === null) return 'Как в игре'
  const { n } = skills[only ?? pat[step!]]
  return `${only === null ? inLang(`С шага ${step! + 1}`) : inLang('Только')}: ${inLang(n)}`
}

/** The mechanics that a foe has and its row can switch. */
export function mechsOf({ skills, flee, lifespan, proto }: EnemyDef): RangeMech[] {
  const mechs: (RangeMech | false)[] = [
    skills.some(({ t }) => t === 'summon') && { key: 'noSummon', label: 'Призывы', on: 'Выкл', off: 'Вкл' },
    !!flee && { key: 'noFlee', label: 'Побег', on: 'Выкл', off: 'Вкл' },
    !!lifespan && { key: 'noLife', label: 'Срок жизни', on: 'Выкл', off: 'Вкл' },
    !!proto && { key: 'barrier', label: 'Барьер', on: 'Как в сюжете', off: 'Снят' },
  ]
  return mechs.filter((mech) => mech !== false)
}

/** What a line-up is called: its first boss or its first foe, and how much more there is. In Russian. */
export function labelOf(waves: readonly (readonly RangeRow[])[]): string {
  const rows = waves.flat()
  const lead = rows.find(({ id }) => ENEMIES[id]?.boss) ?? rows[0]
  if (!lead || !isFoe(lead.id)) return 'Пусто'
  const name = shortName(inRussian(ENEMIES[lead.id].name))
  const full = waves.filter(({ length }) => length).length
  return `${name} ${lead.lvl} ур.${rows.length > 1 ? ` +${rows.length - 1}` : ''}${full > 1 ? `, волн ${full}` : ''}`
}
