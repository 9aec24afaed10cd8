// Taiplo's ultimate: the fan opens, the deal is struck, and the sky pays.
import { mix } from '../../../art/colours.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eased, ell, flare, hero, hump, hx, lerp, seg, shine } = Kit
function dealOfTheCentury(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const open = eased(t, 0.2, 0.7)
  const bloom = seg(t, 0.8, 1.45)

  const her = {
    s: Kit.WHOLE.s,
    pose: t < 0.2 ? 'stand' : bloom > 0 ? 'strike' : t > 0.6 ? 'raise' : 'reach',
    v: { ...Kit.without(P, 'fan'), mood: 'sly', closed: bloom > 0.4 },
  } as const
  const { x: handX, y: handY } = Kit.handOf(S, P.look, 78, Kit.WHOLE.y, { k: 2, ...her })

  Kit.skyOf(g, '#3a2a5c', '#f4b068', [0.55, '#a8587a'])
  g.globalAlpha = 0.45
  for (let i = 0; i < 6; i++) Fours.cloud(g, ((87 * i + 12 * T) % 520) - 100, 60 + 140 * hx(i, 3, 104), 20 + 14 * hx(i, 4, 104))
  g.globalAlpha = 1
  // A terrace over the roofs, with those who get their share.
  Kit.rect(g, '#7a4a2c', -60, 186, 440, 60)
  Kit.rect(g, '#c88a50', -60, 186, 440, 3)
  for (let x = -56; x < 380; x += 16) Kit.rect(g, '#b8402c', x, 158, 4, 28)
  Kit.rect(g, '#d85a3c', -60, 154, 440, 5)
  for (const [i, ally] of Kit.otherAllies(P).entries())
    Kit.standing(S, ally, 206 + 44 * i, 0.56, bloom > 0.2 ? { pose: 'lift', v: { mood: 'smile' } } : {})
  // Her lightning strikes a cloud, and the cloud pays out.
  const paid = eased(bloom, 0.1, 0.5)
  if (during(bloom, 0, 0.5)) {
    Kit.flash(g, '#28104c', 0.4 * (1 - 2 * bloom))
    for (let i = 0; i < 3; i++) Kit.liveBolt(S, [handX + 16, handY - 24, 222 + 22 * i, 62], i, P.col, 2)
  }
  const purse = Math.max(0.15, paid)
  shine(g, 250, 60, 110, '#ffd050', 0.75 * paid)
  for (const [i, [x, y, r]] of [
    [206, 56, 18],
    [296, 57, 17],
    [230, 48, 25],
    [274, 47, 26],
    [252, 54, 27],
  ].entries())
    for (const [ink, up] of [
      [mix('#6a4a74', '#c88a28', purse), 0],
      [mix('#9a7a9c', '#ffe488', purse), 5],
    ] as const)
      ell(g, ink, x + 2 * Math.sin(T + i), y - up, r - up / 2, 0.62 * (r - up))
  shine(g, handX, handY, 70, '#ffe090', 0.5 * hump(bloom))
  hero(S, P, 78, Kit.WHOLE.y, her)
  Fours.fan(g, handX, handY, 34 * open, -0.95 - 1.1 * open, -0.95 + 1.1 * open, '#f0dcb0')
  // It rains coins, and heaps grow at everybody's feet.
  const coin = (x: number, y: number, thin: number): void => {
    ell(g, '#8a5410', x, y, 4 * thin + 1, 5)
    ell(g, '#ffe070', x, y, 4 * thin, 4)
    if (thin > 0.5) Kit.rect(g, '#c88a20', x - 0.5, y - 2, 1, 4)
  }
  for (let i = 0; paid > 0 && i < 34; i++) {
    const fallen = (2.1 * t + hx(i, 5, 104)) % 1
    if (fallen < 1.6 * (bloom - 0.1)) coin(196 + 112 * hx(i, 6, 104), lerp(64, 204, fallen ** 1.4), Math.abs(Math.sin(9 * T + i)))
  }
  for (let i = 0; i < 39; i++) {
    const [heap, n] = [i % 3, Math.floor(i / 3)]
    if (n < 13 * seg(bloom, 0.3, 1))
      coin(
        206 + 44 * heap + (n < 7 ? 6 * (n - 3) : n < 11 ? 6 * (n - 8.5) : 6 * (n - 11.5)),
        208 - (n < 7 ? 0 : n < 11 ? 5 : 10),
        1,
      )
  }
  flare(S, '#fff4c8', 0.5, 0.8, 0.93)
}

export const taiploUlt = {
  ult: {
    line: 'По рукам! Удача ваша, проценты мои.',
    side: 'r',
    v: { mood: 'sly' },
    team: 'buff',
    d: 1.5,
    sfx: [
      [0.2, 'whoosh'],
      [0.6, 'glint'],
      [0.8, 'buff'],
      [1, 'coin'],
    ],
    act: dealOfTheCentury,
  },
} satisfies Partial<Kit.HeroFilms>
