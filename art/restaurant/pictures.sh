#!/bin/sh
# Takes the pictures for the screen that plans a restaurant night, while the game cooks. Needs ImageMagick.
cd "$(dirname "$0")/../.." || exit 1
folder=$(mktemp -d) && trap 'rm -rf "$folder"' EXIT

night() {  # restaurant, the second of the evening, who helps and what else is cooked
    {
        echo "game Cocina quiet=1 house=5 level=30 team=2 money=9000 subs=200000 restaurant=$1 $3 fizz=1 cooks=0"
        cat tests/play/steps/restaurant_begin.play
        printf '%s\n' 'press Space' "wait $2" 'view night'
    } >"$folder/night.play"
    ./play --headless --size 1920x1080 --script "$folder/night.play" --shots "$folder" &&
        convert "$folder/night.png" -crop 1760x990+70+50 +repage -resize '1280x720!' -strip -quality 90 "assets/GUI2.0/Cocina/Minigame/icon_restaurante_0$1.jpg"
}
night 0 23
night 1 20 "teammate=1 dish=6"
night 2 32 "teammate=2 dish=6 dish=10"
