// The end of a run, won or lost: what it was, and what it brought.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { drawSquad } from '../../../battle/screen/squad-picture.ts'
import { PLANAR_SLOTS, RELIC_SETS } from '../../../core/content/relics.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { rewardCell, stamp } from '../../../screens/phone/events/rewards.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { PendingOf } from '../../../world/script.ts'
import { KAISKYN_SCORE_STEP } from '../bond/table.ts'
import { quovHpOf, quovTeam } from '../run.ts'
import { blessingOf, TUN, worldOf } from '../tables.ts'
import type { DomainType, HeldBlessing, HeldCurio, QuovResult, RunPathId } from '../types.ts'
import { quovBackdrop } from './backdrop.ts'
import { drawTrack, quovFrameBox } from './frames.ts'
import { pathCol, SIM } from './palette.ts'

const TEAM = { x: 24, y: 64, w: 592, h: 120 }
const WAY = { x: 24, y: 230, w: 228, h: 170 }
const PRIZE = { x: 260, y: 230, w: 356, h: 170, text: 274, textW: 328 }
const LOST = 0.3

class RunEnd implements Screen {
  readonly name = 'run summary'
  readonly full = true
  readonly quiet = true
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly result: QuovResult
  // The run is gone once the summary has been read.
  private readonly log: readonly DomainType[]
  private readonly bless: readonly HeldBlessing[]
  private readonly curios: readonly HeldCurio[]
  private readonly team: readonly Look[]
  private readonly down: readonly boolean[]

  constructor(ui: UI, result: QuovResult) {
    const game = ui.game!
    const { log = [], bless = [], curios = [] } = game.state.quov ?? {}
    const team = quovTeam(game)
    this.team = team.map((key) => lookOf(game.kitOf(key), game))
    this.down = team.map((key) => quovHpOf(game, key).cur <= 0)
    this.ui = ui
    this.result = result
    this.log = [...log]
    this.bless = [...bless]
    this.curios = [...curios]
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  private paint(c: Context): void {
    const { ui, result } = this
    const world = worldOf(result.world)
    quovBackdrop(ui, c)
    ui.text(result.win ? 'Погружение завершено' : 'Погружение прервано', 320, 8, {
      size: 26,
      serif: true,
      align: 'center',
      col: result.win ? C.gold : '#ff9a9a',
    })
    if (world) ui.text(`${world.name} · ${world.title}`, 320, 42, { align: 'center', col: C.sub })
    moving(() => drawSquad(ui, c, this.team, TEAM, result.win ? 'won' : 'lost', (i) => this.down[i]!, 'sim'))
    const { log } = this
    const d = result.win ? log.length : log.length - 1
    drawTrack(ui, c, { d, log }, world?.plan ?? log.map((type) => [type]), 200)
    this.drawWay(c, world?.plan.length ?? log.length)
    this.drawPrize(c)
    ui.button(210, 410, 220, 28, 'Вернуться в офис Кайскин', () => this.leave(), { active: true })
    ui.hints([['Enter', 'Продолжить']], 320, 450, { align: 'center' })
  }

  private drawWay(c: Context, domains: number): void {
    const { ui, log, bless, curios } = this
    const { x, y, w, h } = WAY
    quovFrameBox(ui, x, y, w, h)
    ui.text('Путь погружения', x + 14, y + 9, { size: 13, bold: true, serif: true, col: C.gold })
    const rows: readonly (readonly [label: string, value: string])[] = [
      ['Пройдено зон', `${log.length} / ${domains}`],
      ['Фрагменты', fmt(this.result.frag)],
      ['Благословения', String(bless.length)],
      ['Диковины', String(curios.length)],
    ]
    const tops = [30, 47, 64, 112]
    rows.forEach(([label, value], i) => {
      ui.text(label, x + 14, y + tops[i]!, { size: 11, col: C.sub })
      ui.text(value, x + w - 14, y + tops[i]!, { size: 11, bold: true, align: 'right' })
    })
    const paths = new Map<RunPathId, number>()
    for (const { id } of bless) {
      const row = blessingOf(id)
      if (row) paths.set(row.path, (paths.get(row.path) ?? 0) + 1)
    }
    const apart = Math.min(48, (w - 24) / Math.max(1, paths.size))
    ;[...paths].forEach(([path, count], i) => {
      const left = x + 13 + apart * i
      Gfx.pathIcon(c, path, left, y + 82, 20, pathCol(path))
      ui.text(String(count), left + 21, y + 90, { size: 10, bold: true })
    })
    const room = Math.min(26, (w - 24) / Math.max(1, curios.length))
    curios.forEach(({ id }, i) => {
      Gfx.curioIcon(c, id, x + 12 + room * i, y + 130, Math.min(24, room))
    })
  }

  private drawPrize(c: Context): void {
    const { ui, result } = this
    const { x, y, w, h, text, textW } = PRIZE
    quovFrameBox(ui, x, y, w, h, result.win ? C.gold : '#6a3a4a')
    ui.text('Награда', text, y + 9, { size: 13, bold: true, serif: true, col: C.gold })
    if (result.win) this.drawGains(c)
    else {
      const lost = 'Награды нет. Благословения и диковины исчезли вместе с симуляцией. Мир можно пройти снова.'
      const at = paragraph(ui, lost, text, y + 32, textW, 4)
      if (result.bonds) rewardCell(ui, c, 'kaiskyn_bond', result.bonds, text, at + 4, 40)
    }
    this.drawScore()
  }

  private drawGains(c: Context): void {
    const { ui, result } = this
    const { x, y, w, text, textW } = PRIZE
    const { jade, credits, tracks = 0, bonds = 0, sets, full } = result
    const gains: [id: string, count: number][] = [
      ['jade', jade],
      ['credits', credits],
    ]
    if (tracks) gains.push(['tracks', tracks])
    if (bonds) gains.push(['kaiskyn_bond', bonds])
    const step = Math.min(52, Math.floor((textW + 5) / (gains.length + PLANAR_SLOTS.length * sets.length)))
    const cell = step - 5
    c.save()
    gains.forEach(([id, count], i) => {
      // What is lost is shown, but not as a gain.
      c.globalAlpha = full && id !== 'kaiskyn_bond' ? LOST : 1
      rewardCell(ui, c, id, count, text + step * i, y + 31, cell)
    })
    c.globalAlpha = full ? LOST : 1
    sets.forEach(({ set }, i) => {
      PLANAR_SLOTS.forEach(({ key }, j) => {
        const left = text + step * (gains.length + PLANAR_SLOTS.length * i + j)
        Gfx.rarityCell(c, left, y + 31, cell, cell, 4)
        Gfx.itemIcon(c, `relic:${key}`, left + 3, y + 34, cell - 6, set)
      })
    })
    c.restore()
    const names = [...new Set(sets.map(({ set }) => RELIC_SETS[set]?.name ?? set))].join(', ')
    if (names) ui.text(ui.clip(names, textW, 11), text, y + 82, { size: 11, col: SIM.cyan })
    if (result.first) stamp(ui, x + w - 50, y + 16, 'Первое ×3')
    const [status, col] = this.status()
    paragraph(ui, status, text, y + 97, textW, 2, { size: 11, col })
  }

  private status(): readonly [text: string, col: string] {
    const { pending, full, first, power = 0 } = this.result
    if (full) {
      return ['Не хватило энергии освоения, а машина Зебрер хранит не больше трёх наград. Эта не сохранилась.', C.bad]
    }
    if (pending) {
      const need = TUN.power
      const waits = t(
        `Не хватило энергии освоения. Награда ждёт у машины Зебрер: нужно ${need}.`,
        `Not enough Exploration Power. The reward waits at the Zebrer machine: it takes ${need}.`,
      )
      return [waits, C.bad]
    }
    if (!first) return [t(`Списано ${power} энергии освоения.`, `${power} Exploration Power spent.`), C.sub]
    return ['Награда получена. Украшения в инвентаре.', C.ok]
  }

  /** The points that every run earns toward the next bond. */
  private drawScore(): void {
    const { ui } = this
    const { scoreGain, scoreNow = 0, bonds = 0 } = this.result
    if (scoreGain === undefined) return
    const { x, y, w, h, text } = PRIZE
    const top = y + h - 43
    ui.text(`${t('Очки симуляции', 'Simulation points')}: +${fmt(scoreGain)}`, text, top, { size: 11, col: SIM.cyan })
    ui.text(`${fmt(scoreNow)} / ${fmt(KAISKYN_SCORE_STEP)}`, x + w - 14, top, { size: 10, align: 'right', col: C.sub })
    ui.bar(text, top + 16, w - 28, 6, scoreNow / KAISKYN_SCORE_STEP, SIM.cyan)
    if (bonds) {
      ui.text(`${t('Облигации Кайскин', 'Kaiskyn Bonds')}: +${bonds}`, text, top + 26, { size: 11, bold: true, col: C.gold })
    }
  }

  private leave(): void {
    const { ui } = this
    ui.drop(this)
    ui.sfx('confirm')
    ui.finishPending()
  }

  key(key: Key | undefined): void {
    if (key === 'ok') this.leave()
  }
}

export function openQuovEnd(ui: UI, { res }: PendingOf<'ui'>): void {
  const result = res as QuovResult
  ui.push(new RunEnd(ui, result))
  ui.sfx(result.win ? 'win' : 'lose')
}
