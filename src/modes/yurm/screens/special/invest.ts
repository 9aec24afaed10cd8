// The collector's piggy bank: coins that come back after some nodes with a gain.

import { lookOf } from '../../../../art/people/look-of.ts'
import { t } from '../../../../core/language.ts'
import { counted, plural } from '../../../../core/plural.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drawNiche, NICHE } from '../../../../shell/widgets/niche.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmInvest } from '../../special/actions.ts'
import { yurmBest, yurmDethainCap, yurmSpecial } from '../../special/state.ts'
import { SPECIAL } from '../../special/table.ts'
import type { YurmRun } from '../../types.ts'
import { K } from '../kit/palette.ts'
import { yurmSpecialSay } from './refusals.ts'

/** Beside its owner. */
const BOX = { x: 160 + NICHE.w / 2, y: 146, w: 320, h: 188 }
const FEW = [1, 5]
/** The amounts, and the way out under the last of them. */
const BUTTON = { w: 88, step: 96 }

const nodes = (n: number): string => counted(n, 'узел|узла|узлов', 'node|nodes')

/** Which part of an amount comes on top of it. */
function gainOf(run: YurmRun): number {
  const { gain, owner } = SPECIAL.dethain
  const star = yurmBest(run, owner)
  return star ? gain[Math.min(star, gain.length) - 1] : 0
}

function aboutLines(run: YurmRun): [text: string, col: string][] {
  const { nodes: delay } = SPECIAL.dethain
  const cap = yurmDethainCap(run)
  const share = Math.round(100 * gainOf(run))
  const lines: [string, string][] = [
    [
      t(
        `Вклад до ${cap} ${plural(cap, 'монеты', 'монет', 'монет')}, доход ${share}%`,
        `Up to ${cap} ${cap === 1 ? 'coin' : 'coins'}, a gain of ${share}%`,
      ),
      C.cream,
    ],
    [t(`Возврат через ${nodes(delay)}.`, `They return after ${nodes(delay)}.`), C.cream],
  ]
  const { dethain } = yurmSpecial(run)
  if (dethain) {
    const left = nodes(Math.max(0, dethain.due - run.step))
    lines.push([t(`В копилке ${dethain.amt}, вернётся через ${left}`, `${dethain.amt} in the bank, back in ${left}`), K.gold])
  }
  return lines
}

export function openYurmInvest(ui: UI): OpenScreen {
  const game = ui.game!
  const amounts = (run: YurmRun): number[] => {
    const cap = yurmDethainCap(run)
    return [...new Set([...FEW, cap])].filter((amount) => amount > 0 && amount <= cap)
  }
  const put = (): void => {
    const run = yurmRun(game)
    if (!run) return
    const refusal = yurmInvest(game, amounts(run)[screen.sel] ?? 0)
    if (refusal) return yurmSpecialSay(ui, refusal)
    ui.sfx('glint')
    const amt = yurmSpecial(run).dethain?.amt ?? 0
    ui.toast(t(`Детайн принял ${amt} мон.`, `Dethain took ${amt} ${amt === 1 ? 'coin' : 'coins'}.`))
  }
  const screen: OpenScreen = ui.push<Screen>({
    name: 'auto-chess investment',
    yurm: true,
    still: true,
    tick: () => {
      if (!yurmRun(game)) ui.drop(screen)
    },
    draw: (c) => {
      const run = yurmRun(game)
      if (!run) return
      const { x, y, w, h } = BOX
      ui.hit(0, 0, W, HGT, () => {})
      ui.win(x - NICHE.w, y, w + NICHE.w, h, { title: 'Копилка Детайн', border: K.gold })
      drawNiche(ui, c, lookOf(SPECIAL.dethain.owner, game), x - NICHE.w, y + 18, h - 30)
      aboutLines(run).forEach(([text, col], i) => {
        ui.text(text, x + 20, y + 24 + 18 * i, { size: 11, bold: !!i && col === K.gold, col })
      })
      const all = amounts(run)
      const idle = !!yurmSpecial(run).dethain || !run.gold
      screen.sel = Math.min(screen.sel, Math.max(0, all.length - 1))
      all.forEach((amount, i) => {
        const choose = (): void => {
          screen.sel = i
          put()
        }
        const label = t(`Вложить ${amount}`, `Put in ${amount}`)
        const options = { size: 11, active: !idle && i === screen.sel, disabled: idle }
        ui.button(x + 20 + BUTTON.step * i, y + 84, BUTTON.w, 24, label, choose, options)
      })
      ui.text(t(`Монет на руках: ${run.gold}`, `Coins in hand: ${run.gold}`), x + 20, y + 117, { size: 11, col: C.sub })
      if (!idle) {
        const put = Math.min(all[screen.sel], run.gold)
        const back = put + Math.round(put * gainOf(run))
        const style = { size: 11, bold: true, col: K.gold }
        ui.text(t(`Вложите ${put}, вернётся ${back}`, `Put in ${put}, get back ${back}`), x + 20, y + 133, style)
      }
      ui.button(x + 20 + 2 * BUTTON.step, y + 118, BUTTON.w, 24, 'Закрыть', () => ui.pop(), { size: 11 })
      const hints = [
        ['←→', 'Сумма'],
        ['Enter', 'Вложить'],
        ['Esc', 'Закрыть'],
      ] as const
      ui.hints(hints, x + w / 2, y + h - 24, { align: 'center' })
    },
    key: (key) => {
      const run = yurmRun(game)
      if (key === 'back') ui.pop()
      else if (key === 'ok') put()
      else if (run && (key === 'left' || key === 'right')) {
        const count = Math.max(1, amounts(run).length)
        screen.sel = (screen.sel + (key === 'right' ? 1 : count - 1)) % count
        ui.sfx('select')
      }
    },
  })
  return screen
}
