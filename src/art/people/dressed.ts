// Somebody with a look, as the painters of figures and sprites ask for its accessories.
import type { AccessoryName } from './accessories.ts'
import type { Colour, Look } from './look.ts'
import { accOf, wornColour } from './palette.ts'

export class Dressed {
  readonly look: Look

  constructor(look: Look) {
    this.look = look
  }

  has(name: AccessoryName): boolean {
    return !!accOf(this.look, name)
  }

  /** The colour of an accessory, `plain` when it is worn without one; nothing when it is not worn. */
  worn(name: AccessoryName, plain: Colour): Colour | undefined {
    return wornColour(this.look, name, plain) || undefined
  }
}
