// The main menu: what can be played on, what a broken save does, one page at a time.
#include <doctest/doctest.h>

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Screen.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/Slider.h"
#include "platform/ui/widgets/Tag.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/saving/SaveGameDataManagerPC.h"
#include "services/settings/GameSettings.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/sound/SoundManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "tests/RunFrames.h"
#include "tests/services/DataFolder.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCMain.h"
#include "ui/input/InputEventManager.h"
#include "ui/menu/UIMain.h"
#include "ui/menu/UIMainController.h"
#include "ui/menu/UIMainGameOptions.h"
#include "ui/menu/UIMainLoad.h"
#include "ui/menu/UIMainOptionsPanel_General.h"
#include "ui/menu/UIMainOptionsPanel_PC.h"
#include "ui/menu/UIMainPanelSlot.h"
#include "ui/menu/UIPopupAlert.h"
#include "ui/popups/UIMenuConfirmation.h"

using namespace platform;
using Page = UIMainController::MAIN_SCREEN;

namespace {

// Runs the world in steps of .016 seconds until the given time has passed. The clock moves first,
// so both updates of a frame see the same time. RunFor(1) makes 63 frames: the 63rd starts at
// about .992, still below 1.
void RunFor(float seconds) {
    for (float at = 0; at < seconds; at += .016f) {
        Time::Advance(.016f);
        World::Get().Update();
        World::Get().LateUpdate();
    }
}

struct Menu : DataFolder {
    // The world goes first: a derived destructor runs before that of its base, so no object of the
    // scene outlives what DataFolder set up.
    ~Menu() { World::Get().Clear(); }

    // Opens the menu with these saved games. Their content can't be read; the last one is the newest.
    void Open(const std::vector<std::pair<std::string, std::string>>& slots = {}) {
        const Path folder = SaveGameDataManagerPC::getSavegamesPath();
        Files::MakeFolder(folder);
        // Gives each file its own age, as files written this quickly could otherwise share a time.
        // With two slots the first becomes 2 seconds old and the second 1 second, so the last is
        // the newest.
        int age = int(slots.size());
        for (const auto& [name, metadata] : slots) {
            const Path file = folder / (name + ".vsg");
            Files::Write(file, "broken");
            std::filesystem::last_write_time(
                file, std::filesystem::file_time_type::clock::now() - std::chrono::seconds(age--));
            // Without metadata no key is written, which is how a test gets a save that the menu
            // knows only by its file name.
            if (!metadata.empty()) PlayerPrefsCustom::SetString("metadata_" + name, metadata);
        }
        // The services have to be there before the scene loads, and must survive that load. As
        // each call adds them anew, a test that opens the menu again clears the world in between.
        World::Get().KeepAcrossScenes(World::Get().Instantiate("Prefabs/Services"));
        World::Get().LoadScene("main");
        RunFor(1);
    }
    // Needs an open menu, since the results are used without a check for null. References got here
    // end with World::Clear, so fetch them again after the next Open.
    template <class T>
    T& Find() {
        return *World::Get().Find("Menu")->FindComponent<T>();
    }
    Page Shown() { return Find<UIMainController>().GetCurrentScreenEnum(); }
};

}  // namespace

TEST_SUITE_BEGIN("menu");

TEST_CASE_FIXTURE(Menu, "the newest save decides whether one can go on") {
    struct Case {
        const char *name, *metadata;
        bool canGoOn;
    };
    // The metadata reads alias|channel|kind|level. In "Mia|Mia Lives|2|7" the kind is 2, which
    // exists but can't be played, while 9 is no kind at all. Missing metadata doesn't block going
    // on.
    const Case cases[] = {
        {"plays games", "Mia|Mia Plays|0|7", true},
        {"nothing known", "", true},
        {"a kind that can't be played", "Mia|Mia Lives|2|7", false},
        {"a kind that doesn't exist", "Mia|Mia Flies|9|7", false},
    };
    for (const Case& one : cases) {
        CAPTURE(one.name);
        Open({{"older", "Leo|Leo Cooks|3|2"}, {one.name, one.metadata}});
        CHECK(Find<UIMain>().buttonContinue->interactable == one.canGoOn);
        CHECK(Find<UIMain>().buttonLoad->interactable);  // the older save can be played
        CHECK(Find<UIMain>().buttonNew->interactable);
        World::Get().Clear();
        // Saves of one case must not reach the next. The Open() after the loop relies on this too,
        // as it expects a menu without any saves.
        Files::Remove(SaveGameDataManagerPC::getSavegamesPath());
    }
    Open();
    CHECK_FALSE(Find<UIMain>().buttonContinue->interactable);
    CHECK_FALSE(Find<UIMain>().buttonLoad->interactable);
}

TEST_CASE_FIXTURE(Menu, "a broken save is told, and the menu goes on") {
    Open({{"good", "Leo|Leo Cooks|3|2"}, {"broken", "Mia|Mia Plays|0|7"}});
    UIMain& start = Find<UIMain>();
    start.OnButtonContinueClicked();
    ForgetErrors();
    CHECK(start.popup->GetObject().IsActive());
    // A failed load has to end the loading state and take away only the way to this save. The load
    // page must still open afterwards.
    CHECK_FALSE(start.isLoadingSomething);
    CHECK_FALSE(start.buttonContinue->interactable);
    // Closes the first alert. If it stayed open, the check after the second failure would pass
    // even if that failure told nothing.
    start.popup->OnOkButton();

    start.OnButtonLoadClicked();
    RunFor(1);
    REQUIRE(Shown() == Page::LOAD);
    const auto& cards = Find<UIMainLoad>().slotList;
    cards[0]->OnButtonLoadClicked();
    ForgetErrors();
    CHECK(start.popup->GetObject().IsActive());
    // The card that failed can no longer be loaded, but can still be deleted. Both files hold the
    // same unreadable text, so the other card staying usable shows that one failure isn't spread
    // to the whole list.
    CHECK_FALSE(cards[0]->buttonLoad->IsUsable());
    CHECK(cards[0]->buttonDelete->IsUsable());
    CHECK(cards[1]->buttonLoad->interactable);
}

TEST_CASE_FIXTURE(Menu, "a game that opened, but couldn't be played, is told once in the menu") {
    for (const bool isTold : {true, false}) {
        // The flag is static, so it outlives World::Clear and is set for each round. It must be
        // set before Open, because the alert is expected as soon as the menu has started.
        GameSaver::wasUnplayable = isTold;
        Open({{"Mia_Plays", "Mia|Mia Plays|0|7"}});
        CHECK(Find<UIMain>().popup->GetObject().IsActive() == isTold);
        World::Get().Clear();
    }
}

TEST_CASE_FIXTURE(Menu, "a card says whose game it is") {
    struct Case {
        const char *slot, *metadata, *alias, *channel, *level;
    };
    // Metadata wins over the file name. Without it, "Leo_Hot Pan" is split at the underscore into
    // alias and channel, and "old", which has none, is all alias with "?" as channel. The prefix
    // "_auto_" marks an autosave, and level 0 counts as unknown.
    const Case cases[] = {
        {"Mia_Plays", "Mia|Mia Plays|0|12", "Mia", "Mia Plays", "Level 12"},
        {"_auto_Mia_Plays", "Mia|Mia Plays|0|0", "Mia (autosave)", "Mia Plays", "Level ?"},
        {"Leo_Hot Pan", "", "Leo", "Hot Pan", "Level ?"},
        {"old", "", "old", "?", "Level ?"},
    };
    for (const Case& one : cases) {
        CAPTURE(one.slot);
        Open({{one.slot, one.metadata}});
        // The cards are filled while the menu starts, so their texts can be read without going to
        // the load page.
        const UIMainPanelSlot& card = *Find<UIMainLoad>().slotList.at(0);
        CHECK(card.txtNombre->text.Get() == one.alias);
        CHECK(card.txtNombreCanal->text.Get() == one.channel);
        CHECK(card.txtNivel->text.Get() == one.level);
        World::Get().Clear();
        Files::Remove(SaveGameDataManagerPC::getSavegamesPath());
    }
}

TEST_CASE_FIXTURE(Menu, "a save is deleted by key if it is under the pointer, or has the ring of the keys") {
    Open({{"Mia_Plays", "Mia|Mia Plays|0|7"}, {"Leo_Cooks", "Leo|Leo Cooks|3|2"}});
    Find<UIMain>().OnButtonLoadClicked();
    RunScreenFrames(90);
    const auto& cards = Find<UIMainLoad>().slotList;
    // With the ring hidden, the pointer alone picks the card, here the second one.
    Focus::ShowRing(false);
    Input::FeedPointer(cards[1]->buttonLoad->GetScreenRect().Centre());
    RunScreenFrames(30);
    // Presses the key and tells whether the question names the given card. The aliases Mia and Leo
    // differ, so a question about the wrong card is noticed. It ends with cancel, so both cards
    // are still there for the next call.
    const auto asksAbout = [&](const UIMainPanelSlot& card) {
        InputEventManager::OnAlt1.Raise();
        RunScreenFrames(30);
        UIMenuConfirmation& question = *Find<UIMainController>().uiMenuConfirmation;
        const bool isMeant = question.popup->text->find(card.txtNombre->text.Get()) != std::string::npos;
        RunScreenFrames(60);  // the question ignores the first moment
        question.OnButtonCancel();
        return isMeant;
    };
    CHECK(asksAbout(*cards[1]));
    // The pointer still rests on the second card, so this shows that a visible ring goes before
    // it.
    Focus::Set(cards[0]->buttonLoad.Get());
    Focus::ShowRing(true);
    CHECK(asksAbout(*cards[0]));
}

TEST_CASE_FIXTURE(Menu, "while a question is open, the page behind it stays") {
    Open();
    UIMain& start = Find<UIMain>();
    start.OnButtonQuitClicked();
    // The click comes while the question about quitting is open, and must do nothing, even after a
    // second.
    start.OnButtonOptionsClicked();
    RunFor(1);
    CHECK(Shown() == Page::MAIN);
}

TEST_CASE_FIXTURE(Menu, "pages change one at a time, however fast one clicks") {
    Open({{"Mia", "Mia|Mia Plays|0|7"}});
    Find<UIMain>().OnButtonOptionsClicked();
    // Both clicks fall before the next frame. The first one wins and the second is dropped, not
    // queued, which is why the load page is still inactive after a second.
    Find<UIMain>().OnButtonLoadClicked();
    RunFor(1);
    CHECK(Shown() == Page::OPTIONS_GAME);
    CHECK(Find<UIMainGameOptions>().GetObject().IsActive());
    CHECK_FALSE(Find<UIMainLoad>().GetObject().IsActive());
}

TEST_CASE_FIXTURE(Menu, "a window keeps the size that the player gave it, until they choose another") {
    Open();
    const ivec2 before = Screen::Size(), stretched(1600, 800);
    // The second round picks entry 0 again although it was the last one chosen. It would fail if
    // an unchanged choice were ignored, since the window has been stretched meanwhile.
    for (int round = 0; round < 2; ++round) {  // the same resolution can be chosen again
        Find<UIMain>().OnButtonOptionsClicked();
        RunFor(1);
        Find<UIMainOptionsPanel_PC>().OnResolutionChange(0);
        RunFor(1);
        CHECK(Screen::Size() == Screen::Resolutions(Screen::Size()).front());
        Screen::SetSize(stretched);
        // Loading the menu again must not bring back the resolution chosen before.
        World::Get().LoadScene("main");
        RunFor(1);
        CHECK(Screen::Size() == stretched);
    }
    // The window size is shared by the whole program, so it is put back for the tests that follow.
    Screen::SetSize(before);
}

TEST_CASE_FIXTURE(Menu, "what one sets in the options is heard at once and kept") {
    Open();
    Find<UIMain>().OnButtonOptionsClicked();
    RunFor(1);
    UIMainOptionsPanel_General& panel = Find<UIMainOptionsPanel_General>();
    panel.sliderMusic->value = .25f;
    // The slider's value and its event are set by hand, as no pointer drags it. The volume has to
    // follow without a frame in between. .25 and 80 are exact as floats, so == is fine.
    panel.sliderMusic->moved.Raise(.25f);
    CHECK(SoundManager::getMusicVolume() == .25f);
    panel.sliderCursor->value = 80;
    panel.sliderCursor->moved.Raise(80);
    CHECK(GameSettings::playerprefs_pending_changes);
    // Changes stay pending while the page is open. Leaving it, even by cancel, stores them and
    // clears the flag.
    Find<UIMainGameOptions>().OnCancel();
    RunFor(1);
    CHECK(Shown() == Page::MAIN);
    CHECK_FALSE(GameSettings::playerprefs_pending_changes);
    CHECK(PlayerPrefsCustom::GetFloat("CURSOR_VEL") == 80);
    SoundManager::setMusicVolume(1);
}

TEST_SUITE_END();

TEST_CASE_FIXTURE(Menu, "who hurries through the steps of a new game still has a channel") {
    // The type is static and may hold a choice from an earlier test, so it is reset. Otherwise the
    // check for Gaming could pass by chance.
    Engine::InitialChannelType = ChannelType::Undefined;
    World::Get().KeepAcrossScenes(World::Get().Instantiate("Prefabs/Services"));
    World::Get().LoadScene("characterCreation");
    RunFor(1);
    UICCMain& steps = *World::Get().FindComponent<UICCMain>();
    while (steps.state != UICCMain::STATE::NAME) steps.OnButtonNext();  // all in one frame
    CHECK(Engine::InitialChannelType == ChannelType::Gaming);
    CHECK(steps.cc->selectedPerks != VidstarDAO::Perks::Undefined);
}

TEST_CASE_FIXTURE(Menu,
                  "a new star who was turned round faces the player when asked whether the face is ready") {
    World::Get().KeepAcrossScenes(World::Get().Instantiate("Prefabs/Services"));
    World::Get().LoadScene("characterCreation");
    RunFor(1);
    UICCMain& steps = *World::Get().FindComponent<UICCMain>();
    // Turns the star away before the steps are hurried through, so that there is something to undo
    // at the end.
    steps.cc->OnCameraRotate(2, 0);
    while (steps.state != UICCMain::STATE::NAME) steps.OnButtonNext();
    // Turns the forward axis and takes its z, the cosine of the angle to the player: 1 is face to
    // face, -1 is the back. Below -.9 is more than 154 degrees away, above .99 is within about 8
    // degrees.
    const auto looksAhead = [&] { return (steps.cc->GetObject().GetTurn() * vec3(0, 0, 1)).z; };
    CHECK(looksAhead() < -.9f);
    // This step past the name asks the question. The star gets a second to turn, so the test
    // doesn't demand a jump.
    steps.OnButtonNext();
    RunFor(1);
    CHECK(looksAhead() > .99f);
}
