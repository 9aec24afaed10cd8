// The English of Quadyk's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чайная у заставы': 'The Tea House by the Gate',
  'Дежурное ведро': 'The Duty Bucket',
  'Дело номер два, одно из многих. Она вбежала с ведром: ей почудился дым.':
    'Deed number two, one of many. She saw smoke and burst in with a bucket.',
  'Спасённый чайник': 'The Rescued Kettle',
  'Это был чайник. Хозяйка овдовела и год пила чай одна, за засовом.':
    'It was a kettle. The owner, a widow, had drunk tea behind a bolt for a year.',
  'Дверной колокольчик': 'Door Bell',
  'После спасения дверь не закрывалась. Заглянул сосед, потом ещё двое.':
    'After the rescue the door would not shut. A neighbour looked in. Then three.',
  'Старая вывеска': 'The Old Signboard',
  'К вечеру кончились чашки. Пришлось достать с чердака вывеску.':
    'By evening the cups had run out. The signboard came down from the attic.',
  'Лист в рамке': 'Framed Page',
  'Хозяйка написала: «№ 2, засчитано». Квадик уже убежала за плотником.':
    'The owner wrote: "No. 2, counted." Quadyk had already run for a carpenter.',
  'Чашка даром': 'A Cup on the House',
  'Чаю ей наливают сразу. На стену она не смотрит: стыдно за чайник.':
    'Her tea is free. She never looks at the wall, still ashamed of that kettle.',
  ЧАЙ: 'TEA',
})
