/*
 * Gathers named pictures of the room for viewing: paintings of single pieces and of the whole map,
 * and scenes that run in the live interface. The map paintings create their own game and draw
 * straight to the canvas. The scenes first await `standing`, because only then does `ui.game` hold
 * the game whose builds they overwrite. Both kinds go through `furnish`, so a level of 0, 3 or 5
 * means the same set of builds everywhere.
 */
import type { Context } from '../../../../art/canvas.ts'
import type { Looks, Painting, Scene } from '../../../../look.ts'
import { picture, type Variant } from '../../../../map/decor.ts'
import { drawDecor, drawMap } from '../../../../map/draw.ts'
import { drawFx } from '../../../../map/lights.ts'
import { mapLayer } from '../../../../map/painted-maps.ts'
import { KIT } from '../../../../map/train/kit.ts'
import { mapLayout } from '../../../../world/field/layout.ts'
import { Game } from '../../../../world/game.ts'
import { standing } from '../../../../world/maps/test-standing.ts'
import { ROOM_MAP } from '../rules/map-decor.ts'
import { roomOf } from '../rules/record.ts'
import { ROOM_BUILDS, ROOM_SLOTS, ROOM_TROPHIES, ROOM_ZONES } from '../tables/index.ts'
import { drawFundCounter, drawHex, drawItemThumb, drawWrenchIcon, drawZoneIcon } from './glyphs.ts'
import { drawRoomPreview, drawTrophyArt } from './preview.ts'

/** So many builds in each zone. */
function furnish(game: Game, each: number): Game {
  // The last character of a build's id is read as its number, so with `each` at 3 an id ending in
  // 3 stays and one ending in 4 goes. An id without a final digit gives NaN and drops out.
  roomOf(game.state).built = ROOM_BUILDS.filter(({ id }) => Number(id.at(-1)) <= each).map(({ id }) => id)
  return game
}

/** Some pieces over one another; the last shows the variant. */
function piece(keys: readonly string[], v: Variant): Painting & { label: string } {
  const defs = keys.map((key) => KIT.DECOR[key]!)
  // The first key sets the canvas size and the origin for the whole pile, so the piece at the
  // bottom must come first.
  const { w, h, up: top } = defs[0]
  return {
    label: `${keys.at(-1)?.replace('rm_', '')} ${v ?? ''}`,
    size: [32 * w + 16, 32 * h + 2 * top + 16],
    back: '#7c5438',
    paint(g) {
      // Art is painted at 16 pixels a tile and shown at double size. A 3 × 2 piece with `up` 11
      // gets a canvas of 112 × 102, with its origin at (8, 30).
      for (const { up, draw } of defs) drawDecor(g, { up, cv: picture(16 * w, 16 * h, up, (P) => draw(P, v)) }, 8, 8 + 2 * top)
    },
  }
}

const whole = (each: number): Painting => ({
  size: [38 * 32, 480],
  paint(g, t, w, h) {
    // A new game with a fixed seed for each paint keeps one picture's builds out of the next.
    const game = furnish(new Game({ seed: 1 }), each)
    const map = mapLayout(ROOM_MAP)!
    const layer = mapLayer(map)
    drawMap(g, map, 0, 0, t, w, h, 'queklim')
    // `filter` returns a new array, so sorting it leaves the order of `layer.sprites` alone.
    const shown = layer.sprites.filter((sprite) => game.cond(sprite.if)).sort((a, b) => a.sort - b.sort)
    for (const sprite of shown) drawDecor(g, sprite, 32 * sprite.x, 32 * sprite.y)
    drawFx(g, layer, 0, 0, t, w, h, (cond) => game.cond(cond))
  },
})

function inRoom(x: number, y: number, each: number, step = 'done'): Scene {
  const { show, play } = standing(ROOM_MAP, x, y, 'departed events_note ks_note room_open')
  return {
    play,
    async show(ui) {
      await show(ui)
      furnish(ui.game!, each).state.quests.room_home = step
    },
  }
}

/** Something drawn over the preview of the full room. */
const overPreview = (draw?: (ui: Parameters<Scene['show']>[0], c: Context) => void): Scene => ({
  async show(ui) {
    await standing('express', 10, 9, 'departed events_note ks_note').show(ui)
    furnish(ui.game!, 5)
    // The preview goes on top of the running map, and any key takes it off again.
    ui.push({
      full: true,
      draw(c) {
        drawRoomPreview(ui, c, ROOM_ZONES[3].cam)
        draw?.(ui, c)
      },
      key: () => ui.pop(),
    })
  },
})

export default {
  'home-variants': () =>
    ROOM_SLOTS.flatMap(({ id: slot, items }) =>
      items.map(({ id }) => piece(slot === 'pillow' ? ['rm_bed', 'rm_pillow'] : [`rm_${slot}`], id)),
    ),
  'home-trophies': () => [
    ...ROOM_TROPHIES.map(({ id }) => piece(['rm_stand', 'rm_trophy'], id)),
    ...[null, 'tall'].map((v) => piece(['rm_clutter'], v)),
    ...['rm_shower', 'rm_candy', 'spot'].map((key) => piece([key], null)),
  ],
  'home-plan-empty': whole(0),
  'home-plan-half': whole(3),
  'home-plan-full': whole(5),
  'home-arrival': inRoom(19, 11, 0, 'talk'),
  'home-bedroom': inRoom(8, 7, 5),
  'home-hallway': inRoom(19, 11, 5),
  'home-party': inRoom(25, 8, 5, 'party'),
  'home-preview': overPreview(),
  'home-glyphs': overPreview((ui, c) => {
    c.fillStyle = '#1c2040'
    c.fillRect(0, 0, 640, 480)
    for (const [i, { id }] of ROOM_TROPHIES.entries())
      drawTrophyArt(c, ui.game!, id, 110 + 210 * (i % 3), 60 + 100 * Math.floor(i / 3))
    for (const [i, { icon }] of ROOM_ZONES.entries()) {
      drawHex(c, 30 + 40 * i, 340, 16, '#3a3228', '#a88a48')
      drawZoneIcon(c, icon, 30 + 40 * i, 340, '#ffe8a0')
    }
    drawWrenchIcon(c, 270, 340, '#ffe8a0')
    drawFundCounter(c, ui, 300, 330, 0, true)
    drawFundCounter(c, ui, 470, 330, 12345)
    // Filtering comes before `entries()`, so `i` counts the kept slots without gaps: slots 0, 3
    // and 6 land at x 10, 78 and 146.
    for (const [i, { id, items }] of ROOM_SLOTS.filter((_, n) => n % 3 === 0).entries()) {
      drawItemThumb(c, id, items[1], 10 + 68 * i, 380, 64, 64)
    }
  }),
} satisfies Looks
