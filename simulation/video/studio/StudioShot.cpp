#include "simulation/video/studio/StudioShot.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "platform/animation/Animator.h"
#include "platform/render/Camera.h"
#include "platform/render/Gpu.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/World.h"

using namespace platform;

namespace {

void Freeze(const Ref<Animator>& animator, std::string_view pose, float time) {
    if (!animator || !animator->IsEnabled()) return;
    animator->Play(pose, 0, time);
    animator->speed = 0;
    animator->Evaluate();
}

// Draws one picture. The camera doesn't keep the target, so that its memory can be freed afterwards.
std::shared_ptr<RenderTexture> Draw(Camera& camera, const Ref<SceneObject>& lights, ivec2 size) {
    const auto target = std::make_shared<RenderTexture>(size);
    camera.target = target;
    camera.lights = lights;
    camera.Draw();
    camera.Refresh();
    camera.target = nullptr;
    return target;
}

Routine Photograph(Ref<SceneObject> studio, std::shared_ptr<StudioShot> shot) {
    shot->person = &World::Get().Instantiate(shot->model, studio.Get());
    PlayerCustomizer* const customizer = shot->person->FindComponent<PlayerCustomizer>();
    if (!customizer || !shot->look || !shot->camera) co_return;
    const Ref<PlayerCustomizer> body = customizer;
    co_await NextFrame();

    if (!shot->controller.empty()) body->animator_controller_to_use = shot->controller;
    co_await body->cCustomize(shot->look, {}, true, true);
    co_await NextFrame();

    for (const Ref<Animator>& animator : body->animatorsBasic) Freeze(animator, shot->pose, .5f);
    if (const Ref<Animator> face = body->currentAnimatorFaceExpression) {
        face->Play("blinking", face->FindLayer("eyelids"), .2f);  // between two blinks
        Freeze(face, shot->face, .2f);
    }
    co_await NextFrame();

    if (!Gpu::IsReady()) co_return;
    const auto drawn = Draw(*shot->camera, shot->lights, shot->size * shot->finer);
    co_await NextFrame();  // meanwhile the graphics card finishes the picture

    Picture photo = drawn->Read();
    co_await NextFrame();
    if (shot->finer != 1) {
        photo = photo.Scaled(shot->size);
        co_await NextFrame();  // a cover may be painted with the photo at once, which takes long, too
    }
    shot->photo = std::make_shared<Picture>(std::move(photo));
}

}  // namespace

Routine TakeStudioPhoto(Ref<SceneObject> studio, std::shared_ptr<StudioShot> shot) {
    co_await Photograph(studio, shot);  // an error in it is logged, and the person still removed
    if (shot->person) shot->person->Destroy();
}
