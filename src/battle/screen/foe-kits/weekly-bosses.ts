// What the details tell of the bosses that come back every week.
import { DMG_OF, pct } from '../../formats.ts'
import { FOE_FX, OWN_MOVES } from '../details/foe-skills.ts'
import { onEveryScreen } from '../on-screen.ts'

onEveryScreen({
  extra: { Размножение: 'Каждый удар по нему выпускает жука. Пробитие это прекратит.' },
})

// Adds to the shared table of the details when this module loads. The defaults fill in for a skill
// that leaves its number out, and `satisfies` checks the entries against the table's type.
Object.assign(FOE_FX, {
  healSelf: ({ m = 0 }) => `Восстанавливает себе ${pct(m)} макс. HP.`,
  spDrain: ({ v = 1 }) => `Забирает у отряда очков навыка: ${v}.`,
  multiply: () => 'До пробития получает меньше урона, и каждый удар по нему выпускает жука.',
} satisfies typeof FOE_FX)

// Its Russian wording is tied to the pattern in foe-kits.en.ts; change both together.
OWN_MOVES.havoc = {
  tag: 'По прицелу',
  text: ({ m = 1, e = 'phys' }) => `Бьёт цель, которую выбрал другой враг: ${DMG_OF[e].is} урон, ${pct(m)} её макс. HP.`,
}
