#include <doctest/doctest.h>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Music_song_owned.h"
#include "platform/input/Input.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Icon.h"
#include "services/interface/Ui.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/music/UIComposition.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;

TEST_CASE("a song is thought over only by a star who has time for it; until then its idea stays") {
    LivingHouse house(ChannelType::Music);
    while (house.Order(EOrderActions::OA_Eat, FindThing<TFreezer>())) house.Frame();
    Ui::ShowScreen(EPopup::CreateComposition);
    house.LiveSeconds(1);
    UIComposition& screen = *World::Get().FindComponent<UIComposition>();
    screen.musicalStyleDropdown->chosen = 0;
    screen.randomButton->Click();
    const std::string name = screen.songNameInputField->text;
    screen.crearButton->Click();
    house.LiveSeconds(1);
    CHECK(screen.IsShown());
    CHECK(Ui::IsTherePopupVisible());

    Ui::ClosePopupForced();
    house.player().CancelAllOrders();
    screen.crearButton->Click();
    house.LiveSeconds(1);
    CHECK_FALSE(Ui::IsScreenActive(EPopup::CreateComposition));
    CHECK(house.player().IsOrderEnqueued(EOrderActions::OA_CreateMusic));
    CHECK(house.engine().vidstar->GetCreateMusicInfo().name == name);
}

TEST_CASE("a song that was broken off is gone on with by a click on the star") {
    constexpr int compose = 1;
    LivingHouse house(ChannelType::Music, 5, {"quiet=1", "level=20"});
    const CreateMusicInfo idea{"Goose Step", "", 4, 7, int(MusicLibraryDAO::MusicSongGenre::Rock)};
    house.engine().vidstar->SetCreateMusicInfo(idea);
    Composing::Begin(idea);
    REQUIRE(house.Order(EOrderActions::OA_CreateMusic, nullptr));
    house.LiveSeconds(2);
    house.player().CancelCurrentAction();
    REQUIRE(house.LiveUntil([&] { return house.player().GoesOnWith(EOrderActions::OA_CreateMusic); }, 10));
    house.player().GetObject().FindComponent<TPlayer>()->OnActionClicked(compose);
    CHECK_FALSE(Ui::IsScreenActive(EPopup::CreateComposition));  // this screen would begin a new song
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CreateComposition); }, 60));

    // The song hasn't been kept yet, and somebody waits to speak until this page is closed.
    Ui::Say({.title = "Vlogs", .text = "Wave.", .speaker = Narrativa::GetOldMeController().Get()});
    house.GoOnFrom(house.Save());
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CreateComposition); }, 10));
    house.LiveSeconds(1);
    World::Get().FindComponent<UIComposition>()->saveSongButton->Click();
    CHECK(house.LiveUntil([] { return UIController::instance->popRival->isVisible; }, 10));
    house.GoOnFrom(house.Save());
    house.LiveSeconds(5);
    CHECK_FALSE(Ui::IsScreenActive(EPopup::CreateComposition));
}

TEST_CASE("the progress of a song is read beside a round menu, and returns to its place afterwards") {
    LivingHouse house(ChannelType::Music, 5, {"quiet=1", "level=20"});
    house.engine().vidstar->SetCreateMusicInfo(
        {"Goose Step", "", 4, 7, int(MusicLibraryDAO::MusicSongGenre::Rock)});
    REQUIRE(house.Order(EOrderActions::OA_CreateMusic, nullptr));
    house.LiveSeconds(3);
    const Widget& progress = UISpawner::instance->GetObject().Need("CourseBox").NeedComponent<Widget>();
    const Rect before = progress.GetRect();
    Input::FeedPointer(progress.GetScreenRect().Centre());
    house.Frame();
    UISpawner::CreateMenu(vec3(0), std::vector<std::string>{"Sit", "Sleep"}, {}, nullptr, {true, true});
    house.LiveSeconds(1);
    const UICircularMenu& menu = *UISpawner::GetActiveMenu();
    CHECK_FALSE(menu.HasWordsAt(progress.GetRect()));
    CHECK_FALSE(menu.imageCenter->GetRect().Overlaps(progress.GetRect()));
    UISpawner::RemoveMenu(-1);
    house.LiveSeconds(1);
    CHECK(glm::distance(progress.GetRect().Centre(), before.Centre()) < 5);
}

TEST_CASE("a finished song is kept, unless the player throws it away") {
    LivingHouse house(ChannelType::Music);
    house.engine().vidstar->SetCreateMusicInfo(
        {"Goose Step", "", 5, 5, int(MusicLibraryDAO::MusicSongGenre::Rock)});
    const auto songs = [] { return DAO::DAOExcel::Music_song_owned->fill().size(); };
    const std::size_t before = songs();
    const auto finish = [&]() -> UIComposition& {
        Ui::ShowScreen(FinishedComposition{});
        house.LiveSeconds(1);
        return *World::Get().FindComponent<UIComposition>();
    };
    UIComposition& screen = finish();
    screen.discardSongButton->Click();
    CHECK(screen.IsShown());
    house.LiveSeconds(1);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    CHECK_FALSE(screen.IsShown());
    CHECK(songs() == before);
    finish().saveSongButton->Click();
    CHECK(songs() == before + 1);
    finish();
    Ui::ShowScreen(EPopup::Mobile);  // as if the player clicked on a piece of news
    house.LiveSeconds(1);
    CHECK(songs() == before + 2);
}
