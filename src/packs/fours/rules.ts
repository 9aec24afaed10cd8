// The heroes of the pack "fours": their rows and their rules in battle.
import './pack.ts'
import './fusions.en.ts'
import './baifam/rules.ts'
import './bloklovar/rules.ts'
// Bethoth, Taiplo, Quadyk and Vaglol answer an action in this order.
import './bethoth/rules.ts'
import './taiplo/rules.ts'
import './quadyk/rules.ts'
import './mitolar/rules.ts'
import './greglair/rules.ts'
import './vaglol/rules.ts'
import './plagyl/rules.ts'
