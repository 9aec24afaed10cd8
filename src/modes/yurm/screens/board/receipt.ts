// The receipt of a node: what it paid, and what else came of it.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmItemName } from '../../items/inventory.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmStratOn } from '../../strats/offers.ts'
import { BRANCHES, ORES } from '../../tables/rivals.ts'
import { NODE } from '../../tables/tuning.ts'
import type { OreId, UnitId, YurmOutcome, YurmRun } from '../../types.ts'
import { K, kindName } from '../kit/palette.ts'
import { progressPct } from '../kit/progress.ts'
import type { YurmBoard } from './board.ts'
import { unitName } from './names.ts'

export interface Receipt {
  r: YurmOutcome
  /** Seconds on show. */
  t: number
  /** Coins that have sounded. */
  coins: number
  /** A debt that was settled as the next node began. */
  debt?: { gold: number; hp: number }
}

/** With a value that is cut to the sheet where it is a name. */
interface Line {
  label: string
  value: string
  ore?: OreId
}

const COINS = 3
const COIN_GAP = 0.15
/** At the highest speed of battles it goes by itself after so many seconds. */
const FAST = { speed: 3, after: 3 }
const SHEET = { x: 220, y: 60, w: 200 }
/** Beside its rows; and what has to stay free for the hint below. */
const FRAME = 116
const BELOW = 34
const ROW = 16
/** So wide a value can be beside its label. */
const VALUE = 110
const BROWN = '#6a5638'

export function showReceipt(board: YurmBoard, r: YurmOutcome): void {
  const run = yurmRun(board.game)
  board.receipt = { r, t: 0, coins: 0, ...(run?.debtPaid && { debt: run.debtPaid }) }
  // No later receipt repeats it.
  if (run) delete run.debtPaid
  board.ui.changed()
}

export function closeReceipt(board: YurmBoard): void {
  board.receipt = undefined
  board.ui.sfx('select')
}

export function ageReceipt(board: YurmBoard, receipt: Receipt, dt: number): void {
  const { ui } = board
  receipt.t += dt
  if (receipt.r.interest > 0 && receipt.coins < COINS && receipt.t >= COIN_GAP * receipt.coins) {
    receipt.coins++
    ui.sfx('coin')
  }
  if (ui.options.battleSpeed < FAST.speed || receipt.t <= FAST.after) return
  board.receipt = undefined
  ui.changed()
}

/** A line for each kind of ore, with what all of its pieces held. */
function oreLines({ ores }: YurmOutcome): Line[] {
  return [...new Set(ores.map(({ ore }) => ore))].map((ore) => {
    const same = ores.filter((found) => found.ore === ore)
    const name = inLang(ORES[ore].name).replace(' кристальная руда', ' руда').replace(' Crystal Ore', ' Ore')
    const gold = same.reduce((sum, found) => sum + found.gold, 0)
    return { label: same.length > 1 ? `${name} ×${same.length}` : name, value: `+${gold}`, ore }
  })
}

function mainLines(r: YurmOutcome): Line[] {
  const { kind, harvest, coins, bondGold = 0, branch, frenzyGold } = r
  const lines: Line[] = []
  const pay = (label: string, gold: number): void => void lines.push({ label, value: `+${gold}` })
  if (harvest) pay('Сбор', coins)
  else if (kind === 'reward') pay('Монеты с врагов', coins - bondGold)
  if (NODE[kind].pay) {
    pay('Базовые монеты', r.base)
    pay('Серия побед', r.streak)
    pay('Проценты', r.interest)
    if (branch !== undefined) pay(`${kindName('enc')} ${BRANCHES[branch].roman}`, coins - bondGold)
  }
  lines.push(...oreLines(r))
  if (frenzyGold) pay('Неистовый узел', frenzyGold)
  if (bondGold) pay('Связи', bondGold)
  return lines
}

function moreLines(ui: UI, { r, debt }: Receipt, run: YurmRun | null): Line[] {
  const lines: Line[] = []
  const tell = (label: string, value: string): void => void lines.push({ label, value })
  const gain = (label: string, n = 0): void => {
    if (n > 0) tell(label, `+${n}`)
  }
  const hero = (id: UnitId, star = 1): string => inLang(unitName(ui.game!, id)) + (star > 1 ? ` ${star}★` : '')
  const itemName = (item: NonNullable<YurmOutcome['item']>): string => yurmItemName(item)
  const paid = !!run && yurmStratOn(run, 'expWealth')
  gain(paid ? 'Монеты за опыт' : 'Опыт', r.exp + (r.encExp ?? 0))
  for (const { hero: id, star, item } of r.ores) {
    if (id) tell('Из руды', hero(id, star))
    if (item) tell('Из руды', itemName(item))
  }
  if (r.item) tell(kindName('enc'), itemName(r.item))
  gain('Предметы связей', r.bondItems)
  if (r.hero) tell('Награда встречи', hero(r.hero))
  gain('Бесплатные обновления', r.free)
  if (r.hpLoss) tell(r.minFail ? 'НР (прогресс ниже 40%)' : 'НР команды', `−${r.hpLoss}`)
  if (!r.win && r.kind !== 'reward') tell('Прогресс', `${progressPct(r.progress)}%`)
  if (r.strat) tell('Стратегия', 'выбор в подготовке')
  if (r.ace) tell('Туз в рукаве', `${inLang('НР')} ${r.hp ?? ''}`)
  if (r.planeDone && !r.end) tell(`Измерение ${r.planeDone}`, r.win ? 'босс повержен' : 'закрыто')
  gain('ДНК', r.dna)
  gain('Трумбит', r.geo)
  gain('Эхо собрано', r.echoes)
  if (r.order) tell('Заказ', r.order.done ? 'выполнен' : 'провален')
  if (r.jury) tell('Оценка жюри', 'руда')
  // A long one needs the row for itself: its sum stands at the end.
  for (const line of r.bondLines ?? []) {
    if (ui.measure(line, 10, true) > VALUE) tell(line, '')
    else tell('Награда связи', line)
  }
  for (const name of r.bondHeroes ?? []) tell('Герой связи', name)
  if (debt) tell('Долг агентству', `−${debt.gold}${debt.hp > 0 ? t(`, НР −${debt.hp}`, `, HP −${debt.hp}`) : ''}`)
  if (run?.bonus && !r.end) {
    const { gold, exp } = run.bonus
    const coins = paid ? gold + exp : gold
    tell('Быстрая игра', t(`+${coins} мон.`, `+${coins} coins`) + (paid ? '' : t(`, +${exp} оп.`, `, +${exp} EXP`)))
  }
  return lines
}

function drawStamp(ui: UI, c: Context, word: string, y: number): void {
  const w = ui.measure(word, 12, true) + 12
  c.save()
  c.translate(SHEET.x + SHEET.w / 2, y)
  c.rotate(-0.18)
  c.globalAlpha = 0.85
  c.strokeStyle = K.stamp
  c.lineWidth = 2
  c.strokeRect(-w / 2, -9, w, 18)
  ui.text(word, 0, -7, { bold: true, align: 'center', col: K.stamp, shadow: false })
  c.restore()
}

export function drawReceipt(board: YurmBoard, c: Context, receipt: Receipt): void {
  const { ui, game } = board
  const { r } = receipt
  const [main, more] = [mainLines(r), moreLines(ui, receipt, yurmRun(game))]
  const { x, w } = SHEET
  // A long list begins higher up, and its rows move together.
  const rows = main.length + more.length
  const step = Math.min(ROW, Math.floor((HGT - 8 - BELOW - FRAME) / Math.max(1, rows)))
  const h = FRAME + step * rows
  const top = Math.min(SHEET.y, HGT - BELOW - h)
  const bottom = top + h
  shadeStage(ui, c, 0.6)
  rect(c, 'rgba(0, 0, 0, 0.5)', x + 3, top + 3, w, h)
  rect(c, K.paper, x, top, w, h)
  for (let tooth = x; tooth < x + w; tooth += 6) rect(c, K.paper, tooth, bottom, 3, 2)

  const flat = { size: 10, shadow: false } as const
  const row = ({ label, value, ore }: Line, y: number, col: string): void => {
    if (ore) Gfx.yurmOreIcon(c, ore, x + 12, y - 1, 12)
    const left = x + (ore ? 26 : 12)
    const room = x + w - 18 - left
    const taken = Math.min(VALUE, ui.measure(value, 10, true))
    ui.text(label, left, y, { ...flat, col, within: room - taken })
    const tint = value.startsWith('−') ? K.stamp : col
    ui.text(value, x + w - 12, y, { ...flat, bold: true, align: 'right', col: tint, within: VALUE })
  }
  ui.text(`КВИТАНЦИЯ УЗЛА ${r.node + 1}`, x + w / 2, top + 10, { ...flat, size: 11, bold: true, align: 'center', col: K.ink })
  rect(c, BROWN, x + 12, top + 26, w - 24, 1)
  let y = top + 34
  for (const line of main) {
    row(line, y, K.ink)
    y += step
  }
  rect(c, K.ink, x + 12, y, w - 24, 1)
  y += 6
  ui.text('Итого', x + 12, y, { ...flat, size: 11, bold: true, col: K.ink })
  ui.text(`+${r.total}`, x + w - 12, y, { ...flat, size: 12, bold: true, align: 'right', col: K.ink })
  y += 20
  for (const line of more) {
    row(line, y, BROWN)
    y += step
  }
  drawStamp(ui, c, r.win ? 'ОПЛАЧЕНО' : 'ПРОСРОЧЕНО', bottom - 18)
  rect(c, 'rgba(4, 6, 20, 0.9)', 270, bottom + 8, 100, 20)
  ui.hints([['Enter', 'Дальше']], 320, bottom + 12, { align: 'center' })
  ui.hit(0, 0, W, HGT, () => closeReceipt(board))
  ui.wheelZone(0, 0, W, HGT, () => {})
}
