#!/bin/sh
# Takes the pictures that the shops lack: furniture, parts, tools, food. Delete one to have it taken anew.
cd "$(dirname "$0")/.." || exit 1
script=$(mktemp) && trap 'rm -f "$script"' EXIT
echo 'until Done 120' >"$script"
./play --headless --scene developers/shop_photos --script "$script"
