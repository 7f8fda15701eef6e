#include "world/atmosphere/MirrorEffect.h"

#include "platform/render/Camera.h"
#include "platform/render/RenderTexture.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(MirrorEffect, door, shows, width, height)

namespace {
constexpr int sharp = 1024, coarse = 128;  // pixels from top to bottom
constexpr float viewer = 1.3f;             // metres in front of the glass, where people stand
constexpr float above = .25f;              // metres above the middle of the glass
// The picture is made narrower than the glass and then stretched, so that people don't look thin on an open
// door that is seen from the side.
constexpr float slim = .8f;
// Metres in front of the glass that aren't drawn, because the door that holds the glass may reach into them.
constexpr float slant = .3f;
const Colour silver{.80f, .87f, .92f, 1};
}  // namespace

// Makes the camera of the mirror, and the glass, which shows the camera's picture mirrored.
void MirrorEffect::Start() {
    SceneObject* const wardrobe = GetObject().GetParent();
    if (SceneObject* const hinge = wardrobe && !door.empty() ? wardrobe->Find(door) : nullptr)
        GetObject().SetParent(*hinge, false);

    Camera& camera = GetObject().AddChild("Reflection").AddComponent<Camera>();
    camera.SetEnabled(false);
    camera.isOnlyWatched = true;
    camera.nearest = viewer + slant;
    camera.fieldOfView = glm::degrees(2 * std::atan(height / 2 / viewer));
    mirrorReflection = camera;

    SpriteRenderer& glass = GetObject().AddComponent<SpriteRenderer>();
    glass.size = {width, height};
    glass.part = {1, 0, -1, 1};
    glass.isLit = glass.castsShadow = false;
    glass.colour = silver;  // plain until the mirror is used for the first time
    glass_ = glass;
    SetEnabled(false);
}

void MirrorEffect::SetTextureSize(int pixels) {
    mirrorReflection->target = std::make_shared<RenderTexture>(
        ivec2(std::max(1, int(float(pixels) * slim * width / height)), pixels));
    glass_->texture = mirrorReflection->target;
    glass_->colour = Colour();
}

// Moves the camera along with the glass, because the glass may sit on a door that opens.
void MirrorEffect::LateUpdate() {
    const vec3 glass = GetObject().GetPosition();
    vec3 towards = shows ? shows->GetPosition() - glass : GetObject().GetForward();
    towards.y = 0;
    SceneObject& eye = mirrorReflection->GetObject();
    eye.SetPosition(glass - glm::normalize(towards) * viewer + vec3(0, above, 0));
    eye.LookAt(glass);
}

void MirrorEffect::Prepare() {
    if (!mirrorReflection) return;
    SetTextureSize(sharp);
    mirrorReflection->SetEnabled(true);
    SetEnabled(true);
}
void MirrorEffect::Release() {
    if (!mirrorReflection) return;
    SetEnabled(false);
    mirrorReflection->SetEnabled(false);
    SetTextureSize(coarse);
    mirrorReflection->Draw();
}
