// The English of baitre.ts.
import { addEnDict } from '../../english/record.ts'
import { afterLangSwitch } from '../../english/tables.ts'
import { t } from '../../language.ts'
import { baitre } from './baitre.ts'

// One Russian word has one English meaning here, whichever foe uses it, so short entries such as
// «Укус», «Сеть» or «Топот» should only hold a sense that fits wherever the word is shown.
// «Прыжок» fails that test and is left out of this list; the callback below names that move
// instead. «Тяжёлый прыжок» is a different key and can stay.
addEnDict({
  'Гигантская жаба': 'Giant Toad',
  'Удар языком': 'Tongue Lash',
  Проглотить: 'Swallow',
  'Глотает целиком и возвращает слегка удивлёнными.': 'Swallows people whole and returns them slightly surprised.',
  'Синяя жаба': 'Blue Toad',
  'Ледяной плевок': 'Icy Spit',
  'Та же жаба, но после купания.': 'The same toad, after a bath.',
  Гоблин: 'Goblin',
  'Удар дубиной': 'Club',
  Толпой: 'All Together',
  'По одному вежливы. По одному не ходят.': 'Polite one at a time. Never one at a time.',
  'Гоблин-шаман': 'Goblin Shaman',
  Огонёк: 'Little Flame',
  Бубен: 'Tambourine',
  'Предсказывает погоду и тут же её портит.': 'Foretells the weather, then spoils it.',
  'Кукла Туглол': 'Tuglol Doll',
  Смешок: 'Giggle',
  Самоподрыв: 'Heartfelt Bang',
  'Сшита с любовью. Взрывается с ней же.': 'Sewn with love. Explodes with it, too.',
  'Турель-голем': 'Turret Golem',
  'Каменный залп': 'Stone Volley',
  'Прицельный выстрел': 'Aimed Shot',
  'Охраняет дверь, которой нет триста лет.': 'Guards a door that has been gone for three hundred years.',
  'Паучий страж': 'Spider Guard',
  Укус: 'Bite',
  'Каменная сеть': 'Stone Web',
  Сеть: 'Web',
  'Вяжет из камня. Свитера тяжёлые.': 'Knits in stone. The jumpers are heavy.',
  'Прототип Тормунда': 'Tormund Prototype',
  Топот: 'Stampede',
  'Луч ядра': 'Core Ray',
  'Залп турелей': 'Turret Volley',
  'Перегрев ядра': 'Core Overheat',
  'Осадная машина. Спала под замком, пока ей не стали ежедневно стучать в крышу.':
    'A siege machine. It slept under the castle until somebody began to knock on the roof every day.',
  'Свирепый аллигатор': 'Fierce Alligator',
  'Удар хвостом': 'Tail Sweep',
  'Прилагается к озеру.': 'Comes with the lake.',
  'Вожак аллигаторов': 'Alligator Chief',
  'Смертельный крен': 'Death Roll',
  'Помнит, когда озеро было чистым. Ему не понравилось.': "Remembers when the lake was clean. It didn't like it.",
  'Золотая жаба': 'Golden Toad',
  'Тяжёлый прыжок': 'Heavy Leap',
  'Золотая и недовольная. У неё есть причина, размером с кошку.': 'Golden and displeased. She has a reason, the size of a cat.',
})

// Everywhere else the word means a recruitment.
const [, leap] = baitre.ks_toad.skills
// The new name goes straight into the skill object of the row. `foes` copies a row only one level
// deep, so `ENEMIES` holds the same object and sees the change. The move is picked by its place,
// the second in `ks_toad`; a move put in before it would get the name instead.
afterLangSwitch(() => {
  // Both forms are passed on the spot, so this name needs no dictionary entry, and the callback
  // can serve a switch in either direction.
  leap.n = t('Прыжок', 'Leap')
})
