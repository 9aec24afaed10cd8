// What a battle brought, or what can be done after a defeat.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { ITEMS } from '../../core/content/items.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { extend } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { expToNext } from '../../core/growth.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { shortName } from '../../shell/field/hud-cards.ts'
import { shadeStage } from '../../shell/stage.ts'
import { UI } from '../../shell/ui.ts'
import type { WinOptions } from '../../shell/widgets/frames.ts'
import type { BattleOutcome } from '../../world/battle-options.ts'
import { levelCap } from '../../world/growth/phases.ts'
import { PARTY } from '../../world/levels.ts'
import { drawSquad, type Ending, type Frame } from './squad-picture.ts'

const MAX_LVL = 80
const MIDDLE = W / 2
const PICTURE = 142
/** What a victory brought, three in a row. */
const LOOT = { most: 6, w: 146, h: 30, icon: 26 }
const LINE = 14

type Icon = readonly [id: string, set?: string]

/** The loot is told in words: by the names of items, of relics' sets and of their slots. */
const icons = new WeakMap<BattleOutcome, (Icon | undefined)[]>()

function iconFor(text: string): Icon | undefined {
  const name = text.replace(/ ×\d+$/, '')
  const id = Object.keys(ITEMS).find((key) => ITEMS[key]!.name === name)
  if (id) return [id]
  const set = Object.keys(RELIC_SETS).find((key) => text.includes(`«${RELIC_SETS[key]!.name}»`))
  const slot = RELIC_SLOTS.find((one) => text.includes(`(${one.name})`)) ?? RELIC_SLOTS[0]!
  return set ? [`relic:${slot.key}`, set] : undefined
}

function lootIcons(result: BattleOutcome): (Icon | undefined)[] {
  const found = icons.get(result) ?? result.items.map(iconFor)
  icons.set(result, found)
  return found
}

function drawLoot(ui: UI, c: Context, text: string, art: Icon | undefined, x: number, y: number): void {
  const { icon, w } = LOOT
  c.fillStyle = 'rgba(4, 6, 20, 0.6)'
  c.fillRect(x, y, w - 4, icon + 2)
  if (art) Gfx.itemIcon(c, art[0], x + 1, y + 1, icon, art[1])
  else ui.diamond(x + 14, y + 14, 7, C.brassHi, '#1a1208')
  const lines = ui.wrap(text, w - icon - 10, 10).slice(0, 2)
  lines.forEach((line, i) => {
    ui.text(line, x + icon + 5, y + (lines.length > 1 ? 2 : 8) + 12 * i, { size: 10 })
  })
}

export interface SquadBox extends WinOptions {
  w: number
  /** Of all that stands under the picture. */
  h: number
  title: string
  /** Those who are shown; else all who fought. */
  keys?: readonly string[]
}

/** The box of an ending with its picture on top. Answers how far down that goes. */
export function squadBox(ui: UI, c: Context, ending: Ending, { w, h: below, keys, ...style }: SquadBox): number {
  const { game, lastBattle } = ui
  const h = PICTURE + 6 + below
  const [x, y] = [MIDDLE - w / 2, Math.max(20, Math.round((HGT - h) / 2))]
  ui.win(x, y, w, h, { border: ending === 'lost' ? '#d86060' : undefined, ...style })
  const frame: Frame = { x: x + 6, y: y + 6, w: w - 12, h: PICTURE }
  const allies = lastBattle?.allies ?? []
  const kits = keys ? keys.map((key) => game!.kitOf(key)) : allies.map(({ charId }) => charId)
  const looks = kits.map((kit) => lookOf(kit, game))
  if (looks.length) drawSquad(ui, c, looks, frame, ending, (i) => !!allies.find(({ charId }) => charId === kits[i])?.dead)
  // The title's plate lies on the picture.
  ui.plate(x + 12, y - 8, style.title)
  return y + 6 + PICTURE
}

function drawVictory(ui: UI, c: Context, result: BattleOutcome): void {
  const { game } = ui
  if (!game) return
  const { lines, levelUps } = result
  const items = result.items.slice(0, LOOT.most)
  const rows = Math.ceil(items.length / 3)
  const h = 112 + (rows ? 8 + LOOT.h * rows : 0) + (lines.length ? 6 + LINE * lines.length : 0)
  const keys = game.state.party.slice(0, PARTY)
  let y = squadBox(ui, c, 'won', { w: 460, h, title: 'Победа', keys })
  const step = 448 / keys.length
  keys.forEach((key, i) => {
    drawGrowth(
      ui,
      key,
      Math.round(96 + step * (i + 0.5)),
      y + 5,
      levelUps.some((up) => up.key === key),
    )
  })
  y += 66
  c.fillStyle = 'rgba(242, 220, 154, 0.25)'
  c.fillRect(104, y - 4, 432, 1)
  const money: [string, string][] = [
    ['exp1', `Опыт +${result.exp ?? 0}`],
    ['credits', `+${fmt(result.credits ?? 0)}`],
  ]
  if (result.jade) money.push(['jade', `+${result.jade}`])
  const widths = money.map(([, text]) => 22 + ui.measure(text, 11, true) + 18)
  let x = MIDDLE + 9 - widths.reduce((sum, w) => sum + w, 0) / 2
  for (const [i, [item, text]] of money.entries()) {
    ui.money(x, y + 4, item, text)
    x += widths[i]!
  }
  y += 24
  if (rows) {
    const across = Math.min(3, items.length)
    items.forEach((item, i) => {
      drawLoot(
        ui,
        c,
        item,
        lootIcons(result)[i],
        MIDDLE + 2 + LOOT.w * ((i % 3) - across / 2),
        y + 4 + LOOT.h * Math.floor(i / 3),
      )
    })
    y += 8 + LOOT.h * rows
  }
  lines.forEach((line, i) => {
    ui.text(line, MIDDLE, y + 2 + LINE * i, { size: 11, align: 'center', col: C.pink })
  })
  if (lines.length) y += 6 + LINE * lines.length
  ui.hints([['Enter', 'Продолжить']], MIDDLE, y + 3, { align: 'center' })
}

/** A member of the party and the way to the next level, around `x`. */
function drawGrowth(ui: UI, key: string, x: number, y: number, grown: boolean): void {
  const { game } = ui
  const entry = game?.state.roster[key]
  if (!game || !entry) return
  const { lvl, exp } = entry
  ui.text(shortName(ui, key), x, y, { size: 11, bold: true, align: 'center' })
  ui.text(`ур. ${lvl}`, x, y + 14, { size: 10, align: 'center', col: C.sub })
  const note = (text: string, col: string) => ui.text(text, x, y + 41, { size: 10, bold: true, align: 'center', col })
  if (lvl < MAX_LVL && lvl >= levelCap(game, key)) {
    ui.rail(x - 38, y + 33, 76, 1, C.brassHi)
    note('Нужно возвышение', C.gold)
    return
  }
  ui.rail(x - 38, y + 33, 76, exp / expToNext(lvl), '#80c0ff')
  if (grown) note('▲ Новый уровень', C.ok)
}

/** Darkens the battle behind its result. Nothing that lies there can be clicked: a click closes the result. */
export function veilBattle(ui: UI, c: Context, alpha: number, colour: string): void {
  shadeStage(ui, c, alpha, colour)
  ui.hit(0, 0, W, HGT, () => ui.closeResult())
}

const OPTION = 32

/** The ways on after a defeat, from `y` down. */
export function drawLoseOptions(ui: UI, result: BattleOutcome, y: number): void {
  ui.loseOptions(result).forEach(({ label }, i) => {
    ui.button(170, y + OPTION * i, 300, 26, label, () => ui.loseChoice(i), { active: i === ui.bt?.loseSel })
  })
}

/** What stands under the ways on after a defeat. */
export interface UnderDefeat {
  h: number
  draw(y: number): void
}

const resultPanel = extend(UI, {
  drawResult(c: Context): void {
    const { bt } = this
    const result = bt?.result
    if (!bt || !result) return
    veilBattle(this, c, 0.62, '2, 3, 12')
    if (result.lost) this.drawDefeat(result)
    else if (result.fled) {
      const lines = [...result.lines, this.resultNote(result)].filter(Boolean)
      const y = squadBox(this, c, 'fled', { w: 400, h: 32 + 16 * lines.length, title: 'Отступление' })
      lines.forEach((line, i) => {
        this.text(this.clip(line, 380), MIDDLE, y + 8 + 16 * i, { align: 'center', col: i ? C.gold : C.cream })
      })
      this.hints([['Enter', 'Продолжить']], MIDDLE, y + 12 + 16 * lines.length, { align: 'center' })
    } else drawVictory(this, c, result)
  },

  drawDefeat(result: BattleOutcome): void {
    const under = this.underDefeat(result)
    const note = this.resultNote(result)
    const options = OPTION * this.loseOptions(result).length
    const h = 36 + (note ? 16 : 0) + options + (under?.h ?? 0)
    let y = squadBox(this, this.ctx, 'lost', { w: 480, h, title: 'Поражение' })
    this.text('Команда не выдержала…', MIDDLE, y + 7, { size: 14, serif: true, align: 'center' })
    if (note) this.text(this.clip(note, 440, 10), MIDDLE, y + 26, { size: 10, align: 'center', col: C.gold })
    y += note ? 46 : 30
    drawLoseOptions(this, result, y)
    under?.draw(y + options)
  },

  /** A line about what a lost or fled battle has brought all the same. */
  resultNote(_result: BattleOutcome): string {
    return ''
  },

  underDefeat(_result: BattleOutcome): UnderDefeat | undefined {
    return undefined
  },
})

type ResultPanel = typeof resultPanel
declare module '../../shell/ui.ts' {
  interface UI extends ResultPanel {}
}
