import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'КОФЕ ОТ КВАЙНИК': "QUAINYK'S COFFEE",
  '«Горько».': '"Bitter."',
  'ТОЛЬКО ЧЁРНЫЙ': 'ONLY BLACK',
  'чем горше, тем лучше': 'the more bitter, the better',
  'Динамика межзвёздной': 'Dynamics of Interstellar',
  навигации: 'Navigation',
  'грав. манёвр': 'slingshot',
  'УЧЕБНЫЙ КАНАЛ · ЛЕКЦИЯ 1': 'LEARNING CHANNEL · PART 1',
  'ДОСМОТР БАГАЖА': 'BAGGAGE CHECK',
  'ОБЪЕКТ ДВИЖЕТСЯ': 'OBJECT IS MOVING',
  'ВЛАДЕЛЕЦ: КВАЙНИК': 'OWNER: QUAINYK',
  один: 'one',
  два: 'two',
  три: 'three',
})
