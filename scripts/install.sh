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

installed=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' | sed -n 's/^installed //p')
mapfile -t missing < <(printf '%s\n' "${packages[@]}" | grep -vxFf <(echo "$installed"))
[ ${#missing[@]} -gt 0 ] || exit 0

echo "Installing ${#missing[@]} packages from Debian: ${missing[*]}"
[ "$(id -u)" = 0 ] && as_root=() || as_root=(sudo)
# A source of packages that is gone doesn't matter if the others have all, and another update is waited for.
# Don't let apt-get ask anything, because nobody would see the question. If Debian's installation disc is missing, it
# takes the next source, and it keeps a settings file that somebody has changed.
if ! said=$("${as_root[@]}" sh -c 'apt-get update
        DEBIAN_FRONTEND=noninteractive apt-get -o DPkg::Lock::Timeout=600 -o DPkg::Options::=--force-confold \
            install -y --no-install-recommends "$@" </dev/null' \
        - "${missing[@]}" 2>&1); then
    tail -n 20 <<<"$said" >&2
    echo "Installing failed. It needs the network. Without sudo, run in the game's folder: su -c scripts/install.sh" >&2
    exit 1
fi
