// A text ready to be drawn: shaped, broken into lines, shortened with "…" where it doesn't fit.
//     block.Set("You have <b>2 points</b> <color=good>+3</color> <icon=talent>", {.size = 17});
//     vec2 size = block.Fit(240);
//     painter.Text(block, {0, 0}, Style::ink);
// Tags: <b>, <color=name or hex>, <size=number or percent>, <icon=name>; each but the last is closed again.
// Anything else in angle brackets is text.
#pragma once
#include <algorithm>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/ui/Style.h"

namespace platform {

class Font;

struct TextLook {
    float size = 17;
    bool bold = false;
    float lineHeight = 1.25f;  // parts of the size
    bool wraps = true;
    int maxLines = 0;  // 0: as many as it takes
    int align = 0;     // 0 left, 1 middle, 2 right
    // Rather than be shortened, or broken within a word, the text gets as small as this. 0: it stays as it
    // is.
    float smallest = 0;
    bool hasTags = true;
    friend bool operator==(const TextLook&, const TextLook&) = default;
};

class TextBlock {
public:
    static void SetLanguage(std::string_view code);  // of all texts, because each has its own rules for lines
    void Set(std::string_view text, const TextLook& look);  // costs nothing if both are as before
    vec2 Fit(float width);  // breaks it into lines for that width and gives its size
    vec2 GetSize() const { return size_; }
    bool IsEmpty() const { return text_.empty(); }
    bool IsShortened() const { return std::ranges::any_of(lines_, &Line::isCut); }
    const std::string& GetText() const { return text_; }
    std::string PlainText() const;  // without tags

    struct Glyph {
        const Font* font = nullptr;  // none: an icon
        unsigned id = 0;             // of an icon: which one
        unsigned byte = 0;           // where it begins in the text
        float size = 0, advance = 0;
        vec2 position{0};  // of the pen, on the base line
        Tone tone;
        bool hasTone = false, isSpace = false, isLineEnd = false, mayBreakAfter = false;
        bool isWithinWord = false;  // a break after it would be
    };
    const std::vector<Glyph>& Glyphs() const { return placed_; }
    std::string_view IconOf(const Glyph& glyph) const { return icons_[glyph.id]; }

    // For fields: where the caret stands before the letter at `byte`, and the letter nearest to a point.
    vec2 CaretAt(unsigned byte) const;  // the upper end of the caret
    unsigned ByteAt(vec2 point) const;
    float GetLineHeight() const { return look_.size * look_.lineHeight; }

private:
    struct Line {
        std::size_t first, last;  // glyphs; `last` isn't part of it
        unsigned endByte = 0;
        float width = 0, top = 0, height = 0, left = 0;
        bool isCut = false;  // ends in "…"
    };
    struct Breaks {  // a way to break the text into lines
        std::vector<Line> lines;
        float scale = 1;             // of all sizes
        bool fits = true;            // no line is cut, and none ends within a word
        bool areSignsApart = false;  // a line ends beside a Japanese or Chinese sign
        int brokenWords = 0;         // lines that end within a Japanese or Chinese word
    };
    class Reader;
    float OneLineScale(float width) const;
    Breaks BreakLines(float width, float scale, float longest, float fullEnough = 1) const;
    Breaks BreakEvenly(float width, Breaks breaks) const;
    void Place(float width, Breaks breaks);
    void Shorten(Line& line, float width);

    std::string text_;
    TextLook look_;
    std::vector<Glyph> shaped_, placed_;
    std::vector<Line> lines_;
    std::vector<std::string> icons_;
    float fitted_ = -1;
    vec2 size_{0};
};

}  // namespace platform
