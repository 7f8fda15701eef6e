#include "world/atmosphere/MirrorEffect.h"

#include "platform/render/Camera.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(MirrorEffect, width, height)

namespace {
constexpr int sharp = 1024, coarse = 128;  // pixels from top to bottom
constexpr float viewer = 1.2f;             // metres before the glass, where one stands to look at oneself
}  // namespace

// An eye as far behind the glass as the viewer is before it sees what the viewer sees, the other way round.
void MirrorEffect::Start() {
    SceneObject& eye = GetObject().AddChild("Reflection");
    eye.SetLocalPosition({0, 0, -viewer});
    Camera& camera = eye.AddComponent<Camera>();
    camera.SetEnabled(false);
    camera.nearest = viewer + .02f;
    camera.fieldOfView = glm::degrees(2 * std::atan(height / 2 / viewer));
    mirrorReflection = camera;

    SpriteRenderer& glass = GetObject().AddComponent<SpriteRenderer>();
    glass.size = {width, height};
    glass.part = {1, 0, -1, 1};
    glass.isLit = glass.castsShadow = false;
    glass_ = glass;
    SetTextureSize(coarse);
}

void MirrorEffect::SetTextureSize(int pixels) {
    mirrorReflection->target =
        std::make_shared<RenderTexture>(ivec2(std::max(1, int(float(pixels) * width / height)), pixels));
    mirrorReflection->Draw();
    glass_->texture = mirrorReflection->target;
}

void MirrorEffect::Prepare() {
    if (!mirrorReflection) return;
    SetTextureSize(sharp);
    mirrorReflection->SetEnabled(true);
}
void MirrorEffect::Release() {
    if (!mirrorReflection) return;
    mirrorReflection->SetEnabled(false);
    SetTextureSize(coarse);
}
