// The games of the arena around its fights: how one begins, what is stored of it, and what is left when it is over.
import './run.en.ts'
import './spare.ts'
import './arena-offers.ts'
import './record.ts'
