// Puts pictures and a title together into a new picture, without the graphics card.
//     Collage cover({256, 256}, sky, sea);   cover.Put(hero, {128, 110}, {160, 160});   cover.Write("Goal
//     Goats", box, style);
#pragma once
#include <memory>
#include <string_view>

#include "platform/render/Picture.h"
#include "platform/render/PixelMath.h"

namespace platform {

class Collage {
public:
    using Sprite = std::shared_ptr<Picture>;
    struct TitleStyle {
        Colour textColor, outlineColor;
        int textSize;     // at most; long titles get smaller, or two lines
        int outline = 0;  // pixels
        int drop = 0;     // how far the outline reaches down
        float slant = 0;
        bool upperCase = false;
        int smallest = 0;  // rather than getting smaller than this, a title ends in "…"
    };

    // With a density of 2, the picture has twice the pixels each way; all places and sizes stay the same.
    Collage(ivec2 size, Colour top, Colour bottom, float density = 1);

    // Those that take a picture do nothing without one.
    void Cover(const Sprite& background, float hueDegrees = 0, bool mirrored = false);
    void Put(const Sprite& picture, vec2 centre, vec2 room, float degrees = 0);
    void Band(int top, int bottom, Colour above, Colour below);  // across the whole width
    void Write(std::string_view text, vec2 centre, vec2 room, TitleStyle style);
    static float WidthOf(std::string_view text, int size);

    Sprite Finish() { return std::make_shared<Picture>(std::move(picture_)); }

private:
    void PutPixels(const Sprite& picture, vec2 centre, vec2 room, float degrees);
    void Blend(int x, int y, Four colour, float alpha);

    float density_;
    Picture picture_;
};

}  // namespace platform
