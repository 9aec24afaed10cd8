// The choice of the hero at the start of a new game.
import { type Context, clipped } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { POSES } from '../../art/people/figure/pose.ts'
import { posedFigure } from '../../art/people/figure/posed.ts'
import type { Look } from '../../art/people/look.ts'
import { grobraxLook } from '../../art/people/look-of.ts'
import { isPainted } from '../../art/people/memo.ts'
import { ell, glow, poly, rect, vgrad } from '../../art/shapes.ts'
import { t } from '../../core/language.ts'
import { C, W } from '../constants.ts'
import { isDirection } from '../keys.ts'
import { shadeStage } from '../stage.ts'
import { still } from '../still.ts'
import { drawThing } from '../thing-picture.ts'
import type { UI } from '../ui.ts'
import { ask } from '../widgets/question.ts'

const HEROES = [
  { ru: 'Дитрон', en: 'Dytron', gender: 'm', light: '#ffb45e', dusk: '#4a2440' },
  { ru: 'Дифин', en: 'Dyfyn', gender: 'f', light: '#66e0dc', dusk: '#163c5e' },
] as const

const CARD = { w: 190, h: 290 }
/** The glass in which a vessel waits, and the line on which it stands. */
const GLASS = { x: 24, y: 30, w: 142, h: 204 }
const FLOOR = 226

function paintLid(g: Context): void {
  for (const x of [22, 122]) rect(g, '#59648c', x, 0, 14, 10)
  rect(g, '#59648c', 56, 0, 46, 8)
  poly(g, '#7b88b2', [14, 6, 144, 6, 156, 18, 2, 18])
  rect(g, '#b98f45', 0, 18, 158, 5)
  for (let x = 22; x < 144; x += 28) rect(g, '#3a4268', x, 10, 3, 3)
}

function paintFoot(g: Context): void {
  rect(g, '#b98f45', 2, 0, 154, 4)
  poly(g, '#7b88b2', [0, 4, 158, 4, 150, 14, 8, 14])
  for (let x = 22; x < 144; x += 28) rect(g, '#3a4268', x, 7, 3, 3)
}

/** The vault's wall, and before it a vessel's place behind glass under a lamp of its own. */
function drawPlace(c: Context, x: number, y: number, light: string, dusk: string): void {
  const { w, h } = CARD
  c.save()
  c.translate(x, y)
  vgrad(
    c,
    0,
    h,
    [
      [0, '#1d2450'],
      [0.8, '#121738'],
      [1, '#0a0e28'],
    ],
    0,
    w,
  )
  for (const at of [58, 126, 194]) {
    rect(c, 'rgba(4, 6, 20, 0.7)', 0, at, w, 1)
    rect(c, 'rgba(170, 190, 255, 0.12)', 0, at + 1, w, 1)
  }
  vgrad(
    c,
    GLASS.y,
    GLASS.y + GLASS.h,
    [
      [0, mix(dusk, light, 0.5)],
      [0.45, dusk],
      [1, mix(dusk, '#080a1c', 0.6)],
    ],
    GLASS.x,
    GLASS.w,
  )
  clipped(c, { ...GLASS }, () => {
    const middle = w / 2
    // The ribs of the wall behind stand closer where the glass bends away.
    for (const reach of [0.3, 0.62, 0.86]) {
      for (const side of [-1, 1]) rect(c, 'rgba(6, 8, 26, 0.28)', Math.round(middle + side * reach * 71), GLASS.y, 2, GLASS.h)
    }
    c.globalAlpha = 0.2
    poly(c, light, [middle - 26, GLASS.y, middle + 26, GLASS.y, middle + 66, FLOOR, middle - 66, FLOOR])
    c.globalAlpha = 1
    glow(c, middle, GLASS.y, 84, light, 0.6)
    ell(c, mix(dusk, light, 0.35), middle, FLOOR, 64, 11)
    ell(c, mix(dusk, light, 0.75), middle, FLOOR, 50, 7.5)
  })
  for (const [at, wide, alpha] of [
    [0, 2, 0.5],
    [6, 5, 0.16],
    [GLASS.w - 10, 3, 0.14],
    [GLASS.w - 2, 2, 0.36],
  ]) {
    rect(c, `rgba(232, 244, 255, ${alpha})`, GLASS.x + at, GLASS.y, wide, GLASS.h)
  }
  drawThing(c, 'vessel lid', 16, 8, 158, 23, paintLid)
  drawThing(c, 'vessel foot', 16, 232, 158, 14, paintFoot)
  c.restore()
}

/** Whoever is chosen comes to life. */
function drawVessel(c: Context, look: Look, x: number, y: number, lit: boolean): void {
  const alive = lit && (isPainted(look, 'f2|proud') || paintSoon(() => posedFigure(look, 2, POSES.proud)))
  if (!alive && !isPainted(look, 'f2') && !paintSoon(() => Gfx.figureCanvas(look, 2))) return
  Gfx.drawFigure(c, look, x, y, 2, { pose: alive ? POSES.proud : POSES.stand })
}

function drawHeroCard(ui: UI, c: Context, hero: number, x: number, y: number, lit: boolean): void {
  const { ru, en, gender, light, dusk } = HEROES[hero]
  const { w, h } = CARD
  still(ui, c, `vessel ${gender}`, { bx: x, by: y, bw: w, bh: h }, (g) => drawPlace(g, x, y, light, dusk))
  const look = grobraxLook(gender)
  if (look) drawVessel(c, look, x + w / 2, y + FLOOR + 1, lit)
  if (!lit) rect(c, 'rgba(6, 8, 26, 0.36)', x, y, w, h)
  ui.frameLine(x, y, w, h, lit ? C.brassHi : '#39457c')
  if (lit) ui.frameLine(x + 1, y + 1, w - 2, h - 2, C.brassHi)
  ui.text(t(ru, en), x + w / 2, y + 250, { size: 16, bold: true, serif: true, align: 'center', col: lit ? C.gold : C.cream })
  ui.text('Активный сосуд', x + w / 2, y + 271, { size: 10, align: 'center', col: C.sub })
}

export function openName(ui: UI): void {
  const choose = (i: number): void => {
    const { ru, en, gender } = HEROES[i]
    const name = t(ru, en)
    const begin = (): void => {
      ui.drop(screen)
      ui.sfx('confirm')
      ui.finishPending({ name, gender })
    }
    screen.sel = i
    const text = 'Сосуд выбирают один раз.'
    ask(ui, { name: 'hero', title: name, text, answers: [['Этот сосуд', begin], ['Отмена']] })
  }
  const screen = ui.push({
    name: 'name',
    still: true,
    asks: true,
    draw: (c) => {
      shadeStage(ui, c, 0.55)
      const x = (W - 440) / 2
      ui.win(x, 64, 440, 350, { title: 'Выбор сосуда' })
      HEROES.forEach((_hero, i) => {
        drawHeroCard(ui, c, i, x + 22 + 206 * i, 84, i === screen.sel)
        ui.hit(x + 22 + 206 * i, 84, CARD.w, CARD.h, () => choose(i))
      })
      ui.hints(
        [
          ['←→', 'Выбор'],
          ['Enter', 'Этот сосуд'],
        ],
        W / 2,
        388,
        { align: 'center' },
      )
    },
    key: (key) => {
      if (isDirection(key)) {
        screen.sel = 1 - screen.sel
        ui.sfx('select')
      } else if (key === 'ok') choose(screen.sel)
    },
  })
}
