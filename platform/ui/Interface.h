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
void Update();      // after World::Update: keys, focus, tooltips
Rect GetCovered();  // pixels of the window that the cameras needn't draw: a page lies over them
void Draw();        // after the cameras, over the window's picture
void Refresh();     // forgets what was painted before: the next Draw paints all of it
void Close();       // before the window goes

// ---- Finding.
std::vector<Widget*> WidgetsAt(vec2 windowPixels);  // that take the pointer, the uppermost first
// By the name or path of its object, or by the text it shows; visible ones only, and none within
// `passedOver`.
Widget* Find(std::string_view nameOrText, const SceneObject* passedOver = nullptr);
std::vector<Canvas*> Canvases();  // the lowest first

// Real pixels for each design pixel, and the size of the screen in these: 1280 x 720 or more.
float GetScale();
vec2 GetSize();

void Add(Canvas& canvas);  // by the canvas itself
void Remove(Canvas& canvas);

// For measurements.
struct Cost {
    double updateSeconds = 0, drawSeconds = 0;  // of the last frame, on the processor
    int shapes = 0;                             // quads in all lists
    int pixelsPainted = 0;                      // drawn anew in the last frame
};
const Cost& LastCost();

}  // namespace Interface
}  // namespace platform
