// The pass is dealt to Greglair among the tiles. She sleeps through it, and wins.
import { SERIF } from '../../../art/stage.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { tile } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { tileTable } from '../scenes/sets.ts'

const { CX, CY, eOut, lerp, seg } = Kit
const { sin, cos, PI } = Math

/**
 * Deals four tiles from above the picture, k being the share of the shot that has passed. The
 * first three have face 0 and the fourth has face 2. The pass then appears over that odd fourth
 * tile.
 */
const deal: Kit.Shot = (S, P, k) => {
  const { g } = S
  tileTable(g)
  for (let i = 0; i < 4; i++) {
    // Each deal takes 0.15 of the shot and the next starts 0.2 after it: the last one runs from
    // 0.75 to 0.9.
    const e = eOut(seg(k, 0.15 + 0.2 * i, 0.3 + 0.2 * i))
    if (e <= 0) continue
    Kit.shadow(g, 100 + 34 * i, 194, 26 * e)
    // Falls from (160, -20) to its place in the row, the last at x 100 + 34 * 3 = 202. The turn of
    // 4 unwinds to 0 as it lands.
    tile(g, lerp(160, 100 + 34 * i, e), lerp(-20, 180, e), 1.8, i < 3 ? 0 : 2, 4 * (1 - e), e)
  }
  // Waits until 0.9, when the fourth tile has come to rest at the same x of 202.
  Kit.pass(g, P, 202, 170, { s: 1.2, rot: -0.1, a: seg(k, 0.9, 1) })
}

const winningHand: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  // The one switch of this shot. Eyes, mouth, the z and the twinkle change at 0.45, which is 1.1 +
  // 0.45 * 1.0 = 1.55 on the entrance's clock, where the 'glint' sounds.
  const asleep = k < 0.45
  tileTable(g)
  S.bust(P.look, 120, Kit.BASELINE, 160, { v: asleep ? { closed: true } : { mouth: 'open' } })
  // Three equal tiles stand 26 apart, and the pass at 274 takes the next place, so it reads as the
  // fourth of the set.
  for (const x of [196, 222, 248]) tile(g, x, 160, 2, 0)
  Kit.pass(g, P, 274, 160, { s: 1.5 })
  // The z climbs from 60 to 40, swaying 3 to either side, and jumps back down each time T passes a
  // whole number.
  if (asleep) Kit.lettering(g, 'z', 150 + 3 * sin(4 * T), 60 - 20 * (T % 1), `bold 12px ${SERIF}`, 'rgba(255, 255, 255, 0.8)')
  else Kit.twinkle(g, 274, 160, 12, 1 - seg(k, 0.45, 0.8))
}

const champion: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  // Draws one half of a ring of five tiles: the near half, low in the picture, or the far one.
  // Called with both values it draws each tile exactly once, since a sine of 0 counts as far.
  const tiles = (near: boolean): void => {
    for (let i = 0; i < 5; i++) {
      // 0.4 * PI is a fifth of a full turn, so the five are evenly spaced while T carries them
      // round.
      const angle = T + 0.4 * PI * i
      // `>` binds before `===`, so this compares the side the tile is on with the side asked for.
      // The ring is 70 wide and 20 high to each side of its centre, which makes it look tilted.
      if (sin(angle) > 0 === near) tile(g, CX + 70 * cos(angle), CY - 110 + 20 * sin(angle), 1, i, 0.3 * cos(angle))
    }
  }
  // The order inside makes the tiles circle her: the far half, then the stand, her pose and the
  // pass, then the near half over them.
  Kit.settle(g, k, 1, () => {
    tileTable(g)
    tiles(false)
    Kit.stand(g, '#7870ff')
    Kit.pose(S, P)
    Kit.held(S, P, 1, { s: 0.8, rot: 0.3, glow: 0.5 })
    tiles(true)
  })
}

// The sounds are timed from the start of the entrance and the cuts fall at 1.1 and 2.1, so moving
// a cut means moving its sounds. The snaps and the 'ticket' go with the four tiles of `deal`, the
// 'glint' with her waking, and the 'shuffle' with the start of the last shot.
addEntrance('greglair', {
  d: 3.2,
  line: 'М-м... я выиграла? Поездку? Чудесно. Если спросят из архива, вы меня не вытягивали.',
  sfx: [
    [0.3, 'snap'],
    [0.5, 'snap'],
    [0.7, 'snap'],
    [0.9, 'ticket'],
    [1.55, 'glint'],
    [2.1, 'shuffle'],
  ],
  act: Kit.shots([1.1, 2.1], [deal, winningHand, champion]),
})
