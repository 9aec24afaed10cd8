// The Glaiklor Path: its heroes gather humour together, and Plolok, whom it brings, lets each of them act once more.
import './numbers.ts'
import './humour.ts'
import './damage.ts'
import './plolok.ts'
import './actions.ts'
import './glaiklor.en.ts'
