// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вегикс добавляет свой удар к каждому удару союзников.': "Vegyx adds a blow of her own to each of the allies' blows.",
})
