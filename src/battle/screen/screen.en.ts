// The English of those files of this folder that have none of their own.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Повторить бой (полное лечение)': 'Fight again (full recovery)',
  'Вернуться к якорю': 'Back to the anchor',
  шутка: 'joke',
  милота: 'charm',
  угроза: 'threat',
  наука: 'science',
  доброта: 'kindness',
  музыка: 'music',
  выгода: 'profit',
  молчание: 'silence',
  странное: 'oddity',
  'Нет пар для слияния в команде.': 'No pair in the party can fuse.',
  'Не хватает очков навыка!': 'Not enough skill points!',
  'Воскрешению нужно 2 очка навыка!': 'Revival needs 2 skill points!',
  готово: 'ready',
  'нужна энергия': 'needs energy',
  'не все в строю': 'someone is out',
  'Продолжить бой': 'Back to the battle',
  Отступить: 'Retreat',
  'Отступить нельзя': 'No retreat',
  вкл: 'on',
  выкл: 'off',
  Поражение: 'Defeat',
  'Команда не выдержала…': 'The party could not hold out…',
  Отступление: 'Retreat',
  Победа: 'Victory',
  'Опыт +1': 'EXP +1',
  'Нужно возвышение': 'Ascend first',
  '▲ Новый уровень': '▲ Level up',
  'Контакт —': 'Contact —',
  'Все враги пробиты!': 'All enemies are broken!',
  'Исход решают 3 очка одного настроения.': '3 points of one mood decide.',
  'Злость!': 'Anger!',
})

addEnPhrases({
  'Контакт — {a}': 'Contact — {a}',
  'Сейчас навык недоступен.': 'The skill is not available now.',
  'Сейчас доступен только навык.': 'Only the skill is available now.',
})
