// The screens of domains, relics and synthesis.
