// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

// Holds the English of the names, abilities, bonuses and eidolons in row.ts, and of the notice in
// rules.ts that the last string is gone. Each key is the whole Russian text, so editing a sentence
// there means editing its key here. The figures are typed into the sentences: +80% ATK stands for
// `bowAtk` 0.8, +65% for `bowCritD` 0.65 and 380% for the ultimate's `m` of 3.8. A change of
// balance therefore has to be made in the number, the Russian and the English. The two eidolons
// that raise levels take their text from shared constants, so only their names are here.
addEnDict({
  Тетива: 'Bowstring',
  Пустельга: 'Kestrel',
  'Уступите дорогу': 'Give Way',
  'Золотая стрела': 'The Golden Arrow',
  'Урон 100% выбранному врагу и прибавка таланта. Снимает вдвое больше стойкости.':
    "100% DMG to a single enemy plus the Talent's bonus. Removes twice the Toughness.",
  'Держитесь за мной': 'Stay on My Tail',
  'Натягивает 2 Тетивы: пока есть хоть одна, атака всех союзников +80%. В конце каждого следующего хода союзника одна слабеет, если Ваглол на ногах.':
    'Draws 2 Bowstrings: while one is left, all allies have +80% ATK. One slackens at the end of each later turn of an ally if Vaglol is standing.',
  'Седьмой раз на красный': 'The Seventh Red Light',
  'Если есть Тетива, все союзники до её конца получают Пустельгу: шанс крита +28%, крит. урон +65%. Затем урон 380% выбранному врагу.':
    'With a Bowstring, all allies gain Kestrel for as long as it lasts: CRIT Rate +28%, CRIT DMG +65%. Then 380% DMG to a single enemy.',
  'Обычная атака становится Золотой стрелой: она сильнее на 80% атаки и снимает вдвое больше стойкости. Стрела возвращается через 2 хода.':
    'The Basic Attack becomes the Golden Arrow: it gains 80% of ATK and removes twice the Toughness. The arrow comes back after 2 turns.',
  Фальстарт: 'Jumping the Start',
  'Ваглол начинает бой с 2 Тетивами.': 'Vaglol starts the battle with 2 Bowstrings.',
  'Позвать наперегонки': 'Offer a Race',
  'Подарить змея': 'Give a Kite',
  'Знаки не для меня': 'Signs Are for Others',
  'Сопротивление эффектам +20%.': 'Effect RES +20%.',
  'Золотой след': 'A Golden Wake',
  'Мнимый урон всех союзников +12%.': 'Imaginary DMG of all allies +12%.',
  'Восходящий поток': 'An Updraught',
  'Пока есть Тетива, каждое действие союзника, кроме слияний, даёт Ваглол 2 энергии.':
    'With a Bowstring, every action of an ally but a Fusion gives Vaglol 2 Energy.',
  'Зелёная волна': 'All Lights Green',
  'В начале боя скорость всех союзников +10% на 2 хода.': 'As the battle starts, all allies gain +10% SPD for 2 turns.',
  'Стрела с возвратом': 'Return Ticket for an Arrow',
  'Золотая стрела восстанавливает ещё 10 энергии.': 'The Golden Arrow restores 10 more Energy.',
  'Права изъяты': 'Licence Suspended',
  'Ведущая звена': 'Flight Leader',
  'Пока есть Тетива, урон Ваглол +30%.': "With a Bowstring, Vaglol's DMG +30%.",
  'Змей без нитки': 'A Kite Without a String',
  'За последним фонарём': 'Past the Last Lamp',
  'Абсолютная техника сначала натягивает 1 Тетиву.': 'The Ultimate first draws 1 Bowstring.',
  'Тетива ослабла': 'The string goes slack',
})
