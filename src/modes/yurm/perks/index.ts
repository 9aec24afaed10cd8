// What banknotes buy, the data bank, and the tasks of the bonds.
import './shop.ts'
import './runs.ts'
import './battle.ts'
import './perks.en.ts'
