// The report of a fight, in the place of the ordinary result.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { BattleOutcome } from '../../../../world/battle-options.ts'
import { rangeSeedLock } from '../../conditions.ts'
import { rangeQuip } from '../../fight.ts'
import { rangeOf } from '../../record.ts'
import type { RangeKind, RangeReport } from '../../types.ts'
import { RANGE } from '../palette.ts'
import { box, neonButton, signed, wall } from '../parts.ts'
import { rangeRestart } from './flow.ts'
import { rangeFoeTable, rangeHeroTable } from './report-tables.ts'

const KIND_COL: Readonly<Record<RangeKind, string>> = {
  win: C.ok,
  left: RANGE.changed,
  lose: C.bad,
  limit: RANGE.number,
  abort: C.sub,
}
const [LEFT, RIGHT] = [12, W - 12]
const BLANKS = '   '
/** The strip with the hostess and the buttons. */
const FOOT = HGT - 56
const BUTTON = { y: 450, w: 190, h: 24 }

function drawHead(ui: UI, { kind, name, hacked, edited }: RangeReport): void {
  box(ui, { x: 0, y: 0, w: W, h: 28 })
  ui.text('ОТЧЁТ', LEFT, 5, { size: 15, bold: true, col: RANGE.accent })
  ui.text(name, RIGHT, 5, { size: 15, bold: true, align: 'right', col: KIND_COL[kind] })
  const mark = hacked ? 'ХАКИ' : edited ? 'ПРАВКИ' : ''
  if (!mark) return
  const w = Math.round(ui.measure(mark, 10, true)) + 12
  const x = Math.round(RIGHT - ui.measure(name, 15, true)) - 10 - w
  ui.frameLine(x, 6, w, 16, RANGE.changed)
  ui.text(mark, x + w / 2, 8, { size: 10, bold: true, align: 'center', col: RANGE.changed })
}

function leadLine({ cycles, kind, turns, wave, waves }: RangeReport): string {
  const limit = kind === 'limit' ? inLang(' (предел)') : ''
  return [`${t('Циклов', 'Cycles')} ${cycles}${limit}`, `${inLang('Ходов')} ${turns}`, inLang(`Волна ${wave} из ${waves}`)].join(
    BLANKS,
  )
}

function notesLine({ left, selfKills, firstBreak, seed }: RangeReport, fixed: boolean): string {
  const gone = left.map(({ name, hp }) => `${inLang(name)} (${hp}% HP)`).join(', ')
  return [
    gone && `${t('Враг ушёл сам', 'Left by itself')}: ${gone}`,
    selfKills && `${t('Взорвался сам', 'Blew itself up')}: ${selfKills}`,
    firstBreak && t(`Первое пробитие: цикл ${firstBreak}`, `First break: cycle ${firstBreak}`),
    `${inLang('Сид')} ${seed}${fixed ? t(' закреплён', ' is fixed') : ''}`,
  ]
    .filter(Boolean)
    .join(BLANKS)
}

function drawFacts(ui: UI, report: RangeReport): void {
  const { total, perCycle, breaks, taken, downs, delta } = report
  const facts = [
    ['Всего', total],
    ['За цикл', perCycle],
    ['Пробитий', breaks],
    ['Получено', taken],
    ['Потери', downs],
  ] as const
  let x = LEFT
  for (const [label, value] of facts) {
    ui.text(label, x, 54, { size: 11, col: RANGE.dim })
    x += ui.measure(label, 11) + 5
    ui.text(fmt(value), x, 54, { size: 11, bold: true, col: RANGE.number })
    x += ui.measure(fmt(value), 11, true) + 12
  }
  const col = delta ? RANGE.changed : RANGE.dim
  ui.text(rangeDeltaText(report), RIGHT, 54, { size: 11, bold: !!delta, align: 'right', col, within: RIGHT - x })
}

/** How the fight stands against the last one of the same set-up. */
function rangeDeltaText({ hacked, edited, kind, delta }: RangeReport): string {
  if (hacked) return t('Хаки: без сравнения', 'Hacks: not compared')
  if (edited) return t('Правки в бою: без сравнения', 'Edited in battle: not compared')
  if (kind === 'abort') return t('Прервано: без сравнения', 'Cancelled: not compared')
  if (!delta) return t('Сравнивать не с чем', 'Nothing to compare with')
  const { perCycle, cycles } = delta
  const parts = [
    perCycle !== null && t(`${signed(perCycle)}% за цикл`, `${signed(perCycle)}% per cycle`),
    cycles !== 0 && t(`${signed(cycles)} цикл.`, `${signed(cycles)} cycles`),
  ].filter(Boolean)
  return `${t('К прошлому', 'Against the last')}: ${parts.join(', ') || t('без изменений', 'no change')}`
}

export function rangeLockSeed(ui: UI, { seed }: RangeReport): void {
  rangeSeedLock(ui.game!, seed)
  ui.sfx('confirm')
}

export function drawRangeResult(ui: UI, c: Context, { range: told }: BattleOutcome): void {
  if (!told) return
  const fixed = rangeOf(ui.game!).cond.seed === told.seed
  wall(ui)
  // Nothing that lies under the report can be clicked.
  ui.hit(0, 0, W, HGT, () => {})
  drawHead(ui, told)
  ui.text(leadLine(told), LEFT, 35, { size: 12, bold: true, col: RANGE.light })
  drawFacts(ui, told)
  ui.text(notesLine(told, fixed), LEFT, 71, { size: 11, col: RANGE.dim, within: RIGHT - LEFT })
  const y = rangeHeroTable(ui, c, told)
  rangeFoeTable(ui, c, told, y, FOOT)
  rect(c, RANGE.panel, 0, FOOT, W, HGT - FOOT)
  rect(c, RANGE.edge, 0, FOOT, W, 1)
  const quip = `Klusaihax: ${inLang(rangeQuip(ui.game!, told))}`
  ui.text(ui.clip(quip, RIGHT - LEFT, 12), W / 2, FOOT + 6, { align: 'center', col: RANGE.accent })
  const buttons = [
    ['Повторить · Enter', () => rangeRestart(ui)],
    [fixed ? 'Открепить сид · F' : 'Закрепить сид · F', () => rangeLockSeed(ui, told)],
    ['В таблицу · Esc', () => ui.closeResult()],
  ] as const
  buttons.forEach(([label, run], i) => {
    const x = W / 2 + (BUTTON.w + 10) * (i - 1) - BUTTON.w / 2
    neonButton(ui, { x, ...BUTTON }, label, run, { active: !i, size: 12, bold: !i })
  })
}

declare module '../../../../battle/screen/state.ts' {
  interface BattleScreenState {
    /** Paints the report of the training range. */
    rangePage?: (c: Context) => void
  }
}
