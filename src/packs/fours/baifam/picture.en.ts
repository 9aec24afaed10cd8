// The English of Baifam's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лагерь на белом пятне': 'Camp on the White Patch',
  'Походный обед': 'Field Lunch',
  'До последнего белого пятна она всё-таки дошла. Обедала там трижды.':
    'She did reach the last white patch in the end. She had three lunches there.',
  'Белое пятно': 'The White Patch',
  'На карту не нанесла. Нанесёшь — придут люди и поставят скамейку.':
    'She left it off the map. Map a place, and people come and put up a bench.',
  'Сияние над лагерем': 'Lights over the Camp',
  'Рация там не ловит. Радовалась она этому ровно двое суток.':
    'The radio gets nothing there. She was glad of it for exactly two days.',
  'Заснеженная равнина': 'The Snowy Plain',
  'Потом расставила вешки до самой стены. Говорит, для себя: вдруг забудет.':
    'Then she staked out the way right back to the wall. In case she forgets it.',
  'Палатка со светом': 'The Lit Tent',
  'На палатке вышито «Закрыто». Снизу мелко: «Стучите, я подумаю».':
    'The tent is embroidered "Closed". Below, very small: "Knock, and I will think."',
  'Большой костёр': 'A Large Fire',
  'Костёр виден за двадцать вёрст. Для обогрева хватило бы втрое меньшего.':
    'The fire shows for a dozen miles. A third of it would keep her warm.',
})
