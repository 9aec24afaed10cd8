// The credits that roll over the train at the end of a story.
import { Gfx } from '../../art/gfx.ts'
import { BRAND } from '../../core/brand.ts'
import { extend } from '../../core/extend.ts'
import { C, HGT, W } from '../constants.ts'
import { shadeStage } from '../stage.ts'
import { UI } from '../ui.ts'

/** Pixels a second, and from line to line. */
const CLIMB = 30
const LINE = 26

const creditLines = (): string[] => [
  ...BRAND.credits,
  'Контакт, Слияния и Слухи — команда Zelkor',
  'Тема главного меню — команда Zelkor (MIDI-переложение)',
  'Боевые темы — команда Zelkor (MIDI-переложения)',
  '',
  'Программирование, графика, музыка:',
  BRAND.makers,
  '',
  'Redezudi zezevira: Квайник, Лаблун, Дашас, Веклайт, Хидрескан',
  'Мабреска: Габеску, Вегикс, Трикешал, Брокефас, Вайхо, Тодрем, Квеблик',
  '',
  'Спасибо за игру!',
  '',
  'Следующая остановка — Гретакс Рупагар...',
]

export function openCredits(ui: UI): void {
  ui.mode = 'credits'
  ui.creditsT = 0
  ui.audio.music('express')
}

const credits = extend(UI, {
  drawCredits(c: CanvasRenderingContext2D): void {
    c.save()
    c.translate(this.left, 0)
    Gfx.drawCG(c, 'express', this.vw, HGT, this.t, this.game)
    c.restore()
    shadeStage(this, c, 0.55, '0, 0, 0')
    const lines = creditLines()
    const top = HGT - CLIMB * this.creditsT
    lines.forEach((line, i) => {
      const y = top + LINE * i
      if (!line || y < -LINE || y > HGT) return
      if (i === 0) this.text(line, W / 2, y, { size: 22, bold: true, serif: true, align: 'center', col: C.gold })
      else this.text(line, W / 2, y, { size: 13, align: 'center' })
    })
    this.hit(0, 0, W, HGT, () => this.endCredits())
    if (top + LINE * lines.length < 0) this.endCredits()
  },

  endCredits(): void {
    if (this.mode !== 'credits') return
    this.mode = 'field'
    this.finishPending()
    this.enterField()
  },
})

type TextCredits = typeof credits
declare module '../ui.ts' {
  interface UI extends TextCredits {}
}
