// What the spotlight's film writes over its pictures.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { C, W } from '../../art/stage.ts'
import { eOut, hgrad, rect, seg, WIDE_SHIFT } from '../../cine/kit.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { PATHS } from '../../core/elements.ts'
import { inLang, t } from '../../core/language.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { beatAt, total } from '../film/beats.ts'
import { fullName, newTag, spoken } from '../film/captions.ts'
import { enterHint, faded, pathOf, positionPlate, resultTag, revealHint, skipButton } from '../film/overlays.ts'
import * as WarpIntro from '../intros/warp-intro.ts'
import { CUT_LINES, CUT_WHO, CUTS, QUOTES } from './cuts.ts'
import { HER, heroine, RCOL } from './kit.ts'
import { PHOTO, PORTRAIT, placesOf } from './rack.ts'
import { SNAP, turnOf, WALK } from './reveal.ts'
import type { SpotlightShow } from './show.ts'

const PINK = '#ffb0d0'

export function overOpening(film: SpotlightShow, c: Context): void {
  skipButton(film, c)
  enterHint(film, 'Пропустить ролик')
}

function juryCard({ ui }: SpotlightShow, c: Context, { kind, id }: WarpResult, a: number): void {
  if (kind !== 'char' || heroine(id)) return
  faded(c, a, () => {
    const text = t(`Косплей: ${CHARS[id].name} · сходство 100%`, `Cosplay: ${inLang(CHARS[id].name)} · likeness 100%`)
    const w = Math.ceil(ui.measure(text, 11, true)) + 28
    c.translate(ui.right - 24 - w / 2, 300)
    c.rotate(-0.05)
    const [x, y] = [-w / 2, -17]
    const ink = { bold: true, align: 'center' as const, shadow: false }
    rect(c, '#3a1a2a', x - 2, y - 2, w + 4, 38)
    rect(c, '#fff6e0', x, y, w, 34)
    rect(c, '#d03848', x, y, w, 12)
    ui.text('ЖЮРИ ТРОМИТО', 0, y + 2, { ...ink, size: 8, col: '#ffffff' })
    ui.text(text, 0, y + 16, { ...ink, size: 11, col: '#2a1420' })
  })
}

/** The name, the stars and the Path slide in from the left. */
function namePlate({ ui, ink }: SpotlightShow, c: Context, result: WarpResult, a: number): void {
  faded(c, a, () => {
    const { kind, id, rar, res } = result
    const x = ui.left + 30 - Math.round(50 * (1 - eOut(a)))
    const y = 392
    hgrad(c, x - 30, x + 380, y - 8, y + 48, [
      [0, `rgba(${ink.shade}, 0.88)`],
      [0.7, `rgba(${ink.shade}, 0.5)`],
      [1, `rgba(${ink.shade}, 0)`],
    ])
    rect(c, kind === 'char' && heroine(id) ? HER[id] : RCOL[rar], x - 10, y, 4, 38)
    const name = fullName(result)
    const size = ui.measure(name, 20, true, true) > 280 ? 15 : 20
    ui.text(name, x, y + (size === 20 ? 0 : 4), { size, bold: true, serif: true, col: '#ffffff' })
    if (kind === 'char' && res === 'new') newTag(ui, c, Math.round(x + 10 + ui.measure(name, size, true, true)), y + 5, 38, PINK)
    const path = kind === 'char' ? pathOf(result) : undefined
    const sort = path ? inLang(PATHS[path].name) : inLang('Световой конус')
    const line = `${'★'.repeat(rar)} · ${sort}`
    ui.text(line, x, y + 26, { size: 11, col: RCOL[rar] })
    if (path) Gfx.pathIcon(c, path, Math.round(x + 6 + ui.measure(line, 11)), y + 24, 14, RCOL[rar])
  })
}

/** Under the jury's card and over the name. */
const TAG_Y = 326

/** A beat's line, with who says it. */
function caption({ ui, ink }: SpotlightShow, c: Context, text: string, a: number, speaker: string): void {
  if (!text) return
  faded(c, a, () => {
    const line = t(`«${text}»`, `“${inLang(text)}”`)
    const said = speaker ? `${inLang(speaker)}: ${line}` : line
    const w = Math.min(600, Math.ceil(ui.measure(said, 13, true)) + 34)
    rect(c, `rgba(${ink.shade}, 0.8)`, Math.round((W - w) / 2), 410, w, 26)
    ui.text(said, W / 2, 415, { size: 13, bold: true, align: 'center', col: '#ffe4f0' })
  })
}

export function overReveal(film: SpotlightShow, c: Context): void {
  const { rt, hop, game, ui } = film
  const result = film.item()
  const { kind, id } = result
  const time = rt - hop
  const length = film.length(result)
  const beats = turnOf(result)
  if (time >= 0) {
    if (beats) {
      const end = total(beats)
      if (time < end) {
        const { name, t, d } = beatAt(beats, time)
        const shown = seg(t, 0.15, 0.4) * (1 - seg(t, d - 0.25, d))
        caption(film, c, CUT_LINES[id]?.[name] ?? '', shown, heroine(id) ? '' : (CUT_WHO[id]?.[name] ?? CHARS[id].name))
        if (name === CUTS[id].jury) juryCard(film, c, result, seg(t, 0.2, 0.5))
      }
      namePlate(film, c, result, seg(time, end, end + 0.4))
      spoken(film, c, QUOTES[id] ?? '', seg(time, end + 0.2, end + 0.5), '', 436)
    } else if (kind === 'char') {
      const since = time - WALK
      namePlate(film, c, result, seg(since, SNAP, SNAP + 0.4))
      juryCard(film, c, result, seg(since, 0.45, 0.75))
      spoken(film, c, QUOTES[id] ?? WarpIntro.line(id, game), seg(since, 0.6, 0.9), '', 436)
    } else namePlate(film, c, result, seg(time, 0.6, 0.9))
    resultTag(ui, c, result, seg(time, length - 0.4, length - 0.1), undefined, TAG_Y)
  }
  positionPlate(film)
  skipButton(film, c)
  enterHint(film, revealHint(film))
}

export function overRack(film: SpotlightShow): void {
  const { ui, res, sel } = film
  const { left } = ui
  ui.text('ФОТОСТЕНА', left + 18, 8, { size: 22, bold: true, serif: true, col: PINK })
  ui.text('Номер 302', left + 20, 36, { size: 10, col: '#8ab0a8' })
  const onScreen = (x: number): number => left + 2 * (x + (ui.wide() ? WIDE_SHIFT : 0))
  for (const [i, { x, y }] of placesOf(res.length).entries()) {
    ui.hit(onScreen(x), 2 * y, 2 * PHOTO.w, 2 * PHOTO.h, () => film.choose(i))
  }
  const { kind, rar } = res[sel]
  const x = onScreen(PORTRAIT.x)
  const centred = { align: 'center' as const }
  const name = fullName(res[sel])
  const rows = ui.wrap(kind === 'char' ? name : t(`«${name}»`, `“${inLang(name)}”`), 150, 12)
  for (const [i, row] of rows.entries()) ui.text(row, x, 236 + 15 * i, { ...centred, bold: true, col: RCOL[rar] })
  ui.text('★'.repeat(rar), x, 268, { ...centred, col: RCOL[rar] })
  const count = (n: number): number => res.filter((result) => result.rar === n).length
  ui.text(`5★: ${count(5)} · 4★: ${count(4)}`, x, 288, { ...centred, size: 11, col: C.sub })
  ui.hints(
    [
      ['←↑↓→', 'Снимок'],
      ['Enter', 'Готово'],
    ],
    W / 2,
    458,
    { align: 'center' },
  )
}
