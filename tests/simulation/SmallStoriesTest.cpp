#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Mini_historia.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/stories/MiniHistorias.h"
#include "tests/simulation/LivingHouse.h"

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
}
