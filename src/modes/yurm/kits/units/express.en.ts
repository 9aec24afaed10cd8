// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { express } from './express.ts'

// Pairs the Russian texts of the express kits with their English, keyed by the exact Russian
// sentence. The marks # and @ keep the order in which the kit lists its numbers: Dashas's first
// text takes def, flat, beside, pose. The last two entries are not descriptions but status lines
// that grobrax and lablun push during battle. There the code builds the number as it goes, from
// "Магма 1/4" up to "Магма 4/4", and the entries show one sample of each. Reword a status line in
// express.ts and its entry here has to follow.
addKitEnglish(express, {
  'Берёт в кадр самого раненого союзника: щит в # своей защиты и ещё @ на 3 хода, соседям # от этого. Если раненый ещё держится, враги смотрят на него. Под щитом все позируют увереннее: урон +#.':
    'Puts the most wounded ally in the frame: a Shield of # of her DEF plus @ for 3 turns, and # of that for the neighbours. If the wounded one is still holding up, all enemy eyes turn there. Behind a Shield everyone poses with more confidence: DMG +#.',
  'На удары по союзникам отвечает вспышкой: ледяной урон #, и засвеченный 2 хода получает на # больше урона. Не чаще @ раз между своими ходами.':
    'Answers blows at her allies with a flash: # Ice DMG, and whoever is overexposed takes # more DMG for 2 turns. At most @ times between her turns.',
  'После навыка бьёт ту же цель ещё: ударов @, ветряной урон # за каждый. Затем цель медленнее на # 2 хода.':
    'After his Skill he hits the same target again. Hits: @, # Wind DMG each. Then the target is # slower for 2 turns.',
  'Медленным от Веклайт достаётся больше: урон +#, а после абсолютной техники следует удар на #. Опоздавших он не ждёт.':
    'The slow ones get more from Veklaith: DMG +#, and his Ultimate is followed by a hit for #. He does not wait for latecomers.',
  'Обжигает самого крупного врага: огненный урон #, соседям #. Стойкость снижает любую, уязвимость не нужна.':
    'Roasts the biggest enemy: # Fire DMG, # to its neighbours. Wears down any Toughness, no Weakness needed.',
  'Каждое пробитие даёт заряд, один есть с начала боя. С 3 зарядами после действия союзника на всех врагов падает эспрессо: урон #, и 2 хода они получают на # больше урона.':
    'Each Weakness Break gives a charge, and the battle begins with one. With 3 charges, once an ally has acted, espresso falls on all enemies: # DMG, and for 2 turns they take # more DMG.',
  'На поле с каждым своим пробитием бьёт сильнее: атака +# до конца боя, не больше @ раз. После абсолютной техники все союзники получают щит в # защиты героя.':
    "On the field, every Break of the hero's own raises ATK by # until the end of the battle, at most @ times. After the Ultimate all allies get a Shield of # of the hero's DEF.",
  'Вне поля строит стену: всем щит в # защиты и ещё @ на 2 хода. Стены и сражённые враги копят магму, и стена с @-й порцией проливает её на самого крупного врага и его соседей: огненный урон в # защиты.':
    'Off the field, builds a wall: everyone gets a Shield of # of DEF plus @ for 2 turns. Walls and fallen enemies gather magma, and the wall with portion number @ spills it over the biggest enemy and its neighbours: Fire DMG of # of DEF.',
  'Любое ослабление, которое отряд накладывает на врага, Лаблун зарисовывает: мнимый урон # и шаг к финалу. До 5 шагов, каждый замедляет врага и повышает получаемый им урон на #.':
    'Lablun sketches every debuff that the team puts on an enemy: # Imaginary DMG and a step towards the finale. Up to 5 steps, each of which slows the enemy and raises the DMG it takes by #.',
  'После навыка наносит случайным врагам @ удара по #, по одному сверх того за каждого, кто идёт к финалу. После абсолютной техники: всем урон # и 3 шага, а отсчёт боя длиннее на @ (всего до @).':
    'After the Skill he deals @ hits of # to random enemies, and one more for each who is on the way to the finale. After the Ultimate: # DMG and 3 steps for everyone, and the countdown grows by @ (by @ in all).',

  'Магма 1/4': 'Magma 1/4',
  'Отсчёт +20': 'Countdown +20',
})
