// What a battle brought, or what can be done after a defeat.
import type { Context } from '../../art/canvas.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { fmt } from '../../core/format.ts'
import { expToNext } from '../../core/growth.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { shortName } from '../../shell/field/hud-cards.ts'
import { shadeStage } from '../../shell/stage.ts'
import { thumbRow } from '../../shell/touch/rows.ts'
import { UI } from '../../shell/ui.ts'
import type { BattleOutcome } from '../../world/battle-options.ts'
import { levelCap } from '../../world/growth/phases.ts'
import { PARTY } from '../../world/levels.ts'

const MAX_LVL = 80

function drawVictory(ui: UI, c: Context, result: BattleOutcome): void {
  const { game } = ui
  if (!game) return
  ui.win(90, 60, 460, 360, { title: 'Победа' })
  let x = 120
  x += ui.money(x, 84, 'exp1', `Опыт +${result.exp ?? 0}`) + 18
  x += ui.money(x, 84, 'credits', `+${fmt(result.credits ?? 0)}`) + 18
  if (result.jade) ui.money(x, 84, 'jade', `+${result.jade}`)
  game.state.party.slice(0, PARTY).forEach((key, i) => {
    drawGrowth(
      ui,
      c,
      key,
      108 + 106 * i,
      result.levelUps.some((up) => up.key === key),
    )
  })
  if (result.items?.length) {
    ui.text('Добыча', 108, 250, { bold: true, serif: true, col: C.gold })
    result.items.slice(0, 6).forEach((item, i) => {
      ui.text(`◆ ${item}`, 114, 270 + 15 * i, { size: 11 })
    })
  }
  // Above the hint, however many there are.
  const { lines } = result
  lines.forEach((line, i) => {
    ui.text(line, 320, Math.min(364, 392 - 14 * lines.length) + 14 * i, { size: 11, align: 'center', col: C.pink })
  })
  ui.hints([['Enter', 'Продолжить']], 320, 394, { align: 'center' })
}

/** A member of the party and the way to the next level. */
function drawGrowth(ui: UI, c: Context, key: string, x: number, grown: boolean): void {
  const { game } = ui
  const entry = game?.state.roster[key]
  if (!game || !entry) return
  const kit = game.kitOf(key)
  const { lvl, exp } = entry
  ui.portraitCard(c, lookOf(kit, game), x + 18, 112, 64, { elem: CHARS[kit]?.elem })
  ui.text(shortName(ui, key), x + 50, 182, { size: 11, bold: true, align: 'center' })
  ui.text(`ур. ${lvl}`, x + 50, 197, { size: 10, align: 'center', col: C.sub })
  const note = (text: string, col: string) => ui.text(text, x + 50, 226, { size: 10, bold: true, align: 'center', col })
  if (lvl < MAX_LVL && lvl >= levelCap(game, key)) {
    ui.rail(x + 12, 216, 76, 1, C.brassHi)
    note('Нужно возвышение', C.gold)
    return
  }
  ui.rail(x + 12, 216, 76, exp / expToNext(lvl), '#80c0ff')
  if (grown) note('▲ Новый уровень', C.ok)
}

/** Darkens the battle behind its result. Nothing that lies there can be clicked: a click closes the result. */
export function veilBattle(ui: UI, c: Context, alpha: number, colour: string): void {
  shadeStage(ui, c, alpha, colour)
  ui.hit(0, 0, W, HGT, () => ui.closeResult())
}

/** The ways on after a defeat, from `y` down. */
export function drawLoseOptions(ui: UI, result: BattleOutcome, y: number): void {
  const step = thumbRow(ui, 34, 50)
  ui.loseOptions(result).forEach(({ label }, i) => {
    ui.button(170, y + step * i, 300, 26, label, () => ui.loseChoice(i), { active: i === ui.bt?.loseSel })
  })
}

const resultPanel = extend(UI, {
  drawResult(c: Context): void {
    const { bt } = this
    const result = bt?.result
    if (!bt || !result) return
    veilBattle(this, c, 0.62, '2, 3, 12')
    if (result.lost) this.drawDefeat(result)
    else if (result.fled) {
      this.win(190, 190, 260, 80, { title: 'Отступление' })
      this.hints([['Enter', 'Продолжить']], 320, 232, { align: 'center' })
    } else drawVictory(this, c, result)
  },

  drawDefeat(result: BattleOutcome): void {
    this.win(140, 150, 360, 160, { title: 'Поражение', border: '#d86060' })
    this.text('Команда не выдержала…', 320, 176, { size: 14, serif: true, align: 'center' })
    drawLoseOptions(this, result, 212)
  },
})

type ResultPanel = typeof resultPanel
declare module '../../shell/ui.ts' {
  interface UI extends ResultPanel {}
}
