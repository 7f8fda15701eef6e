// What a small story is about: a friend, a game, a garment, a decoration or an event.
#include <algorithm>
#include <set>

#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Vidstar.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"

using DAO::DAOExcel;
using Extensions::PickRandom;
using Item = MiniHistorias::Item;

namespace {

Item SubjectOf(const DAO::Mini_historia& history) {
    if (history.Render_imagen == platform::NameOf(MiniHistorias::Imagen::Amigo)) return Item::Amigo;
    return platform::FromName<Item>(history.Item).value_or(Item::Ninguno);
}

// Picks one of `things` that the player has, and one that the player doesn't have. Either can be null.
template <class Row, class Test>
std::pair<const Row*, const Row*> PickMineAndOther(const std::vector<const Row*>& things, Test&& isOwned) {
    std::vector<const Row*> mine, other;
    for (const Row* thing : things) (isOwned(*thing) ? mine : other).push_back(thing);
    return {PickRandom(mine), PickRandom(other)};
}

// Only a game that the player could also sell.
bool CanBeGivenAway(const DAO::Gaming_game_owned& game) {
    const auto sale = Resale::Of({.wantToSellType = SellType::VideoGame, .sellId = game.Id_game});
    return sale && sale->refusal().empty() && !GamingGamesOwnedDAO::IsUsedByActiveStory(game.Id_game);
}

std::pair<const DAO::Cloth_item*, const DAO::Cloth_item*> PickGarments() {
    const VidstarController& player = *Engine::Get()->vidstar;
    const ClothDAO::Clothes worn = ClothDAO::GetClothEquipped(player);
    const auto isOwned = [](const DAO::Cloth_item& cloth) -> bool { return ClothDAO::GetOwned(cloth.Id); };
    const auto suits = [&](const DAO::Cloth_item& cloth) {
        const auto type = ClothType(cloth.Type);
        return (type == ClothType::torso || type == ClothType::shoes || type == ClothType::legs) &&
               cloth.Title.find("empty") == std::string::npos && cloth.Level <= player.mainLevel &&
               cloth.Sex == player.data->Sex && !(isOwned(cloth) && std::ranges::count(worn, &cloth));
    };
    return PickMineAndOther<DAO::Cloth_item>(DAOExcel::Cloth_item->FillData(suits), isOwned);
}

std::pair<const DAO::Decoration_item*, const DAO::Decoration_item*> PickDecorations() {
    const Engine& engine = *Engine::Get();
    std::set<std::int64_t> owned, inThePost;  // a decoration in the post can be neither given nor taken
    for (const DAO::Decoration_owned* row : DecorationDAO::GetOwned())
        (row->Purchasestate == int(PuchaseState::Purchased) ? owned : inThePost).insert(row->Id_decoration);
    const auto suits = [&](const DAO::Decoration_item& item) {
        // Small stories neither give nor take awards.
        const bool isAward = item.Id >= int(DecorationDAO::TYPE::PREMIO_PLATA) &&
                             item.Id <= int(DecorationDAO::TYPE::PREMIO_DIAMANTE);
        return item.Num_house <= engine.current_house && item.Level <= engine.vidstar->mainLevel &&
               !isAward && !inThePost.contains(item.Id);
    };
    return PickMineAndOther<DAO::Decoration_item>(
        DAOExcel::Decoration_item->FillData(suits),
        [&](const DAO::Decoration_item& item) { return owned.contains(item.Id); });
}

}  // namespace

bool MiniHistorias::ChooseSubject(const Historia& history) {
    friendHigh = friendLow = nullptr;
    gameMine = gameOther = nullptr;
    decorationMine = decorationOther = nullptr;
    clothMine = clothOther = nullptr;
    evento = nullptr;
    switch (SubjectOf(history)) {
        case Item::Amigo:
            friendHigh = FriendData::GetRandomGoodFriend();
            friendLow = FriendData::GetRandomKnown(Engine::Get()->vidstar->GetID());
            if (!friendHigh || !friendLow) return false;
            // If the story can't harm a friendship, name the friend whose friendship it may improve.
            if (history.Item_positivo >= 0 && history.Item_negativo >= 0) friendHigh = friendLow;
            // Somebody who is in the house neither writes nor calls.
            return !Game::instance->GetPlayerInSceneWithId(friendHigh->Vidstar);
        case Item::JuegoPropio: {
            GamingGamesOwnedDAO::Owneds own = GamingGamesOwnedDAO::GetGamesOwned(PuchaseState::Purchased);
            std::erase_if(own, [](const DAO::Gaming_game_owned* game) { return !CanBeGivenAway(*game); });
            // Keep one, because a lent game, which isn't counted here, goes back some day.
            if (own.size() > 1) gameMine = GamingGameLibraryDAO::GetGameForID(PickRandom(own)->Id_game);
            return gameMine;
        }
        case Item::JuegoGeneral:
            if (GamingGamesOwnedDAO::FreeGamesSpace() < 1) return false;
            return (gameOther = PickRandom(GamingGameLibraryDAO::GetActiveNotOwnedGames()));
        case Item::Ropa:
            std::tie(clothMine, clothOther) = PickGarments();
            return clothMine && clothOther;
        case Item::ObjetoDecoracion:
            std::tie(decorationMine, decorationOther) = PickDecorations();
            return decorationMine && decorationOther;
        case Item::Evento: {
            EventDAO::Events unbooked = EventDAO::GetAllIncomingEvents();
            std::erase_if(unbooked,
                          [](const DAO::Event* event) { return !EventBooking::SellsTicket(*event); });
            return (evento = PickRandom(unbooked));
        }
        default:
            return true;
    }
}

std::string MiniHistorias::NameOfSubject(const Historia& history, bool inAnswer) const {
    const bool isGiven =
        history.Item_positivo > 0 || (history.Item_positivo == 0 && history.Item_negativo >= 0);
    // If only a "no" gives or takes a decoration, the question names one that the player has.
    const bool isOther = inAnswer ? isGiven : history.Item_positivo != 0;
    if (friendHigh) return FriendData::GetName(*friendHigh);
    if (gameMine || gameOther) return (gameMine ? gameMine : gameOther)->Name;
    if (clothMine && clothOther) return LocaleManager::getLiteral((isGiven ? clothOther : clothMine)->Title);
    if (decorationMine && decorationOther)
        return DecorationDAO::GetItemName(*(isOther ? decorationOther : decorationMine));
    return evento ? EventDAO::GetName(*evento) : "";
}

void MiniHistorias::GiveOrTakeSubject(const Historia& history, bool gives) {
    switch (SubjectOf(history)) {
        case Item::Amigo:
            // Stop at `Friend`, because the next step would make the person a member of the team.
            hasFriendMoved = !gives || friendLow->Relation < int(EFriendRelation::Friend);
            if (!gives) return FriendData::DecreaseRelation(*friendHigh);
            if (hasFriendMoved) FriendData::IncreaseRelation(*friendLow, false);
            return;
        case Item::JuegoPropio:
            return GamingGamesOwnedDAO::RemoveGame(gameMine->Id);
        case Item::JuegoGeneral:
            return GamingGamesOwnedDAO::AddPurchasedGame(gameOther->Id, PuchaseState::Purchased);
        case Item::Ropa:
            return gives ? ClothDAO::AddPurchaseCloth(clothOther->Id) : ClothDAO::RemoveCloth(clothMine->Id);
        case Item::ObjetoDecoracion:
            gives ? DecorationDAO::AddOwned(decorationOther->Id, PuchaseState::Purchased)
                  : DecorationDAO::RemoveDecoration(decorationMine->Id);
            return Engine::Get()->objectsLoader->ReUpdateDecoration();
        case Item::Evento:
            evento->Cost = 0;  // a present: whoever stays at home loses no money
            return EventDAO::SetHasPayed(evento->Id);
        default:
            return;
    }
}
