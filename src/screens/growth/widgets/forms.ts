// The three forms of the growth panel, as far as they are the same for a hero and for a cone.
import { fmt } from '../../../core/format.ts'
import { ascCap } from '../../../core/growth.ts'
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { ASC } from '../../../world/growth/asc-table.ts'
import type { Items } from '../../../world/growth/material-lines.ts'
import type { AscCost, AscInfo, ExpBook, Progress, UpPlan } from '../../../world/growth/plan.ts'
import type { UpPanelSpec, UpSlot } from './panel-spec.ts'
import { ascensionShortage, needAccountLevel, planShortage, stepButton } from './shortage.ts'
import { upSourceText } from './sources.ts'

/** The screen adds the stats, the switch and what a click on a cell does. */
export type UpForm = Omit<UpPanelSpec, 'now' | 'then'>

/** Whoever grows. */
export interface Grower extends Progress {
  cap: number
  /** Experience to leave a level. */
  need(level: number): number
}

function costSlots(ui: UI, items: Items): UpSlot[] {
  return Object.entries(items).map(([id, use]) => {
    const have = ui.game!.state.inv.items[id] ?? 0
    return { id, have, use, bad: have < use }
  })
}

function expLine({ lvl, exp, cap, need }: Grower): Pick<UpForm, 'lvl' | 'frac' | 'expText'> {
  if (lvl >= cap) return { lvl, frac: 1, expText: 'Опыт на пределе' }
  return { lvl, frac: exp / need(lvl), expText: `${fmt(exp)}/${fmt(need(lvl))}` }
}

export interface ManualChoice {
  books: readonly ExpBook[]
  picks: Partial<Items>
  gain: number
  /** Experience that is still of use below the cap. */
  toCap: number
  after: Progress
  credits: number
  /** No ascension is left. */
  last: boolean
  act(): void
}

export function manualForm(ui: UI, who: Grower, { books, picks, gain, toCap, after, credits, last, act }: ManualChoice): UpForm {
  const creditsBad = ui.game!.state.credits < credits
  let btn = stepButton(creditsBad ? { id: 'credits' } : undefined, 'Повысить уровень', act)
  if (who.lvl >= who.cap) btn = { label: last ? 'Максимальный уровень' : 'Нужно возвышение', disabled: true }
  else if (!gain) btn = { label: 'Повысить уровень', disabled: true }
  return {
    ...expLine(who),
    cap: who.cap,
    plus: after.lvl - who.lvl,
    gain,
    fracTo: after.exp / who.need(who.lvl),
    steppers: true,
    slots: books.map(({ id, exp, have }) => {
      const use = picks[id] ?? 0
      return { id, have, use, more: use < have && gain < toCap, note: `+${fmt(exp)} ${t('опыта за штуку', 'EXP each')}` }
    }),
    credits,
    creditsBad,
    btn,
  }
}

export interface QuickChoice {
  plan: UpPlan
  /** The highest levels that the stocks and that the account level allow. */
  reach: number
  limit: number
  /** The item to name when experience is short. */
  book: string
  move(step: number): void
  act(): void
}

/** The level that a plan is shown to reach. */
export const shownLevel = ({ ok, to, target }: UpPlan): number => (ok ? to : target)

export function quickForm(ui: UI, who: Grower, { plan, reach, limit, book, move, act }: QuickChoice): UpForm {
  const { ok, target, ascFrom, ascTo, expShort } = plan
  const books = Object.fromEntries(Object.entries(plan.books).filter(([, count]) => count > 0))
  return {
    ...expLine(who),
    expText: `${fmt(who.exp)}/${fmt(who.need(who.lvl))}`,
    plus: Math.max(0, shownLevel(plan) - who.lvl),
    gain: ok ? plan.sum : plan.need,
    fracTo: ok ? plan.exp / who.need(plan.to) : 1,
    small: true,
    gems: ascTo > ascFrom ? [ascFrom, ascTo] : undefined,
    arrows: [() => move(-1), () => move(1), target > who.lvl + 1, target < limit],
    slots: costSlots(ui, { ...books, ...plan.items }),
    pill: reach > who.lvl ? `${t('Можно повысить до ур.', 'Can be raised to Lv.')} ${reach}` : 'Запасов не хватает даже на +1',
    note: expShort ? `${t('Не хватает опыта', 'EXP short')}: ${fmt(expShort)}` : undefined,
    credits: plan.credits,
    creditsBad: plan.creditsShort > 0,
    btn:
      limit > who.lvl
        ? stepButton(planShortage(ui, plan, book), 'Быстрое повышение уровня', act)
        : { label: needAccountLevel(ASC.tl[ascFrom + 1]), disabled: true },
  }
}

export function ascensionForm(ui: UI, lvl: number, info: AscInfo, cost: AscCost, act: () => void): UpForm {
  return {
    lvl,
    asc: { from: info.asc, to: cost.to, capFrom: ascCap(info.asc), capTo: ascCap(cost.to) },
    slots: costSlots(ui, cost.items).map((slot) => ({ ...slot, note: upSourceText(ui, slot.id) })),
    credits: cost.credits,
    creditsBad: ui.game!.state.credits < cost.credits,
    btn:
      info.why === 'tl'
        ? { label: needAccountLevel(cost.tl), disabled: true }
        : stepButton(ascensionShortage(info), 'Возвысить', act),
  }
}
