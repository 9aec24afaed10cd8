// What all the films of draws write over their pictures.
import type { Context } from '../../art/canvas.ts'
import type { Rgb } from '../../art/raster/r3.ts'
import { C, HGT, W } from '../../art/stage.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { PathId } from '../../core/elements.ts'
import { t } from '../../core/language.ts'
import type { UI } from '../../shell/ui.ts'
import { type ColouredLine, drawResultTag, glowOf } from '../../shell/widgets/results.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { DrawFilm } from './draw-show.ts'

export const pathOf = ({ kind, id }: WarpResult): PathId | undefined =>
  (kind === 'char' ? CHARS[id]?.path : CONES[id]?.path) ?? undefined

/** The visible screen under one colour. */
export function flash(ui: UI, c: Context, col: Rgb, a: number): void {
  if (a <= 0) return
  c.fillStyle = `rgba(${col.map(Math.round).join(', ')}, ${Math.min(1, a).toFixed(3)})`
  c.fillRect(ui.left, 0, ui.vw, HGT)
}

/** Runs `paint` at an opacity; not at all when nothing would show. */
export function faded(c: Context, a: number, paint: () => void): void {
  if (a <= 0) return
  c.save()
  c.globalAlpha *= Math.min(1, a)
  paint()
  c.restore()
}

export function skipButton(film: DrawFilm, c: Context): void {
  const { ui, res, phase, ink } = film
  const label = res.length > 1 ? 'К итогам' : phase === 'cine' ? 'Пропустить' : 'Закрыть'
  const w = Math.ceil(ui.measure(label, 10)) + 44
  const x = ui.right - 10 - w
  c.fillStyle = `rgba(${ink.shade}, 0.6)`
  c.fillRect(x, 10, w, 20)
  ui.frameLine(x, 10, w, 20, ink.edge)
  ui.text(label, x + 12 + ui.keycap(x + 6, 14, 'Esc'), 15, { size: 10 })
  ui.hit(x, 10, w, 20, () => film.skip())
}

/** The Enter key and what it does, at the left of the screen's foot or, on the row `centred`, in its middle. */
export function enterHint(film: DrawFilm, caption: string, centred?: number): void {
  const { ui } = film
  const { hint: col, pale, shade } = film.ink
  if (centred) return void ui.hints([['Enter', caption]], W / 2, centred, { align: 'center', col })
  const w = ui.keycapWidth('Enter') + ui.measure(caption, 10) + 10
  if (pale) {
    ui.ctx.fillStyle = `rgba(${shade}, 0.6)`
    ui.ctx.fillRect(ui.left + 9, 457, w, 19)
  }
  if (film.phase === 'cine') ui.hit(ui.left + 9, 457, w, 19, () => film.enter())
  ui.hints([['Enter', caption]], ui.left + 12, 460, { col })
}

/** What Enter does in a reveal. */
export const revealHint = (film: DrawFilm): string =>
  film.rt < film.intro() ? 'Показать' : film.res.length > 1 ? 'Далее' : 'Готово'

/** Which of how many is on the screen. */
export function positionPlate({ ui, res, cur }: DrawFilm): void {
  if (res.length > 1) ui.plate(ui.left + 12, 10, `${cur + 1} / ${res.length}`)
}

const JOINED: readonly ColouredLine[] = [
  ['Новый персонаж!', C.ok],
  ['присоединился к экипажу', C.cream],
]

export function resultTag(ui: UI, c: Context, result: WarpResult, a: number, newcomer = JOINED, y = HGT - 104): void {
  faded(c, a, () => drawResultTag(ui, ui.right - 196, y, result, newcomer))
}

/** The small tag of a hero on a rack, with its upper right corner at the point. */
export function outcomeTag(ui: UI, c: Context, { res }: WarpResult, x: number, y: number): void {
  const label = { new: 'НОВЫЙ', eid: 'Эйдолон +1', max: 'Эйдолоны VI', none: '+3000 кр.' }[res ?? 'none']
  const fresh = res === 'new'
  const w = Math.ceil(ui.measure(label, 9, true)) + 10
  c.fillStyle = fresh ? '#ffcc50' : '#16225a'
  c.fillRect(x - w, y, w, 14)
  ui.text(label, x - w / 2, y + 2, { size: 9, bold: true, align: 'center', col: fresh ? '#2a1a04' : C.cream, shadow: false })
}

/** All that the draw brought, in one line. */
export function summary(res: readonly WarpResult[]): string {
  const earned = { starlight: 0, embers: 0 }
  for (const result of res) {
    const glow = glowOf(result)
    if (glow) earned[glow.cur] += glow.n
  }
  const fresh = res.filter((result) => result.kind === 'char' && result.res === 'new').length
  const more = (label: string, n: number): string => (n ? label + n : '')
  return (
    t('4★ и выше: ', '4★ and above: ') +
    res.filter(({ rar }) => rar >= 4).length +
    more(t(' · новых персонажей: ', ' · new characters: '), fresh) +
    more(t(' · звёздный свет +', ' · starlight +'), earned.starlight) +
    more(t(' · пепел +', ' · embers +'), earned.embers)
  )
}
