// Pugrigre has no badge, then he has somebody's, and then he has a sticker for it.
import { Gfx } from '../../../art/gfx.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'
import { gateway } from '../../../draws/spotlight/opening.ts'

Kit.CUTS.pugrigre = {
  brief: 'pose',
  jury: 'stage',
  beats: scene({
    gate: `${Kit.BAR}: 0.1 step, 0.5 deny, 1.0 debuff`,
    steal: `${Kit.BAR}: 0.05 tech, 0.3 glint`,
    stage: `${Kit.BAR}: 0.05 lever, 0.3 cheer, 1.0 swing, 1.3 select`,
    pose: `${Kit.BAR}: 0.6 steam, 1.4 star4`,
  }),
}

Kit.CUT_WHO.pugrigre = { gate: 'Хидрескан', stage: 'Блипефор' }

const { ell, eOut, lerp, rect, rgba, seg, addGlow } = Kit
const { PI } = Math
const RED = '#ff4a4a'
const MINT = '#8affb0'
const BEAM = Kit.RCOL[4]

function gate(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const block = seg(t, 0.35, 0.6)
  gateway(g, 0, RED)
  Kit.guest(S, hero, lerp(-20, 92, eOut(going)), 0.6, { hop: Kit.bounce(t, going) })
  const x = lerp(294, 164, block)
  S.bust('hidreskan', x, 212, 88)
  rect(g, '#d03848', x - 18, 212, 36, 11)
  Kit.lettering(g, 'STAFF', x, 220, 'bold 8px sans-serif', '#ffffff')
  if (block > 0.9) Kit.lettering(g, '✕', 164, 136, `bold 34px ${Kit.SERIF}`, RED)
  Kit.vignette(g, 0.45)
}

/** The badge with its middle at the point; with the face of its owner, who is a student on it. */
function badge(S: Kit.CineStage, x: number, y: number, size: number, owned: boolean, a = 1): void {
  const { g } = S
  g.globalAlpha = a
  Gfx.itemIcon(g, 'badge', Math.round(x - size / 2), Math.round(y - size / 2), size)
  if (owned) Gfx.drawPortrait(g, Kit.lookOf('blipefor', undefined, false), Math.round(x - 4), Math.round(y - 2), 8)
  g.globalAlpha = 1
}

/** He holds it up beside him. */
function lifted(S: Kit.CineStage, hero: Kit.Look, y: number, size: number, owned: boolean, a = 1): void {
  Kit.hand(S.g, 190, y + 16, 0.6, a, true, hero)
  badge(S, 190, y, size, owned, a)
}

function steal(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const burst = seg(t, 0.02, 0.5)
  const lift = seg(t, 0.25, 0.6)
  Kit.wash(g, '#06200f', '#0c3a1c')
  addGlow(g, 160, 120, lerp(60, 200, burst), '#3aff7a', 1 - burst)
  Kit.lighter(g, () => {
    for (let i = 0; i < 16; i++) Kit.ray(g, rgba(MINT, 0.8 * (1 - burst)), 3, 160, 120, (PI * i) / 8, lerp(40, 160, burst))
  })
  Kit.guest(S, hero, 160, 0.68)
  lifted(S, hero, lerp(170, 92, lift), 32, lift > 0.5, lift)
  Kit.flash(g, '#c8ffd8', 0.7 * (1 - t / 0.3))
  Kit.vignette(g, 0.4)
}

function onStage(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const here = seg(t, 0.6, 1)
  const taken = seg(t, 1, 1.3)
  Kit.stageFloor(g, 0.6)
  Kit.beam(g, 160, BEAM, 1, 60)
  // She steps out of the dark behind him.
  const a = lerp(0.2, 1, here) * (1 - seg(t, 1.5, 1.8))
  Kit.guest(S, 'blipefor', lerp(200, 190, here), 0.6, { a, tint: '#08060f', ta: lerp(0.7, 0.28, here) })
  Kit.guest(S, hero, 160, 0.68)
  if (taken === 0) lifted(S, hero, 98, 28, true)
  if (taken > 0 && taken < 1) {
    addGlow(g, 200, 110, 30, RED, 0.8)
    badge(S, lerp(190, 220, taken), lerp(98, 110, taken), 28, true)
  }
  if (taken > 0.6) Kit.catSticker(g, 190, 132, 0.9)
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const { x, y, size } = Kit.POSE
  const sigh = seg(t, 0.55, 1.4)
  Kit.stageFloor(g, 0.5)
  Kit.beam(g, Kit.CX, BEAM, 1, 70)
  S.bust(hero, x, y, size)
  Kit.wink(S, hero, x, y, size, 0.5)
  Kit.hand(g, 236, 214, 1.1, 1, true, hero)
  Kit.catSticker(g, 232, 190, 1.1)
  if (sigh > 0 && sigh < 1)
    ell(g, rgba('#e8f0ff', 0.7 * (1 - sigh)), 150 + 30 * sigh, 212 - 6 * sigh, 4 + 10 * sigh, 3 + 7 * sigh)
  Kit.vignette(g, 0.4)
}

Kit.PAINTERS.pugrigre = { gate, steal, stage: onStage, pose }
Kit.CUT_LINES.pugrigre = {
  gate: 'Пассажир без бейджа. Хидрескан без жалости.',
  steal: 'О, бейдж. В кармане. Чисто случайно.',
  stage: 'Мой бейдж. Моя школа. Мяу, коллега.',
  pose: 'Меня обокрали. Впервые. Чисто нарочно.',
}
Kit.QUOTES.pugrigre = 'Билет сам упал в карман. Чисто случайно. Поезд следом.'
