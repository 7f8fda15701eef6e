#include "world/effects/Ocean.h"

#include "platform/core/Time.h"
#include "platform/render/Material.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(Ocean, water)

void Ocean::Update() {
    const auto now = float(Time::Now());
    Material& sea = water->GetMaterial();
    sea.SetOffset("_MainTex", {now / 100, 0});
    sea.SetOffset("_DetailAlbedoMap", {0, now / 80});
}
