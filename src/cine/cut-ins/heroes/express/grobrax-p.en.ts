// The English of the films of Grobrax with the lance.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Все за меня, будет жарко!': 'Behind me, this gets hot!',
  'Погреемся!': "Let's warm up!",
  'Магма, вперёд!': 'Go, magma!',
})
