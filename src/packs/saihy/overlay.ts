// One more action and the all-out attack on the battle screen: the banner, the question, the tags.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { shakeAtLeast, shout } from '../../battle/screen/cues.ts'
import { onScreen } from '../../battle/screen/on-screen.ts'
import { pullEvents } from '../../battle/screen/state.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { clamp } from '../../core/math.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { drawCloud } from './dust-cloud.ts'
import { allOut, quelmReady } from './one-more.ts'
import { CLOUD_TIME, GOLD } from './stage.ts'

const BANNER_TIME = 1.1

/** `t` is the seconds on show; `quelm` when every foe is broken. */
interface OneMoreBanner {
  u: BattleUnit
  t: number
  quelm: boolean
}

/** A strip across the stage that rises by 40 to the right; `y` is its top in the middle. */
function slant(c: Context, left: number, right: number, y: number, h: number, col: string): void {
  c.fillStyle = col
  c.beginPath()
  c.moveTo(left, y + 20)
  c.lineTo(right, y - 20)
  c.lineTo(right, y - 20 + h)
  c.lineTo(left, y + 20 + h)
  c.fill()
}

function drawBanner(ui: UI, c: Context, { u, t, quelm }: OneMoreBanner): void {
  const { left, right } = ui
  c.save()
  c.globalAlpha = clamp(6 * t, 0, 1) * clamp(5 * (BANNER_TIME - t), 0, 1)
  c.translate(Math.round(-300 * (1 - clamp(t / 0.2, 0, 1))), 0)
  slant(c, left, right, 162, 76, 'rgba(0, 0, 0, 0.75)')
  slant(c, left, right, 159, 6, GOLD)
  Gfx.drawBust(c, lookOf(u.charId, ui.game), 70, 120, 2)
  slant(c, left, right, 235, 6, GOLD)
  ui.text('ЕЩЁ РАЗ!', 360, 168, { size: 36, bold: true, serif: true, align: 'center', col: '#ffe060' })
  ui.text(quelm ? 'Все враги пробиты!' : `${u.name} ходит снова`, 360, 211, {
    size: 12,
    bold: true,
    align: 'center',
    col: C.cream,
  })
  c.restore()
}

onScreen('saihy', {
  events: {
    oneMore(ui, { u, quelm }, bt) {
      bt.oneMore = { u, t: 0, quelm }
      // The words of the break stand in the same place.
      bt.big = null
      shakeAtLeast(bt, 6)
      ui.sfx('star4')
    },
    quelm(ui, { u, team, foes }, bt) {
      bt.quelm = { u, team, foes, t: 0 }
      bt.oneMore = null
      shakeAtLeast(bt, 10)
      ui.sfx('ult')
    },
    quelmEnd(ui, { win }, bt) {
      if (!win) return
      shout(bt, 'ФИНИШ!', 'Атака всем отрядом', GOLD, 1)
      ui.sfx('crit')
    },
  },
  holds: { oneMore: 0.9, quelm: 1.4, quelmEnd: 0.4 },

  turn(ui, { oneMore }, bt) {
    if (oneMore && !bt.auto && ui.game?.battle && quelmReady(ui.game.battle)) bt.sub = { type: 'quelm', sel: 0 }
  },
  menus: {
    quelm: {
      title: 'Все враги пробиты!',
      rows(ui) {
        const pileIn = () => {
          if (ui.game?.battle && allOut(ui.game.battle)) pullEvents(ui)
        }
        return [
          { label: 'Атака всем отрядом!', right: 'весь отряд', rcol: C.gold, run: pileIn },
          { label: 'Нет, обычный ход', right: 'ещё раз', run() {} },
        ]
      },
    },
  },

  update(bt, dt) {
    const { oneMore, quelm } = bt
    if (oneMore) {
      oneMore.t += dt
      if (oneMore.t > BANNER_TIME) bt.oneMore = null
    }
    if (quelm) {
      quelm.t += dt
      if (quelm.t > CLOUD_TIME) bt.quelm = null
    }
  },
  over(ui, c, { quelm }, layout) {
    if (quelm) drawCloud(ui, c, quelm, layout)
  },
  above(ui, c, { oneMore }) {
    if (oneMore) drawBanner(ui, c, oneMore)
  },

  retag({ charId, kit, flags }, tags) {
    if (charId === 'pazhaglyn') tags.unshift(kit.skillsShort?.[flags.skillSel ?? 0] ?? '')
    if (flags.oneMore) tags.unshift('Ещё раз!')
    if (flags.freeSkill) tags.push('Навык 0')
  },
  anyStates: ({ flags }) => [
    flags.oneMore && { name: 'Ещё раз!', text: 'Пробитие дало ещё одно действие. Новое пробитие третьего не даст.' },
    flags.freeSkill && { name: 'Следующий навык бесплатно', text: 'Навык не потратит очко.' },
  ],
})

declare module '../../battle/screen/state.ts' {
  interface SubMenuTypes {
    quelm: true
  }
  interface BattleScreenState {
    oneMore?: OneMoreBanner | null
  }
}
