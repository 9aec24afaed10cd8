// The gallery of eidolon pictures.
