// The English of Quadyk's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чайная у заставы': 'The Tea House by the Gate',
  'Дежурное ведро': 'The Duty Bucket',
  'Дело номер один случилось здесь. Она вбежала с ведром: ей почудился дым.':
    'Deed number one happened here. She saw smoke and burst in with a bucket.',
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
  'Хозяйка расписалась в книге добрых дел и попросила себе копию.':
    'The owner signed the book of good deeds, and asked for a copy to keep.',
  'Чашка даром': 'A Cup on the House',
  'Квадик до сих пор уверена, что ей зачли чайник.': 'To this day Quadyk believes that it was the kettle that counted.',
  ЧАЙ: 'TEA',
})
