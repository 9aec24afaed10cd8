// What Pazhaglyn's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('pazhaglyn', {
  skills: [
    told(({ share, count, stat }) => [
      t(
        'Пажаглин снимает с противника заднюю крышку, не выключив его из сети.',
        'Pazhaglyn takes the back off the enemy without unplugging it.',
      ),
      t(
        `Первый рагефлет наносит цели электрический урон в ${share('dmg')} атаки и с базовым шансом 100% снижает её защиту на ${stat('defDown')} на ${count('debuff', 'turns')} хода.`,
        `The first ragefleth deals Electric DMG of ${share('dmg')} of ATK to the target and with a 100% base chance lowers its DEF by ${stat('defDown')} for ${count('debuff', 'turns')} turns.`,
      ),
      t('С эйдолоном II защита падает сильнее.', 'With Eidolon II the DEF falls further.'),
    ]),
    told(({ share }) => [
      t('На втором канале, как всегда, один снег.', 'Channel two, as ever, shows nothing but snow.'),
      t(
        `Второй рагефлет наносит цели ледяной урон в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. Замораживает с базовым шансом ${share('freeze', 'chance')}.`,
        `The second ragefleth deals Ice DMG: ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. Freezes with a ${share('freeze', 'chance')} base chance.`,
      ),
      t(
        'Со следом A4 первое пробитие каждым рагефлетом приносит энергию.',
        'With trace A4 the first break with each ragefleth brings Energy.',
      ),
    ]),
  ],
})
