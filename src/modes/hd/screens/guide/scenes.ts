// The pictures of the rules: what a page tells of, on the platform.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { arc, glow, rect } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import type { UI } from '../../../../shell/ui.ts'
import { SEAT_COL } from '../../net/seats.ts'
import type { HdAttr, HdItem, HdPart } from '../../types.ts'
import { drawExpress, drawPlatform, drawShadow } from '../kit/platform.ts'

/** Where a picture stands: its middle, and the line of whoever is in it. */
interface Stage {
  ui: UI
  c: Context
  x: number
  foot: number
}

export type RulesScene = (stage: Stage) => void

const FLOOR = 58
const PARTS: readonly HdPart[] = ['q', 'e', 't', 'r']

function hero({ ui, c, x, foot }: Stage, id: string, at: number, dir: 'down' | 'left' | 'right' | 'up' = 'down'): void {
  drawShadow(c, x + at, foot, 14)
  Gfx.drawSprite(c, lookOf(id, ui.game), dir, 0, x + at - 16, foot - 32)
}

function foe({ c, x, foot }: Stage, id: string, at: number, size: number): void {
  drawShadow(c, x + at, foot, 0.36 * size)
  Gfx.drawEnemy(c, ENEMIES[id], x + at, foot + 2, size, { aura: false })
}

function cell({ c, x }: Stage, at: number, y: number, size: number, border: string, paint: (x: number, y: number) => void): void {
  const left = x + at - size / 2
  rect(c, border, left - 2, y - 2, size + 4, size + 4)
  rect(c, '#0c1030', left - 1, y - 1, size + 2, size + 2)
  paint(left, y)
}

const abilities = (stage: Stage, from: readonly string[], at: number, carrier: string): void =>
  PARTS.forEach((part, i) => {
    const owner = from[i % from.length]
    cell(stage, at + 38 * i, stage.foot - 32, 30, '#c9a45c', (x, y) =>
      Gfx.hdAbilIcon(stage.c, lookOf(owner, stage.ui.game), part, CHARS[carrier].elem, x, y, 30, owner),
    )
  })

const GOODS: readonly Pick<HdItem, 'id' | 'set' | 'slot'>[] = [
  { id: 'relic', set: 'knight', slot: 'head' },
  { id: 'relic', set: 'knight', slot: 'hands' },
  { id: 'grenade' },
  { id: 'medkit' },
]

export const SCENES = {
  goal(stage) {
    drawExpress(stage.c, stage.x + 92, stage.foot + 6, 1)
  },
  attributes(stage) {
    const kinds: readonly (readonly [HdAttr, string, string])[] = [
      ['str', 'bigroth', '#ff8a6a'],
      ['agi', 'gabesku', '#86e39a'],
      ['int', 'quainyk', '#80c8ff'],
    ]
    kinds.forEach(([attr, id, col], i) => {
      const at = 62 * (i - 1)
      glow(stage.c, stage.x + at, stage.foot - 20, 40, col, 0.35)
      hero(stage, id, at - 12)
      Gfx.hdAttrIcon(stage.c, attr, stage.x + at + 6, stage.foot - 30, 20)
    })
  },
  armour(stage) {
    hero(stage, 'veklaith', -70, 'right')
    foe(stage, 'reaver', 30, 64)
    Gfx.hdAtkIcon(stage.c, 'weapon', stage.x - 50, stage.foot - 30, 20)
    Gfx.hdArmorIcon(stage.c, 'heavy', stage.x + 64, stage.foot - 32, 24)
  },
  toughness(stage) {
    const { c, x, foot } = stage
    hero(stage, 'quainyk', -70, 'right')
    foe(stage, 'reaver', 40, 72)
    rect(c, '#05060e', x + 4, foot - 84, 72, 11)
    rect(c, '#e0503a', x + 5, foot - 83, 70, 5)
    rect(c, '#f4f6ff', x + 5, foot - 77, 22, 3)
    glow(c, x + 24, foot - 34, 34, '#ff8a3a', 0.7)
  },
  growth(stage) {
    hero(stage, 'vaiho', -84)
    abilities(stage, ['vaiho'], -42, 'vaiho')
  },
  shop(stage) {
    hero(stage, 'hidreskan', -84)
    GOODS.forEach((item, i) => {
      cell(stage, -42 + 38 * i, stage.foot - 30, 28, '#8a6a34', (x, y) => Gfx.hdItemIcon(stage.c, item, x, y, 28))
    })
  },
  frontier(stage) {
    const { c, x, foot } = stage
    Gfx.hdRift(c, x + 82, foot - 14, 0.6, 1, 'legion')
    foe(stage, 'reaver', 44, 56)
    drawShadow(c, x - 72, foot, 22)
    Gfx.hdTurret(c, x - 72, foot, 0, false, 0, 0.1)
    Gfx.hdShot(c, x - 22, foot - 20, 0, undefined, 'turret')
  },
  build(stage) {
    hero(stage, 'vegyx', -84)
    abilities(stage, ['klehogyth', 'flyhusi', 'lablun', 'skofyblak'], -42, 'vegyx')
  },
  crew(stage) {
    ;['skofyblak', 'gabesku', 'trikeshal', 'lablun'].forEach((id, i) => {
      const at = 84 * (i - 1.5)
      arc(stage.c, SEAT_COL[i], 2, stage.x + at, stage.foot, 22, 8)
      hero(stage, id, at)
    })
  },
} satisfies Record<string, RulesScene>

/** Room for a picture of twice the size. */
const LARGE = 110

export function drawScene(ui: UI, c: Context, scene: RulesScene, x: number, y: number, w: number, h: number): void {
  const k = h >= LARGE ? 2 : 1
  const [across, tall] = [w / k, h / k]
  c.save()
  c.translate(x, y)
  c.scale(k, k)
  c.imageSmoothingEnabled = false
  drawPlatform(c, 0, 0, across, tall, Math.min(FLOOR / k + 12, 0.6 * tall), () =>
    scene({ ui, c, x: Math.round(across / 2), foot: Math.round(tall - 14) }),
  )
  c.restore()
  ui.frameLine(x, y, w, h, 'rgba(201, 164, 92, 0.5)')
}
