// The film of the guild's banners: its opening, its ways to show a result, and every hero's scene.
import { CHARS } from '../../core/content/heroes.ts'
import type { Looks } from '../../look.ts'
import { coneResult, heroResult } from '../film/samples.ts'
import { filmLooks, filmStrip, playing, revealed } from '../film/test-films.ts'
import { keyOf } from './cast.ts'
import { CUTS } from './cuts.ts'
import { ExplosionShow } from './show.ts'

const HEROES = Object.keys(CHARS).filter((id) => keyOf({ id }) in CUTS)

export default {
  ...filmLooks('blast', ExplosionShow, HEROES),
  'blast-cut/dyfyn': filmStrip(ExplosionShow, { ...heroResult('grobrax'), gender: 'f' }),
  'blast-hero/dyfyn': playing(ExplosionShow, () => [{ ...heroResult('grobrax'), gender: 'f' }], revealed),
  'blast-stranger': playing(ExplosionShow, () => [heroResult('flyhusi')], revealed, '0.4'),
  'blast-stranger-strip': filmStrip(ExplosionShow, heroResult('flyhusi'), 2),
  'blast-cone-strip': filmStrip(ExplosionShow, coneResult(5), 2),
} satisfies Looks
