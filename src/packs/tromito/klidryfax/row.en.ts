// The English of Klidryfax: her row, her traces and her rules.
import { addEnDict } from '../../../core/english/record.ts'

// The first part follows row.ts: names, abilities, talent, technique, then bonuses and eidolons,
// with the sentences copied whole as keys. The last part holds short names and battle lines, some
// of them sent by rules.ts and gynoids.ts, such as the squad volley and the return from the
// capsule. The figures in the sentences are written by hand and must agree with the rules: 70%
// stands for klidryfaxGynoid at 0.7, half her ATK for klidryfaxShackle at 0.5, and 80% HP for
// klidryfaxCapsuleHp at 0.5 plus the 0.3 of capsuleUp.
addEnDict({
  Клидрифакс: 'Klidryfax',
  Колесница: 'The Chariot',
  Клидри: 'Klidry',
  Предупредительный: 'Warning Shot',
  'Вы арестованы': 'You Are Under Arrest',
  'Урон 140%. Враг получает Сигнатуру и Оковы на 2 своих хода. Гиноиды стреляют сразу.':
    '140% DMG. The enemy gets the Signature, and Shackles for 2 of its turns. The gynoids fire at once.',
  'Стоять! Всем стоять!': 'Freeze! Everybody Freeze!',
  'Урон 140% всем врагам и Оковы на 1 ход. Следующие 2 хода гиноиды стреляют по всем врагам вполсилы. Зал аплодирует.':
    '140% DMG to all enemies and Shackles for 1 turn. For their next 2 turns the gynoids fire at all enemies at half strength. The hall applauds.',
  'Гиноиды ходят сами и наносят врагу с Сигнатурой квантовый урон в 70% атаки Клидрифакс, а Сигнатура делает его уязвимее. Оковы бьют врага перед его ходом вполовину её атаки. Один раз за бой капсула спасает Клидрифакс от гибели и возвращает с 50% HP.':
    "The gynoids take turns of their own and deal Quantum DMG of 70% of Klidryfax's ATK to the enemy with the Signature, which makes it more vulnerable. Shackles strike an enemy before its turn for half her ATK. Once a battle a capsule saves Klidryfax from defeat and brings her back with 50% HP.",
  'Ордер выписан': 'Warrant Issued',
  'Самый крупный враг получает Сигнатуру и Оковы на 2 хода. Гиноиды стреляют первыми.':
    'The largest enemy gets the Signature, and Shackles for 2 turns. The gynoids fire first.',
  'Зачитать права': 'Read Them Their Rights',
  'Процитировать устав': 'Quote the Regulations',

  'Особые приметы': 'Distinguishing Marks',
  'Враг с Сигнатурой получает ещё на 10% больше урона.': 'The enemy with the Signature takes another 10% more DMG.',
  'Доклад принят': 'Report Received',
  'Каждый залп гиноидов восстанавливает 5 энергии.': 'Every volley of the gynoids restores 5 Energy.',
  'На размер меньше': 'One Size Too Small',
  'Оковы наносят на 30% больше урона.': 'Shackles deal 30% more DMG.',
  'Повторяю громче': 'I Repeat, Louder',
  'Бегом, я сказала': 'On the Double, I Said',
  'Скорость гиноидов +20%.': "The gynoids' SPD +20%.",
  'Устав наизусть': 'Regulations by Heart',
  'Чай в капсуле': 'Tea in the Capsule',
  'Клидрифакс возвращается из капсулы с 80% HP вместо 50%.': 'Klidryfax returns from the capsule with 80% HP instead of 50%.',
  'Благодарность в приказе': 'Mentioned in Dispatches',
  'Последний ордер': 'The Last Warrant',
  'Оковы держатся на 1 ход дольше.': 'Shackles last 1 turn longer.',

  Гиноиды: 'Gynoids',
  Сигнатура: 'Signature',
  Оковы: 'Shackles',
  'Вежливый выстрел': 'A Courteous Shot',
  'Залп отряда': 'Squad Volley',
  'Гиноиды, огонь!': 'Gynoids, fire!',
  'На корабле': 'On the ship',
  'Снова в строю': 'Back in the fight',
  'Зал аплодирует стоя. Как велено!': 'A standing ovation. As ordered!',
})
