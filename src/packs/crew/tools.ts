// Who of the crew strikes out of turn, in this order.
import { withHero } from '../../battle/moments.ts'

export const withKaiskyn = withHero('kaiskyn')
export const withQuainyk = withHero('quainyk')
export const withSkazhegy = withHero('skazhegy')
