// The English of those files of this folder that have none of their own.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'ТЕРМИНАЛ КОСМИЧЕСКОЙ СТАНЦИИ «КАЙСКИН»': 'TERMINAL OF KAISKYN SPACE STATION',
  'лидер команды': 'party leader',
  'Уровень равновесия 1': 'Equilibrium Level 1',
  'Ур. освоения': 'Rarorezo Lv.',
  'Главное меню': 'Main Menu',
  'Выйти в главное меню? Текущий прогресс': 'Return to the main menu? Your progress',
  'запишется только в «Авто».': 'will be saved only in "Auto".',
  'Записать игру в «Авто» не удалось.': 'The game could not be saved in "Auto".',
  'Если выйти, прогресс пропадёт.': 'If you leave, your progress is lost.',
})

addEnPhrases({
  'Доступно {a}': 'Available {a}',
})
