// A run between its battles: the cycles that are left, the team of the node, and the battles that wait in it.
import type { Context } from '../../../art/canvas.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { t } from '../../../core/language.ts'
import { stamp } from '../../../screens/phone/events/rewards.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage, moving } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { linesOf } from '../../../shell/widgets/paragraph.ts'
import { ask } from '../../../shell/widgets/question.ts'
import type { Game } from '../../../world/game.ts'
import { vuskAbort, vuskFight, vuskLeft, vuskRun } from '../run.ts'
import { vuskStage, vuskTeam } from '../teams.ts'
import type { VuskBattleDef, VuskRun, VuskStage } from '../types.ts'
import { vuskBackdrop } from './backdrop.ts'
import { dropMemory } from './marks.ts'
import { MEMORY } from './palette.ts'
import { vuskWaves } from './widgets.ts'

const CYCLES = { x: 16, y: 40, w: 608, h: 62 }
const BAR = { x: 78, y: CYCLES.y + 16, w: 340, h: 12 }
const TEAM = { x: 16, y: 110, w: 608, h: 66 }
const BATTLES = { x: 16, y: 184, h: 238 }

/** Leaves the stage. Who has won a fight of it is asked first: nothing of the run stays. */
export function leaveStage(ui: UI, leave: () => void): void {
  if (!vuskRun(ui.game!)?.done.flat().length) return leave()
  ask(ui, {
    name: 'leave the stage',
    title: 'Покинуть этап',
    text: 'Выигранные бои пропадут: этап начнётся сначала.',
    answers: [['Покинуть', leave], ['Остаться']],
    choice: true,
    sel: 1,
    veil: 0.4,
  })
}

class MemoryRun implements Screen {
  readonly name = 'memory run'
  readonly asks = true
  readonly full = true
  readonly vusk = true
  /** The chosen battle of the node. */
  pick = 0
  readonly draw: Screen['draw']
  private readonly ui: UI
  private readonly game: Game
  private readonly close: () => void

  constructor(ui: UI, game: Game, close: () => void) {
    this.ui = ui
    this.game = game
    this.close = close
    this.draw = keptPage(ui, (c) => this.paint(c))
  }

  /** The battles of the node that are still to be won. The pick is always one of them. */
  private open({ n, node, done }: VuskRun): number[] {
    const open = [...vuskStage(n)!.nodes[node].keys()].filter((i) => !done[node].includes(i))
    if (!open.includes(this.pick)) this.pick = open[0] ?? 0
    return open
  }

  private paint(c: Context): void {
    const { ui, game } = this
    vuskBackdrop(ui, c)
    const run = vuskRun(game)
    if (!run) return
    const stage = vuskStage(run.n)!
    const { i, nodes } = stage
    ui.closeBtn(606, 10, () => leaveStage(ui, () => this.leave()))
    const place = `${run.node + 1} из ${nodes.length}`
    ui.plate(12, 12, nodes.length > 1 ? `Этап ${i} · Узел ${place}` : `Этап ${i}`, { plateSize: 13 })
    this.drawCycles(stage, run)
    this.drawTeam(c, stage, run)
    const open = this.open(run)
    const battles = nodes[run.node]
    battles.forEach((battle, at) => {
      this.drawBattle(c, battle, at, battles.length > 1, !open.includes(at))
    })
    ui.button(484, 434, 140, 28, 'В бой', () => this.fight(), { bold: true, active: true })
    const hints: Hint[] = [
      ['Enter', 'В бой'],
      ['Esc', 'Покинуть Зал'],
    ]
    if (battles.length > 1) hints.unshift(['←→', 'Бой'])
    ui.hints(hints, 16, 442)
  }

  private drawCycles({ budget, goals }: VuskStage, { down }: VuskRun): void {
    const { ui, game } = this
    const left = vuskLeft(game)
    const { x, y, w, h } = BAR
    ui.barredBox(CYCLES.x, CYCLES.y, CYCLES.w, CYCLES.h)
    ui.text('Циклы', CYCLES.x + 12, y - 1, { bold: true, col: MEMORY.blue })
    ui.bar(x, y, w, h, left / budget, MEMORY.blue, '#10183a')
    for (const goal of goals) {
      const at = x + Math.round((w * goal) / budget)
      rect(ui.ctx, MEMORY.ice, at, y - 3, 1, h + 6)
      ui.starMark(at + 0.5, y + h + 11, 6, left >= goal)
    }
    const right = CYCLES.x + CYCLES.w - 12
    const col = left >= goals[1] ? MEMORY.star : C.cream
    ui.text(`осталось ${left} из ${budget}`, right, y - 2, { size: 13, bold: true, align: 'right', col })
    ui.text(`Павших персонажей: ${down}`, right, y + 19, { size: 11, align: 'right', col: down > 1 ? C.bad : C.sub })
  }

  private drawTeam(c: Context, stage: VuskStage, { n, node }: VuskRun): void {
    const { ui, game } = this
    const { x, y, w, h } = TEAM
    ui.barredBox(x, y, w, h)
    vuskTeam(game, n, node).forEach((key, i) => {
      const kit = game.kitOf(key)
      ui.portraitCard(c, lookOf(kit, game), x + 10 + 54 * i, y + 9, 48, { soon: true, elem: CHARS[kit].elem })
    })
    const [left, room] = [x + 232, w - 244]
    const { text } = stage.turb
    const rule = 'Энергия на старте: 50%. Техники команды срабатывают в начале боя.'
    const told = t(`Турбулентность: ${text}`, `Turbulence: ${text}`)
    const lines = [rule, told].flatMap((one, i) => linesOf(ui, one, room, 2, { size: 11 }).map((line) => ({ line, i })))
    const top = y + Math.round((h - 14 * lines.length) / 2)
    lines.forEach(({ line, i }, k) => {
      ui.text(line, left, top + 14 * k, { size: 11, col: i ? MEMORY.ice : C.sub })
    })
  }

  private drawBattle(c: Context, { waves }: VuskBattleDef, i: number, two: boolean, won: boolean): void {
    const { ui } = this
    const { y, h } = BATTLES
    const w = two ? 300 : 608
    const x = BATTLES.x + 308 * i
    const picked = i === this.pick && !won
    ui.barredBox(x, y, w, h, picked ? C.brassHi : won ? MEMORY.dim : undefined)
    if (picked) rect(c, 'rgba(242, 220, 154, 0.07)', x + 2, y + 2, w - 4, h - 4)
    ui.text(two ? `Бой ${i + 1}` : 'Бой', x + 12, y + 8, { size: 13, bold: true, serif: true, col: picked ? C.gold : C.sub })
    vuskWaves(ui, c, waves, x + 4, y + 28, w - 8, h - 32, won)
    // Over the heads of the foes, who move above all that stands still.
    if (won) moving(() => stamp(ui, x + w / 2, y + 70, 'Пройден'))
    else ui.hit(x, y, w, h, () => this.choose(i))
  }

  private choose(i: number): void {
    if (i === this.pick) return this.fight()
    this.pick = i
    this.ui.sfx('select')
  }

  private fight(): void {
    const { ui, game } = this
    const run = vuskRun(game)
    if (!run) return
    this.open(run)
    dropMemory(ui)
    this.close()
    vuskFight(game, this.pick)
    ui.drainGameEvents()
  }

  private leave(): void {
    const { ui } = this
    vuskAbort(this.game)
    dropMemory(ui)
    ui.sfx('cancel')
    ui.openVusk(this.close)
  }

  key(key: Key | undefined): void {
    if (key === 'ok') this.fight()
    else if (key === 'back') leaveStage(this.ui, () => this.leave())
    else if (key === 'left' || key === 'right') {
      const run = vuskRun(this.game)
      const open = run ? this.open(run) : []
      if (open.length < 2) return
      this.pick = open[(open.indexOf(this.pick) + (key === 'right' ? 1 : open.length - 1)) % open.length]
      this.ui.sfx('select')
    }
  }
}

export function openVuskRun(ui: UI, close: () => void = () => {}): void {
  if (ui.game) ui.push(new MemoryRun(ui, ui.game, close))
}
