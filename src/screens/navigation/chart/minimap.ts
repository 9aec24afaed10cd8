// The small chart in a corner of the field. It points to the tracked mission, and gets out of the hero's way.
import { type Context, clipped } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { poly } from '../../../art/shapes.ts'
import { MISSION_TYPES } from '../../../core/content/missions.ts'
import { wrap } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { HGT } from '../../../shell/constants.ts'
import { minimapCrowded } from '../../../shell/field/hud.ts'
import { kept } from '../../../shell/kept.ts'
import { besidePad } from '../../../shell/touch/overlay.ts'
import { UI, type Zone } from '../../../shell/ui.ts'
import { tapKey } from '../../../shell/widgets/marks.ts'
import type { Tile } from '../../../world/map-def.ts'
import { missionTracked } from '../../../world/missions/missions.ts'
import { consoleToward } from '../../../world/other-worlds/grethax/lanes.ts'
import { navPoints } from '../../../world/travel/points.ts'
import { navFrame, paperRect, playerMark } from './fittings.ts'
import { chartCanvas } from './picture.ts'
import { chartOffset, GOAL_GOLD, iconOf } from './view.ts'

/**
 * `near` and `far` are the distances at which the hero pushes the map away and lets it return;
 * `fade` is in seconds, `slide` in pixels.
 */
const MINIMAP = { w: 116, h: 84, near: 40, far: 88, fade: 0.14, slide: 18 }
/** Pixels a tile. */
const CELL = 4
const ICON = 8
const MARKER_EDGE = '#3a2808'

export interface MinimapDock extends Zone {
  /** The side toward which it slides out. */
  from: -1 | 1
}

interface Marks {
  /** Anchors and passages. */
  icons: (Tile & { icon: string })[]
  /** The tracked mission's target, or the passage or console toward it. */
  target: Tile | undefined
  col: string
}

export interface MinimapState {
  map: string
  /** The dock at which it stands, and the one to which it is moving. */
  side: number
  /**
   * While it differs from `side` the map fades out; the two become equal only at opacity 0.
   */
  want: number
  /** Opacity. */
  a: number
  marks: () => Marks
}

function marksOf(ui: UI): Marks {
  const game = ui.game!
  const points = navPoints(game, game.state.map)
  const tracked = missionTracked(game)
  const quest = tracked && tracked.id !== 'main' ? tracked.id : undefined
  // A point's own quest goes before the quest whose route it is on: with both set, only `quest` is
  // compared. For the main mission, or with nothing tracked, the first goal or route point counts.
  const target = points.find((point) => (quest ? (point.quest ?? point.questRoute) === quest : point.goal || point.route))
  return {
    icons: points.filter(({ kind }) => kind === 'anchor' || kind === 'exit').map((point) => ({ ...point, icon: iconOf(point) })),
    target: target && (consoleToward(game, target) ?? target),
    col: tracked ? MISSION_TYPES[tracked.type].col : GOAL_GOLD,
  }
}

/**
 * A positive margin shrinks the box, a negative one widens it. Icons pass -4, so one whose centre
 * lies up to 4 pixels outside is still drawn and gets cut by the clip.
 */
const inside = (box: Zone, { x, y }: Tile, margin: number): boolean =>
  x > box.x + margin && x < box.x + box.w - margin && y > box.y + margin && y < box.y + box.h - margin

/** A diamond on the target; an arrow at the edge when it lies beyond. */
function drawMarker(ui: UI, c: Context, box: Zone, hero: Tile, target: Tile, col: string): void {
  // The diamond's size swings between 3 and 5.
  if (inside(box, target, 4)) return ui.diamond(target.x, target.y, 4 + Math.sin(5 * ui.t), col, MARKER_EDGE)
  // The arrow is put 80 pixels from the hero toward the target and then clamped to 7 pixels inside
  // the box. With the hero in the middle of 116 by 84 the limits are 51 across and 35 down, so 80
  // reaches an edge in every direction.
  const angle = Math.atan2(target.y - hero.y, target.x - hero.x)
  c.save()
  c.translate(
    clamp(hero.x + 80 * Math.cos(angle), box.x + 7, box.x + box.w - 7),
    clamp(hero.y + 80 * Math.sin(angle), box.y + 7, box.y + box.h - 7),
  )
  c.rotate(angle)
  poly(c, MARKER_EDGE, [6, 0, -4, 5, -4, -5])
  poly(c, col, [4, 0, -3, 3, -3, -3])
  c.restore()
}

function drawMinimap(ui: UI, c: Context): void {
  const { player, state } = ui.game!
  // On the first frame, or after a change of map, the HUD may be drawn before the field has
  // ticked; a step of 0 sets up the state without moving any fade.
  if (ui.minimap?.map !== state.map) updateMinimap(ui, 0)
  const { side, a, marks } = ui.minimap!
  if (!a) return
  // Eases out: at a = 0.5 the opacity is 0.75, and the right dock stands 5 pixels outward (a
  // quarter of 18, rounded).
  const ease = 1 - (1 - a) ** 2
  const box = minimapDocks(ui)[side]
  // The box can be changed in place because minimapDocks builds new ones on each call.
  box.x += Math.round(box.from * (1 - ease) * MINIMAP.slide)
  const chart = chartCanvas(state.map, CELL)
  const left = Math.round(box.x + chartOffset(box.w, chart.width, (player.fx + 0.5) * CELL))
  const top = Math.round(box.y + chartOffset(box.h, chart.height, (player.fy + 0.5) * CELL))
  // From a tile to the middle of that tile on the screen, so the hero, the icons and the target
  // share one scale.
  const centre = (x: number, y: number): Tile => ({ x: left + (x + 0.5) * CELL, y: top + (y + 0.5) * CELL })
  const { icons, target, col } = marks()

  c.save()
  // Multiplied rather than set, so that any fade already in force still counts.
  c.globalAlpha *= ease
  c.imageSmoothingEnabled = false
  // The frame fills its inside as well, so paper and chart have to follow it.
  navFrame(ui, c, box.x, box.y, box.w, box.h)
  paperRect(c, box.x, box.y, box.w, box.h)
  clipped(c, box, () => {
    c.drawImage(chart, left, top)
    for (const { x, y, icon } of icons) {
      const at = centre(x, y)
      if (inside(box, at, -ICON / 2)) Gfx.mapIcon(c, icon, at.x - ICON / 2, at.y - ICON / 2, ICON)
    }
    const hero = centre(player.fx, player.fy)
    playerMark(c, hero.x, hero.y, player.dir, 10, 18)
    if (target) drawMarker(ui, c, box, hero, centre(target.x, target.y), col)
  })
  ui.keycap(box.x + box.w - 12, box.y + box.h - 8, 'M')
  tapKey(ui, 'M', box)
  c.restore()
}

/**
 * Index 0 is the left dock, 1 the right one; `side` and `want` are these indices. The left one
 * moves over for the touch pad, the right one stands 52 pixels higher.
 */
export function minimapDocks(ui: UI): [MinimapDock, MinimapDock] {
  const { w, h } = MINIMAP
  return [
    { x: besidePad(ui, 10), y: HGT - h - 14, w, h, from: -1 },
    { x: ui.right - w - 10, y: HGT - 52 - h - 14, w, h, from: 1 },
  ]
}

export function updateMinimap(ui: UI, dt: number): void {
  const { map } = ui.game!.state
  const [first] = minimapDocks(ui)
  // On a new map the minimap appears at once at the free dock in full strength, with no fade
  // carried over from the last map.
  if (ui.minimap?.map !== map) {
    const side = Number(minimapCrowded(ui, first, MINIMAP.near))
    // A scene may open a door without an event, so the marks are also renewed each second.
    ui.minimap = {
      map,
      side,
      want: side,
      a: 1,
      marks: kept(
        ui,
        () => marksOf(ui),
        () => Math.floor(ui.t),
      ),
    }
  }
  const state = ui.minimap
  // Crowding is measured against the left dock even while the map stands at the right. The larger
  // distance for the way back keeps it from flickering to and fro when the hero stands near the
  // limit.
  state.want = Number(minimapCrowded(ui, first, state.want ? MINIMAP.far : MINIMAP.near))
  // With a fade of 0.14 a step of 0.07 s changes the opacity by half. If the hero steps back in
  // time, the fade simply reverses.
  state.a = clamp(state.a + (state.want === state.side ? dt : -dt) / MINIMAP.fade, 0, 1)
  // The dock changes only while nothing can be seen; the next ticks then fade the map in there.
  if (state.a === 0) state.side = state.want
}

// Runs after the field's own tick, so the distance is taken from where the hero stands now.
wrap(
  UI,
  'fieldTick',
  (previous) =>
    function (dt) {
      previous.call(this, dt)
      if (this.game?.map) updateMinimap(this, dt)
    },
)

// Drawn after the rest of the HUD, and so on top of it.
wrap(
  UI,
  'drawHud',
  (previous) =>
    function (c) {
      previous.call(this, c)
      drawMinimap(this, c)
    },
)

declare module '../../../shell/ui.ts' {
  interface UI {
    minimap?: MinimapState
  }
}
