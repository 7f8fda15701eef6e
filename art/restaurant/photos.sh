#!/bin/sh
# Takes the pictures of dishes and tools: assets/GUI2.0/Cocina/Food/ and Utensilios/.
cd "$(dirname "$0")/../.." || exit 1
script=$(mktemp) && trap 'rm -f "$script"' EXIT
echo 'until Done 120' >"$script"
./play --headless --scene developers/food_photos --script "$script"
