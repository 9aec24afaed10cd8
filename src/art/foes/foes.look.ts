// Every foe: in battle, on the field and as an icon.
import { ENEMIES } from '../../core/content/foes.ts'
import type { Looks, Sheet } from '../../look.ts'
import { Gfx } from '../gfx.ts'
import { FOE_META, type FoeLike, foeId } from './table.ts'

const battleSize = (id: string, foe: FoeLike): number => FOE_META[id]?.size ?? (foe.boss ? 200 : foe.elite ? 140 : 104)

const SKY_BOSSES = /^(flyhusi_b|bigar_b|ebon|glaho|lf_)/

const sheet = (ids: readonly string[]): ReturnType<Sheet> =>
  ids.map((id) => {
    const foe: FoeLike = ENEMIES[id] ?? { id }
    return {
      label: id,
      size: [276, 212],
      back: '#39405c',
      paint: (g, t) => {
        Gfx.drawEnemy(g, foe, 104, 206, battleSize(id, foe), { t })
        Gfx.foeIcon(g, foe, 212, 4, 60)
        Gfx.foeIcon(g, foe, 212, 70, 26, { round: true })
        Gfx.fieldEnemy(g, foe, 226, 168, t, Boolean(foe.elite))
      },
    }
  })

export default {
  foes: () => sheet(Object.keys(FOE_META)),
  'foes-grethax': () =>
    sheet(
      Object.keys(FOE_META).filter(
        (id) => /^(abomination|ingenium|patrol|twig|sword|lotus)$/.test(ENEMIES[id]?.fam) || SKY_BOSSES.test(id),
      ),
    ),
  'foes-baitre': () => sheet(Object.keys(FOE_META).filter((id) => id.startsWith('ks_'))),
  'foes-arena': () =>
    sheet(
      Object.getOwnPropertyNames(ENEMIES)
        .filter((id) => ENEMIES[id].arena)
        .map((id) => foeId(ENEMIES[id])),
    ),
  /** Large enough to count pixels, in both frames. */
  'foes-close': () =>
    Object.keys(FOE_META).map((id) => ({
      label: id,
      size: [Gfx.foeMoves(id) ? 820 : 410, 410],
      back: '#39405c',
      paint: (g) => {
        g.imageSmoothingEnabled = false
        for (const frame of [0, 1]) g.drawImage(Gfx.foeCanvas(id, 100, frame), 5 + 410 * frame, 5, 400, 400)
      },
    })),
} satisfies Looks
