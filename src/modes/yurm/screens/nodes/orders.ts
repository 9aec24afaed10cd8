// What the agency wants done in the next fight, and what it lends.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { t } from '../../../../core/language.ts'
import { counted, plural } from '../../../../core/plural.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import type { OpenScreen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmBonds, yurmCanAdvance, yurmPickOrder, yurmTakeAdvance } from '../../run/bonds.ts'
import { yurmRun } from '../../run/record.ts'
import { BONDS, ORDERS } from '../../tables/bonds.ts'
import type { YurmRun } from '../../types.ts'
import { K } from '../kit/palette.ts'
import { stepCards } from './cards.ts'

const BOX = { x: 80, y: 90, w: 480, h: 300 }
const CARD = { x: 96, y: 138, w: 140, h: 130, step: 152 }
const { pay, free, advance, debt, debtNodes } = BONDS.vrofetha

const coins = (n: number): string => counted(n, 'монету|монеты|монет', 'coin|coins')
const nodes = (n: number): string => counted(n, 'узел|узла|узлов', 'node|nodes')

function payText(tier: number): string {
  const more = free[tier]
  return (
    t('Выберите заказ на этот бой. Выполненный заказ платит ', 'Choose an order for this battle. It pays ') +
    coins(pay[tier]) +
    (more
      ? t(
          ` и ${more} ${plural(more, 'обновление', 'обновления', 'обновлений')}`,
          ` and ${more} ${more === 1 ? 'refresh' : 'refreshes'}`,
        )
      : '') +
    t('.', ' when done.')
  )
}

function advanceText({ bond, step }: YurmRun, can: boolean): string {
  if (can) {
    return t(
      `Аванс Гамагын: +${coins(advance)} сейчас, ${debt} вернуть через ${nodes(debtNodes)}`,
      `Gamagyn's advance: +${coins(advance)} now, ${debt} back in ${nodes(debtNodes)}`,
    )
  }
  if (!bond.debt) return 'Аванс уже брали в этом измерении'
  const { amount, due } = bond.debt
  const left = nodes(Math.max(0, due - step))
  return t(`Аванс взят: вернуть ${amount} через ${left}`, `Advance taken: ${amount} to pay back in ${left}`)
}

function drawOrder(ui: UI, c: Context, id: string, at: number, lit: boolean, taken: boolean): void {
  const { y, w, h } = CARD
  const x = CARD.x + CARD.step * at
  rect(c, 'rgba(0, 0, 0, 0.5)', x + 3, y + 3, w, h)
  rect(c, taken ? '#f8e4b0' : lit ? K.paper : '#cfc8b8', x, y, w, h)
  const ink = { col: K.ink, shadow: false } as const
  ui.text(t(`ЗАКАЗ ${at + 1}`, `ORDER ${at + 1}`), x + 10, y + 10, { ...ink, size: 10, bold: true, col: '#8a4a2a' })
  rect(c, 'rgba(106, 86, 56, 0.4)', x + 10, y + 25, w - 20, 1)
  ui.wrap(ORDERS.find((order) => order.id === id)?.text ?? '', w - 20, 12).forEach((line, i) => {
    ui.text(line, x + 10, y + 32 + 15 * i, ink)
  })
  if (taken) {
    const word = t('ВЗЯТ', 'TAKEN')
    const half = ui.measure(word, 14, true) / 2 + 7
    c.save()
    c.translate(x + w - half - 8, y + h - 18)
    c.rotate(-0.15)
    c.strokeStyle = K.stamp
    c.lineWidth = 2
    c.strokeRect(-half, -10, 2 * half, 20)
    ui.text(word, 0, -8, { size: 14, bold: true, align: 'center', col: K.stamp, shadow: false })
    c.restore()
  }
  if (!lit) return
  ui.frameLine(x - 1, y - 1, w + 2, h + 2, K.gold)
  ui.frameLine(x - 2, y - 2, w + 4, h + 4, K.gold)
}

export function openYurmOrders(ui: UI): OpenScreen {
  const game = ui.game!
  const offered = (): readonly string[] => yurmRun(game)?.bond.orders ?? []
  const take = (): void => {
    if (!yurmPickOrder(game, offered()[screen.sel])) return ui.sfx('deny')
    ui.sfx('confirm')
    ui.drop(screen)
  }
  const borrow = (): void => {
    if (!yurmTakeAdvance(game)) return ui.sfx('deny')
    ui.sfx('chest')
    ui.toast(t(`Аванс Гамагын: +${coins(advance)}`, `Gamagyn's advance: +${coins(advance)}`))
  }
  const screen: OpenScreen = ui.push({
    name: 'orders',
    asks: true,
    yurm: true,
    still: true,
    tick: () => {
      if (!offered().length) ui.drop(screen)
    },
    draw: (c) => {
      const run = yurmRun(game)
      if (!run) return
      const { tier } = yurmBonds(run).vrofetha
      const { x, y, w, h } = BOX
      // A click beside the window closes it.
      ui.hit(0, 0, W, HGT, () => ui.pop())
      ui.hit(x, y, w, h, () => {})
      ui.win(x, y, w, h, { title: 'Агентство «Врофета»', border: '#ff9a6a', alpha: 1 })
      ui.text(payText(Math.max(0, tier)), W / 2, y + 24, { size: 11, align: 'center', within: w - 24 })
      offered().forEach((id, i) => {
        drawOrder(ui, c, id, i, i === screen.sel, run.bond.order === id)
        ui.hit(CARD.x + CARD.step * i, CARD.y, CARD.w, CARD.h, () => {
          screen.sel = i
          take()
        })
      })
      if (tier >= 1) {
        const can = yurmCanAdvance(run)
        ui.button(x + 16, 290, w - 32, 24, advanceText(run, can), borrow, { disabled: !can, size: 11 })
      }
      ui.hints(
        [
          ['←→', 'Заказ'],
          ['Enter', 'Взять'],
          ['N', 'Аванс'],
          ['Esc', 'Назад'],
        ],
        W / 2,
        y + h - 28,
        { align: 'center' },
      )
    },
    key: (key, code) => {
      if (code === 'KeyN') borrow()
      else if (key === 'ok') take()
      else if (key === 'back') ui.pop()
      else stepCards(ui, screen, key, offered().length)
    },
  })
  return screen
}
