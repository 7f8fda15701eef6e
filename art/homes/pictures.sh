#!/bin/sh
# Cuts the pictures for the screen of houses out of those that `./check houses` has taken. Needs ImageMagick.
cd "$(dirname "$0")/../.." || exit 1
for shot in build/shots/houses/*_bare_day.png; do
    house=$(basename "$shot" | cut -c1)
    left=290
    [ "$house" = 0 ] && left=370  # the old room stands further to the right than the other homes
    convert "$shot" -crop "820x510+$left+112" +repage -resize 572x -quality 90 "assets/homes/pictures/$house.jpg"
done
