#include "services/utilities/Utils.h"

#include <array>
#include <cmath>

#include "platform/core/Files.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/input/Pointer.h"
#include "platform/render/Screen.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/SceneObject.h"
#include "platform/system/Coding.h"
#include "simulation/engine/Engine.h"

using namespace platform;

// ---- Files and the screen

std::string Utils::Md5Sum(std::string_view strToEncrypt) {
    return Md5(strToEncrypt);
}

void Utils::DeleteDirectory(const std::filesystem::path& target_dir) {
    if (Files::Exists(target_dir)) Files::Remove(target_dir);
}

EAspectRatio Utils::CheckAspectRatio() {
    const ivec2 size = Screen::Size();
    const float ratio = size.y > 0 ? float(size.x) / float(size.y) : 0;
    if (ratio > 1.2833334f && ratio < 1.3833333f) return EAspectRatio::AR_4_3;
    if (ratio > 1.55f && ratio < 1.65f) return EAspectRatio::AR_16_10;
    return EAspectRatio::AR_16_9;
}

void Utils::reshuffleArray(std::vector<int>& values) {
    for (std::size_t i = 0; i < values.size(); ++i)
        std::swap(values[i], values[i + Random::Shared().Index(values.size() - i)]);
}

// ---- The pointer

namespace {
void Send(SceneObject* object, Pointer::Callback callback) {
    if (!object) return;
    PointerEvent event;
    event.target = *object;
    Pointer::Send(*object, callback, event);
}
}  // namespace

void Utils::ItemEnter(SceneObject* go) {
    Send(go, &Component::OnPointerEnter);
}
void Utils::ItemExit(SceneObject* go) {
    Send(go, &Component::OnPointerExit);
}
void Utils::ItemClick(SceneObject* go) {
    if (go) Pointer::Click(*go);
}

// ---- Numbers and texts

float Utils::GetMaxForNum(float num, float& min) {
    constexpr std::array<float, 16> ends{10,      100,      500,      1000,     5000,   10000,
                                         20000,   50000,    100000,   200000,   500000, 1000000,
                                         5000000, 25000000, 50000000, 100000000};
    min = 0;
    for (const float end : ends) {
        if (num <= end) return end;
        min = end;
    }
    min = std::floor(num / ends.back()) * ends.back();
    return min + ends.back();
}

std::string Utils::cleanJsonString(std::string_view raw) {
    const bool isQuoted = raw.size() > 1 && raw.front() == '"' && raw.back() == '"';
    return std::string(isQuoted ? raw.substr(1, raw.size() - 2) : raw);
}

namespace {

std::string Utf8(unsigned code) {
    std::string text;
    if (code < 0x80) return {char(code)};
    if (code >= 0x800) text += char(0xE0 | code >> 12);
    text += char(code < 0x800 ? 0xC0 | code >> 6 : 0x80 | (code >> 6 & 0x3F));
    text += char(0x80 | (code & 0x3F));
    return text;
}

// Four hexadecimal digits behind each `mark` become a letter; `after` more characters go with them.
std::string DecodeCodes(std::string_view source, std::string_view mark, std::size_t after) {
    std::string text;
    for (;;) {
        const std::size_t at = source.find(mark);
        text += source.substr(0, at);
        if (at == std::string_view::npos) return text;
        source.remove_prefix(at + mark.size());
        unsigned code = 0;
        const std::string_view digits = source.substr(0, 4);
        const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), code, 16);
        const bool isLetter = digits.size() == 4 && error == std::errc() && end == digits.data() + 4 &&
                              (code < 0xD800 || code > 0xDFFF);
        if (!isLetter) continue;
        text += Utf8(code);
        source.remove_prefix(std::min(source.size(), 4 + after));
    }
}

}  // namespace

std::string Utils::DecodeHtmlChars(std::string_view source) {
    constexpr std::pair<std::string_view, std::string_view> entities[] = {
        {"&euro;", "€"}, {"&quot;", "\""}, {"&amp;", "&"},  {"&pound;", "£"}, {"&yen;", "¥"},
        {"&nbsp;", " "}, {"&copy;", "©"},  {"&sect;", "§"}, {"&brvbar;", "|"}};
    std::string text(source);
    for (const auto& [entity, letter] : entities) text = Replace(std::move(text), entity, letter);
    text = DecodeCodes(text, "\\\\u", 0);
    text = DecodeCodes(text, "\\u", 0);
    text = DecodeCodes(text, "&#x", 1);
    std::erase(text, '\\');
    return text;
}
