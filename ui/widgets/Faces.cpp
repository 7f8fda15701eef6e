/*
 * Asks a generator for a face or a cover and hands it a callback that puts the picture into the
 * widget. A counter on the widget's object tells a late answer to an older request from the newest
 * one.
 */
#include "ui/widgets/Faces.h"

#include "data/tables/Video.h"
#include "platform/render/Picture.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Portrait.h"
#include "simulation/scene/Game.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

namespace {

struct PictureWishes : Component {
    int count = 0;
};

// Empties the frame and returns the callback for a new request. If a row asks for A and then for
// B, their wishes are 1 and 2; when A arrives the count is already 2, so A is dropped.
template <class Frame>
auto PutInto(Frame& frame) {
    SceneObject& object = frame.GetObject();
    auto* wishes = object.GetComponent<PictureWishes>();
    if (!wishes) wishes = &object.AddComponent<PictureWishes>();
    frame.picture = std::shared_ptr<Picture>();
    return [frame = Ref<Frame>(&frame), wishes = Ref<PictureWishes>(wishes),
            wish = ++wishes->count](std::shared_ptr<Picture> picture) {
        // The frame is tested first, because the counter lives on the same object and goes with
        // it.
        if (frame && wishes->count == wish) frame->picture = std::move(picture);
    };
}

}  // namespace

void ShowFace(Portrait& portrait, VidstarController* vidstar) {
    // Runs before the checks, so a null vidstar still empties the portrait and outdates earlier
    // requests.
    auto arrived = PutInto(portrait);
    if (vidstar && Game::instance && Game::instance->vidstarGen)
        Game::instance->vidstarGen->GetPhoto(vidstar, std::move(arrived));
}

void ShowCover(Image& image, const DAO::Video& video) {
    VideoCaratulaGenerator::Instance().GetCaratulaForVideo(
        VidstarDAO::GetVidstarController(video.Id_vidstar).Get(), video, PutInto(image));
}
