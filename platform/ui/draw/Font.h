// A font file: shapes text into glyphs and draws them at a size in pixels.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"

struct hb_font_t;
struct FT_FaceRec_;

namespace platform {

class Font {
public:
    // Throws std::runtime_error with the file if it can't be read. Strokes get thicker by that part of the
    // size.
    explicit Font(const std::string& file, float thickening = 0);
    ~Font();
    Font(const Font&) = delete;
    Font& operator=(const Font&) = delete;

    bool Has(char32_t letter) const;
    bool HasColours() const { return strikeSize_ > 0; }

    // Measures are parts of the font size; `byte` is where the text of a glyph begins.
    struct Glyph {
        unsigned id;
        unsigned byte;
        float advance;
        vec2 offset;
    };
    std::vector<Glyph> Shape(std::string_view text) const;

    struct Image {
        ivec2 size{0};
        vec2 offset{0};                    // pixels from the pen, on the base line, to the upper left corner
        std::vector<std::uint8_t> pixels;  // one channel, or four with the colour multiplied by its alpha
    };
    // `shift` moves the glyph right by a part of a pixel.
    Image Draw(unsigned glyph, float pixelSize, float shift) const;

private:
    Image DrawColours(unsigned glyph, float pixelSize) const;
    FT_FaceRec_* face_ = nullptr;
    hb_font_t* shaper_ = nullptr;
    float thickening_;
    float strikeSize_ = 0;  // of a font with pictures: the size they are drawn for
};

// The fonts of the game, by what they are for. A missing one is logged and another takes its place.
namespace Fonts {

const Font& Plain();
const Font& Bold();
// What a text is shown with: the font itself, the emoji, or one that knows more letters.
const Font& For(char32_t letter, char32_t next, bool bold);
// Says what players read, because Japanese and Chinese write some signs differently.
void SetLanguage(std::string_view code);

}  // namespace Fonts
}  // namespace platform
