#include <doctest/doctest.h>

#include "characters/machine/OrderQueue.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Vidstar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/MiniHistorias.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"

using DAO::DAOExcel;

TEST_CASE("a small story names what it changes, and shows nothing that stays") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"house=2", "good_friends=2", "money=9000", "level=14", "quiet=1"});
    MiniHistorias& tales = *house.engine().miniHistorias;
    const auto tell = [&](std::int64_t row) {
        tales.GenerateNewMiniHistory(*DAOExcel::Mini_historia->getByid(row));
    };

    SUBCASE("a decoration in the post belongs to nobody") {
        const auto setState = [](PuchaseState state) {
            for (DAO::Decoration_owned* row : DAOExcel::Decoration_owned->fill())
                row->Purchasestate = int(state);
        };
        for (const DAO::Decoration_item* item : DAOExcel::Decoration_item->fill())
            DecorationDAO::AddOwned(item->Id, PuchaseState::Purchased);
        DecorationDAO::RemoveDecoration(DAOExcel::Decoration_item->fill().front()->Id);
        tell(45);
        CHECK(tales.activeHistory);
        tales.MiniHistoriaClosed();
        setState(PuchaseState::Delivering);
        tell(45);
        CHECK_FALSE(tales.activeHistory);
    }
    SUBCASE("the one who sells speaks of what one has, and the answer of what came") {
        DecorationDAO::AddOwned(DecorationDAO::GetAllItemsFromHouse().front()->Id, PuchaseState::Purchased);
        tell(31);
        REQUIRE(tales.decorationMine);
        CHECK(tales.ParsearTexto("[item_name]", *tales.activeHistory, true) ==
              DecorationDAO::GetItemName(*tales.decorationOther));
        CHECK(tales.ParsearTexto("small_story_31", *tales.activeHistory, false)
                  .find(DecorationDAO::GetItemName(*tales.decorationMine)) != std::string::npos);
    }
    SUBCASE("a friend who is one already doesn't come closer") {
        for (const bool isFriend : {true, false}) {
            tell(42);
            REQUIRE(tales.friendLow);
            tales.friendLow->Relation = int(isFriend ? EFriendRelation::Friend : EFriendRelation::Someone);
            tales.PayHistory(*tales.activeHistory, true);
            CHECK(tales.hasFriendMoved != isFriend);
            tales.MiniHistoriaClosed();
        }
    }
    SUBCASE("nobody asks for a game that is the last one, in the post, lent or being filmed") {
        constexpr std::int64_t boy = 107;
        for (DAO::Gaming_game_owned* row : GamingGamesOwnedDAO::GetGamesOwned()) row->Delete();
        const auto free = GamingGameLibraryDAO::GetNotOwnedGames();
        const auto own = [&](std::size_t which, PuchaseState state, bool isLent = false) {
            GamingGamesOwnedDAO::AddPurchasedGame(free.at(which)->Id, state, isLent);
            GamingPlatformDAO::PurchaseConsoleImmeadiate(free.at(which)->Id_platform, 0);
        };
        own(0, PuchaseState::Purchased);
        own(1, PuchaseState::Delivering);
        own(2, PuchaseState::Purchased, true);
        tell(boy);
        CHECK_FALSE(tales.activeHistory);
        own(3, PuchaseState::Purchased);
        own(4, PuchaseState::Purchased);
        const auto filmed = std::make_shared<VideoMakerGaming>(
            VideoType::Gameplay, ChannelDAO::getChannel()->Id, house.engine().vidstar->GetID(), free[4]);
        filmed->data->Automatic = 1;
        house.engine().videoMaker.push_back(filmed);
        for (int times = 0; times < 20; ++times) {
            tell(boy);
            REQUIRE(tales.gameMine);
            CHECK((tales.gameMine->Id == free[0]->Id || tales.gameMine->Id == free[3]->Id));
            tales.MiniHistoriaClosed();
        }
        const std::int64_t given = tales.gameMine->Id;
        tales.PayHistory(*DAOExcel::Mini_historia->getByid(boy), true);
        CHECK(GamingGamesOwnedDAO::isGameOwned(given) == PuchaseState::NotOwned);
    }
    SUBCASE("a garment is given away, but never one that the star wears") {
        constexpr std::int64_t scarecrow = 110;
        const VidstarController& star = *house.engine().vidstar;
        for (const ClothType place : {ClothType::torso, ClothType::legs, ClothType::shoes})
            for (const DAO::Cloth_item* garment : ClothDAO::GetCloth(place, int(star.data->Sex)))
                if (garment->Level <= 2) ClothDAO::AddPurchaseCloth(garment->Id);
        for (int times = 0; times < 20; ++times) {
            tell(scarecrow);
            REQUIRE(tales.clothMine);
            const DAO::Cloth_item& given = *tales.clothMine;
            CHECK(std::ranges::count(ClothDAO::GetClothEquipped(star), &given) == 0);
            CHECK(tales.ParsearTexto("small_story_110", *tales.activeHistory, false)
                      .find(LocaleManager::getLiteral(given.Title)) != std::string::npos);
            tales.PayHistory(*tales.activeHistory, true);
            CHECK_FALSE(ClothDAO::GetOwned(given.Id));
            tales.MiniHistoriaClosed();
        }
    }
    SUBCASE("somebody pays only for an evening that needs nothing but a ticket") {
        constexpr std::int64_t letter = 109, disco = 3, atHome = 9, restaurant = 29;
        for (DAO::Event* event : EventDAO::GetAll()) event->Delete();
        const auto announce = [&](std::int64_t kind, float inDays) {
            return EventDAO::CreateEvent(*EventDAO::GetEventData(kind), house.engine().current_day + inDays,
                                         "", -1);
        };
        announce(disco, 3)->Canceled = 1;
        announce(disco, 4)->Payed = 1;
        announce(restaurant, 5);
        announce(atHome, 5);
        announce(disco, 6)->Cost = 0;
        tell(letter);
        CHECK_FALSE(tales.activeHistory);
        const auto open = announce(disco, 7);
        tell(letter);
        REQUIRE(tales.evento == open);
        const float before = house.engine().Money();
        tales.PayHistory(*tales.activeHistory, true);
        CHECK(open->Payed == 1);
        CHECK(house.engine().Money() == before);
    }
}

TEST_CASE("now and then a small story follows a post on the Wall") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "phone=2"});
    const auto tale = [&] { return house.engine().miniHistorias->activeHistory; };
    const auto isPosting = [&] { return house.player().IsOrderEnqueued(EOrderActions::OA_Tweeting); };
    for (int posts = 0; posts < 60 && !tale(); ++posts) {
        house.player().EnqueueAction(
            OrderQueue(EOrderActions::OA_Tweeting, house.player(), "Hello, you!", 10));
        REQUIRE(house.LiveUntil(isPosting, 5));
        REQUIRE(house.LiveUntil([&] { return !isPosting(); }, 30));
    }
    REQUIRE(tale());
    CHECK(tale()->Keypoint == "AfterSelfie");
}
