// A video in work, on every channel, and what can interrupt it. New cases are new lines in `interruptions`.
#include "characters/machine/CharacterMoveTo.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Video_comment.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "platform/ui/widgets/Button.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/video/makers/VideoComments.h"
#include "tests/characters/Workplace.h"
#include "tests/world/GoingOut.h"
#include "ui/hud/actions/UIGameBoxAction.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/comments/UIBoxComments.h"
#include "ui/video/editor/ClipMaker.h"
#include "ui/video/editor/UIVideoEditor.h"
#include "ui/video/results/UIVideoResult.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/THeadphone.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;
using Step = VideoMaker::EState;
using enum EOrderActions;

namespace {

const struct {
    std::string name;
    void (*happens)(Workplace&);
} interruptions[] = {
    {"the player says so", [](Workplace&) {}},
    {"something else is called off", [](Workplace& house) { house.player().CancelCurrentAction(); }},
    {"sleep",
     [](Workplace& house) {
         house.Order(OA_Rest, FindThing<TBed>());
         house.LiveSeconds(8);
         house.player().CancelCurrentAction();
         house.LiveSeconds(3);
     }},
    {"hunger",
     [](Workplace& house) {
         house.engine().vidstar->SetHunger(10);
         REQUIRE(house.Until([&] { return house.player().IsOrderEnqueued(OA_Eat); }, 60));
         house.LiveSeconds(1);
         for (const auto& order : std::vector(house.player().actionQueue))
             if (order->order == OA_Eat) house.player().CancelCurrentAction(order->id);
         house.engine().vidstar->SetHunger(100);
     }},
    {"an evening out", [](Workplace& house) { house.ComeHome(); }},
    {"a save", [](Workplace& house) { house.GoOnFrom(house.Save()); }},
    {"whoever takes all orders away", [](Workplace& house) { house.player().CancelAllOrders(); }},
    {"moving house",
     [](Workplace& house) {
         Game::instance->ChangeHouse(-1);
         house.AwaitHouse(house.engine().current_house);
     }},
};

PlayerStateManager::Order Paused(const PlayerStateManager& star, EOrderActions kind) {
    for (const auto& order : star.actionQueue)
        if (order->order == kind && !order->isActive) return order;
    return nullptr;
}

// Begins an automatic video of the star. Its computer breaks while the video is cut.
std::pair<Engine::Video, TComputer&> BeginAtComputerThatBreaks(Workplace& house) {
    const Engine::Video video = house.Begin(Plan(house.player()), nullptr, true);
    REQUIRE(house.Until([&] { return video->status == Step::Editing && video->data->Rendered_time > .1f; }));
    TComputer& computer = *ComputerAt(int(video->data->Id_group_pc));
    computer.SetRemainingLifetime(0);
    return {video, computer};
}

// Begins a video of the star that waits until the one before is online, and returns its order.
PlayerStateManager::Order BeginBehindUpload(Workplace& house) {
    PlayerStateManager& star = house.player();
    const Engine::Video first = house.Begin(Plan(star));
    house.Record(*first, EPlayerStates::PS_ComputerUse);
    house.Edit(*first);
    REQUIRE(house.Until([&] { return first->status == Step::Rendering; }, 20));
    first->data->Upload_time = .1f;
    house.Begin(Plan(star));
    const auto waits = [&] {
        return star.actionQueue.size() == 1 && VideoOrder::WaitsForPlace(*star.actionQueue.front());
    };
    REQUIRE(house.Until(waits, 40));
    return star.actionQueue.front();
}

}  // namespace

TEST_SUITE_BEGIN("videos");

TEST_CASE("a paused video stays in the queue and goes on where it was, whatever comes in between") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda})
        for (const bool isRecorded : {false, true}) {
            CAPTURE(NameOf(type));
            CAPTURE(isRecorded);
            Workplace house(type);
            house.BeginTheirs();
            const Engine::Video begun = house.Begin(Plan(house.player()));
            REQUIRE(house.Opens(EPopup::VideoCardsGame));
            house.LiveSeconds(.5f);
            Videos::AddClip(*begun);
            if (isRecorded) house.GoOn(*begun, EPopup::VideoCardsGame);
            const std::vector<std::string> videos = house.VideosInWork();
            for (const auto& interruption : interruptions) {
                CAPTURE(interruption.name);
                REQUIRE(house.Opens(isRecorded ? EPopup::CreateVideo : EPopup::VideoCardsGame));
                house.LiveSeconds(.5f);
                house.Pause();
                interruption.happens(house);
                house.LiveSeconds(1);
                CHECK(house.VideosInWork() == videos);
                int place = 0;
                const auto order = house.player().getVideoCreateActionQueue(place);
                REQUIRE(order);
                CHECK_FALSE(order->isActive);
                house.player().ResumAction(order->id);
            }
            if (!isRecorded) continue;
            const Engine::Video video = house.engine().GetMyVidstarWorkingVideo();
            house.Edit(*video);
            CHECK(video->status == Step::Pending);
        }
}

TEST_CASE("the cards open when the phone is put away, if it was in hand as the recording began") {
    for (const ChannelType type :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        CAPTURE(NameOf(type));
        Workplace house(type);
        house.Begin(Plan(house.player()));
        Ui::ShowScreen(EPopup::Mobile);
        const auto records = [&] {
            const EPlayerStates state = house.player().currentStateEnum;
            return state != EPlayerStates::PS_StandThink && state != EPlayerStates::PS_Idle &&
                   state != EPlayerStates::PS_Walk;
        };
        REQUIRE(house.LiveUntil(records, 30));
        house.LiveSeconds(15);
        CHECK_FALSE(Ui::IsScreenActive(EPopup::VideoCardsGame));
        Ui::HideScreen(EPopup::Mobile);
        CHECK(house.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::VideoCardsGame); }, 10));
    }
}

TEST_CASE("the editor that is closed for later stays closed while a teammate's video waits, too") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& star = house.player();
    const Engine::Video theirs = house.BeginTheirs();
    theirs->data->Automatic = 0;
    theirs->status = Step::Recording;
    REQUIRE(house.Until([&] { return bool(Paused(star, OA_WaitVideo)); }, 10));
    house.Record(*house.Begin(Plan(star)), EPlayerStates::PS_ComputerUse);
    REQUIRE(house.Opens(EPopup::CreateVideo));
    house.LiveSeconds(1);
    house.Pause();
    house.LiveSeconds(6);
    CHECK_FALSE(Ui::IsScreenActive(EPopup::CreateVideo));
    CHECK(Paused(star, OA_CreateVideo));
}

TEST_CASE(
    "a song that the player's star was called away from is thought over to its end, also after a save") {
    Workplace house(ChannelType::Music);
    const CreateMusicInfo idea{"Goose Step", "", 4, 7, int(MusicLibraryDAO::MusicSongGenre::Rock)};
    house.engine().vidstar->SetCreateMusicInfo(idea);
    Composing::Begin(idea);
    house.Order(OA_CreateMusic, nullptr);
    house.LiveSeconds(2);
    house.player().CancelAllOrders();
    house.LiveSeconds(1);
    REQUIRE(house.player().QueueContainsAction(OA_CreateMusic));
    house.GoOnFrom(house.Save());
    house.LiveSeconds(1);
    REQUIRE(house.player().QueueContainsAction(OA_CreateMusic));
    CHECK(house.engine().vidstar->GetCreateMusicInfo().rhythm == 7);
    house.player().ResumAction(house.player().actionQueue.front()->id);
    CHECK(house.Opens(EPopup::CreateComposition));
    Ui::HideAllScreens();
    house.LiveSeconds(1);
    CHECK_FALSE(house.player().IsOrderEnqueued(OA_CreateMusic));
}

TEST_CASE("the list of orders is as it was when the game was left, whatever stands in it") {
    const struct {
        ChannelType channel;
        void (*give)(Workplace&);
    } kinds[] = {
        {ChannelType::Moda, [](Workplace&) { FindThing<TModaDesk>()->OnActionClicked(3); }},  // a new outfit
        {ChannelType::Gaming,
         [](Workplace& house) {  // to wait for a teammate's video
             const PlayerStateManager& teammate = *Game::instance->player.at(1);
             const auto video = house.engine().videoMaker.emplace_back(Plan(teammate));
             video->data->Automatic = 0;
             video->status = Step::Recording;
             house.player().EnqueueAction({OA_WaitVideo, house.player(), teammate.vidstarID});
         }},
    };
    for (const auto& [channel, give] : kinds) {
        CAPTURE(NameOf(channel));
        Workplace house(channel);
        house.engine().vidstar->SetEnergy(30);
        house.Order(OA_Rest, FindThing<TBed>());
        give(house);
        house.Order(OA_ChangeAppearance, FindThing<TClothCloset>());
        const auto list = [&] {
            std::vector<std::pair<std::string_view, bool>> orders;
            for (const auto& order : house.player().actionQueue)
                orders.emplace_back(NameOf(order->order), order->isActive);
            return orders;
        };
        const auto before = list();
        REQUIRE(before.size() == 3);
        house.GoOnFrom(house.Save());
        house.LiveSeconds(1);
        CHECK(list() == before);
    }
}

TEST_CASE("a paused video by two whose partner has gone home waits, or makes room for the next one") {
    for (const ChannelType type : {ChannelType::Gaming, ChannelType::Cocina, ChannelType::Moda}) {
        CAPTURE(NameOf(type));
        Workplace house(type);
        PlayerStateManager& guest = house.Guest();
        house.Begin(Plan(house.player(), true), &guest);
        REQUIRE(house.Opens(EPopup::VideoCardsGame));
        house.LiveSeconds(.5f);
        house.Pause();
        guest.GetObject().Destroy();
        house.LiveSeconds(1);
        REQUIRE(house.player().QueueContainsAction(OA_CreateVideo));
        for (const bool isDropped : {false, true}) {
            house.player().ResumAction(house.player().actionQueue.front()->id);
            auto& question = *UIController::instance->globalAlertPopup;
            REQUIRE(house.LiveUntil([&] { return question.isVisible(); }, 10));
            house.LiveSeconds(1);
            isDropped ? question.OnButtonAccept() : question.OnButtonCancel();
            house.LiveSeconds(2);
            CHECK(house.player().actionQueue.empty() == isDropped);
            CHECK(bool(house.engine().GetMyVidstarWorkingVideo()) != isDropped);
        }
    }
}

TEST_CASE("who can't go on with a video because a teammate is away hears why") {
    for (const bool isTheirs : {false, true})
        for (const bool isOnHoliday : {false, true}) {
            CAPTURE(isTheirs);
            CAPTURE(isOnHoliday);
            Workplace house(ChannelType::Gaming);
            PlayerStateManager &star = house.player(), &leo = *Game::instance->player.at(1);
            if (isOnHoliday)
                house.engine().collaborators->SendToVacation(*leo.vidstar);
            else
                leo.vidstar->SetEnergy(5);
            REQUIRE(house.Until([&] { return !leo.IsActive(); }, 60));
            const Engine::Video video = Plan(isTheirs ? leo : star, !isTheirs);
            if (!isTheirs) video->collaborator = leo.vidstar;
            Videos::SetUp(*video);
            video->status = Step::Recording;
            house.engine().videoMaker.push_back(video);
            const EOrderActions kind = isTheirs ? OA_WaitVideo : OA_CreateVideo;
            REQUIRE(house.Until([&] { return bool(Paused(star, kind)); }, 10));
            star.ResumAction(Paused(star, kind));
            CHECK(house.LiveUntil([] { return Ui::IsTherePopupVisible(); }, 5));
            CHECK(Paused(star, kind));
        }
}

TEST_CASE("a contract that runs out waits until the player has made the video with the teammate") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager &star = house.player(), &leo = *Game::instance->player.at(1);
    house.Begin(Plan(star, true), &leo);
    REQUIRE(house.Opens(EPopup::VideoCardsGame));
    Collaborators& team = *house.engine().collaborators;
    const auto endContract = [&] {
        const float today = house.engine().current_day;
        team.GetContract(leo.vidstarID)->End_date = today - .01f;
        team.UpdateDay(today);
    };
    endContract();
    house.LiveSeconds(2);
    CHECK(Ui::IsScreenActive(EPopup::VideoCardsGame));
    VideoOrder::PutOff(star.vidstarID);
    house.LiveSeconds(2);
    endContract();
    CHECK_FALSE(team.IsCollaborator(leo.vidstarID));
}

TEST_CASE("a video with a teammate goes on by itself after loading") {
    Workplace house(ChannelType::Gaming);
    house.Begin(Plan(house.player(), true), Game::instance->player.at(1).Get());
    REQUIRE(house.Opens(EPopup::VideoCardsGame));
    SUBCASE("by day") {}
    SUBCASE("at night, when teammates sleep") {
        house.engine().current_day = std::floor(house.engine().current_day) + .99f;
    }
    house.GoOnFrom(house.Save());
    CHECK(house.Opens(EPopup::VideoCardsGame));
    CHECK(IsDuo(house.player().currentAction));
}

TEST_CASE("who begins a video for two as the teammate goes home hears why it has to wait") {
    for (const ChannelType type : {ChannelType::Gaming, ChannelType::Cocina, ChannelType::Moda}) {
        CAPTURE(NameOf(type));
        Workplace house(type);
        PlayerStateManager &star = house.player(), &leo = *Game::instance->player.at(1);
        leo.vidstar->SetEnergy(5);
        REQUIRE(house.Until([&] { return leo.currentStateEnum == EPlayerStates::PS_ExitHouse; }, 60));
        house.Begin(Plan(star, true), &leo);
        REQUIRE(IsDuo(star.currentAction));
        REQUIRE(house.Until([&] { return !leo.IsActive(); }, 20));
        CHECK(house.LiveUntil([] { return Ui::IsTherePopupVisible(); }, 20));
        CHECK(Paused(star, OA_CreateVideo));
    }
}

TEST_CASE("comments that have to wait for a computer are answered once") {
    Workplace house(ChannelType::Gaming);
    const Engine::Video video = Videos::Sent(Videos::Edited(Plan(house.player())));
    const auto boxes = [] {
        return std::ranges::count_if(World::Get().FindComponents<UIBoxComments>(),
                                     [](const UIBoxComments* box) { return bool(box->vidstar); });
    };
    FindThing<TComputer>()->SetRemainingLifetime(0);
    PlayerStateManager& player = house.player();
    player.EnqueueAction({OA_ResponseComents, player, std::int64_t(video->data->Id)});
    for (int tries = 0; tries < 3; ++tries) {
        house.LiveSeconds(1);
        REQUIRE(player.QueueContainsAction(OA_ResponseComents));
        player.ResumAction(player.actionQueue.front()->id);
    }
    CHECK(boxes() == 1);
    FindThing<TComputer>()->Repair();
    house.engine().videoMaker.clear();  // else the video renders at this computer
    house.LiveSeconds(1);
    player.ResumAction(player.actionQueue.front()->id);
    CHECK(house.Until([&] { return player.vidstar->action() == VidstarAction::RespondingComments; }, 30));
    CHECK(boxes() == 1);

    // The last comment must be read even at the highest speed.
    using Reason = VideoComments::CommentExtraInfoType;
    for (const Reason reason :
         {Reason::None, Reason::None, Reason::None, Reason::None, Reason::VideoTypeAdecuationGameplayNum}) {
        DAO::Video_comment& comment = *DAO::DAOExcel::Video_comment->New();
        comment.Id_video = video->data->Id;
        comment.Extra_info = NameOf(reason);
        comment.Karma = 1;
        comment.Save();
    }
    house.engine().SetSpeedFactor(10);
    CHECK(house.Until([&] { return video->data->Reply_comments == 1; }, 60));
    house.engine().SetSpeedFactor(1);
    CHECK(
        ChannelDAO::existsHint(int(Reason::VideoTypeAdecuationGameplayNum), 1, int(CommentHintType::Video)));
    house.LiveSeconds(.2f);
    CHECK(boxes() == 1);  // the box shows what the player has learned
    player.EnqueueAction({OA_ResponseComents, player, std::int64_t(video->data->Id)});
    CHECK(house.Until([&] { return player.vidstar->action() == VidstarAction::RespondingComments; }, 4));
    house.LiveSeconds(.2f);
    CHECK(boxes() == 1);  // the next box has taken its place
    CHECK(house.Until([&] { return boxes() == 0; }, 20));
}

TEST_CASE("a video that waits for its computer goes on by itself, also after loading") {
    Workplace house(ChannelType::Gaming);
    BeginBehindUpload(house);
    house.GoOnFrom(house.Save());
    CHECK(house.Opens(EPopup::VideoCardsGame));
}

TEST_CASE("a video whose place is free again stays paused if the player resumes and pauses it") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& star = house.player();
    const PlayerStateManager::Order video = BeginBehindUpload(house);
    star.vidstar->SetEnergy(30);
    house.Order(OA_Rest, FindThing<TBed>());
    REQUIRE(house.Until([&] { return VideoOrder::WhatItWaitsFor(star, *video).empty(); }, 100));
    REQUIRE(star.currentOrder == OA_Rest);
    star.ResumAction(video->id);
    star.PauseCurrentAction(video->id);
    star.CancelCurrentAction();
    house.LiveSeconds(5);
    CHECK_FALSE(video->isActive);
}

TEST_CASE("comments that wait for an evening go on after it, whoever leaves a computer before") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& star = house.player();
    star.HoldQueue(true);
    house.Order(OA_ResponseComents, FindThing<TComputer>());
    star.GiveWayToEvent();
    REQUIRE(star.actionQueue.at(0)->waitsForEvent);
    VideoOrder::ResumeComments(*Game::instance->player.at(1));
    CHECK(star.actionQueue.at(0)->waitsForEvent);
}

TEST_CASE("closing the video of one teammate leaves the wait for another one's alone") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& star = house.player();
    const std::int64_t teammate = Game::instance->player.at(1)->vidstarID, other = teammate + 1;
    star.HoldQueue(true);
    star.EnqueueAction({OA_WaitVideo, star, teammate});
    VideoOrder::PutOff(other);
    CHECK(star.actionQueue.at(0)->isActive);
    VideoOrder::PutOff(teammate);
    CHECK_FALSE(star.actionQueue.at(0)->isActive);
}

TEST_CASE("comments are answered at a computer that works, even if a worn out one is nearer") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& player = house.player();
    const Engine::Video video = Videos::Sent(Videos::Edited(Plan(player)));
    house.engine().videoMaker.clear();  // else the video renders at one of the computers
    const std::vector<TComputer*> computers = FindThings<TComputer>();
    REQUIRE(computers.size() > 1);
    for (TComputer* const wornOut : computers) {
        wornOut->SetRemainingLifetime(0);
        player.EnqueueAction({OA_ResponseComents, player, std::int64_t(video->data->Id)});
        CHECK(house.Until([&] { return player.vidstar->action() == VidstarAction::RespondingComments; }, 30));
        player.CancelAllOrders();
        wornOut->Repair();
        REQUIRE(house.Until([&] { return IsFree(player); }, 20));
    }
}

TEST_CASE("if a teammate sits down first, the star shops at the other computer if there is one") {
    for (const bool hasOther : {true, false}) {
        CAPTURE(hasOther);
        Workplace house(ChannelType::Gaming);
        PlayerStateManager &star = house.player(), &teammate = *Game::instance->player.at(1);
        const std::vector<TComputer*> computers = FindThings<TComputer>();
        REQUIRE(computers.size() == 2);
        TComputer &wanted = *computers[0], &other = *computers[1];
        other.IAmcomplete = hasOther;
        const Engine::Video theirs = Plan(teammate);
        theirs->data->Automatic = 1;
        Videos::SetUp(*theirs);
        theirs->SetComputer(wanted.group);
        theirs->status = Step::Editing;
        house.engine().videoMaker.push_back(theirs);

        const auto walks = [](const PlayerStateManager& one) {
            return one.currentStateEnum == EPlayerStates::PS_Walk &&
                   one.currentAction != EPlayerActions::PA_Goto;
        };
        REQUIRE(house.Until([&] { return teammate.currentOrder == OA_CreateVideo && walks(teammate); }, 60));
        REQUIRE(house.Order(OA_Shop, &wanted));
        REQUIRE(house.Until([&] { return walks(star); }, 5));
        teammate.chrMoveto->agent->Warp(wanted.trStart->GetPosition());
        const auto edits = [&] { return teammate.currentStateEnum == EPlayerStates::PS_ComputerUseAuto; };
        REQUIRE(house.Until(edits, 5));
        REQUIRE(walks(star));
        const auto shops = [&] { return star.currentStateEnum == EPlayerStates::PS_ComputerUse; };
        CHECK(house.Until([&] { return shops() || !star.IsOrderEnqueued(OA_Shop); }, 30));
        CHECK(shops() == hasOther);
        CHECK((star.currentObject == &other) == hasOther);
        CHECK(edits());
    }
}

TEST_CASE("an automatic video goes on by itself after the repair of the computer that broke during it") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& star = house.player();
    const auto [video, computer] = BeginAtComputerThatBreaks(house);
    REQUIRE(house.Until([&] { return star.currentOrder == OA_None; }, 20));
    REQUIRE(star.QueueContainsAction(OA_CreateVideo));
    CHECK(VideoOrder::WhatItWaitsFor(star, *star.actionQueue.front()) == "order_waits_repair");
    computer.Repair();
    CHECK(house.Until([&] { return video->status == Step::Pending; }, 90));
}

TEST_CASE("a video that waited for a repair and then for an evening stays paused if the player pauses it") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& star = house.player();
    TComputer& computer = BeginAtComputerThatBreaks(house).second;
    REQUIRE(house.Until(
        [&] { return star.currentOrder == OA_None && star.currentStateEnum == EPlayerStates::PS_Idle; }, 20));
    star.GiveWayToEvent();
    REQUIRE(star.actionQueue.at(0)->waitsForEvent);
    computer.Repair();
    REQUIRE(house.Until([&] { return star.currentOrder == OA_CreateVideo; }, 20));
    house.LiveSeconds(1);
    star.PauseCurrentAction();
    CHECK_FALSE(house.Until([&] { return star.currentOrder != OA_None; }, 5));
}

TEST_CASE("a teammate who gets tired over a recipe finishes it afterwards") {
    Workplace house(ChannelType::Cocina);
    PlayerStateManager& cook = *Game::instance->player.at(1);
    constexpr int inventRecipe = 842;
    cook.GetObject().FindComponent<TPlayer>()->OnActionClicked(inventRecipe);
    REQUIRE(house.Until([&] { return cook.vidstar->action() == VidstarAction::CreateRecetaAuto; }, 20));
    cook.vidstar->SetCreateRecipeRemainingTime(60);
    cook.vidstar->SetEnergy(5);
    REQUIRE(house.Until([&] { return !cook.GetObject().IsActive(); }, 60));
    CHECK_FALSE(cook.vidstar->hasRecetaReady);
    CHECK(house.Until([&] { return cook.vidstar->hasRecetaReady; }, 200));
}

TEST_CASE("a teammate who is asked for a video while making an outfit finishes that first") {
    Workplace house(ChannelType::Moda);
    PlayerStateManager& ada = *Game::instance->player.at(1);
    ada.vidstar->isDiscoveringModaSet = true;
    REQUIRE(house.Until([&] { return ada.vidstar->action() == VidstarAction::CreateModaSetThink; }, 30));
    const Engine::Video video = house.engine().videoMaker.emplace_back(Plan(ada));
    Videos::SetUp(*video);
    video->data->Automatic = 1;
    video->status = Step::Recording;
    REQUIRE(house.Until([&] { return ada.currentOrder == OA_CreateVideo; }, 200));
    CHECK(ada.vidstar->hasModaSetReady);
}

TEST_CASE("a teammate who comes back in the evening for a video films it before going home again") {
    Workplace house(ChannelType::Gaming);
    PlayerStateManager& leo = *Game::instance->player.at(1);
    const Engine::Video video = house.engine().videoMaker.emplace_back(Plan(leo));
    Videos::SetUp(*video);
    video->data->Automatic = 1;
    video->status = Step::Recording;
    leo.vidstar->SetEnergy(5);
    REQUIRE(house.Until([&] { return !leo.IsActive(); }, 60));
    REQUIRE(house.Until([&] { return leo.IsActive(); }, 60));
    const auto films = [&] { return leo.currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; };
    REQUIRE(house.Until([&] { return films() || !leo.IsActive(); }, 90));
    CHECK(films());
}

TEST_CASE("an evening out ends also for who was kept from filming there") {
    for (const bool isVlog : {true, false}) {
        CAPTURE(isVlog);
        Studio house(ChannelType::Gaming, {"house=2", "good_friends=1", "event=1"});
        REQUIRE(LiveUntilScene(house, "discoteca"));
        house.LiveSeconds(3);
        PlayerStateManager& guest = *Game::instance->friends.front();
        const auto filmed = (isVlog ? house.player() : guest).GetObject().FindComponent<TPlayer>();
        isVlog ? filmed->RecordVLog() : filmed->RecordInterview();
        const auto saysCancel = [] {  // and not "Take a break", because nobody can film the rest at home
            return std::ranges::any_of(World::Get().FindComponents<UIGameBoxAction>(), [](const auto* box) {
                return box->button->tooltip.Get() == "Cancel";
            });
        };
        CHECK(house.LiveUntil(saysCancel, 5));
        REQUIRE(house.Opens(EPopup::VideoCardsGame));
        isVlog ? house.player().CancelCurrentAction() : guest.GetObject().Destroy();
        house.LiveSeconds(3);
        CHECK_FALSE(house.engine().GetMyVidstarWorkingVideo());
        house.engine().vidstar->partyRemainingTime = .001f;
        CHECK(LiveUntilScene(house, "habitacio_tavo_house2"));
    }
}

TEST_CASE("who filmed an evening out finishes both that and the video left at home") {
    Workplace house(ChannelType::Gaming);
    const Engine::Video left = house.Begin(Plan(house.player()));
    REQUIRE(house.Opens(EPopup::VideoCardsGame));
    house.LiveSeconds(.5f);
    house.Pause();
    const Engine::Video film = house.BringFilm();

    int place = 0;
    house.player().ResumAction(house.player().getVideoCreateActionQueue(place)->id);
    REQUIRE(house.Opens(EPopup::CreateVideo));
    house.LiveSeconds(.5f);
    auto& editor = dynamic_cast<UIVideoEditor&>(*UIController::instance->GetScreen(EPopup::CreateVideo));
    CHECK(editor.videoMaker == film);
    editor.clipsContainer->FindComponent<ClipMaker>()->Click();
    editor.OnPublishButton();
    house.LiveSeconds(1);
    UIController::instance->globalAlertPopup->GetObject().FindComponents<Button>(false).back()->Click();
    house.LiveSeconds(1);
    auto& result = dynamic_cast<UIVideoResult&>(*UIController::instance->GetScreen(EPopup::VideoResult));
    REQUIRE(house.LiveUntil([&] { return result.goButtonPublish->IsActive(); }, 20));
    result.publishvideo();
    house.LiveSeconds(3);
    CHECK(VideoMaker::IsVideoPublished(film.get()));
    house.Record(*left, EPlayerStates::PS_ComputerUse);
    house.Edit(*left);
    CHECK(house.Until([&] { return Ui::HideScreen(EPopup::VideoComments), left->status == Step::Published; },
                      200));
}

TEST_CASE("a finished video can be published or thrown away while the film of an evening waits") {
    for (const bool publishes : {true, false}) {
        CAPTURE(publishes);
        Workplace house(ChannelType::Gaming);
        const Engine::Video finished = house.Begin(Plan(house.player()), nullptr, true);
        REQUIRE(house.Until([&] { return finished->status == Step::Pending; }, 200));
        const Engine::Video film = house.BringFilm();
        house.Pause();
        house.engine().vidstar->SetEnergy(40);
        house.Order(OA_Rest, FindThing<TBed>());
        const auto sleeps = [&] { return house.engine().vidstar->action() == VidstarAction::Resting; };
        REQUIRE(house.Until(sleeps));

        const auto star = house.player().GetObject().FindComponent<TPlayer>();
        const std::vector<MenuData> options = star->Offer();
        const auto publish = std::ranges::find(
            options, LocaleManager::getLiteral("_player_pending_video_to_publish"), &MenuData::title);
        REQUIRE(publish != options.end());
        star->ClickedPlayerChar(publish->id);
        REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::VideoResult); }, 5));
        auto& result = dynamic_cast<UIVideoResult&>(*UIController::instance->GetScreen(EPopup::VideoResult));
        REQUIRE(house.LiveUntil([&] { return result.goButtonPublish->IsActive(); }, 20));
        publishes ? result.publishvideo() : result.OnButtonClose();
        house.LiveSeconds(3);
        CHECK(finished->status == (publishes ? Step::Rendering : Step::Canceled));
        CHECK(house.engine().GetMyVidstarWorkingVideo() == film);
        CHECK(sleeps());  // the star isn't sent to the film
    }
}

TEST_CASE("music that has changed during a film stays as it is afterwards") {
    Workplace house(ChannelType::Cocina);
    SoundManager::setCurrentMusic("disco");
    house.Begin(Plan(house.player()));
    REQUIRE(house.Opens(EPopup::VideoCardsGame));
    house.LiveSeconds(1);
    SoundManager::instance()->ChangeMusicScene(World::Get().GetSceneName());  // as at the end of a party
    const std::string music = SoundManager::currentMusic;
    REQUIRE(music != "disco");
    Ui::HideScreen(EPopup::VideoCardsGame);
    house.LiveSeconds(2);
    CHECK(SoundManager::currentMusic == music);
}

TEST_CASE("the headphones stay on the star's head, also if somebody comes who had them before") {
    Studio house(ChannelType::Gaming, {"house=2", "level=20", "learnt=1", "games=1", "quiet=1"});
    PlayerStateManager &star = house.player(), &guest = house.Guest();
    house.Begin(Plan(star));
    REQUIRE(house.Opens(EPopup::VideoCardsGame));
    TComputer* const computer = FindThing<TComputer>([](const TComputer& one) { return one.isBeingUsed; });
    REQUIRE(computer);
    star.PauseCurrentAction();
    REQUIRE(house.Until([&] { return star.currentStateEnum == EPlayerStates::PS_Idle; }, 30));
    const auto sits = [&] { return guest.currentStateEnum == EPlayerStates::PS_ComputerUse; };
    const auto send = [&] {
        guest.CancelAllOrders();
        guest.ChangeState(EPlayerStates::PS_Idle);
        guest.BeginNow({OA_None, guest, Ref<TObject>(computer)}, EPlayerStates::PS_ComputerUse,
                       EPlayerActions::PA_UseComputer);
    };
    send();
    REQUIRE(house.LiveUntil(sits, 40));
    house.LiveSeconds(6);
    guest.CancelCurrentAction();
    REQUIRE(house.Until([&] { return !sits(); }, 20));
    star.ResumAction(star.actionQueue.at(0)->id);
    REQUIRE(house.Opens(EPopup::VideoCardsGame));
    house.LiveSeconds(4);
    const auto areOn = [&] {
        return FindThing<THeadphone>([&](const THeadphone& one) {
            return one.GetObject().FindComponentAbove<PlayerStateManager>() == &star;
        });
    };
    REQUIRE(areOn());
    send();
    const auto hasCome = [&] { return guest.currentAction != EPlayerActions::PA_UseComputer; };
    REQUIRE(house.LiveUntil(hasCome, 40));  // and finds the computer taken
    house.LiveSeconds(1);
    CHECK(areOn());
}

TEST_SUITE_END();
