#include "ui/hud/effects/UIExpParticlesFX.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/hud/effects/TextUpFx.h"

COMPONENT(UIExpParticlesFX)

void UIExpParticlesFX::Add(Thing origin, Thing destination, FXType type, Done callback, bool justup) {
    UNBUILT;
}
void UIExpParticlesFX::Add(FXType type, platform::vec3 from, Thing destination, Done callback, bool down,
                           bool justup, std::string_view text) {
    UNBUILT;
}
void UIExpParticlesFX::AddTextFX(FXType type, platform::vec3 from, Thing destination, Done callback,
                                 bool willBallgoToNumbers, std::string_view text) {
    UNBUILT;
}
void UIExpParticlesFX::AddTextUpFX(TextUpFx fx) {
    UNBUILT;
}
void UIExpParticlesFX::Start() {
    UNBUILT;
}
