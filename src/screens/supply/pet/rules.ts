// The pet that is bought for jade and follows the party.
import './owning.ts'
import './follower.ts'
import './habits.ts'
import './pet.en.ts'
