// About whatever the cursor points at: a unit, an item, or else the node that comes next.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { PATHS } from '../../../../core/elements.ts'
import { inLang, t } from '../../../../core/language.ts'
import { plural } from '../../../../core/plural.ts'
import { C } from '../../../../shell/constants.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { yurmInv, yurmItemName, yurmRec } from '../../items/inventory.ts'
import { ITEMS } from '../../items/table.ts'
import { yurmSellValue } from '../../run/board.ts'
import { yurmUnits } from '../../run/roster.ts'
import { yurmShopPrice } from '../../run/shop.ts'
import { costOf } from '../../run/units.ts'
import { yurmForecast } from '../../strats/nodes.ts'
import { bondName, bondOf } from '../../tables/bonds.ts'
import { POS, ROLE, UNITS } from '../../tables/units.ts'
import type { YurmItem, YurmNodePreview, YurmRun, YurmUnit } from '../../types.ts'
import { yurmItemIcon, yurmItemLines } from '../kit/items.ts'
import { K, kindName } from '../kit/palette.ts'
import { yurmCostChip, yurmStars } from '../kit/widgets.ts'
import type { YurmBoard } from './board.ts'
import { isWrong } from './cells.ts'
import { onBoard } from './layout.ts'
import { unitName } from './names.ts'
import type { BoardView } from './view.ts'

const BOX = { x: 166, y: 200, w: 308, h: 94 }
const X = BOX.x + 10
const WIDTH = 288
const RIGHT = X + WIDTH

const names = ({ game }: YurmBoard, ids: readonly string[]): string => ids.map((id) => inLang(unitName(game, id))).join(', ')

function aboutItem(board: YurmBoard, c: Context, { suits }: BoardView, item: YurmItem | undefined): void {
  const { ui } = board
  if (!item) return ui.text('Пустая ячейка инвентаря.', X, 210, { size: 11, col: C.sub })
  yurmItemIcon(ui, c, item, X, 208, 26)
  const name = ui.clip(yurmItemName(item), WIDTH - 34, 12, true)
  ui.text(name, X + 34, 207, { bold: true, col: item.sp ? K.gold : C.cream })
  const wanted = suits[item.id]
  if (wanted) {
    const line = `${inLang('Рекомендовано')}: ${names(board, wanted)}`
    ui.text(line, X + 34, 223, { size: 10, col: C.ok, within: WIDTH - 34 })
  }
  const lines = yurmItemLines(item).flatMap((text) => ui.wrap(text, WIDTH, 9))
  // A fifth line would stand on the frame.
  const step = lines.length > 4 ? 10 : 11
  lines.slice(0, 5).forEach((line, i) => {
    ui.text(line, X, 240 + step * i, { size: 9, col: C.cream })
  })
}

/** What can be done with the unit, or what is wrong with its place. */
function noteOf(board: YurmBoard, run: YurmRun, unit: Partial<YurmUnit>): { text: string; col: string } {
  const { cur } = board
  if (!onBoard(cur)) {
    return { text: `Купить за ${yurmShopPrice(run, cur.i)}. Клавиша ${cur.i + 1} или щелчок.`, col: C.sub }
  }
  const own = unit as YurmUnit
  if (own.lockN) {
    const n = own.lockN
    const text = t(
      `В бой и на продажу через ${n} ${plural(n, 'узел', 'узла', 'узлов')}.`,
      `Can fight and be sold in ${n} ${n === 1 ? 'node' : 'nodes'}.`,
    )
    return { text, col: K.gold }
  }
  if (!isWrong(own, cur.zone)) {
    return { text: `Продать за ${yurmSellValue(own)}. Клавиша Del или перетащить на магазин.`, col: C.sub }
  }
  if (cur.zone !== 'on') return { text: 'Не на своём месте: вне поля не действует, связи считаются.', col: C.bad }
  return { text: 'Не на своём месте: на поле дерётся с силой героя 1 стоимости.', col: C.bad }
}

function bondChips(board: YurmBoard, c: Context, bonds: readonly string[], y: number): void {
  const { ui } = board
  let x = X
  for (const key of bonds) {
    const name = bondName(key)
    const w = ui.measure(name, 9, true) + 10
    if (x + w > BOX.x + BOX.w - 8) break
    const col = bondOf(key)?.col
    rect(c, col ? 'rgba(255, 212, 113, 0.14)' : 'rgba(120, 130, 170, 0.14)', x, y, w, 14)
    ui.frameLine(x, y, w, 14, col ? 'rgba(255, 212, 113, 0.45)' : '#3c4468')
    ui.text(name, x + w / 2, y + 2, { size: 9, bold: true, align: 'center', col: col ?? C.dim })
    x += w + 4
  }
}

function aboutUnit(board: YurmBoard, c: Context, run: YurmRun, unit: Pick<YurmUnit, 'id' | 'star'> & Partial<YurmUnit>): void {
  const { ui, game } = board
  const { kitOn, role, pos, bonds } = UNITS[unit.id]
  const stars = 9 * unit.star
  yurmCostChip(ui, X, 207, costOf(unit))
  ui.text(ui.clip(unitName(game, unit.id), WIDTH - 20 - stars - 6, 12, true), X + 18, 206, { bold: true })
  yurmStars(ui, RIGHT - stars, 213, unit.star, 4)
  const worn = unit.items ?? []
  const about = [PATHS[CHARS[kitOn].path].name, ROLE[role], POS[pos]].map(inLang).join(' · ')
  ui.text(about, X, 224, { size: 10, col: C.sub, within: worn.length ? 404 - X - 4 : WIDTH })
  worn.forEach((item, i) => {
    yurmItemIcon(ui, c, item, 404 + 20 * i, 224, 16)
  })
  bondChips(board, c, bonds, 242)
  const { text, col } = noteOf(board, run, unit)
  paragraph(ui, text, X, 259, WIDTH, 2, { size: 10, step: 10, col })

  const wanted = yurmRec(unit.id)
  if (!wanted.length) return
  const owned = new Set([...yurmInv(game, run), ...yurmUnits(run).flatMap(({ u }) => u.items ?? [])].map(({ id }) => id))
  const list = wanted.map((id) => (owned.has(id) ? '✓ ' : '') + inLang(ITEMS[id].name)).join(', ')
  ui.text(`${inLang('Снаряжение')}: ${list}`, X, 280, { size: 9, col: C.sub, within: WIDTH })
}

function nodeLines(run: YurmRun, node: YurmNodePreview): string[] {
  const { kind, countdown, base, streak, interest, harvest, frenzy, strat } = node
  const fight = [
    `Отсчёт ${countdown}. Не успели: команда теряет НР.`,
    `За бой: ${base} базовых, серия +${streak}, проценты +${interest}.`,
  ]
  const own: Readonly<Record<typeof kind, string[]>> = {
    supply: ['Выберите одного из пяти героев бесплатно.'],
    reward: [
      'Лёгкий бой без отсчёта. Враги роняют монеты и руду.',
      harvest ? 'Можно не драться: «Сбор» даёт средние награды.' : 'Первый узел наград открывает «Сбор».',
    ],
    enc: ['Встреча: выберите лёгкую или трудную ветвь.', 'Трудная ветвь сильнее врагов, но дороже награда.'],
    fight,
    boss: fight,
  }
  let lines = own[kind]
  if (frenzy) lines = ['Неистовый узел: враги крепче, монет в полтора раза больше.', lines[0]]
  if (strat) lines = [lines[0], 'После этой битвы выбор инвестиционной стратегии.']
  const coming = yurmForecast(run)
  if (!coming?.length) return lines
  const told = coming.map((next) => kindName(next.kind) + (next.opp ? ` (${inLang(next.opp)})` : ''))
  return [...lines.slice(0, 2), inLang('Прогноз: ') + told.join(', ')]
}

function aboutNode(board: YurmBoard, { run, node }: BoardView): void {
  const { ui } = board
  const rival = node.opp ? ` · ${inLang(node.opp.short)}` : ''
  const title = `${inLang('Следующий узел')}: ${kindName(node.kind)}${rival}`
  const size = ui.measure(title, 12, true) > WIDTH ? 10 : 12
  ui.text(title, X, 208, { size, bold: true, col: K.gold, within: WIDTH })
  nodeLines(run, node).forEach((line, i) => {
    ui.text(line, X, 228 + 14 * i, { size: 10, within: WIDTH })
  })
  ui.text('Перетащите героя мышью или выберите его клавишей Enter.', X, 276, { size: 9, col: C.sub, within: WIDTH })
}

export function drawInfo(board: YurmBoard, c: Context, view: BoardView): void {
  const { x, y, w, h } = BOX
  const { run } = view
  board.ui.win(x, y, w, h)
  if (board.cur.zone === 'inv') return aboutItem(board, c, view, board.invAt(run, board.cur.i))
  const unit = board.unitAt(run)
  if (unit) aboutUnit(board, c, run, unit)
  else aboutNode(board, view)
}
