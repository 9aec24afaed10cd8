// The film of the guild's banners. A hero's own scene is the blast.ts of its room.
import { FAMILIES } from '../screen/families.ts'
import './blast.en.ts'
import { CUTS } from './cuts.ts'
import { CINE, ExplosionShow } from './show.ts'

Object.assign(FAMILIES.guild, {
  film: ExplosionShow,
  cine: CINE,
  ownScene: (id: string) => CUTS[id === 'grobrax' ? 'dytron' : id]?.beats.length ?? 0,
})
