// The English of Quadyk's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чайная у заставы': 'The Tea House by the Gate',
  'Красные столбы': 'Red Pillars',
  'Дело номер два, одно из многих. Она вбежала с ведром: ей почудился дым.':
    'Deed number two, one of many. She saw smoke and burst in with a bucket.',
  'Чайный прилавок': 'The Tea Counter',
  'Это был чайник. Хозяйка овдовела и год пила чай одна, за засовом.':
    'It was a kettle. The owner, a widow, had drunk tea behind a bolt for a year.',
  'Балка над входом': 'The Beam above the Door',
  'После спасения дверь не закрывалась. Заглянул сосед, потом ещё двое.':
    'After the rescue the door would not shut. A neighbour looked in. Then three.',
  'Четыре фонаря': 'Four Lanterns',
  'К вечеру кончились чашки. Пришлось достать с чердака фонари.':
    'By evening the cups had run out. The lanterns came down from the attic.',
  'Лист в рамке': 'Framed Page',
  'Хозяйка написала: «№ 2, засчитано». Квадик уже убежала за плотником.':
    'The owner wrote: "No. 2, counted." Quadyk had already run for a carpenter.',
  'Чашка даром': 'A Cup on the House',
  'Чаю ей наливают сразу. На стену она не смотрит: стыдно за чайник.':
    'Her tea is free. She never looks at the wall, still ashamed of that kettle.',
})
