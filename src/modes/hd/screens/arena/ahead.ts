// First paintings, one a frame, so that none of them stalls the game: the map behind a curtain, then whoever may come.
import { context2d, mkCanvas, TS } from '../../../../art/canvas.ts'
import { foeId } from '../../../../art/foes/table.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { type Glass, TILE_U } from '../../../../map/layer.ts'
import { mapLayer } from '../../../../map/layers.ts'
import { drawFx } from '../../../../map/lights.ts'
import { drawWindows } from '../../../../map/windows.ts'
import type { Game } from '../../../../world/game.ts'
import type { Arena } from '../../arena/arena.ts'
import { THREATS } from '../../tables/threats.ts'

export type Chore = () => void

/** Tiles that are painted at once. */
const ROWS = 4
/** The sky outside is painted in so many parts of a row. */
const PARTS = 4
const DIRS = ['down', 'up', 'left', 'right'] as const

/** Layers that are painted whole. */
const painted = new WeakSet<object>()

/** Whether a pane lies in an area of tiles. */
const touches = (pane: Glass, x: number, y: number, w: number, h: number): boolean =>
  pane.x < (x + w) * TILE_U && pane.x + pane.w > x * TILE_U && pane.y < (y + h) * TILE_U && pane.y + pane.h > y * TILE_U

/** All that stands still, as far as it was not painted in an earlier game. */
export function mapChores({ M }: Arena, game: Game): Chore[] {
  const layer = mapLayer(M)
  if (painted.has(layer)) return []
  const chores: Chore[] = []
  const aside = context2d(mkCanvas(1, 1))
  for (let y = 0; y < M.h; y += ROWS) {
    const [top, height] = [y * TS, ROWS * TS]
    chores.push(
      () => layer.finish?.([0, y * TILE_U, M.w * TILE_U, (y + ROWS) * TILE_U]),
      () => drawFx(aside, layer, 0, top, 0, M.w * TS, height),
    )
    // What lies outside the windows.
    const part = M.w / PARTS
    for (let x = 0; x < M.w; x += part) {
      const seen = layer.glass.some((pane) => touches(pane, x, y, part, ROWS))
      if (seen) chores.push(() => drawWindows(aside, layer, M, x * TS, top, 0, part * TS, height))
    }
  }
  chores.push(
    () => {
      for (const sprite of layer.sprites) void sprite.cv
    },
    () => void Gfx.spriteCanvas(lookOf('hidreskan', game), 'down', 0),
    () => painted.add(layer),
  )
  return chores
}

/** The heroes' steps, then the foes of both threats. */
export function peopleChores({ heroes, threats }: Arena, game: Game, own: number): Chore[] {
  const steps = heroes.flatMap((hero, seat) => {
    const look = lookOf(hero.key, seat === own ? game : undefined)
    return DIRS.map((dir) => () => {
      for (const frame of [0, 1, 2, 3]) Gfx.spriteCanvas(look, dir, frame)
    })
  })
  const foe = (id: string, size: number): Chore[] => {
    const art = foeId(ENEMIES[id])
    return [0, 1].map((frame) => () => void Gfx.foeCanvas(art, size / 2, frame))
  }
  const foes = threats.flatMap((threat) => {
    const { normals, ranged, elites, small, big } = THREATS[threat]
    return [
      ...[...new Set([...normals, ...ranged])].flatMap((id) => foe(id, 48)),
      ...elites.flatMap((id) => foe(id, 64)),
      ...[...new Set([small, big])].flatMap((id) => foe(id, 96)),
    ]
  })
  return [...steps, ...foes]
}
