// The choice of the hero at the start of a new game.
import { Gfx } from '../../art/gfx.ts'
import { grobraxLook } from '../../art/people/look-of.ts'
import { t } from '../../core/language.ts'
import { C, W } from '../constants.ts'
import { isDirection } from '../keys.ts'
import { shadeStage } from '../stage.ts'
import type { UI } from '../ui.ts'

const HEROES = [
  { ru: 'Дитрон', en: 'Dytron', gender: 'm' },
  { ru: 'Дифин', en: 'Dyfyn', gender: 'f' },
] as const

function drawHeroCard(ui: UI, c: CanvasRenderingContext2D, hero: number, x: number, y: number, lit: boolean): void {
  const { ru, en, gender } = HEROES[hero]
  const back = c.createLinearGradient(0, y, 0, y + 290)
  back.addColorStop(0, lit ? '#31407f' : '#161d44')
  back.addColorStop(1, lit ? '#151b4a' : '#0a0e28')
  c.fillStyle = back
  c.fillRect(x, y, 190, 290)
  ui.frameLine(x, y, 190, 290, lit ? C.brassHi : '#39457c')
  const light = c.createRadialGradient(0, 0, 4, 0, 0, 66)
  light.addColorStop(0, 'rgba(220, 230, 255, 0.6)')
  light.addColorStop(1, 'rgba(220, 230, 255, 0)')
  c.save()
  c.translate(x + 95, y + 226)
  c.scale(1, 0.24)
  c.fillStyle = light
  c.fillRect(-70, -70, 140, 140)
  c.restore()
  Gfx.drawFigure(c, grobraxLook(gender), x + 95, y + 232, 2)
  ui.text(t(ru, en), x + 95, y + 244, { size: 16, bold: true, serif: true, align: 'center', col: lit ? C.gold : C.cream })
  ui.text('Активный сосуд', x + 95, y + 266, { size: 10, align: 'center', col: C.sub })
}

export function openName(ui: UI): void {
  const choose = (i: number): void => {
    const { ru, en, gender } = HEROES[i]
    ui.drop(screen)
    ui.sfx('confirm')
    ui.finishPending({ name: t(ru, en), gender })
  }
  const screen = ui.push({
    name: 'name',
    asks: true,
    draw: (c) => {
      shadeStage(ui, c, 0.55)
      const x = (W - 440) / 2
      ui.win(x, 64, 440, 350, { title: 'Выбор сосуда' })
      HEROES.forEach((_hero, i) => {
        drawHeroCard(ui, c, i, x + 22 + 206 * i, 84, i === screen.sel)
        ui.hit(x + 22 + 206 * i, 84, 190, 290, () => choose(i))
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
