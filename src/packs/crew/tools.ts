// Who of the crew answers first, where several answer at once.
import { withHero } from '../../battle/moments.ts'

// They strike out of turn in this order.
export const withKaiskyn = withHero('kaiskyn')
export const withQuainyk = withHero('quainyk')
export const withSkazhegy = withHero('skazhegy')

// They answer an ally's action in this order.
export const withFlyhusi = withHero('flyhusi')
export const withSkofyblak = withHero('skofyblak')
