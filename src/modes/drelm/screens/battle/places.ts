// Where the foes of the score attack stand: each in its place of the line.
import type { EnemyLayout, Spot } from '../../../../battle/screen/placement.ts'
import type { BattleScreenState } from '../../../../battle/screen/state.ts'
import type { BattleUnit } from '../../../../battle/unit.ts'
import type { UI } from '../../../../shell/ui.ts'
import { TUN } from '../../tuning.ts'

const CENTRE = { narrow: 354, wide: 532 }
const WIDE_SHARE = 0.78
const LIFT = 40

export const pitchOf = ({ drelmMax }: BattleUnit): number => (drelmMax === 4 ? TUN.pitch[4] : TUN.pitch[5])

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

export function lineOf({ foes, fade }: BattleScreenState, wide: boolean): EnemyLayout {
  const shown = foes.filter((u) => u.appear && (fade.get(u) ?? 1) > 0).sort((a, b) => a.drelmSlot - b.drelmSlot)
  return new Map(
    shown.map((u) => {
      const { boss, elite } = u.data
      const y = !wide ? 290 : u.drelmSlot % 2 ? 304 : 266
      return [u, { x: slotX(u, wide), y, s: boss ? 200 : elite ? 140 : 104 }]
    }),
  )
}

/** In the wide layout the bars of a large foe in the front row go above those of its neighbours. */
export function barsAt(ui: UI, u: BattleUnit, at: Spot): Spot {
  if (!u.data.elite || !ui.wide() || u.drelmSlot % 2 === 0) return at
  const beside = [...ui.enemyLayout().keys()].some(({ data, drelmSlot }) => data.elite && Math.abs(drelmSlot - u.drelmSlot) === 1)
  return beside ? at : { ...at, y: at.y - LIFT }
}
