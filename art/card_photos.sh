#!/bin/sh
# Takes anew the pictures of the action cards: assets/Cards/.
cd "$(dirname "$0")/.." || exit 1
script=$(mktemp) && trap 'rm -f "$script"' EXIT
echo 'until Done 120' >"$script"
./play --headless --scene developers/card_photos --script "$script"
