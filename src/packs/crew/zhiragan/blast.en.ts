// The English of Zhiragan in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'лекарь?': 'healer?',
  Возраст: 'Age',
  СТАРЕЙШИНА: 'ELDER',
  'Мне триста лет!': 'I am three hundred!',
  'Принимать внутрь, снаружи и сверху!': 'To be taken internally, externally and from above!',
  'Кто тут у нас большая девочка?': "And who's a big girl, then?",
  'Меня не подняли. Я возвысилась.': 'I was not picked up. I ascended.',
  'Рецепт для гильдии: меньше жаб, больше сладкого. Сладкое сдавать мне.':
    'Prescription for the guild: fewer toads, more sweets. Hand the sweets to me.',
})
