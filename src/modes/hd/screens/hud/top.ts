// The bar over the field: how far the game has come, the time or the foes that are left, and how the base is.

import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { extend } from '../../../../core/extend.ts'
import { inLang, t } from '../../../../core/language.ts'
import { lumox } from '../../../../link/client.ts'
import { C, W } from '../../../../shell/constants.ts'
import { netBars, netPingText } from '../../../../shell/link/signal.ts'
import { fitLetters } from '../../../../shell/widgets/text.ts'
import { TUN } from '../../tables/constants.ts'
import { WAVES } from '../../tables/waves.ts'
import { FY, MINI } from '../arena/layout.ts'
import { ArenaScreen } from '../arena/screen.ts'
import { mmss } from '../kit/formats.ts'
import { openHdPause } from '../pause/pause.ts'

const PIP = { size: 5, step: 6, gap: 4, y: 8 } as const
const HALF_WAY = 10
const PAUSE_W = 26
const LABEL_W = 190
/** The base is in danger when it has less left. */
export const LOW_BASE = 0.35
const PIP_COL = { past: '#a8894c', wave: '#ff9a3c', rest: '#ffe9a8', later: '#2c3562' } as const

const SKULL: readonly (readonly [x: number, y: number, w: number, h: number])[] = [
  [1, 0, 5, 1],
  [0, 1, 7, 1],
  [0, 2, 1, 2],
  [3, 2, 1, 2],
  [6, 2, 1, 2],
  [1, 4, 2, 1],
  [4, 4, 2, 1],
  [1, 5, 5, 1],
  [1, 6, 1, 1],
  [3, 6, 1, 1],
  [5, 6, 1, 1],
]

const top = extend(ArenaScreen, {
  drawTop(c: Context): void {
    const { ui, arena, net } = this
    rect(c, '#080b22', 0, 0, W, FY - 1)
    rect(c, C.brassDk, 0, FY - 1, W, 1)
    const after = this.drawPips(c, ui.left + 6) + 8
    const end = this.drawBase(c, ui.right - PAUSE_W - 4) - 10
    this.drawPause(c)

    const { phase, wave } = arena
    const rests = phase === 'break'
    const state = rests
      ? `${t('Перерыв', 'Break')} ${mmss(Math.ceil(arena.breakT))}`
      : `${t('Врагов', 'Foes')} ${arena.foes().length}`
    const { n, of } = arena.earlyVotes()
    const chip = rests ? `${t('N: досрочно', 'N: start early')}${net ? ` ${n}/${of}` : ''}` : ''
    const chipW = chip ? Math.ceil(ui.measure(chip, 10)) + 10 : 0
    const stateW = Math.ceil(ui.measure(state, 11, true))
    const room = Math.min(LABEL_W, end - after - stateW - 10 - (chip ? chipW + 6 : 0))
    const label = `${inLang('Волна')} ${wave}/${WAVES.length} · ${inLang(arena.waveLabel(wave))}`
    let x = fitLetters(ui.measure(label, 11) <= room, () => {
      const shown = ui.clip(label, room, 11)
      ui.text(shown, after, 4, { size: 11 })
      return after + Math.ceil(ui.measure(shown, 11)) + 10
    })
    ui.text(state, x, 4, { size: 11, bold: true, col: rests ? C.gold : '#ffb45a' })
    if (!chip) return
    x += stateW + 6
    ui.button(x, 2, chipW, 15, chip, () => arena.cmd({ t: 'early' }), { size: 10 })
  },

  /** A pip for each wave; returns the x after them. */
  drawPips(c: Context, left: number): number {
    const { phase, wave, run } = this.arena
    const { size, step, gap, y } = PIP
    WAVES.forEach(({ boss }, i) => {
      const n = i + 1
      const x = left + step * i + (n > HALF_WAY ? gap : 0)
      const now = n === wave
      const col = now ? (phase === 'wave' ? PIP_COL.wave : PIP_COL.rest) : n < wave ? PIP_COL.past : PIP_COL.later
      if (boss) for (const [sx, sy, w, h] of SKULL) rect(c, now ? '#ffffff' : '#ff5a4a', x - 1 + sx, y - 1 + sy, w, h)
      else rect(c, col, x, y, size, size)
      if (run.mode !== 'custom' || !TUN.custom.rolls[n]) return
      const plus = n < wave ? '#4a7a8a' : '#7ae8ff'
      rect(c, plus, x + 2, y - 6, 1, 5)
      rect(c, plus, x, y - 4, 5, 1)
    })
    return left + step * WAVES.length + gap
  },

  /** The base's gauge ends at `right`; returns where it begins. */
  drawBase(c: Context, right: number): number {
    const { ui, net, alarm } = this
    const { hp, hpMax } = this.arena.base
    const label = 'Rudazara'
    const w = net ? 46 : 70
    const left = right - w - 6 - Math.ceil(ui.measure(label, 10, true))
    const struck = !!alarm && alarm.t > 0 && alarm.base && Math.sin(18 * ui.t) > 0
    if (struck) rect(c, '#b01c22', left - 4, 1, right - left + 8, FY - 3)
    ui.text(label, left, 5, { size: 10, bold: true, col: struck ? '#ffffff' : C.sub })
    ui.bar(right - w, 6, w, 7, hp / hpMax, hp < LOW_BASE * hpMax ? '#ff4a3a' : '#3cc8f0')
    if (!net) return left
    netBars(c, left - 26, 15)
    const ping = netPingText()
    if (!ping) return left - 26
    const y = FY + MINI.drop + MINI.h + 3
    const wide = Math.ceil(ui.measure(ping, 10)) + 8
    rect(c, 'rgba(4, 6, 20, 0.78)', ui.right - 4 - wide, y, wide, 14)
    const online = lumox.client?.state === 'online'
    ui.text(ping, ui.right - 8, y + 1, { size: 10, align: 'right', col: online ? C.cream : C.bad })
    return left - 26
  },

  drawPause(c: Context): void {
    const { ui } = this
    const x = ui.right - PAUSE_W
    rect(c, 'rgba(242, 220, 154, 0.16)', x + 2, 2, PAUSE_W - 4, FY - 5)
    for (const bar of [0, 7]) rect(c, C.brassHi, x + 8 + bar, 5, 4, 9)
    ui.hit(x, 0, PAUSE_W, FY, () => openHdPause(ui, this))
  },
})

type Top = typeof top
declare module '../arena/screen.ts' {
  interface ArenaScreen extends Top {}
}
