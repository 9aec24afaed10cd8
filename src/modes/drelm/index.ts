// The screens of the score attack.
