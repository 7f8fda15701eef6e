// Draws a frame. Called by the main loop; settings and figures for everybody.
//     Drawing::SetQuality(Quality::Low);
#pragma once
#include <string>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"

namespace platform {

ENUM(Quality, int, Low, Medium, High)

namespace Drawing {

// All active cameras, into their textures and the window's picture; without the latter if nobody looks at it,
// and without what lies behind a page: `covered`, in pixels.
void DrawCameras(bool windowToo = true, const Rect& covered = {});

void SetQuality(Quality quality);
Quality GetQuality();
Quality UsualQuality();  // until somebody chooses: low without a graphics card
std::string CardName();  // "llvmpipe (LLVM 15.0.6, 256 bits)/4.5 Mesa 22.3.6"

struct Figures {  // of the last frame
    int calls = 0, triangles = 0;
    int tiles = 0, allTiles = 0;  // how much of the window's picture was drawn anew
};
const Figures& LastFrame();

// Forgets what was drawn before: the next frame is drawn afresh.
void Refresh();

}  // namespace Drawing
}  // namespace platform
