// The film of the guild's banners. `cuts.ts` has the heroes' scenes, `heroes/` paints them with `kit.ts`.
import { FAMILIES } from '../screen/families.ts'
import './blast.en.ts'
import { CUTS } from './cuts.ts'
import './heroes/index.ts'
import { CINE, ExplosionShow } from './show.ts'

Object.assign(FAMILIES.guild, {
  film: ExplosionShow,
  cine: CINE,
  ownScene: (id: string) => CUTS[id === 'grobrax' ? 'dytron' : id]?.beats.length ?? 0,
})
