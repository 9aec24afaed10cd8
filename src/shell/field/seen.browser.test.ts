// Wherever somebody can stand, they are seen.
import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { context2d, mkCanvas, TS } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { mapLayer } from '../../map/painted-maps.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { Game } from '../../world/game.ts'
import { MAPS } from '../../world/tables.ts'
import { useUi } from '../test-ui.ts'
import { drawStanding } from './view.ts'

/** Head and shoulders of a sprite. */
const BUST = { w: 32, h: 24, up: 14 }
/** So much of them has to stand out, by so much of a colour. */
const ENOUGH = 0.3
const DIFFERENCE = 40

const it = useUi()

/** A number for every picture, so that two places behind the same thing are known as one. */
const numbers = new Map<unknown, number>()
const numberOf = (thing: unknown): number => numbers.get(thing) ?? numbers.set(thing, numbers.size).size

test('the player is seen behind all that stands on any map', () => {
  const { ui } = it
  const game = new Game({ seed: 1 })
  ui.game = game
  ui.mode = 'field'
  const look = ui.playerLook(game)!
  const { data: figure } = context2d(Gfx.spriteCanvas(look, 'down', 0)).getImageData(0, 0, BUST.w, BUST.h)
  const ctx = mkCanvas(BUST.w, BUST.h).getContext('2d', { willReadFrequently: true })!
  const shown = vi.spyOn(ui, 'playerLook')

  /** What is drawn after somebody on this tile, and where it stands from there. */
  const before = (x: number, y: number): string => {
    const sprites = mapLayer(game.map).sprites.filter(
      (s) => s.sort > y && s.x < x + 1 && s.x + s.w > x && s.y - s.up / 16 < y + 0.5 && (!s.if || game.cond(s.if)),
    )
    const ents = game.map.ents.filter((e) => e.y > y && e.y < y + 4 && Math.abs(e.x - x) < 3 && game.visible(e))
    return [
      ...sprites.map((s) => `${numberOf(s.cv)} ${s.x - x} ${s.y - y}`),
      ...ents.map((e) => `${e.kind} ${'def' in e && 'obj' in e.def ? e.def.obj : ''} ${e.x - x} ${e.y - y}`),
    ].join()
  }
  const bust = (x: number, y: number, seen: boolean): Uint8ClampedArray => {
    shown.mockReturnValue(seen ? look : undefined)
    ctx.fillStyle = '#808080'
    ctx.fillRect(0, 0, BUST.w, BUST.h)
    ui.drawInto(ctx, () => drawStanding(ui, ctx, TS * x, TS * y - BUST.up))
    return ctx.getImageData(0, 0, BUST.w, BUST.h).data
  }

  const hidden: string[] = []
  const known = new Set([''])
  for (const id of Object.keys(MAPS)) {
    game.loadMap(id, null, { silent: true })
    for (let y = 0; y < game.map.h; y++) {
      for (let x = 0; x < game.map.w; x++) {
        const things = game.blocked(x, y) ? '' : before(x, y)
        if (known.has(things)) continue
        known.add(things)
        placePlayer(game, x, y)
        const [there, gone] = [bust(x, y, true), bust(x, y, false)]
        let [all, out] = [0, 0]
        for (let i = 0; i < figure.length; i += 4) {
          if (figure[i + 3] < 128) continue
          all++
          if ([0, 1, 2].reduce((sum, k) => sum + Math.abs(there[i + k] - gone[i + k]), 0) > DIFFERENCE) out++
        }
        if (out < ENOUGH * all) hidden.push(`${id} ${x},${y}`)
      }
    }
  }
  expect(hidden).toEqual([])
}, 120_000)
