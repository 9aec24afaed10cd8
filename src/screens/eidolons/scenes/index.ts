// The pictures of the first cast.
import './express/dashas.ts'
import './express/dashas.en.ts'
import './express/grobrax.ts'
import './express/grobrax.en.ts'
import './express/veklaith.ts'
import './express/veklaith.en.ts'
import './express/quainyk.ts'
import './express/quainyk.en.ts'
