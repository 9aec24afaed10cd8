// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Подготовка к бою': 'Battle Preparation',
  'Бой начинается с техник всех героев на поле. Разминка входит в счёт.':
    'A battle begins with the techniques of every hero on the field. The warm-up is on the bill.',
  'Золотое благословение': 'Golden Blessing',
  'Если прошлая партия дошла до второго измерения, в начале каждого измерения вы получаете 2 монеты.':
    'If the last run reached its second plane, every plane now starts with 2 extra coins.',
  'Базовое вооружение': 'Basic Armament',
  'После боссов первого и второго измерения вы получаете случайный базовый предмет. Его забыли вернуть на склад.':
    'After the bosses of the first and second plane you receive a random basic item. Somebody forgot to return it.',
  'Дополнительное снабжение': 'Extra Supply',
  'В снабжении на одно предложение больше.': 'Supplies hold one more offer.',
  'Обновление стратегии': 'Strategy Refresh',
  'Каждую карту стратегии можно заменить хотя бы один раз. Передумать тоже стратегия.':
    'Every strategy card can be replaced at least once. Changing your mind is a strategy, too.',
  'Затяжной бой': 'Long Fight',
  'Партия начинается со случайного базового предмета, а каждая битва с соперником возвращает команде 2 НР.':
    'A run starts with a random basic item, and every battle against a rival restores 2 team HP.',
  'Благодарность за победу': 'Gratitude for Victory',
  'В бою сразу есть лишнее очко навыка. Победа над последним боссом при отсчёте от 100 приносит 40 НР.':
    'Battles begin with a spare Skill Point. Beating the last boss with 100 left on the countdown brings 40 HP.',
  'Вложение в опыт': 'Investment in Experience',
  'Второе и третье измерение начинаются с 2 опыта сверху. Проценты скромные, зато свои.':
    'The second and third plane start with 2 extra experience. Modest interest, but all yours.',
  'Снижение мощи': 'Power Cut',
  'У врагов в узлах наград остаётся 1% НР. Они согласны, им тоже платят.':
    'Enemies of reward nodes keep 1% of their HP. They agreed to it; they are paid, too.',
  'Сияющий алмаз': 'Shining Diamond',
  'Предмет при герое из снабжения с шансом 25% окажется алмазом. Герой не в курсе.':
    'The item of a supplied hero has a 25% chance to be a diamond. The hero has no idea.',
  'Адаптивная тактика': 'Adaptive Tactics',
  'Серия побед приносит хотя бы 1 монету, сила лечения и щитов +10%. Но встречи всегда трудны, как ветвь IV.':
    'A win streak pays at least 1 coin, healing and shield power +10%. But every encounter is as hard as branch IV.',
  'Обновление среды': 'Environment Refresh',
  'Раз за партию можно заменить предложенные среды. Погода тоже меняется.':
    'Once a run the environments on offer can be replaced. The weather changes, too.',
  'Обновление ветви': 'Branch Refresh',
  'Раз за партию можно заменить ветви встречи.': 'Once a run the branches of an encounter can be replaced.',
  'Обновление снабжения': 'Supply Refresh',
  'Раз за партию можно заменить предложения снабжения. Курьер съездит, но дополнительного уже не захватит.':
    "Once a run the supplies on offer can be replaced. The courier will go, but won't bring the additional one again.",
  'Фантастическая фауна': 'Fantastic Fauna',
  'Рядовой враг с шансом 15% прячет 2 монеты. Урон по героям ниже на 10%, их счастливые удары сильнее на 10%.':
    'Normal enemies have a 15% chance to hide 2 coins. Heroes take 10% less DMG, lucky hits are 10% stronger.',
  'Восстановление после действия': 'Post-Action Recovery',
  'Спасение от гибели отнимает у отсчёта на 10 меньше.': 'A rescue from death takes 10 less off the countdown.',
  'Мастер-кузнец': 'Master Smith',
  'Второе измерение начинается с плавильной печи и ключа для разборки. Фартук ваш.':
    'The second plane starts with a furnace and a dismantling key. Bring your own apron.',
  'Служба компенсаций': 'Compensation Office',
  'Каждые 10 НР команды, потерянные в битве, возвращаются 1 монетой. Квитанцию сохраните.':
    'Every 10 team HP lost in a battle come back as 1 coin. Keep the receipt.',
  'Служба компенсаций: +1': 'Compensation Office: +1',
  'Страховочный механизм': 'Safety Mechanism',
  'Раз за партию вместо 0 НР команды остаётся 1. Урон героев выше на 10%, а серия от 6 побед приносит хотя бы 4 монеты.':
    'Once a run 1 team HP is left instead of 0. Heroes deal 10% more DMG, and a streak of 6 wins or more pays at least 4 coins.',

  АТК: 'ATK',
  'Сопротивление эффектам': 'Effect RES',
  'Понижение урона': 'DMG Reduction',

  Преимущества: 'Perks',
})

addEnPhrases({
  'Боевая мощь: {a}': 'Battle Power: {a}',
  '{a} героев режима {b}.': '{a} of the heroes of this mode {b}.',
})
