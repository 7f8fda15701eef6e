// A request for a video names a thing that the player can get, and says all that it takes to get it.
#include <doctest/doctest.h>

#include "characters/people/collaborators/CommissionVideos.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Cocina_utensilio_owned.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Instrument_owned.h"
#include "data/tables/Talent_tree.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/NewGame.h"

using namespace platform;
using DAO::DAOExcel;

static bool Says(std::string_view text, std::string_view words) {
    return text.find(words) != std::string_view::npos;
}

TEST_SUITE_BEGIN("asked for");

TEST_CASE("each kitchen tool can be used by whoever buys what its request names") {
    NewGame newGame(ChannelType::Cocina);
    Engine& engine = newGame.engine();
    constexpr auto desk = int(UtensilioDAO::UtensilioFamilyType::ChefDesk);
    for (const DAO::Cocina_utensilio_data* tool : DAOExcel::Cocina_utensilio_data->fill()) {
        INFO(UtensilioDAO::GetUtensilioName(tool->Id));
        DAOExcel::Cocina_utensilio_owned->DeleteData([](const auto&) { return true; });
        UtensilioDAO::PurchaseUtensilio(*UtensilioDAO::GetById(int(UtensilioDAO::Utensilio::ChefDesk1)));
        UtensilioDAO::SetUtensilioCompleted(int(UtensilioDAO::Utensilio::ChefDesk1));
        engine.current_house = int(tool->Min_house);
        engine.vidstar->ForceMaxLevel(int(tool->Min_level));
        const std::string words = AskedThing::HowToGet(*tool);
        for (const auto* other : UtensilioDAO::GetStoreUtensilioByFilter(-1))
            if (other->Id_family == desk && other->Min_cooking_desk <= UtensilioDAO::GetDeskLevel() &&
                Says(words, UtensilioDAO::GetUtensilioName(other->Id))) {
                UtensilioDAO::PurchaseUtensilio(*other);
                UtensilioDAO::SetUtensilioCompleted(other->Id);
            }
        CHECK(UtensilioDAO::GetDeskLevel() >= tool->Min_cooking_desk);
    }
}

TEST_CASE("a request names the instrument or tool at home that will do, else the cheapest") {
    using enum Instrument;
    using Tool = UtensilioDAO::Utensilio;
    NewGame newGame(ChannelType::Music);
    newGame.engine().vidstar->ForceMaxLevel(30);
    newGame.engine().current_house = 3;
    const auto instrument = [](Instrument id) { return *InstrumentDAO::GetInstrument(int(id)); };
    const auto tool = [](Tool id) { return *UtensilioDAO::GetById(int(id)); };
    DAOExcel::Instrument_owned->DeleteData([](const auto&) { return true; });
    DAOExcel::Cocina_utensilio_owned->DeleteData([](const auto&) { return true; });
    CHECK(AskedThing::OneToUse(instrument(Trumpet2)).Id == int(Trumpet1));
    CHECK(AskedThing::OneToUse(tool(Tool::Pan3)).Id == int(Tool::Pan1));
    InstrumentDAO::PurchaseInstrument(instrument(Trumpet2));
    UtensilioDAO::PurchaseUtensilio(tool(Tool::Pan2));
    CHECK(AskedThing::OneToUse(instrument(Trumpet1)).Id == int(Trumpet2));
    CHECK(AskedThing::OneToUse(tool(Tool::Pan3)).Id == int(Tool::Pan2));
    const auto unpack = [&](Tool one) {
        UtensilioDAO::PurchaseUtensilio(tool(one));
        UtensilioDAO::SetUtensilioCompleted(int(one));
    };
    unpack(Tool::Knife0);
    UtensilioDAO::PurchaseUtensilio(tool(Tool::Knife1));
    CHECK(AskedThing::OneToUse(tool(Tool::Knife0)).Id == int(Tool::Knife0));
    unpack(Tool::Knife1);
    CHECK(AskedThing::OneToUse(tool(Tool::Knife0)).Id == int(Tool::Knife1));
    CHECK(AskedThing::HowToGet(instrument(Trumpet2)).empty());
    CHECK(Says(AskedThing::HowToGet(instrument(Violin1)), LocaleManager::getLiteral("talent_classic")));
}

TEST_CASE("a teammate who waits for an instrument takes a better one, and never a lesser one") {
    using enum Instrument;
    NewGame newGame(ChannelType::Music);
    const Engine& engine = newGame.engine();
    engine.vidstar->ForceMaxLevel(30);
    DAOExcel::Instrument_owned->DeleteData([](const auto&) { return true; });
    VideoMakerMusic video(VideoType::Cover, ChannelDAO::getChannel()->Id, engine.vidstar->GetID(), nullptr,
                          InstrumentDAO::GetInstrument(int(Piano2)), 1);
    const auto chosenWith = [&](Instrument bought) {
        InstrumentDAO::PurchaseInstrument(*InstrumentDAO::GetInstrument(int(bought)));
        InstrumentDAO::SetInstrumentCompleted(int(bought));
        CommissionVideos::ChooseToolsAgain(video);
        return Instrument(int(video.instrument->Id));
    };
    CHECK(chosenWith(Micro1) == Piano2);
    CHECK(chosenWith(Piano1) == Piano2);
    CHECK(chosenWith(Piano3) == Piano3);
    CHECK(video.data->Extra_id2 == int(Piano3));
}

TEST_CASE("a request for a video names the thing, the kind of video, and what to make it with") {
    DAOExcel::loadGame({});
    struct Wordings {
        std::string_view before, after;
        int count;
        std::vector<std::string_view> conditions;
    };
    for (const Wordings& one :
         {Wordings{"narrativa_encargo_1_", "", 5, {"[gamename]", "[videotype]"}},
          {"narrativa_encargo_music_1_", "", 5, {"[gamename]", "[videotype]", "[instrument]"}},
          {"narrativa_encargo_1_", "_cocina", 4, {"[recipe_name]", "[videotype]", "[utensilio]"}},
          {"narrativa_encargo_moda_1_", "", 5, {"[set]", "[videotype]", "[atrezzo]"}},
          {"narrativa_encargo_1_", "_moda", 5, {"[set]", "[videotype]", "[atrezzo]"}}})
        for (int number = 1; number <= one.count; ++number)
            for (const std::string_view sent : {"", "_no_send"}) {
                const std::string key = Join(one.before, number, one.after, sent);
                if (!LocaleManager::existsLiteral(key)) continue;
                const std::string text = LocaleManager::getLiteral(key);
                for (const std::string_view condition : one.conditions)
                    CHECK_MESSAGE(Says(text, condition), key, " says nothing of ", std::string(condition));
            }
}
