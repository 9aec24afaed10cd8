// The special units on the board, on their cards and among the choices.

import { type Context, clipped } from '../../../../art/canvas.ts'
import { paintSoon } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import type { UI } from '../../../../shell/ui.ts'
import { keeperForm } from '../../run/bond-state.ts'
import { yurmDeployed } from '../../run/roster.ts'
import { yurmGm, yurmLaiduthSlots, yurmSpecial } from '../../special/state.ts'
import { type HackId, hackOf, SPECIAL, type SpecialKey } from '../../special/table.ts'
import { BONDS } from '../../tables/bonds.ts'
import { COST_COL } from '../../tables/units.ts'
import type { YurmRun, YurmUnit } from '../../types.ts'
import { yurmItemIcon } from '../kit/items.ts'
import { K } from '../kit/palette.ts'
import { yurmCoin } from '../kit/widgets.ts'
import { openYurmGm } from './console.ts'
import { openYurmInvest } from './invest.ts'
import { openYurmWild } from './wild.ts'

type Shown = Pick<YurmUnit, 'id' | 'star'> & Partial<YurmUnit>

const PET = 'laiduth'
const PET_CELL = { x: 80, y: 314, size: 36 }
const PINK = '#ff9ad0'
const SLOT = { s: 10, step: 11 }
const LARGE = 40
const FORMS = { mabreska: 'Мабреска', brigevro: 'Бригевро' }
/** By the version of a hack. */
const HACK_COL = ['#8ad0ff', '#b08aff', '#ff8ac0']
/** The foot of a card of the choice, from its top. */
const CARD_END = 196

const KEYS = Object.keys(SPECIAL) as SpecialKey[]

/** The special bond that a unit owns. */
function yurmSpecialKey(unit: Pick<YurmUnit, 'id'> | null | undefined): SpecialKey | undefined {
  return unit?.id === PET ? 'laiduth' : KEYS.find((key) => SPECIAL[key].owner === unit?.id)
}

/** The dog beside the bench, with its emblems. */
export function yurmLaiduth(ui: UI, c: Context, run: YurmRun, lit: boolean): void {
  const { x, y, size } = PET_CELL
  const { game } = ui
  const worn = yurmSpecial(run).laiduth
  rect(c, lit ? 'rgba(255, 212, 113, 0.3)' : '#2a1030', x, y, size, size)
  moving(() => {
    const step = Math.floor(2 * ui.t) % 2
    clipped(c, { x: x + 1, y: y + 1, w: size - 2, h: size - 2 }, () =>
      paintSoon(() => Gfx.drawSprite(c, lookOf(PET, game), 'down', step, x - 4, y + 2)),
    )
    for (let i = 0; i < yurmLaiduthSlots(run); i++) {
      const [left, top] = [x + size - SLOT.s - 2, y + 2 + SLOT.step * i]
      if (worn[i]) yurmItemIcon(ui, c, worn[i], left, top, SLOT.s)
      else {
        rect(c, '#12061c', left, top, SLOT.s, SLOT.s)
        ui.frameLine(left, top, SLOT.s, SLOT.s, PINK)
      }
    }
  })
  ui.frameLine(x, y, size, size, lit ? K.gold : PINK)
  ui.text('Лайдут', x + size / 2, y - 12, { size: 9, align: 'center', col: PINK })
}

/** What a cell tells of a special unit. */
export function yurmSpecialBadges(
  ui: UI,
  c: Context,
  run: YurmRun,
  { id, lv }: YurmUnit,
  { x, y, s }: { x: number; y: number; s: number },
): void {
  const large = s >= LARGE
  if (lv) {
    const [w, h] = large ? [20, 11] : [14, 8]
    rect(c, '#c02a8a', x, y, w, h)
    const style = { size: large ? 9 : 7, bold: true, align: 'center', col: '#ffffff', shadow: false } as const
    ui.text('LV', x + w / 2, y + (large ? 0 : -1), style)
  }
  const put = id === SPECIAL.dethain.owner && yurmSpecial(run).dethain
  if (!put) return
  const [amount, size, top] = [String(put.amt), large ? 9 : 7, y + (large ? 14 : 0)]
  const w = ui.measure(amount, size, true) + (large ? 14 : 10)
  const h = large ? 12 : 9
  rect(c, 'rgba(4, 6, 20, 0.88)', x, top, w, h)
  yurmCoin(ui, x + (large ? 6 : 4), top + h / 2, large ? 3.5 : 2.5)
  ui.text(amount, x + (large ? 12 : 8), top + (large ? 1 : 0), { size, bold: true, col: K.gold, shadow: false })
}

/** What the card of a unit tells of its special bonds, in the player's language. */
export function yurmSpecialLines(unit: Pick<YurmUnit, 'id'>): string[] {
  const head = (name: string): string => t(`Особая связь «${name}»:`, `Special bond "${inLang(name)}":`)
  const key = yurmSpecialKey(unit)
  const own = key ? [head(SPECIAL[key].name), ...SPECIAL[key].text] : []
  const { name, text, members } = BONDS.mentor
  return members.includes(unit.id) ? [...own, head(name), text] : own
}

/** The way from the card of a unit to what it can do. */
export function yurmSpecialCardButton(ui: UI, run: YurmRun, unit: Shown, x: number, y: number): void {
  if (unit.uid === undefined) return
  const door = (label: string, open: () => void, active = false): void =>
    ui.button(x, y, 132, 20, label, open, { size: 11, active })
  switch (yurmSpecialKey(unit)) {
    case 'dethain':
      return door('Копилка Детайн', () => openYurmInvest(ui))
    case 'wildcard':
      return door('Дикая карта', () => openYurmWild(ui))
    case 'player1':
      if (yurmGm(run)) door('Консоль ГМ', () => openYurmGm(ui), true)
      return
    case 'keeper': {
      const form = FORMS[keeperForm(yurmDeployed(run))]
      return ui.text(t(`Сейчас: ${form}`, `Now: ${inLang(form)}`), x, y + 4, { size: 11, bold: true, col: K.gold })
    }
  }
}

/** A promotion or a hack on a card of the choice. */
export function yurmChoiceSpecial(
  ui: UI,
  c: Context,
  option: { p1: 'promote' } | { hack: HackId },
  x: number,
  y: number,
  w: number,
): void {
  const at = x + w / 2
  const middle = { align: 'center' } as const
  const tell = (text: string, from: number): number => {
    let top = from
    for (const line of ui.wrap(text, w - 12, 10)) {
      if (top + 11 > y + CARD_END) break
      ui.text(line, x + 6, top, { size: 10, col: C.sub })
      top += 11
    }
    return top + 4
  }
  if ('p1' in option) {
    const look = lookOf(SPECIAL.player1.owner, ui.game)
    ui.portraitCard(c, look, at - 30, y + 14, 60, { soon: true, elem: 'quant', border: COST_COL[5] })
    ui.text(t('Повышение', 'Promotion'), at, y + 84, { ...middle, size: 13, bold: true, col: K.gold })
    const next = tell('Скофиблак сразу становится 1★ версией стоимости 5: «Скофиблак: Klusaihax».', y + 106)
    tell('На 3★ откроется «Консоль ГМ».', next)
    return
  }
  const { name, text, ver } = hackOf(option.hack)
  const col = HACK_COL[ver]
  rect(c, '#04060f', at - 22, y + 14, 44, 44)
  ui.frameLine(at - 22, y + 14, 44, 44, col)
  ui.text('>_', at, y + 23, { ...middle, size: 22, bold: true, col })
  const lines = ui.wrap(name, w - 12, 12, true).slice(0, 2)
  lines.forEach((line, i) => {
    ui.text(line, at, y + 64 + 14 * i, { ...middle, bold: true, col })
  })
  tell(t(`Компонент взлома: ${text}`, `Hack component: ${inLang(text)}`), y + 70 + 14 * lines.length)
}

/** @public */
export const yurmLaiduthCell = (): { x: number; y: number; size: number } => PET_CELL

/** @public */
export function yurmLaiduthShown(run: YurmRun | null | undefined): boolean {
  return !!run && yurmLaiduthSlots(run) > 0
}
