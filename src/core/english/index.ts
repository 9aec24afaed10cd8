// The English of the game. Every Russian text has its pair in one of these units, one file a feature:
//
//     // interface/saves.ts
//     // The save screen.
//     import { addEnDict } from '../record.ts'
//
//     addEnDict({
//       'Сохранить игру?': 'Save the game?',
//       'Урон +20%': 'DMG +20%', // serves for every number
//       '{0} из {1}': '{0} of {1}', // numbers by place, where no example reads well
//     })
//
// and its line `import './saves.ts'` in the unit's index.ts. What can be put together from known pieces ("A · B",
// "A: B", "A, B", "A (B)", "«A»", sentences) needs no entry of its own. `{он|она}` in a text becomes `{he|she}`, endings
// such as `Пришёл{|ла}` are dropped: write the key as it stands in the source. Texts around a changing name are phrases:
//
//     addEnPhrases({ 'Купить «{a}»?': 'Buy "{a}"?' }) // from ../phrases.ts
//
// For one text in two units the later unit wins; the first phrase that matches decides.
import './content-tables.ts'
import './interface/index.ts'
import './combat/index.ts'
import './traces/index.ts'
import './skills/index.ts'
import './databank/index.ts'
import './goods/index.ts'
import './world/index.ts'
import './modes/index.ts'
