#include "platform/ui/draw/Font.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H
#include <hb-ft.h>
#include <hb.h>

#include <array>
#include <utility>

#include "platform/core/Files.h"
#include "platform/core/Letters.h"
#include "platform/core/Log.h"
#include "platform/ui/draw/LineBreaks.h"

namespace platform {
namespace {

hb_language_t language = HB_LANGUAGE_INVALID;

FT_Library Library() {
    static FT_Library library = [] {
        FT_Library made = nullptr;
        if (FT_Init_FreeType(&made)) throw std::runtime_error("FreeType doesn't start");
        return made;
    }();
    return library;
}

// Changes the size of a bitmap: each new pixel is the mean of the old ones that it covers.
std::vector<std::uint8_t> Shrunk(const FT_Bitmap& from, ivec2 size) {
    std::vector<std::uint8_t> to(std::size_t(size.x) * size.y * 4);
    const vec2 step(float(from.width) / size.x, float(from.rows) / size.y);
    for (int y = 0; y < size.y; ++y)
        for (int x = 0; x < size.x; ++x) {
            const float left = x * step.x, right = left + step.x, top = y * step.y, bottom = top + step.y;
            float sum[4] = {}, weights = 0;
            for (int row = int(top); row < bottom && row < int(from.rows); ++row)
                for (int column = int(left); column < right && column < int(from.width); ++column) {
                    const float weight = (std::min(right, column + 1.f) - std::max(left, float(column))) *
                                         (std::min(bottom, row + 1.f) - std::max(top, float(row)));
                    const unsigned char* pixel = from.buffer + row * from.pitch + column * 4;
                    weights += weight;
                    for (int i = 0; i < 4; ++i) sum[i] += weight * pixel[i];
                }
            std::uint8_t* pixel = &to[(std::size_t(y) * size.x + x) * 4];
            for (int i = 0; i < 4; ++i)  // the bitmap's colours are in the order blue, green, red
                pixel[i == 3 ? 3 : 2 - i] = std::uint8_t(sum[i] / std::max(weights, 1e-4f) + .5f);
        }
    return to;
}

}  // namespace

Font::Font(const std::string& file, float thickening) : thickening_(thickening) {
    if (FT_New_Face(Library(), file.c_str(), 0, &face_))
        throw std::runtime_error("can't read the font " + file);
    if (!FT_IS_SCALABLE(face_) && face_->num_fixed_sizes > 0) {
        FT_Select_Size(face_, 0);  // the font of emoji has only one size
        strikeSize_ = face_->size->metrics.y_ppem;
    } else {
        FT_Set_Char_Size(face_, 0, face_->units_per_EM * 64, 72, 72);
    }
    shaper_ = hb_ft_font_create(face_, nullptr);
    hb_ft_font_set_load_flags(shaper_, FT_LOAD_NO_HINTING | FT_LOAD_COLOR | FT_LOAD_BITMAP_METRICS_ONLY);
}

Font::~Font() {
    if (shaper_) hb_font_destroy(shaper_);
    if (face_) FT_Done_Face(face_);
}

bool Font::Has(char32_t letter) const {
    return FT_Get_Char_Index(face_, letter) != 0;
}

std::vector<Font::Glyph> Font::Shape(std::string_view text) const {
    const float unit = 1 / (64 * (strikeSize_ > 0 ? strikeSize_ : float(face_->units_per_EM)));
    hb_buffer_t* buffer = hb_buffer_create();
    hb_buffer_add_utf8(buffer, text.data(), int(text.size()), 0, int(text.size()));
    hb_buffer_set_language(buffer, language);
    hb_buffer_guess_segment_properties(buffer);
    // Alone, signs such as "，" belong to no script, and would get the shape of another country.
    std::size_t at = 0;
    if (hb_buffer_get_script(buffer) == HB_SCRIPT_INVALID && IsAsianSign(Letters::Next(text, at)))
        hb_buffer_set_script(buffer, HB_SCRIPT_HAN);
    hb_buffer_set_direction(buffer, HB_DIRECTION_LTR);
    hb_shape(shaper_, buffer, nullptr, 0);
    unsigned count = 0;
    const hb_glyph_info_t* infos = hb_buffer_get_glyph_infos(buffer, &count);
    const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer, &count);
    std::vector<Glyph> glyphs(count);
    for (unsigned i = 0; i < count; ++i)
        glyphs[i] = {infos[i].codepoint,
                     infos[i].cluster,
                     places[i].x_advance * unit,
                     {places[i].x_offset * unit, -places[i].y_offset * unit}};
    hb_buffer_destroy(buffer);
    return glyphs;
}

Font::Image Font::Draw(unsigned glyph, float pixelSize, float shift) const {
    if (HasColours()) return DrawColours(glyph, pixelSize);
    Image image;
    // Scale only this outline, because the font's own size must stay as the shaper needs it.
    if (FT_Load_Glyph(face_, glyph, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP)) return image;
    FT_Outline& outline = face_->glyph->outline;
    const FT_Fixed scale = FT_Fixed(pixelSize / face_->units_per_EM * 65536);
    FT_Matrix matrix{scale, 0, 0, scale};
    FT_Outline_Transform(&outline, &matrix);
    const float thicker = pixelSize * thickening_ * 64;
    if (thicker > 0) FT_Outline_Embolden(&outline, FT_Pos(thicker));  // it grows to the right and upward
    FT_Outline_Translate(&outline, FT_Pos(shift * 64 - thicker / 2), FT_Pos(-thicker / 2));
    FT_BBox box;
    FT_Outline_Get_CBox(&outline, &box);
    const int left = int(std::floor(box.xMin / 64.)), bottom = int(std::floor(box.yMin / 64.));
    image.size = {int(std::ceil(box.xMax / 64.)) - left, int(std::ceil(box.yMax / 64.)) - bottom};
    if (image.size.x <= 0 || image.size.y <= 0) return Image();
    image.offset = {left, -(bottom + image.size.y)};
    image.pixels.resize(std::size_t(image.size.x) * image.size.y);
    FT_Outline_Translate(&outline, -left * 64, -bottom * 64);
    FT_Bitmap bitmap{};
    bitmap.rows = image.size.y;
    bitmap.width = image.size.x;
    bitmap.pitch = image.size.x;
    bitmap.buffer = image.pixels.data();
    bitmap.num_grays = 256;
    bitmap.pixel_mode = FT_PIXEL_MODE_GRAY;
    FT_Outline_Get_Bitmap(Library(), &outline, &bitmap);
    return image;
}

Font::Image Font::DrawColours(unsigned glyph, float pixelSize) const {
    Image image;
    if (FT_Load_Glyph(face_, glyph, FT_LOAD_COLOR)) return image;
    const FT_GlyphSlot slot = face_->glyph;
    if (slot->bitmap.pixel_mode != FT_PIXEL_MODE_BGRA || slot->bitmap.width == 0) return image;
    const float scale = pixelSize / strikeSize_;
    image.size = {std::max(1, int(std::lround(slot->bitmap.width * scale))),
                  std::max(1, int(std::lround(slot->bitmap.rows * scale)))};
    image.offset = {slot->bitmap_left * scale, -slot->bitmap_top * scale};
    image.pixels = Shrunk(slot->bitmap, image.size);
    return image;
}

namespace Fonts {
namespace {

// A font that is opened when the first letter asks for it, because few players need all of them.
class Source {
public:
    Source(std::string_view file, std::string_view package, float thickening = 0)
        : file_(file), package_(package), thickening_(thickening) {}

    const Font* Get() {
        if (!std::exchange(wasAsked_, true)) Open();
        return font_.get();
    }
    const Font* With(char32_t letter) { return Get() && font_->Has(letter) ? font_.get() : nullptr; }

private:
    void Open() {
        for (const Path& folder :
             {Files::Assets() / "fonts", Path("/usr/share/fonts/truetype"), Path("/usr/share/fonts")})
            if (Files::Exists(folder / file_)) try {
                    font_ = std::make_unique<Font>((folder / file_).string(), thickening_);
                    return;
                } catch (const std::exception& error) {
                    LogError(error.what());
                }
        LogError("the font ", file_, " is missing; the Debian package ", package_, " brings it");
    }

    std::string_view file_, package_;
    float thickening_;
    bool wasAsked_ = false;
    std::unique_ptr<Font> font_;
};

struct Weight {
    Source first, japanese;
    std::array<Source, 3> others;  // the first that has a letter writes it
};
Weight plain{{"quicksand/Quicksand-Medium.ttf", "fonts-quicksand"},
             {"motoya-l-maruberi/MTLmr3m.ttf", "fonts-motoya-l-maruberi", .008f},
             {{{"manrope/Manrope-Medium.ttf", "fonts-manrope"},
               {"dejavu/DejaVuSans.ttf", "fonts-dejavu-core"},
               {"opentype/noto/NotoSansCJK-Regular.ttc", "fonts-noto-cjk"}}}};
Weight bold{{"quicksand/Quicksand-Bold.ttf", "fonts-quicksand"},
            {"motoya-l-maruberi/MTLmr3m.ttf", "fonts-motoya-l-maruberi", .04f},  // it has one weight
            {{{"manrope/Manrope-Bold.ttf", "fonts-manrope"},
              {"dejavu/DejaVuSans-Bold.ttf", "fonts-dejavu-core"},
              {"opentype/noto/NotoSansCJK-Bold.ttc", "fonts-noto-cjk"}}}};
Source emoji{"noto/NotoColorEmoji.ttf", "fonts-noto-color-emoji"};
bool isJapanese = false;

const Font& FirstOf(std::initializer_list<Source*> fonts) {
    for (Source* const font : fonts)
        if (font->Get()) return *font->Get();
    throw std::runtime_error("there is no font to write with");
}

}  // namespace

const Font& Plain() {
    return FirstOf({&plain.first, &bold.first, &plain.others[1]});
}
const Font& Bold() {
    return FirstOf({&bold.first, &plain.first, &bold.others[1]});
}

const Font& For(char32_t letter, char32_t next, bool isBold) {
    constexpr char32_t asPicture = 0xFE0F;
    const Font& first = isBold ? Bold() : Plain();
    if (letter < 0x80 || (next != asPicture && first.Has(letter))) return first;
    if (const Font* const font = emoji.With(letter)) return *font;
    Weight& weight = isBold ? bold : plain;
    if (isJapanese && letter >= firstAsianSign)
        if (const Font* const font = weight.japanese.With(letter)) return *font;
    for (Source& other : weight.others)
        if (const Font* const font = other.With(letter)) return *font;
    return first;
}

void SetLanguage(std::string_view code) {
    isJapanese = code == "ja";
    const std::string_view name = code == "zh" ? "zh-Hans" : code == "tw" ? "zh-Hant" : code;
    language = hb_language_from_string(name.data(), int(name.size()));
}

}  // namespace Fonts
}  // namespace platform
