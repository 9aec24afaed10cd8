// The English of what battles show of this hero.
import { addEnDict } from '../../../core/english/record.ts'

// Some keys are finished results of the templates in overlay.ts, such as the tags with a 1 filled
// in, so reword both together.
addEnDict({
  'Ударит всех врагов после абсолютной техники союзника, раз за каждого.':
    'Strikes all enemies after the Ultimate of an ally, once for each.',
  'Макс. HP выше, пока открыта Зона.': 'Max HP is higher while the Zone is open.',
  'Зона 1': 'Zone 1',
  'Осв 1': 'Cons 1',
  'За каждую цель атаки союзника бьёт на 12% её макс. HP.': 'Strikes for 12% of her Max HP for each target that an ally attacks.',
})
