/*
 * Collects up to 16 frames in a grid of 4 by 4 on one texture of 1792 x 896 pixels. Take() copies
 * each picture into the next cell on the graphics card, and Read() fetches the whole grid into
 * memory. Take() and Cut() both find their cells through PartOf().
 */
#include "platform/render/FilmStrip.h"

#include <epoxy/gl.h>

#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"

namespace platform {

namespace {
constexpr int columns = 4, rows = 4;
static_assert(columns * rows == FilmStrip::mostFrames);
constexpr ivec2 frameSize(448, 224), stripSize = frameSize * ivec2(columns, rows);

std::shared_ptr<Picture> MakeRoom() {
    return std::make_shared<Picture>(stripSize);
}
}  // namespace

// Cells fill row by row: frame 6 is column 2 of row 1, so it begins at (.5, .25).
Rect FilmStrip::PartOf(int frame) {
    const float wide = 1.f / columns, high = 1.f / rows;
    return {float(frame % columns) * wide, float(frame / columns) * high, wide, high};
}

FilmStrip::FilmStrip(const Picture& strip, int length)
    : texture_(std::make_shared<Texture>(strip)), taken_(std::clamp(length, 0, mostFrames)) {}

std::function<Picture()> FilmStrip::Read() {
    if (!filmed_) return [] { return Picture(); };
    // A future gives its value only once, so a second Read() makes its own room. The returned
    // function shares the picture and can outlive the strip.
    const std::shared_ptr<Picture> drawn = room_.valid() ? room_.get() : MakeRoom();
    filmed_->ReadAsDrawn(*drawn);
    return [drawn] { return RenderTexture::Upright(*drawn); };
}

Picture FilmStrip::Cut(const Picture& strip, int frame) {
    const Rect part = PartOf(frame);
    const vec2 size(strip.GetSize());
    return strip.Cut(ivec2(vec2(part.x, part.y) * size), ivec2(vec2(part.width, part.height) * size));
}

void FilmStrip::Take(const RenderTexture& picture, const Rect& part) {
    if (taken_ == mostFrames || !picture.GetFramebuffer()) return;
    if (!filmed_) {
        texture_ = filmed_ = std::make_shared<RenderTexture>(stripSize);
        // Get the memory for Read() on a thread now, because that takes longer than the reading itself.
        room_ = std::async(std::launch::async, MakeRoom);
    }
    // Both textures are upside down, so `Pixels` counts y from the other end.
    struct Pixels {
        // Frame 0 covers y from 0 to .25, which becomes rows 672 to 896 of the strip.
        ivec2 low, high;
        Pixels(const Rect& area, ivec2 size)
            : low(glm::round(vec2(area.x, 1 - area.Bottom()) * vec2(size))),
              high(glm::round(vec2(area.Right(), 1 - area.y) * vec2(size))) {}
    };
    const Pixels from(part, picture.GetSize()), to(PartOf(taken_++), filmed_->GetSize());
    filmed_->Bind();
    // The scissor test would clip the blit as well.
    glDisable(GL_SCISSOR_TEST);
    glBindFramebuffer(GL_READ_FRAMEBUFFER, picture.GetFramebuffer());
    glBlitFramebuffer(from.low.x, from.low.y, from.high.x, from.high.y, to.low.x, to.low.y, to.high.x,
                      to.high.y, GL_COLOR_BUFFER_BIT, GL_LINEAR);
}

}  // namespace platform
