#!/bin/sh
# Takes the pictures for the screen that plans a fashion show, while a model walks there. Needs ImageMagick.
cd "$(dirname "$0")/../.." || exit 1
folder=$(mktemp -d) && trap 'rm -rf "$folder"' EXIT

show() {  # hall, and the house it is open in
    {
        echo "game Moda quiet=1 house=$2 level=45 subs=3000000 catwalk=$1"
        cat tests/play/steps/catwalk_begin.play
        printf '%s\n' 'press Space' 'until MoodBoard' 'wait 1' "click \"I'll remember\"" 'until Question' 'wait 1' 'keep RunwayCamera Cloth0' 'until Ring' 'wait 4.5' 'view show'
    } >"$folder/show.play"
    ./play --headless --size 1920x1080 --script "$folder/show.play" --shots "$folder" &&
        convert "$folder/show.png" -crop 1728x1080+96+0 +repage -resize 1120x700 -strip -quality 90 "assets/GUI2.0/Moda/Minigame/icon_pasarela_0$(($1 + 1)).jpg"
}
show 0 1
show 1 3
show 2 5
