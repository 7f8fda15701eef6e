// A video's screens over the real house: what they do to the video, and every way out of them.
#include <doctest/doctest.h>

#include <map>
#include <set>

#include "characters/camera/CameraControllers.h"
#include "characters/content/video/VideoOrder.h"
#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Moda_adeq_makeup.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "data/tables/Vidstar.h"
#include "platform/input/Devices.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/resources/Resources.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/World.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/channel/Strikes.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/vidstar/NeedKinds.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/channel/VideoFacts.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/menus/MenuPill.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/hud/videos/UIGameBoxVideo.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/info/home/UIInfoPC.h"
#include "ui/input/GameCursor.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/missions/UIAssignEncargo.h"
#include "ui/popups/UIGenericPopupInfo.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/Typing.h"
#include "ui/video/VideoScreens.h"
#include "ui/video/cards/CardAct.h"
#include "ui/video/cards/UICardBox.h"
#include "ui/video/comments/AnsweredComments.h"
#include "ui/video/comments/CommentLessons.h"
#include "ui/video/comments/UICommentBox.h"
#include "ui/video/comments/UIVideoDetailsScreen.h"
#include "ui/video/editor/ClipMaker.h"
#include "ui/video/editor/ClipOrder.h"
#include "ui/video/editor/DragHandler.h"
#include "ui/video/editor/UIVideoEditor.h"
#include "ui/video/editor/UIVideoEditorEffectsItem.h"
#include "ui/video/editor/VideoEditManager.h"
#include "ui/video/recording/UIVideoCardsGame.h"
#include "ui/video/recording/UIVideoMiniGame.h"
#include "ui/video/results/UIVideoResult.h"
#include "ui/video/setup/DropDownImproved.h"
#include "ui/video/setup/UIVideoCreativity.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;
using State = VideoMaker::EState;

namespace {

// Takes a gameplay video, made at the computer, from screen to screen.
struct Studio {
    explicit Studio(int level = 1) : house(ChannelType::Gaming, 5, {Join("level=", level)}) {
        DAO::Gaming_game* game = nullptr;
        for (DAO::Gaming_game* one : GamingGameLibraryDAO::GetNotOwnedGames())
            if (!game && one->Id_platform == int(GamingPlatformDAO::GamingPlatform::PC)) game = one;
        REQUIRE(game);
        GamingGamesOwnedDAO::AddPurchasedGame(game->Id, PuchaseState::Purchased);
        video = std::make_shared<VideoMakerGaming>(VideoType::Gameplay, ChannelDAO::getChannel()->Id,
                                                   house.engine().vidstar->GetID(), game);
        VideoOrder::Begin(house.player(), video);
    }

    template <class Screen>
    Screen& Await(EPopup kind) {
        REQUIRE(house.LiveUntil([&] { return IsOpen(kind); }, 60));
        house.LiveSeconds(.5f);
        return dynamic_cast<Screen&>(*UIController::instance->GetScreen(kind));
    }
    static bool IsOpen(EPopup kind) { return UIController::instance->IsScreenActive(kind); }
    static bool IsAsked() { return UIController::instance->globalAlertPopup->popup->IsActive(); }
    void Agree() {
        REQUIRE(IsAsked());
        house.LiveSeconds(1.1f);  // a red answer waits for a second
        UIController::instance->globalAlertPopup->GetObject().FindComponents<Button>(false).back()->Click();
    }

    UIVideoCreativity& SetUp() { return Await<UIVideoCreativity>(EPopup::Creativity); }
    void Start() {
        UIVideoCreativity& screen = SetUp();
        for (const auto& list : {screen.dropResolution, screen.dropMicFilter, screen.dropMicRecording})
            list->Choose(1);
        screen.ButtonNext(false);
        screen.StartVideoButton(false);
    }
    UIVideoCardsGame& Turn() {
        auto& game = Await<UIVideoCardsGame>(EPopup::VideoCardsGame);
        REQUIRE(house.LiveUntil([&] { return game.time_left > 0 || IsAsked(); }, 15));
        return game;
    }
    UIVideoEditor& Editor() {
        Start();
        video->data->Energy_points = 100;
        while (int(video->clips.size()) < video->GetMaxClips()) {
            Turn().activeCards.front()->Click();
            house.LiveSeconds(1);
        }
        return Await<UIVideoEditor>(EPopup::CreateVideo);
    }
    UIVideoResult& Result(UIVideoEditor& editor) {
        editor.clipsContainer->FindComponent<ClipMaker>()->Click();
        editor.OnPublishButton();
        Agree();
        auto& result = Await<UIVideoResult>(EPopup::VideoResult);
        REQUIRE(house.LiveUntil([&] { return result.goButtonPublish->IsActive(); }, 10));
        return result;
    }

    bool IsInProgress() const { return std::ranges::count(house.engine().videoMaker, video) > 0; }
    void CheckLifeGoesOn() {
        CHECK(house.LiveUntil([&] { return house.player().currentStateEnum == EPlayerStates::PS_Idle; }, 15));
        CHECK_FALSE(UIController::instance->IsThereScreenVisible());
        CHECK_FALSE(house.engine().game_paused);
        CHECK(Camera::Main() == Game::instance->cameras->mainCamera.Get());
    }
    void GoOn() {
        REQUIRE_FALSE(house.player().actionQueue.empty());
        house.player().ResumAction(house.player().actionQueue.front()->id);
    }

    LivingHouse house;
    std::shared_ptr<VideoMakerGaming> video;
};

int StepCloser(std::int64_t company) {
    return CompanyDAO::GetCompanyActionEffect(CompanyDAO::CompanyAction::RecordVideo, company);
}

}  // namespace

TEST_SUITE_BEGIN("making videos");

TEST_CASE("the set-up opens once, after one flight of 2 s, even if another screen was open during it") {
    Studio studio;
    UIController& screens = *UIController::instance;
    const PlayerStateManager& star = studio.house.player();
    REQUIRE(studio.house.LiveUntil([&] { return star.vidstar->action() == VidstarAction::Thinking; }, 60));
    screens.ShowScreen(EPopup::InfoPC, {}, std::any(0));
    REQUIRE(studio.house.LiveUntil([] { return Studio::IsOpen(EPopup::InfoPC); }, 1));
    studio.house.LiveSeconds(.8f);
    screens.GetScreen(EPopup::InfoPC)->Out({});
    REQUIRE(studio.house.LiveUntil([] { return Studio::IsOpen(EPopup::Creativity); }, 1.5f));
    CHECK_FALSE(studio.house.LiveUntil([] { return !Studio::IsOpen(EPopup::Creativity); }, 3));
}

TEST_CASE("a question that is open when the set-up comes can still be answered by keys") {
    Studio studio;
    REQUIRE(studio.house.LiveUntil([] { return Game::instance->cameras->IsMovingCamera(); }, 60));
    int answers = 0;
    UIController::instance->ShowConfirmPopup("Goat?", "Yes", "No", [&](bool) { ++answers; });
    REQUIRE(studio.house.LiveUntil([] { return Studio::IsOpen(EPopup::Creativity); }, 5));
    studio.house.LiveSeconds(1);
    Input::FeedKey(Key::Escape, true);
    studio.house.Frame();
    Input::FeedKey(Key::Escape, false);
    studio.house.Frame();
    CHECK(answers == 1);
    CHECK(Studio::IsOpen(EPopup::Creativity));
}

TEST_CASE("a video that is paused while the camera flies to the desk doesn't open its set-up") {
    Studio studio;
    REQUIRE(studio.house.LiveUntil([] { return Game::instance->cameras->IsMovingCamera(); }, 60));
    studio.house.LiveSeconds(.5f);
    studio.house.player().PauseCurrentAction();
    CHECK_FALSE(studio.house.LiveUntil([] { return Studio::IsOpen(EPopup::Creativity); }, 4));
    studio.CheckLifeGoesOn();
    studio.GoOn();
    studio.SetUp();
}

TEST_CASE("what was asked about a strike or a request gives way to the set-up, and doesn't keep its keys") {
    Studio studio(12);
    UIController& screens = *UIController::instance;
    DAO::Video& old = *DAO::DAOExcel::Video->New();
    old.Strike = 1;
    old.Save();
    REQUIRE(studio.house.LiveUntil([] { return Game::instance->cameras->IsMovingCamera(); }, 60));
    SceneObject* asks = nullptr;
    SUBCASE("a strike") {
        screens.popup_resolve->Fill(old.Id, 0, {});
        asks = &screens.popup_resolve->GetObject();
    }
    SUBCASE("a request") {
        asks = &screens.assignEncargo->GetObject();
        asks->SetActive(true);
    }
    CHECK(asks->IsActive());
    studio.SetUp();
    CHECK_FALSE(asks->IsActive());
    CHECK(GamepadGUIController::HasTheSay(screens.activePopup->GetObject()));
}

TEST_CASE("the set-up needs every choice and a name") {
    Studio studio;
    UIVideoCreativity& screen = studio.SetUp();
    for (const auto& list : {screen.dropResolution, screen.dropMicFilter, screen.dropMicRecording}) {
        if (list->dataExtra.size() > 2) {
            CHECK_FALSE(screen.buttonNext->interactable);
            list->Choose(1);
            screen.checkSelects();
        }
        CHECK(list->chosen == 1);  // even if there is only one choice
    }
    CHECK(screen.buttonNext->interactable);

    screen.ButtonNext(false);
    CHECK(screen.inputNameVideo->text->ends_with("Gameplay #1"));
    screen.inputNameVideo->text = "  ";
    screen.StartVideoButton(false);
    CHECK(studio.video->status == State::Thinking);
    studio.Agree();
    screen.OnButtonClose();  // closes only the question for the name
    CHECK(Studio::IsOpen(EPopup::Creativity));
}

TEST_CASE("while the guide explains how one records, the seconds for a card stand still") {
    Studio studio;
    studio.Start();
    UIVideoCardsGame& game = studio.Turn();
    studio.house.LiveSeconds(1);
    const float left = game.time_left;
    game.GetObject().Need("Explain").NeedComponent<Button>().Click();
    studio.house.LiveSeconds(30);
    CHECK(game.time_left == left);
    UIController::instance->popInfo->OnButtonClose();
    studio.house.LiveSeconds(1);
    CHECK(game.time_left < left);
}

TEST_CASE("the clock is full again while the cards of the next clip are dealt") {
    Studio studio;
    studio.Start();
    UIVideoCardsGame& game = studio.Turn();
    studio.house.LiveSeconds(3);
    game.activeCards.front()->Click();
    REQUIRE(studio.house.LiveUntil([&] { return game.activeCards.size() == 1; }, 15));
    CHECK(game.timeText->text.Get() == "00:20");
}

TEST_CASE("the button that starts a tired star's video says how much spark it gets") {
    Studio studio(12);
    VidstarController& star = *studio.house.engine().vidstar;
    UIVideoCreativity& screen = studio.SetUp();
    const auto textFor = [&](float percent) {
        for (const Need need : {Need::ENERGY, Need::FOOD}) star.data->*NeedKind::Of(need).percent = percent;
        screen.ButtonNext(false);
        return screen.buttonStart->text.Get();
    };
    const std::string usual = textFor(100), tired = textFor(20);
    CHECK(usual.find_first_of("0123456789") == usual.npos);
    studio.Start();
    CHECK(tired.find(Join(studio.video->data->Energy_points)) != tired.npos);
}

TEST_CASE("every way out of the set-up leaves the game running, and who comes back finds the choices") {
    Studio studio;
    UIVideoCreativity& screen = studio.SetUp();
    SUBCASE("giving up") {
        screen.OnButtonClose();
        studio.CheckLifeGoesOn();
        CHECK_FALSE(studio.IsInProgress());
    }
    SUBCASE("later") {
        screen.dropResolution->Choose(2);
        screen.ButtonChange();
        studio.CheckLifeGoesOn();
        studio.GoOn();
        CHECK(studio.SetUp().dropResolution->chosen == 2);
    }
    SUBCASE("to the computer's parts and back") {
        screen.dropResolution->Choose(2);
        screen.UpdatePCButton();
        studio.Await<UIGenericScreen>(EPopup::InfoPC).OnCancel();
        CHECK(studio.SetUp().dropResolution->chosen == 2);
        studio.Start();
        studio.Turn();
    }
}

TEST_CASE("the set-up opens again if another screen took its place") {
    Studio studio;
    SUBCASE("one that was asked for in the same moment") {
        REQUIRE(studio.house.LiveUntil([] { return Studio::IsOpen(EPopup::Creativity); }, 60));
        UIController::instance->ShowProfile(nullptr, false);
        studio.Await<UIGenericScreen>(EPopup::Stats).Out({});
    }
    SUBCASE("the computer's page, which closes when a repair is ordered") {
        UIVideoCreativity& screen = studio.SetUp();
        TComputer& computer = *FindThing<TComputer>();
        computer.SetRemainingLifetime(computer.GetLifeTimeRepair() - 1);
        studio.house.engine().SetMoney(100);
        screen.UpdatePCButton();
        studio.Await<UIInfoPC>(EPopup::InfoPC).repairButton->Click();
        CHECK_FALSE(UIController::instance->IsThereScreenVisible());
    }
    studio.Start();
    CHECK(studio.video->status == State::Recording);
    studio.Turn();
}

TEST_CASE("a card costs spark and becomes a clip; a turn that runs out becomes a bad one") {
    Studio studio;
    studio.Start();
    UIVideoCardsGame& game = studio.Turn();
    REQUIRE(game.activeCards.size() == 4);
    const Ref<UICardBox> box = *std::ranges::min_element(
        game.activeCards, {}, [](const auto& one) { return one->card->Energy_cost; });
    const DAO::Action_card* const card = box->card;
    box->Click();
    for (const Ref<UICardBox>& other : game.activeCards) other->Click();  // only the first card counts
    studio.house.LiveSeconds(1);
    studio.Turn();
    REQUIRE(studio.video->clips.size() == 1);
    CHECK(studio.video->clips[0]->card == card);
    for (const Ref<UICardBox>& next : game.activeCards)
        CHECK(next->interactable ==
              (card->Energy_cost + next->card->Energy_cost <= studio.video->data->Energy_points));

    const UIVideoEditor& editor = studio.Await<UIVideoEditor>(EPopup::CreateVideo);
    REQUIRE(studio.video->clips.size() == 2);
    CHECK(studio.video->clips[1]->badClip);
    for (ClipMaker* clip : editor.clipsContainer->FindComponents<ClipMaker>()) clip->Click();
    CHECK(editor.shelfHint->text.Get() == LocaleManager::getLiteral("editor_silence"));
}

TEST_CASE("clips that join best have no better order") {
    LivingHouse house(ChannelType::Gaming);
    std::vector<std::shared_ptr<ClipData>> clips;
    for (const DAO::Action_card* card :
         CardsDAO::getOwnedCardsSelection(CardsDAO::CardSection::MidVideo, ChannelType::Gaming))
        clips.push_back(
            std::make_shared<ClipData>(card, nullptr, 0, ClipData::Modifier{}, ClipData::Modifier{}));
    clips.resize(4);
    const auto joins = [&] {
        int points = clips.front()->getStartingClipPoints() + clips.back()->getEndingClipPoints();
        for (std::size_t i = 1; i < clips.size(); ++i)
            points += clips[i - 1]->getCombinationPoints(*clips[i]);
        return points;
    };
    std::ranges::sort(clips);
    std::map<int, std::set<bool>> answers;
    do answers[joins()].insert(HasBetterOrder(clips));
    while (std::ranges::next_permutation(clips).found);
    REQUIRE(answers.size() > 1);
    CHECK(answers.rbegin()->second == std::set{false});
    CHECK(answers.begin()->second == std::set{true});
}

TEST_CASE("who leaves while recording finds the same hand again, also a new one") {
    Studio studio;
    studio.Start();
    const auto hand = [&] {
        std::vector<std::int64_t> cards;
        for (const Ref<UICardBox>& box : studio.Turn().activeCards) cards.push_back(box->card->Id);
        return cards;
    };
    const auto leaveAndReturn = [&] { studio.house.GoOnFrom(studio.house.Save()); };
    const std::vector<std::int64_t> first = hand();
    leaveAndReturn();
    CHECK(hand() == first);
    studio.Turn().newhandButton->Click();
    const std::vector<std::int64_t> second = hand();
    CHECK(second != first);
    leaveAndReturn();
    CHECK(hand() == second);
}

TEST_CASE("new cards that were asked for in a deleted video are there for the next one") {
    Studio studio;
    studio.Start();
    studio.Turn().newhandButton->Click();
    VideoOrder::DropVideo(studio.house.player());
    studio.house.GoOnFrom(studio.house.Save());
    studio.video = std::make_shared<VideoMakerGaming>(VideoType::Gameplay, ChannelDAO::getChannel()->Id,
                                                      studio.house.engine().vidstar->GetID(),
                                                      GamingGameLibraryDAO::GetOwnedGames(0, 1).at(0));
    VideoOrder::Begin(studio.house.player(), studio.video);
    studio.Start();
    CHECK(studio.Turn().newhandButton->interactable);
}

TEST_CASE("who comes back to a recording is waited for") {
    Studio studio;
    studio.Start();
    studio.Turn();
    studio.house.GoOnFrom(studio.house.Save());
    const UIVideoCardsGame& game = studio.Turn();
    const std::shared_ptr<VideoMaker> video = game.videoMaker;
    const float day = studio.house.engine().current_day;
    studio.house.LiveSeconds(25);
    CHECK(video->clips.empty());
    CHECK(studio.house.engine().current_day == day);
    Input::FeedScroll({0, 1});  // any input shows that the player is back
    studio.house.LiveSeconds(22);
    CHECK(video->clips.size() == 1);
}

TEST_CASE("no day passes while the player leaves a recording for another window") {
    Studio studio;
    studio.Start();
    const std::shared_ptr<VideoMaker> video = studio.Turn().videoMaker;
    Devices::ChangeFocus(false);
    const float day = studio.house.engine().current_day;
    studio.house.LiveSeconds(60);
    Devices::ChangeFocus(true);
    CHECK(studio.house.engine().current_day == day);
    CHECK(video->clips.empty());
    studio.house.LiveSeconds(22);
    CHECK(studio.house.engine().current_day > day);
    CHECK(video->clips.size() == 1);
}

TEST_CASE("a new hand has other cards") {
    Studio studio;
    studio.Start();
    std::set<const DAO::Action_card*> hands[2];
    for (auto& hand : hands) {
        UIVideoCardsGame& game = studio.Turn();
        for (const Ref<UICardBox>& box : game.activeCards) hand.insert(box->card);
        game.newhandButton->Click();
    }
    CHECK(hands[0] != hands[1]);
}

TEST_CASE("who can pay for no card is told so at once, and makes no video") {
    Studio studio;
    studio.Start();
    studio.video->data->Energy_points = 1;
    REQUIRE(studio.house.LiveUntil([] { return Studio::IsOpen(EPopup::VideoCardsGame); }, 60));
    const auto& game =
        dynamic_cast<UIVideoCardsGame&>(*UIController::instance->GetScreen(EPopup::VideoCardsGame));
    CHECK(std::stoi(game.energyText->text) > 3);  // the number starts at the full energy and falls
    studio.Turn();
    CHECK(game.energyText->text.Get() == "1");
    CHECK(Studio::IsAsked());
    studio.house.LiveSeconds(25);  // the turn doesn't end behind the message
    CHECK(studio.video->clips.empty());
    studio.Agree();
    studio.CheckLifeGoesOn();
    CHECK_FALSE(studio.IsInProgress());
}

TEST_CASE("what happens in the house while a video is recorded ends the recording cleanly") {
    Studio studio;
    studio.Start();
    studio.Turn().activeCards.front()->Click();
    studio.house.LiveSeconds(1);
    SUBCASE("the video is cancelled") {
        VideoOrder::DropVideo(studio.house.player());
        studio.CheckLifeGoesOn();
        CHECK_FALSE(studio.IsInProgress());
    }
    SUBCASE("its order is paused: the recording goes on later") {
        studio.house.player().PauseCurrentAction(-1);
        studio.CheckLifeGoesOn();
        studio.GoOn();
        studio.Turn();
        CHECK(studio.video->clips.size() == 1);
    }
    SUBCASE("the game is saved and loaded") {
        studio.house.GoOnFrom(studio.house.Save());
        studio.Turn();  // the recording goes on without a click
    }
}

TEST_CASE("a round before the recording takes as long as one likes, and ends with whatever happens") {
    Studio studio;
    UIVideoCreativity& screen = studio.SetUp();
    for (const auto& list : {screen.dropResolution, screen.dropMicFilter, screen.dropMicRecording})
        list->Choose(1);
    screen.ButtonNext(false);
    screen.StartVideoButton(true);
    auto& arcade = studio.Await<UIVideoMiniGame>(EPopup::MiniGames);
    studio.house.engine().SetSpeedFactor(3);
    const float day = studio.house.engine().current_day;
    studio.house.LiveSeconds(60);
    CHECK(studio.house.engine().current_day == day);  // no popup may open here and stop the clock
    arcade.ButtonStartGame();
    CHECK(studio.house.engine().speed_factor == 1);
    studio.house.LiveSeconds(90);
    REQUIRE(Studio::IsOpen(EPopup::MiniGames));
    SUBCASE("the recording follows") {
        arcade.OnGameEnded(0);
        arcade.quitButton->Click();  // meant for the game, which has just ended
        studio.house.LiveSeconds(1.5f);
        REQUIRE(Studio::IsOpen(EPopup::MiniGames));
        arcade.quitButton->Click();
        studio.Turn();
    }
    SUBCASE("the video is cancelled") {
        VideoOrder::DropVideo(studio.house.player());
        studio.CheckLifeGoesOn();
        CHECK_FALSE(studio.IsInProgress());
    }
    SUBCASE("its order is paused: the set-up comes again") {
        studio.house.player().PauseCurrentAction(-1);
        studio.CheckLifeGoesOn();
        studio.GoOn();
        studio.SetUp();
    }
}

TEST_CASE("the editor holds seven clips, and effects as far as the render points go") {
    Studio studio(14);
    UIVideoEditor& screen = studio.Editor();
    VideoEditManager& strip = *screen.editor;
    CHECK_FALSE(screen.publishButton->interactable);
    const std::vector<ClipMaker*> clips = screen.clipsContainer->FindComponents<ClipMaker>();
    REQUIRE(clips.size() == 9);
    for (ClipMaker* clip : clips) clip->Click();
    CHECK(strip.GetClipCount() == 7);
    CHECK(studio.video->data->Num_clips == 7);
    clips[2]->Click();
    clips[8]->Click();
    CHECK(strip.GetClips().back() == clips[8]);
    Focus::Set(clips[8]);
    Focus::ShowRing(true);
    clips[8]->Click();  // with keys, a click picks the clip up
    CHECK(screen.padButtons_editor->IsActive());
    for (const auto& [wait, place] : {std::pair(0.f, 5), std::pair(.05f, 5), std::pair(.2f, 4)}) {
        studio.house.LiveSeconds(wait);
        clips[8]->OnMove(Direction::Left);
        CHECK(clips[8]->GetObject().GetIndex() == place);
    }
    clips[8]->OnCancelClick();  // the clip goes back to its place
    CHECK(strip.GetClips().back() == clips[8]);
    Focus::ShowRing(false);

    const std::vector<UIVideoEditorEffectsItem*> effects =
        screen.effectsContainer->FindComponents<UIVideoEditorEffectsItem>();
    for (const auto& [points, placed] :
         {std::pair(100, 5), std::pair(2, 2), std::pair(0, 0), std::pair(-3, 0)}) {
        CAPTURE(points);
        studio.video->data->Render_points = points;
        strip.recalculatePoints();
        for (auto* effect : effects) effect->Click();
        CHECK(strip.EffectSlotsCount == placed);
        studio.house.LiveSeconds(1);
        CHECK(std::isfinite(strip.render_points_bar->value.Get()));
        for (auto* effect : effects)
            if (effect->IsOnStrip()) effect->Click();
    }

    // Returns the shape of the pointer while a clip is dragged away from the strip.
    const auto shapeWhileDragging = [&](const ClipMaker& clip) {
        DragHandler& drag = clip.GetObject().NeedComponent<DragHandler>();
        PointerEvent press;
        drag.OnBeginDrag(press);
        studio.house.Frame();
        const auto shape = GameCursor::instance().getCurrentCursor();
        drag.EndDrag();
        return shape;
    };
    CHECK(shapeWhileDragging(*clips[8]) == GameCursor::CursorType::BIN);
    CHECK(clips[8]->GetObject().GetIndex() == 0);  // in front of the clips that were on the shelf already
    clips[8]->Click();                             // puts the clip back on the strip
    CHECK(shapeWhileDragging(*clips[2]) == GameCursor::CursorType::DRAG);
    studio.house.LiveSeconds(1);  // until the clip is back in its place
    Input::FeedPointer(clips[2]->GetObject().NeedComponent<Widget>().GetScreenRect().Centre());
    Input::BeginFrame();
    Pointer::Update();
    studio.house.Frame();
    CHECK(GameCursor::instance().getCurrentCursor() == GameCursor::CursorType::GRAB);
    Pointer::Reset();

    const auto cut = [](const UIVideoEditor& editor) {
        std::vector<std::shared_ptr<ClipData>> clips;
        for (const Ref<ClipMaker>& clip : editor.editor->GetClips()) clips.push_back(clip->data);
        return clips;
    };
    const auto before = cut(screen);
    screen.OnButtonClose();
    studio.CheckLifeGoesOn();
    // The clips of a concert have no pictures of their own.
    for (const auto& clip : studio.video->clips) clip->texture = nullptr;
    studio.GoOn();
    UIVideoEditor& again = studio.Await<UIVideoEditor>(EPopup::CreateVideo);
    CHECK(cut(again) == before);
    CHECK(again.clipsContainer->GetChildren().size() == 2);
    CHECK(again.video_preview->picture.Get());
}

TEST_CASE("the editor leaves with its video, also when something was read above it") {
    Studio studio;
    UIVideoEditor& editor = studio.Editor();
    UIController& screens = *UIController::instance;
    screens.ShowScreen(EPopup::MissionPopup);
    studio.Await<UIGenericScreen>(EPopup::MissionPopup).Out({});
    CHECK(screens.activePopup == &editor);
    studio.Result(editor);
    CHECK_FALSE(studio.IsOpen(EPopup::CreateVideo));
}

TEST_CASE("who leaves over a video's result finds it as people have judged it") {
    constexpr float judgement = 12.5f;  // a new judgement wouldn't give this value
    Studio studio;
    studio.Result(studio.Editor());
    studio.video->data->Trending_video_type = judgement;
    studio.video->Save();
    studio.house.GoOnFrom(studio.house.Save());
    studio.Await<UIVideoResult>(EPopup::VideoResult);
    const auto video = studio.house.engine().GetMyVidstarWorkingVideo();
    REQUIRE(video);
    CHECK(video->data->Trending_video_type == judgement);
}

TEST_CASE("a company comes closer by one step for a video that is published") {
    for (const auto& [before, publishes] :
         {std::pair(20, false), std::pair(20, true), std::pair(120, true)}) {
        CAPTURE(before);
        Studio studio;
        const std::int64_t id = studio.video->game->Id_company = CompanyDAO::Companies().front()->Id;
        const auto company = CompanyDAO::getUnlockedCompanyById(id);
        company->Unlocked = 1;
        company->Affinity = before;
        UIVideoResult& result = studio.Result(studio.Editor());
        (publishes ? result.goButtonPublish : result.goButtonCancel)->Click();
        CHECK(studio.IsInProgress());
        if (!publishes) studio.Agree();
        studio.CheckLifeGoesOn();
        CHECK(studio.IsInProgress() == publishes);
        CHECK(company->Affinity == before + (publishes ? StepCloser(id) : 0));
    }
}

TEST_CASE("a video that made itself brings its company closer once, when it is published") {
    LivingHouse house(ChannelType::Gaming);
    const std::int64_t id = Videos::NewestGame().Id_company = CompanyDAO::Companies().front()->Id;
    CompanyDAO::UnlockCompany(id);
    const auto company = CompanyDAO::getUnlockedCompanyById(id);
    company->Affinity = 20;
    const Engine::Video video = Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay));
    video->data->Automatic = 1;
    video->NextStep();
    CHECK(company->Affinity == 20);
    Videos::Sent(video);
    CHECK(company->Affinity == 20 + StepCloser(id));
}

// A house with a video that has just ended, with 50 views, and waits for its reward.
struct EndedVideo {
    EndedVideo() {
        house.LiveSeconds(1);
        before = ChannelDAO::getChannel()->Views;
        video->data->Views = 50;
        video->status = State::Ended;
    }
    std::int64_t ViewsPaid() const { return ChannelDAO::getChannel()->Views - before; }

    LivingHouse house{ChannelType::Gaming, 5, {"level=3", "games=1", "online=1"}};
    const Engine::Video video = house.engine().videoMaker.back();
    std::int64_t before = 0;
};

TEST_CASE("a video's box pays once, and not for a video that was deleted") {
    for (const bool isDeleted : {false, true}) {
        CAPTURE(isDeleted);
        EndedVideo ended;
        LivingHouse& house = ended.house;
        const Engine::Video& video = ended.video;
        house.LiveSeconds(1);
        if (isDeleted) {
            video->data->Strike = 1;
            REQUIRE(Strikes::Delete(*video->data));
            UIController::instance->uiGame->uiBoxVideos->CleanDirtyVideos();
        }
        house.LiveSeconds(16);
        CHECK(ended.ViewsPaid() == (isDeleted ? 0 : 50));
    }
}

TEST_CASE("a reward that is flying when the scene changes is paid once, in the next scene") {
    EndedVideo ended;
    LivingHouse& house = ended.house;
    const Engine::Video& video = ended.video;
    video->NextStep();
    REQUIRE(video->status == State::Reward);
    house.engine().LoadVideos();
    video->UpdateCurrentState(house.engine().current_day, 0);
    CHECK(video->status == State::Finish);
    house.LiveSeconds(5);  // the reward lands
    CHECK(ended.ViewsPaid() == 50);
}

TEST_CASE("a video that has ended isn't paid while the player may be settling its strike") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=3", "games=1", "online=1"});
    const Engine::Video video = house.engine().videoMaker.back();
    house.LiveSeconds(1);
    video->data->Strike = 1;
    video->status = State::Ended;
    house.LiveSeconds(1);
    World::Get().FindComponent<UIGameBoxVideo>()->OnClickButton();
    house.LiveSeconds(14);
    CHECK(video->status == State::Ended);
    const auto options = UISpawner::GetActiveMenu()->GetObject().FindComponents<MenuPill>(false);
    (*std::ranges::find_if(options, [](const auto* one) {
        return one->text.Get() == "Settle the strike";
    }))->Click();
    house.LiveSeconds(14);
    CHECK(UIController::instance->popup_resolve->IsActive());
    CHECK(video->status == State::Ended);
    UIController::instance->popup_resolve->Close();
    house.LiveSeconds(2);
    CHECK(video->status != State::Ended);
}

TEST_CASE("once its strike is settled, the box of a video that has ended says what the video earned") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"level=3", "subs=90000", "money=90000", "games=1", "online=1"});
    const Engine::Video video = house.engine().videoMaker.back();
    house.LiveSeconds(1);
    video->data->Views = 900000;
    video->data->Strike = ChannelDAO::num_strikes = 1;
    video->status = State::Ended;
    house.LiveSeconds(1);
    UIGameBoxVideo& box = *World::Get().FindComponent<UIGameBoxVideo>();
    CHECK(box.finishedMoney->text.Get() == "$0");
    SUBCASE("in the box") {
        box.OnButtonResolveStrike();
    }
    SUBCASE("on another page") {
        video->CalculateVideoMoney();
        UIController::instance->popup_resolve->Fill(video->data->Id, 0, {});
    }
    house.LiveSeconds(1);
    UIController::instance->popup_resolve->button_pay->Click();
    house.LiveSeconds(1);
    CHECK(box.finishedMoney->text.Get() != "$0");
}

TEST_CASE("a strike's page says how a network would come that could help") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=3", "games=1", "online=1", "strikes=1"});
    UIStrikeResolvePopup& popup = *UIController::instance->popup_resolve;
    popup.Fill(house.engine().videoMaker.back()->data->Id, 0, {});
    CHECK(popup.button_network->tooltip.Get() == LocaleManager::getLiteral("_networks_hasta_casa4"));
}

TEST_CASE("a video with a strike is deleted only after a yes") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=3", "games=1", "online=1"});
    DAO::Video& video = *house.engine().videoMaker.back()->data;
    video.Strike = 1;
    const std::int64_t id = video.Id;
    UIStrikeResolvePopup& popup = *UIController::instance->popup_resolve;
    popup.Fill(id, 0, {});
    house.LiveSeconds(1);
    UIMenuConfirmation& question = *UIController::instance->globalAlertPopup;
    for (const bool isSure : {false, true}) {
        popup.button_delete_video->Click();
        REQUIRE(question.isVisible());
        CHECK(DAO::DAOExcel::Video->getByid(id));
        house.LiveSeconds(2);
        isSure ? question.OnButtonAccept() : question.OnButtonCancel();
        house.LiveSeconds(1);
        CHECK(bool(DAO::DAOExcel::Video->getByid(id)) == !isSure);
        CHECK(popup.GetObject().IsActive() == !isSure);
        CHECK(house.engine().game_paused == !isSure);
    }
}

TEST_CASE("three open strikes keep a video from being published") {
    for (const int strikes : {2, 3}) {
        Studio studio;
        UIVideoEditor& editor = studio.Editor();
        for (int i = 0; i < strikes; ++i) {
            DAO::Video& old = *DAO::DAOExcel::Video->New();
            old.Id_channel = studio.video->data->Id_channel;
            old.Id_savegame = Engine::GetSavegame();
            old.Strike = 1;
            old.Save();
        }
        UIVideoResult& result = studio.Result(editor);
        result.publishvideo();
        CHECK((studio.video->status == State::Editing) == (strikes == 3));
        if (strikes < 3) continue;
        result.OnCancel();  // the video waits until a strike is settled
        studio.CheckLifeGoesOn();
        CHECK(studio.IsInProgress());
        studio.GoOn();
        studio.Await<UIVideoResult>(EPopup::VideoResult);
    }
}

TEST_CASE(
    "a face under a video shows who wrote that, and \"back\" leads to the comments, then to the channel") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "level=12", "games=1", "online=1"});
    DAO::Video& video = *house.engine().videoMaker.back()->data;
    VideoComments(&video).generateComments();
    video.Reply_comments = 1;
    const auto await = [&](EPopup screen) {
        CAPTURE(NameOf(screen));
        REQUIRE(house.LiveUntil([&] { return Ui::IsScreenActive(screen); }, 3));
        house.LiveSeconds(1);
    };
    Ui::ShowScreen(EPopup::Channel);
    await(EPopup::Channel);
    house.LiveSeconds(UIController::ScreenDiscardTime);
    Ui::ShowScreen(VideoToShow{&video, true});
    await(EPopup::VdeoDetail);
    const auto details = [] {
        return dynamic_cast<UIVideoDetailsScreen*>(UIController::instance->activePopup.Get());
    };
    details()->comentariosGO->FindComponent<UICommentBox>()->writer->Click();
    await(EPopup::Mobile);
    UIController::instance->activePopup->OnCancel();
    await(EPopup::VdeoDetail);
    CHECK(details()->box2->IsActive());
    details()->OnCancel();
    await(EPopup::Channel);
}

TEST_CASE(
    "the trend of a restaurant night is shown as it was saved, that of a recipe without its multiplier") {
    LivingHouse house(ChannelType::Cocina);
    const std::int64_t percent = DAO::DAOExcel::Game_balance->videomaker_trending_recipe_mult->Value;
    for (const auto& [type, saved] : {std::pair(VideoType::Restaurant, std::int64_t(60)),
                                      std::pair(VideoType::Receta, 60 * percent / 100)}) {
        DAO::Video video;
        video.Video_type = int(type);
        video.Starting_trending_1 = saved;
        CHECK(TrendsOf(video).front().value == 60);
    }
}

TEST_CASE("answering teaches one hint, and counts once") {
    Studio studio;
    DAO::Video& video = *studio.video->data;
    using Kind = VideoComments::CommentExtraInfoType;
    CommentLessons lessons(video);
    for (const auto& [kind, isStored] : {std::pair(Kind::VideoTypeAdecuationGameplayNum, true),
                                         std::pair(Kind::VideoTypeAdecuationReviewNum, false)}) {
        DAO::Video_comment comment;
        comment.Extra_info = NameOf(kind);
        comment.Karma = -1;
        const CommentLessons::Hint hint = lessons.Anotar(comment);
        REQUIRE(hint);
        CHECK_FALSE(hint->isGood);
        CHECK(ChannelDAO::existsHint(int(kind), -1, int(CommentHintType::Video)) == isStored);
    }

    FinishAnswering(video);
    CHECK(ChannelDAO::getChannel()->Bufmodificator != 0);
    ChannelDAO::getChannel()->Bufmodificator = 0;
    FinishAnswering(video);
    CHECK(ChannelDAO::getChannel()->Bufmodificator == 0);
}

TEST_CASE("only a make-up that suits the outfit teaches for which style it is") {
    LivingHouse house(ChannelType::Moda);
    const DAO::Moda_adeq_makeup& row = *DAO::DAOExcel::Moda_adeq_makeup->fill().front();
    DAO::Moda_set& outfit = *DAO::DAOExcel::Moda_set->New();
    outfit.Id_makeup = ModaLibraryDAO::GetModaMakeupByName(row.Makeup)->Id;
    outfit.Id_style2 = int(ModaStyle::None);
    outfit.Save();
    DAO::Video video;
    video.Extra_id = outfit.Id;
    DAO::Video_comment comment;
    comment.Extra_info = "ModaSetMakeup";
    for (const ModaStyle style : {ModaStyle::None, ModaLibraryDAO::GetStyleByName(row.Style_1)}) {
        outfit.Id_style1 = int(style);
        const bool suits = style != ModaStyle::None;
        CHECK(bool(CommentLessons(video).Anotar(comment)) == suits);
        CHECK(ChannelDAO::existsHint(row.Id, 0, int(CommentHintType::MakeUp)) == suits);
    }
}

TEST_CASE("every card has a picture and a way to be acted out") {
    LivingHouse house(ChannelType::Gaming);
    for (const DAO::Action_card* card : DAO::DAOExcel::Action_card->FillData()) {
        CAPTURE(card->Title);
        CHECK(Resources::Exists(Join("Cards/action_card_", std::int64_t(card->Id)), {".jpg"}));
        CHECK(&CardAct::Of(card->Id) != &CardAct::Of(0));
        CHECK(Resources::Exists(CardAct::Of(card->Id).prop, {".glb"}));
    }
}

TEST_CASE("texts are typed by letters") {
    CHECK(Typing::Part("Zoë plays", 3 / 9.f) == "Zoë<color=white 0%> plays</color>");
    CHECK(Typing::Part("Zoë plays", 1) == "Zoë plays");
}

TEST_SUITE_END();
