#!/bin/sh
# Takes the pictures for the screen that plans a concert, while somebody plays there. Needs ImageMagick.
cd "$(dirname "$0")/../.." || exit 1
folder=$(mktemp -d) && trap 'rm -rf "$folder"' EXIT

hall() {  # its name, and the evening
    {
        echo "game Music quiet=1 level=45 subs=3000000 song=1 plays=0.02 $2"
        cat tests/play/steps/concert_begin.play
        printf '%s\n' 'press Space' 'until Lane' 'wait 21.5' 'view hall'
    } >"$folder/hall.play"
    ./play --headless --size 1920x1080 --script "$folder/hall.play" --shots "$folder" &&
        convert "$folder/hall.png" -crop 1920x780+0+15 +repage -resize 1280x520 -strip -quality 90 "assets/New_GUI/Music/MusicConcert/hall_$1.jpg"
}
hall 0 "house=1 concert=0"
hall 1 "house=2 concert=1"
hall 2 "house=4 concert=2"
hall 2_moon "house=5 concert=2"
