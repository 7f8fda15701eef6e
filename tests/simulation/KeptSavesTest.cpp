// Loads a save of an earlier version for each kind of channel, and checks that it goes on where it was left.
// Never replace these files, because players have such saves; newer ones may be added.
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Video.h"
#include "services/saving/SaveGameDataManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

struct KeptSave {
    std::string file;
    ChannelType channel;
    int house;  // the first one is 0
    float day, money;
    int level;
    std::int64_t subs;
    std::size_t videos, friends, contracts, clothes, technology;
    std::size_t steps;  // finished steps of the story
};

}  // namespace

TEST_CASE("a save of an earlier version goes on where it was left") {
    const std::vector<KeptSave> saves{
        {"Moda", ChannelType::Moda, 1, 22.46247f, 532, 5, 5462, 20, 99, 0, 24, 10, 10},
        {"Cocina", ChannelType::Cocina, 2, 63.52223f, 678, 10, 80668, 45, 99, 0, 21, 13, 19},
        {"Gaming", ChannelType::Gaming, 3, 173.6404f, 1613, 18, 218811, 82, 99, 1, 21, 20, 21},
        {"Music", ChannelType::Music, 4, 174.2718f, 13318, 23, 1089824, 126, 99, 3, 21, 32, 33},
    };
    for (const KeptSave& kept : saves) {
        CAPTURE(kept.file);
        const auto file = Files::Read(Join("tests/simulation/saves/", kept.file, ".vsg"));
        REQUIRE(file);
        const auto text = SaveGameDataManager::UnCompressSaveGame(*file);
        REQUIRE(text);
        LivingHouse house(ChannelType::Gaming);
        house.GoOnFrom(*text);

        const Engine& game = house.engine();
        const DAO::Channel& channel = *ChannelDAO::getChannel();
        CHECK(Engine::GetChannelType() == kept.channel);
        CHECK(channel.Name == "Velvet Marmalade");
        CHECK(game.current_house == kept.house);
        CHECK(game.current_day >= kept.day);
        CHECK(game.current_day < kept.day + .02f);  // the clock has run for a moment
        CHECK(game.Money() == doctest::Approx(kept.money).epsilon(1e-3));
        CHECK(game.vidstar->GetLevel() == kept.level);
        CHECK(channel.Subscribers == kept.subs);
        CHECK(DAOExcel::Video->size() == kept.videos);
        CHECK(DAOExcel::Friend_data->size() == kept.friends);
        CHECK(DAOExcel::Collaborator_contract->size() == kept.contracts);
        CHECK(DAOExcel::Cloth_owned->size() == kept.clothes);
        CHECK(DAOExcel::Technology_owned->size() == kept.technology);
        const std::vector<Paso> steps = game.narrativa->GetSteps();
        CHECK(std::size_t(std::ranges::count_if(
                  steps, [&](Paso step) { return game.narrativa->IsPasoCompleted(step); })) == kept.steps);
        for (const DAO::Action_card* card : CardsDAO::getNewCardsIfAvailable(kept.level, 100))
            if (card->Min_level > 2 && std::ranges::count(CardsDAO::levelsOfPresents, int(card->Min_level)))
                CHECK(CardsDAO::PriceOf(*card) == 0);

        house.LiveSeconds(20);  // popups and visitors that were waiting begin without an error
    }
}
