// The heroes of the pack "tromito": their rows and their rules in battle.
import './pack.ts'
import './pack.en.ts'
import './applause.ts'
import './cones.ts'
import './blipefor/rules.ts'
import './shozhim/rules.ts'
import './klidryfax/rules.ts'
