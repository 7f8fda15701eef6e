// The market of games and songs over the years, and what the player owns of it.
#include <doctest/doctest.h>

#include <algorithm>
#include <cctype>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_ingrediente_tienda.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Food_data.h"
#include "data/tables/Food_owned.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Gaming_platforms_owned.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Radio_station_data.h"
#include "data/tables/Radio_station_song.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/shops/music/RadioDAO.h"
#include "simulation/stories/StoryDAO.h"

using DAO::DAOExcel;
using enum PuchaseState;

// The tables behind DAOExcel are static and shared by the cases. Each case therefore begins with
// loadGame, so that it doesn't build on rows that another one has left. Cases that depend on
// chance also seed the shared generator, which makes a failure repeatable.
TEST_SUITE_BEGIN("shops");

TEST_CASE("there are always games to play, and old ones go") {
    DAOExcel::loadGame({});
    platform::Random::Shared().Seed(1);
    GamingGameLibraryDAO::createLibrary(1);
    // A new library already gives the player one purchased game, so there is something to play
    // before the first visit to a shop.
    const auto owned = GamingGamesOwnedDAO::GetGamesOwned(Purchased);
    REQUIRE(owned.size() == 1);
    CHECK(GamingGameLibraryDAO::GetGameForID(owned[0]->Id_game)->Id_platform == 32);

    // Each day runs in a fixed order: old games are updated, retirements of that very day are
    // checked, new games are added, and only then is the market counted. Counting before
    // GenerateNewGames would miss the day's supply.
    for (int day = 0; day < 3 * 365; ++day) {
        GamingGameLibraryDAO::UpdateGames(float(day));
        for (const DAO::Gaming_game* game : DAOExcel::Gaming_game->fill())
            // A game may leave the market only after its popularity has begun to fall.
            if (game->Retire_date == float(day)) CHECK(day > game->Launch_date + game->Trending_date_change);
        GamingGameLibraryDAO::GenerateNewGames(float(day), 1);
        // The filters are left empty. The lower bound catches a market that runs dry, the upper
        // one a market where games arrive faster than they leave.
        const auto active = GamingGameLibraryDAO::GetActiveGames(float(day), {}, {}, {});
        CHECK(active.size() >= 2);
        CHECK(active.size() < 400);
    }
    // Checked after the three years, so that values moved by the daily updates must still lie
    // within their limits.
    for (const DAO::Gaming_game* game : DAOExcel::Gaming_game->fill()) {
        CHECK_FALSE(game->Name.empty());
        CHECK(game->Price > 0);
        // The second pair of parentheses is needed, because doctest can't take apart an expression
        // with && in it.
        CHECK((game->Rating >= 0 && game->Rating <= 10));
        CHECK((game->Trending_current >= 0 && game->Trending_current <= 100));
    }
}

TEST_CASE("a new game's name doesn't begin as that of one of the newest games") {
    DAOExcel::loadGame({});
    platform::Random::Shared().Seed(1);
    const auto computer = GamingPlatformDAO::GetPlatformById(GamingPlatformDAO::pc);
    std::vector<std::string> first;
    for (int i = 0; i < 200; ++i) {
        const std::string& name =
            GamingGameLibraryDAO::GenerateNewRandomgame(*computer, 0, GamingGameLibraryDAO::Generes(), 1, -1)
                ->Name;
        // A name without a blank is kept whole: find then gives npos, and substr takes everything
        // up to the end.
        first.push_back(name.substr(0, name.find(' ')));
    }
    constexpr int together = 26;
    // Each first word is compared with the 26 before it. Starting at index 26 keeps word -
    // together from going before the beginning; there the range is 0 to 25. As find returns the
    // end of its range when nothing matches, a result equal to word means that the word is new.
    for (auto word = first.begin() + together; word != first.end(); ++word)
        CHECK_MESSAGE(std::find(word - together, word, *word) == word, *word);
}

TEST_CASE("the arrow beside a game's heat says where the number goes the next day") {
    DAOExcel::loadGame({});
    platform::Random::Shared().Seed(1);
    GamingGameLibraryDAO::createLibrary(1);
    // No games are generated in this case, so one list serves for all days, and before[i] belongs
    // to the same game when the list is walked again after the update.
    const auto games = DAOExcel::Gaming_game->fill();
    int seen[3] = {};  // how often the arrow pointed down, nowhere and up
    for (int day = 1; day < 200; ++day) {
        std::vector<std::pair<int, float>> before;
        // Arrow and heat must be noted before UpdateGames, which overwrites Trending_current. The
        // arrow is asked for shortly before the day changes, for example at 4.9 for day 5.
        for (const DAO::Gaming_game* game : games)
            before.emplace_back(GamingGameLibraryDAO::GetCurrentTrending(*game, float(day) - .1f),
                                game->Trending_current);
        GamingGameLibraryDAO::UpdateGames(float(day));
        for (std::size_t i = 0; const DAO::Gaming_game* game : games) {
            const auto& [arrow, heat] = before[i++];
            // The arrow is -1, 0 or 1, which becomes index 0, 1 or 2.
            ++seen[arrow + 1];
            // The difference of the two comparisons is the sign of the change: from 40 to 43 it is
            // 1 - 0 = 1, from 43 to 40 it is 0 - 1 = -1, and without a change 0.
            REQUIRE(arrow == (game->Trending_current > heat) - (game->Trending_current < heat));
        }
    }
    // Without this the case could pass although one of the directions had never been tried.
    for (const int count : seen) CHECK(count > 0);
}

TEST_CASE("radios play songs that suit them, and never have too few") {
    DAOExcel::loadGame({});
    platform::Random::Shared().Seed(2);
    MusicLibraryDAO::Init();
    MusicLibraryDAO::GenerateDefaultSongs();
    MusicLibraryDAO::GenerateLaunchSongs(0);
    // Songs are updated before the radios choose, so that a radio's list is made from the market
    // of the same day. The last day run is 399, which is why the checks below ask about that day.
    for (int day = 0; day < 400; ++day) {
        MusicLibraryDAO::UpdateSongs(float(day));
        MusicLibraryDAO::GenerateRadioSongs(float(day));
    }
    for (const DAO::Radio_station_data* radio : RadioDAO::GetActiveRadios(399)) {
        CAPTURE(radio->Name);
        const auto songs = RadioDAO::getSongsFromRadio(std::int64_t(radio->Id));
        const auto genres = RadioDAO::getRadioGenres(*radio);
        CHECK(songs.size() >= 3);
        // The minimum of three songs goes before the radio's own limit: with a limit of 2 three
        // songs are still right, with a limit of 10 up to ten are.
        CHECK(float(songs.size()) <= std::max(3.f, radio->Limit_songs));
        for (const DAO::Music_song* song : songs) {
            CHECK(song->Retire_date > 399);
            CHECK(song->Price > 0);
            CHECK(std::ranges::find(genres, song->Id_genre) != genres.end());
            // A radio's Value counts in steps of two rating points, with one point of tolerance:
            // Value 3 admits ratings from 5 to 7. A negative Value sets no demand on the rating.
            if (radio->Value >= 0) CHECK(std::abs(song->Rating - 2 * std::int64_t(radio->Value)) <= 1);
        }
    }
}

TEST_CASE("a name made up for a song is written as a title, with single blanks") {
    DAOExcel::loadGame({});
    platform::Random::Shared().Seed(3);
    for (int i = 0; i < 1000; ++i) {
        const std::string name = MusicLibraryDAO::getRandomName(int(MusicLibraryDAO::MusicSongGenre::Blues));
        CAPTURE(name);
        for (const std::string_view word : platform::Split(name, ' ')) {
            // An empty word reveals a blank too many. It has to be REQUIRE, because front() of an
            // empty word is undefined.
            REQUIRE_FALSE(word.empty());
            // Only a small letter fails, so a word may also begin with a digit or a sign. The cast
            // is needed because islower is undefined for negative char values.
            REQUIRE_FALSE(std::islower(static_cast<unsigned char>(word.front())));
        }
    }
}

TEST_CASE("what is lent goes back when no story needs it") {
    DAOExcel::loadGame({});
    MusicLibraryDAO::Init();
    MusicLibraryDAO::GenerateDefaultSongs();
    const std::int64_t lent = 1, own = 2;
    // The last argument marks the song as lent. It is not counted as owned until a story uses it,
    // so the count is 1 here and 2 once the story below has started.
    MusicSongsOwnedDAO::AddPurchasedSong(lent, Purchased, true);
    MusicSongsOwnedDAO::AddPurchasedSong(own, Purchased);
    CHECK(MusicLibraryDAO::GetOwnedSongsCount() == 1);

    DAO::Story* story = DAOExcel::Story->New();
    story->Type = StoryDAO::GetStoryData(EStoryType::MakeVideoMusic)->Id;
    story->Started = 1;
    story->Param1 = lent;
    story->Save();
    CHECK(MusicLibraryDAO::GetOwnedSongsCount() == 2);
    // While the story runs, freeing the song must change nothing.
    MusicSongsOwnedDAO::FreeBorrowedSong(lent);
    CHECK(MusicSongsOwnedDAO::IsSongOwned(lent) == Purchased);
    story->Complete = 1;
    // Both songs are given to FreeBorrowedSong, to show that it takes back only what was lent: the
    // bought song stays although no story needs it either.
    for (const std::int64_t song : {lent, own}) MusicSongsOwnedDAO::FreeBorrowedSong(song);
    CHECK(MusicSongsOwnedDAO::IsSongOwned(lent) == NotOwned);
    CHECK(MusicSongsOwnedDAO::IsSongOwned(own) == Purchased);
}

TEST_CASE("one part of each kind is plugged in, the best one when a game starts") {
    DAOExcel::loadGame({});
    // Clears what a new game brings along, so that only the two basic computers added below, in
    // groups 0 and 1, are judged.
    for (DAO::Technology_owned* owned : TechnologyDAO::GetAllOwneds()) owned->Delete();
    TechnologyDAO::AddPurchaseBasicPC(0);
    TechnologyDAO::AddPurchaseBasicPC(1);
    CHECK(TechnologyDAO::IsMobileOwned(TechnologyDAO::EMobiles::Nokia));
    // The phone is owned as well, but it adds no third group to those of the two computers.
    CHECK(TechnologyDAO::GetNumIdGroups() == 2);
    using TYPE = TechnologyDAO::TYPE;
    CHECK_FALSE(TechnologyDAO::GetItemTypeOwned(1, TYPE::MOBILE));
    // Orders the level 2 keyboard for group 0. The false leaves it undelivered, so the first call
    // of SetHighestModelLevelActive must pass over it and keep level 0.
    for (const DAO::Technology_item* item : TechnologyDAO::GetItemsByModelLevel(2))
        if (item->Model == std::int64_t(TYPE::KEYBOARD)) TechnologyDAO::AddPurchaseTech(*item, 0, false);
    TechnologyDAO::SetHighestModelLevelActive();
    // The better keyboard is still on its way.
    CHECK(TechnologyDAO::GetItemTypeOwned(0, TYPE::KEYBOARD)->Model_level == 0);
    // The last row is the keyboard just ordered; with the state Purchased it counts as delivered.
    // The next call may then plug it in, in group 0 only, while group 1 keeps its level 0
    // keyboard.
    TechnologyDAO::SetTechOwnedState(TechnologyDAO::GetAllOwneds().back()->Id_technology, Purchased, 0);
    TechnologyDAO::SetHighestModelLevelActive();
    CHECK(TechnologyDAO::GetItemTypeOwned(0, TYPE::KEYBOARD)->Model_level == 2);
    CHECK(TechnologyDAO::GetItemTypeOwned(1, TYPE::KEYBOARD)->Model_level == 0);
    std::set<std::int64_t> kinds;
    // Group 0 now owns two keyboards. Insert reports false for a kind already in the set, so the
    // check fails if both count as plugged in.
    for (const DAO::Technology_item* item : TechnologyDAO::GetItemsOwneds(0))
        CHECK(kinds.insert(item->Model).second);
    CHECK_FALSE(TechnologyDAO::HasAnyPcComplete());
}

TEST_CASE("a better instrument takes the place of those before, also of a skipped one that comes later") {
    DAOExcel::loadGame({});
    // Gives the plain address of the row, so the lists below are equal only if they hold the very
    // same rows.
    const auto row = [](Instrument id) { return &*InstrumentDAO::GetInstrument(int(id)); };
    const auto inPlace = [] { return InstrumentDAO::GetPhysicalOwnedInstruments(); };
    using enum Instrument;
    // Bass2 comes last on purpose. In place are Bass1, then Bass3, and still Bass3 after the
    // weaker Bass2 has arrived. Each is bought twice, yet the count after the loop is 3, so a
    // repeated purchase adds no row.
    for (const Instrument id : {Bass1, Bass3, Bass2}) {
        InstrumentDAO::PurchaseInstrument(*row(id));
        InstrumentDAO::PurchaseInstrument(*row(id));
        InstrumentDAO::SetInstrumentCompleted(int(id));
        CHECK(inPlace() == InstrumentDAO::Rows{row(id == Bass1 ? Bass1 : Bass3)});
    }
    CHECK(InstrumentDAO::GetAllOwnedInstruments().size() == 3);
    // The instruments that were replaced remain owned: once the best is sold, Bass2 returns as the
    // best of Bass1 and Bass2.
    InstrumentDAO::SellInstrument(int(Bass3));
    CHECK(inPlace() == InstrumentDAO::Rows{row(Bass2)});

    for (const int technique : {2, 1, 4, 2}) InstrumentDAO::insertInstrumentTacticRecorded(3, technique);
    CHECK(InstrumentDAO::getInstrumentTacticsRecorded(3).size() == 3);  // technique 2 was taught twice
    // Family 3 is the only one for which this case has recorded techniques.
    CHECK(InstrumentDAO::getFavouriteInstrumentFamily() == 3);
}

TEST_CASE("recipes are judged by what goes together, and known again from every side") {
    DAOExcel::loadGame({});
    platform::Random::Shared().Seed(4);
    for (int i = 0; i < 40; ++i) {
        const auto recipe = CocinaLibraryDAO::CreateRandomReceta();
        REQUIRE(recipe);
        CHECK_FALSE(recipe->Name.empty());
        CHECK(recipe->Name.size() <= std::size_t(CocinaLibraryDAO::longestName));
        CHECK((recipe->Valoracion >= 1 && recipe->Valoracion <= 5));
    }
    // A copy, so that the changes below don't touch the recipe in the table. The -1 leaves the
    // fourth place empty.
    DAO::Cocina_receta soup = *DAOExcel::Cocina_receta->fill()[0];
    soup.User_created = 1;
    soup.Id_ingrediente1 = 1, soup.Id_ingrediente2 = 2, soup.Id_ingrediente3 = 3, soup.Id_ingrediente4 = -1;
    // The mixture must be unknown at first, or the later matches would prove nothing. Stored is 1,
    // 2, 3. Read backwards as 3, 2, 1 it still has 2 in the middle and is known; 2, 3, 1 puts 3 in
    // the middle and counts as another recipe.
    CHECK_FALSE(CocinaLibraryDAO::CheckExistReceta(soup));
    CocinaLibraryDAO::CreateRecetaFromData(soup);
    CHECK(CocinaLibraryDAO::CheckExistReceta(soup));
    std::swap(soup.Id_ingrediente1, soup.Id_ingrediente3);  // each has the same neighbours on the board
    CHECK(CocinaLibraryDAO::CheckExistReceta(soup));
    std::swap(soup.Id_ingrediente1, soup.Id_ingrediente2);  // the neighbours have changed
    CHECK_FALSE(CocinaLibraryDAO::CheckExistReceta(soup));
}

TEST_CASE("what leaves the market is in the pantry") {
    DAOExcel::loadGame({});
    IngredienteDAO::CreateIngredientLibrary(1);
    const auto kinds = IngredienteDAO::getOwnedIngredients();
    REQUIRE(kinds.size() >= 2);  // a recipe needs two
    // The entries of kinds point to the rows themselves, so they show later changes without being
    // fetched again.
    const std::int64_t id = kinds[0]->Id_ingrediente;
    const std::int64_t stock = IngredienteDAO::GetStoreIngredient(id)->Stock;
    IngredienteDAO::PurchaseIngredient(id, 2);
    CHECK(IngredienteDAO::GetStoreIngredient(id)->Stock == stock - 2);
    // The library starts such a kind with one piece, and two are bought: 1 + 2 = 3.
    CHECK(kinds[0]->Cantidad == 3);
    // Taking 9 from a stock of 3 empties the shelf and stops at 0 instead of going down to -6.
    IngredienteDAO::RemoveOwnedIngredientAmount(id, 9);
    CHECK(kinds[0]->Cantidad == 0);
    IngredienteDAO::UpdateStoreIngredients(0);
    CHECK(IngredienteDAO::GetStoreIngredient(id)->Stock == IngredienteDAO::getById(id)->Max_stock);
}

TEST_CASE("an ingredient that a save doesn't know yet gets its stall and its shelf") {
    DAOExcel::loadGame({});
    IngredienteDAO::CreateIngredientLibrary(1);
    const std::int64_t known = IngredienteDAO::getOwnedIngredients().at(0)->Id_ingrediente,
                       added = IngredienteDAO::Ingredients().back()->Id;
    // Deleting both rows imitates a save made before the ingredient existed.
    IngredienteDAO::GetStoreIngredient(added)->Delete();
    IngredienteDAO::getOwnedById(added)->Delete();
    IngredienteDAO::AddMissingPlaces(1);
    REQUIRE(IngredienteDAO::GetStoreIngredient(added));
    // The new shelf starts empty, while the known ingredient keeps its one piece. The equal sizes
    // below show that no ingredient was given a second shelf.
    CHECK(IngredienteDAO::getOwnedById(added)->Cantidad == 0);
    CHECK(IngredienteDAO::getOwnedById(known)->Cantidad == 1);
    CHECK(DAOExcel::Cocina_ingrediente_owned->size() == IngredienteDAO::Ingredients().size());
}

TEST_CASE("a full pantry takes what fits onto a shelf that is begun") {
    DAOExcel::loadGame({});
    IngredienteDAO::CreateIngredientLibrary(1);
    const auto& all = IngredienteDAO::Ingredients();
    const auto has = [](const auto* one) { return IngredienteDAO::getOwnedById(one->Id)->Cantidad > 0; };
    // Buys one piece of each kind not yet in stock, until no further kind finds room. Kinds
    // already there are skipped, so every shelf in use holds just one piece.
    for (const auto* ingredient : all)
        while (!has(ingredient) && IngredienteDAO::HasRoomFor(*ingredient))
            IngredienteDAO::PurchaseIngredient(ingredient->Id, 1);
    CHECK(std::ranges::count_if(all, has) == 20);
    // With all 20 shelves begun, there is room for a further piece of exactly those kinds that
    // already have one.
    for (const auto* ingredient : all) CHECK(IngredienteDAO::HasRoomFor(*ingredient) == has(ingredient));
    const std::int64_t each = all[0]->Cantidad_por_slot;
    // One piece lies on the shelf, so one less than its full load still fits. On a shelf for 5,
    // another 4 go in but not 5.
    CHECK(IngredienteDAO::HasRoomFor(*all[0], each - 1));
    CHECK_FALSE(IngredienteDAO::HasRoomFor(*all[0], each));
}

TEST_CASE("workshops have as many places as the desk") {
    using Shop = ModaShopDAO;
    using Name = Shop::WorkshopName;
    DAOExcel::loadGame({});
    Shop::createLibrary();
    // Goes the whole way of an order: find a free position, purchase, then complete. The position
    // is searched anew for each product, because the one before may have taken a place.
    const auto buy = [](Name name) {
        const auto product = Shop::GetWorkshop(name);
        Shop::PurchaseProduct(*product, Shop::SearchFreeWorkshopPosition(*product));
        Shop::SetProductCompleted(std::int64_t(product->Id));
    };
    buy(Name::desk_slot_2);
    CHECK(Shop::GetWorkshopLevel(Shop::WorkshopType::desk) == 3);
    // Four purchases need only three places, as the second sewing workshop takes over the place of
    // the first. The set below therefore holds 1, 2 and 3, and a failed insert would mean two
    // workshops in one place.
    for (const Name name :
         {Name::sewing_slot_1, Name::dyeing_slot_1, Name::sewing_slot_2, Name::makeup_level_1})
        buy(name);
    std::set<std::int64_t> places;
    for (const auto* workshop : Shop::GetPhysicalOwnedTalleres())
        if (!workshop->Is_desk)
            CHECK(places.insert(Shop::GetProductOwned(std::int64_t(workshop->Id))->Position).second);
    CHECK(places == std::set<std::int64_t>{1, 2, 3});
    // All three places are taken, so a new kind is refused. A higher level of sewing is still for
    // sale because it replaces the one there, and so is a larger desk, which needs no workshop
    // place.
    CHECK_FALSE(Shop::CanPurchaseWorkshop("hairdress_level_1"));
    CHECK(Shop::CanPurchaseWorkshop("sewing_slot_3"));
    CHECK(Shop::CanPurchaseWorkshop("desk_slot_3"));
}

TEST_CASE("a workshop still comes when the one ordered before it is unpacked") {
    using Shop = ModaShopDAO;
    DAOExcel::loadGame({});
    Shop::createLibrary();
    const auto second = Shop::GetWorkshop(Shop::WorkshopName::sewing_slot_2),
               third = Shop::GetWorkshop(Shop::WorkshopName::sewing_slot_3);
    // Both are ordered for position 1 before either has arrived. Unpacking the second must clear
    // neither the order for the third nor its claim to the place.
    for (const auto& ordered : {second, third}) Shop::PurchaseProduct(*ordered, 1);
    Shop::SetProductCompleted(second->Id);
    CHECK(Shop::IsOnItsWay(*third));
    CHECK(Shop::GetWorkshopLevel(Shop::WorkshopType::sewing) == 2);
    Shop::SetProductCompleted(third->Id);
    // Only the arrival of the third removes the row of the second.
    CHECK_FALSE(DAOExcel::Moda_shop_owned->getById_item(second->Id));
}

TEST_CASE("food is counted") {
    DAOExcel::loadGame({});
    const auto sandwich = FoodDAO::GetFood(FoodData::TYPE::SANDWICH);
    // Compared with the count before, since a new game may already have food in store. The call
    // without an amount adds one: 2 + 1 = 3.
    const int before = FoodDAO::getNumOwned(std::int64_t(sandwich->Id));
    FoodDAO::AddPurchaseFood(*sandwich, 2);
    FoodDAO::AddPurchaseFood(*sandwich);
    CHECK(FoodDAO::getNumOwned(std::int64_t(sandwich->Id)) == before + 3);
}

TEST_SUITE_END();
