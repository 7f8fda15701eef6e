#include "characters/camera/LeftOut.h"

#include <algorithm>

#include "platform/core/Time.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

LeftOut::LeftOut(const SceneObject& whole) : whole(whole) {
    Collect();
}

void LeftOut::Collect() {
    const auto isKnown = [this](const Renderer& renderer) {
        return std::ranges::any_of(parts_,
                                   [&](const Part& part) { return part.renderer.Get() == &renderer; });
    };
    whole->ForEach([&](const SceneObject& object) {
        for (const auto& component : object.GetComponents())
            if (auto* const renderer = dynamic_cast<Renderer*>(component.get());
                renderer && !isKnown(*renderer))
                parts_.push_back({*renderer, renderer->alpha, renderer->castsShadow});
        return true;
    });
}

void LeftOut::Fade(float wantedShare, float perSecond) {
    const float step = perSecond * Time::RealDelta();
    if (share < 1 || wantedShare < 1) Show(std::clamp(wantedShare, share - step, share + step));
}

void LeftOut::Show(float newShare) {
    share = newShare;
    if (!whole) return;
    Collect();  // somebody may have taken something into their hand
    for (const Part& part : parts_) {
        if (!part.renderer) continue;
        part.renderer->alpha = part.alpha * share;
        part.renderer->castsShadow = part.castsShadow && share > .5f;
    }
}
