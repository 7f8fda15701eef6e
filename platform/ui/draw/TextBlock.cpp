/*
 * Turns a text with tags into glyphs with positions, and maps between bytes of the text and points
 * for a caret. Set lets Reader fill `shaped_` with glyphs at the full size, marked with where a
 * line may break. Fit tries sizes and breaks with BreakLines, and Place copies the chosen result
 * into `placed_`. As `shaped_` stays untouched by this, a text can be fitted to another width
 * without being read again. Line indices mean `shaped_` until Place makes them mean `placed_`.
 */
#include "platform/ui/draw/TextBlock.h"

#include "platform/core/Letters.h"
#include "platform/core/Text.h"
#include "platform/ui/draw/Font.h"
#include "platform/ui/draw/LineBreaks.h"

namespace platform {
namespace {

// `at` is a copy, so looking ahead doesn't move the caller's position. Past the end it gives 0.
char32_t LetterAt(std::string_view text, std::size_t at) {
    return at < text.size() ? Letters::Next(text, at) : 0;
}

// These are the zero-width joiner, the variation selector for emoji, the enclosing keycap, the
// skin tones and the tag characters of flags.
bool JoinsBefore(char32_t letter) {  // true if the letter belongs to the emoji before it
    return letter == 0x200D || letter == 0xFE0F || letter == 0x20E3 ||
           (letter >= 0x1F3FB && letter <= 0x1F3FF) || (letter >= 0xE0020 && letter <= 0xE007F);
}

// Polish and Czech leave no word of one letter at the end of a line, such as "o" in "prosi o ciszę".
bool keepsShortWords = false;

// The letter has to end the word: "o," doesn't count, so a line may still end after it.
bool IsOneLetter(std::string_view word) {  // maybe behind a quotation mark or a bracket
    const std::string letters = Letters::OnlyLettersDigitsAnd(word, U"");
    return Letters::Count(letters) == 1 && word.ends_with(letters);
}

constexpr float ascent = 1, descent = .25f;  // heights above and below the base line, for Quicksand

}  // namespace

// Reads the text with its tags, and makes glyphs of its words, blanks and icons.
class TextBlock::Reader {
public:
    Reader(TextBlock& block) : block_(block), text_(block.text_), look_(block.look_) {
        // The first entry is the look of the whole text. No closing tag removes it, so Now()
        // always has one to give.
        styles_.push_back({"", look_.size, look_.bold, {}, false});
    }

    // A word is open while `wordFont` is set. It is shaped as a whole when a tag, a blank, a
    // possible break or another font ends it.
    void Read() {
        std::size_t wordStart = 0, afterBlank = 0;
        const Font* wordFont = nullptr;
        char32_t before = 0;
        const auto endWord = [&](std::size_t at) {
            if (wordFont && at > wordStart)
                Shape(text_.substr(wordStart, at - wordStart), unsigned(wordStart), *wordFont);
            wordFont = nullptr;
        };
        for (std::size_t at = 0; at < text_.size();) {
            if (look_.hasTags && text_[at] == '<') {
                const std::size_t end = text_.find('>', at);
                if (end != text_.npos && IsTag(text_.substr(at + 1, end - at - 1))) {
                    // The word has to be shaped before the tag changes the look, because Shape
                    // takes size, weight and tone from Now().
                    endWord(at);
                    ReadTag(text_.substr(at + 1, end - at - 1), unsigned(at));
                    at = end + 1;
                    continue;
                }
            }
            const std::size_t start = at;
            const char32_t letter = Letters::Next(text_, at);
            if (letter == '\n' || letter == ' ' || letter == '\t' || letter == '\r') {
                endWord(start);
                // The game joins words with blanks, also Chinese ones. A player who types a blank wants it.
                if (letter == ' ' &&
                    (BringsItsBlank(before) || (look_.hasTags && AreChinese(before, LetterAt(text_, at)))))
                    AllowBreak();
                else if (letter != '\r')
                    Blank(letter == '\n', unsigned(start),
                          !keepsShortWords || !IsOneLetter(text_.substr(afterBlank, start - afterBlank)));
                // The tests for breaks between two letters mustn't reach back across the blank.
                before = 0;
                afterBlank = at;
                continue;
            }
            // Parts of one emoji stay in one word and one font, or they would be shaped as
            // separate signs. This holds for the joiner itself and for the letter after it.
            const bool joins = wordFont && (JoinsBefore(letter) || before == 0x200D);
            if (!joins && MayBreakBetween(before, letter)) {
                // AllowBreak marks the last glyph made, so the word's glyphs have to exist first.
                endWord(start);
                AllowBreak(!MayEndWordBetween(before, letter));
            }
            const Font& font = joins ? *wordFont : Fonts::For(letter, LetterAt(text_, at), Now().bold);
            // Shape takes one font for a whole word, so another font starts a new word.
            if (&font != wordFont) {
                endWord(start);
                wordStart = start;
                wordFont = &font;
            }
            before = letter;
            if (letter == '-') {
                // `at` is already behind the hyphen, so the hyphen stays on the line that it ends.
                endWord(at);
                AllowBreak();
            }
        }
        endWord(text_.size());
    }

private:
    struct Look {
        std::string_view tag;
        float size;
        bool bold;
        Tone tone;
        bool hasTone;
    };
    const Look& Now() const { return styles_.back(); }

    void AllowBreak(bool isWithinWord = false) {
        // At the start of the text there is no glyph to mark. A break already allowed keeps its
        // kind, so a blank's isn't turned into one within a word.
        if (block_.shaped_.empty() || block_.shaped_.back().mayBreakAfter) return;
        block_.shaped_.back().mayBreakAfter = true;
        block_.shaped_.back().isWithinWord = isWithinWord;
    }

    static bool IsTag(std::string_view tag) {
        // The tags "i" and "/i" are taken out of the text but change nothing in the look.
        for (const std::string_view known : {"b", "/b", "i", "/i", "/color", "/size"})
            if (tag == known) return true;
        return tag.starts_with("color=") || tag.starts_with("size=") || tag.starts_with("icon=");
    }

    void ReadTag(std::string_view tag, unsigned byte) {
        // Without a "=", npos + 1 wraps round to 0 and the value is the whole tag. Only tags with
        // "=" use it.
        const std::string_view value = tag.substr(std::min(tag.find('=') + 1, tag.size()));
        if (tag.starts_with('/')) {
            // Closes the innermost open tag of that name, even if others were opened inside it.
            // Stops above entry 0, and a closing tag without a partner does nothing.
            for (std::size_t i = styles_.size(); i-- > 1;)
                if (styles_[i].tag == tag.substr(1)) {
                    styles_.erase(styles_.begin() + std::ptrdiff_t(i));
                    Mix();
                    return;
                }
            return;
        }
        if (tag.starts_with("icon=")) {
            block_.icons_.emplace_back(value);
            // An icon has no font, which is how it is told from a letter. Its id is its index in
            // `icons_`, and at size 16 it takes a width of 20.
            Glyph glyph = Make(byte);
            glyph.id = unsigned(block_.icons_.size() - 1);
            glyph.advance = glyph.size * 1.25f;
            glyph.mayBreakAfter = true;
            block_.shaped_.push_back(glyph);
            return;
        }
        Look next = Now();
        next.tag = tag.substr(0, tag.find('='));
        if (tag == "b") next.bold = true;
        if (tag.starts_with("color=")) next.hasTone = Style::FindTone(value, next.tone);
        // A percentage refers to the size of the whole text, not to an outer tag: with size 20,
        // 50% is 10 anywhere. A number that can't be read, or isn't above zero, leaves the size as
        // it was.
        if (tag.starts_with("size=")) {
            const bool isPart = value.ends_with('%');
            const double number = ToNumber(value.substr(0, value.size() - (isPart ? 1 : 0))).value_or(0);
            if (number > 0) next.size = isPart ? look_.size * float(number) / 100 : float(number);
        }
        // Pushed even if the tag changed nothing, so that its closing tag finds its own entry and
        // not an outer one.
        styles_.push_back(next);
    }

    // After a tag was closed, works out the look again from the tags that are still open.
    void Mix() {
        for (std::size_t i = 1; i < styles_.size(); ++i) {
            const Look own = styles_[i];
            // Each entry starts from the one below, which this loop has already renewed, so it
            // must run upwards. After <b><color=good></b> the colour's entry loses the bold and
            // keeps its tone.
            styles_[i] = styles_[i - 1];
            styles_[i].tag = own.tag;
            if (own.tag == "b") styles_[i].bold = true;
            if (own.tag == "size") styles_[i].size = own.size;
            if (own.tag == "color") styles_[i].tone = own.tone, styles_[i].hasTone = own.hasTone;
        }
    }

    Glyph Make(unsigned byte) const {
        Glyph glyph;
        glyph.byte = byte;
        glyph.size = Now().size;
        glyph.tone = Now().tone;
        glyph.hasTone = Now().hasTone;
        return glyph;
    }

    void Shape(std::string_view word, unsigned start, const Font& font) {
        for (const Font::Glyph& shaped : font.Shape(word)) {
            // The font counts bytes from the start of the word, the block from the start of the
            // text. Advances and offsets come as parts of the size.
            Glyph glyph = Make(start + shaped.byte);
            glyph.font = &font;
            glyph.id = shaped.id;
            glyph.advance = shaped.advance * glyph.size;
            glyph.position = shaped.offset * glyph.size;
            block_.shaped_.push_back(glyph);
        }
    }

    void Blank(bool isLineEnd, unsigned byte, bool mayBreakAfter) {
        Glyph glyph = Make(byte);
        const Font& font = Now().bold ? Fonts::Bold() : Fonts::Plain();
        // The width of a blank at size 1 is measured once for each weight and then scaled. Below
        // zero means not measured yet.
        if (widths_[Now().bold] < 0) widths_[Now().bold] = font.Shape(" ").at(0).advance;
        glyph.font = &font;
        // A line end takes no width but still gets a glyph, so that BreakLines finds it and the
        // caret has a byte for it.
        glyph.advance = isLineEnd ? 0 : widths_[Now().bold] * glyph.size;
        glyph.isSpace = true;
        glyph.mayBreakAfter = mayBreakAfter;
        glyph.isLineEnd = isLineEnd;
        block_.shaped_.push_back(glyph);
    }

    TextBlock& block_;
    std::string_view text_;
    const TextLook& look_;
    std::vector<Look> styles_;
    float widths_[2] = {-1, -1};
};

void TextBlock::SetLanguage(std::string_view code) {
    // Only Read asks for this, so it counts for texts that are read from now on.
    keepsShortWords = code == "pl" || code == "cs";
}

void TextBlock::Set(std::string_view text, const TextLook& look) {
    if (text == text_ && look == look_ && (fitted_ >= 0 || text.empty())) return;
    // Reader keeps a view of `text_` and a reference to `look_`, so both have to be set before it
    // is made.
    text_ = text;
    look_ = look;
    shaped_.clear();
    icons_.clear();
    Reader(*this).Read();
    // Without this, Fit would return early with the old lines if the last width was the same. The
    // huge width then gives the size of the unwrapped text.
    fitted_ = -1;
    Fit(1e6f);
}

std::string TextBlock::PlainText() const {
    if (!look_.hasTags || text_.find('<') == text_.npos) return text_;
    std::string plain;
    for (std::size_t i = 0; i < shaped_.size(); ++i) {
        const Glyph& glyph = shaped_[i];
        // Leaves out icons, and further glyphs of one letter, which share its byte and would add
        // it twice.
        if (!glyph.font || (i > 0 && shaped_[i - 1].byte == glyph.byte)) continue;
        const std::size_t next = i + 1 < shaped_.size() ? shaped_[i + 1].byte : text_.size();
        const std::string_view part = std::string_view(text_).substr(glyph.byte, next - glyph.byte);
        // For "a<b>c" the part of the first glyph is "a<b>", and "a" remains. The search starts at
        // 1, so a "<" that is itself text is kept.
        plain += part.substr(0, part.find('<', 1));  // without a tag between the two glyphs
    }
    return plain;
}

vec2 TextBlock::Fit(float width) {
    if (width == fitted_) return size_;
    fitted_ = width;
    // With size 20 and `smallest` 17 this is .85. The upper limit of 1 keeps a larger `smallest`
    // from enlarging the text.
    const float least = look_.smallest > 0 ? std::min(look_.smallest / look_.size, 1.f) : 1;
    Breaks breaks = BreakLines(width, 1, width);
    // A short Japanese or Chinese text is easier to read in one smaller line. If there is room for three
    // lines or more, the text is a longer one, and keeps its size.
    if (breaks.areSignsApart && look_.maxLines < 3 && OneLineScale(width) >= least)
        breaks = BreakLines(width, OneLineScale(width), width);
    // Tries 1, .96, .92, .88 and then exactly .85 if that is the least. Reaching it ends the loop
    // even if the text still doesn't fit.
    while (!breaks.fits && breaks.scale > least)
        breaks = BreakLines(width, std::max(breaks.scale - .04f, least), width);
    if (breaks.fits && breaks.areSignsApart) breaks = BreakEvenly(width, std::move(breaks));
    Place(width, std::move(breaks));
    return size_;
}

// The size at which the whole text is one line.
float TextBlock::OneLineScale(float width) const {
    float all = 0;
    // A line end counts as twice the width, so the result is .5 at most, and a text with several
    // lines of its own is hardly taken for one line.
    for (const Glyph& glyph : shaped_) all += glyph.isLineEnd ? 2 * width : glyph.advance;
    return width / all;
}

// Japanese and Chinese break anywhere, so often a single sign would be left for the last line. Of all ways to
// fill as many lines, takes the one that breaks the fewest words, and of these the one with the most equal
// lines.
TextBlock::Breaks TextBlock::BreakEvenly(float width, Breaks breaks) const {
    const std::size_t count = breaks.lines.size();
    float longest = width;
    // The full width comes first, then narrower lines by one size each, until they need more lines
    // or don't fit. Eleven signs of 17 in a width of 170 break as 10 and 1; narrowed to 102 they
    // break as 6 and 5, and 85 would need a third line. Lower values of `fullEnough` let a line
    // end earlier at a whole word.
    for (const float fullEnough : {1.f, .6f, .3f})
        for (float line = width; line > look_.size; line -= look_.size) {
            Breaks next = BreakLines(width, breaks.scale, line, fullEnough);
            if (next.lines.size() > count || !next.fits) break;
            if (next.brokenWords > breaks.brokenWords ||
                (next.brokenWords == breaks.brokenWords && line >= longest))
                continue;
            breaks = std::move(next);
            longest = line;
        }
    return breaks;
}

// Breaks the text into lines that aren't longer than `longest`. A line that is full to the part `fullEnough`
// ends with its last whole word, if the language writes no blanks.
TextBlock::Breaks TextBlock::BreakLines(float width, float scale, float longest, float fullEnough) const {
    Breaks breaks{.scale = scale};
    // `breakAt` is the glyph after the last place that allows a break, `wordAt` the same for ends
    // of words only. If they equal `first`, the line has no such place yet.
    std::size_t first = 0, breakAt = 0, wordAt = 0;
    float x = 0, wordEnd = 0;
    const auto endLine = [&](std::size_t last, std::size_t next) {
        Line line{.first = first, .last = last};
        line.endByte = last < shaped_.size() ? shaped_[last].byte : unsigned(text_.size());
        float end = 0;
        for (std::size_t i = first; i < last; ++i) {
            end += shaped_[i].advance * scale;
            // Blanks at the end add nothing to the width, so they neither cut a line nor shift it
            // when it is aligned.
            if (!shaped_[i].isSpace) line.width = end;
        }
        line.isCut = line.width > width + .01f;
        breaks.lines.push_back(line);
        first = breakAt = wordAt = next;
        x = 0;
    };
    // Dividing the room once saves scaling each advance: 240 at scale .8 leaves room for 300. The
    // .01 forgives rounding.
    const float room = (longest + .01f) / scale;
    for (std::size_t i = 0; i < shaped_.size(); ++i) {
        const Glyph& glyph = shaped_[i];
        if (glyph.isLineEnd) {
            endLine(i, i + 1);
            continue;
        }
        // A blank never starts a new line but hangs over the edge. A line takes at least one
        // glyph, however narrow the room, or the loop wouldn't move on.
        if (look_.wraps && !glyph.isSpace && x + glyph.advance > room && i > first) {
            // Break at the last place that allows it, such as a blank, or within the word if there is none.
            breaks.fits &= breakAt > first;
            std::size_t next = breakAt > first ? breakAt : i;
            if (wordAt > first && wordEnd > room * fullEnough) next = wordAt;
            breaks.brokenWords += next != wordAt;
            breaks.areSignsApart |= IsAsianSign(LetterAt(text_, shaped_[next].byte)) ||
                                    IsAsianSign(LetterAt(text_, shaped_[next - 1].byte));
            endLine(next, next);
            // Goes back to the first glyph of the new line, which may lie before `glyph`. That is
            // why the lines below use shaped_[i].
            i = next;
        }
        x += shaped_[i].advance;
        if (!shaped_[i].mayBreakAfter) continue;
        breakAt = i + 1;
        if (!shaped_[i].isWithinWord) wordAt = breakAt, wordEnd = x;
    }
    // Adds the last line even if it is empty, so an empty text, or one that ends with a line end,
    // still has a line for the caret.
    endLine(shaped_.size(), shaped_.size());
    if (look_.maxLines > 0 && int(breaks.lines.size()) > look_.maxLines) {
        breaks.lines.resize(std::size_t(look_.maxLines));
        // Marks the last line that is kept, so that Place ends it with dots. It also makes `fits`
        // false, so Fit tries smaller sizes first.
        breaks.lines.back().isCut = true;
    }
    breaks.fits &= std::ranges::none_of(breaks.lines, &Line::isCut);
    return breaks;
}

void TextBlock::Place(float width, Breaks breaks) {
    lines_ = std::move(breaks.lines);
    placed_.clear();
    size_ = vec2(0);
    for (Line& line : lines_) {
        // From here on the line's indices mean `placed_`, which differs from `shaped_` as soon as
        // a line is shortened.
        const std::size_t start = placed_.size();
        float largest = 0;
        for (std::size_t i = line.first; i < line.last; ++i) {
            Glyph& glyph = placed_.emplace_back(shaped_[i]);
            largest = std::max(largest, glyph.size);
            glyph.size *= breaks.scale;
            glyph.advance *= breaks.scale;
            glyph.position *= breaks.scale;
        }
        // A line without glyphs gets the height of the text's own size.
        if (largest == 0) largest = look_.size;
        line.first = start;
        line.last = placed_.size();
        // Has to happen while this line is the last in `placed_`, because Shorten cuts off the end
        // of that list, and before the line's width is used.
        if (line.isCut) Shorten(line, width);
        line.top = size_.y;
        // Uses the size before scaling, so lines keep their height when the letters shrink.
        line.height = largest * look_.lineHeight;
        size_.y += line.height;
        size_.x = std::max(size_.x, line.width);

        // Centres the scaled letters in the line. At size 20, line height 1.25 and scale .8 the
        // line is 25 high, the letters need 20 of it, and the base line lies at 2.5 + 16 = 18.5.
        const float letters = largest * breaks.scale;
        const float baseLine = line.top + (line.height - (ascent + descent) * letters) / 2 + ascent * letters;
        float x = line.left =
            width > 1e5f || look_.align < 1 ? 0 : (width - line.width) * (look_.align == 1 ? .5f : 1);
        for (std::size_t i = line.first; i < line.last; ++i) {
            // Until now the position was only the font's own offset; now it counts from the
            // block's upper left corner.
            placed_[i].position += vec2(x, baseLine);
            x += placed_[i].advance;
        }
    }
}

void TextBlock::Shorten(Line& line, float width) {
    // The dots take size and tone from the last glyph, already scaled. An empty line has none to
    // copy, so its dots get the size of the text.
    Glyph dots = line.last > line.first ? placed_[line.last - 1] : Glyph();
    dots.font = &(look_.bold ? Fonts::Bold() : Fonts::Plain());
    if (dots.size == 0) dots.size = look_.size;
    const Font::Glyph shaped = dots.font->Shape("…").at(0);
    dots.id = shaped.id;
    dots.advance = shaped.advance * dots.size;
    dots.position = vec2(0);
    dots.isSpace = false;
    float end = 0;
    for (std::size_t i = line.first; i < line.last; ++i) end += placed_[i].advance;
    // Also drops blanks, so that none stands before the dots. With glyphs of 10, a line of 120,
    // dots of 12 and a width of 100, four glyphs go and the line becomes 92 wide. In a very narrow
    // width only the dots remain.
    while (line.last > line.first && (end + dots.advance > width || placed_[line.last - 1].isSpace)) {
        end -= placed_[--line.last].advance;
        // The dots stand for the text from the first glyph that was removed, so a click on their
        // left half leads there.
        dots.byte = placed_[line.last].byte;
    }
    placed_.resize(line.last);
    placed_.push_back(dots);
    ++line.last;
    line.width = end + dots.advance;
}

vec2 TextBlock::CaretAt(unsigned byte) const {
    for (std::size_t i = 0; i < lines_.size(); ++i) {
        const Line& line = lines_[i];
        const bool isLast = i + 1 == lines_.size();
        // The last line takes any byte beyond the others, so a caret behind the text stands at its
        // end.
        if (byte > line.endByte && !isLast) continue;
        float x = line.left;
        for (std::size_t g = line.first; g < line.last && placed_[g].byte < byte; ++g)
            x += placed_[g].advance;
        // If a line was wrapped here, the caret belongs to the next line.
        if (byte == line.endByte && !isLast && lines_[i + 1].first < placed_.size() &&
            placed_[lines_[i + 1].first].byte == byte)
            continue;
        return {x, line.top};
    }
    // Reached only if there are no lines, as before the first Fit.
    return {0, 0};
}

unsigned TextBlock::ByteAt(vec2 point) const {
    if (lines_.empty()) return 0;
    const Line* line = &lines_.back();
    // A point above the text counts for the first line, one below it for the last.
    for (const Line& one : lines_)
        if (point.y < one.top + one.height) {
            line = &one;
            break;
        }
    float x = line->left;
    for (std::size_t i = line->first; i < line->last; ++i) {
        // The left half of a glyph gives its own byte, the right half leads on to the next: on a
        // glyph 10 wide, 4 is before it and 6 behind it.
        if (point.x < x + placed_[i].advance / 2) return placed_[i].byte;
        x += placed_[i].advance;
    }
    return line->endByte;
}

}  // namespace platform
