// Banners with rules of their own.
