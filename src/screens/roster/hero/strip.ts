// The top of the character screen: its plate, the hero's Path and name, and the strip of all heroes.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../core/elements.ts'
import { inLang } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { C, W } from '../../../shell/constants.ts'
import { circlePortrait, favStar } from '../../../shell/menu/common.ts'
import type { UI } from '../../../shell/ui.ts'
import { ascReady } from '../../../world/growth/hero-ascension.ts'
import { guideTarget } from '../../../world/guide/chosen.ts'
import { eidNew, isFav } from '../../../world/roster/heroes.ts'
import { guideTargetMark } from '../../navigation/guide/widgets.ts'
import type { CharScreen } from './record.ts'
import type { HeroView } from './view.ts'

export const STRIP = { x: 238, pitch: 38, vis: 8 } as const
const WIDE_VIS = 10
const BAND = 54
const MIDDLE = 25
const ARROW_W = 22
const LONG_NAME = 18

export const stripSlots = (ui: UI): number => (ui.wide() ? WIDE_VIS : STRIP.vis)

/** Follows the hero shown, who may also move in the list, with a neighbour on each side. */
export function followStrip(s: CharScreen, list: readonly string[], slots: number): void {
  const at = list.indexOf(s.k)
  let top = s.rTop ?? at - Math.floor(slots / 2)
  if (at !== s.rAt) top = clamp(top, at - slots + 2, at - 1)
  s.rAt = at
  s.rMax = Math.max(0, list.length - slots)
  s.rTop = clamp(top, 0, s.rMax)
  s.rPos ??= s.rTop
}

export function easeStrip(s: CharScreen, dt: number): void {
  if (s.rTop === undefined || s.rPos === undefined) return
  s.rPos += (s.rTop - s.rPos) * Math.min(1, 14 * dt)
  if (Math.abs(s.rTop - s.rPos) < 0.01) s.rPos = s.rTop
}

export function showHero(ui: UI, s: CharScreen, key: string): void {
  s.k = key
  s.skillKitOverride = null
  s.skillLvPreview = null
  ui.sfx('select')
}

function drawSlot(ui: UI, c: Context, key: string, x: number, shown: boolean): void {
  const game = ui.game!
  const kit = game.kitOf(key)
  const { col, dark } = ELEMENTS[CHARS[kit].elem]
  const r = shown ? 17 : 14
  circlePortrait(c, lookOf(kit, game), x - r, MIDDLE - r, 2 * r, shown ? C.brassHi : col, { bgTop: dark, soon: true })
  if (game.state.party.includes(key)) ui.diamond(x, 48, 3, C.brassHi, '#1a1206')
  if (isFav(game, key)) favStar(c, x - 12, MIDDLE - 12, 5.5, true)
  if (key === guideTarget(game)) guideTargetMark(c, x + 12, MIDDLE + 12)
  if (eidNew(game, key) > 0 || ascReady(game, key)) ui.badge(x + 11, MIDDLE - 13)
}

function drawArrow(ui: UI, c: Context, s: CharScreen, x: number, side: number, hidden: number): void {
  const middle = x + ARROW_W / 2
  const y = hidden ? MIDDLE - 4 : MIDDLE
  c.strokeStyle = hidden ? C.brassHi : C.dim
  c.lineWidth = 2
  c.beginPath()
  c.moveTo(middle - 3 * side, y - 6)
  c.lineTo(middle + 3 * side, y)
  c.lineTo(middle - 3 * side, y + 6)
  c.stroke()
  if (hidden) ui.text(`+${hidden}`, middle, MIDDLE + 6, { size: 9, align: 'center', col: C.gold })
  ui.hit(x, 0, ARROW_W, BAND, () => s.scrollStrip(side * (stripSlots(ui) - 1)))
}

function drawStrip(ui: UI, c: Context, s: CharScreen, list: readonly string[]): number {
  const { pitch } = STRIP
  const slots = stripSlots(ui)
  const scrolls = list.length > slots
  const w = Math.min(list.length, slots) * pitch
  const x = ui.wide() ? (W - w) / 2 : STRIP.x + (slots * pitch - w) / 2
  const centreOf = (i: number): number => Math.round(x + (i - (scrolls ? (s.rPos ?? 0) : 0) + 0.5) * pitch)
  const inView = (i: number, slack: number): boolean => centreOf(i) > x - slack && centreOf(i) < x + w + slack

  clipped(c, { x: x - 2, y: 0, w: w + 4, h: BAND }, () => {
    list.forEach((key, i) => {
      if (key !== s.k && inView(i, pitch / 2)) drawSlot(ui, c, key, centreOf(i), false)
      if (inView(i, 0)) ui.hit(centreOf(i) - pitch / 2, 0, pitch, BAND, () => showHero(ui, s, key))
    })
    const shown = list.indexOf(s.k)
    if (inView(shown, pitch / 2)) drawSlot(ui, c, s.k, centreOf(shown), true)
  })
  if (scrolls) {
    drawArrow(ui, c, s, x - ARROW_W - 2, -1, s.rTop ?? 0)
    drawArrow(ui, c, s, x + w + 2, 1, (s.rMax ?? 0) - (s.rTop ?? 0))
    ui.wheelZone(x - ARROW_W, 0, w + 2 * ARROW_W, BAND, (step) => s.scrollStrip(step))
  }

  const apart = scrolls ? ARROW_W + 4 : 6
  const [q, e] = [x - apart - ui.keycapWidth('Q'), x + w + apart]
  ui.keycap(q, MIDDLE - 7, 'Q')
  ui.keycap(e, MIDDLE - 7, 'E')
  ui.hit(q - 6, 8, 22, 34, () => s.switchChar(-1))
  ui.hit(e - 2, 8, 22, 34, () => s.switchChar(1))
  return q
}

export function drawTopBar(ui: UI, c: Context, s: CharScreen, hero: HeroView, list: readonly string[]): void {
  const { left, right, vw } = ui
  c.fillStyle = 'rgba(4, 6, 22, 0.55)'
  c.fillRect(left, 0, vw, BAND)
  c.fillStyle = 'rgba(242, 220, 154, 0.2)'
  c.fillRect(left, BAND - 1, vw, 1)
  const stripEdge = drawStrip(ui, c, s, list)

  const { path, short } = CHARS[(hero.key === 'grobrax' && s.skillFocus && s.skillKitOverride) || hero.kitId]
  const name = (hero.name.length > LONG_NAME && short) || hero.name
  ui.plate(left + 8, 7, 'Персонажи')
  Gfx.pathIcon(c, path, left + 9, 31, 16, C.gold)
  ui.text(`${inLang(PATHS[path].name)} / ${inLang(name)}`, left + 29, 33, { size: 11, within: stripEdge - left - 32, stop: true })
  ui.closeBtn(right - 30, 14, () => ui.pop())
}
