/*
 * Takes portraits, outfit photos and poses of Vidstars through one queue. Portraits are looked up
 * in the picture cache and poses in poses_ before anything is asked for; outfit photos are taken
 * anew each time. Ask queues a Data, and cGetPhoto turns it into a shot according to its type,
 * stores the result and calls back. UpdatePhoto drops what was kept, so that a new look is seen.
 * Outfit photos need Init to have run on a Moda channel, because it sets who wears them.
 */
#include "simulation/video/studio/GenerateVidstars.h"

#include "characters/avatar/AvatarData.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/utilities/FileCacheManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaPhotoPlane.h"
#include "simulation/video/studio/StudioShot.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(GenerateVidstars, player, extraLight, camPortrait, camModaSetFull, camModaSetTop, camModaSetBottom)

Ref<VidstarController> GenerateVidstars::base_vidstarModa;

static constexpr std::string_view faces = "faces";  // a section of the picture cache

// The text of an evening look is part of the key, so its portrait never takes the place of the
// usual one, and a changed evening look has a key of its own.
static std::string KeyOf(const DAO::Vidstar& row, const AvatarData* eveningLook) {
    const std::string key = GenerateVidstars::getVidstarUniqueId(row);
    return eveningLook ? Join(key, " ", eveningLook->ToText()) : key;
}

void GenerateVidstars::GetPhoto(VidstarController* vidstar, OnComplete callback) {
    if (!vidstar || !vidstar->data) return;
    std::shared_ptr<AvatarData> evening = vidstar->GetEveningLook();
    // A kept portrait is answered before GetPhoto returns, so the callback must be ready to run at
    // once. Otherwise it runs later, from the queue.
    if (auto known = FileCacheManager::GetPhotoSprite(faces, KeyOf(*vidstar->data, evening.get()))) {
        if (callback) callback(std::move(known));
        return;
    }
    Ask({.callback = std::move(callback), .vidstar = vidstar, .eveningLook = std::move(evening)});
}

// The set is held as a plain pointer until the photo is taken, so the row must live that long. If
// base_vidstarModa is empty, cGetPhoto answers with no picture.
void GenerateVidstars::GetPhoto(const DAO::Moda_set* modaSet, OnComplete callback) {
    if (!modaSet) return;
    Ask({.photoType = Data::PhotoType::ModaSet,
         .callback = std::move(callback),
         .vidstar = base_vidstarModa,
         .modaSet = modaSet});
}

static constexpr std::pair<const char*, const char*> poses[] = {
    {"thumbnail_wow", "face_surprised"}, {"thumbnail_look", "face_smile"}, {"thumbnail_yes", "face_happy"}};

// Without an outfit the key holds 0, which stands for the usual clothes.
static std::int64_t IdOf(const DAO::Moda_set* outfit) {
    return outfit ? outfit->Id : 0;
}

void GenerateVidstars::GetPose(VidstarController& vidstar, std::size_t anyNumber, const DAO::Moda_set* outfit,
                               OnComplete callback) {
    // The remainder keeps any number within the table: with three poses, 7 gives 1, which is
    // thumbnail_look with face_smile. The same number gives the same pose again, so the kept
    // picture can be found.
    const int pose = int(anyNumber % std::size(poses));
    if (const auto known = poses_.find({vidstar.GetID(), pose, IdOf(outfit)}); known != poses_.end())
        return callback(known->second);
    Ask({.photoType = Data::PhotoType::Pose,
         .callback = std::move(callback),
         .vidstar = &vidstar,
         .modaSet = outfit,
         .pose = pose});
}

// Forgets the poses of all Vidstars, not just this one. On disk only the usual portrait is
// deleted: evening portraits carry their look in the key. The new portrait shows the usual look
// too, since the request names no evening look.
void GenerateVidstars::UpdatePhoto(VidstarController* vidstar, OnComplete callback) {
    if (!vidstar || !vidstar->data) return;
    poses_.clear();
    // Delete the old file, because the cache never overwrites one: the old face would come back later.
    const std::string old = FileCacheManager::GetFilenameCache(faces, getVidstarUniqueId(*vidstar->data));
    if (!old.empty() && Files::Exists(old) && !Files::Remove(old)) LogWarning(Files::Problem());
    // The Ref notices if the Vidstar is gone by the time the photo comes: then the event is left
    // out, but the callback still runs. cGetPhoto stores a portrait before it calls back, so
    // screens that hear the event can ask for it again.
    Ask({.callback =
             [vidstar = Ref(vidstar), callback = std::move(callback)](std::shared_ptr<Picture> photo) {
                 if (vidstar) EventMessagingManager::TriggerEvent(EventVidstarPhotoUpdate(vidstar.Get()));
                 if (callback) callback(std::move(photo));
             },
         .vidstar = vidstar});
}

void GenerateVidstars::Init() {
    // On other channels the Ref stays as it was; it isn't cleared.
    if (Engine::GetChannelType() == ChannelType::Moda) base_vidstarModa = Engine::Get()->vidstar.get();
}

// Name and sex are in the key beside the Id, so a renamed Vidstar gets a new portrait and the one
// under the old name is no longer found.
std::string GenerateVidstars::getVidstarUniqueId(const DAO::Vidstar& row) {
    return Join(row.Id, "_", row.Name, "_", row.Sex);
}

void GenerateVidstars::Start() {
    for (const Ref<Camera>& camera : {camPortrait, camModaSetFull, camModaSetTop, camModaSetBottom})
        if (camera) camera->SetEnabled(false);
}

void GenerateVidstars::Ask(Data request) {
    Enqueue([this, request = std::move(request)] { return cGetPhoto(request); });
}

// Takes the request by value, because the queued function that holds the original is destroyed
// while this routine still waits for its photo.
Routine GenerateVidstars::cGetPhoto(Data request) {
    // Checked again here, since the Vidstar may have gone while the request stood in the queue.
    if (!request.vidstar || !request.vidstar->avatar) {
        if (request.callback) request.callback(nullptr);  // a popup may be waiting for an answer
        co_return;
    }
    const bool isPortrait = request.photoType == Data::PhotoType::Portrait;
    // Starts with the settings of a portrait; the branches below change them for the other types.
    // The look is a copy, because ApplyModaSet would otherwise change what the Vidstar really
    // wears.
    const auto shot = std::make_shared<StudioShot>(
        StudioShot{.model = player,
                   .look = std::make_shared<AvatarData>(
                       (request.eveningLook ? request.eveningLook : request.vidstar->avatar)->GetCopy()),
                   .controller = "Animator/Bip Controller",
                   .pose = "anim_stand_idle",
                   .camera = camPortrait,
                   .lights = extraLight,
                   .size = portraitSize,
                   .finer = 2});
    // Built from the same three values as the key in GetPose, or the kept picture would not be
    // found there.
    const Posed posed(request.vidstar->GetID(), request.pose, IdOf(request.modaSet));
    const bool isPose = request.photoType == Data::PhotoType::Pose;
    // A pose may come without an outfit and then keeps the usual clothes. An outfit photo has one
    // for certain, as GetPhoto turns away null, and the switch below relies on that.
    if (request.modaSet) shot->look->ApplyModaSet(*request.modaSet);
    if (isPose) {
        // The photo may have been taken for another request meanwhile.
        if (poses_.contains(posed)) co_return request.callback(poses_[posed]);
        std::tie(shot->pose, shot->face) = poses[request.pose];
        shot->camera = camModaSetTop;
        shot->size = {434, 434};  // the size at which covers show it
    } else if (!isPortrait) {
        shot->controller = "Animator/Bip Controller PHOTOFASHION";
        shot->pose = "anim_dressing_idle_PHOTOFASHION";
        shot->size = modaSetSize;
        shot->finer = 1;
        // Any plane other than Top and Bottom is shown in full.
        switch (ModaPhotoPlane(request.modaSet->Photo_Plane)) {
            case ModaPhotoPlane::Top:
                shot->camera = camModaSetTop;
                break;
            case ModaPhotoPlane::Bottom:
                shot->camera = camModaSetBottom;
                break;
            default:
                shot->camera = camModaSetFull;
        }
    }
    // Make the key now, because the Vidstar may be deleted while the photo is taken.
    const std::string key = KeyOf(*request.vidstar->data, request.eveningLook.get());
    co_await TakeStudioPhoto(&GetObject(), shot);
    if (shot->photo && isPortrait) FileCacheManager::SetPhoto(faces, key, shot->photo, !request.eveningLook);
    constexpr std::size_t posesKept = 24;
    // When 24 poses are kept, all go before the next is added, so the map then holds one. Those
    // dropped are taken again when somebody asks.
    if (isPose && poses_.size() >= posesKept) poses_.clear();
    if (isPose) poses_[posed] = shot->photo;
    if (request.callback) request.callback(shot->photo);
    co_await NextFrame();
}
