import { expect, test } from 'vitest'
import '../../rules.ts'
import { eventBanners } from './banners/event.ts'
import { guestBanners } from './banners/guests.ts'
import { nightBanners } from './banners/night.ts'
import { pool } from './banners/pool.ts'
import { BANNERS, type BannerDef, WARP_POOL } from './banners.ts'
import { CHARS } from './heroes.ts'

test('every hero of the game is offered where the draws name him', () => {
  const joined = (pick: string) => Object.hasOwn(CHARS, pick)
  const named: Record<string, BannerDef> = { ...eventBanners, ...guestBanners, ...nightBanners }
  for (const [id, { stars = {} }] of Object.entries(named)) {
    expect(Object.keys(BANNERS[id]?.stars ?? {}), id).toEqual(Object.keys(stars).filter(joined))
  }
  expect(WARP_POOL.four.filter(joined)).toEqual(pool.four.filter(joined))
})
