// The English of the combos of the far worlds.
import { addEnDict } from '../../../../core/english/record.ts'

// The first key is not a spoken line: it is the label on the windows in the web scene, which looks
// it up through inLang. The other ten repeat the lines of the films in this folder and must stay
// identical to them.
addEnDict({
  УЯЗВИМОСТЬ: 'WEAK POINT',
  'Рецепт: дождь. Не спорить.': 'Prescription: rain. No arguing.',
  'Девять мечей. Последние, честно!': 'Nine swords. The last ones, honest!',
  'Шутка. Гром через секунду.': 'A joke. Thunder in one second.',
  'Спасибо за терпение. Следующая.': 'Thank you for waiting. Next.',
  'Патч: ваша защита удалена.': 'Patch notes: your defence is removed.',
  'А теперь... фортиссимо.': 'And now... fortissimo.',
  'Медленнее... Слушай нить.': 'Slower... Listen to the thread.',
  'Назовите ваши мечи. Запомню.': 'Name your swords. I will remember.',
  'Тишина в зале. Последний такт.': 'Silence in the hall. Final bar.',
  'Жили-были... Уже нет.': 'Once upon a time... Not any more.',
})
