#!/bin/sh
# Takes the pictures for the screen that plans a restaurant night, while the game cooks. Needs ImageMagick.
cd "$(dirname "$0")/../.." || exit 1
folder=$(mktemp -d) && trap 'rm -rf "$folder"' EXIT

night() {  # number, name, house, teammates, dishes, the second of the evening
    {
        echo "game Cocina quiet=1 house=$3 team=$4 level=30 money=90000 subs=900000 no_waiting=1 cooks=0"
        printf '%s\n' 'until Bip001' 'wait 3' 'click FrontDoor' 'click "Restaurant night"' 'until Restaurants' 'wait 0.6'
        printf '%s\n' "click \"$2\"" 'click Date' 'click "In 2 days"'
        slot=0
        for dish in $5; do
            slot=$((slot + 1))
            printf '%s\n' "click Slot$slot" 'wait 0.5' "click Dish$dish" 'wait 0.4'
        done
        printf '%s\n' 'click Fizz' 'wait 0.4' 'click Next' 'wait 0.6' 'click Next' 'gone Restaurants'
        cat tests/play/steps/restaurant_begin.play
        printf '%s\n' 'press Space' "wait $6" 'view night'
    } >"$folder/night.play"
    ./play --headless --size 1920x1080 --script "$folder/night.play" --shots "$folder" &&
        convert "$folder/night.png" -crop 1760x990+70+50 +repage -resize '760x428!' -strip "assets/GUI2.0/Cocina/Minigame/icon_restaurante_0$1.png"
}
night 0 "The Folding Table" 4 1 "6" 32
night 1 "Soup Station" 4 1 "6 1" 41
night 2 "The Grand Ladle" 5 2 "6 1 9" 26
