#!/usr/bin/env bash
# Installs from Debian what building and playing need, and says nothing if it is all there.
set -euo pipefail

packages=(
    clang-19 clang-format-19 clang-tidy-19 libclang-rt-19-dev mold ccache cmake ninja-build pkg-config python3
    libsdl2-dev libepoxy-dev libglm-dev libgl1-mesa-dri libegl1
    libpng-dev libjpeg-dev zlib1g-dev libsqlite3-dev
    libfreetype-dev libharfbuzz-dev fonts-quicksand fonts-noto-color-emoji fonts-dejavu-core
    fonts-manrope fonts-motoya-l-maruberi fonts-noto-cjk
    libopenal-dev libvorbis-dev libfluidsynth-dev timgm6mb-soundfont
    librecast-dev libbullet-dev libbox2d-dev
    libpugixml-dev nlohmann-json3-dev libcurl4-openssl-dev libmd-dev
    doctest-dev xvfb xdotool openbox wmctrl libgl1 libglx-mesa0
)

missing=()
for package in "${packages[@]}"; do
    [ "$(dpkg-query -W -f '${db:Status-Status}' "$package" 2>/dev/null)" = installed ] || missing+=("$package")
done
[ ${#missing[@]} -gt 0 ] || exit 0

root=()
if [ "$(id -u)" != 0 ]; then
    command -v sudo >/dev/null || { echo "Please install as root: ${missing[*]}" >&2; exit 1; }
    root=(sudo)
fi
echo "Installing ${#missing[@]} packages from Debian: ${missing[*]}"
log=$(mktemp)
if ! { "${root[@]}" apt-get update && "${root[@]}" env DEBIAN_FRONTEND=noninteractive \
       apt-get install -y --no-install-recommends "${missing[@]}"; } >"$log" 2>&1; then
    tail -n 20 "$log" >&2
    echo "The installation failed; the whole log is in $log" >&2
    exit 1
fi
rm -f "$log"
