// Draws a frame of the live screen: the world on the field, then all that lies over it.
import { type Context, oval, TS } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { extend } from '../../../../core/extend.ts'
import { drawDecor, drawMap } from '../../../../map/draw.ts'
import type { LayerSprite } from '../../../../map/layer.ts'
import { drawFx } from '../../../../map/lights.ts'
import { mapLayer } from '../../../../map/painted-maps.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { KeptPiece } from '../../../../shell/kept-piece.ts'
import { netPaused } from '../../net/play/pause.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdPoint, HdRift, HdUnit } from '../../types.ts'
import { drawHdCard, hdHeroInfo } from '../cards/card.ts'
import { drawHdAllies } from '../table/crew.ts'
import { drawHdMarks, drawHdPhrases } from '../table/signals.ts'
import { drawHdNet } from '../table/state.ts'
import { FIELD_H, FY, HALF_H, PY, SHOP_W } from './layout.ts'
import { ArenaScreen } from './screen.ts'

/** How far outside the view units are still drawn. */
const SIDE = 80
const BELOW = 60

/** Where the arrow of an alarm lies from the field's edges. */
const INSET = 18

const RIFTS: readonly HdRift[] = ['w', 'n', 'e']

/** Whoever stands on the field, from the back to the front. */
interface Standing {
  depth: number
  unit?: HdUnit
  at?: HdPoint
  sprite?: LayerSprite
}

const drawing = extend(ArenaScreen, {
  draw(c: Context): void {
    const { ui, arena, hero } = this
    const { x: cx, y: cy } = this.view
    // The bars above and below the field lie on it.
    c.fillStyle = C.ink2
    c.fillRect(0, 0, W, FY)
    c.fillRect(0, PY, W, HGT - PY)
    c.save()
    c.beginPath()
    c.rect(ui.left, FY, ui.vw, FIELD_H)
    c.clip()
    c.translate(0, FY)
    if (this.curtain < 1) this.drawWorld(c, cx, cy)
    if (this.curtain > 0) {
      c.fillStyle = `rgba(6,8,24,${this.curtain.toFixed(3)})`
      c.fillRect(ui.left, 0, ui.vw, FIELD_H)
    }
    if (hero.dead) {
      c.fillStyle = 'rgba(44,52,78,0.55)'
      c.fillRect(ui.left, 0, ui.vw, FIELD_H)
    }
    c.restore()
    ui.hit(ui.left, FY, ui.vw, FIELD_H, (button, point) => this.click(button, point))

    this.drawBoss(c)
    this.drawTop(c)
    this.drawAlarm(c)
    // The shop's window lies there.
    if (!this.shop) this.drawMini(c)
    if (this.net) drawHdAllies(ui, c, this)
    this.drawPanel(c)
    if (hero.dead) this.drawDead(c)
    if (this.banner) this.drawBanner(c)
    this.drawNotes(c)
    const picks = this.picks()
    if (picks) this.drawPick(c)
    const phrases = (): void => {
      if (this.net && this.phrases) drawHdPhrases(ui, this, PY - (picks ? 98 : 28))
    }
    const paused = !!this.net && netPaused(ui)
    if (!paused) phrases()
    if (this.shop) this.drawShop(c)
    this.drawCard(c)
    if (ui.held.includes('Tab')) this.drawBigMap(c)
    if (this.flashT > 0) {
      c.fillStyle = `rgba(255,248,210,${(0.4 * this.flashT).toFixed(3)})`
      c.fillRect(ui.left, FY, ui.vw, FIELD_H)
    }
    if (this.net) drawHdNet(ui, c, this.net, arena)
    // Players go on talking during a pause.
    if (paused) phrases()
  },

  /** The hero's card, painted anew when a number on it changes. */
  drawCard(c: Context): void {
    const { ui, arena, hero, card } = this
    if (!card) return
    const info = hdHeroInfo(hero.key, arena, hero)
    const told = Object.values(info).map((value) => (typeof value === 'number' ? Math.round(10 * value) : JSON.stringify(value)))
    const box = { x: ui.left, y: FY, w: SHOP_W, h: FIELD_H }
    card.piece ??= new KeptPiece()
    card.piece.draw(ui, c, box, [ui.revision, card.tab, card.top, ...told], (own) =>
      drawHdCard(ui, own, info, card, box.x, box.y, box.w, box.h),
    )
  },

  /** The view's top left corner in the 640 band shows the map pixel (cx, cy). */
  drawWorld(c: Context, cx: number, cy: number): void {
    const { arena, ui } = this
    const { M } = arena
    const { left, t, vw } = ui
    const layer = mapLayer(M)
    const part = this.between
    const place = (u: HdUnit): HdPoint => {
      const { lead } = this
      if (lead && u === this.hero) return { x: Math.round(lead.x - cx), y: Math.round(lead.y - cy) }
      return { x: Math.round(u.px + (u.x - u.px) * part - cx), y: Math.round(u.py + (u.y - u.py) * part - cy) }
    }
    const wide = (draw: () => void): void => {
      c.translate(left, 0)
      draw()
      c.translate(-left, 0)
    }

    wide(() => drawMap(c, M, cx + left, cy, t, vw, FIELD_H))
    this.drawAreas(c, cx, cy, false)
    const threat = arena.threats[arena.wave >= TUN.lateFrom ? 1 : 0] ?? arena.threats[0]
    for (const key of RIFTS) {
      const { x, y } = arena.rift(key)
      Gfx.hdRift(c, x - cx, y - cy, t, arena.glow[key], threat)
    }

    const standing = this.standing(layer.sprites, cx, cy, place)
    for (const { sprite, unit, at } of standing) {
      if (sprite) drawDecor(c, sprite, sprite.x * TS - cx, sprite.y * TS - cy)
      else if (unit) this.drawUnit(c, unit, at!)
      else Gfx.drawSprite(c, lookOf('hidreskan', this.game), 'down', 0, M.shop.x * TS - cx - 16, M.shop.y * TS - cy - 42)
    }
    for (const { x, y, ang, elem, kind } of arena.shots) Gfx.hdShot(c, x - cx, y - cy, ang, elem, kind)
    this.drawAreas(c, cx, cy, true)
    this.drawFlashes(c, cx, cy)
    if (this.net) drawHdMarks(ui, c, this, cx, cy)
    wide(() => drawFx(c, layer, cx + left, cy, t, vw, FIELD_H))

    for (const { unit, at } of standing) {
      if (!unit) continue
      if (!unit.dead) this.drawBars(c, unit, at!)
      else if (unit.kind === 'turret') this.drawRuinLabel(c, unit, at!)
    }
    const selected = arena.byId(this.wantSel?.id ?? this.hero.sel)
    if (selected) {
      const { x, y } = place(selected)
      oval(c, x, y + 2, selected.r + 6, 0.45 * (selected.r + 6))
      c.strokeStyle = '#ffe04a'
      c.lineWidth = 2
      c.stroke()
    }
    if (this.dbgFlow) this.drawFlow(c, cx, cy)
    this.drawNums(c, cx, cy)
    this.drawSays(c, place)
    this.drawKeeperSay(c, cx, cy)
  },

  /** What is in view and stands up, from the back to the front. */
  standing(sprites: readonly LayerSprite[], cx: number, cy: number, place: (u: HdUnit) => HdPoint): Standing[] {
    const { left, right } = this.ui
    const all: Standing[] = []
    for (const sprite of sprites) {
      const x = sprite.x * TS - cx
      const y = sprite.y * TS - cy
      const seen = x + sprite.w * TS > left - 32 && x < right + 32
      if (seen && y + sprite.h * TS > -64 && y - 2 * sprite.up < FIELD_H + 64) all.push({ depth: (sprite.sort + 1) * TS, sprite })
    }
    all.push({ depth: this.arena.M.shop.y * TS - 8 })
    for (const unit of this.arena.units) {
      if (unit.kind === 'base' || (unit.dead && unit.kind !== 'turret')) continue
      const at = place(unit)
      if (at.x < left - SIDE || at.x > right + SIDE || at.y < -120 || at.y > FIELD_H + BELOW) continue
      all.push({ depth: unit.y, unit, at })
    }
    return all.sort((a, b) => a.depth - b.depth)
  },

  /** Points to whoever strikes the base or a turret out of sight. */
  drawAlarm(c: Context): void {
    const { alarm, ui } = this
    if (!alarm || alarm.t <= 0) return
    const x = alarm.x - this.cam.x
    const y = alarm.y - this.cam.y
    if (x >= ui.left && x < ui.right && y >= 0 && y < FIELD_H) return
    const ang = Math.atan2(y - HALF_H, x - W / 2)
    const far = Math.min((ui.vw / 2 - INSET) / Math.abs(Math.cos(ang)), (HALF_H - INSET) / Math.abs(Math.sin(ang)))
    c.save()
    c.translate(W / 2 + Math.cos(ang) * far, FY + HALF_H + Math.sin(ang) * far)
    c.rotate(ang)
    c.beginPath()
    c.moveTo(14, 0)
    c.lineTo(-8, 10)
    c.lineTo(-3, 0)
    c.lineTo(-8, -10)
    c.closePath()
    c.fillStyle = `rgba(255,74,58,${(0.6 + 0.4 * Math.sin(14 * ui.t)).toFixed(3)})`
    c.fill()
    c.strokeStyle = 'rgba(255,240,230,0.9)'
    c.lineWidth = 1
    c.stroke()
    c.restore()
  },
})

type Drawing = typeof drawing
declare module './screen.ts' {
  interface ArenaScreen extends Drawing {}
}
