// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тише, третий ряд': 'Quiet in Row Three',
  'Урон 100%, записывает ноту струнных.': '100% DMG, writes a Strings note.',
  'С первой цифры': 'From the Top',
  'Урон 170%, соседним целям 60%. Записывает ноты струнных и духовых, следующая обычная атака усилена.':
    '170% DMG, 60% to adjacent targets. Writes a Strings and a Winds note, and the next Basic Attack is enhanced.',
  'На сцену, Вебре': 'On Stage, Vebre',
  '6 нот': '6 notes',
  'Нужно 6 нот. Урон 150% всем врагам. Вебре выходит и играет по 2 ноты за ход, пока они не кончатся.':
    'Needs 6 notes. 150% DMG to all enemies. Vebre enters and plays 2 notes a turn until they run out.',
  'Повтор с яростью': 'Da Capo con Furia',
  'Урон 220%, задерживает ход врага на 20%, записывает ноту каденции.':
    "220% DMG, delays the enemy's turn by 20%, writes a Cadenza note.",
  'Взмах вступления': 'Upbeat',
  'Каждая нота Вебре бьёт квантовым уроном. Ноты, пробития и сражённые враги дают Фитри Послезвучие: крит. урон +2,5%, не больше 24 раз. Оно усиливает последний поклон Вебре.':
    "Each of Vebre's notes deals Quantum DMG. Notes, Breaks and defeated enemies give Fytry Afterglow: CRIT DMG +2.5%, at most 24 times. It strengthens Vebre's last bow.",
  Настройка: 'Tuning Up',
  'Фитри начинает бой с двумя нотами каденции.': 'Fytry starts the battle with two Cadenza notes.',
  'Сделать замечание': 'Reprimand',
  'Дирижировать врагом': 'Conduct the Enemy',
  'Под аплодисменты': 'To Applause',
  Струнные: 'Strings',
  Духовые: 'Winds',
  Каденция: 'Cadenza',
  Маэстро: 'Maestro',
  'Финальный поклон': 'Final Bow',
  Послезвучие: 'Afterglow',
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
  'Если цель устояла, навык и усиленная атака бьют её ещё раз и дают 8 единиц Послезвучия. Урон нот Вебре +24%.':
    "If the target survives, the Skill and the enhanced attack strike it once more and give 8 Afterglow. DMG of Vebre's notes +24%.",
  Фитри: 'Fytry',
  Вебре: 'Vebre',
})
