// The room behind a profile card: a small curtained stage in front of wine-red wallpaper.
import { type Context, context2d, mkCanvas } from '../../art/canvas.ts'
import { rect, vgrad } from '../../art/shapes.ts'
import { HGT } from '../../shell/constants.ts'

/**
 * The patterned wallpaper ends at this height and the wood panelling begins. STAGE's foot, 40 +
 * 346 = 386, stays 14 pixels above it.
 */
const DADO_Y = 400
const STAGE = { y: 40, w: 216, h: 346 }
const FOLDS = 9

/** Fills the wall with a small picture, again and again. */
function paper(g: Context, width: number, w: number, h: number, paint: (tile: Context) => void): void {
  // The pattern repeats edge to edge, so whatever crosses the border of the tile is cut off and
  // needs its other half painted at the opposite border.
  const canvas = mkCanvas(w, h)
  paint(context2d(canvas))
  g.fillStyle = g.createPattern(canvas, 'repeat')!
  g.fillRect(0, 0, width, DADO_Y)
}

function wall(g: Context, width: number): void {
  rect(g, '#4a1420', 0, 0, width, HGT)
  paper(g, width, 4, 4, (tile) => {
    rect(tile, '#3a0e18', 0, 0, 1, 1)
    rect(tile, '#3a0e18', 2, 2, 1, 1)
  })
  // Every other row of crosses is shifted by half a step.
  paper(g, width, 32, 64, (tile) => {
    // The crosses at x 0 and x 32 are two halves of one: the first shows only its right half in
    // the tile, the second only its left, and they meet where the tiles join.
    for (const [x, y] of [
      [16, 16],
      [0, 48],
      [32, 48],
    ]) {
      rect(tile, 'rgba(216, 176, 96, 0.1)', x - 1, y - 3, 2, 6)
      rect(tile, 'rgba(216, 176, 96, 0.1)', x - 3, y - 1, 6, 2)
    }
  })
}

function dado(g: Context, width: number): void {
  vgrad(
    g,
    DADO_Y,
    HGT,
    [
      [0, '#5a3418'],
      [1, '#2a1608'],
    ],
    0,
    width,
  )
  rect(g, '#c09a50', 0, DADO_Y - 2, width, 2)
  rect(g, '#1a0c04', 0, DADO_Y, width, 1)
  for (let x = 0; x < width; x += 64) {
    rect(g, 'rgba(0, 0, 0, 0.35)', x, 410, 1, 60)
    rect(g, 'rgba(255, 220, 160, 0.12)', x + 1, 410, 1, 60)
  }
}

function lightCone(g: Context, x: number): void {
  // The gradient runs in canvas coordinates, over the same 56 to 386 as the shape. The cone is 60
  // wide above and 192 below, both centred on x + 108, the middle of the stage.
  const light = g.createLinearGradient(0, 56, 0, 386)
  light.addColorStop(0, 'rgba(255, 226, 160, 0.32)')
  light.addColorStop(1, 'rgba(255, 226, 160, 0.04)')
  g.fillStyle = light
  g.beginPath()
  g.moveTo(x + 78, 56)
  g.lineTo(x + 138, 56)
  g.lineTo(x + 204, 386)
  g.lineTo(x + 12, 386)
  g.fill()
}

function curtains(g: Context, x: number): void {
  for (let fold = 0; fold < FOLDS; fold++) {
    // Each fold lies inside the one before: fold 0 covers 0 to 34, fold 1 covers 3 to 33, fold 8
    // covers 24 to 26. The widest must come first, or it would hide the others.
    const w = Math.max(2, 34 - 4 * fold)
    const col = fold % 2 ? '#8a1c24' : '#6a1018'
    rect(g, col, x + 3 * fold, STAGE.y, w, STAGE.h)
    rect(g, col, x + STAGE.w - 3 * fold - w, STAGE.y, w, STAGE.h)
  }
}

function valance(g: Context, x: number): void {
  rect(g, '#7a1820', x - 4, 36, 224, 26)
  for (let pleat = x - 4; pleat < x + 220; pleat += 14) rect(g, '#560e16', pleat, 36, 3, 26)
  rect(g, '#d8b060', x - 4, 62, 224, 2)
  for (let tassel = x - 2; tassel < x + 218; tassel += 6) rect(g, '#a07c38', tassel, 64, 3, 5)
}

function lamps(g: Context, x: number): void {
  for (const lamp of [x + 6, x + 210]) {
    rect(g, 'rgba(255, 232, 168, 0.22)', lamp - 7, 78, 16, 15)
    rect(g, '#b08a44', lamp, 70, 2, 12)
    rect(g, '#ffe8a8', lamp - 3, 82, 8, 7)
  }
}

function boards(g: Context, x: number): void {
  // The black reaches one pixel past the boards on every side and remains as their outline, so it
  // has to be painted before them.
  rect(g, '#000', x - 10, 385, 236, 30)
  vgrad(
    g,
    386,
    414,
    [
      [0, '#8a5a2a'],
      [1, '#4a2a10'],
    ],
    x - 9,
    234,
  )
  rect(g, 'rgba(255, 230, 180, 0.4)', x - 9, 386, 234, 1)
  rect(g, '#d8b060', x - 9, 398, 234, 1)
}

/** The stage begins at `stageX`. */
export function paintRoom(g: Context, width: number, stageX: number): void {
  // Painted from back to front: the panelling covers the lower wall, the curtains cover the sides
  // of the light, and the valance covers the curtain tops.
  wall(g, width)
  dado(g, width)
  rect(g, '#100a24', stageX, STAGE.y, STAGE.w, STAGE.h)
  lightCone(g, stageX)
  curtains(g, stageX)
  valance(g, stageX)
  lamps(g, stageX)
  boards(g, stageX)
}
