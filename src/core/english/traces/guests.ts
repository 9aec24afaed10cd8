// Maiskaizo and Shaskan.
import { addEnDict } from '../record.ts'

// Where these texts hold numbers, both languages name them in the same order, so addTemplate can
// pair them place by place. 'Ясность 1' thus covers other counts: 'Ясность 3' gives 'Clarity 3'.
// The Russian words around a number are part of the key, so a number that needs another ending,
// such as 1 ход beside 2 хода, needs an entry of its own. Clarity, Frost, Chaos, Afterglow and the
// seals with their embers recur in several entries; renaming one means changing each of them, or
// the player meets two names for one effect.
addEnDict({
  'Рабочая смена': 'On Shift',
  'С Гладрин или героем Пути Биве или Зебрат урон заряженных атак +30%. Хаос даёт 2 Изморози.':
    'With Gladryn or a hero of the Path Bive or Zebrath DMG of charged attacks +30%. Chaos gives 2 Frost.',
  'Каверна проверена': 'Cavern Inspected',
  'Каждый взрыв Хаоса восстанавливает 5 энергии.': 'Each burst of Chaos restores 5 Energy.',
  'Вежливый холод': 'Polite Cold',
  'Взрыв Обморожения сильнее на 30%.': 'The burst of Frostbite is 30% stronger.',
  'Чистый лёд': 'Clear Ice',
  'Третий заряд снимает с врага Обморожение: пробивание стойкости союзников +20% на 2 хода.':
    'The third charge takes Frostbite off the enemy: Weakness Break Efficiency of allies +20% for 2 turns.',
  'Без очереди не пускать': 'No Queue-Jumping',
  'Обычная атака даёт 1 Изморозь.': 'The Basic Attack gives 1 Frost.',
  'Письмо вернулось': 'Returned to Sender',
  'Скорый приём': 'Express Service',
  'Ледяное пламя разгорается вдвое быстрее.': 'The ice flame grows twice as fast.',
  'Вечер с кассетой': 'A Night With a Tape',
  'Следующая, пожалуйста': 'Next, Please',
  'Заряженная атака бьёт ещё раз, пока есть 2 Изморози.': 'A charged attack strikes once more while 2 Frost are left.',

  'Взаимное согласование': 'Mutual Approval',
  'С героем Пути Зебрат или стихии электричества смена стойки даёт следующей обычной атаке Шок на 2 хода.':
    'With a hero of the Path Zebrath or an Electric one a change of stance gives the next Basic Attack Shock for 2 turns.',
  'Лунная пометка': 'Moonlit Note',
  'Навык метит врагов на 2 хода: Гладрин наносит им на 20% больше урона.':
    'The Skill marks enemies for 2 turns: Gladryn deals 20% more DMG to them.',
  'Перерыв на булочку': 'Bun Break',
  'Смена стойки восстанавливает 5 энергии.': 'A change of stance restores 5 Energy.',
  'Ясность в делах': 'Clarity in All Matters',
  'Периодический урон, наложенный союзником на врага, даёт Ясность. Ясность отменяет один удар по Гладрин.':
    'A DoT that an ally puts on an enemy gives Clarity. Clarity cancels one hit on Gladryn.',
  'Ясность 1': 'Clarity 1',
  'Ясность: удар отменён': 'Clarity: hit cancelled',
  'Приложение к отчёту': 'Appendix to the Report',
  'Полярность навыка сильнее на 50%.': 'Polarity of the Skill is 50% stronger.',
  'Гвоздика на столе': 'A Carnation on the Desk',
  'Недостатки выявлены': 'Shortcomings Identified',
  'Её периодический урон, навык и абсолютная техника снижают защиту врагов с аномалиями на 15% на 2 хода.':
    'Her DoTs, Skill and Ultimate lower the DEF of enemies with anomalies by 15% for 2 turns.',
  'Смех в протоколе': 'Laughter in the Minutes',
  Сверхурочные: 'Overtime',
  'Бормелунта усиливает ещё 1 атаку. Пока она действует, атака +15%, урон навыка +20%.':
    'Bormelunta enhances 1 more attack. While it lasts, ATK +15%, Skill DMG +20%.',

  'Зал помнит': 'The Hall Remembers',
  'Бой начинается с 10 единицами Послезвучия.': 'Battles start with 10 Afterglow.',
  'Поклон до пола': 'A Bow to the Floor',
  'Финальный поклон Вебре сильнее на 30%.': "Vebre's Final Bow is 30% stronger.",
  'Партер встал': 'The Stalls Are Standing',
  'После поклона урон следующего союзника выше ещё на 15%.': 'After the bow the DMG of the next ally rises by another 15%.',
  'Два такта авансом': 'Two Bars in Advance',
  'Бой начинается с 2 нотами каденции. Урон навыка и усиленной атаки +80%.':
    'Battles start with 2 cadenza notes. DMG of the Skill and the enhanced attack +80%.',
  'Тёмно-красная палочка': 'The Dark-Red Baton',
  'Урон абсолютной техники +75%. Выход Вебре даёт 14 единиц Послезвучия.':
    "Ultimate DMG +75%. Vebre's entrance gives 14 Afterglow.",
  'Тёплые кресла': 'Warm Seats',
  'Одни каденции': 'Nothing but Cadenzas',
  'Вебре играет только каденции, и каждая снижает атаку врагов на 20% на 2 хода.':
    'Vebre plays cadenzas only, and each lowers the ATK of enemies by 20% for 2 turns.',
  'Третий ряд прощён': 'The Third Row Is Forgiven',
  'Последний аккорд': 'The Final Chord',
  'Навык и усиленная атака бьют ещё раз и дают 8 единиц Послезвучия. Урон нот Вебре +24%.':
    "The Skill and the enhanced attack strike once more and give 8 Afterglow. DMG of Vebre's notes +24%.",

  'Лишний уголёк': 'A Spare Ember',
  'Печать получает на 1 уголёк больше, когда её питают.': 'A seal gains 1 more ember when it is fed.',
  'Сон в руку': 'A Dream Come True',
  'В облике кошмара атака +20%.': 'ATK +20% in the nightmare form.',
  'Спать спокойно': 'Sleep Well',
  'Кошмар отнимает вдвое меньше здоровья, а взрывы печатей в нём лечат на 4% лучше.':
    'The nightmare costs half as much HP, and in it the bursts of seals heal 4% more.',
  'Костёр на поляне': 'A Fire in the Clearing',
  'Новая печать начинается с 2 угольками.': 'A new seal starts with 2 embers.',
  'Волк за оградой': 'A Wolf Behind the Fence',
  'Взрыв печати игнорирует 20% защиты.': 'The burst of a seal ignores 20% of DEF.',
  'Сказка с середины': 'A Tale From the Middle',
  'Ещё одну сказку': 'One More Tale',
  'Облик кошмара держится на 1 ход дольше.': 'The nightmare form lasts 1 turn longer.',
  'Овца номер сто': 'Sheep Number One Hundred',
  'Все сосчитаны': 'All of Them Counted',
  'Взрыв печати сильнее на 30% и бьёт соседей в полную силу.':
    'The burst of a seal is 30% stronger and strikes adjacent targets in full.',
})
