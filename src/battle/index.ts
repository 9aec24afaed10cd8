// Battles: one fight after another, rules only.
import './battle.ts'
import './pack-hooks.ts'
import './traces.ts'
import './kits/index.ts'
