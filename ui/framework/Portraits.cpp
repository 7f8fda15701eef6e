// Faces and live pictures of people, for popups.
#include "platform/render/RenderTexture.h"
#include "simulation/scene/Game.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"

using namespace platform;

void UIController::GetPhoto(VidstarController* vidstar, std::function<void(Sprite)> callback) {
    if (vidstar && vidstar->data && Game::instance && Game::instance->vidstarGen)
        Game::instance->vidstarGen->GetPhoto(vidstar, std::move(callback));
    else
        callback(nullptr);
}

void UIController::GetPersonRender(VidstarController* controller,
                                   std::function<void(std::shared_ptr<Texture>, int id)> callback) {
    if (const auto studio = RealtimeCharacterGenerator::Instance())
        studio->GetRT(controller, std::move(callback));
}
void UIController::ReleasePersonRender(int id) {
    if (const auto studio = RealtimeCharacterGenerator::Instance()) studio->Release(id);
}
