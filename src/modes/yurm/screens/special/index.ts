// The five special units and what the player does with them.
import './special.en.ts'
