#!/bin/sh
# Lets the game take pictures of its models. Of which ones is the word behind it:
#   card   the action cards: assets/Cards/
#   food   dishes and tools of restaurant night: assets/GUI2.0/Cocina/Food/ and Utensilios/
#   shop   furniture, parts, tools and food that the shops lack a picture of. Delete one to have it taken anew
case $1 in card | food | shop) ;; *) sed -n 's/^# //p' "$0" >&2; exit 2 ;; esac
cd "$(dirname "$0")/.." || exit 1
script=$(mktemp) && trap 'rm -f "$script"' EXIT
echo 'until Done 120' >"$script"
./play --headless --scene "developers/$1_photos" --script "$script"
