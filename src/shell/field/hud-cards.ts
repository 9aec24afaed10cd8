// The party's cards at the edge of the field.
import type { Context } from '../../art/canvas.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { C } from '../constants.ts'
import { KeptPiece } from '../kept-piece.ts'
import type { UI } from '../ui.ts'

export const HUD_CARD = {
  w: 126,
  h: 46,
  step: 50,
  barW: 35,
  /** How fast the shown energy rises, in bar lengths a second. */
  fill: 0.9,
  energy: '#f2b632',
  energyText: '#ffe0a0',
} as const

const BOLT_EDGE = [3.5, -1.5, -0.5, 3.5, 1.8, 3.5, 0.5, 7.5, 5.5, 2, 3.2, 2, 4.8, -1.5]
const BOLT = [3.5, -0.5, 0.6, 3, 2.6, 3, 1.4, 6.2, 4.6, 2.4, 2.6, 2.4, 4, -0.5]

function polygon(c: Context, colour: string, x: number, y: number, points: readonly number[]): void {
  c.fillStyle = colour
  c.beginPath()
  for (let i = 0; i < points.length; i += 2) c.lineTo(x + points[i], y + points[i + 1])
  c.fill()
}

function hudGlyph(c: Context, kind: 'hp' | 'energy', x: number, y: number): void {
  if (kind !== 'hp') {
    polygon(c, '#000', x, y, BOLT_EDGE)
    polygon(c, HUD_CARD.energy, x, y, BOLT)
    return
  }
  c.fillStyle = '#000'
  c.fillRect(x, y + 1, 5, 3)
  c.fillRect(x + 1, y, 3, 5)
  c.fillStyle = '#52d67a'
  c.fillRect(x, y + 2, 5, 1)
  c.fillRect(x + 2, y, 1, 5)
}

function hudEnergy(ui: UI, c: Context, key: string, x: number, y: number, step: number): void {
  const { cur, max } = ui.game!.energyHere(key)
  hudGlyph(c, 'energy', x - 7, y - 1)
  if (!max) {
    ui.text('ноты в бою', x, y - 4, { size: 9, col: HUD_CARD.energyText })
    return
  }
  const full = cur >= max
  const share = Math.min(1, cur / max)
  ui.energyShown ??= {}
  const before = ui.energyShown[key] ?? share
  const shown = before > share ? share : Math.min(share, before + step * HUD_CARD.fill)
  ui.energyShown[key] = shown
  const { barW } = HUD_CARD
  ui.bar(x, y, barW, 4, shown, full ? `hsl(${(200 * ui.t) % 360}, 90%, 65%)` : HUD_CARD.energy)
  if (shown < share) {
    const from = Math.round(barW * shown)
    c.fillStyle = `rgba(255, 246, 200, ${0.55 + 0.35 * Math.sin(14 * ui.t)})`
    c.fillRect(x + from, y, Math.round(barW * share) - from, 4)
  }
  c.fillStyle = 'rgba(0, 0, 0, 0.6)'
  for (const quarter of [1, 2, 3]) c.fillRect(x + Math.round((barW * quarter) / 4), y, 1, 4)
  if (full) {
    c.fillStyle = `rgba(255, 240, 180, ${0.25 + 0.2 * Math.sin(5 * ui.t)})`
    c.fillRect(x - 1, y - 2, barW + 2, 1)
    c.fillRect(x - 1, y + 5, barW + 2, 1)
  }
  const text = `${Math.round(cur)}/${max}`
  ui.text(text, x + 70, y - 4, { size: 9, bold: full, align: 'right', col: full ? C.gold : HUD_CARD.energyText })
}

/** Only the energy moves. */
export function partyCard(ui: UI, c: Context, key: string, i: number, step: number): void {
  const { h, w, step: down } = HUD_CARD
  const [x, y] = [ui.right - w - 6, 8 + down * i]
  ui.cardPieces ??= []
  ui.cardPieces[i] ??= new KeptPiece()
  const { cur: hp } = ui.game!.hpHere(key)
  ui.cardPieces[i].draw(ui, c, { x, y, w, h }, [ui.revision, key, hp], (own) => partyCardBase(ui, own, key, i, x, y))
  hudEnergy(ui, c, key, x + 51, y + 33, step)
}

function partyCardBase(ui: UI, c: Context, key: string, i: number, x: number, y: number): void {
  const game = ui.game!
  const kit = game.kitOf(key)
  const leader = i === 0
  const { cur, max: full } = game.hpHere(key)
  c.fillStyle = leader ? 'rgba(40, 32, 12, 0.82)' : 'rgba(4, 6, 20, 0.72)'
  c.fillRect(x, y, HUD_CARD.w, HUD_CARD.h)
  c.fillStyle = leader ? C.brassHi : 'rgba(154, 166, 208, 0.5)'
  c.fillRect(x, y, 2, HUD_CARD.h)
  const look = lookOf(kit, game)
  const border = leader ? C.brassHi : '#4a5080'
  ui.portraitCard(c, look, x + 6, y + 6, 34, { elem: CHARS[kit]?.elem, border })
  if (cur <= 0) {
    c.fillStyle = 'rgba(0, 0, 0, 0.6)'
    c.fillRect(x + 6, y + 6, 34, 34)
  }
  ui.text(String(i + 1), x + 8, y + 6, { size: 9, bold: true, col: C.gold })
  ui.text(shortName(ui, key), x + 46, y + 3, {
    size: 11,
    bold: leader,
    col: leader ? C.gold : C.cream,
    within: 76,
  })
  hudGlyph(c, 'hp', x + 44, y + 20)
  ui.bar(x + 51, y + 21, HUD_CARD.barW, 4, cur / full, cur / full < 0.3 ? '#ff5050' : '#52d67a')
  ui.text(String(cur), x + 121, y + 17, { size: 9, align: 'right', col: C.sub })
  if (game.state.pendingTechs.includes(kit)) ui.diamond(x + 116, y + 9, 4, C.cyan, '#08202a')
}

/** The display name of a roster hero; a long one is cut to its first word. */
export function shortName(ui: UI, key: string): string {
  const game = ui.game
  if (key === 'grobrax' || key === '@') return game?.heroName() ?? ''
  const name = CHARS[game?.kitOf(key) ?? key]?.name ?? key
  // An abbreviated title is not a name.
  return name.length > 11 ? (name.split(' ').find((word) => !word.endsWith('.')) ?? name) : name
}

declare module '../ui.ts' {
  interface UI {
    /** The energy shown on each hero's card; it rises to the real one. */
    energyShown?: Record<string, number>
    cardPieces?: KeptPiece[]
  }
}
