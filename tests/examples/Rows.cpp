// The examples in data/README.md and simulation/README.md: how to use rows and the running game.
#include <doctest/doctest.h>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"  // the registry: DAOExcel::Company is the store of the table Company
#include "data/tables/Channel.h"
#include "data/tables/Company.h"  // a table: its row, store and list (generated into build/generated)
#include "data/tables/Game_balance.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/simulation/LivingHouse.h"

using DAO::DAOExcel;

TEST_CASE("rows are read, changed and added, and a game is asked, in the ways that are written down") {
    LivingHouse house(ChannelType::Gaming, 5, {"money=50"});
    const std::size_t before = DAOExcel::Company->fill().size();

    for (DAO::Company* company : DAOExcel::Company->fill()) company->Affinity += 1;

    auto friendly = DAOExcel::Company->FillData([](const DAO::Company& c) { return c.Affinity > 50; });
    auto owned = DAOExcel::Company->getById_company(12);  // the first row with that value, or none
    if (owned) owned->Unlocked = 1;                       // using a missing row throws an error

    DAO::Company* added = DAOExcel::Company->New();  // a row lives until its game is left
    added->Id_company = 12;
    added->Save();  // now it is in the table and has its Id

    CHECK(friendly.size() <= before);
    CHECK(DAOExcel::Company->fill().size() == before + 1);
    CHECK(DAOExcel::Game_balance->low_energy->Value > 0);

    const int id = house.player().vidstarID;
    Engine::Get()->SpendMoney(20);  // the running game
    CHECK(house.engine().Money() == 30);
    CHECK(Game::instance->GetPlayerFromId(id));                   // a person in the open scene
    CHECK(VidstarDAO::GetVidstarController(id)->mainLevel == 1);  // the same person's data, in any scene
    CHECK(ChannelDAO::getChannel()->Subscribers == 0);            // a row: the player's channel
}
