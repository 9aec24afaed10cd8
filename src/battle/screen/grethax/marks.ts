// What is special about those who fight in the sky city: under their bars, and explained in the details.

import { pct } from '../../formats.ts'
import { FOE_FX } from '../details/foe-skills.ts'
import type { NewStatus } from '../details/status-row.ts'
import { onScreen } from '../on-screen.ts'

const trait = (name: string, text: string): NewStatus => ({ name, text })

onScreen('grethax', {
  foeTags: ({ flags }) => [!!flags.lfCover && 'Покров', flags.lfForm && 'Строй мечей'],
  allyTags: ({ charId }, { lf }) => [charId === lf?.must && 'Беречь', charId === lf?.autoAlly && 'Авто'],
  anyStates(u, { lf }) {
    const { lfCounter, rebirth, drain, lord, lfRebound, deathBlast, lfSword, lfFruitTwig } = u.data
    const { lfCover, lfForm, reborn } = u.flags
    const hero = u.charId || null
    return [
      hero === lf?.must && trait('Беречь', 'Если этот герой падёт, бой проигран.'),
      hero === lf?.autoAlly && trait('Авто', 'Ходит сам и сам применяет абсолютную технику.'),
      !!lfCover && { ...trait('Растительный покров', 'Стойкость не снижается.'), turns: lfCover },
      lfForm && trait('Строй мечей', 'Стойкость не снижается, пока летает хоть один меч.'),
      lfCounter && trait('Контрудар', 'Отвечает ударом на каждый удар героя.'),
      lfSword && trait('В строю', 'Пока мечи целы, их хозяин быстрее и его стойкость не снижается.'),
      lfFruitTwig && trait('Урожай на ветке', 'Делает главный удар чёрного оленя сильнее на 25%.'),
      rebirth && !reborn && trait(rebirth.text, `Упав, один раз поднимется: ${pct(rebirth.hp)} макс. HP.`),
      drain &&
        trait(drain.text, `После хода восстанавливает ${pct(drain.pct)} макс. HP, пока рядом есть солдат, который ещё не падал.`),
      lord && trait('Командир', 'Когда он падает, солдаты падают вместе с ним.'),
      !!lfRebound && trait('Отражённый вой', `Падая, приближает ходы остальных врагов на ${pct(lfRebound)}.`),
      deathBlast && trait(deathBlast.name, `Падая, бьёт случайного героя: ${pct(deathBlast.pct)} макс. HP врага.`),
    ]
  },
  marks: { lfDominate: () => 'В свой ход ударит союзника.' },
  holds: { lfmusic: 0 },
})

Object.assign(FOE_FX, {
  lfSelfBuff: ({ name = '' }) => `Получает «${name}».`,
  lfSwords: () => 'Поднимает «Строй мечей»: скорость выше, стойкость не снижается.',
  lfHealLord: ({ m = 0 }) => `Восстанавливает вожаку ${pct(m)} макс. HP.`,
  lfDominate: ({ turns = 1 }) => `Подчиняет самого сильного героя, ходов: ${turns}. Он бьёт своих.`,
  hpCost: ({ v = 0 }) => `Платит за это: ${pct(v)} своих макс. HP.`,
} satisfies typeof FOE_FX)
