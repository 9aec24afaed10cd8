// The question whether to begin the squad exchange before the story gets there.
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { HGT, W } from '../../shell/constants.ts'
import { shadeStage } from '../../shell/stage.ts'
import { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { MIVVEL } from '../../world/regions/baitre/tables.ts'

const BOX = { x: W / 2 - 230, y: 132, w: 460, h: 210 }

const paragraphs = (): string[] => [
  'История «Обмен отрядами» откроется сейчас, без главы «Квеклим-VI». Она не раскрывает сюжет Квеклим-VI.',
  t(
    `В Греврар герои ниже ${MIVVEL.FLOOR} уровня сражаются как ${MIVVEL.FLOOR}-й уровень. Опыт начисляется по настоящему уровню.`,
    `On Grevrar, heroes below level ${MIVVEL.FLOOR} fight as if they were level ${MIVVEL.FLOOR}. They gain EXP by their real level.`,
  ),
  'Главу «Квеклим-VI» можно продолжить в любой момент.',
]

const early = extend(UI, {
  openEarlyExchange(): void {
    const choose = (button: number): void => {
      this.drop(screen)
      if (button === 0 && this.game?.exchangeStartEarly()) {
        this.sfx('levelup')
        this.toast('Хидрескан прислал сообщение.')
      } else this.sfx('cancel')
    }
    const screen = this.push({
      name: 'exchange early',
      toastFoot: 478,
      still: true,
      draw: (c) => {
        const { x, y, w, h } = BOX
        shadeStage(this, c, 0.55, '2, 3, 12')
        this.hit(this.left, 0, this.vw, HGT, () => {})
        this.win(x, y, w, h, { title: 'Ранний доступ', alpha: 1 })
        let top = y + 30
        for (const text of paragraphs()) top = paragraph(this, text, x + 20, top, 420, 99, { size: 11, step: 15 }) + 4
        this.button(x + 50, y + h - 44, 160, 28, 'Открыть', () => choose(0), { bold: true, active: screen.sel === 0 })
        this.button(x + w - 210, y + h - 44, 160, 28, 'Не сейчас', () => choose(1), { active: screen.sel === 1 })
      },
      key: (key) => {
        if (key === 'back') this.pop()
        else if (key === 'ok') choose(screen.sel)
        else if (key === 'left' || key === 'right') {
          screen.sel = 1 - screen.sel
          this.sfx('select')
        }
      },
    })
  },
})

type Early = typeof early
declare module '../../shell/ui.ts' {
  interface UI extends Early {}
}
