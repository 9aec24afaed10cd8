// What the squad exchange adds to its fights and to the field: the cage in the lake, the golem's phases, a mage on one's back.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { rect } from '../../art/shapes.ts'
import type { Battle } from '../../battle/battle.ts'
import type { BattleScreenState } from '../../battle/screen/state.ts'
import { alive } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { extend, wrap } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import type { Dir } from '../../world/map-def.ts'
import { C, W } from '../constants.ts'
import { UI } from '../ui.ts'

const PANEL = 'rgba(6,10,28,0.82)'
const WATER = '#8ad0ff'
/** The share of its health below which the cage is in danger. */
const DANGER = 0.35

/** The golem whose phase stands under the boss bar. */
const golemOf = (battle: Battle): BattleUnit | undefined => battle.enemies.find((foe) => foe.data.proto && alive(foe))

const overlays = extend(UI, {
  /** The cage that keeps the priestess whole while she cleans the lake. */
  drawWard(c: Context, { name, hp, max, turns, total }: NonNullable<BattleScreenState['ward']>): void {
    const [x, y] = [W / 2 - 110, 46]
    rect(c, PANEL, x, y, 220, 38)
    for (const edge of [y, y + 37]) rect(c, C.brass, x, edge, 220, 1)
    const status = turns > 0 ? t(`Очищение: ещё ${turns}`, `Purifying: ${turns} more`) : 'Вода чистая'
    this.text(status, x + 212, y + 5, { size: 10, align: 'right', col: WATER })
    const room = 196 - this.measure(status, 10)
    this.text(this.clip(name, room, 11, true), x + 8, y + 4, { size: 11, bold: true, col: C.gold })
    rect(c, '#1a1420', x + 8, y + 22, 204, 8)
    rect(c, hp / max > DANGER ? '#c8a050' : '#d84a3a', x + 9, y + 23, Math.round((202 * Math.max(0, hp)) / max), 6)
    rect(c, WATER, x + 8, y + 32, Math.round((204 * (total - turns)) / total), 2)
    for (let i = 1; i < total; i++) rect(c, 'rgba(0,0,0,0.25)', x + 8 + Math.round((204 * i) / total), y + 31, 1, 3)
  },

  /** What the golem lets through just now: the name of its phase, what helps, and a colour. */
  protoPhase({ flags }: BattleUnit): [title: string, hint: string, col: string] {
    if (!flags.protoInit || flags.barrier) return ['Барьер', 'Урон проходит только от Зибек', WATER]
    if (flags.legs) return [t('Ноги', 'Legs'), 'Урон снижен, нужен Взрыв Гроракс', '#ffb040']
    const turns = flags.coreT ?? 0
    return [
      'Ядро открыто',
      t(`Кража Пугригре! Перегрев через ${turns}`, `Pugrigre can steal it! Overheats in ${turns}`),
      '#ffd040',
    ]
  },

  drawProto(c: Context, battle: Battle): void {
    const golem = golemOf(battle)
    if (!golem) return
    const [title, hint, col] = this.protoPhase(golem)
    // Under the boss bar.
    const [x, y] = [W / 2 - 130, this.wide() ? 88 : 64]
    rect(c, PANEL, x, y, 260, 30)
    rect(c, col, x, y, 3, 30)
    this.text(t('Фаза: ', 'Phase: ') + inLang(title), x + 10, y + 3, { size: 11, bold: true, col })
    this.text(hint, x + 10, y + 16, { size: 10 })
  },

  /** Grorax on the player's back; called before the player is drawn, and after. */
  drawCarry(c: Context, x: number, y: number, dir: Dir, before: boolean): void {
    const { game } = this
    if (!game?.state.flags.ks_carry || before === (dir === 'up')) return
    const side = dir === 'left' ? 6 : dir === 'right' ? -6 : 0
    Gfx.drawSprite(c, lookOf('grorax', game), dir, 0, x + side, y - 12)
  },
})

/** What comes and goes leaves the golem's phase and the cage free: `beside` tells how far it moves for the cage. */
function clearOfPanels(ui: UI, beside: readonly [x: number, y: number], paint: () => void): void {
  const battle = ui.game?.battle
  const move = battle && golemOf(battle) ? ([0, 32] as const) : ui.bt?.ward && beside
  if (!move) return paint()
  ui.ctx.save()
  ui.ctx.translate(...move)
  paint()
  ui.ctx.restore()
}

wrap(
  UI,
  'drawActionBanner',
  (previous) =>
    function (...args) {
      clearOfPanels(this, this.wide() ? [255, 8] : [0, -4], () => previous.apply(this, args))
    },
)

wrap(
  UI,
  'drawBattleMessage',
  (previous) =>
    function (...args) {
      clearOfPanels(this, [0, this.wide() ? 4 : 28], () => previous.apply(this, args))
    },
)

type Overlays = typeof overlays
declare module '../ui.ts' {
  interface UI extends Overlays {}
}
