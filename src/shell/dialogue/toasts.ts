// Short messages: one at a time, where the screen is emptiest.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { C, HGT, W } from '../constants.ts'
import type { Notice, UI, Zone } from '../ui.ts'

const WIDEST = 390
const NARROW = 250
const LINE = 13
/** On the field they lie at its foot, between the map and the keys. Over a dialogue they stand higher. */
const FIELD = { w: 322, middle: 301, foot: HGT - 8, overDialogue: 116 }

/** Steps between the places that are compared. */
const STEP = { x: 16, y: 4 }
/** What it costs to cover a title or a key hint, something to press, and a screen's details. */
const COST = { sign: 400, hit: 25, detail: 2400 }
/** The stage is looked at this much smaller, and a step in brightness from here on is a detail. */
const SMALLER = 2
const EDGE = 26

let small: Context | undefined

/** How much of a zone is letters, edges and pictures, 0 to 1, as the stage is now. */
function detailsOf(ui: UI, c: Context): (zone: Zone) => number {
  const [w, h] = [Math.floor(ui.vw / SMALLER), HGT / SMALLER]
  small ??= context2d(memoryCanvas(1, 1))
  const g = small
  Object.assign(g.canvas, { width: w, height: h })
  const { a, d, e, f } = c.getTransform()
  g.drawImage(c.canvas, e + a * ui.left, f, a * ui.vw, d * HGT, 0, 0, w, h)
  const { data } = g.getImageData(0, 0, w, h)
  const light = (i: number): number => 0.3 * data[4 * i]! + 0.6 * data[4 * i + 1]! + 0.1 * data[4 * i + 2]!
  // Each cell holds the number of details above it and to its left.
  const sums = new Uint32Array((w + 1) * (h + 1))
  for (let y = 1; y < h; y++) {
    let row = 0
    for (let x = 1; x < w; x++) {
      const i = y * w + x
      const here = light(i)
      if (Math.abs(here - light(i - 1)) > EDGE || Math.abs(here - light(i - w)) > EDGE) row++
      sums[(y + 1) * (w + 1) + x + 1] = sums[y * (w + 1) + x + 1]! + row
    }
  }
  return (zone) => {
    const [left, right] = [zone.x - ui.left, zone.x + zone.w - ui.left].map((x) =>
      Math.max(0, Math.min(w, Math.round(x / SMALLER))),
    )
    const [top, foot] = [zone.y, zone.y + zone.h].map((y) => Math.max(0, Math.min(h, Math.round(y / SMALLER))))
    const at = (x: number, y: number): number => sums[y * (w + 1) + x]!
    const count = at(right!, foot!) - at(left!, foot!) - at(right!, top!) + at(left!, top!)
    return count / Math.max(1, (right! - left!) * (foot! - top!))
  }
}

const covered = (zones: readonly Zone[], { x, y, w, h }: Zone): number => {
  let count = 0
  for (const zone of zones) if (zone.x < x + w && x < zone.x + zone.w && zone.y < y + h && y < zone.y + zone.h) count++
  return count
}

/** The place that hides least, near the middle of the foot where there is a choice. */
function freePlace(ui: UI, c: Context, text: string, foot: number): Zone {
  const details = detailsOf(ui, c)
  const texted = ui.measure(text, 11) + 38
  // Zones as large as the stage are its backdrop.
  const hits = ui.hits.filter((zone) => zone.w * zone.h < 60_000)
  let best: Zone = { x: 0, y: 0, w: 0, h: 0 }
  let least = Number.POSITIVE_INFINITY
  for (const most of [WIDEST, NARROW]) {
    const w = Math.ceil(Math.min(most, texted))
    const h = 12 + LINE * ui.wrap(text, w - 30, 11).length
    const middle = Math.round((W - w) / 2)
    for (let aside = 0; aside <= middle - 6; aside += STEP.x) {
      for (const x of aside ? [middle - aside, middle + aside] : [middle]) {
        for (let y = HGT - 2 - h; y >= 4; y -= STEP.y) {
          const zone = { x, y, w, h }
          const near = 0.07 * Math.abs(y + h - foot) + 0.08 * aside
          if (near >= least) continue
          const cost = near + COST.sign * covered(ui.signs, zone) + COST.hit * covered(hits, zone) + COST.detail * details(zone)
          if (cost < least) [best, least] = [zone, cost]
        }
      }
    }
  }
  return best
}

function placeOf(ui: UI, c: Context, toast: Notice): Zone {
  const over = ui.top()
  if (over && toast.place?.over === over) return toast.place
  const { text } = toast
  let zone: Zone
  if (over) zone = freePlace(ui, c, text, over.toastFoot ?? HGT - 2)
  else {
    const w = Math.ceil(Math.min(FIELD.w, ui.measure(text, 11) + 38))
    const h = 12 + LINE * ui.wrap(text, w - 30, 11).length
    zone = { x: Math.round(FIELD.middle - w / 2), y: ui.dlg ? FIELD.overDialogue : FIELD.foot - h, w, h }
  }
  toast.place = { over, ...zone }
  return zone
}

export function drawToasts(ui: UI, c: Context): void {
  const [toast] = ui.toasts
  if (!toast) return
  const { x, y, w, h } = placeOf(ui, c, toast)
  c.save()
  c.globalAlpha = Math.min(1, 2 * toast.t)
  c.fillStyle = 'rgba(44, 30, 10, 0.94)'
  c.fillRect(x, y, w, h)
  c.fillStyle = C.brass
  c.fillRect(x, y, w, 1)
  c.fillRect(x, y + h - 1, w, 1)
  ui.diamond(x + 12, y + h / 2, 4, C.brassHi, '#1a1206')
  ui.wrap(toast.text, w - 30, 11).forEach((line, i) => {
    ui.text(line, x + w / 2 + 6, y + 6 + LINE * i, { size: 11, align: 'center' })
  })
  c.restore()
}
