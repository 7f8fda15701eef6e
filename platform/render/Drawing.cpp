/*
 * Draws a frame in a fixed order: cameras with a target texture, then those that draw into the
 * window, then a curtain of one colour over it all. DrawCameras sets the counters of DrawnCounts
 * to zero at the start and copies them into `figures` at the end. A frame without the window
 * leaves all figures at zero.
 */
#include "platform/render/Drawing.h"

#include <epoxy/gl.h>

#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/DrawnCounts.h"
#include "platform/render/Gpu.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/Screen.h"
#include "platform/render/Shader.h"
#include "platform/render/Shaders.h"
#include "platform/render/Stage.h"

namespace platform {

namespace DrawnCounts {
namespace {
int calls = 0, triangles = 0;
}
void Count(int more) {
    ++calls, triangles += more;
}
void Begin() {
    calls = triangles = 0;
}
int Calls() {
    return calls;
}
int Triangles() {
    return triangles;
}
}  // namespace DrawnCounts

namespace Drawing {

namespace {

Quality quality = Quality::Low;
Figures figures;

void DrawCurtain() {
    const Colour curtain = Screen::GetCurtain();
    const Shader& shader = Shaders::Get("piece.vert", "plain.frag");
    if (curtain.a <= 0 || !shader.Use()) return;
    Screen::Frame().Bind();
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    shader.Set("from", vec2(-1));
    shader.Set("to", vec2(1));
    // The colour is multiplied by its alpha here because the blending adds it whole: white at
    // alpha .25 over black gives .25.
    shader.Set("colour", vec4(vec3(curtain.r, curtain.g, curtain.b) * curtain.a, curtain.a));
    Gpu::DrawQuad();
    glDisable(GL_BLEND);
}

}  // namespace

void DrawCameras(bool windowToo, const Rect& covered) {
    if (!Gpu::IsReady()) return;
    // This must run just once a frame, even if nothing is drawn: each run ages the fences of
    // HandOver by one frame and deletes those of the frame before last.
    Gpu::FreeWaiting();
    DrawnCounts::Begin();
    figures = {};
    const std::vector<Camera*> cameras = Camera::AllActive();
    const auto films = [&](const Camera* camera) {
        return camera->target && (windowToo || !camera->isOnlyWatched);
    };
    if (!windowToo && std::ranges::none_of(cameras, films)) return;
    Camera::RefreshStage();
    for (Camera* camera : cameras)
        if (films(camera)) camera->DrawAgain();
    if (!windowToo) return;
    // Stays true until a window camera is drawn, so the window is cleared at most once, and also
    // when no camera draws into it.
    bool isFirst = true;
    for (Camera* camera : cameras) {
        if (camera->target) continue;
        // Clear the window first if the first camera doesn't cover it all, or draws no sky.
        if (isFirst && (camera->area != vec4(0, 0, 1, 1) || camera->background != Background::Sky))
            Screen::Frame().Clear({0, 0, 0, 1});
        isFirst = false;
        camera->DrawAgain(covered);
        const ivec2 tiles = camera->CountTiles();
        figures.tiles += tiles.x, figures.allTiles += tiles.y;
    }
    if (isFirst) Screen::Frame().Clear({0, 0, 0, 1});
    DrawCurtain();
    figures.calls = DrawnCounts::Calls(), figures.triangles = DrawnCounts::Triangles();
}

void SetQuality(Quality wanted) {
    // Without this check, setting the same quality again would free the shaders for nothing.
    if (wanted == quality) return;
    quality = wanted;
    Shaders::FreeAll();
}
std::string CardName() {
    const auto told = [](GLenum what) {
        // glGetString needs a context and may return null; both cases give "unknown".
        const GLubyte* const text = Gpu::IsReady() ? glGetString(what) : nullptr;
        return std::string(text ? reinterpret_cast<const char*>(text) : "unknown");
    };
    return Join(told(GL_RENDERER), "/", told(GL_VERSION));
}
Quality UsualQuality() {
    if (!Gpu::IsReady()) return Quality::High;
    const std::string name = CardName();
    // Any of these words within the name means Low: "llvmpipe (LLVM 15.0.6, 256 bits)/4.5 Mesa"
    // contains the first.
    const auto drawsInSoftware = {"llvmpipe", "softpipe", "swrast", "SwiftShader", "Software"};
    return std::ranges::any_of(drawsInSoftware,
                               [&](const char* word) { return name.find(word) != name.npos; })
               ? Quality::Low
               : Quality::High;
}
Quality GetQuality() {
    return quality;
}
const Figures& LastFrame() {
    return figures;
}
void Refresh() {
    Stage::Get().RefreshShadows();
    for (Camera* camera : Camera::AllActive()) camera->Refresh();
}

}  // namespace Drawing
}  // namespace platform
