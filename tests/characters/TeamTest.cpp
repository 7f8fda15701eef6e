// Teammates work, rest and leave; and a full house lives for some weeks. For a year of it:
//     HOUSE_DAYS=365 HOUSE_SEED=8 build/unit-tests -tc='a full house*'
// HOUSE_KIND chooses the ChannelType by its number: 4 is music.
#include <map>
#include <set>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "characters/people/collaborators/CommissionVideos.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_owned.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Collaborator_keys.h"
#include "data/tables/Course.h"
#include "data/tables/Event.h"
#include "data/tables/Event_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Music_song.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/play/ThingFinder.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/Courses.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/ThingToSell.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/video/studio/SelfieCamera.h"
#include "simulation/vidstar/FinishedWork.h"
#include "tests/characters/Company.h"
#include "tests/simulation/LifeByChance.h"
#include "tests/simulation/Listener.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGameCollaboratorButton.h"
#include "ui/info/profile/UIMyInfoColabPopup.h"
#include "ui/info/profile/UIMyInfoScreen.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/results/SkillRow.h"
#include "ui/video/results/UICourseResult.h"
#include "ui/video/results/UIVideoResult.h"
#include "ui/video/setup/DropDownImproved.h"
#include "ui/video/setup/UIVideoCreativity.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TBoxGift.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/Workload.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;
using Step = VideoMaker::EState;

namespace {

const std::vector<std::string> withTwo{"house=3", "level=20", "money=50000", "team=2"};

Collaborators& Team() {
    return *Engine::Get()->collaborators;
}

// Makes a video that suits the channel, with the first things that it owns.
Engine::Video MakeVideo(std::int64_t maker) {
    const std::int64_t channel = ChannelDAO::getChannel()->Id;
    const auto toolFor = [](std::int64_t use) {
        const auto tools = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
        return *std::ranges::find(tools, use, &DAO::Cocina_utensilio_data::Tipo_uso);
    };
    switch (Engine::GetChannelType()) {
        case ChannelType::Music: {
            DAO::Music_song* const song = MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0);
            return std::make_shared<VideoMakerMusic>(
                VideoType::Cover, channel, maker, song,
                InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased).at(0),
                int(song->Id_genre));
        }
        case ChannelType::Cocina:
            return std::make_shared<VideoMakerCocina>(VideoType::Receta, channel, maker,
                                                      CocinaLibraryDAO::GetOwnedRecetas(0, 1, -1).at(0),
                                                      toolFor(1), toolFor(2));
        case ChannelType::Moda:
            return std::make_shared<VideoMakerModa>(VideoType::Outfit, channel, maker,
                                                    ModaLibraryDAO::GetOwnedSets(0, 1, -1).at(0),
                                                    ModaLibraryDAO::GetOwnedAtrezzos().at(0));
        default:
            return std::make_shared<VideoMakerGaming>(
                VideoType::Gameplay, channel, maker,
                GamingGameLibraryDAO::GetGameForID(GamingGamesOwnedDAO::GetGamesOwned().front()->Id_game));
    }
}

Engine::Video AskForVideo(PlayerStateManager& teammate) {
    const Engine::Video video = MakeVideo(teammate.vidstarID);
    video->data->Automatic = 1;
    Engine::Get()->videoMaker.push_back(video);
    video->NextStep();
    return video;
}

void Publish(VideoMaker& video) {
    video.NextStep();
    video.data->Publish_asap = 1;
    video.Save();
}

void Fire(std::int64_t id) {
    FriendData::BreakRelation(*FriendData::GetByVidstar(id), EFriendRelation::Hater);
}

void ThrowAParty() {
    for (const DAO::Event_data* kind : DAO::DAOExcel::Event_data->FillData())
        if (EventDAO::EType(kind->Type) == EventDAO::EType::FiestaCasa) {
            Engine& engine = *Engine::Get();
            engine.eventController->Plan(
                *EventDAO::CreateEvent(*kind, engine.current_day, "event_party_1", 0));
            const Game::Character body = Game::instance->player.front();
            body->EnqueueAction(OrderQueue(EOrderActions::OA_PartyInvite, body));
        }
}

// Throws a party, and gives this friend once they dance there.
PlayerStateManager& DancesAtAParty(LivingHouse& house, DAO::Friend_data& row) {
    ThrowAParty();
    house.engine().vidstar->currentFriendsParty = {&row};
    const auto guest = [&] { return Game::instance->GetPlayerInSceneWithId(row.Vidstar); };
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return guest() && guest()->currentStateEnum == EPlayerStates::PS_Dance; }, 20));
    return *guest();
}

std::vector<Game::Character> Everybody() {
    std::vector<Game::Character> all = Game::instance->player;
    all.insert(all.end(), Game::instance->friends.begin(), Game::instance->friends.end());
    std::erase_if(all, [](const Game::Character& one) { return !one; });
    return all;
}

// The star's film begins at this computer at once.
void FilmAt(LivingHouse& house, const TComputer& desk) {
    PlayerStateManager& star = house.player();
    const Engine::Video own = AskForVideo(star);
    own->status = Step::Recording;
    own->data->Id_group_pc = desk.group;
    star.EnqueueAction({EOrderActions::OA_CreateVideo, star});
    REQUIRE(
        LiveUndisturbedUntil(house, [&] { return star.IsOrderEnqueued(EOrderActions::OA_CreateVideo); }, 5));
    house.LiveSeconds(1);
    CHECK(star.currentOrder == EOrderActions::OA_CreateVideo);
    CHECK(LiveUndisturbedUntil(
        house, [&] { return star.currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; }, 30));
}

}  // namespace

TEST_SUITE_BEGIN("team");

TEST_CASE("two teammates who need the same computer both finish their videos") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    REQUIRE(Game::instance->player.size() == 3);
    const Engine::Video first = AskForVideo(*Game::instance->player[1]),
                        second = AskForVideo(*Game::instance->player[2]);
    CHECK(LiveUndisturbedUntil(
        house, [&] { return first->status == Step::Pending && second->status == Step::Pending; }, 500));
}

TEST_CASE("a guest who plays at the computer gets up for a teammate who has a video to cut") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=1"});
    PlayerStateManager &teammate = *Game::instance->player.at(1),
                       &guest = Invite(house, MakeFriend(EFriendRelation::Friend));
    TComputer& desk = *FindThing<TComputer>([](TComputer& one) { return one.IsComplete(); });
    guest.BeginNow({EOrderActions::OA_None, guest, Ref<TObject>(&desk)}, EPlayerStates::PS_ComputerUse,
                   EPlayerActions::PA_UseComputer);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return guest.currentState->IsBodyAtRest("sit_idle"); }, 30));
    const Engine::Video video = AskForVideo(teammate);
    video->data->Id_group_pc = desk.group;
    video->status = Step::Editing;
    const auto works = [&] {
        return teammate.currentStateEnum == EPlayerStates::PS_ComputerUseAuto &&
               teammate.currentState->IsBodyAtRest("sit_idle");
    };
    const auto hasBegun = [&] { return teammate.currentOrder == EOrderActions::OA_CreateVideo; };
    REQUIRE(LiveUndisturbedUntil(house, hasBegun, 90));
    // The guest still sits, but has to get up now.
    CHECK(guest.currentStateEnum == EPlayerStates::PS_ComputerUse);
    CHECK(LiveUndisturbedUntil(house, works, 20));
    CHECK(guest.currentStateEnum != EPlayerStates::PS_ComputerUse);
}

TEST_CASE("the star doesn't stand and wait for a teammate who has no computer to record at") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    PlayerStateManager &busy = *Game::instance->player[1], &leo = *Game::instance->player[2];
    const Engine::Video first = AskForVideo(busy);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return first->status == Step::Recording; }, 100));
    const Engine::Video second = AskForVideo(leo);
    second->data->Automatic = 0;
    second->status = Step::Recording;
    house.player().EnqueueAction({EOrderActions::OA_WaitVideo, &house.player(), leo.vidstarID});
    house.LiveSeconds(8);
    CHECK(first->status == Step::Recording);
    CHECK(house.player().currentOrder == EOrderActions::OA_None);
    CHECK(house.player().IsOrderEnqueued(EOrderActions::OA_WaitVideo));  // the star waits for it later
    second->status = Step::Pending;
    CHECK(LiveUndisturbedUntil(
        house, [&] { return !house.player().IsOrderEnqueued(EOrderActions::OA_WaitVideo); }, 5));
}

TEST_CASE("the star's video waits while a teammate works at the only computer, and then goes on by itself") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    PlayerStateManager& star = house.player();
    PlayerStateManager& leo = *Game::instance->player[1];
    const Engine::Video theirs = AskForVideo(leo);
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return leo.currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; }, 100));
    const Engine::Video own = AskForVideo(star);
    own->status = Step::Recording;
    star.EnqueueAction({EOrderActions::OA_CreateVideo, star});
    const auto isPaused = [&] { return star.GoesOnWith(EOrderActions::OA_CreateVideo); };
    REQUIRE(LiveUndisturbedUntil(house, isPaused, 20));
    house.LiveSeconds(1);
    CHECK(isPaused());
    CHECK(Ui::IsTold(News::EType::NEWS, star.vidstarID));
    CHECK(LiveUndisturbedUntil(house, [&] { return own->status > Step::Recording; }, 500));
    CHECK(theirs->status > Step::Recording);
}

TEST_CASE("the phone lists once that the star's video waits, however often one comes home") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=1", "level=14", "quiet=1"});
    const Engine::Video sent = Videos::Sent(Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay)));
    sent->data->Upload_time = 5;
    AskForVideo(house.player())->status = Step::Recording;
    house.player().EnqueueAction({EOrderActions::OA_CreateVideo, house.player()});
    const auto isTold = [&] { return Ui::IsTold(News::EType::NEWS, house.player().vidstarID); };
    REQUIRE(LiveUndisturbedUntil(house, isTold, 20));
    for (int time = 0; time < 2; ++time) {
        house.GoOnFrom(house.Save());
        REQUIRE(LiveUndisturbedUntil(house, isTold, 20));
    }
    const auto isThatItWaits = [](const DAO::Notificaciones* row) {
        return row->Type == int(News::EType::NEWS);
    };
    CHECK(std::ranges::count_if(DAO::DAOExcel::Notificaciones->fill(), isThatItWaits) == 1);
}

TEST_CASE("a teammate whose video waits for the only computer begins at the second one once it is bought") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "money=5000", "team=1", "hour=9"});
    const Engine::Video own = Videos::Sent(Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay)));
    own->data->Upload_time = 5;
    PlayerStateManager& leo = *Game::instance->player[1];
    const Engine::Video theirs = AskForVideo(leo);
    const auto records = [&] { return leo.currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; };
    REQUIRE(LiveUndisturbedUntil(house, [&] { return theirs->status == Step::Recording; }, 60));
    REQUIRE_FALSE(LiveUndisturbedUntil(house, records, 20));
    DAO::Video& row = *theirs->data;
    row.Cam_resolution = 1;  // the player may have chosen less than the best
    const std::int64_t spark = row.Energy_points;
    house.engine().vidstar->SetEnergy(30);
    FindThing<TBasicPCBuyer>()->OnActionClicked(0);
    CHECK(LiveUndisturbedUntil(house, records, 60));
    CHECK(own->status == Step::Uploading);
    CHECK(row.Cam_resolution == 1);
    CHECK(row.Energy_points == spark);
}

TEST_CASE("a teammate who plays at the only computer gets up for the star, also with a finished video") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "money=50000", "team=1", "hour=9"});
    PlayerStateManager& leo = *Game::instance->player[1];
    AskForVideo(leo)->status = Step::Pending;
    FilmAt(house, PlayAtComputer(house, leo));
}

TEST_CASE("a teammate's recording goes on where it was when the game was left") {
    for (const ChannelType channel : {ChannelType::Gaming, ChannelType::Moda}) {
        INFO(NameOf(channel));
        LivingHouse house(
            channel, 5,
            {"house=3", "level=20", "team=1", "outfits=2", "backdrops=1", "workbench=9", "hour=9"});
        const Engine::Video begun = AskForVideo(*Game::instance->player.at(1));
        REQUIRE(LiveUndisturbedUntil(house, [&] { return begun->status == Step::Recording; }, 100));
        house.Live(.4f);
        REQUIRE(begun->status == Step::Recording);
        house.GoOnFrom(house.Save());
        const Engine::Video video =
            house.engine().GetCurrentWorkingVideo(Game::instance->player.at(1)->vidstarID);
        REQUIRE(video);
        const float left = house.engine().current_day;
        CHECK(LiveUndisturbedUntil(house, [&] { return video->status > Step::Recording; }, 300));
        CHECK(house.engine().current_day - left < .3f);
    }
}

TEST_CASE("the star waits for as long as a teammate is at the video") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    PlayerStateManager& leo = *Game::instance->player[1];
    AskForVideo(leo);
    const auto films = [&] { return leo.currentOrder == EOrderActions::OA_CreateVideo; };
    REQUIRE(LiveUndisturbedUntil(house, films, 60));
    house.player().EnqueueAction({EOrderActions::OA_WaitVideo, &house.player(), leo.vidstarID});
    const auto waits = [&] { return house.player().currentOrder == EOrderActions::OA_WaitVideo; };
    REQUIRE(LiveUndisturbedUntil(house, waits, 5));
    const float begin = house.engine().current_day;
    REQUIRE(LiveUndisturbedUntil(house, [&] { return !waits(); }, 300));
    CHECK(house.engine().current_day - begin > .3f);
}

TEST_CASE("whose video waits for its game stands there until the star has opened the parcel") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const PlayerStateManager& leo = *Game::instance->player[1];
    const std::int64_t game = GamingGamesOwnedDAO::GetGamesOwned().front()->Id_game;
    GamingGamesOwnedDAO::setGameOwnedState(game, PuchaseState::Delivering);
    DeliveryDataDAO::AddGameDelivery(*GamingGameLibraryDAO::GetGameForID(game),
                                     house.engine().current_day + .1f);
    const Engine::Video video = AskForVideo(*Game::instance->player[1]);
    const auto isAngry = [&] { return leo.currentStateEnum == EPlayerStates::PS_StandAngry; };
    REQUIRE(LiveUndisturbedUntil(house, isAngry, 60));
    REQUIRE(LiveUndisturbedUntil(house, [&] { return house.engine().deliverySystem->isShowing; }, 60));
    house.LiveSeconds(5);
    CHECK(isAngry());
    CHECK(video->status == Step::WaitingNeeds);
    house.Order(EOrderActions::OA_BoxOpen, FindThing<TBoxGift>());
    CHECK(LiveUndisturbedUntil(house, [&] { return video->status == Step::Recording; }, 60));
}

TEST_CASE(
    "whose video lacks a game that nobody has ordered says so by the face, and goes on once it is there") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    PlayerStateManager& leo = *Game::instance->player[1];
    const std::int64_t game = GamingGamesOwnedDAO::GetGamesOwned().front()->Id_game;
    const Engine::Video video = AskForVideo(leo);
    GamingGamesOwnedDAO::setGameOwnedState(game, PuchaseState::NotOwned);
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return leo.currentStateEnum == EPlayerStates::PS_StandAngry; }, 30));
    CHECK(video->status == Step::WaitingNeeds);
    GamingGamesOwnedDAO::setGameOwnedState(game, PuchaseState::Purchased);
    CHECK(LiveUndisturbedUntil(house, [&] { return video->status == Step::Pending; }, 300));
}

TEST_CASE("what a teammate has filmed is finished, also if its console or its game is sold meanwhile") {
    constexpr std::int64_t console = 18;
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=1", "console=18", "hour=9"});
    const auto video =
        std::make_shared<VideoMakerGaming>(VideoType::Gameplay, ChannelDAO::getChannel()->Id,
                                           Game::instance->player.at(1)->vidstarID, &Videos::NewestGame());
    REQUIRE(video->game->Id_platform == console);
    video->data->Automatic = 1;
    house.engine().videoMaker.push_back(video);
    video->NextStep();
    SUBCASE("by themselves") {
        REQUIRE(LiveUndisturbedUntil(house, [&] { return video->status == Step::Editing; }, 300));
        CHECK(Resale::Of({SellType::Platform, console})->Sell().empty());
        CHECK(LiveUndisturbedUntil(house, [&] { return video->status == Step::Pending; }, 300));
    }
    SUBCASE("with the player, and half of it") {
        video->data->Automatic = 0;
        video->status = Step::Recording;
        Videos::AddClip(*video);
        GamingGamesOwnedDAO::setGameOwnedState(video->data->Extra_id, PuchaseState::NotOwned);
        CHECK(LiveUndisturbedUntil(
            house, [] { return Ui::IsScreenLoadedAndActive(EPopup::VideoCardsGame); }, 100));
        CHECK(video->clips.size() == 1);
    }
}

TEST_CASE("the star's list has no place for a teammate's video that lacks something") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const Engine::Video video = AskForVideo(*Game::instance->player[1]);
    video->data->Automatic = 0;
    video->status = Step::WaitingNeeds;
    GamingGamesOwnedDAO::setGameOwnedState(video->data->Extra_id, PuchaseState::NotOwned);
    int orders = 0;
    const auto heard = house.player().event_OrdererQueued.Subscribe([&](const auto&) { ++orders; });
    house.LiveSeconds(5);
    CHECK(video->status == Step::WaitingNeeds);
    CHECK(orders == 0);
}

TEST_CASE("a teammate who is called away on the way to the sewing machine or the stove comes back to it") {
    for (const auto& [channel, works] : {std::pair{ChannelType::Moda, EPlayerStates::PS_HouseModaAuto},
                                         {ChannelType::Cocina, EPlayerStates::PS_HouseCocinaAuto}}) {
        CAPTURE(NameOf(channel));
        LivingHouse house(channel, 5, {"house=2", "level=20", "team=1", "outfits=2", "recipes=2", "hour=9"});
        PlayerStateManager& ada = *Game::instance->player.at(1);
        const auto comes = [&] {
            return ada.currentStateEnum == EPlayerStates::PS_Walk && ada.currentOrderQueue &&
                   ada.currentOrderQueue->wantedState == works;
        };
        REQUIRE(LiveUndisturbedUntil(house, comes, 200));
        ada.CancelAllOrders();
        ada.ChangeState(EPlayerStates::PS_Idle);
        CHECK(LiveUndisturbedUntil(house, [&] { return ada.currentStateEnum == works; }, 400));
    }
}

TEST_CASE("a parcel at the door doesn't end a fashion video that has begun") {
    LivingHouse house(ChannelType::Moda, 5,
                      {"house=3", "level=20", "team=1", "outfits=2", "backdrops=1", "workbench=9"});
    PlayerStateManager& ada = *Game::instance->player.at(1);
    const Engine::Video video = AskForVideo(ada);
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return ada.currentStateEnum == EPlayerStates::PS_HouseModaAuto; }, 60));
    DeliverySystem::Item parcel;
    parcel.type = DeliverySystem::Item::TYPE::CONJUNTO;
    house.engine().deliverySystem->currentItem = parcel;
    CHECK_FALSE(LiveUndisturbedUntil(house, [&] { return video->status == Step::WaitingNeeds; }, 60));
}

TEST_CASE("the music lesson that a selected teammate is asked for is their own video") {
    LivingHouse house(ChannelType::Music, 5, {"house=3", "level=20", "team=1"});
    const PlayerStateManager& teammate = *Game::instance->player.at(1);
    house.engine().SelectVidstar(teammate.vidstarID);
    FindThing<TGenericInstrument>()->PrepareMusicLesson(1);
    CHECK_FALSE(house.engine().GetMyVidstarWorkingVideo());
    const auto video = house.engine().GetCurrentWorkingVideo(teammate.vidstarID);
    REQUIRE(video);
    CHECK(house.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::CreativityMusic); }, 60));
    // The star needn't wait yet, because the player may still let the teammate film alone.
    CHECK_FALSE(house.player().IsOrderEnqueued(EOrderActions::OA_WaitVideo));
}

TEST_CASE("what the star learns from a teammate's dish stands under the star's name") {
    LivingHouse house(ChannelType::Cocina, 5, {"house=3", "level=20", "team=1"});
    UIController& screens = *UIController::instance;
    const Engine::Video video = Videos::Edited(MakeVideo(Game::instance->player.at(1)->vidstarID));
    screens.ShowVideoResult(video.get());
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::VideoResult); }, 5));
    const auto& result = dynamic_cast<UIVideoResult&>(*screens.GetScreen(EPopup::VideoResult));
    CHECK(result.extraSkills.front()->title->text->find(house.engine().vidstar->name()) != std::string::npos);
}

TEST_CASE("who can't edit on a worn-out computer doesn't freeze, and goes on after the repair") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    PlayerStateManager& leo = *Game::instance->player[1];
    const Engine::Video video = AskForVideo(leo);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return video->status == Step::Editing; }, 300));
    for (TComputer* computer : FindThings<TComputer>()) computer->SetRemainingLifetime(0);
    leo.CancelAllOrders();
    const auto doesSomethingElse = [&] {
        return leo.currentStateEnum == EPlayerStates::PS_Dance ||
               leo.currentStateEnum == EPlayerStates::PS_UseFreezer;
    };
    CHECK(LiveUndisturbedUntil(house, doesSomethingElse, 250));
    REQUIRE(video->status == Step::Editing);
    for (TComputer* computer : FindThings<TComputer>()) computer->Repair();
    CHECK(LiveUndisturbedUntil(house, [&] { return video->status == Step::Pending; }, 300));
}

// Accepts a friend's request for a video about `subject`, made with `tool`, and hands it on to the teammate.
static Story& HandOn(EStoryType kind, VideoType type, std::int64_t subject, std::int64_t tool,
                     std::int64_t teammate) {
    StoryFactory& stories = *Engine::Get()->storyFactory;
    const auto design = StoryDAO::GetStoryData(kind);
    Story* const story = stories.NewStory(design);
    REQUIRE(story);
    story->GenerateFirstTime(*design, 8);
    story->data->Id_vidstar = MakeFriend(EFriendRelation::Friend).Vidstar;
    story->data->Finish_date = 8;
    story->data->Param1 = subject;
    story->data->Param2 = std::int64_t(type);
    story->data->Param3 = tool;
    story->LoadStory(*story->data);
    stories.AcceptStory(*story);
    story->AssignStory(teammate);
    return *story;
}

TEST_CASE("a commission that is handed on becomes one video, with the teammate's name") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const PlayerStateManager& leo = *Game::instance->player[1];
    const StoryFactory& stories = *house.engine().storyFactory;
    HandOn(EStoryType::MakeVideoGaming, VideoType::Review,
           GamingGamesOwnedDAO::GetGamesOwned().front()->Id_game, 0, leo.vidstarID);
    Engine::Video video;
    REQUIRE(LiveUndisturbedUntil(
        house,
        [&] {
            return (video = house.engine().GetCurrentWorkingVideo(leo.vidstarID)) &&
                   video->status == Step::Pending;
        },
        300));
    CHECK(stories.GetStory(*StoryDAO::GetAssignedStory(leo.vidstarID))->IsValidVideo(*video));
    CHECK(video->data->Title.find(leo.vidstar->name()) != std::string::npos);
    Publish(*video);
    LiveUndisturbedUntil(house, [] { return false; }, 50);
    CHECK(std::ranges::count_if(DAO::DAOExcel::Video->fill(),
                                [&](auto* row) { return row->Id_vidstar == leo.vidstarID; }) == 1);
}

TEST_CASE("a teammate whose video for a network still gathers views begins the next request") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const std::int64_t leo = Game::instance->player[1]->vidstarID;
    const std::int64_t game = GamingGamesOwnedDAO::GetGamesOwned().front()->Id_game;
    Story& first = HandOn(EStoryType::MakeVideoGaming, VideoType::Review, game, 0, leo);
    first.data->Network = 1;
    first.data->Min_views = 1'000'000'000;
    const auto makes = [&](VideoType type, Step step) {
        return LiveUndisturbedUntil(
            house,
            [&] {
                const Engine::Video video = house.engine().GetCurrentWorkingVideo(leo);
                return video && video->videoType == type && video->status == step;
            },
            300);
    };
    REQUIRE(makes(VideoType::Review, Step::Pending));
    const Engine::Video sent = house.engine().GetCurrentWorkingVideo(leo);
    Publish(*sent);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return sent->status == Step::Published; }, 100));
    Story& next = HandOn(EStoryType::MakeVideoGaming, VideoType::Gameplay, game, 0, leo);
    next.data->Finish_date = first.data->Finish_date + 1;
    CHECK(makes(VideoType::Gameplay, Step::Recording));
    sent->status = Step::Ended;  // with too few views, so the first request needs another video
    constexpr int discardVideo = 869;
    Game::instance->player[1]->GetObject().FindComponent<TPlayer>()->OnActionClicked(discardVideo);
    CHECK(next.data->Id_colaborator == 0);
    CHECK(first.data->Id_colaborator == leo);
}

TEST_CASE(
    "whoever lacks the tool for a request begins with the one that was named, or is free when it is over") {
    using enum UtensilioDAO::Utensilio;
    LivingHouse house(ChannelType::Cocina, 5, withTwo);
    PlayerStateManager& leo = *Game::instance->player[1];
    for (const auto pan : {Pan1, Pan2, Pan3})
        UtensilioDAO::SetUtensilioOwnedState(int(pan), PuchaseState::NotOwned);
    Story& request = HandOn(EStoryType::MakeVideoCocina, VideoType::Receta,
                            CocinaLibraryDAO::GetOwnedRecetas(0, 1, -1).at(0)->Id, int(Pan3), leo.vidstarID);
    const std::string pan = UtensilioDAO::GetUtensilioName(int(Pan1));
    CHECK(CommissionVideos::WhatToBuyFor(*request.data).about == pan);
    const auto waits = [&] { return leo.currentStateEnum == EPlayerStates::PS_StandAngry; };
    REQUIRE(LiveUndisturbedUntil(house, waits, 60));
    const auto working = [&] { return house.engine().GetCurrentWorkingVideo(leo.vidstarID); };
    SUBCASE("it, or a better one, is bought") {
        int bought = int(Pan1);
        SUBCASE("it") {}
        SUBCASE("a better one") {
            bought = int(Pan2);
        }
        house.engine().purchaseUtensilio(*UtensilioDAO::GetById(bought), 0);
        CHECK_FALSE(CommissionVideos::WhatToBuyFor(*request.data));
        for (const std::string_view reason : {"refused_parcel", "refused_in_parcel"}) {
            CAPTURE(reason);
            REQUIRE(LiveUndisturbedUntil(
                house, [&] { return CommissionVideos::WhatIsMissing(*working()).key == reason; }, 60));
        }
        house.Order(EOrderActions::OA_BoxOpen, FindThing<TBoxGift>());
        REQUIRE(LiveUndisturbedUntil(house, [&] { return working()->status == Step::Pending; }, 300));
        CHECK(request.IsValidVideo(*working()));
    }
    SUBCASE("the request is over") {
        const std::int64_t recipe = request.data->Param1;
        for (DAO::Cocina_receta_owned* row : DAO::DAOExcel::Cocina_receta_owned->fill())
            row->Borrowed = row->Id_receta == recipe;
        SUBCASE("too late") {
            request.data->Finish_date = house.engine().current_day;
        }
        SUBCASE("the channel leaves the network that asked") {
            request.data->Network = 1;
            house.engine().storyFactory->RemovePendingNetworkStories(true);
        }
        SUBCASE("the star has made the video") {
            DAO::Video video;
            dynamic_cast<VideoCommission&>(request).Complete(video);
        }
        CHECK(LiveUndisturbedUntil(house, [&] { return !working() && !waits(); }, 60));
        CHECK(CocinaRecetaOwnedDAO::isRecetaOwned(recipe) == PuchaseState::NotOwned);
    }
}

TEST_CASE("a holiday in the middle of a video lasts through a save, and work goes on afterwards") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const std::int64_t id = Game::instance->player[1]->vidstarID;
    const auto leo = [&] { return Game::instance->GetPlayerFromId(id); };
    AskForVideo(*leo());
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return leo()->currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; }, 60));
    Team().SendToVacation(*leo()->vidstar);
    Team().GetContract(id)->End_vacation = std::floor(house.engine().current_day) + 2;
    REQUIRE(LiveUndisturbedUntil(house, [&] { return !leo()->GetObject().IsActive(); }, 30));
    house.GoOnFrom(house.Save());
    REQUIRE(Game::instance->player.size() == 3);
    house.LiveSeconds(10);
    CHECK_FALSE(leo()->GetObject().IsActive());
    REQUIRE(LiveUndisturbedUntil(house, [&] { return leo()->GetObject().IsActive(); }, 300));
    CHECK_FALSE(Team().GetContract(id)->Is_on_vacation);
    const Engine::Video video = AskForVideo(*leo());
    CHECK(LiveUndisturbedUntil(house, [&] { return video->status == Step::Pending; }, 300));
}

TEST_CASE("a teammate who is at work when the house is left finishes the video in the next one") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "furnished=1", "team=1"});
    const Game::Character leo = Game::instance->player[1];
    const Engine::Video video = AskForVideo(*leo);
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return leo->currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; }, 60));
    Game::instance->ChangeHouse(-1);
    REQUIRE(house.LiveUntil(
        [] { return Game::instance && Game::instance->loaded && Game::instance->num_house == 3; }, 120));
    CHECK(LiveUndisturbedUntil(house, [&] { return video->status == Step::Pending; }, 500));
}

TEST_CASE("the star moves, also if a teammate's video is set up while she sleeps before it") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20", "furnished=1", "team=1", "quiet=1"});
    house.engine().vidstar->SetEnergy(20);
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
    Game::instance->ChangeHouse(-1);
    const std::int64_t teammate = Game::instance->player.at(1)->vidstarID;
    VideoOrder::Begin(*Game::instance->player.at(1), MakeVideo(teammate));
    REQUIRE(LiveUndisturbedUntil(house, [] { return Ui::IsScreenActive(EPopup::Creativity); }, 60));
    house.LiveSeconds(.5f);
    auto& setUp = dynamic_cast<UIVideoCreativity&>(*UIController::instance->GetScreen(EPopup::Creativity));
    for (const auto& list : {setUp.dropResolution, setUp.dropMicFilter, setUp.dropMicRecording})
        list->Choose(1);
    setUp.ButtonNext(false);
    setUp.StartVideoButton(false);
    CHECK(house.player().IsOrderEnqueued(EOrderActions::OA_Move));
}

TEST_CASE("a teammate's video is set up after the star's selfie") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "phone=3", "team=2", "quiet=1"});
    PlayerStateManager& leo = *Game::instance->player[1];
    VideoOrder::Begin(leo, MakeVideo(leo.vidstarID));
    house.player().ChangeState(EPlayerStates::PS_Selfie);
    REQUIRE(house.LiveUntil([] { return SelfieCamera::instance->IsActive(); }, 5));
    REQUIRE(house.LiveUntil([&] { return leo.currentStateEnum == EPlayerStates::PS_StandThink; }, 30));
    house.LiveSeconds(5);
    CHECK(SelfieCamera::instance->IsActive());
    SelfieCamera::instance->DeactivateSelfie();
    CHECK(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Creativity); }, 5));
}

TEST_CASE("a teammate who may decide about a video gives it a name and begins at once") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "money=50000", "team=1", "hour=9"});
    PlayerStateManager& leo = *Game::instance->player[1];
    auto& mind = dynamic_cast<AI_Colaborator&>(*leo.currentAI);
    SUBCASE("instead of a pastime") {
        PlayAtComputer(house, leo);
    }
    SUBCASE("instead of a break") {
        PlayAtComputer(house, leo);
        const auto rests = [&] {
            return mind.informativeLastCanDo == AI_Colaborator::ECanDO::None && !mind.forceMove;
        };
        REQUIRE(LiveUndisturbedUntil(house, rests, 100));
    }
    const Engine::Video video = MakeVideo(leo.vidstarID);
    VideoOrder::Begin(leo, video);
    REQUIRE(LiveUndisturbedUntil(house, [] { return Ui::IsScreenActive(EPopup::Creativity); }, 60));
    house.LiveSeconds(.5f);
    dynamic_cast<UIVideoCreativity&>(*UIController::instance->GetScreen(EPopup::Creativity)).ButtonChange();
    const auto records = [&] { return leo.currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; };
    CHECK(LiveUndisturbedUntil(house, records, 10));
    CHECK(video->data->Title.find(leo.vidstar->name()) != std::string::npos);
}

TEST_CASE("a teammate with a video to make leaves the computer to the star who is on the way there") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "money=50000", "team=1", "hour=9"});
    PlayerStateManager &star = house.player(), &leo = *Game::instance->player[1];
    PlayAtComputer(house, leo);
    const Engine::Video own = MakeVideo(star.vidstarID);
    Videos::SetUp(*own);
    own->status = Step::Recording;
    house.engine().videoMaker.push_back(own);
    star.EnqueueAction({EOrderActions::OA_CreateVideo, star});
    AskForVideo(leo);
    CHECK(LiveUndisturbedUntil(
        house, [&] { return star.currentStateEnum == EPlayerStates::PS_ComputerUse; }, 20));
}

TEST_CASE(
    "a star and a teammate who both have a video to cut at the only computer cut it one after the other") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "money=50000", "team=1", "hour=9"});
    PlayerStateManager &star = house.player(), &leo = *Game::instance->player[1];
    PlayAtComputer(house, leo);
    const Engine::Video own = AskForVideo(star), theirs = AskForVideo(leo);
    own->status = theirs->status = Step::Editing;
    star.EnqueueAction({EOrderActions::OA_CreateVideo, star});
    CHECK(LiveUndisturbedUntil(house, [&] { return own->status == Step::Pending; }, 200));
    CHECK(theirs->status == Step::Editing);  // the star was on the way there, and came first
    CHECK(LiveUndisturbedUntil(house, [&] { return theirs->status == Step::Pending; }, 300));
}

TEST_CASE("a teammate who comes to film lets the star finish a chat at the computer") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "money=50000", "team=1", "hour=9"});
    PlayerStateManager &star = house.player(), &leo = *Game::instance->player[1];
    AskForVideo(leo);
    const auto isOnTheWay = [&] {
        return leo.currentStateEnum == EPlayerStates::PS_Walk &&
               leo.currentOrder == EOrderActions::OA_CreateVideo;
    };
    REQUIRE(LiveUndisturbedUntil(house, isOnTheWay, 60));
    star.GetObject().SetPosition(ComputerAt(0)->trStart->GetPosition());
    OrderQueue chat(EOrderActions::OA_ChatWithFriend, star);
    chat.friendData = &MakeFriend(EFriendRelation::Friend);
    REQUIRE(star.EnqueueAction(std::move(chat)));
    const auto chats = [&] {
        return star.currentStateEnum == EPlayerStates::PS_ComputerUse &&
               star.vidstar->action() == VidstarAction::ChatingFriend;
    };
    REQUIRE(LiveUndisturbedUntil(house, chats, 10));
    REQUIRE(LiveUndisturbedUntil(house, [&] { return !isOnTheWay(); }, 20));
    house.LiveSeconds(1);
    CHECK(chats());
}

TEST_CASE("a teammate's video can be set up at the computer of a video that the player has paused") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "money=50000", "team=1", "hour=9"});
    PlayerStateManager& leo = *Game::instance->player[1];
    FilmAt(house, *ComputerAt(0));
    house.player().PauseCurrentAction();
    VideoOrder::Begin(leo, MakeVideo(leo.vidstarID));
    REQUIRE(LiveUndisturbedUntil(house, [] { return Ui::IsScreenActive(EPopup::Creativity); }, 60));
    house.LiveSeconds(.5f);
    const auto& setUp =
        dynamic_cast<UIVideoCreativity&>(*UIController::instance->GetScreen(EPopup::Creativity));
    for (const auto& list : {setUp.dropResolution, setUp.dropMicFilter, setUp.dropMicRecording})
        list->picked.Raise(1);
    CHECK(setUp.buttonAuto->interactable);
}

TEST_CASE("who is fired at work, or while away, leaves nothing behind") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const Game::Character leo = Game::instance->player[1], ada = Game::instance->player[2];
    const std::int64_t leosId = leo->vidstarID;
    AskForVideo(*leo);
    Team().SendToVacation(*ada->vidstar);
    REQUIRE(LiveUndisturbedUntil(
        house,
        [&] {
            return leo->currentStateEnum == EPlayerStates::PS_ComputerPlayAuto &&
                   !ada->GetObject().IsActive();
        },
        60));
    Fire(leosId);
    Fire(ada->vidstarID);
    CHECK(LiveUndisturbedUntil(house, [&] { return !leo && !ada; }, 30));
    CHECK(Everybody().size() == 1);
    CHECK(Team().Number() == 1);
    CHECK_FALSE(house.engine().GetCurrentWorkingVideo(leosId));
    CHECK_FALSE(FindThing<TComputer>([](TComputer& one) { return one.isBeingUsed || one.NextUser(); }));
}

TEST_CASE("the team is still at a late party at home after loading") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=1", "quiet=1", "hour=21"});
    BeginParty(house.engine(), .5f);
    const float late = std::floor(house.engine().current_day) + 23.6f / 24;
    REQUIRE(LiveUndisturbedUntil(house, [&] { return house.engine().current_day > late; }, 90));
    REQUIRE(Game::instance->IsPartyOn());
    house.GoOnFrom(house.Save());
    CHECK(Game::instance->player[1]->GetObject().IsActive());
}

TEST_CASE("firing costs the more, the longer the contract would have run") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const VidstarController& leo = *Game::instance->player[1]->vidstar;
    DAO::Collaborator_contract& contract = *Team().GetContract(leo.GetID());
    const auto salariesFor = [&](int months) {
        contract.End_date = house.engine().current_day + float(30 * months + 1);
        return Team().GetMoneyFirecollaborator(leo) / contract.Salary;
    };
    const auto& keys = *DAO::DAOExcel::Collaborator_keys;
    CHECK(salariesFor(0) == 1);
    CHECK(salariesFor(2) == 1 + keys.collaborator_fire_cost_month_2->Value);
    CHECK(salariesFor(4) == 1 + keys.collaborator_fire_cost_month_4->Value);
    CHECK(salariesFor(9) == 1 + keys.collaborator_fire_cost_month_6->Value);
}

TEST_CASE("who can't be paid off stays, and their contract is put away") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const Game::Character leo = Game::instance->player[1];
    UIController& screens = *UIController::instance;
    screens.ShowProfile(leo->vidstar.Get(), true);
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::Stats); }, 10));
    UIMyInfoColabPopup& panel = *dynamic_cast<UIMyInfoScreen&>(*screens.GetScreen(EPopup::Stats)).collabPopup;
    panel.Show(*leo->vidstar);
    house.engine().SetMoney(Team().GetMoneyFirecollaborator(*leo->vidstar) - 1);
    const float before = house.engine().Money();
    panel.buttonDespedir->Click();
    house.LiveSeconds(1.5f);
    screens.globalAlertPopup->acceptBut->Click();
    CHECK(screens.globalAlertPopup->isVisible());  // the popup says why Leo stays
    CHECK_FALSE(panel.GetObject().IsActive());
    CHECK(screens.IsScreenActive(EPopup::Stats));
    CHECK(Team().GetContract(leo->vidstarID));
    CHECK(house.engine().Money() == before);
}

TEST_CASE("a firing never says that the star has too much to do") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const Game::Character leo = Game::instance->player[1];
    const std::int64_t id = leo->vidstarID;
    for (int i = 0; i < 4; ++i) REQUIRE(house.Order(EOrderActions::OA_Rest, FindThing<TBed>()));
    TeamDecisions::OfferFiring(*leo->vidstar);
    house.LiveSeconds(1.5f);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    Listener player(house);
    player.Listen();
    CHECK_FALSE(player.HasHeard("refused_full_des"));
    CHECK_FALSE(Team().IsCollaborator(id));
}

TEST_CASE("the star doesn't stand and wait for a teammate who has gone on holiday, but says so") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const std::int64_t id = Game::instance->player[1]->vidstarID;
    const auto leo = [&] { return Game::instance->GetPlayerInSceneWithId(id); };
    Team().SendToVacation(*leo()->vidstar);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return !leo()->GetObject().IsActive(); }, 60));
    for (const bool leaves : {false, true}) {
        CAPTURE(leaves);
        Ask(house, *leo(), EFriendActions::Hug);
        if (leaves) house.GoOnFrom(house.Save());
        CHECK(house.LiveUntil([] { return UIController::instance->IsTherePopupVisible(); }, 5));
        CHECK(house.player().currentOrder == EOrderActions::OA_None);
        Listener(house).Listen();
    }
}

TEST_CASE(
    "each homecoming warns again that a contract ends soon, but the phone lists it once for each teammate") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=2", "quiet=1"});
    const Collaborators& team = *house.engine().collaborators;
    for (const auto& teammate : team.collaborators | std::views::drop(1)) {
        teammate->SetName("Sam");
        team.GetContract(teammate->GetID())->End_date = house.engine().current_day + 10;
    }
    for (int time = 0; time < 3; ++time) {
        house.GoOnFrom(house.Save());
        house.LiveSeconds(1);
        for (const auto& teammate : house.engine().collaborators->collaborators | std::views::drop(1))
            CHECK(Ui::IsTold(News::EType::END_CONTRACT, teammate->GetID()));
        Ui::Withdraw(News::EType::END_CONTRACT);  // as when the player closes them
    }
    const auto isWarning = [](const DAO::Notificaciones* row) {
        return row->Type == int(News::EType::END_CONTRACT);
    };
    CHECK(std::ranges::count_if(DAO::DAOExcel::Notificaciones->fill(), isWarning) == 2);
}

TEST_CASE("news about a contract are there as long as they are true, and who is hired again comes rested") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20", "team=1", "quiet=1"});
    house.LiveSeconds(2);
    const std::int64_t leo = house.engine().collaborators->collaborators.at(1)->GetID();
    const auto isTold = [&] {
        house.LiveSeconds(5);
        return Ui::IsTold(News::EType::END_CONTRACT, leo);
    };
    const auto endIn = [&](float days) {
        Collaborators& team = *house.engine().collaborators;
        team.GetContract(leo)->End_date = house.engine().current_day + days;
        team.UpdateDay(house.engine().current_day);
    };
    const auto hire = [&] { house.engine().collaborators->NewContract(leo, 60, 100); };
    for (int contract = 0; contract < 2; ++contract) {
        endIn(10);
        CHECK(isTold());
        hire();
        CHECK_FALSE(isTold());
    }
    const auto lastEvening = house.engine().collaborators->GetContract(leo);
    lastEvening->End_date = house.engine().current_day - .01f;
    CHECK(Collaborators::TimeLeft(*lastEvening) == "The contract ends in 1h.");
    endIn(-1);
    house.GoOnFrom(house.Save());
    CHECK(isTold());
    house.Live(12);
    hire();
    FriendData::IncreaseRelation(*FriendData::GetByVidstar(leo), false);
    CHECK_FALSE(isTold());
    CHECK(VidstarDAO::GetVidstarController(leo)->energy() > 90);
}

TEST_CASE("whoever is hired as a guest puts away the glass and the sign of a visitor") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20", "hour=10", "quiet=1"});
    DAO::Friend_data& row = MakeFriend(EFriendRelation::Friend);
    Game& game = *Game::instance;
    const auto come = [&](std::string behaviour) {
        game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(row.Vidstar), behaviour, -1, -1, {}));
    };
    SUBCASE("a dancer's glass") {
        come("AI_Party");
        game.GetPlayerInSceneWithId(row.Vidstar)->GiveDrink();
    }
    SUBCASE("the sign of a question") {
        come("AI_Talk");
    }
    const Game::Character guest = game.GetPlayerInSceneWithId(row.Vidstar);
    REQUIRE((guest->goDrink || guest->goAlertSign));
    REQUIRE(house.LiveUntil([&] { return guest->currentStateEnum == EPlayerStates::PS_Idle; }, 30));
    TeamDecisions::Hire(*guest->vidstar, 93);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return guest->isCollaborator; }, 60));
    CHECK_FALSE(guest->goDrink);
    CHECK_FALSE(guest->hasDrink);
    CHECK_FALSE(guest->goAlertSign);
}

TEST_CASE("who is called off while away comes home, from a holiday when it is over") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const Game::Character leo = Game::instance->player[1], ada = Game::instance->player[2];
    const auto isHere = [](const Game::Character& one) { return one->GetObject().IsActive(); };
    leo->vidstar->SetEnergy(5);
    Team().SendToVacation(*ada->vidstar);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return !isHere(leo) && !isHere(ada); }, 60));
    leo->CancelAllOrders();
    ada->CancelAllOrders();
    CHECK(house.player().currentStateEnum != EPlayerStates::PS_EnterHouse);
    CHECK(LiveUndisturbedUntil(house, [&] { return isHere(leo); }, 5));
    CHECK_FALSE(isHere(ada));
    Team().GetContract(ada->vidstarID)->End_vacation = house.engine().current_day;
    CHECK(LiveUndisturbedUntil(house, [&] { return isHere(ada); }, 200));
}

TEST_CASE("a teammate finishes a course alone, and leaves as a friend when the contract runs out") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const Game::Character leo = Game::instance->player[1];
    const std::int64_t id = leo->vidstarID;
    Courses& courses = *house.engine().courses;
    courses.StartCourse(*courses.GetCourse(0), id);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return courses.GetIsCoursePending(id); }, 300));
    CHECK(LiveUndisturbedUntil(house, [&] { return leo->currentStateEnum != EPlayerStates::PS_Study; }, 20));
    Team().GetContract(id)->End_date = house.engine().current_day;
    CHECK(LiveUndisturbedUntil(house, [&] { return !leo; }, 150));
    CHECK(FriendData::GetByVidstar(id)->Relation == std::int64_t(EFriendRelation::Friend));
    CHECK(Game::instance->player.size() == 2);
}

TEST_CASE(
    "a contract that runs out waits for a finished video, and an unfinished one is named when it goes") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    PlayerStateManager& leo = *Game::instance->player[1];
    const std::int64_t id = leo.vidstarID;
    const auto contractEnds = [&] {
        float& end = Team().GetContract(id)->End_date;
        end = house.engine().current_day - .05f;
        Team().UpdateDay(house.engine().current_day);
    };
    SUBCASE("finished") {
        const Engine::Video video = Videos::Edited(MakeVideo(id));
        video->status = Step::Pending;
        contractEnds();
        REQUIRE(Team().IsCollaborator(id));
        CHECK(Team().GetContract(id)->End_date > house.engine().current_day);
        CHECK(house.engine().GetCurrentWorkingVideo(id) == video);
        Videos::Sent(video);
        contractEnds();
        CHECK_FALSE(Team().IsCollaborator(id));
        CHECK(std::ranges::count(house.engine().videoMaker, video) == 1);
    }
    SUBCASE("unfinished") {
        AskForVideo(leo);
        const auto isFilming = [&] { return leo.currentStateEnum == EPlayerStates::PS_ComputerPlayAuto; };
        REQUIRE(LiveUndisturbedUntil(house, isFilming, 60));
        house.engine().GetCurrentWorkingVideo(id)->data->Title = "Crabs";
        SUBCASE("at the end of the contract") {
            contractEnds();
        }
        SUBCASE("because the teammate is angry, and refuses to talk") {
            DAO::Friend_data& row = *FriendData::GetByVidstar(id);
            row.Level = -1;
            row.Affinity = -1000;
            CHECK_FALSE(house.engine().npc->WillAcceptAction(EFriendActions::Talk, id));
        }
        CHECK_FALSE(Team().IsCollaborator(id));
        const std::string farewell = leo.vidstar->name() + " left. Unfinished: “Crabs”";
        const auto told = DAO::DAOExcel::Notificaciones->fill();
        CHECK(std::ranges::count(told, farewell, &DAO::Notificaciones::Des) == 1);
        CHECK(std::ranges::count(told, "A video is gone", &DAO::Notificaciones::Title) == 0);
    }
}

TEST_CASE("a teammate who has gone home to sleep comes back, also if their course is looked at meanwhile") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=1"});
    const PlayerStateManager& leo = *Game::instance->player.at(1);
    Courses& courses = *house.engine().courses;
    courses.StartCourse(*courses.GetCourse(0), leo.vidstarID);
    courses.Update(100, 100, leo.vidstarID);
    leo.vidstar->SetEnergy(10);
    const auto sleeps = [&] { return leo.vidstar->action() == VidstarAction::Resting; };
    REQUIRE(LiveUndisturbedUntil(house, sleeps, 60));
    Ui::ShowScreen(FinishedCourse{leo.vidstarID});
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CourseResults); }, 10));
    Ui::HideScreen(EPopup::CourseResults);
    house.LiveSeconds(1);
    CHECK(sleeps());
    CHECK(LiveUndisturbedUntil(house, [&] { return leo.GetObject().IsActive(); }, 120));
}

TEST_CASE("a double click on the face of a teammate whose course is over shows once what was learnt") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=1", "quiet=1"});
    const PlayerStateManager& leo = *Game::instance->player.at(1);
    Courses& courses = *house.engine().courses;
    courses.StartCourse(*courses.GetCourse(0), leo.vidstarID);
    courses.Update(100, 100, leo.vidstarID);
    const auto faces = platform::World::Get().FindComponents<UIGameCollaboratorButton>();
    REQUIRE(faces.size() > 1);
    for (int click = 0; click < 2; ++click) {
        faces[1]->OnSelectButton();
        house.Frame();
    }
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CourseResults); }, 10));
    house.LiveSeconds(2);
    REQUIRE(Ui::IsScreenActive(EPopup::CourseResults));
    CHECK(platform::World::Get().FindComponent<UICourseResult>()->titulo->text.Get() ==
          Courses::GetLocalizedName(0));
}

TEST_CASE("what the star does goes on while the course of a former teammate is looked at") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20"});
    house.engine().vidstar->SetEnergy(30);
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
    REQUIRE(LiveUndisturbedUntil(
        house, [&] { return house.engine().vidstar->action() == VidstarAction::Resting; }, 30));
    house.engine().OnCourseComplete(VidstarDAO::GetOtherVidstars().front()->Id);
    CHECK(house.player().currentAction == EPlayerActions::PA_UseBed);
}

TEST_CASE("whose contract ends during a course can be talked to, and hired again to go on with it") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const Game::Character leo = Game::instance->player[1];
    Courses& courses = *house.engine().courses;
    courses.StartCourse(*courses.GetCourse(0), leo->vidstarID);
    CHECK_FALSE(Workload(*leo).isFree);
    FriendData::DecreaseRelation(*FriendData::GetByVidstar(leo->vidstarID));
    REQUIRE(LiveUndisturbedUntil(house, [&] { return leo->isFriend; }, 5));
    CHECK(Workload(*leo).isFree);
}

TEST_CASE("a teammate without work passes the time, eats, talks, and sleeps at home") {
    LivingHouse house(ChannelType::Gaming, 5, withTwo);
    const PlayerStateManager& leo = *Game::instance->player[1];
    std::map<EPlayerStates, int> days;  // frames that Leo spent in each state
    int awake = 0, inTheNight = 0, asleep = 0;
    const float begin = std::ceil(house.engine().current_day), end = begin + 5;
    while (house.engine().current_day < end) {
        if (UIController::instance->IsThereSomePopupOrScreenVisible()) UIController::instance->Reset();
        house.Frame(.1f);
        const float hour = (house.engine().current_day - begin) * 24;
        if (hour < 12) continue;
        if (std::fmod(hour, 24.f) > 3 && std::fmod(hour, 24.f) < 6)
            ++inTheNight, asleep += !leo.GetObject().IsActive();
        if (leo.GetObject().IsActive()) ++awake, ++days[leo.currentStateEnum];
    }
    CHECK(asleep == inTheNight);
    CHECK(awake > inTheNight * 3);
    CHECK(days[EPlayerStates::PS_Dance] < awake / 3);
    CHECK(days[EPlayerStates::PS_UseFreezer] > 0);
    CHECK(days[EPlayerStates::PS_Talk] > 0);
}

TEST_CASE("a teammate who has more to say doesn't go home after the first sentence") {
    LivingHouse house(ChannelType::Moda, 5,
                      {"house=5", "level=32", "story=Casa6_Inicio", "hired=1", "day=.4"});
    REQUIRE(house.LiveUntil(Ui::IsTherePopupVisible, 20));
    const Game::Character teammate = Game::instance->player.at(1);
    auto& mind = dynamic_cast<AI_Colaborator&>(*teammate->currentAI);
    mind.colaborator->SetEnergy(1);
    // Start away from the door, because a teammate who goes through it can't be called back.
    teammate->chrMoveto->agent->Warp(FindThing<TBed>()->trStart->GetPosition());
    mind.ForceGoToSleep();
    for (int sentence = 0; sentence < 2; ++sentence) {
        CAPTURE(sentence);
        REQUIRE(house.LiveUntil(Ui::IsTherePopupVisible, 5));
        house.LiveSeconds(1);
        CHECK(teammate->GetObject().IsActive());
        CHECK(teammate->currentStateEnum == EPlayerStates::PS_Idle);
        UIController::instance->popBi->OnButtonOk();
    }
    CHECK(house.LiveUntil([&] { return !teammate->GetObject().IsActive(); }, 90));
}

TEST_CASE("a tired teammate goes home only after all that the star was told to do with them") {
    for (const auto& [hour, energy] : {std::pair("hour=12", 1.f), {"hour=23.6", 100.f}}) {
        CAPTURE(hour);
        LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=2", "quiet=1", hour});
        const Game::Character teammate = Game::instance->player.at(1);
        Ask(house, *teammate, EFriendActions::Hug);
        Ask(house, *teammate, EFriendActions::Gift);
        const auto walks = [&] { return house.player().currentStateEnum == EPlayerStates::PS_Walk; };
        REQUIRE(LiveUndisturbedUntil(house, walks, 5));
        teammate->vidstar->SetEnergy(energy);
        dynamic_cast<AI_Colaborator&>(*teammate->currentAI).initialDelay = 0;
        for (const EPlayerStates together : {EPlayerStates::PS_Hug, EPlayerStates::PS_Gift}) {
            CAPTURE(NameOf(together));
            CHECK(LiveUndisturbedUntil(house, [&] { return teammate->currentStateEnum == together; }, 20));
        }
        const auto leaves = [&] { return teammate->currentAction == EPlayerActions::PA_ExitHouse; };
        CHECK(LiveUndisturbedUntil(house, leaves, 20));
    }
}

TEST_CASE("a hug waits for the morning if the game was left at bedtime") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=2", "quiet=1", "hour=23.6"});
    Ask(house, *Game::instance->player.at(1), EFriendActions::Hug);
    const auto walks = [&] { return house.player().currentStateEnum == EPlayerStates::PS_Walk; };
    REQUIRE(LiveUndisturbedUntil(house, walks, 5));
    house.GoOnFrom(house.Save());
    const PlayerStateManager& teammate = *Game::instance->player.at(1);
    CHECK_FALSE(teammate.IsActive());
    CHECK(LiveUndisturbedUntil(
        house, [&] { return teammate.currentStateEnum == EPlayerStates::PS_Hug && teammate.IsActive(); },
        60));
}

TEST_CASE("teammates who sleep at home when a house is entered come in the morning") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=2", "day=.98", "quiet=1"});
    const auto isSomebodyHere = [] {
        return std::ranges::any_of(Game::instance->player, [](const Game::Character& one) {
            return !one->IsMainPlayer() && one->GetObject().IsActive();
        });
    };
    const float morning = std::ceil(house.engine().current_day) + 7.f / 24;
    for (int times = 0; times < 2; ++times) {
        CHECK_FALSE(LiveUndisturbedUntil(house, isSomebodyHere, 5));
        house.GoOnFrom(house.Save());
    }
    REQUIRE(LiveUndisturbedUntil(house, isSomebodyHere, 120));
    CHECK(house.engine().current_day >= morning);
    house.LiveSeconds(20);
    CHECK(isSomebodyHere());
}

TEST_CASE("teammates who arrive at the same time come in one after the other") {
    constexpr float apart = .3f;  // metres
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20", "team=3", "quiet=1", "hour=9"});
    const std::vector<Game::Character> team(Game::instance->player.begin() + 1, Game::instance->player.end());
    for (const auto& one : team) Game::instance->OnRestingComplete(one->vidstarID);
    float least = 1;
    CHECK(house.LiveUntil(
        [&] {
            for (const auto& one : team)
                for (const auto& other : team)
                    if (const vec3 place = one->GetObject().GetPosition(); one != other && place.y > -1)
                        least = std::min(least, glm::distance(place, other->GetObject().GetPosition()));
            return std::ranges::none_of(
                team, [](const auto& one) { return one->currentStateEnum == EPlayerStates::PS_EnterHouse; });
        },
        20));
    CHECK(least > apart);
}

TEST_CASE("on every kind of channel, teammates find something to do and get up from it") {
    for (const ChannelType channel :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        INFO(NameOf(channel));
        LivingHouse house(channel, 5, {"house=3", "level=20", "furnished=1", "team=2"});
        const PlayerStateManager& leo = *Game::instance->player[1];
        const auto isBusy = [&] {
            const EPlayerStates state = leo.currentStateEnum;
            return state != EPlayerStates::PS_Idle && state != EPlayerStates::PS_Walk &&
                   state != EPlayerStates::PS_EnterHouse;
        };
        for (const bool wanted : {true, false, true})
            CHECK(LiveUndisturbedUntil(house, [&] { return isBusy() == wanted; }, 120));
    }
}

TEST_CASE("a party ends during a kiss") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20"});
    DAO::Friend_data& row = MakeFriend(EFriendRelation::Dating);
    row.Affinity = 100;
    PlayerStateManager& partner = DancesAtAParty(house, row);
    Ask(house, partner, EFriendActions::Kiss);
    REQUIRE(
        LiveUndisturbedUntil(house, [&] { return house.player().currentState->IsBodyAtRest("kiss"); }, 20));
    CHECK(Game::instance->friends.size() > 2);
    house.engine().vidstar->SetPartyRemainingTime(0);
    CHECK(LiveUndisturbedUntil(house, [&] { return Everybody().size() == 1 && IsFree(house.player()); }, 40));
    CHECK_FALSE(Game::instance->IsPartyOn());
}

TEST_CASE("who is being asked out when a party ends stays to answer; before and after it, there is a word") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20"});
    DAO::Friend_data& row = MakeFriend(EFriendRelation::Friend);
    row.Affinity = 100;
    row.Level = FriendData::GetNextLevel(row);
    PlayerStateManager& guest = DancesAtAParty(house, row);
    Ask(house, guest, EFriendActions::AskDate);
    house.engine().vidstar->SetPartyRemainingTime(.0001f);
    CHECK(LiveUndisturbedUntil(house, [] { return Ui::IsTold(News::EType::AGENDA); }, 5));
    REQUIRE(LiveUndisturbedUntil(house, [] { return !Game::instance->IsPartyOn(); }, 5));
    CHECK_FALSE(Ui::IsTold(News::EType::AGENDA));  // "The party ends soon" would be wrong now
    CHECK(LiveUndisturbedUntil(
        house, [&] { return row.Relation == int(EFriendRelation::More_than_friends); }, 30));
    CHECK(LiveUndisturbedUntil(house, [&] { return Everybody().size() == 1; }, 40));
}

TEST_CASE("a guest who joins the team while a party ends stays, and the party is over all the same") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20"});
    DAO::Friend_data& row = MakeFriend(EFriendRelation::Friend);
    row.Affinity = 100;
    PlayerStateManager& guest = DancesAtAParty(house, row);
    Ask(house, guest, EFriendActions::AskColaboration);
    REQUIRE(house.LiveUntil([&] { return IsInteraction(house.player().currentAction); }, 10));
    house.engine().vidstar->SetPartyRemainingTime(0);
    CHECK(house.LiveUntil([] { return ThingFinder::Find("The party is over"); }, 60));
    CHECK(guest.isCollaborator);
}

TEST_CASE("a guest who stands right behind two who dance makes room for them") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20", "good_friends=4"});
    ThrowAParty();
    OpenTheDoor(house);
    const auto& guests = Game::instance->friends;
    const auto isDancing = [](const Game::Character& one) {
        return one->currentStateEnum == EPlayerStates::PS_Dance;
    };
    REQUIRE(LiveUndisturbedUntil(house, [&] { return std::ranges::count_if(guests, isDancing) > 1; }, 40));
    const Game::Character partner = *std::ranges::find_if(guests, isDancing);
    const Game::Character other = *std::ranges::find_if(guests.rbegin(), guests.rend(), isDancing);
    Ask(house, *partner, EFriendActions::Dance);
    const SceneObject& star = house.player().GetObject();
    const auto dances = [&] { return house.player().currentStateEnum == EPlayerStates::PS_DanceGangnam; };
    REQUIRE(LiveUndisturbedUntil(house, dances, 20));
    other->chrMoveto->agent->Warp(star.GetPosition() - .4f * star.GetForward());
    const auto hasRoom = [&] {
        return glm::distance(other->GetObject().GetPosition(), star.GetPosition()) > .8f;
    };
    CHECK(LiveUndisturbedUntil(house, hasRoom, 6));
    CHECK(dances());
}

TEST_CASE("who sleeps through the end of a party gets up again") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=20"});
    VidstarController& host = *house.engine().vidstar;
    host.data->Energy = 20;
    ThrowAParty();
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());  // waits until the star is dressed for the party
    REQUIRE(LiveUndisturbedUntil(house, [&] { return host.action() == VidstarAction::Resting; }, 60));
    REQUIRE(Game::instance->IsPartyOn());
    host.SetPartyRemainingTime(0);
    CHECK(LiveUndisturbedUntil(house, [&] { return IsFree(house.player()) && host.energy() > 90; }, 200));
}

TEST_CASE("a full house lives by random wishes, and nobody is stuck, doubled or lost") {
    constexpr float longestDoing = 6;  // days
    const int days = LifeByChance::Wanted("HOUSE_DAYS", 42);
    const auto kind = ChannelType(LifeByChance::Wanted("HOUSE_KIND", int(ChannelType::Gaming)));
    std::vector<std::string> settings{"house=5", "level=40", "money=5000000", "team=4"};
    if (kind == ChannelType::Moda) settings.insert(settings.end(), {"outfits=3", "backdrops=1"});
    LivingHouse house(kind, 5, settings);
    MakeFriend(EFriendRelation::Married);
    house.engine().unexpectedIntruders->Init();
    Random chance(std::uint64_t(LifeByChance::Wanted("HOUSE_SEED", 7)));
    const auto anyOf = [&](const auto& all) { return all[chance.Index(all.size())]; };
    struct Doing {
        EPlayerStates state;
        EPlayerActions action;
        float since;
    };
    std::map<int, Doing> doings;
    int published = 0;

    const auto wish = [&] {
        Engine& engine = house.engine();
        const Game::Character other = anyOf(Everybody()), teammate = anyOf(Game::instance->player);
        const bool isInTeam = !teammate->IsMainPlayer();
        const Engine::Video video = engine.GetCurrentWorkingVideo(teammate->vidstarID);
        const int roll = chance.Range(0, 200);
        if (roll < 50 && !other->IsMainPlayer() && other->GetObject().IsActive()) {
            using enum EFriendActions;
            Ask(house, *other, anyOf(std::array{Talk, Hug, Gift, Dance}));
        } else if (roll < 65) {
            house.player().CancelAllOrders();
        } else if (roll < 75) {
            house.Order(EOrderActions::OA_Rest, FindThing<TBed>());
        } else if (roll < 170 && isInTeam) {
            if (!video) AskForVideo(*teammate);
            if (video && video->status == Step::Pending && !video->data->Publish_asap)
                Publish(*video), ++published;
        } else if (roll < 172 && isInTeam) {
            Team().SendToVacation(*teammate->vidstar);
        } else if (roll < 174 && isInTeam) {
            Fire(teammate->vidstarID);
        } else if (roll < 190 && Team().CanHireMorecollaborators()) {
            DAO::Friend_data& row = *anyOf(FriendData::FindFriends(EFriendRelation::Unknown));
            row.Relation = std::int64_t(EFriendRelation::Friend);
            TeamDecisions::Hire(*VidstarDAO::GetVidstarController(row.Vidstar), 93);
        } else if (roll > 196 && !Game::instance->IsPartyOn()) {
            ThrowAParty();
        }
    };
    const auto look = [&] {
        const float today = house.engine().current_day;
        std::set<int> seen;
        REQUIRE(int(Game::instance->player.size()) == Team().Number());
        for (const Game::Character& one : Everybody()) {
            REQUIRE(seen.insert(one->vidstarID).second);
            Doing& doing = doings[one->vidstarID];
            if (doing.state != one->currentStateEnum || doing.action != one->currentAction ||
                !one->GetObject().IsActive() || (one->IsMainPlayer() && IsFree(*one)))
                doing = {one->currentStateEnum, one->currentAction, today};
            const AI_Base* mind = one->currentAI.Get();
            if (today - doing.since > longestDoing)
                FAIL(one->Path(), " is stuck in ", NameOf(doing.state), ", ", NameOf(doing.action),
                     " on day ", today, ", led by ", std::string(mind ? typeid(*mind).name() : "nobody"));
        }
        std::erase_if(doings, [&](const auto& one) { return !seen.contains(one.first); });
    };

    float nextWish = 0, nextSave = 25;
    for (int frames = 0; house.engine().current_day < float(days); ++frames) {
        REQUIRE(frames < 550 * days);  // else the clock stands still
        if (UIController::instance->IsThereSomePopupOrScreenVisible()) UIController::instance->Reset();
        house.engine().SetSpeedFactor(4);
        house.engine().vidstar->SetHunger(100);
        house.Frame(.1f);
        if (frames % 10 == 0) look();
        const float today = house.engine().current_day;
        if (today >= nextWish) nextWish = today + chance.Range(.05f, .5f), wish();
        if (today >= nextSave) nextSave += 60, house.GoOnFrom(house.Save());
    }
    CHECK(published > days / 12);
}

TEST_SUITE_END();
