#!/usr/bin/env bash
# Builds the game and its tests into build/ (or $BUILD_DIR). Arguments go to ninja.
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."
build=${BUILD_DIR:-build}
trap 'exit 130' INT

export CCACHE_BASEDIR=$PWD CCACHE_NOHASHDIR=1 CCACHE_DEPEND=1 CCACHE_INODECACHE=1
export CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime

# Two builds in one folder at once would spoil each other, as when somebody starts the game again while it is built.
mkdir -p "$build"
# Look at the files, too, because root can have built the game in the player's own folder.
builder=$(find "$build" -maxdepth 1 ! -writable -printf %u -quit 2>/dev/null) || true
[ -z "$builder" ] || { echo "$builder has built the game, and has to start its new version first." >&2; exit 1; }
exec 9>"$build/lock"
flock -n 9 || { echo "Waiting for another build in this folder."; flock 9; }

# Each version is built from nothing, because the system's libraries may have changed since the last one. So is a
# folder that was moved or copied, or comes from another account, because CMake writes down where everything is.
options=(${SANITIZE:+-DSANITIZE=ON} ${QUICK:+-DQUICK=ON})
made_for="$(grep '^project' CMakeLists.txt) in $PWD for ${HOME-} ${options[*]}"
if [ "$(cat "$build/made-for" 2>/dev/null)" != "$made_for" ] || [ ! -s "$build/build.ninja" ]; then
    # Nothing is left to go on with: neither for Ninja, which may look for files in the home of whoever had this folder
    # before, nor for the next build, if CMake fails now.
    rm -f "$build"/{made-for,.ninja_deps,.ninja_log}
    unset CXXFLAGS LDFLAGS  # the player's own ones may not fit the precompiled headers
    said=$(cmake --fresh -S . -B "$build" -G Ninja -DCMAKE_CXX_COMPILER=clang++-19 \
        -DCMAKE_CXX_COMPILER_LAUNCHER=ccache "${options[@]}" 2>&1) || { echo "$said" >&2; exit 1; }
    echo "$made_for" >"$build/made-for"
fi
rm -f "$build/built-from"  # ./play wrote it about the game that was there before

# Delete files that a power cut has emptied, and a game that can't run, because Ninja only looks at dates.
find "$build/CMakeFiles" -name '*.o' -empty -delete
[ -n "$("$build/home-on-air" --version 2>/dev/null)" ] || rm -f "$build/home-on-air"

# Ninja's line for each file becomes a line for each twentieth of a long build.
export NINJA_STATUS='[%f/%t] '
if ! ninja -C "$build" "$@" 2>&1 | awk -W interactive -F '[][/]' '
    /^\[[0-9]+\/[0-9]+\] / {
        percent = int(20 * $2 / $3) * 5
        if ($3 > 40 && percent >= next_) { print "Building: " percent " %"; next_ = percent + 5 }
        next
    }
    !/^ninja: (Entering|no work)|^-- / { print }' 2>/dev/null
then
    echo "If this is no mistake in the code, delete $build/made-for, and the next start builds everything anew." >&2
    exit 1
fi
