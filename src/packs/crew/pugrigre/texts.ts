// What Pugrigre's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { percent } from '../../../core/trace-texts.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('pugrigre', {
  skills: [
    undefined,
    told(({ share }) => [
      t(
        'Верёвка сама упала, сама затянулась и сама завязалась бантиком.',
        'The rope fell by itself, tightened by itself and tied its own bow.',
      ),
      t(
        `Наносит цели ветряной урон в ${share('dmg')} атаки. С базовым шансом 60% враг связан и пропускает ход, а босс отстаёт на 30%. Даёт 3 Юмора.`,
        `Deals Wind DMG of ${share('dmg')} of ATK to the target. With a 60% base chance the enemy is bound and loses its turn; a boss is pushed back by 30%. Gives 3 Humour.`,
      ),
      t(
        'Со следом A4 связанным больнее от обычной атаки, с эйдолоном II узел надёжнее.',
        'With trace A4 his Basic Attack hurts the bound more, and with Eidolon II the knot is surer.',
      ),
    ]),
    { tough: () => '10' },
  ],
  phrases: {
    steal: () => t('снимает усиление или щит, добыча', 'removes a buff or a Shield, loot'),
    heist: () =>
      t('снимает все усиления и щиты, срывает заряд, добыча', 'removes all buffs and Shields, breaks the charge, loot'),
    drain: ({ m = 0 }) => `${t('передача энергии', 'Energy transfer')} (${percent(m)})`,
  },
})
