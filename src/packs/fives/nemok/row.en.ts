// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Уже попало': 'It Has Already Hit',
  'Матрица предвидения': 'Matrix of Foresight',
  'На 3 хода берёт на себя 65% урона союзников. Все получают Знание: шанс крита +12% и ещё 6% её макс. HP.':
    'For 3 turns she takes 65% of the DMG meant for allies. Everybody gains Knowledge: CRIT Rate +12% and 6% of her Max HP on top.',
  'Вы проиграли завтра': 'You Lost Tomorrow',
  'Урон в 100% макс. HP Немок по всем врагам и 1 заряд самолечения.':
    "DMG of 100% of Nemok's Max HP to all enemies, and 1 self-heal charge.",
  'Пока Немок в строю, отряд получает на 18% меньше урона. На половине здоровья она тратит заряд и возвращает 90% потерянного. Зарядов сначала 1, не больше 2.':
    'While Nemok stands, the party takes 18% less DMG. At half HP she spends a charge and regains 90% of what she has lost. She begins with 1 charge and holds 2 at most.',
  'Бой был предсказан': 'The Fight Was Foretold',
  'Бой начинается с Матрицей предвидения на 2 хода.': 'The battle begins with the Matrix of Foresight for 2 turns.',
  'Ответить до вопроса': 'Answer Before They Ask',
  'Посчитать их шансы': 'Reckon Their Odds',
  'Продлено заранее': 'Renewed in Advance',
  'Обновив Матрицу в свой ход, восстанавливает ещё 20 энергии.':
    'Restores 20 more Energy when she renews the Matrix in her own turn.',
  'Поболело, прошло': 'It Hurt, It Passed',
  'Абсолютная техника лечит остальных союзников на 5% макс. HP Немок с прибавкой.':
    "The Ultimate heals the other allies by 5% of Nemok's Max HP plus a fixed amount.",
  'Вы оделись потеплее': 'You Dressed Warmly',
  'Каждая Матрица один раз спасает союзника от заморозки.': 'Each Matrix saves an ally from Freeze once.',
  Обошлось: 'It Turned Out Fine',
  'Знание сильнее на 25%.': 'Knowledge is 25% stronger.',
  'Похороны отменили': 'The Funeral Was Called Off',
  'Раз за бой под Матрицей другой союзник не падает, а остаётся в строю с 50% здоровья.':
    'Once a battle, under the Matrix, another ally who would fall stays standing with 50% HP.',
  'Двадцать вторая встреча': 'The Twenty-Second Meeting',
  'Костяшка к костяшке': 'Bead by Bead',
  'Когда враг атакует союзников под Матрицей, Немок восстанавливает 5 энергии.':
    'When an enemy attacks allies under the Matrix, Nemok restores 5 Energy.',
  'День для сюрприза': 'A Day Kept for a Surprise',
  'Счёт предъявлен': 'The Reckoning',
  'Урон абсолютной техники +100%.': 'Ultimate DMG +100%.',
  'Уже зажило': 'Healed Already',
  Самолечение: 'Self-heal',
  'На половине здоровья заряд возвращает почти всё потерянное.': 'At half HP a charge restores nearly all that was lost.',
  'Немок берёт на себя 65% урона союзников со Знанием.': 'Nemok takes 65% of the DMG meant for allies with Knowledge.',
  'Уходит вслед за Матрицей.': 'It ends after the Matrix does.',
  'Пока Немок в строю.': 'For as long as Nemok stands.',
})

addEnPhrases({
  'Матрица {n}': 'Matrix {n}',

  'Самолечение: {n}': 'Self-heal: {n}',
})
