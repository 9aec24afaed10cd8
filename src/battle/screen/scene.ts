// The battle stage, layer by layer.
import { type Context, oval } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import type { AbilityDef } from '../../core/content/abilities.ts'
import { extend } from '../../core/extend.ts'
import { HGT } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import type { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import { preview } from '../turns/preview.ts'
import type { BattleUnit } from '../unit.ts'
import { clickMarked } from './choosing.ts'
import { runFilm } from './film-gates.ts'
import { Films } from './films.ts'
import { drawAllyCard } from './hud/ally-cards.ts'
import { drawAlliesFieldWide, drawAlliesHudWide } from './hud/ally-field.ts'
import { drawCommands } from './hud/command-bar.ts'
import { conditionOf } from './hud/conditions.ts'
import { underBossBar } from './hud/enemy-hud.ts'
import { drawTopRight } from './hud/turn-order.ts'
import { drawBigBanner, drawCurtain, drawFloats } from './notices.ts'
import { ON_SCREEN } from './on-screen.ts'
import { bossOnShow, type EnemyLayout, type Spot } from './placement.ts'
import { type BattleScreenState, takesCommands } from './state.ts'

const present = ({ dead, gone }: BattleUnit): boolean => !dead && !gone

/** Everything that shakes: the backdrop and all who stand before it. */
function drawBattleField(
  ui: UI,
  c: Context,
  bt: BattleScreenState,
  battle: Battle,
  layout: EnemyLayout,
  aimed: boolean,
  boss: BattleUnit | undefined,
): void {
  const wide = ui.wide()
  c.drawImage(Gfx.bgCanvas(bt.bg, ui.vw, HGT, wide), ui.left, 0)
  for (const shown of ON_SCREEN) shown.behind?.(ui, c, bt, layout)
  if (wide) drawAlliesFieldWide(ui, c, battle)
  const foes = [...layout]
  if (wide) foes.sort(([, a], [, b]) => a.y - b.y)
  for (const [u, at] of foes) drawFoe(ui, c, bt, battle, u, at, aimed && bt.target === u)
  for (const [u, { x, y, s }] of foes) {
    if (present(u)) ui.hit(x - 0.35 * s, y - 0.9 * s, 0.7 * s, 0.9 * s, () => clickFoe(ui, u))
  }
  // Over all of them, so that a large foe covers nobody's bars. The target's name is longer than its room.
  foes.sort(([a], [b]) => Number(a === bt.target) - Number(b === bt.target))
  for (const [u, at] of foes) {
    const bars = boss && u !== boss && !wide ? underBossBar(at) : at
    if (!bt.fade.has(u)) {
      if (u !== boss) ui.enemyHud(c, u, bars)
      if (present(u)) for (const shown of ON_SCREEN) shown.overBars?.(ui, c, u, bars)
    }
    if (aimed && bt.target === u && present(u)) ui.targetMark(c, u, bars)
  }
  for (const { field, x, y, col } of ui.particles) {
    if (field) continue
    c.fillStyle = col
    c.fillRect(x, y, 3, 3)
  }
  for (const shown of ON_SCREEN) shown.over?.(ui, c, bt, layout)
}

/** The first click aims, the next one acts. */
function clickFoe(ui: UI, u: BattleUnit): void {
  const { bt } = ui
  if (!bt || bt.allyMode || !takesCommands(ui) || bt.sub) return
  if (bt.target === u && bt.pv) clickMarked(ui)
  else {
    bt.target = u
    ui.sfx('select')
  }
}

/** Works out what the picked action would do. True when the chosen foe is among those whom it strikes. */
function forecast(ui: UI, bt: BattleScreenState, battle: Battle): boolean {
  const open = takesCommands(ui) && !bt.sub
  if (open && !alive(bt.target)) bt.target = battle.living[0] ?? null
  const asked = open && !bt.auto && battle.current?.side === 'ally'
  bt.pv = asked ? preview(battle, bt.pick, bt.allyMode?.target ?? bt.target) : null
  if (!bt.pv) return battle.phase === 'input' && !bt.allyMode
  return forOneFoe(bt.pv.ab) || (!!bt.target && bt.pv.rows.has(bt.target))
}

/** Whether a foe is chosen for an ability, even one that takes no health. */
const forOneFoe = ({ target }: AbilityDef): boolean => target === 'single' || target === 'blast' || target === 'bounce'

function drawFoe(ui: UI, c: Context, bt: BattleScreenState, battle: Battle, u: BattleUnit, at: Spot, targeted: boolean): void {
  const { x, y, s } = at
  const seen = present(u) ? 1 : (bt.fade.get(u) ?? 1)
  if (!seen) return
  c.fillStyle = 'rgba(0, 0, 0, 0.35)'
  oval(c, x, y + 4, 0.3 * s, 8)
  c.fill()
  if (targeted || bt.pv?.rows.has(u)) {
    c.strokeStyle = `rgba(242, 220, 154, ${targeted ? (0.6 + 0.4 * Math.sin(6 * ui.t)).toFixed(2) : 0.45})`
    c.lineWidth = targeted ? 2 : 1
    if (targeted) oval(c, x, y + 4, 0.35 * s, 10)
    else oval(c, x, y + 4, 0.3 * s, 8)
    c.stroke()
  }
  const feet = y + 3 * Math.sin(2 * ui.t + x) + 40 * (bt.lunge.get(u) ?? 0)
  const flash = bt.flash.has(u) ? 0.7 : 0
  Gfx.drawEnemy(c, u.data, x, feet, s, { alpha: seen, flash, t: ui.t + 0.01 * x })
  if (conditionOf(ui, u).frozen) {
    c.fillStyle = 'rgba(170, 235, 255, 0.3)'
    oval(c, x, y - 0.42 * s, 0.34 * s, 0.46 * s)
    c.fill()
    ui.text('ЛЁД', x, y - 14, { size: 10, bold: true, align: 'center', col: '#c0f4ff' })
  }
  for (const shown of ON_SCREEN) shown.overFoe?.(ui, c, u, at, battle)
}

const scene = extend(UI, {
  drawBattle(c: Context): void {
    const { bt } = this
    const battle = this.game?.battle ?? this.lastBattle
    if (!bt || !battle) return
    if (bt.chores.now.length) {
      drawCurtain(this, c, bt.intro)
      return
    }
    if (bt.ult && !bt.ult.fading && runFilm(this, (film) => film.draw(c))) return
    const layout = this.enemyLayout()
    const boss = bossOnShow(this)
    const aimed = forecast(this, bt, battle)
    c.save()
    if (bt.shake > 0) c.translate((Math.random() - 0.5) * bt.shake, (Math.random() - 0.5) * bt.shake)
    drawBattleField(this, c, bt, battle, layout, aimed, boss)
    c.restore()

    if (boss) this.bossHud(c, boss)
    this.drawTurnOrder(c, battle)
    if (this.wide()) drawAlliesHudWide(this, c, battle)
    else for (const u of battle.allies) drawAllyCard(this, c, battle, u)
    drawCommands(this, c, battle)
    drawTopRight(this, c)
    this.drawDamageBoard(c, battle)
    for (const shown of ON_SCREEN) shown.panel?.(this, c, bt, battle)

    drawFloats(this, c, bt)
    if (bt.banner && bt.bannerT > 0) this.drawActionBanner(c, bt.banner, bt.bannerT, !!boss)
    if (bt.fcuts.length) Films.SkillCuts.drawFollow(this, c, bt.fcuts)
    if (bt.msg && bt.msgT > 0) this.drawBattleMessage(bt, !!boss)
    if (bt.big) drawBigBanner(this, c, bt.big)
    for (const shown of ON_SCREEN) shown.above?.(this, c, bt)
    bt.page?.draw(this, c)
    if (bt.intro > 0) drawCurtain(this, c, bt.intro)
    if (bt.sub) this.drawSub(c)
    if (bt.result) this.drawResult(c)
    if (bt.ult) runFilm(this, (film) => film.draw(c))
  },
})

type BattleScene = typeof scene
declare module '../../shell/ui.ts' {
  interface UI extends BattleScene {}
}
