// What banknotes buy, what was met, and the tasks of the bonds.
import './perks.en.ts'
