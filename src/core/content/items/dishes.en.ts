// The English of dishes.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  Жаркое: 'Hotpot',
  'Жареный рис': 'Fried Rice',
  Аптечка: 'First Aid Kit',
  'Восстанавливает одному герою 40% макс. HP. Леденец внутри для врача.':
    'Restores 40% of Max HP to one hero. The lollipop inside is for the doctor.',
  'Солнечные оладьи': 'Sun Pancakes',
  'Восстанавливают одному герою 25% макс. HP. Пекутся к празднику, едятся накануне.':
    'Restore 25% of Max HP to one hero. Baked for the feast, eaten the day before.',
  Кофе: 'Coffee',
  'Восстанавливает 2 очка техники. Квайник варит крепче, но это уже не кофе.':
    'Restores 2 technique points. Quainyk brews it stronger, but that is no longer coffee.',
  'Обед на подносе': 'Tray Lunch',
  'Восстанавливает отряду 20% макс. HP. В каждом отделении своё настроение.':
    'Restores 20% of Max HP to the party. Every compartment has a mood of its own.',
  'Суп с клешнёй': 'Claw Soup',
  'Восстанавливает отряду 30% макс. HP. Клешня машет, если вкусно.':
    'Restores 30% of Max HP to the party. The claw waves when it is good.',
  'Пирог-решётка': 'Lattice Pie',
  'Восстанавливает отряду 50% макс. HP. Один кусок всегда уже кто-то съел.':
    'Restores 50% of Max HP to the party. Somebody has always eaten one slice already.',
  'Капсула реанимации': 'Revival Capsule',
  'Поднимает павшего героя с 50% макс. HP. Инструкция на одной строке: «Отойдите».':
    'Brings a fallen hero back with 50% of Max HP. The manual has one line: "Stand clear".',
  'В следующем бою атака отряда +20% на 3 хода. Ложку держите двумя руками.':
    "In the next battle the party's ATK is +20% for 3 turns. Hold the spoon with both hands.",
  'В следующем бою шанс крита отряда +12% на 3 хода. Сорван с огня за секунду до угля.':
    "In the next battle the party's CRIT Rate is +12% for 3 turns. Snatched off the fire one second before charcoal.",
  Термос: 'Thermos',
  'Даёт одному герою 30 энергии. Что внутри, решает тот, кто замёрз.':
    'Gives one hero 30 Energy. What is inside is decided by whoever is cold.',
  Сбитень: 'Sbiten',
  'Даёт каждому в отряде 20 энергии. Согревает уши изнутри.':
    'Gives everybody in the party 20 Energy. Warms the ears from within.',
  'Огоньки на палочках': 'Flames on Sticks',
  'Дают каждому в отряде 50 энергии. Сначала подуйте. Потом бегите.':
    'Give everybody in the party 50 Energy. Blow first. Then run.',
})
