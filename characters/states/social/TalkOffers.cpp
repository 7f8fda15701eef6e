#include "characters/states/social/TalkOffers.h"

#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Event.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Music_song.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/Story.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/places/PlaceEvent.h"

using namespace platform;

namespace {

constexpr float atOnce = .001f;  // days
constexpr int firstHouseForBoats = 2, lowestRankWithBoat = 20;
// Under this name, the save holds the id of the last event at which the player was given something.
constexpr std::string_view givenKey = "present_at_event";

struct Gift {
    std::string item;  // as the agenda names it
    std::string_view words;
};

// Sends the player a game, a song or a recipe, depending on the channel. Empty if nothing was sent.
std::optional<Gift> Send(std::int64_t id, float arrival) {
    using enum PuchaseState;
    const ChannelType channel = Engine::GetChannelType();
    if (channel == ChannelType::Gaming) {
        const auto game = GamingGameLibraryDAO::GetGameForID(id);
        if (!game || GamingGamesOwnedDAO::isGameOwned(id) != NotOwned) return {};
        GamingGamesOwnedDAO::AddPurchasedGame(id, Delivering);
        DeliveryDataDAO::AddGameDelivery(*game, arrival);
        return Gift{Join("game_", id), "_special_action_ask_game_message"};
    }
    if (channel == ChannelType::Music) {
        const auto song = MusicLibraryDAO::GetSongForID(id);
        if (!song || MusicSongsOwnedDAO::IsSongOwned(id) != NotOwned) return {};
        MusicSongsOwnedDAO::AddPurchasedSong(id, Delivering);
        DeliveryDataDAO::AddSongDelivery(*song, arrival);
        return Gift{Join("song_", id), "_special_action_ask_song_message"};
    }
    const auto recipe = channel == ChannelType::Cocina ? CocinaLibraryDAO::CreateRandomReceta() : nullptr;
    if (!recipe) return {};
    CocinaRecetaOwnedDAO::AddPurchasedReceta(recipe->Id, Delivering);
    DeliveryDataDAO::AddRecetaDelivery(*recipe, arrival);
    return Gift{Join("receta_", recipe->Id), "cook_special_action_ask_receipt_message"};
}

void Say(const PlayerStateManager& who, std::string_view key) {
    if (who.vidstar)
        Ui::Say({.title = who.vidstar->name(),
                 .text = LocaleManager::getLiteral(key),
                 .face = who.vidstar.Get()});
}

void EndTalk(const Ref<PlayerStateManager>& one) {
    if (!one || one->currentStateEnum != EPlayerStates::PS_Talk) return;
    one->EndAction();
    one->ChangeState(EPlayerStates::PS_Idle);
}

}  // namespace

void TalkOffers::prepareGift(PlayerStateManager& giver) {
    giver.hasGamePresentation = false;
    const Ref<Engine> engine = Engine::Get();
    const float arrival = engine->current_day + atOnce;
    // An event that the player left halfway begins again, but without a second present.
    const std::int64_t event = engine->eventController->GetEvent()->Id;
    const std::optional<Gift> gift =
        DAO::SavedNumber(givenKey) == event ? std::nullopt : Send(giver.gamePresentationID, arrival);
    Say(giver, gift ? gift->words : "_special_action_nothing_to_give");
    if (!gift) return;
    DAO::SaveNumber(givenKey, event);
    engine->agendaDAO->InsertNewRow(arrival, int(std::floor(engine->current_day)), "agenda_delivery",
                                    AgendaDAORowType::delivery, gift->item);
}

bool TalkOffers::InviteToTheBoat(PlayerStateManager& star) {
    if (!star.vidstar || Loader::IsInHouse() || Loader::Here().topic == SceneKind::Topic::Yachts ||
        Engine::Get()->current_house < firstHouseForBoats || PlaceEvent::AskedToGoToYatch)
        return false;
    const auto rank = VidstarDAO::GetRanking(*star.vidstar->data);
    if (rank < 1 || rank > lowestRankWithBoat) return false;
    PlaceEvent::AskedToGoToYatch = true;
    const auto answer = [host = Ref<PlayerStateManager>(star), id = star.vidstarID](bool accepted) {
        if (accepted && Engine::Get()) Engine::Get()->events->CreateBarcoEvent(id);
        EndTalk(host);
    };
    Ui::Say({.title = star.vidstar->name(),
             .text = LocaleManager::getLiteral("_npc_invite_to_yatch"),
             .face = star.vidstar.Get(),
             .no = LocaleManager::getLiteral("no_history"),
             .answered = answer});
    return true;
}

void TalkOffers::EnterStateNPCEventStory(PlayerStateManager& player, PlayerStateManager& client) {
    const auto part = [one = Ref<PlayerStateManager>(player), other = Ref<PlayerStateManager>(client)](bool) {
        EndTalk(one);
        EndTalk(other);
    };
    const Ref<Story> story = client.npcStory;
    if (!story || story->active)
        return Ui::Say({.title = client.vidstar ? client.vidstar->name() : "",
                        .text = LocaleManager::getLiteral("_event_npc_story_already_accepted"),
                        .face = client.vidstar.Get(),
                        .answered = part});
    story->ShowFriendPopup([story, part](bool accepted) {
        if (accepted && story) Ui::ShowMissionBrief(story.Get());
        part(accepted);
    });
}
