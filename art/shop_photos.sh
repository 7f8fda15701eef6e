#!/bin/sh
# Takes anew the pictures that the shops show: assets/decoration/ and assets/technology/.
cd "$(dirname "$0")/.." || exit 1
script=$(mktemp) && trap 'rm -f "$script"' EXIT
echo 'until Done 120' >"$script"
./play --headless --scene shop_photos --script "$script"
