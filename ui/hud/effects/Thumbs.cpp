#include "ui/hud/effects/Thumbs.h"

#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"

using namespace platform;

void Thumbs::Emit(Widget& from, std::string_view icon, std::int64_t count) {
    constexpr std::int64_t most = 10;
    for (std::int64_t i = 0; i < std::min(count, most); ++i) {
        const Ref<Icon> thumb = from.GetObject().AddChild("Thumb").AddComponent<Icon>();
        thumb->icon = std::string(icon);
        thumb->size = 16;
        thumb->floating = thumb->ignoresPointer = true;
        thumb->anchor = Anchor::Left;
        Random& chance = Random::Looks();
        const float seconds = chance.Range(.6f, 1.2f);
        thumb->MoveTo({chance.Range(-80.f, -24.f), chance.Range(-48.f, 16.f)}, seconds);
        thumb->FadeTo(0, seconds, [thumb] { thumb->GetObject().Destroy(); });
    }
}
