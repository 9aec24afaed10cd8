// What is special about those who fight in the sky city: under their bars, and explained in the details.
import { pct } from '../../formats.ts'
import { FOE_FX } from '../details/foe-skills.ts'
import type { NewStatus } from '../details/status-row.ts'
import { onScreen } from '../on-screen.ts'

const trait = (name: string, text: string): NewStatus => ({ name, text })

onScreen('grethax', {
  foeTags: ({ flags }) => [!!flags.coverTurns && 'Покров', flags.swordsAround && 'Строй мечей'],
  allyTags: ({ charId }, { script }) => [charId === script?.must && 'Беречь', charId === script?.autoAlly && 'Авто'],
  anyStates(u, { script }) {
    const { counterBlow, rebirth, drain, lord, dyingHowl, deathBlast, ownedSword, fruitTwig } = u.data
    const { coverTurns, swordsAround, reborn } = u.flags
    const hero = u.charId || null
    return [
      hero === script?.must && trait('Беречь', 'Если этот герой падёт, бой проигран.'),
      hero === script?.autoAlly && trait('Авто', 'Ходит сам и сам применяет абсолютную технику.'),
      !!coverTurns && { ...trait('Растительный покров', 'Стойкость не снижается.'), turns: coverTurns },
      swordsAround && trait('Строй мечей', 'Стойкость не снижается, пока летает хоть один меч.'),
      counterBlow && trait('Контрудар', 'Отвечает ударом на каждый удар героя.'),
      ownedSword && trait('В строю', 'Пока мечи целы, их хозяин быстрее и его стойкость не снижается.'),
      fruitTwig && trait('Урожай на ветке', 'Делает главный удар чёрного оленя сильнее на 25%.'),
      rebirth && !reborn && trait(rebirth.text, `Упав, один раз поднимется: ${pct(rebirth.hp)} макс. HP.`),
      drain &&
        trait(drain.text, `После хода восстанавливает ${pct(drain.pct)} макс. HP, пока рядом есть солдат, который ещё не падал.`),
      lord && trait('Командир', 'Когда он падает, солдаты падают вместе с ним.'),
      !!dyingHowl && trait('Отражённый вой', `Падая, приближает ходы остальных врагов на ${pct(dyingHowl)}.`),
      deathBlast && trait(deathBlast.name, `Падая, бьёт случайного героя: ${pct(deathBlast.pct)} макс. HP врага.`),
    ]
  },
  marks: { dominated: () => 'В свой ход ударит союзника.' },
  holds: { lfmusic: 0 },
})

Object.assign(FOE_FX, {
  selfBuff: ({ name = '' }) => `Получает «${name}».`,
  callSwords: () => 'Поднимает «Строй мечей»: скорость выше, стойкость не снижается.',
  healLord: ({ m = 0 }) => `Восстанавливает вожаку ${pct(m)} макс. HP.`,
  dominated: ({ turns = 1 }) => `Подчиняет самого сильного героя, ходов: ${turns}. Он бьёт своих.`,
  hpCost: ({ v = 0 }) => `Платит за это: ${pct(v)} своих макс. HP.`,
} satisfies typeof FOE_FX)
