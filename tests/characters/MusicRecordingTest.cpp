// What becomes of a planned music video when its instrument changes before it is played.
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Technology_item.h"
#include "platform/render/Renderer.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundOutput.h"
#include "platform/sound/SoundSource.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/ThingToSell.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "tests/characters/Company.h"
#include "tests/characters/Studio.h"
#include "ui/framework/UIController.h"
#include "ui/video/setup/DropDownImproved.h"
#include "ui/video/setup/UIVideoCreativity.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/furnishing/rooms/ObjectsLoaderMusic.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TCroma.h"
#include "world/objects/work/TGenericInstrument.h"

namespace {

struct MusicStudio : Studio {
    explicit MusicStudio(const char* house = "house=3", const char* team = "team=1",
                         const char* day = "day=.4")
        : Studio(ChannelType::Music, {house, "learnt=1", team, day}) {
        engine().AddMoney(50000);
    }

    void Get(Instrument id) {
        engine().purchaseInstrument(*InstrumentDAO::GetInstrument(int(id)));
        REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }, 30));
        Game::instance->box->Open();
        REQUIRE(Until([] { return Game::instance->box->DidEnd(); }, 5));
    }
    void GetGreenScreen() {
        const auto isCroma = [](const DAO::Technology_item* one) {
            return one->Model == int(TechnologyDAO::PCParts::Croma);
        };
        TechnologyDAO::AddPurchaseTech(**std::ranges::find_if(TechnologyDAO::GetAll(), isCroma), 0, true);
        engine().objectsLoader->ReUpdateTech();
        LiveSeconds(1);
    }
    static std::string_view Sell(Instrument id) {
        return Resale::Of({SellType::Instrument, int(id)})->Sell();
    }
    static TGenericInstrument* Find(Instrument id) {
        return FindThing<TGenericInstrument>(
            [id](const TGenericInstrument& one) { return one.instrument == id; });
    }
    PlayerStateManager& GuestWhoPlays(Instrument id) {
        PlayerStateManager& guest = Guest();
        TGenericInstrument& instrument = *Find(id);
        instrument.PlaceAt(engine().objectsLoader->GetFreeMusicSeat(guest, instrument));
        guest.BeginNow({EOrderActions::OA_None, guest, platform::Ref<TObject>(instrument)},
                       EPlayerStates::PS_PlayMusic, EPlayerActions::PA_PlayMusic);
        REQUIRE(Until([&] { return guest.currentStateEnum == EPlayerStates::PS_PlayMusic; }, 20));
        LiveSeconds(8);
        return guest;
    }
    std::shared_ptr<VideoMakerMusic> PlanLesson(Instrument id, const PlayerStateManager* teacher = nullptr) {
        const auto channel = ChannelDAO::getChannel(ChannelType::Music);
        auto video = std::make_shared<VideoMakerMusic>(
            VideoType::Music_Lessons, channel->Id, (teacher ? *teacher : player()).vidstar->GetID(), nullptr,
            &*InstrumentDAO::GetInstrument(int(id)), int(MusicLibraryDAO::MusicSongGenre::Blues));
        video->setTacticNum(1);
        return video;
    }
    std::shared_ptr<VideoMakerMusic> PlanSong(VideoType type, const PlayerStateManager& musician,
                                              Instrument id) const {
        DAO::Music_song* const song = MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0);
        return std::make_shared<VideoMakerMusic>(type, ChannelDAO::getChannel()->Id, musician.vidstarID, song,
                                                 &*InstrumentDAO::GetInstrument(int(id)),
                                                 int(song->Id_genre));
    }
};

}  // namespace

TEST_CASE("a music video is played on the better instrument that came meanwhile") {
    MusicStudio studio;
    studio.Get(Instrument::Piano1);
    const auto video = studio.PlanLesson(Instrument::Piano1);
    studio.Get(Instrument::Piano2);
    studio.Begin(video);
    studio.Record(*video, EPlayerStates::PS_PlayMusic);
    CHECK(video->instrument->Id == int(Instrument::Piano2));
}

TEST_CASE("a music video that makes itself goes on with the better instrument that comes") {
    for (const bool byTeammate : {false, true}) {
        CAPTURE(byTeammate);
        MusicStudio studio;
        studio.Get(Instrument::Piano1);
        PlayerStateManager& musician = *Game::instance->player.at(byTeammate);
        const auto video = studio.PlanLesson(Instrument::Piano1, &musician);
        video->data->Automatic = byTeammate;
        if (byTeammate) Videos::SetUp(*video);
        VideoOrder::Begin(musician, video);
        if (!byTeammate) studio.ThinkOut(*video, true);
        REQUIRE(studio.Until([&] { return musician.currentStateEnum == EPlayerStates::PS_PlayMusicAuto; }));
        studio.LiveSeconds(2);
        studio.Get(Instrument::Piano2);
        CHECK(studio.Until([&] { return video->status > VideoMaker::EState::Recording; }, 120));
        CHECK(video->instrument->Id == int(Instrument::Piano2));
    }
}

TEST_CASE("whoever plays for fun stops when a better instrument takes the place of theirs") {
    const auto isHeard = [] {
        return std::ranges::any_of(
            platform::World::Get().FindComponents<platform::SoundSource>(), [](const auto* source) {
                return source->IsPlaying() && source->GetObject().name.starts_with("instrument");
            });
    };
    platform::SoundOutput::Open(true, true);
    {
        MusicStudio studio("house=3", "team=0");
        studio.Get(Instrument::Ukelele);
        studio.GuestWhoPlays(Instrument::Ukelele);
        REQUIRE(studio.Until(isHeard, 30));
        studio.Get(Instrument::GuitarAcoustic1);
        studio.LiveSeconds(1);
        CHECK_FALSE(isHeard());
    }
    platform::SoundOutput::Close();
}

TEST_CASE(
    "when a better instrument is sold, the one before comes back, and a planned video is played on it") {
    MusicStudio studio("house=2", "team=0");  // no teammate may play the instrument that is sold
    studio.Get(Instrument::Piano1);
    studio.Get(Instrument::Piano2);
    const auto video = studio.PlanLesson(Instrument::Piano2);
    studio.Get(Instrument::SynthAnalog1);
    studio.Get(Instrument::Djembe1);
    CHECK(MusicStudio::Sell(Instrument::Piano2) == "cannot_sell_without_room");
    CHECK(MusicStudio::Sell(Instrument::Djembe1).empty());
    CHECK_FALSE(MusicStudio::Find(Instrument::Piano1));
    CHECK(MusicStudio::Sell(Instrument::Piano2).empty());
    studio.LiveSeconds(.1f);
    CHECK(MusicStudio::Find(Instrument::Piano1));
    studio.Begin(video);
    studio.Record(*video, EPlayerStates::PS_PlayMusic);
    CHECK(video->instrument->Id == int(Instrument::Piano1));
}

TEST_CASE("a music video whose instrument was sold makes room for the next one") {
    MusicStudio studio;
    studio.Get(Instrument::Piano1);
    const auto video = studio.PlanLesson(Instrument::Piano1);
    InstrumentDAO::SellInstrument(int(Instrument::Piano1));
    studio.Begin(video);
    CHECK(studio.Until([&] { return !studio.engine().GetMyVidstarWorkingVideo(); }, 20));
    studio.SeePlayerAtRest();
}

TEST_CASE("who gives up waiting for an instrument leaves it to the others") {
    MusicStudio studio;
    studio.Get(Instrument::Piano1);
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto theirs = studio.PlanLesson(Instrument::Piano1, &teammate);
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    REQUIRE(studio.Until([&] { return teammate.currentStateEnum == EPlayerStates::PS_PlayMusicAuto; }));

    VideoOrder::Begin(studio.player(), studio.PlanLesson(Instrument::Piano1));
    studio.ThinkOut(*studio.engine().GetMyVidstarWorkingVideo());
    studio.LiveSeconds(2);
    VideoOrder::DropVideo(studio.player());
    CHECK(studio.Until([&] { return theirs->status > VideoMaker::EState::Recording; }, 120));
    CHECK(studio.Until([&] { return teammate.currentStateEnum != EPlayerStates::PS_PlayMusicAuto; }, 10));
    CHECK_FALSE(FindThing<TGenericInstrument>([](TGenericInstrument& one) { return one.NextUser(); }));
    for (const auto* seat : platform::World::Get().FindComponents<ObjectsLoaderMusic_SeatDefinition>())
        CHECK_FALSE(seat->isBeingUsed);
}

TEST_CASE("whoever wants to film on a taken instrument is free for something else, however often they ask") {
    MusicStudio studio;
    studio.Get(Instrument::Piano1);
    PlayerStateManager &teammate = *Game::instance->player.at(1), &star = studio.player();
    const auto theirs = studio.PlanLesson(Instrument::Piano1, &teammate);
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    REQUIRE(studio.Until([&] { return teammate.currentStateEnum == EPlayerStates::PS_PlayMusicAuto; }));
    VideoOrder::Begin(star, studio.PlanLesson(Instrument::Piano1));
    studio.ThinkOut(*studio.engine().GetMyVidstarWorkingVideo());
    const auto waits = [&] {
        return star.currentOrder == EOrderActions::OA_None && star.actionQueue.size() == 1 &&
               !star.actionQueue.front()->isActive;
    };
    for (int asks = 0; asks < 3; ++asks) {
        CHECK(studio.Until(waits, 3));
        star.ResumAction(star.actionQueue.front()->id);
        studio.LiveSeconds(.2f);
    }
    star.HoldQueue(true);  // as if the star had something else to do
    theirs->data->Rendered_time = 1;
    CHECK(studio.Until([&] { return teammate.currentStateEnum != EPlayerStates::PS_PlayMusicAuto; }));
    CHECK_FALSE(FindThing<TGenericInstrument>([](TGenericInstrument& one) { return one.NextUser(); }));
    star.HoldQueue(false);
    CHECK(studio.Opens(EPopup::VideoCardsGame));
}

TEST_CASE("a star who comes to the instrument after a teammate films on it as soon as it is free") {
    for (const bool isAutomatic : {false, true}) {
        CAPTURE(isAutomatic);
        MusicStudio studio;
        studio.Get(Instrument::Piano1);
        PlayerStateManager &teammate = *Game::instance->player.at(1), &star = studio.player();
        VideoOrder::Begin(star, studio.PlanLesson(Instrument::Piano1));
        studio.ThinkOut(*studio.engine().GetMyVidstarWorkingVideo(), isAutomatic);
        star.PauseCurrentAction();
        teammate.vidstar->SetMaxStats();
        studio.LiveSeconds(5);
        const auto theirs = studio.PlanLesson(Instrument::Piano1, &teammate);
        theirs->data->Automatic = 1;
        Videos::SetUp(*theirs);
        VideoOrder::Begin(teammate, theirs);
        const auto isComing = [](const PlayerStateManager& one, bool byItself) {
            return one.currentStateEnum == EPlayerStates::PS_Walk &&
                   one.currentAction ==
                       (byItself ? EPlayerActions::PA_PlayMusicAuto : EPlayerActions::PA_PlayMusic);
        };
        const platform::vec3 piano = MusicStudio::Find(Instrument::Piano1)->FindRest();
        REQUIRE(studio.Until([&] {
            return isComing(teammate, true) && glm::distance(teammate.GetObject().GetPosition(), piano) < 2;
        }));
        star.ResumAction(star.actionQueue.front()->id);
        REQUIRE(studio.Until([&] { return isComing(star, isAutomatic); }, 5));
        REQUIRE(studio.Until([&] { return star.currentOrder == EOrderActions::OA_None; }));
        theirs->data->Rendered_time = 1;
        CHECK(studio.Until([&] {
            return star.vidstar->action() == VidstarAction::Recording ||
                   star.currentStateEnum == EPlayerStates::PS_PlayMusicAuto;
        }));
    }
}

TEST_CASE("a star who films on an instrument keeps the place when a teammate wants the same one") {
    MusicStudio studio;
    studio.Get(Instrument::Piano1);
    PlayerStateManager &teammate = *Game::instance->player.at(1), &star = studio.player();
    const auto ours = studio.Begin(studio.PlanLesson(Instrument::Piano1), nullptr, true);
    REQUIRE(studio.Until([&] { return ours->data->Rendered_time > 0; }));
    studio.LiveSeconds(1);
    const platform::vec3 place = star.GetObject().GetPosition();
    teammate.vidstar->SetMaxStats();
    const auto theirs = studio.PlanLesson(Instrument::Piano1, &teammate);
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    REQUIRE(studio.Until([&] { return theirs->status == VideoMaker::EState::Recording; }));
    studio.LiveSeconds(2);
    REQUIRE(ours->status == VideoMaker::EState::Recording);
    CHECK(glm::distance(star.GetObject().GetPosition(), place) < .1f);
    CHECK(studio.Until([&] { return theirs->status > VideoMaker::EState::Recording; }, 200));
}

TEST_CASE("a star films before the camera, also if a teammate sets out for the same instrument meanwhile") {
    MusicStudio studio;
    studio.Get(Instrument::Ukelele);
    PlayerStateManager &teammate = *Game::instance->player.at(1), &star = studio.player();
    const auto theirs = studio.PlanLesson(Instrument::Ukelele, &teammate);
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    studio.Begin(studio.PlanLesson(Instrument::Ukelele));
    const platform::vec3 ukelele = MusicStudio::Find(Instrument::Ukelele)->FindRest();
    const auto isComing = [&] {
        return star.currentStateEnum == EPlayerStates::PS_Walk &&
               glm::distance(star.GetObject().GetPosition(), ukelele) < 3;
    };
    REQUIRE(studio.Until(isComing, 20));
    theirs->status = VideoMaker::EState::Recording;
    studio.engine().videoMaker.push_back(theirs);
    REQUIRE(studio.Until([&] { return teammate.currentAction == EPlayerActions::PA_PlayMusicAuto; }, 5));
    REQUIRE(isComing());
    REQUIRE(studio.LiveUntil([] { return Ui::IsScreenLoadedAndActive(EPopup::VideoCardsGame); }, 20));
    const auto* const room = platform::World::Get().FindComponent<ObjectsLoaderMusic>();
    CHECK(glm::distance(star.GetObject().GetPosition(),
                        room->instrumentStartActions.at(0)->positionActive->GetPosition()) < .1f);
}

TEST_CASE("a recording opens on somebody who has fetched the instrument, and it is brought back") {
    MusicStudio studio;
    studio.Get(Instrument::Violin1);
    studio.LiveSeconds(2);
    const platform::SceneObject& violin =
        MusicStudio::Find(Instrument::Violin1)->GetObject().Need("hook_extern1");
    const platform::vec3 stand = violin.GetPosition();
    const auto video = studio.PlanLesson(Instrument::Violin1);
    studio.Begin(video);
    REQUIRE(studio.Until([&] { return studio.player().currentStateEnum == EPlayerStates::PS_PlayMusic; }));
    constexpr float withoutDawdling = 8;  // seconds
    float greatestJump = 0;
    REQUIRE(studio.Until(
        [&, last = stand]() mutable {
            const platform::vec3 before = std::exchange(last, violin.GetPosition());
            greatestJump = std::max(greatestJump, glm::distance(before, last));
            return studio.player().vidstar->action() == VidstarAction::Recording;
        },
        withoutDawdling));
    CHECK(violin.FindComponentAbove<PlayerStateManager>() == &studio.player());
    CHECK(greatestJump < .3f);  // metres in a frame
    VideoOrder::DropVideo(studio.player());
    CHECK(studio.Until([&] { return glm::distance(violin.GetPosition(), stand) < .01f; }, withoutDawdling));
}

TEST_CASE("a guest brings the violin back while the star who wants to film on it is on the way") {
    constexpr float reach = 1;  // metres
    MusicStudio studio;
    studio.Get(Instrument::Violin1);
    const PlayerStateManager& guest = studio.GuestWhoPlays(Instrument::Violin1);
    const auto awayFromStand = [&] {
        return glm::distance(guest.GetObject().GetPosition(),
                             MusicStudio::Find(Instrument::Violin1)->FindRest());
    };
    const auto plays = [&] { return guest.currentStateEnum == EPlayerStates::PS_PlayMusic; };
    REQUIRE(awayFromStand() > reach);
    studio.Begin(studio.PlanLesson(Instrument::Violin1));
    REQUIRE(studio.Until([&] { return !plays(); }, 20));
    CHECK(awayFromStand() < reach);
    CHECK(studio.Opens(EPopup::VideoCardsGame));
}

TEST_CASE("a new instrument leaves its place to one that is being played") {
    MusicStudio studio("house=2", "team=0");
    studio.Get(Instrument::Piano1);
    PlayerStateManager& guest = studio.GuestWhoPlays(Instrument::Piano1);
    studio.Get(Instrument::Djembe1);
    guest.CancelCurrentAction();
    REQUIRE(studio.Until([&] { return guest.currentStateEnum != EPlayerStates::PS_PlayMusic; }, 20));
    CHECK(MusicStudio::Find(Instrument::Piano1)->GetPlace() !=
          MusicStudio::Find(Instrument::Djembe1)->GetPlace());
}

TEST_CASE("an instrument that a teammate plays during a duet on its copy can be seen") {
    MusicStudio studio("house=3", "team=1", "day=0");  // so that it is day when the parcels have come
    for (const Instrument id : {Instrument::Ukelele, Instrument::Harmonica})
        if (!MusicStudio::Find(id)) studio.Get(id);
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto duet = studio.PlanSong(VideoType::Duet, studio.player(), Instrument::Ukelele);
    duet->instrument2 = &*InstrumentDAO::GetInstrument(int(Instrument::Harmonica));
    duet->data->Collaborator_extra = int(Instrument::Harmonica);
    studio.Begin(duet, &studio.Guest());
    REQUIRE(studio.Opens(EPopup::VideoCardsGame));
    const auto theirs = studio.PlanLesson(Instrument::Harmonica, &teammate);
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    REQUIRE(
        studio.LiveUntil([&] { return teammate.currentStateEnum == EPlayerStates::PS_PlayMusicAuto; }, 40));
    studio.LiveSeconds(1);
    const auto parts =
        MusicStudio::Find(Instrument::Harmonica)->GetObject().FindComponents<platform::Renderer>();
    CHECK(std::ranges::all_of(parts, &platform::Renderer::IsEnabled));
}

TEST_CASE("a teammate who is called away on the way to an instrument leaves the seat to others") {
    MusicStudio studio("house=2");
    studio.Get(Instrument::Piano1);
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto comes = [&] {
        return teammate.currentStateEnum == EPlayerStates::PS_Walk &&
               teammate.currentAction == EPlayerActions::PA_PlayMusic;
    };
    REQUIRE(LiveUndisturbedUntil(studio, comes, 300));
    Ask(studio, teammate, EFriendActions::Talk);
    REQUIRE(LiveUndisturbedUntil(
        studio, [&] { return teammate.currentAction != EPlayerActions::PA_PlayMusic; }, 20));
    // Guests and teammates try the first seat last.
    const auto* const room = platform::World::Get().FindComponent<ObjectsLoaderMusic>();
    CHECK(room->CheckFreeMusicSeat({}) == room->instrumentStartActions.at(1));
}

TEST_CASE("the star doesn't stand with the instrument all night if the partner of a duet goes home") {
    MusicStudio studio("house=3", "team=1", "day=0");  // so that it is day when the parcels have come
    for (const Instrument id : {Instrument::Ukelele, Instrument::Harmonica})
        if (!MusicStudio::Find(id)) studio.Get(id);
    PlayerStateManager &star = studio.player(), &teammate = *Game::instance->player.at(1);
    const auto duet = studio.PlanSong(VideoType::Duet, star, Instrument::Ukelele);
    duet->instrument2 = &*InstrumentDAO::GetInstrument(int(Instrument::Harmonica));
    duet->data->Collaborator_extra = int(Instrument::Harmonica);
    teammate.vidstar->SetEnergy(5);
    REQUIRE(studio.LiveUntil([&] { return teammate.currentStateEnum == EPlayerStates::PS_ExitHouse; }, 60));
    studio.Begin(duet, &teammate);
    REQUIRE(star.currentAction == EPlayerActions::PA_PlayMusicDuo);
    REQUIRE(studio.LiveUntil([&] { return !teammate.IsActive(); }, 20));
    CHECK(studio.LiveUntil([] { return Ui::IsTherePopupVisible(); }, 20));
    REQUIRE(star.QueueContainsAction(EOrderActions::OA_CreateVideo));
    CHECK_FALSE(star.actionQueue.front()->isActive);
}

TEST_CASE("a phone that is opened after a duet stays open") {
    MusicStudio studio;
    studio.Get(Instrument::Ukelele);
    studio.Get(Instrument::Harmonica);
    const auto duet = studio.PlanSong(VideoType::Duet, studio.player(), Instrument::Ukelele);
    duet->instrument2 = &*InstrumentDAO::GetInstrument(int(Instrument::Harmonica));
    duet->data->Collaborator_extra = int(Instrument::Harmonica);
    studio.Begin(duet, &studio.Guest());
    studio.Record(*duet, EPlayerStates::PS_PlayMusicDuo);
    const auto bringsBack = [&] {
        return studio.player().currentStateEnum == EPlayerStates::PS_PlayMusicDuo;
    };
    REQUIRE(bringsBack());
    Ui::ShowScreen(EPopup::Mobile);
    REQUIRE(studio.LiveUntil([&] { return !bringsBack(); }, 30));
    studio.LiveSeconds(.2f);
    CHECK(Ui::IsScreenActive(EPopup::Mobile));
}

TEST_CASE("the green screen's scenery stays when a teammate stops filming before it") {
    MusicStudio studio;
    studio.Get(Instrument::Ukelele);
    studio.Get(Instrument::Harmonica);
    studio.GetGreenScreen();
    const TCroma* const croma = FindThing<TCroma>();
    REQUIRE(croma);
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    const auto theirs = studio.PlanSong(VideoType::Cover, teammate, Instrument::Harmonica);
    theirs->data->Automatic = 1;
    Videos::SetUp(*theirs);
    VideoOrder::Begin(teammate, theirs);
    const auto plays = [&] { return teammate.currentStateEnum == EPlayerStates::PS_PlayMusicAuto; };
    REQUIRE(studio.Until(plays));
    theirs->data->Croma = 1;
    studio.LiveSeconds(8);  // to fetch the instrument
    const auto ours = studio.Begin(studio.PlanSong(VideoType::Cover, studio.player(), Instrument::Ukelele));
    ours->data->Croma = 1;
    REQUIRE(studio.Opens(EPopup::VideoCardsGame));
    studio.LiveSeconds(2);
    REQUIRE(croma->scenery->GetObject().IsActive());
    REQUIRE(plays());
    VideoOrder::DropVideo(teammate);
    REQUIRE(studio.LiveUntil([&] { return !plays(); }, 20));
    CHECK(croma->scenery->GetObject().IsActive());
}

TEST_CASE("a music clip proposes the scenery of the last one, also if a cover was filmed in between") {
    MusicStudio studio("house=3", "team=0");
    studio.Get(Instrument::Ukelele);
    studio.GetGreenScreen();
    const auto proposed = [&](VideoType type, int scenery) {
        VideoOrder::DropVideo(studio.player());
        VideoOrder::Begin(studio.player(), studio.PlanSong(type, studio.player(), Instrument::Ukelele));
        REQUIRE(studio.Opens(EPopup::CreativityMusic));
        auto& screen =
            dynamic_cast<UIVideoCreativity&>(*UIController::instance->GetScreen(EPopup::CreativityMusic));
        const int first = screen.dropCroma->chosen;
        screen.dropCroma->Choose(scenery);
        screen.ButtonNext(false);
        screen.StartVideoButton(false);
        return first;
    };
    CHECK(proposed(VideoType::VideoClip, 2) == 0);
    CHECK(proposed(VideoType::Cover, 0) == 0);
    CHECK(proposed(VideoType::VideoClip, 2) == 2);
}
