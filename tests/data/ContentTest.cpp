// Finds missing texts whose keys the game makes from rows, and missing rows whose ids are written in the
// code. References from one table to another are checked in ReferenceTest.cpp.
#include <doctest/doctest.h>

#include <map>
#include <set>

#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Adecuation_instrument_genre.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cocina_minijuego_tema_alimento.h"
#include "data/tables/Company_data.h"
#include "data/tables/Course.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Event_data.h"
#include "data/tables/Food_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Gaming_game_default.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Gaming_name_generation.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Mission_life_reward.h"
#include "data/tables/Moda_adeq_set_atrezzo.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_comment_weight.h"
#include "data/tables/Moda_event_data.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Radio_station_data.h"
#include "data/tables/Royalty_data.h"
#include "data/tables/Situation_card.h"
#include "data/tables/Socialmedia_publication_data.h"
#include "data/tables/Story_data.h"
#include "data/tables/Talent_tree.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video_type.h"
#include "platform/core/Text.h"
#include "services/online/Logros.h"
#include "services/seasons/SeasonName.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/ProgressController.h"
#include "tests/data/TextKeys.h"

using namespace DAO;
using platform::Join;
using platform::Lower;

TEST_SUITE("content") {
    TEST_CASE("every text that the game puts a key together for is there") {
        DAOExcel::loadGame({});
        const auto keys = TextKeys();
        const auto need = [&](const auto&... parts) {
            const std::string key = Join(parts...);
            CHECK_MESSAGE(keys.contains(key), key);
        };
        for (const Action_card* card : DAOExcel::Action_card->fill()) need("action_card_", card->Id);
        for (const Situation_card* card : DAOExcel::Situation_card->fill()) need("situation_card_", card->Id);
        for (const Course* course : DAOExcel::Course->fill()) need("curso_titulo_", course->Type + 1);
        for (const Talent_tree* talent : DAOExcel::Talent_tree->fill()) need(talent->Literal, "_desc");
        for (const Decoration_item* item : DAOExcel::Decoration_item->fill())
            need(item->Image_path.substr(item->Image_path.rfind('/')));
        static constexpr const char* parts[] = {"case",   "keyboard", "monitor",    "mouse",
                                                "webcam", "micro",    "headphones", "software_video_editor",
                                                "mobile", "croma"};
        for (const Technology_item* item : DAOExcel::Technology_item->fill())
            need("pc_", parts[item->Model], "_name_", item->Model_level + 1);
        for (const Mission_data* mission : DAOExcel::Mission_data->fill())
            for (const char* end : {"_title", "_details", "_objective"}) need(mission->Objective, end);
        for (const Mission_life_data* dream : DAOExcel::Mission_life_data->fill())
            for (const char* end : {"_title", "_desc", "_progress"}) need(dream->Type, end);
        for (const Event_data* event : DAOExcel::Event_data->fill())
            for (int i = 1; i <= event->Name_num_literals; ++i) need(event->Name_literal, "_", i);
        for (const Socialmedia_publication_data* post : DAOExcel::Socialmedia_publication_data->fill())
            if (post->Keys == "social_fan_moral_good" || post->Keys.starts_with("social_brand_event_result"))
                for (int i = 1; i <= post->Num_keys; ++i) need(post->Keys, "_", i);
        for (const Mini_historia* story : DAOExcel::Mini_historia->fill())
            need("_titulo_mini_historias_", story->Render_imagen);
        for (const Gaming_platform* platform : DAOExcel::Gaming_platform->fill())
            for (const char* of : {"console_brand_", "console_name_"}) need(of, Lower(platform->Name));
        for (const Instrument_data* instrument : DAOExcel::Instrument_data->fill())
            need("instrument_name_", Lower(instrument->Name));
        for (const Royalty_data* license : DAOExcel::Royalty_data->fill())
            need("_music_license_", license->Name);
        for (const Radio_station_data* radio : DAOExcel::Radio_station_data->fill())
            need(radio->Name, "_description");
        for (const Moda_event_data* visit : DAOExcel::Moda_event_data->fill())
            for (const char* end : {"_title", "_desc"}) need(visit->Key, end);
        for (const auto& [id, achievement] : Logros::LogrosKeys())
            for (const char* end : {"", "_how"}) need("ach_", achievement, end);
        for (const Gaming_genre* genre : DAOExcel::Gaming_genre->fill()) {
            if (genre->Id <= 13)
                need("game_genre_", Lower(genre->Name));
            else if (genre->Id <= 24)
                need("song_genre_", Lower(genre->Name));
            else if (genre->Id <= 30)
                need("cook_genre_0", genre->Id - 24);
            else
                need("_moda_style_", Lower(genre->Name));
        }
    }

    TEST_CASE("rows that the game asks for by number are what it takes them for") {
        DAOExcel::loadGame({});
        CHECK(DAOExcel::Course->getByid(31)->Type == 31);
        for (int type = 0; type < 34; ++type) CHECK(DAOExcel::Course->getByType(type));
        for (int i = 1; i <= 73; ++i)
            if (i != 23 && i != 24) CHECK(DAOExcel::Talent_tree->getByid(i));  // no talent has these two ids
        for (int i = 1; i <= 31; ++i) CHECK(DAOExcel::Video_type->getByid(i));
        for (int i = 1; i <= 15; ++i) CHECK(DAOExcel::Mission_life_reward->getByMission(Join("obj_", i)));
        for (const int gull : {136, 137, 138})
            CHECK(DAOExcel::Decoration_item->getByid(gull)->Num_house == 99);
        CHECK(DAOExcel::Food_data->getByid(2)->Type == 10);  // bread
        CHECK(DAOExcel::Food_data->getByid(4)->Type == 2);   // the sandwich of the tutorial
        CHECK(DAOExcel::Jobs_data->getByid(8)->Money == 0);  // school
        for (int phone = 0; phone < 4; ++phone) {
            CHECK(DAOExcel::Technology_item->getByid(68 + phone)->Model == 8);
            CHECK(DAOExcel::Technology_item->getByid(68 + phone)->Model_level == phone);
        }
        for (const platform::EnumMember& kind : platform::AllOf<::EventDAO::EType>())
            CHECK_MESSAGE(DAOExcel::Event_data->getByType(kind.value), kind.name, " is never held");
        const auto eventType = [](int id) { return DAOExcel::Event_data->getByid(id)->Type; };
        CHECK(eventType(21) == 9);   // the wedding
        CHECK(eventType(25) == 10);  // the awards
        for (int size = 0; size < 3; ++size) {
            CHECK(eventType(26 + size) == 11 + size);  // the player's own concerts
            CHECK(eventType(29 + size) == 14 + size);  // restaurant nights
            CHECK(eventType(32 + size) == 17 + size);  // fashion shows
        }
        for (const int request : {1, 12, 15, 18})
            CHECK(DAOExcel::Story_data->getByid(request)->Name.starts_with("MakeVideo"));
        CHECK(!DAOExcel::Mission_data->getByid(27));  // retired: the game deletes it from old saves
    }

    TEST_CASE("what the calendar is to offer again and again may be on any day") {
        DAOExcel::loadGame({});
        for (const Event_data* event : DAOExcel::Event_data->fill())
            CHECK_MESSAGE((event->Regenerate == 1) == (event->Fixed_day < 0), "Event_data ", event->Id,
                          " is never offered: Regenerate 1 and Fixed_day -1 belong together");
    }

    TEST_CASE("the story's named values lead to rows") {
        DAOExcel::loadGame({});
        const auto leads = [](const char* value, const auto& table) {
            CHECK_MESSAGE(table->getByid(DAOExcel::Game_balance_narrativa->getByid(value)->Value), value);
        };
        for (const char* request : {"Gaming", "Music", "Cocina", "Moda"})
            leads(Join("Casa1_EngargoId_", request).c_str(), DAOExcel::Story_data);
        for (const char* event :
             {"Casa1_FeriaId", "Casa1_RestauranteId", "Casa1_ConciertoId", "Casa1_PasarelaId",
              "Casa2_EstudioFotografiaEventId", "Casa4_EventId_Moda", "Casa5_RestauranteId",
              "Casa5_ConciertoId", "Casa5_PasarelaId", "Casa6_PasarelaId"})
            leads(event, DAOExcel::Event_data);
        leads("Casa2_EstudioFotografia_DataId", DAOExcel::Moda_event_data);
        for (const char* house : {"Casa1", "Casa5", "Casa6"})
            leads(Join(house, "_PasarelaStaticShowId").c_str(), DAOExcel::Moda_minigame_shows);
        for (const Game_balance_narrativa* value : DAOExcel::Game_balance_narrativa->fill())
            if (value->Id.starts_with("YoFuturo") || value->Id.starts_with("Casa1_IdConjunto"))
                leads(value->Id.c_str(), DAOExcel::Cloth_item);
    }

    TEST_CASE("every piece of clothing has its model") {
        DAOExcel::loadGame({});
        std::set<std::string> models;
        for (const Cloth_item* cloth : DAOExcel::Cloth_item->fill())
            if (!cloth->Path_prefab.empty()) models.insert(cloth->Path_prefab + ".glb");
        for (const std::string& model : models)
            CHECK_MESSAGE(platform::Files::Exists(platform::Files::Assets() / model), model);
    }

    TEST_CASE("no two garments look the same") {
        DAOExcel::loadGame({});
        std::map<std::array<std::string, 4>, std::string> looks;
        for (const Cloth_item* cloth : DAOExcel::Cloth_item->fill()) {
            if (cloth->Path_prefab.empty()) continue;
            const auto [same, isNew] = looks.insert(
                {{cloth->Path_prefab, cloth->Path_texture, cloth->Color_1, cloth->Color_2}, cloth->Title});
            CHECK_MESSAGE(isNew, cloth->Title, " and ", same->second);
        }
    }

    TEST_CASE("what the catalogue calls a colour of a garment is that garment") {
        DAOExcel::loadGame({});
        std::map<std::array<std::int64_t, 4>, const Cloth_item*> garments;
        for (const Cloth_item* cloth : DAOExcel::Cloth_item->fill()) {
            const std::array key{std::int64_t(cloth->Type), std::int64_t(cloth->Sex),
                                 std::int64_t(cloth->Model), std::int64_t(cloth->Variation)};
            const Cloth_item* first = garments.emplace(key, cloth).first->second;
            CHECK_MESSAGE(cloth->Path_prefab == first->Path_prefab, cloth->Title, " and ", first->Title);
            // Otherwise a season's garment would be on offer as a color of the one that is sold all year.
            CHECK_MESSAGE(cloth->Real_world_events == first->Real_world_events, cloth->Title);
        }
    }

    TEST_CASE("every job has its picture") {
        DAOExcel::loadGame({});
        for (const Jobs_data* job : DAOExcel::Jobs_data->fill()) {
            const std::string picture = Join("New_GUI/UIWork/jobs/", job->Id_texture, ".png");
            CHECK_MESSAGE(platform::Files::Exists(platform::Files::Assets() / picture), job->Key, " shows ",
                          picture);
        }
    }

    TEST_CASE("no better instrument suits a genre worse than the one it replaces") {
        DAOExcel::loadGame({});
        std::map<std::pair<std::int64_t, std::int64_t>, std::int64_t> fit;  // by instrument and genre
        for (const Adecuation_instrument_genre* row : DAOExcel::Adecuation_instrument_genre->fill())
            fit[{row->Id_family, row->Id_genre}] = row->Adecuation;
        for (const Instrument_data* better : DAOExcel::Instrument_data->fill()) {
            if (better->Previous_instrument == 0) continue;
            for (const auto& [pair, before] : fit)
                if (pair.first == better->Previous_instrument)
                    CHECK_MESSAGE(fit.at({better->Id, pair.second}) >= before, better->Name, " ",
                                  pair.second);
        }
    }

    TEST_CASE("what some achievements ask the player to wear or to own is on sale") {
        DAOExcel::loadGame({});
        const auto isSold = [](const Cloth_item& cloth) { return cloth.Price > 0 && cloth.Level > 0; };
        for (const Game_balance_narrativa* value : DAOExcel::Game_balance_narrativa->fill())
            if (value->Id.starts_with("YoFuturo"))
                CHECK_MESSAGE(isSold(*DAOExcel::Cloth_item->getByid(value->Value)), value->Id);
        for (const int sex : {0, 1})
            CHECK(!DAOExcel::Cloth_item
                       ->FillData([&](const Cloth_item& cloth) {
                           return isSold(cloth) && cloth.Sex == sex &&
                                  cloth.Title.starts_with("cloth_superheroe");
                       })
                       .empty());
        for (const platform::EnumMember& season : platform::AllOf<SeasonName>()) {
            if (SeasonName(season.value) == SeasonName::None) continue;
            CAPTURE(season.name);
            for (const int sex : {0, 1})
                CHECK(!DAOExcel::Cloth_item
                           ->FillData([&](const Cloth_item& cloth) {
                               return isSold(cloth) && cloth.Sex == sex &&
                                      cloth.Real_world_events == season.value;
                           })
                           .empty());
            CHECK(DAOExcel::Decoration_item->getBySeason(season.value));
            CHECK(DAOExcel::Food_data->getBySeason(season.value));
        }
    }

    TEST_CASE("what fashion has rules for is there") {
        DAOExcel::loadGame({});
        const auto isThere = [](auto& table, auto fits) { return !table.FillData(fits).empty(); };
        for (const int sex : {0, 1}) {
            CAPTURE(sex);
            for (const Moda_brand* house : DAOExcel::Moda_brand->fill())
                for (const std::string& style : {house->Style_1, house->Style_2, house->Style_3})
                    CHECK_MESSAGE((style == "-" || isThere(*DAOExcel::Cloth_item,
                                                           [&](const Cloth_item& cloth) {
                                                               return cloth.Price > 0 && cloth.Level > 0 &&
                                                                      cloth.Sex == sex &&
                                                                      cloth.Brand == house->Id &&
                                                                      Lower(cloth.Style_1) == style;
                                                           })),
                                  house->Brand, " sells nothing of style ", style);
            // The stalls at parties sell clothes of level 0, which no shop has.
            CHECK(isThere(*DAOExcel::Cloth_item, [&](const Cloth_item& cloth) {
                return cloth.Buy_location == 1 && cloth.Price > 0 && cloth.Level == 0 && cloth.Sex == sex;
            }));
        }
        // The first bench for make-up is sold in the second house.
        const auto houseOf = [](const Moda_makeup_data& makeup) {
            const std::int64_t benchFrom =
                DAOExcel::Moda_shop_data->getByProduct(makeup.Workshop_req)->House_req;
            return std::max(benchFrom, std::int64_t(1));
        };
        for (const Moda_shop_data* cosmetic : DAOExcel::Moda_shop_data->fillByType("consumable")) {
            std::int64_t firstNeeded = 6;  // there is no such house
            for (const Moda_makeup_data* makeup : DAOExcel::Moda_makeup_data->fill())
                for (const std::string& needed : {makeup->Cosmetic_1, makeup->Cosmetic_2, makeup->Cosmetic_3})
                    if (needed == cosmetic->Product) firstNeeded = std::min(firstNeeded, houseOf(*makeup));
            CHECK_MESSAGE(cosmetic->House_req == firstNeeded, cosmetic->Product,
                          " isn't sold from the house in which make-up first needs it");
        }
        for (const Moda_adeq_set_atrezzo* fit : DAOExcel::Moda_adeq_set_atrezzo->fill())
            for (const std::int64_t level :
                 {fit->Basic, fit->Costume, fit->Formal, fit->Rock, fit->Psychodelic, fit->Boho, fit->Sporty})
                CHECK_MESSAGE(level >= 1, "viewers never say how ", fit->Atrezzo, " suits a style");
        // Comments about interest need no weight, because they only praise or blame.
        for (const std::string& key : TextKeys())
            if (key.find("moda_comment_") < 2 && key.find("interest") == std::string::npos)
                CHECK_MESSAGE(DAOExcel::Moda_comment_weight->getByKey(key), key, " teaches, but comes last");
    }

    TEST_CASE("green screens are sold once music videos can be made") {
        DAOExcel::loadGame({});
        constexpr int musicVideos = 31, greenScreen = 9;
        const std::int64_t level = DAOExcel::Talent_tree->getByid(musicVideos)->Req_level;
        for (const Technology_item* item : DAOExcel::Technology_item->fillByModel(greenScreen))
            CHECK(ProgressController().GetHouseMaxLevelById(int(item->Num_house)) >= level);
    }

    TEST_CASE("each kind of channel has a small story that follows from another") {
        DAOExcel::loadGame({});
        for (const ChannelType channel :
             {ChannelType::Gaming, ChannelType::Moda, ChannelType::Cocina, ChannelType::Music})
            CHECK(!DAOExcel::Mini_historia
                       ->FillData([channel](const Mini_historia& story) {
                           return story.Channel_type == int(channel) && story.Parent > 0;
                       })
                       .empty());
    }

    TEST_CASE("there are cards for the first video of every channel") {
        DAOExcel::loadGame({});
        for (const int channel : {0, 1, 3, 4})
            for (int section = 1; section <= 4; ++section) {
                const auto cards = DAOExcel::Action_card->FillData([&](const Action_card& card) {
                    return card.Min_level <= 1 && card.Section == section &&
                           (card.Channel_type == -1 || card.Channel_type == channel);
                });
                CHECK(cards.size() >= (section == 1 || section == 4 ? 2 : 6));
            }
        for (const Video_type* type : DAOExcel::Video_type->fill())
            for (int section = 1; section <= 4; ++section) {
                const auto fits = DAOExcel::Situation_card->FillData([&](const Situation_card& card) {
                    return card.Min_user_level <= 1 && card.Section == section &&
                           card.Channel_type_filter == 0 &&
                           (card.Video_type == 0 || card.Video_type == type->Id) &&
                           (card.Channel == -1 || card.Channel == type->Channel_type);
                });
                CHECK_MESSAGE(!fits.empty(), type->Name, " has no situation in section ", section);
            }
    }

    TEST_CASE("a photo day takes as long as its invitation says") {
        DAOExcel::loadGame({});
        constexpr int photoDay = 20;
        for (const auto* invitation : DAOExcel::Moda_event_data->fill())
            CHECK(float(invitation->Hours) == DAOExcel::Event_data->getByType(photoDay)->Time);
    }

    TEST_CASE("companies are rivals both ways, and without a rival nobody would ever meet one") {
        DAOExcel::loadGame({});
        for (const Company_data* company : DAOExcel::Company_data->fill()) {
            const auto rival = DAOExcel::Company_data->getByid(company->Id_competency);
            REQUIRE_MESSAGE(rival, company->Name);
            CHECK(rival->Id_competency == company->Id);
        }
    }

    TEST_CASE("on each day one dish alone pleases the guests, and two others annoy them") {
        DAOExcel::loadGame({});
        constexpr int days = 5, clearly = 5;  // the planner speaks up from this sum on
        for (int day = 0; day < days; ++day) {
            std::vector<std::int64_t> fits;
            for (const auto* dish : DAOExcel::Cocina_minijuego_tema_alimento->fillByTema(day))
                fits.push_back(dish->Booster - dish->Detractor);
            std::ranges::sort(fits);
            CHECK(fits.back() >= clearly);
            CHECK(fits[0] + fits[1] <= -clearly);
        }
    }

    TEST_CASE("from the third month of the first year on, people can pity one console and praise another") {
        DAOExcel::loadGame({});
        constexpr float pitied = 25, praised = 75;
        for (const float day : {80.f, 200.f, 350.f}) {
            std::vector<float> tractions;
            for (const Gaming_platform* console : DAOExcel::Gaming_platform->fill())
                if (console->Launch_date <= day && day <= console->Retire_date)
                    tractions.push_back(console->Traction);
            CHECK(std::ranges::min(tractions) <= pitied);
            CHECK(std::ranges::max(tractions) >= praised);
        }
    }

    TEST_CASE("games have names that call the covers with zombies and with space") {
        DAOExcel::loadGame({});
        const auto calls = [](std::string_view word) {
            return [word](const auto* row) { return row->Name.find(word) != std::string::npos; };
        };
        CHECK(std::ranges::any_of(DAOExcel::Gaming_game_default->fill(), calls("zombie")));
        CHECK(std::ranges::any_of(DAOExcel::Gaming_name_generation->fill(), calls("space")));
    }
}
