// The page of the debug menu for the skits of the Glaiklor Path: its form, its list, its notes and its preview.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { GLAIKLOR_CUTS } from '../../../cine/cut-ins/glaiklor/index.ts'
import { lasting } from '../../../core/cache.ts'
import { clamp } from '../../../core/math.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ListItem } from '../../../shell/widgets/lists.ts'
import { PINK } from '../../glaiklor/formulas.ts'
import { debugPlolokShow, openDebugPlolok } from './debug-player.ts'
import { FADE, type GlaiklorShow } from './films.ts'
import { choiceOf, DEBUG_CUTS, DEBUG_PUNCH, type SkitChoice, type SkitMenu, stepSkit } from './skits.ts'
import { mulText, withDecimals } from './view.ts'

/**
 * What the debug menu gets for this page: rows whose value is changed with `step`, and buttons
 * that run `fn`.
 */
interface SkitForm {
  rows: { label: string; value: string; col?: string; step(by: number): void }[]
  acts: { label: string; icon: string; view: true; fn(): void }[]
}

/** The menu's own row for the kind of scene comes first. */
const SKIT_ROW = 1

/**
 * Only the last preview is kept. It holds live films, which are wound to a new place on each draw
 * rather than built again.
 */
let preview: { ui: UI; key: string; films: readonly GlaiklorShow[] } | undefined

/**
 * The width of 1 is only a start: the preview sets the real width before each painting.
 */
const stage = lasting(() => mkCanvas(1, HGT))

const lengthText = (id: string): string => `${withDecimals(GLAIKLOR_CUTS[id].d + FADE, 1)} с`

/**
 * Builds the films anew when the skit, the humour, the width of the view or the UI itself differs
 * from the kept preview, and otherwise hands back the same objects. Without the key, each frame
 * would construct a whole film or chain.
 */
function previewOf(ui: UI, { i, p }: SkitChoice): NonNullable<typeof preview> {
  const key = `${DEBUG_CUTS[i].id}|${p}|${ui.vw}`
  if (preview?.ui === ui && preview.key === key) return preview
  const player = debugPlolokShow(ui, DEBUG_CUTS[i].id, DEBUG_PUNCH[p])
  // A chain carries its films in `list`; a single film is wrapped, so that the loop handles both
  // alike.
  const films = 'list' in player ? player.list : [player]
  preview = { ui, key, films }
  return preview
}

/** The film that is on at this time of the endless loop, wound to its place. */
function loopedAt(films: readonly GlaiklorShow[], time: number): GlaiklorShow | undefined {
  // The lengths leave out the fade-outs, so the loop goes from film to film without them. With
  // films of 3, 4 and 5 seconds, time 29 leaves 29 % 12 = 5; the first film takes 3 of it, and the
  // second is wound to 2.
  let left = time % films.reduce((sum, { def }) => sum + def.d, 0)
  for (const film of films) {
    // The last film takes whatever is left, so a rounding error in the subtractions cannot let the
    // loop run out without a film.
    if (left < film.def.d || film === films.at(-1)) {
      film.seek(left)
      return film
    }
    left -= film.def.d
  }
  // Reached only with an empty list.
  return undefined
}

export function debugPlolokForm(ui: UI, menu: SkitMenu): SkitForm {
  const choice = choiceOf(menu)
  const punch = DEBUG_PUNCH[choice.p]
  // Humour stops at both ends of its table, so the index stays valid however large the step is.
  const stepPunch = (by: number): void => {
    choice.p = clamp(choice.p + by, 0, DEBUG_PUNCH.length - 1)
  }
  return {
    rows: [
      { label: 'Сценка', value: DEBUG_CUTS[choice.i].label(), col: PINK, step: (by) => stepSkit(choice, by) },
      { label: 'Юмор', value: `${punch} · ${mulText(punch)}`, step: stepPunch },
    ],
    acts: [
      { label: 'Смотреть', icon: 'warp', view: true, fn: () => openDebugPlolok(ui, menu, false) },
      { label: 'Все подряд', icon: 'team', view: true, fn: () => openDebugPlolok(ui, menu, true) },
    ],
  }
}

export function debugPlolokCatalog(ui: UI, _c: Context, menu: SkitMenu, x: number, y: number, w: number): void {
  const choice = choiceOf(menu)
  // The single skits show their length with the fade-out added. The chain has no entry of that
  // kind to read, so it shows a word instead.
  const items = DEBUG_CUTS.map(
    ({ id, label }): ListItem => ({
      label: label(),
      col: PINK,
      right: id === 'instant' ? 'цепочка' : lengthText(id),
      rcol: C.dim,
      icon: (c, left, middle) => Gfx.plolokMask(c, id === 'pugrigre' ? 'punch' : 'plolok', left, middle - 9, 18),
      iconW: 22,
    }),
  )
  // A click changes the same choice that the form and the preview read, and moves the menu's focus
  // to the skit row so that the arrow keys go on from there.
  const onClick = (i: number): void => {
    choice.i = i
    menu.row = SKIT_ROW
    ui.sfx('select')
  }
  ui.list(x, y, w, items, choice.i, { rowH: 19, max: 19, size: 11, focus: menu.row === SKIT_ROW, onClick })
}

export function debugPlolokNotes(menu: SkitMenu): [string, string, string] {
  const { i, p } = choiceOf(menu)
  const { id, label } = DEBUG_CUTS[i]
  return [
    `«${label()}» · ${id === 'instant' ? 'цепочка из трёх сценок' : lengthText(id)}`,
    `Юмор ${DEBUG_PUNCH[p]}: урон Мига ${mulText(DEBUG_PUNCH[p])}.`,
    'Сценка не идёт в бой и не меняет сохранение.',
  ]
}

/** The chosen skit in a loop, in the middle of a place of 316 by 168 under (x, y). */
export function debugPlolokPreview(ui: UI, c: Context, menu: SkitMenu, x: number, y: number): void {
  // A wide view is shown at 16:9, a narrow one at 4:3. Either is centred in the 316 by 168 place:
  // the wide one starts 14 from its left edge and 15 below y, the narrow one 46 and 12.
  const [w, h] = ui.wide() ? [288, 162] : [224, 168]
  const left = x + Math.round((316 - w) / 2)
  const top = y + 12 + Math.round((168 - h) / 2)
  c.fillStyle = '#000'
  c.fillRect(left - 1, top - 1, w + 2, h + 2)
  const { films } = previewOf(ui, choiceOf(menu))
  const film = loopedAt(films, ui.t)
  if (film) {
    const canvas = stage()
    // Setting the width also clears the canvas and resets its transform, even when the number is
    // the same. Without it, frames would pile up and the shift below would add to itself.
    canvas.width = ui.vw
    const g = context2d(canvas)
    // Moves the view's left edge to the first column of the canvas.
    g.translate(-ui.left, 0)
    ui.drawInto(g, () => film.paint(g))
    // Smoothing is wanted only for this shrunken picture; save and restore keep it from the rest
    // of the menu.
    c.save()
    c.imageSmoothingEnabled = true
    c.drawImage(canvas, left, top, w, h)
    c.restore()
  }
  ui.frameLine(left - 1, top - 1, w + 2, h + 2, PINK)
}
