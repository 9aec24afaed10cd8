// The field: the map, everything on it in depth order, and what floats above.

import { type Context, TS } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import type { Look } from '../../art/people/look.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { extend } from '../../core/extend.ts'
import { clamp, hash } from '../../core/math.ts'
import { drawDecor, drawMap } from '../../map/draw.ts'
import type { MapLayer, TileMap } from '../../map/layer.ts'
import { drawFx } from '../../map/lights.ts'
import { mapLayer } from '../../map/painted-maps.ts'
import { tramSprite } from '../../map/queklim/tram.ts'
import { barkLine, quyplesTarget } from '../../world/field/bystanders.ts'
import type { Game } from '../../world/game.ts'
import { DIRS } from '../../world/map-def.ts'
import { expressWorld } from '../../world/travel/areas.ts'
import { HGT, W } from '../constants.ts'
import { UI } from '../ui.ts'
import { drawCarry } from './carry.ts'
import type { PlateColours } from './plates.ts'

/** Something on the field: the lower on the map, the later it is painted. */
export interface DepthEntry {
  y: number
  paint(): void
}

const SNOWY = new Set(['snow', 'hill', 'ice', 'rivet'])
const DARK = new Set(['mine', 'under'])

function addTram(ui: UI, depth: DepthEntry[], cx: number, cy: number): void {
  const { tram, map } = ui.game!
  const track = map.def.tram
  if (!tram || !track) return
  const sprite = tramSprite()
  const x = TS * track.x - cx
  const y = Math.round(TS * tram.y - cy)
  if (y <= -200 || y >= 580) return
  depth.push({ y: tram.y + track.len - 1, paint: () => drawDecor(ui.ctx, sprite, x, y) })
}

function drawPlayer(ui: UI, c: Context, game: Game, x: number, y: number): void {
  const { player, state } = game
  if (state.pendingTechs.length) {
    c.fillStyle = `rgba(120, 200, 255, ${0.25 + 0.15 * Math.sin(6 * ui.t)})`
    c.beginPath()
    c.ellipse(x + 16, y + 26, 18, 7, 0, 0, Math.PI * 2)
    c.fill()
  }
  const frame = player.moving ? (Math.floor(2 * player.prog) + 2 * (player.step % 2)) % 4 : 0
  drawCarry(ui, c, x, y, player.dir, true)
  const look = ui.playerLook(game)
  if (look) Gfx.drawSprite(c, look, player.dir, frame, x, y)
  drawCarry(ui, c, x, y, player.dir, false)
  if (game.attackAnim <= 0) return
  const [dx, dy] = DIRS[player.dir]
  c.strokeStyle = `rgba(255, 255, 255, ${Math.min(1, 4 * game.attackAnim)})`
  c.lineWidth = 3
  c.beginPath()
  c.arc(x + 16 + 20 * dx, y + 16 + 20 * dy, 16, 0, 2 * Math.PI * (1 - 3 * game.attackAnim))
  c.stroke()
}

/** All that stands on the map, what is farther up first. */
function drawStanding(ui: UI, c: Context, cx: number, cy: number): void {
  const game = ui.game!
  const { fx, fy } = game.player
  const x = Math.round(TS * fx - cx)
  const y = Math.round(TS * fy - cy)
  const depth: DepthEntry[] = []
  ui.addDecor(depth, mapLayer(game.map), cx, cy)
  addTram(ui, depth, cx, cy)
  ui.addEntities(depth, cx, cy)
  depth.push({ y: fy + 0.01, paint: () => drawPlayer(ui, c, game, x, y) })
  depth.sort((a, b) => a.y - b.y)
  for (const { paint } of depth) paint()
}

/** The treasure finder: an arrow, a word, and beeps that quicken. */
function drawFinder(ui: UI, c: Context, game: Game, cx: number, cy: number): void {
  const target = quyplesTarget(game)
  if (!target) {
    ui.finderBeep = undefined
    return
  }
  const hot = Math.max(0, 1 - target.dist / 18)
  const beat = 0.5 + 0.5 * Math.sin(ui.t * (4 + 18 * hot))
  c.save()
  c.translate(TS * game.player.fx - cx + 16, TS * game.player.fy - cy - 30)
  c.rotate(Math.atan2(target.y - game.player.fy, target.x - game.player.fx))
  c.fillStyle = `rgba(255, 208, 64, ${0.55 + 0.45 * beat})`
  c.beginPath()
  c.moveTo(14, 0)
  c.lineTo(2, -6)
  c.lineTo(2, 6)
  c.fill()
  c.restore()
  const word = target.dist < 2 ? 'цель рядом!' : target.dist < 7 ? 'горячо' : target.dist < 14 ? 'тепло' : 'холодно'
  c.fillStyle = 'rgba(20, 16, 8, 0.82)'
  c.fillRect(240, 8, 160, 16)
  ui.text(`Квиплес: ${word}`, 320, 10, { size: 10, bold: true, align: 'center', col: '#ffd040' })
  ui.finderBeep ??= ui.t
  if (ui.t - ui.finderBeep <= 1.4 - 1.2 * hot) return
  ui.finderBeep = ui.t
  ui.sfx('select')
}

function drawBark(ui: UI, c: Context, game: Game, cx: number, cy: number): void {
  const line = barkLine(game)
  if (!line) return
  const w = Math.min(380, Math.round(ui.measure(line.text, 10) + 12))
  const middle = TS * line.x - cx + 16
  const x = Math.round(clamp(middle - w / 2, ui.left + 4, ui.right - 4 - w))
  const y = TS * line.y - cy - 34
  const paper = 'rgba(250, 246, 236, 0.94)'
  c.fillStyle = paper
  c.fillRect(x, y, w, 15)
  ui.frameLine(x, y, w, 15, 'rgba(60, 44, 30, 0.85)')
  c.fillStyle = paper
  c.beginPath()
  c.moveTo(middle - 4, y + 14)
  c.lineTo(middle + 4, y + 14)
  c.lineTo(middle, y + 19)
  c.fill()
  const text = ui.clip(line.text, w - 10, 10)
  ui.text(text, x + w / 2, y + 2, { size: 10, align: 'center', col: '#3a2a1e', shadow: false })
}

function drawWeather(ui: UI, c: Context, { theme = '', snowless }: { theme?: string; snowless?: boolean }): void {
  if (SNOWY.has(theme) && !snowless) {
    c.fillStyle = 'rgba(255, 255, 255, 0.85)'
    for (let i = 0; i < 70; i++) {
      const x = (hash(i, 1, 1) * ui.vw + ui.t * (20 + 30 * hash(i, 2, 2))) % ui.vw
      const y = (hash(1, i, 3) * HGT + ui.t * (40 + 50 * hash(i, 3, 3))) % HGT
      c.fillRect(ui.left + x, y, 2, 2)
    }
  } else if (DARK.has(theme)) {
    const veil = c.createRadialGradient(W / 2, HGT / 2, 120, W / 2, HGT / 2, 380 + ui.ox())
    veil.addColorStop(0, 'rgba(0, 0, 0, 0)')
    veil.addColorStop(1, 'rgba(0, 0, 0, 0.6)')
    c.fillStyle = veil
    c.fillRect(ui.left, 0, ui.vw, HGT)
  }
}

/** The name plate above a character or an object. */
export function namePlate(ui: UI, c: Context, label: string, x: number, y: number, colours: PlateColours): void {
  const w = Math.round(ui.measure(label, 10, true) + 10)
  const left = Math.round(x + 16 - w / 2)
  c.fillStyle = colours.fill
  c.fillRect(left, y, w, 13)
  ui.frameLine(left, y, w, 13, colours.edge)
  ui.text(label, x + 16, y + 1, { size: 10, bold: true, align: 'center', col: colours.col })
}

/** The world pixel at the stage's top left corner. */
export function camera(ui: UI): [number, number] {
  const { map, player } = ui.game!
  return cameraOn(ui, map, player.fx, player.fy)
}

/** The camera that has a tile in its middle, as far as the map's edges let it. */
export function cameraOn(ui: UI, map: TileMap, column: number, row: number): [number, number] {
  const ox = ui.ox()
  const mw = TS * map.w
  const mh = TS * map.h
  const x = TS * column + 16 - W / 2
  const y = TS * row + 16 - HGT / 2
  return [
    Math.round(mw <= ui.vw ? (mw - W) / 2 : clamp(x, ox, mw - W - ox)),
    Math.round(mh <= HGT ? (mh - HGT) / 2 : clamp(y, 0, mh - HGT)),
  ]
}

const view = extend(UI, {
  drawField(c: Context): void {
    if (!this.game?.map) return
    this.drawWorld(c)
    if (!this.screens.length && !this.dlg) this.drawHud(c)
  },

  drawWorld(c: Context): void {
    const game = this.game!
    const { map } = game
    const [cx, cy] = camera(this)
    const shifted = (draw: () => void): void => {
      c.save()
      c.translate(this.left, 0)
      draw()
      c.restore()
    }
    // A train car's windows show the world where the train stands.
    const outside = map.def.car ? expressWorld(game).id : undefined
    shifted(() => drawMap(c, map, cx - this.ox(), cy, this.t, this.vw, HGT, outside))
    drawStanding(this, c, cx, cy)
    for (const p of this.particles) {
      if (!p.field) continue
      c.fillStyle = p.col
      c.fillRect(Math.round(p.x - cx), Math.round(p.y - cy), 3, 3)
    }
    shifted(() => drawFx(c, mapLayer(map), cx - this.ox(), cy, this.t, this.vw, HGT, (cond) => game.cond(cond)))
    drawFinder(this, c, game, cx, cy)
    drawBark(this, c, game, cx, cy)
    drawWeather(this, c, map.def)
  },

  addDecor(depth: DepthEntry[], layer: MapLayer, cx: number, cy: number): void {
    const game = this.game!
    for (const sprite of layer.sprites) {
      const x = TS * sprite.x - cx
      const y = TS * sprite.y - cy
      // What stands below the view may reach up into it.
      const seen = x < this.right && x + TS * sprite.w > this.left && y - 2 * sprite.up < HGT && y + TS * sprite.h > 0
      if (!seen || (sprite.if && !game.cond(sprite.if))) continue
      depth.push({ y: sprite.sort, paint: () => drawDecor(this.ctx, sprite, x, y) })
    }
  },

  addEntities(depth: DepthEntry[], cx: number, cy: number): void {
    const game = this.game!
    for (const ent of game.map.ents) {
      const walker = 'fx' in ent ? ent : undefined
      const ty = walker?.fy ?? ent.y
      const x = Math.round(TS * (walker?.fx ?? ent.x) - cx)
      const y = Math.round(TS * ty - cy)
      // A container covers many tiles, and others walk on it.
      const cargo = ent.kind === 'cargo'
      const reach = cargo ? 10 * TS : 64
      const out = x < this.left - reach || x > this.right + reach || y < -reach || y > HGT + reach
      if (out || !game.visible(ent)) continue
      depth.push({ y: cargo ? ty - 0.9 : ty, paint: () => this.drawEnt(this.ctx, ent, x, y) })
    }
  },

  /** Whoever walks about for the player. */
  playerLook(game: Game): Look | undefined {
    return lookOf(game.kitOf(game.state.party[0]), game)
  },
})

type View = typeof view
declare module '../ui.ts' {
  interface UI extends View {
    /** When the treasure finder beeped last. */
    finderBeep?: number
  }
}
