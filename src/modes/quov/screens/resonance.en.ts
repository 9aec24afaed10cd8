// The English of resonance.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Резонанс!': 'Resonance!',
  'Резонанс Пути откроют 3 благословения вашего Пути.': 'Three blessings of your Path unlock the Path Resonance.',
  'Резонанс копит энергию: 50%.': 'The Resonance is charging: 50%.',
})
