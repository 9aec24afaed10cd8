// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Шарфы выше, держим стену!': 'Scarves up, hold the wall!',
})
