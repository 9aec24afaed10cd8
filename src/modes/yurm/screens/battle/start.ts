// How a fight of the run begins on the screen: once with the offer of a higher speed, and by itself unless the player said no.
import { bustCanvas } from '../../../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { extend, wrap } from '../../../../core/extend.ts'
import { W } from '../../../../shell/constants.ts'
import { storeOptions } from '../../../../shell/options.ts'
import { UI } from '../../../../shell/ui.ts'
import { yesNo } from '../../../../world/saves/checks.ts'
import { savedFields } from '../../run/stored.ts'
import { STRIP_PORTRAIT } from './beside.ts'
import { inYurm } from './shown.ts'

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

/** A fight changes nothing in its run before its end: whoever leaves in the middle finds the board as it was. */
wrap(
  UI,
  'keepGame',
  (previous) =>
    function () {
      if (this.game?.battle?.yurm) this.tellAutosave(this.storeGame('auto'))
      else previous.call(this)
    },
)

wrap(
  UI,
  'startBattleUI',
  (previous) =>
    function (event) {
      const sticky = !!this.bt?.autoSticky
      previous.call(this, event)
      const { bt } = this
      const fight = inYurm(this)
      if (!bt || !fight) return
      // What stars and bonds have made of everybody is there from the first look on. Only blows are told.
      for (const u of [...fight.allies, ...fight.enemies]) {
        const struck = bt.queue.some((e) => e.t === 'dmg' && e.u === u)
        u.dHp = struck ? u.maxHp : u.hp
        u.dTough = struck ? u.maxTough : u.tough
        u.dShield = u.shield
      }
      this.yurmAuto ??= true
      bt.auto = this.yurmAuto
      bt.yurmSticky = sticky
      for (const { kitId } of fight.yurmInfo.off) {
        const look = lookOf(kitId, this.game)
        for (const size of [STRIP_PORTRAIT, this.turnCell(0).size, this.turnCell(1).size]) {
          bt.chores.now.push(() => bustCanvas(look, size))
        }
      }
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
