// A supply: one hero joins for free, with an item.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { OpenScreen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drawLines, linesOf } from '../../../../shell/widgets/paragraph.ts'
import { ITEMS } from '../../items/table.ts'
import { yurmRerollSupply } from '../../perks/runs.ts'
import { yurmPerkOn } from '../../perks/shop.ts'
import { yurmSkipOffer, yurmTakeOffer } from '../../run/choices.ts'
import { yurmRun } from '../../run/record.ts'
import { bondName, bondOf } from '../../tables/bonds.ts'
import { COST_COL, POS, UNITS } from '../../tables/units.ts'
import type { UnitId } from '../../types.ts'
import { unitName } from '../board/names.ts'
import { yurmSay } from '../kit/doors.ts'
import { yurmBoardBack } from '../kit/hall.ts'
import { yurmItemIcon } from '../kit/items.ts'
import { K } from '../kit/palette.ts'
import { yurmCostChip, yurmFace } from '../kit/widgets.ts'
import { clickCard, drawCardBack, stepCards, tellMerges } from './cards.ts'

const CARD = { y: 84, h: 292, lift: 8, gap: 8 }
const BOND = { y: 214, step: 24 }
const middle = { align: 'center' } as const

/** One or two lines around a height. */
function beside(ui: UI, text: string, x: number, middle: number, w: number, col: string): void {
  const size = ui.wrap(text, w, 11).length > 2 || ui.wrap(text, w, 11).some((line) => ui.measure(line, 11) > w) ? 10 : 11
  const lines = linesOf(ui, text, w, 2, { size })
  drawLines(ui, lines, x, middle - ((size + 1) * lines.length) / 2 - 1, size + 1, { size, col })
}

function drawOffer(ui: UI, c: Context, id: UnitId, item: string | undefined, x: number, w: number, lit: boolean): void {
  const { cost, pos } = UNITS[id]
  const y = CARD.y - (lit ? CARD.lift : 0)
  const at = x + w / 2
  drawCardBack(ui, c, x, y, w, CARD.h, lit ? K.gold : COST_COL[cost], lit)
  const face = w - 16
  yurmFace(ui, c, id, x + 8, y + 57 - face / 2, face)
  ui.text(ui.clip(unitName(ui.game!, id), w - 10, 13, true), at, y + 112, { ...middle, size: 13, bold: true })
  yurmCostChip(ui, x + 8, y + 136, cost)
  beside(ui, POS[pos], x + 27, y + 142, w - 33, C.sub)
  rect(c, K.line, x + 8, y + 158, w - 16, 1)
  if (item && ITEMS[item]) {
    yurmItemIcon(ui, c, { id: item, sp: false }, x + 9, y + 169, 26)
    beside(ui, ITEMS[item].name, x + 41, y + 182, w - 46, C.cream)
  }
  rect(c, K.line, x + 8, y + 205, w - 16, 1)
  const bonds = UNITS[id].bonds.slice(0, 3)
  bonds.forEach((key, i) => {
    const top = y + BOND.y + BOND.step * i
    const col = bondOf(key)?.col ?? C.dim
    Gfx.yurmBondIcon(c, key, x + 8, top + 1, 16, col)
    beside(ui, bondName(key), x + 28, top + 9, w - 32, col)
  })
}

export function openYurmSupply(ui: UI): OpenScreen {
  const game = ui.game!
  const offer = (): readonly UnitId[] => yurmRun(game)?.offer ?? []
  const take = (): void => {
    const given = yurmTakeOffer(game, screen.sel)
    if (!given) return ui.sfx('deny')
    if ('full' in given) return yurmSay(ui, 'bench')
    ui.sfx('confirm')
    tellMerges(ui, given.merged)
    ui.drop(screen)
  }
  const skip = (): void => {
    yurmSkipOffer(game)
    ui.sfx('cancel')
    ui.drop(screen)
  }
  const reroll = (): void => {
    if (yurmRerollSupply(game)) return ui.sfx('deny')
    screen.sel = 0
    ui.sfx('shuffle')
  }
  const paint = (c: Context): void => {
    const run = yurmRun(game)
    if (run?.phase !== 'supply') return
    const units = offer()
    screen.sel = Math.max(0, Math.min(screen.sel, units.length - 1))
    yurmBoardBack(ui, c)
    ui.plate(16, 14, 'Снабжение')
    ui.text('Выберите одного героя. Он придёт в зону подготовки бесплатно.', 16, 46, { size: 11, col: C.sub })
    const step = units.length > 5 ? 102 : 122
    units.forEach((id, i) => {
      const x = 16 + step * i
      const w = step - CARD.gap
      drawOffer(ui, c, id, run.offerItems?.[i], x, w, i === screen.sel)
      ui.hit(x, CARD.y - CARD.lift, w, CARD.h + CARD.lift, () => clickCard(ui, screen, i, take))
    })
    ui.button(W / 2 - 204, 388, 200, 28, 'Взять', take, { active: true })
    ui.button(W / 2 + 4, 388, 200, 28, 'Пропустить', skip)
    if (yurmPerkOn(game, 'supplyRoll')) {
      const used = !!run.supplyRolled
      ui.button(W / 2 - 100, 422, 200, 26, used ? 'Перетасовано' : 'Перетасовать · R', reroll, { disabled: used })
    }
    ui.hints(
      [
        ['←→', 'Выбор'],
        ['Enter', 'Взять'],
        ['Esc', 'Пропустить'],
      ],
      W / 2,
      458,
      { align: 'center' },
    )
  }
  const screen: OpenScreen = ui.push({
    name: 'supply',
    full: true,
    yurm: 'supply',
    tick: () => {
      if (yurmRun(game)?.phase !== 'supply') ui.drop(screen)
    },
    draw: keptPage(ui, paint),
    key: (key, code) => {
      if (code === 'KeyR') reroll()
      else if (key === 'ok') take()
      else if (key === 'back') skip()
      else stepCards(ui, screen, key, offer().length)
    },
  })
  return screen
}
