// The English of hidden.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Секретный пропуск': 'Secret Pass',
  'Билет, напечатанный дома. На обороте маркером: «Klusaihax. Примет только шестой терминал». Уголок приклеен жвачкой.':
    'A ticket printed at home. On its back in marker: "Klusaihax. Only the sixth terminal takes it". One corner is stuck down with chewing gum.',
})
