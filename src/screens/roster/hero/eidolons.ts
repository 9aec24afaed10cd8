// The eidolon section of the character screen: a constellation over the figure, and the panel of the chosen star.
import { type Context, clipped } from '../../../art/canvas.ts'
import { FEET, FIGURE_SCALE } from '../../../art/stage.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import type { EidolonScene } from '../../../cine/pictures/table.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { TRACES } from '../../../core/content/traces.ts'
import { inLang, t } from '../../../core/language.ts'
import { growFlats } from '../../../core/trace-texts.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { traceSource } from '../../../world/growth/material-lines.ts'
import { baseStats } from '../../../world/roster/stats.ts'
import { openEidolonView } from '../../eidolons/screen.ts'
import { useShadowFlow } from '../../growth/traces/notices.ts'
import { STORY_NUM as EIDOLON_NUM } from '../dossiers/info.ts'
import { PAD, panelTitle, rule, TINT } from './panel.ts'
import type { CharScreen } from './record.ts'
import type { HeroView } from './view.ts'

const STARS = 6
const MILESTONES = [
  [0, 'Ч/Б'],
  [1, 'Цвет'],
  [3, 'Декор'],
  [6, 'Жизнь'],
] as const
const DARK_STAR = '#171c48'
const GLOW = 26
/** From the panel's top to the rule under the description, with and without a picture. */
const BLOCK_END = { picture: 204, plain: 300 } as const

export function skipAssembly(ui: UI, s: CharScreen): void {
  Eidolons.skipAsm(s, ui.game!)
  ui.changed()
}

/** On the whole screen, unless it is just coming together. */
export function viewPicture(ui: UI, s: CharScreen): void {
  if (!s.asm) openEidolonView(ui, s.k)
}

/** Only the player's hero opens eidolons by hand, and only the next one. */
function unlockStar(ui: UI, s: CharScreen): void {
  const game = ui.game!
  const shadow = s.k === 'grobrax' && TRACES[game.kitOf(s.k)]?.shadow
  if (shadow && s.star === game.state.roster[s.k].eid) useShadowFlow(ui, shadow)
}

/** Left and right walk the whole arch; up and down keep to one side of it. True when the key was the constellation's. */
export function starsKey(ui: UI, s: CharScreen, key: Key | undefined): boolean {
  if (key === 'ok') unlockStar(ui, s)
  else if (key === 'back') {
    s.starFocus = false
    ui.sfx('cancel')
  } else if (isDirection(key)) {
    const climb = (star: number): number => (star < STARS / 2 ? 1 : -1)
    const to = s.star + { left: -1, right: 1, up: climb(s.star), down: -climb(s.star) }[key]
    if (to >= 0 && to < STARS && (key === 'left' || key === 'right' || climb(to) === climb(s.star))) {
      s.star = to
      ui.sfx('select')
    }
  }
  return key !== undefined
}

/** The hero's picture as the backdrop, with the living figure in it. Tells how many eidolons it shows. */
export function drawPicture(ui: UI, c: Context, s: CharScreen, hero: HeroView): number {
  const { game, key, entry, look } = hero
  if (ui.wide()) {
    // The picture hides the rest of it, and its own edges.
    for (const x of [ui.left, W - 2]) clipped(c, { x, y: 0, w: 2 - ui.left, h: HGT }, () => ui.fullBg(c))
  }
  Eidolons.syncAsm(s, game, key)
  const piece = s.asm?.current('fly') ?? s.asm?.current('snap')
  if (piece) s.star = piece.n - 1
  const { shown, lifeK } = Eidolons.backdrop(ui, c, key, entry.eid, { asm: s.asm, sel: s.star, focus: s.starFocus })
  Eidolons.shade(c, ui)
  Eidolons.figure(c, look, FEET.x, FEET.y, FIGURE_SCALE, ui.t, lifeK, key)
  const aura = Eidolons.sceneOf(Eidolons.keyOf(key, game))?.aura
  if (aura) Eidolons.aura(c, aura, FEET.x, FEET.y, ui.t, lifeK)
  return shown
}

function drawLink(c: Context, from: readonly number[], to: readonly number[], lit: boolean): void {
  c.beginPath()
  c.moveTo(from[0], from[1])
  c.lineTo(to[0], to[1])
  c.strokeStyle = 'rgba(4, 5, 20, 0.5)'
  c.lineWidth = 4
  c.stroke()
  c.setLineDash(lit ? [] : [4, 5])
  c.strokeStyle = lit ? C.brassHi : 'rgba(190, 200, 240, 0.5)'
  c.lineWidth = lit ? 1.5 : 1
  c.stroke()
  c.setLineDash([])
}

function drawStar(ui: UI, c: Context, x: number, y: number, lit: boolean): void {
  if (!lit) return ui.diamond(x, y, 6, DARK_STAR, C.sub)
  const glow = c.createRadialGradient(x, y, 0, x, y, GLOW)
  glow.addColorStop(0, 'rgba(242, 220, 154, 0.6)')
  glow.addColorStop(1, 'rgba(242, 220, 154, 0)')
  c.fillStyle = glow
  c.fillRect(x - GLOW, y - GLOW, 2 * GLOW, 2 * GLOW)
  ui.diamond(x, y, 9, C.gold, C.brassDk)
}

export function drawEidolons(ui: UI, c: Context, s: CharScreen, shown: number): void {
  const points = Eidolons.nodes()
  for (let i = 1; i < STARS; i++) drawLink(c, points[i - 1], points[i], i < shown)
  points.forEach(([x, y], i) => {
    const [lit, selected] = [i < shown, i === s.star]
    drawStar(ui, c, x, y, lit)
    if (selected && s.starFocus) ui.diamond(x, y, 13 + 1.5 * Math.sin(6 * ui.t), 'transparent', C.brassHi)
    else if (selected) ui.diamond(x, y, 13, 'transparent', 'rgba(241, 234, 216, 0.5)')
    c.fillStyle = 'rgba(4, 5, 20, 0.8)'
    c.fillRect(x - 12, y + 17, 24, 14)
    const col = lit ? C.gold : selected ? C.cream : C.sub
    ui.text(EIDOLON_NUM[i], x, y + 19, { size: 11, bold: lit, serif: true, align: 'center', col })
    ui.hit(x - 20, y - 20, 40, 52, () => {
      if (selected && s.starFocus) unlockStar(ui, s)
      s.star = i
      s.starFocus = true
      ui.sfx('select')
    })
  })
}

function flatGift({ kitId, entry }: HeroView, star: number): string {
  const [before, after] = [star, star + 1].map((eid) => baseStats(kitId, entry.lvl, eid))
  const [hp, atk, def] = (['hp', 'atk', 'def'] as const).map((stat) => after[stat] - before[stat])
  return t(
    `Базовые HP, атака и защита +4%: HP +${hp}, атака +${atk}, защита +${def}.`,
    `Base HP, ATK and DEF +4%: HP +${hp}, ATK +${atk}, DEF +${def}.`,
  )
}

function drawGift(ui: UI, { x, y, w, h }: Zone, hero: HeroView, star: number, open: boolean): void {
  const { eid, eidFx } = TRACES[hero.kitId] ?? {}
  if (!eid?.[star]) {
    paragraph(ui, flatGift(hero, star), x, y, w, 99, { size: 11, step: 13, col: open ? C.ok : C.sub })
    return
  }
  const [title, raw] = eid[star]
  let top = eidFx ? y : paragraph(ui, 'Пока: +4% к HP, атаке и защите', x, y, w, 99, { size: 9, step: 11, col: C.sub }) + 2
  const heading = t(`«${title}»`, `"${title}"`)
  top = paragraph(ui, heading, x, top, w, 99, { size: 12, step: 14, bold: true, col: open ? C.cream : C.sub }) + 5
  const text = hero.game.fill(growFlats(raw, hero.entry.lvl))
  const room = (size: number): number => Math.floor((y + h - top) / (size + 2))
  const size = [11, 10].find((tried) => ui.wrap(text, w, tried).length <= room(tried)) ?? 9
  paragraph(ui, text, x, top, w, room(size), { size, step: size + 2, col: !open ? C.dim : eidFx ? C.ok : TINT.light })
}

function drawPictureState(ui: UI, { x, y, w }: Zone, scene: EidolonScene, star: number, shown: number): void {
  const fragment = inLang(scene.frags[star]?.[0] ?? '')
  ui.text(t(`Фрагмент: «${fragment}»`, `Fragment: "${fragment}"`), x, y - 16, {
    size: 10,
    col: TINT.lilac,
    within: w,
    stop: true,
  })
  rule(ui, x, y, w)
  ui.text('Картина', x, y + 6, { size: 12, bold: true, serif: true, col: C.gold })
  ui.text(`Эйдолоны ${shown} / 6`, x + w, y + 8, { size: 9, align: 'right', col: C.sub })
  ui.text(scene.title, x, y + 22, { size: 10, within: w, stop: true })
  const stepX = (step: number): number => Math.round(x + 8 + (step * (w - 22)) / STARS)
  ui.bar(stepX(0), y + 43, stepX(STARS) - stepX(0), 3, shown / STARS, C.brass)
  ui.ctx.fillStyle = C.sub
  for (let step = 0; step <= STARS; step++) ui.ctx.fillRect(stepX(step), y + 41, 1, 7)
  ui.diamond(stepX(star + 1) + 0.5, y + 37, 2.5, C.cream)
  for (const [step, label] of MILESTONES) {
    const reached = shown >= step
    ui.diamond(stepX(step) + 0.5, y + 53, 3, reached ? C.gold : DARK_STAR, reached ? C.brassDk : C.dim)
    ui.text(label, stepX(step), y + 59, { size: 9, align: 'center', col: reached ? C.gold : C.dim })
  }
  ui.text(`${inLang('Сейчас')}: ${inLang(Eidolons.stageName(shown)).toLowerCase()}`, x, y + 74, { size: 10, col: TINT.light })
  const gift = `${inLang(`Эйдолон ${EIDOLON_NUM[star]}`)} ${inLang(Eidolons.stageGift(star))}.`
  paragraph(ui, gift, x, y + 87, w, 2, { size: 10, step: 12, col: star < shown ? C.ok : C.sub })
}

function howToOpen({ game, kitId }: HeroView, star: number, shown: number): string {
  if (star < shown) return 'Эйдолон открыт и уже действует.'
  const missing = star + 1 - shown
  const shadow = TRACES[kitId]?.shadow
  if (!shadow) {
    return t(
      `Дубликатов до открытия: ${missing}. Дубликаты персонажа выпадают в Звёздном прыжке.`,
      `Duplicates to unlock: ${missing}. A character's duplicates come from the Star Warp.`,
    )
  }
  const [{ name }, held] = [ITEMS[shadow], game.state.inv.items[shadow] ?? 0]
  const count = t(`${name} до открытия: ${missing}, в наличии ${held}.`, `${name} to unlock: ${missing}, held ${held}.`)
  if (!held) return `${count} ${inLang('Где взять')}: ${inLang(traceSource(shadow))}`
  return star === shown ? `${count} ${inLang('Enter на звезде открывает его.')}` : count
}

export function panelEidolons(ui: UI, c: Context, s: CharScreen, panel: Zone, hero: HeroView, shown: number): void {
  const [x, y, w] = [panel.x + PAD, panel.y, panel.w - 2 * PAD]
  const { star } = s
  const open = star < shown
  const scene = Eidolons.has(hero.key) ? Eidolons.sceneOf(Eidolons.keyOf(hero.key, hero.game)) : undefined
  panelTitle(ui, panel, 'Эйдолоны')
  ui.text(`${shown} / 6`, x + w, y + 13, { bold: true, align: 'right' })
  c.fillStyle = open ? 'rgba(242, 220, 154, 0.16)' : TINT.stripe
  c.fillRect(x - 4, y + 34, w + 8, 22)
  ui.diamond(x + 6, y + 45, 6, open ? C.gold : DARK_STAR, open ? C.brassDk : C.sub)
  ui.text(`Эйдолон ${EIDOLON_NUM[star]}`, x + 18, y + 39, { bold: true, col: open ? C.gold : C.cream })
  ui.text(open ? t('открыт', 'unlocked') : inLang('закрыт'), x + w, y + 40, {
    size: 10,
    align: 'right',
    col: open ? C.ok : C.dim,
  })

  const end = y + (scene ? BLOCK_END.picture : BLOCK_END.plain)
  drawGift(ui, { x, y: y + 63, w, h: end - y - 63 - (scene ? 18 : 4) }, hero, star, open)
  const noteY = scene ? end + 116 : end + 40
  if (scene) {
    drawPictureState(ui, { x, y: end, w, h: 116 }, scene, star, shown)
    ui.button(x - 4, y + panel.h - 34, w + 8, 24, 'Смотреть картину · V', () => viewPicture(ui, s), { size: 11 })
  }
  rule(ui, x, noteY, w)
  paragraph(ui, howToOpen(hero, star, shown), x, noteY + 7, w, 4, { size: 10, step: 12, col: open ? C.ok : C.sub })
}
