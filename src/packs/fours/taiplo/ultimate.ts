// Taiplo's ultimate: the fan opens, the deal is struck, and the sky pays.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { during, eased, ell, eOut, flare, hero, hump, hx, seg, shine } = Kit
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
  if (during(bloom, 0, 1)) {
    Kit.flash(g, '#28104c', 0.35 * (1 - bloom ** 3))
    for (let i = 0; i < 4; i++) Kit.liveBolt(S, [handX, handY, handX + 44 * (i - 1), -10], i, P.col, 2, 1 - bloom ** 3)
  }
  shine(g, handX, handY, 70, '#ffe090', 0.5 * hump(bloom))
  hero(S, P, 78, Kit.WHOLE.y, her)
  Fours.fan(g, handX, handY, 34 * open, -0.95 - 1.1 * open, -0.95 + 1.1 * open, '#f0dcb0')
  for (let i = 0; bloom > 0 && i < 18; i++) {
    // Coins from her fan, an arch for each of the others.
    const way = eOut(Kit.cl(1.5 * bloom - 0.03 * i))
    const { x, y } = Kit.thrown(
      { x: handX, y: handY },
      { x: 200 + 44 * (i % 3) + 12 * hx(i, 5, 104), y: 190 },
      way,
      40 + 50 * hx(i, 6, 104),
    )
    ell(g, '#8a5410', x, y, 4, 4)
    ell(g, '#ffe070', x, y, 3, 3)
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
