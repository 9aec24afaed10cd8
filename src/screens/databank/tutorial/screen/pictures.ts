// The small pictures of articles and trials: a scene of the field, a battle, or an emblem with what belongs to it.

import { type Context, clipped } from '../../../../art/canvas.ts'
import { inTurn } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { ell, glow, rect } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENT_KEYS, ELEMENTS, type ElementId, PATHS } from '../../../../core/elements.ts'
import { C } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import type { UI } from '../../../../shell/ui.ts'
import { type Box, TONE } from '../../screen/panels.ts'
import type { TrainingTrial, TrialFoe, TutorialArt } from '../content/records.ts'
import { HUE } from './colours.ts'

type ByKind<T> = Readonly<Record<string, T | undefined>>

const HEROES: ByKind<readonly string[]> = {
  followup: ['dashas', 'kaiskyn'],
  av_shift: ['gabesku', 'vegyx'],
  dispel: ['drahubrem', 'veklaith'],
  cleanse: ['zibek', 'veklaith'],
  spec_fusion: ['dashas', 'veklaith'],
  spec_glaiklor: ['pugrigre', 'zibek'],
  break_cc: ['lablun', 'vegyx'],
  heal: ['vaiho', 'veklaith'],
  shield: ['dashas', 'veklaith'],
  extra: ['vegyx', 'dashas'],
}
const FOES: ByKind<readonly string[]> = { interrupt: ['cannoneer'], spec_contact: ['blyhynir'] }

/** What the hero faces on the field; without an object, a foe. */
const FIELD: ByKind<{ object?: string; art?: string }> = {
  chest: { object: 'chest' },
  destructible: { object: 'destr' },
  anchor: { object: 'anchor' },
  anchor_heal: { object: 'anchor' },
  calyx_gold: { object: 'domain', art: 'gold' },
  calyx_crimson: { object: 'domain', art: 'crimson' },
  strong_foe: {},
  field_tech: {},
  adv_ambush: {},
}

/** A menu icon, and the items to its left and right. */
const EMBLEMS: ByKind<readonly string[]> = {
  atlas: ['atlas'],
  missions: ['mission'],
  saves: ['save'],
  team: ['team'],
  levels: ['chars', 'exp1', 'exp3'],
  traces: ['traces', 'shyhax2', 'gadrates3'],
  eidolons: ['tut_special'],
  cones: ['cones', 'aether1', 'aether3'],
  relics: ['relic'],
  warp: ['warp', 'jade', 'jade'],
  synth: ['synth', 'pie', 'medkit'],
  databank: ['archive'],
  power: ['calyx', 'fuel', 'fuel'],
  daily: ['gdaily', 'credits', 'jade'],
  training: ['tut_train'],
}

/** Pictures of every size are cut from one backdrop, since each size would be painted anew. */
const BACK = { w: 260, h: 150 }
const BAR = { back: '#14182a', health: '#e04848', tough: '#f0f0f4', broken: '#787c8c' }
const SHADOW = 'rgba(0,0,0,0.4)'
const PLATE = 'rgba(4,6,20,0.8)'

/** A part that nobody has seen yet takes a frame alone. */
const soon = (part: string, paint: () => void): void => inTurn(BACK, part, paint, true)

function backdropOf(kind: string): string {
  if (kind.startsWith('adv_') || ['chest', 'anchor', 'anchor_heal'].includes(kind)) return 'station'
  return kind.startsWith('calyx_') ? 'snow' : 'sim'
}

function drawEmblem(c: Context, { x, y, w, h }: Box, [icon, ...items]: readonly string[]): void {
  const [cx, cy] = [x + w / 2, y + h / 2]
  Gfx.menuIcon(c, icon, cx - 36, cy - 36, 72, TONE.gold)
  for (const [i, item] of items.entries()) Gfx.itemIcon(c, item, cx + (i ? 56 : -96), cy - 20, 40)
}

/** Signs with their names, in two rows. */
function drawSigns(ui: UI, { x, y, w }: Box, names: readonly string[], sign: (i: number, x: number, y: number) => void): void {
  const upper = Math.ceil(names.length / 2)
  names.forEach((name, i) => {
    const [row, place, count] = i < upper ? [0, i, upper] : [1, i - upper, names.length - upper]
    const [cx, cy] = [Math.round(x + w / 2 + ((place - (count - 1) / 2) * (w - 8)) / upper), y + 32 + 58 * row]
    sign(i, cx, cy)
    ui.text(name, cx, cy + 18, { size: 9, align: 'center' })
  })
}

function drawFieldScene(ui: UI, c: Context, box: Box, kind: string): void {
  const { x, y, w, h } = box
  const { object, art } = FIELD[kind] ?? {}
  const [heroX, top] = [Math.round(x + 0.28 * w), Math.round(y + 0.56 * h)]
  const feet = top + 42
  if (kind === 'field_tech' || kind === 'anchor_heal') glow(c, heroX, feet - 30, 56, kind === 'field_tech' ? C.gold : C.ok, 0.45)
  ell(c, SHADOW, heroX, feet - 2, 18, 5)
  // The field's sprites at twice their size, on a tile whose foot is at `feet`.
  const onTile = (at: number, paint: () => void) => {
    c.save()
    c.imageSmoothingEnabled = false
    c.translate(at - 32, feet - 64)
    c.scale(2, 2)
    paint()
    c.restore()
  }
  soon('walker', () => onTile(heroX, () => Gfx.drawSprite(c, lookOf('grobrax', ui.game), 'right', 0, 0, 0)))
  const thingX = Math.round(x + 0.68 * w)
  soon(kind, () => {
    if (object)
      moving(() => clipped(c, box, () => onTile(thingX, () => Gfx.drawObject(c, object, 0, 0, { art, on: true }, ui.t))))
    else {
      ell(c, SHADOW, thingX, feet - 2, 30, 6)
      Gfx.drawEnemy(c, ENEMIES.trampler ?? ENEMIES.reaver, thingX, feet, 84)
    }
  })
  if (kind === 'anchor_heal') ui.text('+HP', heroX - 32, feet - 70, { size: 13, bold: true, align: 'right', col: C.ok })
  if (kind === 'adv_ambush') ui.text('!', thingX, y + 8, { size: 22, bold: true, align: 'center', col: BAR.health })
}

function drawFoe(c: Context, foe: TrialFoe, x: number, feet: number, broken: boolean): void {
  const data = ENEMIES[foe.id] ?? ENEMIES.reaver
  ell(c, SHADOW, x, feet, 16, 4)
  soon(`foe ${data.id}`, () => Gfx.drawEnemy(c, data, x, feet, 46))
  const top = feet - 60
  rect(c, BAR.back, x - 18, top - 1, 36, 9)
  rect(c, broken ? BAR.broken : BAR.tough, x - 17, top, broken ? 6 : 34, 3)
  rect(c, BAR.health, x - 17, top + 4, 34, 3)
  const own = foe.weak ?? data.weak
  const weak: readonly ElementId[] = own.length ? own.slice(0, 3) : ['phys', 'fire']
  for (const [i, element] of weak.entries()) Gfx.elemIcon(c, element, x + 12 * i - 6 * (weak.length - 1), top - 9, 5)
}

function drawBattleScene(ui: UI, c: Context, { x, y, w, h }: Box, kind: string, trial?: TrainingTrial): void {
  const narrow = w < 200
  const foes = trial?.setup.enemies ?? (FOES[kind] ?? ['reaver', 'quaine']).map((id) => ({ id }))
  foes.slice(0, 2).forEach((foe, i, shown) => {
    const fromRight = narrow ? 26 + 42 * (shown.length - 1 - i) : 62 + 26 * (shown.length - 1) - 52 * i
    drawFoe(c, foe, x + w - fromRight, y + 84 + 6 * i, kind === 'break_hit')
  })
  const heroes = trial?.setup.party.map(({ id }) => id) ?? HEROES[kind] ?? ['grobrax', 'hook']
  heroes.slice(0, 2).forEach((id, i) => {
    const look = lookOf(CHARS[id] ? id : 'grobrax', ui.game)
    soon(`hero ${id}`, () => Gfx.drawFigure(c, look, x + (narrow ? 30 + 36 * i : 54 + 50 * i), y + h + (narrow ? 52 : 34), 1.55))
  })
  for (const [i, wait] of ['12', '30'].entries()) {
    rect(c, i ? PLATE : C.brassHi, x + 4, y + 4 + 16 * i, 18, 14)
    ui.text(wait, x + 13, y + 6 + 16 * i, { size: 9, bold: true, align: 'center', col: i ? C.cream : TONE.ink, shadow: false })
  }
}

function drawCaption(ui: UI, c: Context, { x, y, w, h }: Box, label: string): void {
  const wide = Math.ceil(ui.measure(label, 10, true)) + 14
  rect(c, PLATE, x + w - wide - 5, y + h - 22, wide, 17)
  ui.text(label, x + w - 12, y + h - 19, { size: 10, bold: true, align: 'right', col: TONE.gold })
}

/** A trial shows its own heroes and foes. */
export function drawTutorialArt(
  ui: UI,
  c: Context,
  art: TutorialArt,
  x: number,
  y: number,
  w: number,
  h: number,
  trial?: TrainingTrial,
): void {
  const { kind = 'sp', label } = art
  const box = { x, y, w, h }
  const emblem = EMBLEMS[kind]
  const signs = kind === 'elements' || kind === 'paths'
  clipped(c, box, () => {
    const backdrop = backdropOf(kind)
    c.imageSmoothingEnabled = false
    soon(backdrop, () => c.drawImage(Gfx.bgCanvas(backdrop, BACK.w, BACK.h), x + (w - BACK.w) / 2, y + h - BACK.h))
    rect(c, `rgba(4,6,20,${emblem || signs ? 0.62 : 0.2})`, x, y, w, h)
    if (emblem) drawEmblem(c, box, emblem)
    else if (kind === 'elements') {
      const names = ELEMENT_KEYS.map((id) => ELEMENTS[id].short)
      drawSigns(ui, box, names, (i, cx, cy) => Gfx.elemIcon(c, ELEMENT_KEYS[i], cx, cy, 14))
    } else if (kind === 'paths') {
      const names = Object.values(PATHS).map(({ name }) => name)
      drawSigns(ui, box, names, (i, cx, cy) => Gfx.pathIcon(c, Object.keys(PATHS)[i], cx - 14, cy - 14, 28, TONE.gold))
    } else if (FIELD[kind]) {
      drawFieldScene(ui, c, box, kind)
      if (label) drawCaption(ui, c, box, label)
    } else {
      drawBattleScene(ui, c, box, kind, trial)
      drawCaption(ui, c, box, label ?? '✦✦✦✧✧')
    }
  })
  ui.frameLine(x, y, w, h, HUE.outline)
}
