/*
 * Resolves the style's colours, type and shadows. Names or hex digits become tones, and a tone
 * that stands for a part of an accent becomes a real colour only when In() is given the accent.
 * Lookups by enum clamp the index, so a value out of range gets the nearest entry. The current
 * accent is the only state that changes; it is merely stored here for others to ask for.
 */
#include "platform/ui/Style.h"

#include "platform/core/Text.h"
#include "platform/scene/FieldText.h"

namespace platform {
namespace {

struct AccentColours {
    Tone strong, dark, tint, mid, bright;
};
// The rows follow the order of Accent, which In() uses as the index.
constexpr AccentColours accents[] = {
    {Tone(0x6C4AD9), Tone(0x4A2FAA), Tone(0xECE6FF), Tone(0xCFC1FB), Tone(0x9B7DFF)},
    {Tone(0x1C6CC7), Tone(0x12498A), Tone(0xDCEBFD), Tone(0xA9CEF8), Tone(0x58A8F5)},
    {Tone(0xB8500E), Tone(0x843606), Tone(0xFFE8D2), Tone(0xFFC999), Tone(0xFF9A4D)},
    {Tone(0xC42E70), Tone(0x8E1B4E), Tone(0xFFE2EC), Tone(0xFFB6CF), Tone(0xFF75A8)},
};

Accent currentAccent = Accent::Gaming;

// The key is made from the constant's own name, so the two can't drift apart. Only tones listed
// here can be read by name.
#define TONE(name) {#name, Style::name}
const std::map<std::string_view, Tone> tones = {
    TONE(none),        TONE(ink),          TONE(dim),        TONE(white),      TONE(paper),
    TONE(sand),        TONE(flat),         TONE(line),       TONE(lip),        TONE(shadow),
    TONE(hover),       TONE(teal),         TONE(tealTop),    TONE(tealHover),  TONE(tealPressed),
    TONE(tealLip),     TONE(tealTint),     TONE(tealDark),   TONE(sun),        TONE(sunTop),
    TONE(sunHover),    TONE(sunPressed),   TONE(sunLip),     TONE(sunTint),    TONE(red),
    TONE(redTop),      TONE(redHover),     TONE(redPressed), TONE(redLip),     TONE(redTint),
    TONE(tooDear),     TONE(good),         TONE(goodFill),   TONE(goodTint),   TONE(goodDark),
    TONE(bad),         TONE(badFill),      TONE(badTint),    TONE(badDark),    TONE(warn),
    TONE(warnFill),    TONE(warnTint),     TONE(warnDark),   TONE(info),       TONE(infoFill),
    TONE(infoTint),    TONE(infoDark),     TONE(accent),     TONE(accentDark), TONE(accentTint),
    TONE(accentMid),   TONE(accentBright), TONE(script),     TONE(scriptTint), TONE(acting),
    TONE(actingTint),  TONE(video),        TONE(videoTint),  TONE(sound),      TONE(soundTint),
    TONE(edit),        TONE(editTint),     TONE(night),      TONE(nightBelow), TONE(switchOff),
    TONE(placeholder), TONE(starOn),       TONE(starOff),    TONE(track),      TONE(veil)};
#undef TONE

}  // namespace

Colour Tone::In(Accent accent) const {
    if (part == Part::None) return colour;
    const AccentColours& colours = accents[std::clamp(int(accent), 0, 3)];
    const Tone parts[] = {colours.strong, colours.dark, colours.tint, colours.mid, colours.bright};
    // None is 0 and has returned above, so Strong is 1 and takes index 0. The alpha comes from the
    // tone itself: `accent.Alpha(.5f)` gives the strong colour at half opacity.
    return parts[int(part) - 1].colour.WithAlpha(colour.a);
}

Tone Mix(Tone from, Tone to, float amount) {
    // A part has no colour of its own before the accent is known, so it can't be blended: below .5
    // the result is `from`, otherwise `to`.
    if (from.part != Tone::Part::None || to.part != Tone::Part::None) return amount < .5f ? from : to;
    return Tone(Mix(from.colour, to.colour, amount));
}

void ReadField(Tone& field, const FieldText& from) {
    if (!Style::FindTone(from.text, field))
        from.Refuse("a colour of the style or like 14786D, with an alpha if you like: \"ink 14%\"");
}

namespace Style {

// Writes `tone` only when the whole text is valid; on false it keeps its old value.
bool FindTone(std::string_view text, Tone& tone) {
    const std::vector<std::string_view> words = Words(text);
    if (words.empty() || words.size() > 2) return false;
    Tone found;
    if (const auto named = tones.find(words[0]); named != tones.end()) {
        found = named->second;
    } else {
        const std::string_view digits = words[0].substr(words[0].starts_with('#') ? 1 : 0);
        // The digits are checked here, before FromHex gets them: six or eight, with or without
        // "#".
        if ((digits.size() != 6 && digits.size() != 8) ||
            digits.find_first_not_of("0123456789abcdefABCDEF") != digits.npos)
            return false;
        found = Colour::FromHex(digits);
    }
    if (words.size() == 2) {
        const std::optional<double> percent =
            words[1].ends_with('%') ? ToNumber(words[1].substr(0, words[1].size() - 1)) : std::nullopt;
        if (!percent) return false;
        // Replaces the alpha and doesn't multiply it: "veil 14%" has .14, whatever alpha veil had.
        found = found.Alpha(float(*percent) / 100);
    }
    tone = found;
    return true;
}

const Type& TypeOf(TextStyle style) {
    // One row for each TextStyle, in the same order: Running is index 9 and gets size 17, not
    // bold, with a line height of 1.35.
    static const Type types[] = {
        {56, true, 1.f},   {40, true, 1.1f},   {30, true, 1.15f}, {22, true, 1.2f},
        {22, true, 1.25f}, {18, true, 1.25f},  {18, true, 1.25f}, {17, true, 1.25f},
        {15, true, 1.25f}, {17, false, 1.35f}, {15, false, 1.3f},
    };
    return types[std::clamp(int(style), 0, int(std::size(types)) - 1)];
}

const Shadow& ShadowOf(ShadowStyle style) {
    // In the order of ShadowStyle; None has a row of zeros, so the index needs no shift.
    static const Shadow shadows[] = {{0, 0, 0}, rest, raised, popup};
    return shadows[std::clamp(int(style), 0, 3)];
}

Accent CurrentAccent() {
    return currentAccent;
}
void SetAccent(Accent accent) {
    currentAccent = accent;
}

Tone NeedFill(float percent) {
    // The limits themselves belong to the lower step: 80 gives infoFill and 20 gives badFill.
    return percent > 80 ? goodFill : percent > 20 ? infoFill : badFill;
}

}  // namespace Style
}  // namespace platform
