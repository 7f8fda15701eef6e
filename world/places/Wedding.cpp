#include "world/places/Wedding.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Label.h"
#include "services/online/Logros.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT_FROM(Wedding, Place, trSitPositions, activeSpot, passiveSpot, originalPlayer,
               activeRuntimeController, passiveRuntimeController, guestController, animatorCamera, names)

namespace {

constexpr float ceremonySeconds = 30;

AvatarData Formal(const AvatarData& look, std::int64_t colour) {
    return *Game::instance->GetNewAvatarFromDresscodes(look, int(ModaStyle::Formal), int(colour));
}

// Returns the same look in formal clothes. They are dyed white, because few are sold in white.
AvatarData InWhite(const AvatarData& look) {
    const std::string white = "color_white_hex";
    AvatarData dressed = Formal(look, ClothDAO::GetColor(white)->Id);
    for (const ClothType type :
         {ClothType::torso, ClothType::legs, ClothType::dress, ClothType::jacket, ClothType::shoes})
        if (AvatarData::Piece* piece = dressed.GetPiece(type)) piece->Color_1 = white;
    return dressed;
}

}  // namespace

Routine Wedding::cSetup() {
    Engine& engine = *Engine::Get();
    VidstarController& me = *engine.vidstar;
    engine.isTimePaused = true;
    animatorCamera->speed = 0;
    PlayersBody()->GetObject().SetActive(false);
    const auto event = engine.eventController->GetEvent();
    co_await NextFrame();

    const Ref<VidstarController> partner =
        me.currentFriendsParty.empty()
            ? nullptr
            : VidstarDAO::GetVidstarController(me.currentFriendsParty.front()->Vidstar);
    if (partner) {
        justMarriedVidstarID = int(partner->GetID());
        names->text =
            LocaleManager::getLiteral("wedding_names", "name", me.name(), "partner", partner->name());
    }
    Add(*me.avatar, *activeSpot, activeRuntimeController);
    Add(InWhite(partner ? *partner->avatar : AvatarData::CreateRandom()), *passiveSpot,
        passiveRuntimeController);
    co_await NextFrame();
    co_await cSeatGuests(partner ? partner->GetID() : 0, event ? int(event->Drescode_id_color) : -1);

    animatorCamera->speed = 1;
    for (const Ref<Animator>& one : cast_) one->speed = 1;
    SoundManager::playSound("marcha_nupcial");
    Logros::Unlock(LogroID::ACH_BODA);
    CallLater(ceremonySeconds, [this] { finalizarEscena(); });
}

// Friends come first in the list, because the first ones sit in front.
std::vector<DAO::Friend_data*> Wedding::GuestList(std::int64_t partner) {
    FriendData::Friends invited = FriendData::GetAll();
    std::erase_if(invited, [partner](const DAO::Friend_data* row) { return row->Vidstar == partner; });
    std::ranges::stable_partition(invited, [](const DAO::Friend_data* row) {
        return row->Relation >= int(EFriendRelation::Friend) && row->Relation != int(EFriendRelation::Hater);
    });
    return invited;
}

Routine Wedding::cSeatGuests(std::int64_t partner, int colour) {
    const FriendData::Friends invited = GuestList(partner);
    const auto& chairs = trSitPositions->GetChildren();
    for (std::size_t i = 0; i < std::min(maxInvitados, chairs.size()); ++i) {
        const Ref<VidstarController> guest =
            i < invited.size() ? VidstarDAO::GetVidstarController(invited[i]->Vidstar) : nullptr;
        AvatarData look = Formal(guest ? *guest->avatar : AvatarData::CreateRandom(), colour);
        Game::instance->DressUnlikeOthers(look);
        Add(look, *chairs[i], guestController);
        cast_.back()->SetWhole("chair", int(i % 4));
        co_await NextFrame();
    }
}

void Wedding::Add(const AvatarData& look, SceneObject& spot, const std::string& controller) {
    PlayerCustomizer& body =
        World::Get().Instantiate(originalPlayer, &spot).NeedComponent<PlayerCustomizer>();
    body.Customize(std::make_shared<AvatarData>(look.GetCopy()));
    cast_.push_back(body.CurrentAnimatorRoot());
    cast_.back()->SetController(Controller::Load(controller));
    cast_.back()->speed = 0;
}

void Wedding::finalizarEscena() {
    Game::instance->OnPartyOutsideFinished();
}

Routine Wedding::cEnd() {
    StopAllRoutines();
    Engine::Get()->vidstar->setAction(VidstarAction::Idle);
    LogInfo("Go Back");
    co_await Place::cEnd();
}

static const DAO::WhenAnotherGameBegins forgetWedding([] { Wedding::justMarriedVidstarID = -1; });
