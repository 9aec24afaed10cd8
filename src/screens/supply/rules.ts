// The supply shop, the pass, contracts, outfits and the pet.
import './outfits/rules.ts'
