// All canvases together: what the main loop calls, and what finds widgets.
#pragma once
#include <string_view>
#include <vector>

#include "platform/core/Math.h"

namespace platform {

class Canvas;
class Widget;

namespace Interface {

// ---- Called by the main loop.
void Update();                          // after World::Update: hover, focus, keys, tooltips
void Draw(int width, int height);       // after the cameras, over what is in the bound framebuffer
void Close();                           // before the window goes

// ---- Finding.
std::vector<Widget*> WidgetsAt(vec2 windowPixels);  // the uppermost first
// By the name or path of its object, or by the text it shows; visible ones only. None if there is none.
Widget* Find(std::string_view nameOrText);
std::vector<Canvas*> Canvases();  // the lowest first

// Real pixels for each design pixel, in a window of that size.
float ScaleFor(int width, int height);
vec2 GetSize();  // of the screen, in design pixels: 1280 x 720 or more

// For measurements.
struct Cost {
    double updateSeconds = 0, drawSeconds = 0;  // of the last frame, on the processor
    int shapes = 0;         // quads in all lists
    int pixelsPainted = 0;  // drawn anew in the last frame
};
const Cost& LastCost();

}  // namespace Interface
}  // namespace platform
