// The foes of the score attack on the stage: each in its place of the line, with its tags, and what drifts before them.
import type { Context } from '../../../../art/canvas.ts'
import type { Battle } from '../../../../battle/battle.ts'
import type { EnemyLayout } from '../../../../battle/screen/pack-hooks.ts'
import type { Spot } from '../../../../battle/screen/placement.ts'
import type { BattleScreenState } from '../../../../battle/screen/state.ts'
import { alive } from '../../../../battle/stats.ts'
import type { BattleUnit } from '../../../../battle/unit.ts'
import { rect } from '../../../../cine/kit/shapes.ts'
import { extend, wrap } from '../../../../core/extend.ts'
import { t } from '../../../../core/language.ts'
import { UI } from '../../../../shell/ui.ts'
import { PIGGY } from '../../foe.ts'
import { TUN } from '../../tuning.ts'
import { type DrelmShown, inDrelm, shownOf } from './shown.ts'

const CENTRE = { narrow: 354, wide: 532 }
const WIDE_SHARE = 0.78
const LIFT = 40

const pitchOf = ({ drelmMax }: BattleUnit): number => (drelmMax === 4 ? TUN.pitch[4] : TUN.pitch[5])

/** The x of a foe's place. A boss stands in the middle and takes more room. */
export function slotX(u: BattleUnit, wide: boolean): number {
  const [centre, share] = wide ? [CENTRE.wide, WIDE_SHARE] : [CENTRE.narrow, 1]
  const { drelmSlot: slot, drelmMax, drelmBossWave } = u
  const max = drelmMax || 5
  if (!drelmBossWave) return centre + (slot - (max - 1) / 2) * pitchOf(u) * share
  const away = slot - Math.floor(max / 2)
  if (!away) return centre
  const far = TUN.bossPitch / 2 + TUN.bossSide / 2 + (Math.abs(away) - 1) * TUN.bossSide
  return centre + Math.sign(away) * far * share
}

function lineOf({ foes, fade }: BattleScreenState, wide: boolean): EnemyLayout {
  const shown = foes.filter((u) => u.appear && (fade.get(u) ?? 1) > 0).sort((a, b) => a.drelmSlot - b.drelmSlot)
  return new Map(
    shown.map((u) => {
      const { boss, elite } = u.data
      const y = !wide ? 290 : u.drelmSlot % 2 ? 304 : 266
      return [u, { x: slotX(u, wide), y, s: boss ? 200 : elite ? 140 : 104 }]
    }),
  )
}

wrap(
  UI,
  'enemyLayout',
  (previous) =>
    function () {
      const { bt } = this
      if (!bt || !inDrelm(this)) return previous.call(this)
      const wide = this.wide()
      if (bt.layout?.wide !== wide) bt.layout = { wide, spots: lineOf(bt, wide) }
      return bt.layout.spots
    },
)

/** In the wide layout the bars of a large foe in the front row go above those of its neighbours. */
function barsAt(ui: UI, u: BattleUnit, at: Spot): Spot {
  if (!u.data.elite || !ui.wide() || u.drelmSlot % 2 === 0) return at
  const beside = [...ui.enemyLayout().keys()].some(({ data, drelmSlot }) => data.elite && Math.abs(drelmSlot - u.drelmSlot) === 1)
  return beside ? at : { ...at, y: at.y - LIFT }
}

wrap(
  UI,
  'enemyHud',
  (previous) =>
    function (c, u, at) {
      if (!this.bt || !inDrelm(this)) return previous.call(this, c, u, at)
      this.bt.tagW = (u.drelmBossWave ? TUN.bossSide : pitchOf(u)) - 6
      previous.call(this, c, u, barsAt(this, u, at))
    },
)

wrap(
  UI,
  'targetMark',
  (previous) =>
    function (c, u, at) {
      previous.call(this, c, u, inDrelm(this) ? barsAt(this, u, at) : at)
    },
)

wrap(
  UI,
  'withHeroTags',
  (previous) =>
    function (u, tags) {
      const all = previous.call(this, u, tags)
      if (!this.bt || !inDrelm(this)) return all
      if (u.dShat) all.unshift(`Раскол ×${u.dShat}`)
      if (u.data.boss && u.drelmVal && !u.dEloqOff) {
        all.unshift(`Риторика: ещё ${Math.max(1, TUN.eloq - shownOf(this.bt).kills)}`)
      }
      return all
    },
)

function drawFeathers(c: Context, { feathers }: DrelmShown): void {
  c.save()
  for (const { x, y, t: left, ph } of feathers) {
    const lean = Math.sign(Math.sin(7 * left + ph))
    c.globalAlpha = Math.min(1, 2 * left)
    const [at, top] = [Math.round(x), Math.round(y)]
    rect(c, '#ffffff', at - lean, top, 5, 1)
    rect(c, '#ffffff', at, top + 1, 6, 1)
    rect(c, '#a8dcff', at + lean, top + 2, 4, 1)
  }
  c.restore()
}

const stage = extend(UI, {
  drelmForeground(c: Context, _battle: Battle): void {
    const { bt } = this
    if (!bt || bt.ult) return
    drawFeathers(c, shownOf(bt))
    for (const [u, { x, y }] of this.enemyLayout()) {
      if (u.id !== PIGGY || !alive(u) || bt.fade.has(u)) continue
      const left = TUN.dazazarFlee - u.turnsTaken
      const text = left > 0 ? t(`Побег через ${left}`, `Runs off in ${left}`) : 'Сейчас сбежит'
      const w = Math.ceil(this.measure(text, 10, true)) + 12
      rect(c, '#1a1206', x - w / 2, y + 12, w, 15)
      rect(c, '#5a4214', x - w / 2 + 1, y + 13, w - 2, 13)
      this.text(text, x, y + 14, { size: 10, bold: true, align: 'center', col: left > 1 ? '#ffe060' : '#ffb0b0' })
    }
  },
})

wrap(
  UI,
  'drawBattle',
  (previous) =>
    function (c) {
      previous.call(this, c)
      const battle = inDrelm(this)
      const { bt } = this
      if (battle && bt && !bt.result && !bt.sub && bt.intro <= 0) this.drelmForeground(c, battle)
    },
)

type Stage = typeof stage
declare module '../../../../shell/ui.ts' {
  interface UI extends Stage {}
}
