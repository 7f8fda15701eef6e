// All that is drawn once and then used again and again: letters, glyphs, emoji and pictures, each at the size
// in pixels it is shown at, so that everything is sharp in every window.
#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "platform/ui/draw/Atlas.h"
#include "platform/ui/draw/Marks.h"

namespace platform {

class Font;
class Picture;

// A small picture in one of the two atlases.
struct Sprite {
    vec2 at{0}, size{0};  // texels; as many as pixels on the screen
    vec2 offset{0};       // pixels from where it is put to its upper left corner
    bool hasColours = false;
};

class Stock {
public:
    static Stock& Get();

    // Moved right by quarters of a pixel.
    const Sprite& Letter(const Font& font, unsigned glyph, float pixels, int quarter);
    const Sprite& Glyph(std::string_view name, float pixels, float line);  // a glyph of assets/ui/glyphs.txt
    const Sprite& Emoji(std::string_view emoji, float pixels);  // or the path of a picture; put by its middle
    const Sprite& Scaled(const std::shared_ptr<Picture>& picture, ivec2 size);
    vec2 White();  // the middle of a white texel of the pictures' atlas

    Atlas marksAtlas{1}, picturesAtlas{4};
    Marks marks{marksAtlas};

    // After AtlasFull: everything is forgotten and drawn anew where it is needed.
    void Clear();
    int GetGeneration() const { return generation_; }
    void Free();  // before the window closes

private:
    Sprite Keep(ivec2 size, vec2 offset, std::vector<std::uint8_t> pixels, bool hasColours);

    struct Letters;
    struct Names;
    Stock();
    ~Stock();
    std::unique_ptr<Letters> letters_;
    std::unique_ptr<Names> names_;
    vec2 white_{-1};
    int generation_ = 0;
    double clearedAt_ = -1;
};

}  // namespace platform
