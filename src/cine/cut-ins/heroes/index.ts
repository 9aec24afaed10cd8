// The heroes' films: a folder for each home, a file for each hero.
import './express/quainyk.ts'
import './express/quainyk.en.ts'
import './express/grobrax.ts'
import './express/grobrax.en.ts'
import './express/grobrax-p.ts'
import './express/grobrax-p.en.ts'
