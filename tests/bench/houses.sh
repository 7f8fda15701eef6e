#!/usr/bin/env bash
# The largest house, furnished and with a party of 15, beside the first: frames while the camera turns, and loading.
# Either may take twice as long. Lowest quality, 1280x720. Run it alone, after building the game.
cd "$(dirname "$0")/../.." || exit 1
folder=$(mktemp -d) && trap 'rm -rf "$folder"' EXIT
printf 'GRAPHICS_QUALITY\t0\n' >"$folder/settings.txt"
run() {
    printf 'game Gaming %s\nuntil Bip001 90\nwait %s\n' "$1" "$2" >"$folder/run.play"
    build/home-on-air --headless --size 1280x720 --times --data "$folder" --script "$folder/run.play" 2>&1 | grep ' frames: '
}
TIMEFORMAT='    from start to house: %R s, %U s of processor time'
for house in "house=0" "house=5 furnished=1"; do
    echo "$house"
    time run "$house" 0.3 >/dev/null
    [ "$house" = house=0 ] || house="$house guests=15"
    echo "    $(run "$house turning=20" "${SECONDS_PLAYED:-12}")"
done
