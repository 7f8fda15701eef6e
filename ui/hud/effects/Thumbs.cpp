#include "ui/hud/effects/Thumbs.h"

#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"

using namespace platform;

namespace {

void Send(Widget& from, std::string_view icon, float lane, float delay) {
    constexpr float seconds = 1.4f, size = 16, sways = 10, rises = 110;  // all but `seconds` in design pixels
    const Ref<Icon> thumb = from.GetObject().AddChild("Thumb").AddComponent<Icon>();
    thumb->icon = std::string(icon);
    thumb->size = size;
    thumb->floating = thumb->ignoresPointer = true;
    thumb->anchor = Anchor::Left;
    thumb->alpha = 0;
    const float to = lane + Random::Looks().Range(-sways, sways);
    thumb->GetTweens().Start(
        seconds, Ease::Linear,
        [thumb, lane, to](float t) {
            thumb->offset = vec2(lane + (to - lane) * t, -rises * t);
            thumb->alpha = std::min(1.f, 3 * (1 - t));
        },
        [thumb] { thumb->GetObject().Destroy(); }, {delay, true});
}

}  // namespace

void Thumbs::Emit(Widget& from, std::string_view icon, Lane lane, std::int64_t count) {
    constexpr std::int64_t most = 10;
    constexpr float between = .22f;                      // seconds from one thumb to the next
    const float aside = lane == Lane::Near ? -30 : -58;  // design pixels
    std::int64_t rising = 0, waiting = 0;
    for (const auto& child : from.GetObject().GetChildren())
        if (const auto* const thumb = child->GetComponent<Icon>(); thumb && thumb->icon.Get() == icon)
            ++(thumb->alpha > 0 ? rising : waiting);
    for (; count > 0 && rising + waiting < most; --count) Send(from, icon, aside, between * float(++waiting));
}
