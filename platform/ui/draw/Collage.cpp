/*
 * Paints a picture on the processor: colour bands, a background, turned pictures and outlined
 * titles. All of it ends in Blend, which mixes one pixel and keeps the picture's own alpha, so the
 * order of calls decides what lies on top. Callers give lengths that are multiplied by density_;
 * PutPixels, Blend and Mask work in real pixels. A title is fitted into one or two lines,
 * collected in a Mask and only then coloured.
 */
#include "platform/ui/draw/Collage.h"

#include <algorithm>
#include <cmath>
#include <string>
#include <vector>

#include "platform/core/Letters.h"
#include "platform/ui/draw/Font.h"
#include "platform/ui/draw/LineBreaks.h"

namespace platform {

namespace {

// Mixes the four pixels around a point, each multiplied by its alpha. Outside the picture, all is clear.
Four Sample(const Picture& picture, vec2 at) {
    // Pixel centres lie at halves: at 2.5 only pixel 2 counts, at 3.0 pixels 2 and 3 count half
    // each.
    const ivec2 size = picture.GetSize(), first(glm::floor(at - .5f));
    const vec2 part = at - .5f - vec2(first);
    Four sum{};
    for (const ivec2 step : {ivec2(0, 0), ivec2(1, 0), ivec2(0, 1), ivec2(1, 1)}) {
        const ivec2 place = first + step;
        if (place.x < 0 || place.y < 0 || place.x >= size.x || place.y >= size.y) continue;
        const std::uint8_t* const pixel = &picture.Pixels()[std::size_t(place.y * size.x + place.x) * 4];
        Four colour = ReadPixel(pixel) / 255;
        const float weight = (step.x ? part.x : 1 - part.x) * (step.y ? part.y : 1 - part.y) * colour[3];
        // The weight already holds the alpha, so with a 1 here the fourth sum becomes the mixed
        // alpha. PutPixels divides the colours by it again.
        colour[3] = 1;
        sum += colour * weight;
    }
    return sum;
}

Four Rgb(Colour colour) {
    return {colour.r, colour.g, colour.b, 0};
}

// A piece of a line that one font can write.
struct Piece {
    const Font* font;
    std::string text;
};
std::vector<Piece> PiecesOf(std::string_view line) {
    std::vector<Piece> pieces;
    char32_t before = 0;
    for (std::size_t at = 0; at < line.size();) {
        const std::size_t start = at;
        const char32_t letter = Letters::Next(line, at);
        std::size_t afterNext = at;
        const char32_t next = at < line.size() ? Letters::Next(line, afterNext) : 0;
        if (letter == ' ' && AreChinese(before, next))
            continue;  // the game joins Chinese words with blanks, too
        before = letter;
        const Font& font = Fonts::For(letter, 0, true);
        if (font.HasColours()) continue;  // emoji can't be painted in the colour of the letters
        if (pieces.empty() || pieces.back().font != &font) pieces.push_back({&font, {}});
        pieces.back().text += line.substr(start, at - start);
    }
    return pieces;
}

// Where a line ends, where the next one begins, and whether that is between words.
struct Break {
    std::size_t end, next;
    bool isBetweenWords;
};
std::vector<Break> BreaksOf(std::string_view text) {
    std::vector<Break> breaks;
    char32_t before = ' ';
    for (std::size_t at = 0; at < text.size();) {
        const std::size_t start = at;
        const char32_t letter = Letters::Next(text, at);
        // A blank is dropped at the break: "ab cd" gives end 2 and next 3. Elsewhere both are
        // equal and no letter is lost. Places are counted in bytes.
        if (letter == ' ')
            breaks.push_back({start, at, true});
        else if (before != ' ' && MayBreakBetween(before, letter))
            breaks.push_back({start, start, MayEndWordBetween(before, letter)});
        before = letter;
    }
    return breaks;
}

// Splits a text as near to its middle as it may break.
std::vector<std::string> Halves(const std::string& text) {
    const std::vector<Break> breaks = BreaksOf(text);
    // Twice the distance from the middle in bytes, with a third of the length added inside a word.
    // "New talent point" has 16 bytes; its blanks at 3 and 10 give 10 and 4, so it becomes "New
    // talent" and "point".
    const auto unevenness = [&](const Break& one) {
        const int size = int(text.size());
        return std::abs(int(2 * one.end) - size) + (one.isBetweenWords ? 0 : size / 3);
    };
    const auto middle = std::ranges::min_element(breaks, {}, unevenness);
    if (middle == breaks.end()) return {text};
    return {text.substr(0, middle->end), text.substr(middle->next)};
}

float SizeThatFits(const std::vector<std::string>& lines, vec2 room, int most) {
    float size = std::min(float(most), room.y / float(lines.size()));
    for (const std::string& line : lines)
        size = std::min(size, room.x / std::max(Collage::WidthOf(line, 1), .1f));
    return std::floor(size);
}

// Holds for each pixel how much of it the letters cover.
struct Mask {
    ivec2 size;
    std::vector<std::uint8_t> cover = std::vector<std::uint8_t>(std::size_t(size.x * size.y));

    void Raise(int x, int y, std::uint8_t amount) {
        if (x < 0 || y < 0 || x >= size.x || y >= size.y) return;
        std::uint8_t& here = cover[std::size_t(y * size.x + x)];
        here = std::max(here, amount);
    }
    void Write(const std::string& line, vec2 pen, float pixels, float slant) {
        for (const Piece& piece : PiecesOf(line)) Write(piece, pen, pixels, slant);
    }
    // pen is a reference here, so the next piece goes on where this one ended.
    void Write(const Piece& piece, vec2& pen, float pixels, float slant) {
        for (const Font::Glyph& glyph : piece.font->Shape(piece.text)) {
            const Font::Image image = piece.font->Draw(glyph.id, pixels, pen.x - std::floor(pen.x));
            for (int y = 0; y < image.size.y; ++y) {
                // Rows above the base line have a negative offset and move right: with a slant of
                // .2, a row 10 above it moves by 2.
                const float left = std::floor(pen.x) + image.offset.x - (image.offset.y + float(y)) * slant;
                const float spill = left - std::floor(left);
                const auto at = [&](int x) {
                    return x < 0 || x >= image.size.x
                               ? 0.f
                               : float(image.pixels[std::size_t(y * image.size.x + x)]);
                };
                // One column more than the image, because a shifted row spills into it. With a
                // spill of .25 each column takes a quarter from its left neighbour.
                for (int x = 0; x <= image.size.x; ++x)
                    Raise(int(std::floor(left)) + x, int(pen.y + image.offset.y) + y,
                          std::uint8_t(std::lerp(at(x), at(x - 1), spill)));
            }
            pen.x += glyph.advance * pixels;
        }
    }
    Mask Swollen(int by, int down) const {
        Mask swollen{size};
        for (int dy = -by; dy <= by + down; ++dy) {
            // Each pixel grows into a disc that is drawn out downwards. With by 2 and down 3, dy
            // runs from -2 to 5, and from 0 to 3 the disc has its full width.
            const int beyond = dy < 0 ? dy : std::max(0, dy - down);
            // The extra by rounds the disc: for 2 the outermost rows reach 1 to each side rather
            // than 0.
            const int reach = int(std::sqrt(float(by * by + by - beyond * beyond)));
            for (int dx = -reach; dx <= reach; ++dx)
                for (int y = std::max(0, -dy); y < std::min(size.y, size.y - dy); ++y) {
                    const std::uint8_t* const from = &cover[std::size_t(y * size.x)];
                    std::uint8_t* const to = &swollen.cover[std::size_t((y + dy) * size.x)];
                    for (int x = std::max(0, -dx), end = std::min(size.x, size.x - dx); x < end; ++x)
                        to[x + dx] = std::max(to[x + dx], from[x]);
                }
        }
        return swollen;
    }
};

}  // namespace

Collage::Collage(ivec2 size, Colour top, Colour bottom, float density)
    : density_(density), picture_(ivec2(vec2(size) * density), top) {
    Band(0, size.y, top, bottom);
}

void Collage::Blend(int x, int y, Four colour, float alpha) {
    const ivec2 size = picture_.GetSize();
    if (alpha <= 0 || x < 0 || y < 0 || x >= size.x || y >= size.y) return;
    std::uint8_t* const pixel = &picture_.Pixels()[std::size_t(y * size.x + x) * 4];
    // The mixing also changes the fourth value, for which Rgb gives 0, so it is put back.
    const std::uint8_t kept = pixel[3];
    WritePixel(ReadPixel(pixel) * (1 - alpha) + colour * 255 * alpha + .5f, pixel);
    pixel[3] = kept;
}

void Collage::Band(int first, int last, Colour above, Colour below) {
    // Both ends are cut to whole rows alike, so bands that share a border leave no gap. With
    // density 1.5, 10 to 20 becomes rows 15 to 29.
    const int top = int(float(first) * density_), bottom = int(float(last) * density_);
    for (int y = top; y < bottom; ++y) {
        const float down = float(y - top) / float(bottom - top);
        const Four colour = Rgb(above) * (1 - down) + Rgb(below) * down;
        for (int x = 0; x < picture_.GetSize().x; ++x) Blend(x, y, colour, std::lerp(above.a, below.a, down));
    }
}

void Collage::Cover(const Sprite& background, float hueDegrees, bool mirrored) {
    if (!background) return;
    const ivec2 size = picture_.GetSize(), given = background->GetSize();
    const vec2 steps = vec2(given) / vec2(size);
    // The largest part of the background with the picture's proportions: from 1600 by 900 for 400
    // by 400 it is 900 by 900, cut from the middle.
    const ivec2 seen = glm::max(ivec2(glm::round(vec2(size) * std::min(steps.x, steps.y))), 1);
    Sprite fitting = background;
    if (seen != given) fitting = std::make_shared<Picture>(fitting->Cut((given - seen) / 2, seen));
    if (seen != size) fitting = std::make_shared<Picture>(fitting->Scaled(size));
    // A turn around the grey axis: greys stay as they are, and 120 degrees turn red into green.
    const glm::mat3 hue = glm::mat3_cast(glm::angleAxis(glm::radians(hueDegrees), glm::normalize(vec3(1))));
    const auto column = [&](int i) { return Four{hue[i].x, hue[i].y, hue[i].z, 0}; };
    const Four red = column(0), green = column(1), blue = column(2);
    const std::uint8_t* pixel = std::as_const(*fitting).Pixels().data();
    for (int y = 0; y < size.y; ++y)
        for (int x = 0; x < size.x; ++x, pixel += 4)
            Blend(mirrored ? size.x - 1 - x : x, y,
                  (red * pixel[0] + green * pixel[1] + blue * pixel[2]) / 255, pixel[3] / 255.f);
}

void Collage::Put(const Sprite& picture, vec2 centre, vec2 room, float degrees) {
    if (picture && !picture->IsEmpty()) PutPixels(picture, centre * density_, room * density_, degrees);
}

// Divides by the picture's size, so it must not be empty; Put sees to that. It goes over the
// pixels of the target and looks up each one's source, so a turn leaves no holes.
void Collage::PutPixels(const Sprite& picture, vec2 centre, vec2 room, float degrees) {
    const vec2 given(picture->GetSize());
    const float scale = std::min(room.x / given.x, room.y / given.y);
    if (scale < .5f)  // scale it down first, because single samples would skip pixels
        return PutPixels(std::make_shared<Picture>(picture->Scaled(glm::max(ivec2(given * scale), 1))),
                         centre, room, degrees);
    // The step in the source for one pixel to the right in the target. At 90 degrees it points up,
    // so the top comes to the right: positive degrees turn clockwise.
    const vec2 along = vec2(std::cos(glm::radians(degrees)), -std::sin(glm::radians(degrees))) / scale;
    // A turned picture needs half its diagonal to each side; the one pixel more is for soft edges.
    const vec2 reach = (degrees == 0 ? given : vec2(glm::length(given))) * scale * .5f + 1.f;
    const ivec2 from = glm::max(ivec2(centre - reach), 0),
                to = glm::min(ivec2(centre + reach), picture_.GetSize());
    for (int y = from.y; y < to.y; ++y)
        for (int x = from.x; x < to.x; ++x) {
            const vec2 away = vec2(x, y) + .5f - centre;
            const Four seen =
                Sample(*picture, given * .5f + along * away.x + vec2(-along.y, along.x) * away.y);
            if (seen[3] > 0) Blend(x, y, seen / seen[3], seen[3]);
        }
}

float Collage::WidthOf(std::string_view text, int size) {
    float width = 0;
    for (const Piece& piece : PiecesOf(text))
        for (const Font::Glyph& glyph : piece.font->Shape(piece.text)) width += glyph.advance;
    return width * float(size);
}

void Collage::Write(std::string_view text, vec2 centre, vec2 room, TitleStyle style) {
    if (text.empty()) return;
    centre *= density_;
    room *= density_;
    for (int* length : {&style.textSize, &style.outline, &style.drop, &style.smallest})
        *length = int(std::round(float(*length) * density_));
    std::vector whole{style.upperCase ? Letters::Upper(text) : std::string(text)},
        halves = Halves(whole.front());
    // Drops the last word until two lines fit at the smallest size: "New talent point", "New
    // talent…", "New…". The cut is made in rest, which has no "…", and ends when no break is left.
    for (std::string rest = whole.front();
         SizeThatFits(halves, room, style.textSize) < float(style.smallest);) {
        const std::vector<Break> breaks = BreaksOf(rest);
        if (breaks.empty()) break;
        rest.resize(breaks.back().end);
        whole = {rest + "…"};
        halves = Halves(whole.front());
    }
    // A second line has to pay: if one line fits at 40, two must allow more than 46.
    const bool isSplit =
        SizeThatFits(halves, room, style.textSize) > SizeThatFits(whole, room, style.textSize) * 1.15f;
    const std::vector<std::string>& lines = isSplit ? halves : whole;
    const float size = std::max(6.f, SizeThatFits(lines, room, style.textSize));

    // Wider than the room on each side, since Raise drops what falls outside, and the outline, the
    // drop and slanted letters need space.
    Mask letters{ivec2(room) + 2 * (style.outline + style.drop + 8)};
    const vec2 middle = vec2(letters.size) * .5f;
    // Centres the block of lines, with the base line .85 of the size below a line's top. At size
    // 40 a single line has it 14 below the middle, two have it 6 above and 34 below.
    float baseLine = middle.y + size * (.85f - float(lines.size()) / 2);
    for (const std::string& line : lines) {
        letters.Write(line, {middle.x - WidthOf(line, int(size)) / 2, std::round(baseLine)}, size,
                      style.slant);
        baseLine += size;
    }
    const auto paint = [&, corner = ivec2(centre - middle)](const Mask& mask, Colour colour) {
        for (int y = 0; y < mask.size.y; ++y)
            for (int x = 0; x < mask.size.x; ++x)
                Blend(corner.x + x, corner.y + y, Rgb(colour),
                      colour.a * mask.cover[std::size_t(y * mask.size.x + x)] / 255);
    };
    // The outline goes first, so the letters lie on it. The drop is part of it and doesn't show
    // without one.
    if (style.outline > 0) paint(letters.Swollen(style.outline, style.drop), style.outlineColor);
    paint(letters, style.textColor);
}

}  // namespace platform
