// The collector's piggy bank: coins that come back after some nodes with a gain.
import { lookOf } from '../../../../art/people/look-of.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { counted, plural } from '../../../../core/plural.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmInvest } from '../../special/actions.ts'
import { yurmBest, yurmDethainCap, yurmSpecial } from '../../special/state.ts'
import { SPECIAL } from '../../special/table.ts'
import type { YurmRun } from '../../types.ts'
import { K } from '../kit/palette.ts'
import { yurmSpecialSay } from './refusals.ts'

const BOX = { x: 160, y: 160, w: 320, h: 160 }
const FEW = [1, 5]

const nodes = (n: number): string => counted(n, 'узел|узла|узлов', 'node|nodes')

function aboutLines(run: YurmRun): [text: string, col: string][] {
  const { gain, nodes: delay, owner } = SPECIAL.dethain
  const cap = yurmDethainCap(run)
  const star = yurmBest(run, owner)
  const share = star ? Math.round(100 * gain[Math.min(star, gain.length) - 1]) : 0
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
    const left = Math.max(0, dethain.due - run.step)
    const told = t(`В копилке ${dethain.amt}, вернётся через ${left} узл.`, `${dethain.amt} in the bank, back in ${nodes(left)}`)
    lines.push([told, K.gold])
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
    asks: true,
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
      shadeStage(ui, c, 0.5)
      ui.win(x, y, w, h, { title: 'Копилка Детайн', border: K.gold, alpha: 1 })
      const { owner } = SPECIAL.dethain
      const { elem } = CHARS[owner]
      ui.portraitCard(c, lookOf(owner, game), x + 16, y + 22, 48, { soon: true, elem })
      aboutLines(run).forEach(([text, col], i) => {
        ui.text(text, x + 76, y + 22 + 17 * i, { size: 11, bold: !!i && col === K.gold, col })
      })
      const all = amounts(run)
      const idle = !!yurmSpecial(run).dethain || !run.gold
      screen.sel = Math.min(screen.sel, Math.max(0, all.length - 1))
      all.forEach((amount, i) => {
        const choose = (): void => {
          screen.sel = i
          put()
        }
        const label = inLang(`Вложить ${amount}`)
        const options = { size: 11, active: !idle && i === screen.sel, disabled: idle }
        ui.button(x + 20 + 92 * i, y + 90, 86, 24, label, choose, options)
      })
      ui.text(t(`Монет на руках: ${run.gold}`, `Coins in hand: ${run.gold}`), x + 20, y + 126, { size: 11, col: C.sub })
      ui.button(x + w - 106, y + 120, 86, 24, 'Закрыть', () => ui.pop(), { size: 11 })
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
