// The frames of a short film without sound, side by side on one texture.
//     strip.Take(*film, {0, 0, 1, 1});  ...  image->texture = strip.GetTexture();  image->part =
//     strip.PartOf(2);
#pragma once
#include <memory>

#include "platform/core/Math.h"

namespace platform {

class RenderTexture;

class FilmStrip {
public:
    static constexpr int mostFrames = 16;

    void Take(const RenderTexture& picture, const Rect& part);  // the next frame, unless it is full
    int GetLength() const { return taken_; }
    const std::shared_ptr<RenderTexture>& GetTexture() const { return texture_; }
    static Rect PartOf(int frame);  // of the texture

private:
    std::shared_ptr<RenderTexture> texture_;
    int taken_ = 0;
};

}  // namespace platform
