// The heroes' films, in the order of their lists.
import './quainyk.ts'
import './quainyk.en.ts'
import './grobrax.ts'
import './grobrax.en.ts'
import './grobrax-p.ts'
import './grobrax-p.en.ts'
