// The agency "Vrofetha": three heroes for hire, and the chain attack that they bring to a party.
import './pack.ts'
import './pack.en.ts'
import './chain/rules.ts'
import './tiboth/rules.ts'
import './gamagyn/rules.ts'
import './blainupan/rules.ts'
