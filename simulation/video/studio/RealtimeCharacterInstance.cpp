/*
 * Dresses one person, sets them moving and films them into a texture. cSetup finds the parts,
 * waits for the clothes and then raises hasToRecreate; the next Update makes the texture, points
 * the camera at it and tells the callback. OnPause raises the same flag, so the callback can come
 * again with another texture. Release ends it all and destroys the object.
 */
#include "simulation/video/studio/RealtimeCharacterInstance.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Vidstar.h"
#include "platform/animation/Animator.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(RealtimeCharacterInstance, player, id)

Routine RealtimeCharacterInstance::cSetup(Ref<VidstarController> whom, int number,
                                          RealtimeCharacterGenerator::OnComplete tell) {
    if (!player) co_return;
    // The callback is kept beyond the setup, because Update needs it for each new texture.
    vidstar = std::move(whom), id = number, callback = std::move(tell);
    myCamera = GetObject().FindComponent<Camera>();
    customizer = player->FindComponent<PlayerCustomizer>();
    co_await NextFrame();

    // Looked at after the wait, since any of them may have gone in that frame. Leaving here never
    // raises hasToRecreate, so no texture is made.
    if (!player || !customizer || !vidstar || !vidstar->avatar) co_return;
    const std::shared_ptr<AvatarData> evening = vidstar->GetEveningLook();
    co_await customizer->cCustomize(evening ? evening : vidstar->avatar, {}, true, false);
    // Until this line has run, SetTrigger finds no animator and does nothing.
    animator = customizer->CurrentAnimatorRoot();
    if (animator) animator->Play("Base Layer.Pose tuto.anim_tutor_idle");
    co_await NextFrame();
    // Raised last, so that filming begins with the person dressed and the idle pose already
    // started.
    hasToRecreate = true;
}

void RealtimeCharacterInstance::Update() {
    // Reading the flag also clears it, so several requests before one Update make just one
    // texture.
    if (!std::exchange(hasToRecreate, false)) return;
    renderTexture = std::make_shared<RenderTexture>(ivec2(1024));
    if (vidstar && vidstar->data)
        renderTexture->path = Join("RT_Vidstar_", vidstar->data->Name, "_", vidstar->data->Id);
    if (myCamera) {
        myCamera->target = renderTexture;
        myCamera->isOnlyWatched = true;
        myCamera->SetEnabled(true);
    }
    if (callback) callback(renderTexture, id);
}

void RealtimeCharacterInstance::OnPause(bool paused) {
    // Without a texture there is nothing to replace: the setup asks for the first one itself.
    if (!paused && renderTexture) hasToRecreate = true;
}

void RealtimeCharacterInstance::SetTrigger(RealtimeCharacterGenerator::eAnimTrigger trigger) {
    using enum RealtimeCharacterGenerator::eAnimTrigger;
    if (!animator) return;
    // Any trigger but Gameover plays one of two hints, chosen by chance.
    if (trigger == Gameover)
        animator->SetTrigger("tutor_game_over");
    else
        animator->SetTrigger(Join("archienemigo_trigger_hint_", Random::Shared().Index(2)));
}

void RealtimeCharacterInstance::SetCloth(const DAO::Cloth_item* cloth, const DAO::Cloth_owned* owned) {
    if (!cloth || !customizer || !vidstar || !vidstar->avatar) return;
    // Changes the Vidstar's own avatar, not a copy, so the piece stays on after this object is
    // released.
    vidstar->avatar->SetClothToPiece(ClothType(cloth->Type), cloth, owned);
    Redress();
}

void RealtimeCharacterInstance::Redress() {
    // Runs as a routine of this object, so that Release stops a dressing that is still under way.
    if (customizer && vidstar) StartRoutine(customizer->cCustomize(vidstar->avatar, {}, true, false));
}

void RealtimeCharacterInstance::Release() {
    // Comes first, so that no setup or dressing goes on with an object that is being taken down.
    StopAllRoutines();
    if (myCamera) {
        myCamera->SetEnabled(false);
        // Only the camera lets go of the texture; a screen that shares it can still show it.
        myCamera->target = nullptr;
    }
    GetObject().Destroy();
}
