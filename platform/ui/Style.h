// The look of every screen, once: colours, type, sizes, motion. Lengths are design pixels: the
// window is 720 of them high, whatever its real size.
//     panel->fill = Style::paper;            <Panel fill="accentTint"/>      <Panel fill="ink 14%"/>
// "Accent" colours follow the channel that a screen belongs to.
#pragma once
#include "platform/core/Enum.h"
#include "platform/core/Math.h"

namespace platform {

struct FieldText;

ENUM(Accent, int, Gaming, Music, Cooking, Fashion)

// A colour of the style: fixed, or a part of the accent that is only known when it is drawn.
struct Tone {
    enum class Part : signed char { None, Strong, Dark, Tint, Mid, Bright };

    constexpr Tone() = default;
    constexpr Tone(Colour colour) : colour(colour) {}
    constexpr explicit Tone(unsigned hex)
        : colour{float(hex >> 16 & 255) / 255, float(hex >> 8 & 255) / 255, float(hex & 255) / 255} {}
    constexpr explicit Tone(Part part) : colour{0, 0, 0, 1}, part(part) {}

    constexpr Tone Alpha(float alpha) const {
        Tone tone = *this;
        tone.colour.a = alpha;
        return tone;
    }
    Colour In(Accent accent) const;
    bool IsClear() const { return colour.a <= 0; }
    friend bool operator==(const Tone&, const Tone&) = default;

    Colour colour{0, 0, 0, 0};
    Part part = Part::None;
};
void ReadField(Tone& field, const FieldText& from);
Tone Mix(Tone from, Tone to, float amount);  // of an accent's part, the nearer one

namespace Style {

constexpr Tone none;
constexpr Tone ink(0x33294A), dim(0x695E7B), white(0xFFFFFF), paper(0xFFFAF2), sand(0xF5EBDC), flat(0xEDE6DB),
    line(0xE6D8C4), lip(0xCDBBA3), shadow(0x33294A), hover(0xFFF3D6);
constexpr Tone teal(0x14786D), tealTop(0x1A8074), tealHover(0x17837A), tealPressed(0x116A60),
    tealLip(0x0C554D), tealTint(0xD8F0EA), tealDark(0x0F5F56);
constexpr Tone sun(0xFFC53D), sunTop(0xFFD15C), sunHover(0xFFD064), sunPressed(0xF5B623), sunLip(0xD6960F),
    sunTint(0xFFF0C9);
constexpr Tone red(0xCC3D3D), redTop(0xCF4242), redHover(0xCF4242), redPressed(0xB93535), redLip(0x962626),
    redTint(0xFFE1DB), tooDear(0xB03030);
constexpr Tone good(0x1C7A45), goodFill(0x3DB26B), goodTint(0xDDF3E3), goodDark(0x176A3B);
constexpr Tone bad(0xC23434), badFill(0xE5484D), badTint(0xFFE1DB), badDark(0xA82A2A);
constexpr Tone warn(0x8F5208), warnFill(0xF59A1B), warnTint(0xFFE8C7), warnDark(0x84490A);
constexpr Tone info(0x1A62B5), infoFill(0x3F9FE8), infoTint(0xDCEBFD), infoDark(0x1657A3);
constexpr Tone accent(Tone::Part::Strong), accentDark(Tone::Part::Dark), accentTint(Tone::Part::Tint),
    accentMid(Tone::Part::Mid), accentBright(Tone::Part::Bright);
constexpr Tone script(0x3DB26B), scriptTint(0xD9F2E2), acting(0xF08A34), actingTint(0xFFE4CC),
    video(0xA9713F), videoTint(0xF0E0D0), sound(0xC257C2), soundTint(0xF5DDF5), edit(0x3F9FE8),
    editTint(0xDCEBFD);
constexpr Tone night(0x4B3F6B), nightBelow(0x2F2548);  // behind recording and editing
constexpr Tone switchOff(0xB7AEC4), switchOffHover(0x9C92AC), placeholder(0x766C87), starOn(0xC78500),
    starOff(0xD9CDBB);
constexpr Tone track = ink.Alpha(.14f), veil = ink.Alpha(.55f), phoneVeil = ink.Alpha(.30f);

// ---- Type: Quicksand in two weights.
constexpr float smallestText = 15;  // where a translation is too long for its place
struct Type {
    float size;
    bool bold;
    float lineHeight;
};

// ---- Shadows: down, blur, alpha.
struct Shadow {
    float down, blur, alpha;
};
constexpr Shadow rest{2, 6, .16f}, raised{6, 18, .20f}, popup{18, 48, .36f}, underButton{6, 10, .18f};

// ---- Motion, in seconds.
constexpr float screenFades = .16f, screenComes = .26f, screenLeaves = .14f, screenRises = 24;
constexpr float popupComes = .26f, popupLeaves = .12f, popupFrom = .86f;
constexpr float notificationComes = .32f, hoverTime = .09f, pressTime = .05f, releaseTime = .12f,
                ringGlides = .11f;
constexpr float barMoves = .5f, numberCounts = .6f, menuFlies = .22f, menuStep = .025f;
constexpr float lowNeedPulses = .8f, tooltipWaits = .4f;

constexpr float ringGap = 3, ringWidth = 4, ringEdge = 2;  // of the focus ring

}  // namespace Style

ENUM(TextStyle, int, BigNumber, Title, Heading, Section, LargeButton, Label, Button, Tab, SmallLabel, Running,
     Small)
ENUM(ShadowStyle, int, None, Rest, Raised, Popup)

namespace Style {
// A colour by its name here or as hex, with an alpha if one likes: "accentTint", "14786D", "ink 14%".
bool FindTone(std::string_view text, Tone& tone);
const Type& TypeOf(TextStyle style);
const Shadow& ShadowOf(ShadowStyle style);
Accent CurrentAccent();  // of the channel that is open; a widget with an own `accent` differs
void SetAccent(Accent accent);
Tone NeedFill(float percent);  // how full the bar of a need is decides its colour
}  // namespace Style

}  // namespace platform
