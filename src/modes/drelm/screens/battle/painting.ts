// The pictures of the foes that follow each other in a node.
import { context2d, mkCanvas } from '../../../../art/canvas.ts'
import { foeId } from '../../../../art/foes/table.ts'
import { Gfx } from '../../../../art/gfx.ts'
import type { BattleScreenState } from '../../../../battle/screen/state.ts'
import type { Chore } from '../../../../battle/screen/warm-up.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { HGT } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { DrelmWave } from '../../types.ts'
import { special } from '../../waves.ts'

/** At this time a foe shows its second picture. */
const SECOND = 0.5

function choresOf({ pool }: DrelmWave): Chore[] {
  const c = context2d(mkCanvas(1, 1))
  return pool.flatMap(([id]) => {
    const foe = ENEMIES[id]
    const rare = special(id)
    const marked = { ...foe, drelmRim: rare, drelmGhost: !rare }
    const size = foe.boss ? 200 : foe.elite ? 140 : 104
    const times = Gfx.foeMoves(foeId(foe)) ? [0, SECOND] : [0]
    return [...times.map((t) => () => Gfx.drawEnemy(c, marked, 0, 0, size, { t })), () => Gfx.foeIcon(c, foe, 0, 0, 34)]
  })
}

/** They are painted before they come: behind the curtain, and while the player thinks. */
export function addChores(ui: UI, { chores: { now, later } }: BattleScreenState, waves: readonly DrelmWave[]): void {
  // The terrace stands before another backdrop, which is painted by itself.
  for (const chores of [now, later]) chores.unshift(() => Gfx.bgCanvas('grx_night', ui.vw, HGT, ui.wide()))
  now.push(...choresOf(waves[0]))
  later.push(...waves.slice(1).flatMap(choresOf))
}
