// Before the first fight of a run the player is offered a higher speed.
import { extend, wrap } from '../../../../core/extend.ts'
import { W } from '../../../../shell/constants.ts'
import { storeOptions } from '../../../../shell/options.ts'
import { UI } from '../../../../shell/ui.ts'
import { yesNo } from '../../../../world/saves/checks.ts'
import { savedFields } from '../../run/stored.ts'

const FAST = 3
const BOX = { x: (W - 340) / 2, y: 166, w: 340, h: 132 }
const ANSWERS = ['Включить ×3', 'Оставить']

savedFields('record', { speedAsked: yesNo })

const start = extend(UI, {
  /** Offers the highest speed, once for each save, and goes on. */
  yurmSpeedOffer(then: () => void): void {
    const record = this.game?.yurm()
    if (!record || record.speedAsked || this.options.battleSpeed >= FAST) return then()
    record.speedAsked = true
    const answer = (at: number): void => {
      this.drop(offer)
      if (at === 0) {
        this.options.battleSpeed = FAST
        storeOptions(this.options)
      }
      this.sfx(at === 0 ? 'confirm' : 'select')
      then()
    }
    const offer = this.push({
      name: 'speed offer',
      yurm: true as const,
      draw: () => {
        const middle = { align: 'center' } as const
        this.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Скорость боя' })
        this.text('Бои режима идут сами. Включить скорость ×3?', W / 2, BOX.y + 28, middle)
        this.text('Её можно поменять кнопкой в бою.', W / 2, BOX.y + 48, { ...middle, size: 11, col: '#a8b4dc' })
        ANSWERS.forEach((label, i) => {
          this.button(BOX.x + 20 + 154 * i, BOX.y + 84, 146, 28, label, () => answer(i), { active: i === offer.sel })
        })
      },
      key: (key) => {
        if (key === 'left' || key === 'right') {
          offer.sel = 1 - offer.sel
          this.sfx('select')
        } else if (key === 'ok') answer(offer.sel)
        else if (key === 'back') answer(1)
      },
    })
  },
})

wrap(
  UI,
  'yurmLaunch',
  (previous) =>
    function (fight) {
      this.yurmSpeedOffer(() => previous.call(this, fight))
    },
)

type Start = typeof start
declare module '../../../../shell/ui.ts' {
  interface UI extends Start {}
}
declare module '../../types.ts' {
  interface YurmRecord {
    /** The higher speed was offered. */
    speedAsked?: boolean
  }
}
