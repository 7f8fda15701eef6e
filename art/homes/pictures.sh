#!/bin/sh
# Cuts the pictures for the screen of houses out of those that `./check houses` has taken. Needs ImageMagick.
cd "$(dirname "$0")/../.." || exit 1
for shot in build/shots/houses/*_bare_day.png; do
    convert "$shot" -crop 820x510+290+112 +repage -resize 572x -quality 90 "assets/homes/pictures/$(basename "$shot" | cut -c1).jpg"
done
