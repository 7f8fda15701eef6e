/*
 * Draws letters, glyphs, emoji and scaled pictures once, copies them into one of two atlases and
 * later answers from its maps. Each lookup builds a key and returns the sprite found under it, or
 * else draws the image and passes it to Keep, which throws AtlasFull when there is no room. Clear
 * then empties atlases and maps together, and sprites are drawn anew on demand. References handed
 * out survive further additions, because these maps don't move their elements, but they don't
 * survive Clear.
 */
#include "platform/ui/draw/Stock.h"

#include "platform/core/Time.h"
#include "platform/render/Picture.h"
#include "platform/ui/draw/Font.h"
#include "platform/ui/draw/GlyphShapes.h"

namespace platform {

struct Stock::Letters {
    // For a letter, `id` holds glyph and quarter; for a picture, `id` and `size` are its width and
    // height. A font is known by its address alone, so it has to live as long as its entries.
    struct Key {
        const void* source;
        std::uint32_t id;
        std::uint32_t size;
        bool operator==(const Key&) const = default;
    };
    struct Hash {
        std::size_t operator()(const Key& key) const {
            return (std::size_t(key.source) >> 4) * 1000003 ^
                   (std::size_t(key.id) << 32 | key.size) * 0x9E3779B97F4A7C15;
        }
    };
    std::unordered_map<Key, Sprite, Hash> all;
    // The pointers are weak, so that pictures can be freed while their sprites stay in the atlas.
    std::unordered_map<Key, std::pair<std::weak_ptr<Picture>, Sprite>, Hash> pictures;
};

struct Stock::Names {
    std::map<std::pair<std::string, int>, Sprite, std::less<>> all;
};

Stock::Stock() : letters_(std::make_unique<Letters>()), names_(std::make_unique<Names>()) {}
Stock::~Stock() = default;

Stock& Stock::Get() {
    static Stock stock;
    return stock;
}

namespace {
void MultiplyByAlpha(std::vector<std::uint8_t>& pixels) {
    // Expects four bytes a pixel, alpha last. Adding 127 rounds to the nearest: 200 at alpha 127
    // gives 25527 / 255 = 100, not 99.
    for (std::size_t i = 0; i < pixels.size(); i += 4)
        for (int part = 0; part < 3; ++part)
            pixels[i + part] = std::uint8_t((pixels[i + part] * pixels[i + 3] + 127) / 255);
}
}  // namespace

Sprite Stock::Keep(ivec2 size, vec2 offset, std::vector<std::uint8_t> pixels, bool hasColours) {
    // An image without area gets an empty sprite and takes no room in the atlas.
    if (size.x <= 0 || size.y <= 0) return {};
    const std::optional<ivec2> at = (hasColours ? picturesAtlas : marksAtlas).Add(size, std::move(pixels));
    if (!at) throw AtlasFull();
    return {vec2(*at), vec2(size), offset, hasColours};
}

const Sprite& Stock::Letter(const Font& font, unsigned glyph, float pixels, int quarter) {
    // The quarter, 0 to 3, fills the lowest two bits. Sizes count in eighths of a pixel, so 17
    // becomes 136.
    const Letters::Key key{&font, glyph << 2 | unsigned(quarter), unsigned(std::lround(pixels * 8))};
    const auto found = letters_->all.find(key);
    if (found != letters_->all.end()) return found->second;
    Font::Image image = font.Draw(glyph, pixels, quarter / 4.f);
    return letters_->all[key] = Keep(image.size, image.offset, std::move(image.pixels), font.HasColours());
}

const Sprite& Stock::Glyph(std::string_view name, float pixels, float line) {
    const auto key = std::pair(std::string(name), int(std::lround(pixels * 8)) * 256 + int(line * 10));
    const auto found = names_->all.find(key);
    if (found != names_->all.end()) return found->second;
    const int size = std::max(1, int(std::lround(pixels)));
    return names_->all[key] = Keep(ivec2(size), vec2(-size / 2), GlyphShapes::Draw(name, size, line), false);
}

const Sprite& Stock::Emoji(std::string_view emoji, float pixels) {
    // The minus keeps emoji apart from the glyphs in the same map: 20 pixels give -160.
    const auto key = std::pair(std::string(emoji), -int(std::lround(pixels * 8)));
    const auto found = names_->all.find(key);
    if (found != names_->all.end()) return found->second;
    if (emoji.find('/') != emoji.npos) {  // a path means a picture of our own
        constexpr float asLargeAsEmoji = 1.17f;
        const ivec2 size(std::max(1, int(std::lround(pixels * asLargeAsEmoji))));
        Picture thing = Picture::Load(emoji)->Scaled(size);
        MultiplyByAlpha(thing.Pixels());
        return names_->all[key] = Keep(size, -vec2(size / 2), std::move(thing.Pixels()), true);
    }
    const Font& font = Fonts::For(0x1F600, 0, true);
    const std::vector<Font::Glyph> glyphs = font.Shape(emoji);
    Font::Image image;
    if (!glyphs.empty()) image = font.Draw(glyphs.front().id, pixels, 0);
    return names_->all[key] =
               Keep(image.size, -vec2(image.size / 2), std::move(image.pixels), font.HasColours());
}

const Sprite& Stock::Scaled(const std::shared_ptr<Picture>& picture, ivec2 size) {
    const Letters::Key key{picture.get(), unsigned(size.x), unsigned(size.y)};
    const auto found = letters_->pictures.find(key);
    // A new picture may get the address of a freed one. Then the weak pointer doesn't match, and
    // the entry is replaced.
    if (found != letters_->pictures.end() && found->second.first.lock() == picture)
        return found->second.second;
    Picture scaled = picture->GetSize() == size ? *picture : picture->Scaled(size);
    MultiplyByAlpha(scaled.Pixels());
    auto& kept = letters_->pictures[key];
    // If Keep throws, the entry's weak pointer still matches no living picture, so the next call
    // draws it again.
    kept = {picture, Keep(size, {}, std::move(scaled.Pixels()), true)};
    return kept.second;
}

vec2 Stock::White() {
    // The block is 3 by 3 texels of 4 bytes, 36 in all. Its middle has white on all sides, so
    // smoothing between texels picks up no neighbour's colour.
    if (white_.x < 0) white_ = Keep({3, 3}, {}, std::vector<std::uint8_t>(36, 255), true).at + 1.5f;
    return white_;
}

void Stock::Clear() {
    // A large atlas grows only if the stock was cleared within the last second, too, because one screen then
    // needs more room than the atlas has.
    const bool again = clearedAt_ >= 0 && Time::RealNow() - clearedAt_ < 1;
    clearedAt_ = Time::RealNow();
    marksAtlas.Clear(again);
    picturesAtlas.Clear(again);
    marks.Clear();
    letters_->all.clear();
    letters_->pictures.clear();
    names_->all.clear();
    white_ = vec2(-1);
    // Whoever remembers places in the atlases can see by this number that they no longer hold.
    ++generation_;
}

void Stock::Free() {
    Clear();
    marksAtlas.Free();
    picturesAtlas.Free();
}

}  // namespace platform
