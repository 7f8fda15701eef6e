// Thinking, editing, answering, and recording games. The other channels: RecordingPlaces.cpp.
#include "characters/content/video/PlayerCreateVideoHelper.h"

#include "characters/avatar/BipedBones.h"
#include "characters/content/video/VideoOrder.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/TransformCopy.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBoxGift.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;
using enum VidstarAction;

namespace {

TComputer* FindComputerOf(const VideoMaker& video) {
    TComputer* const computer = ComputerAt(int(video.data->Id_group_pc));
    return computer && computer->IsComplete() ? computer : nullptr;
}

// True if the computer isn't rendering or uploading, and whoever uses it leaves it to a video.
bool IsLeftToWork(PlayerStateManager& character, TComputer& computer) {
    return !Game::instance->IsComputerRenderingOrUploading(computer) &&
           VideoOrder::CanTake(character, computer);
}

// Returns the computer that belongs to the video, or nullptr if it is missing, incomplete or busy.
TComputer* FindDeskToEdit(PlayerStateManager& character, const VideoMaker& video) {
    TComputer* const own = FindComputerOf(video);
    return own && IsLeftToWork(character, *own) ? own : nullptr;
}

// Tells the player, after a second, that the video goes on only at home.
Routine SendHome() {
    co_await RealSeconds(1);
    Ui::Say({.title = LocaleManager::getLiteral("_video_already_recorded"),
             .text = LocaleManager::getLiteral("_video_already_recorded_edit_at_home"),
             .face = Engine::Get()->vidstar.get()});
}

void TellIfInMail(std::int64_t console) {
    const auto row = GamingPlatformDAO::GetPlatformById(console);
    if (!row || !GamingPlatformDAO::GetPlatformOwned(console)) return;
    Ui::Say({.title = LocaleManager::getLiteral("video_console_in_mail"),
             .text = LocaleManager::getLiteral("video_console_in_mail_des", "console",
                                               GamingGameLibraryDAO::getConsoleFullName(row->Name)),
             .face = Engine::Get()->vidstar.get()});
}

// True if the place is a computer that still renders or uploads another video. Whoever records by hand finds
// that out there, but an automatic video would begin and end again all the time.
bool IsUploading(TGenericConsole& place) {
    auto* const computer = dynamic_cast<TComputer*>(&place);
    return computer && Game::instance->IsComputerRenderingOrUploading(*computer);
}

bool UnboxAtComputer(PlayerStateManager& character, const VideoMakerGaming& video, bool automatic) {
    const Game& game = *Game::instance;
    if (!game.box || !character.bipedBones) return VideoOrder::Wait(character);
    TComputer* const computer = FindComputerOf(video);
    if (automatic && computer && IsUploading(*computer)) {
        VideoOrder::WaitForPlace(character, *computer);
        return VideoOrder::Wait(character);
    }
    Ref<SceneObject>& copy = game.box->goUnboxing;
    if (!copy) copy = game.itemsAssigner->GetCopyOfGame(video.game->Id);
    if (!computer || !copy) return VideoOrder::Wait(character);
    copy->SetParent(*character.bipedBones->handBoneL, false);
    TransformCopy::GoToZero(*copy);
    copy->SetLocalScale(1);
    copy->SetActive(true);
    character.currentOrderQueue->targetObject = computer;
    return automatic ? VideoOrder::Send(character, PS_ComputerUseAuto, PA_ComputerUseAuto)
                     : VideoOrder::Send(character, PS_ComputerUse, PA_UseComputer);
}

// True if the current parcel holds this game.
bool IsInParcel(const DAO::Gaming_game& game) {
    const auto& delivered = Engine::Get()->deliverySystem->currentItem;
    return delivered && delivered->type == DeliverySystem::Item::TYPE::GAME &&
           delivered->reference == game.Id;
}

bool Unbox(PlayerStateManager& character, const VideoMakerGaming& video, bool automatic) {
    const Ref<BoxPresent>& parcel = Game::instance->box;
    TBoxGift* const box = FindThing<TBoxGift>();
    const bool isThere = box && parcel && box->GetObject().IsActive() && parcel->mycollider &&
                         parcel->mycollider->IsEnabled() && !parcel->goUnboxing && IsInParcel(*video.game);
    if (!isThere) return UnboxAtComputer(character, video, automatic);
    character.currentOrderQueue->targetObject = box;
    const bool isShown = Engine::Get()->deliverySystem->isShowing;
    return isShown ? VideoOrder::Send(character, PS_BoxOpen, PA_BoxOpen) : VideoOrder::Wait(character);
}

struct Device {
    EPlayerStates plain, automatic, duo;
    EPlayerActions plainAction, automaticAction, duoAction;
};
constexpr Device tablet{PS_UseTablet, PS_TabletPlayAuto, PS_PlayTabletDuo,
                        PA_UseTablet, PA_TabletPlayAuto, PA_PlayTabletDuo};
constexpr Device handheld{PS_UsePortable, PS_PortablePlayAuto, PS_PlayPortableDuo,
                          PA_UsePortable, PA_PortablePlayAuto, PA_PlayPortableDuo};
constexpr Device console{PS_ConsoleUse, PS_ConsolePlayAuto, PS_PlayConsoleDuo,
                         PA_UseConsole, PA_ConsolePlayAuto, PA_PlayConsoleDuo};
constexpr Device computer{PS_ComputerUse, PS_ComputerPlayAuto, PS_PlayComputerDuo,
                          PA_UseComputer, PA_ComputerPlayAuto, PA_PlayComputerDuo};

const Device& DeviceOf(std::string_view platformName, const TGenericConsole& object) {
    if (platformName.find("Tablet") != std::string_view::npos) return tablet;
    if (platformName.find("Portable") != std::string_view::npos) return handheld;
    return dynamic_cast<const TComputer*>(&object) ? computer : console;
}

}  // namespace

bool PlayerCreateVideoHelper::GoAngry(PlayerStateManager& character) {
    character.BeginNow({EOrderActions::OA_WaitingNeedsEncargo, character}, PS_StandAngry, PA_StandAngry);
    character.vidstar->nextAction = Angry;
    return true;
}

bool PlayerCreateVideoHelper::GoThink(PlayerStateManager& character) {
    if (!character.currentOrderQueue || !Loader::IsInHouse()) {
        Game::instance->StartRoutine(SendHome());
        return VideoOrder::Pause(character);
    }
    character.currentOrderQueue->targetObject = nullptr;
    character.GoOnAs(PS_StandThink, PA_StandThink);
    character.vidstar->nextAction = Thinking;
    return true;
}

bool PlayerCreateVideoHelper::GoCommnet(PlayerStateManager& character) {
    const Game& game = *Game::instance;
    const auto findNearest = [&](bool works, bool isEmpty) {
        const auto suits = [&](TObject& thing) {
            auto& one = static_cast<TComputer&>(thing);
            return game.IsPCGroupComplete(one.group) && one.IsWornOut() != works &&
                   (isEmpty ? !one.isBeingUsed && game.IsComputerFree(one, &character)
                            : VideoOrder::CanTake(character, one));
        };
        return static_cast<TComputer*>(game.GetCloser(character, "TComputer", suits).Get());
    };
    TComputer* nearest = nullptr;
    for (const bool works : {true, false})
        for (const bool isEmpty : {true, false})
            if (!nearest) nearest = findNearest(works, isEmpty);
    if (!nearest || nearest->IsWornOut() || !character.currentOrderQueue) {
        if (nearest) VideoOrder::WaitForPlace(character, *nearest);
        return VideoOrder::Pause(character);
    }
    VideoOrder::AskToGetUp(character, *nearest);
    character.currentOrderQueue->targetObject = nearest;
    return VideoOrder::Send(character, PS_ComputerUse, PA_UseComputer, RespondingComments);
}

bool PlayerCreateVideoHelper::CanEdit(PlayerStateManager& character, const VideoMaker& video) {
    return FindDeskToEdit(character, video);
}

bool PlayerCreateVideoHelper::GoEdit(PlayerStateManager& character) {
    const auto video = VideoOrder::VideoOf(character);
    if (!video) return false;
    const bool automatic = video->data->Automatic == 1;
    TComputer* const own = FindComputerOf(*video);
    TComputer* const place = automatic ? FindDeskToEdit(character, *video) : own;
    if (!place || !character.currentOrderQueue ||
        (automatic ? place->IsWornOut() : !VideoOrder::IsFreeFor(character, *place))) {
        if (own) VideoOrder::WaitForPlace(character, *own);
        return VideoOrder::Pause(character);
    }
    if (automatic) VideoOrder::AskToGetUp(character, *place);
    OrderQueue& order = *character.currentOrderQueue;
    order.targetObject = place;
    order.cocinaStatedata = {};  // forget the place of the recording
    order.modaStatedata = {};
    return automatic ? VideoOrder::Send(character, PS_ComputerUseAuto, PA_ComputerUseAuto, Editing)
                     : VideoOrder::Send(character, PS_ComputerUse, PA_UseComputer, Editing);
}

bool PlayerCreateVideoHelper::GoRecord(PlayerStateManager& character) {
    const auto video = VideoOrder::VideoOf(character);
    if (!video) {
        if (character.vidstar == Engine::Get()->vidstar.get()) return VideoOrder::Pause(character);
        character.CancelAllOrders();
        return false;
    }
    if (!character.currentOrderQueue) return false;
    if (video->videoType == VideoType::Interview) {
        character.playerIsActive = true;
        return VideoOrder::Send(character, PS_RecordInterview, PA_RecordInterview_Interaction);
    }
    if (video->videoType == VideoType::Vlog) return VideoOrder::Send(character, PS_RecordVlog, PA_RecordVlog);
    if (!character.currentOrderQueue->isActive) character.ResumAction(character.currentOrderQueue->id);
    const bool automatic = video->data->Automatic == 1;
    switch (video->channelType) {
        case ChannelType::Gaming:
            return GoRecordGaming(character, automatic);
        case ChannelType::Moda:
            return GoRecordModa(character, automatic);
        case ChannelType::Cocina:
            return GoRecordCocina(character, automatic);
        case ChannelType::Music:
            return GoRecordMusic(character, automatic);
        default:
            return false;
    }
}

bool PlayerCreateVideoHelper::GoRecordGaming(PlayerStateManager& character, bool automatic) {
    if (!character.currentOrderQueue) return VideoOrder::Pause(character);
    const auto video = std::dynamic_pointer_cast<VideoMakerGaming>(VideoOrder::VideoOf(character));
    if (!video || !video->game) return false;
    if (video->videoType == VideoType::Game_Unboxing) return Unbox(character, *video, automatic);

    using Platform = GamingPlatformDAO::GamingPlatform;
    const Platform wanted = Platform(video->game->Id_platform);
    const auto owned = GamingPlatformDAO::GetPlatformsOwned(PuchaseState::Purchased);
    const bool isOwned = std::ranges::any_of(
        owned, [&](const auto& one) { return one->Id_platform == video->game->Id_platform; });
    TGenericConsole* const place = FindThing<TGenericConsole>([&](const TGenericConsole& one) {
        return isOwned && one.platform == wanted &&
               (wanted != Platform::PC || one.group == video->data->Id_group_pc);
    });
    if (!place) LogInfo("TGeneric console not found!");
    if (!isOwned && character.IsMainPlayer()) TellIfInMail(video->game->Id_platform);
    if (!place || !place->trStart || (automatic && IsUploading(*place)) ||
        !VideoOrder::CanTake(character, *place)) {
        if (place) VideoOrder::WaitForPlace(character, *place);
        return VideoOrder::Wait(character);
    }
    VideoOrder::AskToGetUp(character, *place);
    character.currentOrderQueue->targetObject = place;
    const Device& device = DeviceOf(NameOf(wanted), *place);
    if (video->videoType == VideoType::Live_GamingWFriends && video->collaborator)
        return VideoOrder::SendBoth(character, *video, device.duo, device.duoAction);
    return automatic ? VideoOrder::Send(character, device.automatic, device.automaticAction)
                     : VideoOrder::Send(character, device.plain, device.plainAction);
}
