// The frames of a short film without sound, side by side on one texture.
//     strip.Take(*film, {0, 0, 1, 1});  ...  image->texture = strip.GetTexture();  image->part =
//     strip.PartOf(2);
#pragma once
#include <functional>
#include <future>
#include <memory>

#include "platform/core/Math.h"

namespace platform {

class Picture;
class RenderTexture;
class Texture;

class FilmStrip {
public:
    static constexpr int mostFrames = 16;

    FilmStrip() = default;
    FilmStrip(const Picture& strip, int length);  // as Read() gave it
    // Fetches what Take() has filmed from the graphics card. The call that this returns makes a picture of
    // it: that takes longer, and any thread can do it.
    std::function<Picture()> Read();
    static Picture Cut(const Picture& strip, int frame);

    void Take(const RenderTexture& picture, const Rect& part);  // the next frame, unless it is full
    int GetLength() const { return taken_; }
    const std::shared_ptr<Texture>& GetTexture() const { return texture_; }
    static Rect PartOf(int frame);  // of the texture

private:
    std::shared_ptr<Texture> texture_;
    std::shared_ptr<RenderTexture> filmed_;       // the same, while it is taken
    std::future<std::shared_ptr<Picture>> room_;  // for what Read() fetches first
    int taken_ = 0;
};

}  // namespace platform
