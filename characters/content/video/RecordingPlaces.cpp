// Where music, cooking and fashion videos are recorded. See PlayerCreateVideoHelper.h.
#include "characters/content/video/PlayerCreateVideoHelper.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/people/behaviours/AI_Base.h"
#include "characters/people/collaborators/CommissionVideos.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/TChefDesk.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;

namespace {

ObjectsLoader& Rooms() {
    return *Engine::Get()->objectsLoader;
}

TGenericInstrument* FindInstrument(std::int64_t id) {
    return FindThing<TGenericInstrument>(
        [id](const TGenericInstrument& one) { return std::int64_t(one.instrument) == id; });
}

// Finds the planned instrument. If the player no longer has it, takes a better one of the same kind, or
// else an earlier one.
TGenericInstrument* FindOwn(DAO::Link<const DAO::Instrument_data>& planned, std::int64_t& idInVideo) {
    const auto owned = InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased);
    const auto isHere = [&](const InstrumentDAO::Row& one) { return std::ranges::count(owned, &*one) > 0; };
    InstrumentDAO::Row one = planned;
    while (one && !isHere(one)) one = InstrumentDAO::GetNextInstrument(one->Id);
    if (!one)
        for (one = planned; one && !isHere(one);)
            one = InstrumentDAO::GetInstrument(one->Previous_instrument);
    if (!one) return nullptr;
    planned = one;
    idInVideo = one->Id;
    return FindInstrument(one->Id);
}

// Drops the video, because one that can't be recorded any more would keep the player from making others.
bool GiveUpWithout(const DAO::Instrument_data& missing, PlayerStateManager& character) {
    Ui::Say({.title = LocaleManager::getLiteral("video_without_instrument"),
             .text = LocaleManager::getLiteral("video_without_instrument_des", "instrument",
                                               InstrumentDAO::GetInstrumentName(missing.Id)),
             .face = character.vidstar.Get()});
    VideoOrder::DropVideo(character);
    return false;
}

// Pauses the order until the instrument and a seat are free. The player doesn't queue for the instrument,
// because teammates may use it while the player sleeps or works.
bool WaitFor(PlayerStateManager& character, TGenericInstrument& instrument) {
    character.currentOrderQueue->targetObject = instrument;
    VideoOrder::WaitForPlace(character, instrument);
    character.PauseCurrentAction();
    return true;
}

// Returns the given place. If somebody else uses it in the house, that person has to stop.
template <class Seat>
Seat TakeSeat(PlayerStateManager& character, Seat seat) {
    const Ref<PlayerStateManager> other = seat ? seat->isBeingUsed : nullptr;
    if (!other || other == &character || !Loader::IsInHouse()) return seat;
    other->EndAction();
    other->ChangeState(PS_Idle);
    if (other->currentAI) other->currentAI->forceMove = true;
    return seat;
}

template <class Desk, class Seat>
void PlaceBoth(Desk& desk, const Seat& seat) {
    if (!seat) return;
    desk.trStart = seat->positionActive;
    desk.trDuoPassive = seat->positionPasive;
}

TGenericTaller* FindWorkshop(std::string_view product) {  // empty: any product
    std::vector<TGenericTaller*> all;
    FindThing<TGenericTaller>([&](TGenericTaller& one) {
        if (!dynamic_cast<TModaDesk*>(&one) && (product.empty() || NameOf(one.taller) == product))
            all.push_back(&one);
        return false;
    });
    return all.empty() ? nullptr : product.empty() ? all[Random::Shared().Index(all.size())] : all.front();
}

}  // namespace

bool PlayerCreateVideoHelper::GoRecordMusic(PlayerStateManager& character, bool automatic) {
    if (!character.currentOrderQueue) return VideoOrder::Pause(character);
    const auto video = std::dynamic_pointer_cast<VideoMakerMusic>(VideoOrder::VideoOf(character));
    if (!video || !video->instrument) return false;
    TGenericInstrument* const instrument = FindOwn(video->instrument, video->data->Extra_id2);
    if (!instrument) return GiveUpWithout(*video->instrument, character);

    OrderQueue& order = *character.currentOrderQueue;
    // Whoever only plays for fun brings the instrument back while the musician is on the way.
    if (const Game::Character user = instrument->NextUser();
        user && user != &character && VideoOrder::CanTake(character, *instrument))
        user->EndAction();
    const bool isFree = VideoOrder::IsFreeFor(character, *instrument);
    const auto seat = isFree ? Rooms().GetFreeMusicSeat(character, *instrument) : nullptr;
    if (!seat) {
        if (character.IsMainPlayer()) return WaitFor(character, *instrument);
        return VideoOrder::Cancel(character);
    }
    order.targetObject = instrument;
    instrument->PlaceAt(seat);
    if (video->videoType == VideoType::Duet && video->collaborator && video->instrument2) {
        TGenericInstrument* const second = FindOwn(video->instrument2, video->data->Collaborator_extra);
        if (!second) return GiveUpWithout(*video->instrument2, character);
        if (second->isBeingUsed)
            second->trDuoPassive = seat->positionPasive;  // somebody plays it, so leave `trStart` as it is
        else
            PlaceBoth(*second, seat);
        order.targetObjectExtra = second;
        return VideoOrder::SendBoth(character, *video, PS_PlayMusicDuo, PA_PlayMusicDuo);
    }
    return automatic ? VideoOrder::Send(character, PS_PlayMusicAuto, PA_PlayMusicAuto)
                     : VideoOrder::Send(character, PS_PlayMusic, PA_PlayMusic);
}

bool PlayerCreateVideoHelper::GoRecordCocina(PlayerStateManager& character, bool automatic) {
    if (!character.currentOrderQueue) return VideoOrder::Pause(character);
    const auto video = std::dynamic_pointer_cast<VideoMakerCocina>(VideoOrder::VideoOf(character));
    TChefDesk* const desk = FindThing<TChefDesk>();
    if (!video || !desk) return false;
    OrderQueue& order = *character.currentOrderQueue;
    CocinaStateData plan;
    CommissionVideos::ChooseToolsAgain(*video);
    plan.util1 = video->utensilio1;
    plan.util2 = video->utensilio2;
    if (video->receta)
        for (const std::int64_t id :
             {video->receta->Id_ingrediente1, video->receta->Id_ingrediente2, video->receta->Id_ingrediente3})
            if (id > 0 && !plan.ingrediente) plan.ingrediente = IngredienteDAO::getById(id);
    if (automatic && !character.IsMainPlayer())
        plan.colaboratorStartAction = Rooms().GetFreeCocinaSeat_Collaborator(character);
    else
        plan.myCocinaStartAction = TakeSeat(character, Rooms().GetCocinaSeat());
    order.targetObject = desk;
    order.cocinaStatedata = plan;
    if (video->videoType == VideoType::CocinandoCon && video->collaborator) {
        PlaceBoth(*desk, plan.myCocinaStartAction);
        return VideoOrder::SendBoth(character, *video, PS_HouseCocinaDuo, PA_HouseCocinaDuo);
    }
    if (video->videoType == VideoType::RepasandoTecnica)
        return automatic ? VideoOrder::Send(character, PS_HouseCocinaTecnicaAuto, PA_HouseCocinaTecnicaAuto)
                         : VideoOrder::Send(character, PS_HouseCocinaTecnica, PA_HouseCocinaTecnica);
    return automatic ? VideoOrder::Send(character, PS_HouseCocinaAuto, PA_HouseCocinaAuto)
                     : VideoOrder::Send(character, PS_HouseCocina, PA_HouseCocina);
}

bool PlayerCreateVideoHelper::GoRecordModa(PlayerStateManager& character, bool automatic) {
    if (!character.currentOrderQueue) return VideoOrder::Pause(character);
    const auto video = std::dynamic_pointer_cast<VideoMakerModa>(VideoOrder::VideoOf(character));
    TModaDesk* const desk = FindThing<TModaDesk>();
    if (!video || !desk) return false;
    OrderQueue& order = *character.currentOrderQueue;
    ModaStateData plan;
    plan.modaSet = video->modaSet;
    plan.atrezzo = video->atrezzo;
    if (automatic && !character.IsMainPlayer())
        plan.colaboratorStartAction = Rooms().GetFreeModaSeat_Collaborator(character);
    else
        plan.myModaStartAction = TakeSeat(character, Rooms().GetModaSeat());
    order.targetObject = desk;
    order.modaStatedata = plan;
    if (video->videoType == VideoType::TalkAboutModa && video->collaborator) {
        PlaceBoth(*desk, plan.myModaStartAction);
        return VideoOrder::SendBoth(character, *video, PS_HouseModaDuo, PA_HouseModaDuo);
    }
    if (automatic && !character.IsMainPlayer())
        return VideoOrder::Send(character, PS_HouseModaAuto, PA_HouseModaAuto);

    const auto dyes = video->videoType == VideoType::TotalColorLook
                          ? ModaShopDAO::GetWorkshopOwned(ModaShopDAO::WorkshopType::dyeing)
                          : nullptr;
    const bool anyWorkshop = automatic || video->videoType == VideoType::DoItYourself;
    TGenericTaller* const workshop = anyWorkshop ? FindWorkshop({})
                                     : dyes      ? FindWorkshop(dyes->Product)
                                                 : nullptr;
    if (!workshop) return VideoOrder::Send(character, PS_HouseModa, PA_HouseModa);
    order.targetObject = workshop;
    order.modaStatedata.myModaStartAction = nullptr;  // the star stands at the workbench instead
    return automatic ? VideoOrder::Send(character, PS_HouseModaWorkshopAuto, PA_HouseModaWorkshopAuto)
                     : VideoOrder::Send(character, PS_HouseModaWorkshop, PA_HouseModaWorkshop);
}
