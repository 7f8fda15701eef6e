#!/bin/sh
# Draws the icon of the window: a house with its studio light on. Needs librsvg2-bin.
cd "$(dirname "$0")/../.." && rsvg-convert -o assets/ui/window_icon.png <<'SVG'
<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 32 32" stroke-linejoin="round" stroke-linecap="round">
  <rect x="1" y="1" width="30" height="30" rx="7" fill="#6C4BD8"/>
  <path d="M16 6L26 15V25H6V15Z" fill="#FFF8EC" stroke="#FFF8EC" stroke-width="2.4"/>
  <circle cx="16" cy="18" r="3" fill="#E85F4A"/>
  <path d="M11.6 14.4a5.7 5.7 0 0 0 0 7.2M20.4 14.4a5.7 5.7 0 0 1 0 7.2" fill="none" stroke="#E85F4A" stroke-width="1.6"/>
</svg>
SVG
