/*
 * Takes photos of an avatar one at a time and hands each to its callback. GetPhoto packs its
 * arguments into a Data and puts it in the inherited queue, which starts cGetPhoto when the photo
 * before it has ended.
 */
#include "simulation/video/studio/GenerateReferenceModel.h"

#include "characters/avatar/AvatarData.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/video/studio/StudioShot.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(GenerateReferenceModel, player, extraLight, cam)

void GenerateReferenceModel::GetPhoto(VidstarController* vidstar, std::shared_ptr<AvatarData> avatar,
                                      OnComplete callback, const std::string& pose) {
    // A refused request gets no answer at all. The Vidstar is only checked here; the look comes
    // from the avatar.
    if (!vidstar || !vidstar->data) return;
    Enqueue(
        [this, request = Data{std::move(callback), std::move(avatar), pose}] { return cGetPhoto(request); });
}

void GenerateReferenceModel::Start() {
    if (cam) cam->SetEnabled(false);
}

Routine GenerateReferenceModel::cGetPhoto(Data request) {
    // The look is the caller's own object, not a copy, so changes made to it while the request
    // waits show in the photo.
    const auto shot = std::make_shared<StudioShot>(StudioShot{.model = player,
                                                              .look = request.avatar,
                                                              .pose = request.pose,
                                                              .camera = cam,
                                                              .lights = extraLight,
                                                              .size = {512, 1024}});
    co_await TakeStudioPhoto(&GetObject(), shot);
    if (request.callback) request.callback(shot->photo);
    // The routine counts as running until the next frame, which holds back the next photo that
    // long.
    co_await NextFrame();
}
