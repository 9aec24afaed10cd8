// What Skazhegy's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('skazhegy', {
  enhanced: told(({ share }) => [
    t(
      'Из земли встают чужие мечи, и каждый он помнит по имени.',
      "Strangers' swords rise from the ground, and he knows each by name.",
    ),
    t(
      `Тратит 10% макс. HP. Ветряной урон цели: ${share('dmg')} атаки + ${share('dmg', 'hpM')} макс. HP, её соседям: ${share('dmg', 'adj')} атаки + ${share('dmg', 'adjHp')} макс. HP.`,
      `Costs 10% of Max HP. Wind DMG to the target: ${share('dmg')} of ATK + ${share('dmg', 'hpM')} of Max HP; to its neighbours: ${share('dmg', 'adj')} of ATK + ${share('dmg', 'adjHp')} of Max HP.`,
    ),
    t(
      'Доступна в Адском пейзаже. Со следом A4 удар по пробитому врагу лечит Скажеги.',
      'Available in Hellscape. With trace A4 a blow on a broken enemy heals Skazhegy.',
    ),
  ]),
  ult: told(({ share }) => [
    t(
      'Скажеги подводит счёт своим ранам и предъявляет его другому.',
      'Skazhegy adds up his wounds and presents the sum to someone else.',
    ),
    t(
      `Здоровье Скажеги становится равным 50% максимума. Урон цели: ${share('dmg')} атаки + ${share('dmg', 'hpM')} макс. HP + ${share('dmg', 'tallyM')} потерянных HP, её соседям: ${share('dmg', 'adjHp')} макс. HP + ${share('dmg', 'adjTally')} потерянных HP.`,
      `Skazhegy's HP is set to 50% of its maximum. DMG to the target: ${share('dmg')} of ATK + ${share('dmg', 'hpM')} of Max HP + ${share('dmg', 'tallyM')} of lost HP; to its neighbours: ${share('dmg', 'adjHp')} of Max HP + ${share('dmg', 'adjTally')} of lost HP.`,
    ),
    t(
      'После удара счёт потерянных HP начинается заново. Доходит он до 90% макс. HP. С эйдолоном I приговор тяжелее.',
      'After the blow the tally of lost HP starts anew. It goes up to 90% of Max HP. With Eidolon I the sentence is heavier.',
    ),
  ]),
  talent: told(({ talent }) => [
    t('Боль он не терпит, а откладывает, как монеты.', "He doesn't endure pain so much as save it up, like coins."),
    t(
      `Каждая потеря HP, от ударов, периодического урона или своих навыков, даёт 1 заряд, не больше 5; урон по щиту не считается. При 5 следует бонус-атака по всем врагам: ${talent(0.44)} атаки + ${talent(1.1)} макс. HP, и Скажеги восстанавливает 25% макс. HP и 10 энергии.`,
      `Each loss of HP, to hits, DoT or his own skills, gives 1 charge, 5 at most; DMG to a Shield does not count. At 5 a follow-up strikes all enemies for ${talent(0.44)} of ATK + ${talent(1.1)} of Max HP, and Skazhegy restores 25% of Max HP and 10 Energy.`,
    ),
    t(
      'Со следом A6 Дар Пидразем сильнее, с эйдолоном VI ему хватает 4 зарядов.',
      "With trace A6 Pidrazem's Gift is stronger, and with Eidolon VI 4 charges are enough.",
    ),
  ]),
})
