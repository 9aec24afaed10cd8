// Small banners for tests of the draws: stars, cones and parties, and a standard pool.
import { afterAll, beforeAll } from 'vitest'
import { type BannerDef, type BannerStar, WARP_POOL } from '../../core/content/banners.ts'

const star = (row: Partial<BannerStar> = {}): BannerStar => ({ title: '', four: ['t_four', 'cone:t_card4'], ...row })
const banner = (row: Partial<BannerDef> = {}): BannerDef => ({ name: 'Прыжок', kind: '', pass: 't_pass', ...row })
const heroes = banner({ stars: { t_star: star({ name: 'Звезда' }), t_other: star(), t_third: star() } })
const cones = banner({ stars: { t_star: star({ cone: 't_sig' }), t_other: star({ cone: 't_sig2' }) } })

export const testBanners: Readonly<Record<string, BannerDef>> = {
  std: banner(),
  ev: heroes,
  cone: cones,
  sig: { ...heroes, extra4: ['t_extra'] },
  amp: cones,
  conv: heroes,
  forge: cones,
  guild: { ...heroes, party: true, pass: 't_mana' },
  wiz: { ...cones, party: true },
  mid: heroes,
  comp: cones,
  con: heroes,
  alley: cones,
}

export function useTestPool(): void {
  const pools = { ...WARP_POOL }
  beforeAll(() => {
    const four = ['t_old4', 't_four', 'cone:t_card4']
    Object.assign(WARP_POOL, { five: ['t_five', 'cone:t_card5'], four, three: ['cone:t_card3'] })
  })
  afterAll(() => void Object.assign(WARP_POOL, pools))
}
