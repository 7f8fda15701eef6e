// Lets the pointer reach the things of the scene that have a Collider, through the main camera.
#pragma once

namespace platform {

void LetPointerFindThings();  // once, at the start

}  // namespace platform
