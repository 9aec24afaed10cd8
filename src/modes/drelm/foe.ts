// The piggy bank of the score attack. Elsewhere only the training range has it, so the lists of known foes leave it out.
import { ENEMIES, foes } from '../../core/content/foes.ts'
import { TUN } from './tuning.ts'

export const PIGGY = 'drelm_dazazar'

Object.defineProperty(ENEMIES, PIGGY, {
  value: foes({
    [PIGGY]: { ...ENEMIES.dazazar, name: 'Свинка-копилка последовательности', flee: TUN.dazazarFlee },
  })[PIGGY],
  enumerable: false,
  configurable: true,
  writable: true,
})
