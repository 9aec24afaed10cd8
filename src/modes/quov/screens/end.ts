// The end of a run, won or lost: what it was, and what it brought.

import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { PLANAR_SLOTS, RELIC_SETS } from '../../../core/content/relics.ts'
import { fmt } from '../../../core/format.ts'
import { inLang, t } from '../../../core/language.ts'
import { rewardCell, stamp } from '../../../screens/phone/events/rewards.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import type { PendingOf } from '../../../world/script.ts'
import { KAISKYN_SCORE_STEP } from '../bond/table.ts'
import { blessingOf, DOMAINS, TUN, worldOf } from '../tables.ts'
import type { DomainType, HeldBlessing, HeldCurio, QuovResult } from '../types.ts'
import { quovBackdrop } from './backdrop.ts'
import { quovFrameBox } from './frames.ts'
import { RAR_COL, SIM } from './palette.ts'

const WAY = { x: 24, y: 90, w: 284, h: 300, row: 6, icons: 16, curios: 10 }
const PRIZE = { x: 324, y: 90, w: 292, h: 300, text: 338, textW: 262, cell: 50, step: 56 }

class RunEnd implements Screen {
  readonly name = 'run summary'
  readonly asks = true
  readonly full = true
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly result: QuovResult
  // The run is gone once the summary has been read.
  private readonly log: readonly DomainType[]
  private readonly bless: readonly HeldBlessing[]
  private readonly curios: readonly HeldCurio[]

  constructor(ui: UI, result: QuovResult) {
    const { log = [], bless = [], curios = [] } = ui.game?.state.quov ?? {}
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
    ui.text(result.win ? 'Погружение завершено' : 'Погружение прервано', 320, 24, {
      size: 26,
      serif: true,
      align: 'center',
      col: result.win ? C.gold : '#ff9a9a',
    })
    if (world) ui.text(`${world.name} · ${world.title}`, 320, 60, { align: 'center', col: C.sub })
    this.drawWay(c, world?.plan.length ?? this.log.length)
    this.drawPrize(c)
    ui.button(210, 404, 220, 30, 'Вернуться в офис Кайскин', () => this.leave(), { active: true })
    ui.hints([['Enter', 'Продолжить']], 320, 446, { align: 'center' })
  }

  private drawWay(c: Context, domains: number): void {
    const { ui, log, bless, curios } = this
    const { x, y, w, h } = WAY
    quovFrameBox(ui, x, y, w, h)
    ui.text('Путь погружения', x + 14, y + 10, { size: 13, bold: true, serif: true, col: C.gold })
    log.forEach((type, i) => {
      const { col, short } = DOMAINS[type]
      const [cx, cy] = [44 + 42 * (i % WAY.row), 128 + 40 * Math.floor(i / WAY.row)]
      ui.diamond(cx, cy, 11, dark(col, 0.3), col)
      // A long name stays within the frame.
      const nameX = Math.max(cx, x + 4 + ui.measure(short, 9) / 2)
      ui.text(short, nameX, cy + 13, { size: 9, align: 'center', col: C.sub })
    })
    let at = 128 + 40 * Math.ceil(Math.max(1, log.length) / WAY.row) + 8
    const rows: readonly (readonly [label: string, value: string])[] = [
      ['Пройдено зон', `${log.length} / ${domains}`],
      ['Благословения', String(bless.length)],
      ['Диковины', String(curios.length)],
      ['Фрагменты', fmt(this.result.frag)],
    ]
    for (const [label, value] of rows) {
      ui.text(label, x + 14, at, { col: C.sub })
      ui.text(value, 292, at, { bold: true, align: 'right' })
      at += 20
    }
    bless.slice(0, WAY.icons).forEach(({ id }, i) => {
      const row = blessingOf(id)
      if (row) Gfx.pathIcon(c, row.path, x + 8 + 17 * i, at + 4, 14, RAR_COL[row.rar])
    })
    curios.slice(0, WAY.curios).forEach(({ id }, i) => {
      Gfx.curioIcon(c, id, x + 10 + 26 * i, at + 24, 24)
    })
  }

  private drawPrize(c: Context): void {
    const { ui, result } = this
    const { x, y, w, h, text, textW } = PRIZE
    quovFrameBox(ui, x, y, w, h, result.win ? C.gold : '#6a3a4a')
    ui.text('Награда', text, y + 10, { size: 13, bold: true, serif: true, col: C.gold })
    if (result.win) this.drawGains(c)
    else {
      const lost = 'Награды нет. Благословения и диковины исчезли вместе с симуляцией. Мир можно пройти снова.'
      const at = paragraph(ui, lost, text, y + 36, textW, 4)
      if (result.bonds) rewardCell(ui, c, 'kaiskyn_bond', result.bonds, text, at + 10, 46)
    }
    this.drawScore()
  }

  private drawGains(c: Context): void {
    const { ui, result } = this
    const { x, y, w, text, textW, cell, step } = PRIZE
    const { jade, credits, tracks = 0, bonds = 0, sets } = result
    const gains: [id: string, count: number][] = [
      ['jade', jade],
      ['credits', credits],
    ]
    if (tracks) gains.push(['tracks', tracks])
    if (bonds) gains.push(['kaiskyn_bond', bonds])
    gains.forEach(([id, count], i) => {
      rewardCell(ui, c, id, count, text + step * i, y + 34, cell)
    })
    sets.forEach(({ set }, i) => {
      PLANAR_SLOTS.forEach(({ key }, j) => {
        const left = text + step * (2 * i + j)
        Gfx.rarityCell(c, left, y + 90, cell, cell, 4)
        Gfx.itemIcon(c, `relic:${key}`, left + 4, y + 93, cell - 8, set)
      })
    })
    let at = y + 146
    for (const set of new Set(sets.map((pair) => pair.set))) {
      ui.text(RELIC_SETS[set]?.name ?? set, text, at, { size: 11, col: SIM.cyan, within: textW })
      at += 15
    }
    if (result.first) stamp(ui, x + w - 46, y + 18, 'Первое ×3')
    const [status, col] = this.status()
    paragraph(ui, status, text, at + 5, textW, 3, { size: 11, col })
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
    const top = y + h - 52
    ui.text(`${inLang('Очки симуляции')}: +${fmt(scoreGain)}`, text, top, { size: 11, col: SIM.cyan })
    ui.text(`${fmt(scoreNow)} / ${fmt(KAISKYN_SCORE_STEP)}`, x + w - 14, top, { size: 10, align: 'right', col: C.sub })
    ui.bar(text, top + 18, 264, 6, scoreNow / KAISKYN_SCORE_STEP, SIM.cyan)
    if (bonds) {
      ui.text(`${t('Облигации Кайскин', 'Kaiskyn Bonds')}: +${bonds}`, text, top + 30, { size: 11, bold: true, col: C.gold })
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
