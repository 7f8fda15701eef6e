#include <doctest/doctest.h>

#include "data/tables/Agenda.h"
#include "data/tables/Channel.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar_skill.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/VideoTitle.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "tests/simulation/NewGame.h"

namespace {

struct Musician : NewGame {
    Musician() : NewGame(ChannelType::Music) {}

    static const DAO::Instrument_data& Row(Instrument instrument) {
        return *InstrumentDAO::GetInstrument(int(instrument));
    }
    std::shared_ptr<VideoMakerMusic> Make(VideoType type, Instrument instrument = Instrument::Micro1) {
        const auto video =
            std::make_shared<VideoMakerMusic>(type, ChannelDAO::getChannel()->Id, engine().vidstar->GetID(),
                                              &song, &Row(instrument), int(song.Id_genre));
        video->CreateVideo(1, 1, 1, 1, 1, 0);
        return video;
    }
    DAO::Concert_data& Book(std::size_t hall, float price, std::int64_t subscribers) {
        ChannelDAO::getChannel()->Subscribers = subscribers;
        const ConcertPlan plan{
            "Tonight", hall, &song, OwnEvening::FreeDay(2), price, false, {engine().vidstar->GetID(), -1, 9},
            {1, -1, 5}};
        engine().AddMoney(plan.Cost());
        REQUIRE(plan.Book());
        return *DAO::DAOExcel::Concert_data->FillData().back();
    }

    DAO::Music_song& song = *MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0);
};

int Tickets(const DAO::Concert_data& concert) {
    const int atDoor = ConcertDAO::GetAmountTicketsSold(concert);
    return atDoor + ConcertDAO::GetAmountAnticipatedTicketsSold(concert, atDoor);
}

}  // namespace

TEST_CASE_FIXTURE(Musician,
                  "music: practice counts in a lesson, and in other videos how the instrument fits") {
    const auto heatOf = [&](VideoType type, float skill) {
        VidstarSkillDAO::getVidstarSkill(engine().vidstar->GetID(), 0)->Skill_amount = skill;
        const auto video = Make(type);
        video->loadBaseTrending(0);
        return video->data->Starting_trending_2;
    };
    const std::int64_t lent = DAO::DAOExcel::Game_balance->videomaker_trending_song_mult->Value;  // percent
    CHECK(heatOf(VideoType::Music_Lessons, 50) == 50 * lent / 100);
    CHECK(heatOf(VideoType::Cover, 80) == heatOf(VideoType::Cover, 0));
}

TEST_CASE_FIXTURE(Musician, "music: who masters the instrument is praised for it in a lesson") {
    for (const auto& [skill, isPraised] : {std::pair(90.f, false), {91.f, true}}) {
        VidstarSkillDAO::getVidstarSkill(engine().vidstar->GetID(), 0)->Skill_amount = skill;
        const auto lesson = Make(VideoType::Music_Lessons);
        lesson->loadBaseTrending(0);
        lesson->generateTrendingComments();
        CHECK(lesson->videoComments->generated_comments.size() == isPraised);
    }
}

TEST_CASE_FIXTURE(Musician, "music: viewers want a fresh song, a green screen, and lessons in order") {
    CHECK(Make(VideoType::Cover)->getInterestSpecific() == 85);
    const auto clip = Make(VideoType::VideoClip);
    CHECK(clip->getInterestSpecific() == 30);
    clip->data->Croma = 1;
    CHECK(clip->getInterestSpecific() == 100);

    const auto lesson = [&](int technique) {
        const auto video = Make(VideoType::Music_Lessons);
        video->setTacticNum(technique);
        return video->getInterestSpecific();
    };
    CHECK(lesson(1) == 60);
    InstrumentDAO::insertInstrumentTacticRecorded(0, 1);
    CHECK(lesson(3) < 20);
    InstrumentDAO::insertInstrumentTacticRecorded(0, 2);
    CHECK(lesson(3) == 80);
    CHECK(lesson(0) == 80);  // 0 stands for the next lesson
    InstrumentDAO::insertInstrumentTacticRecorded(0, 4);
    CHECK(lesson(3) == 60);
}

TEST_CASE_FIXTURE(Musician, "music: the title of a lesson says which one of that instrument it is") {
    const auto lesson = Make(VideoType::Music_Lessons);
    CHECK(ProposeTitle(*lesson).ends_with("#1"));
    lesson->data->Status = int(VideoMaker::EState::Published);
    lesson->data->Save();
    CHECK(ProposeTitle(*Make(VideoType::Music_Lessons)).ends_with("#2"));
    CHECK(ProposeTitle(*Make(VideoType::Music_Lessons, Instrument::Piano1)).ends_with("#1"));
}

TEST_CASE_FIXTURE(Musician,
                  "music: a song of one's own is rated by its mix, stays on the shelf, and catches on") {
    constexpr int pop = 15;
    CHECK(Composing::Rate({"", "", 10, 6, pop}) == 10);
    CHECK(Composing::Rate({"", "", 1, 1, pop}) == 0);
    const DAO::Music_song& own = Composing::Keep({"Mine", "", 8, 7, pop}, "pop_2");
    CHECK(own.Rating == 7);
    CHECK(own.Trending_decrease == -5);
    Run(4);
    CHECK(MusicLibraryDAO::GetOwnedSongs(0, 1, -1).at(0) == &own);
    CHECK(Popularity::IsOut(own, engine().current_day));
    CHECK(Popularity::Fashion(own, engine().current_day) == 1);
}

TEST_CASE_FIXTURE(Musician, "music: instruments need a place, unless they take over that of the one before") {
    CHECK_FALSE(InstrumentDAO::HasRoomFor(Row(Instrument::Drums1)));
    InstrumentDAO::PurchaseInstrument(Row(Instrument::SynthAnalog1));
    CHECK_FALSE(InstrumentDAO::HasRoomFor(Row(Instrument::Piano1)));
    CHECK(InstrumentDAO::HasRoomFor(Row(Instrument::SynthAnalog2)));
    CHECK(InstrumentDAO::HasRoomFor(Row(Instrument::Micro3)));
    CHECK_FALSE(InstrumentDAO::HasTalentFor(Row(Instrument::Violin1)));

    engine().current_house = 5;  // the largest house has room for all of them
    for (const auto* instrument : InstrumentDAO::GetALLNotOwnedInstruments()) {
        CHECK_MESSAGE(InstrumentDAO::HasRoomFor(*instrument), instrument->Name);
        InstrumentDAO::PurchaseInstrument(*instrument);
    }
}

TEST_CASE_FIXTURE(
    Musician, "music: booking a concert stores its band, takes a free day, and blocks the next for a week") {
    const ConcertPlan tooDear{"", 2, &song, 2, 12, false, {}, {}};
    CHECK_FALSE(tooDear.Book());
    CHECK(ConcertDAO::CanCreateConcert());

    engine().current_day = 50.3f;
    const DAO::Concert_data& concert = Book(1, 12, 1000);
    CHECK(concert.Instruments == "1_x_5_x_x");
    CHECK(concert.Min_players == 2);
    CHECK(ConcertDAO::GetEvent(Book(0, 12, 1000))->Day > ConcertDAO::GetEvent(concert)->Day);
    engine().current_day = 57.9f;
    CHECK_FALSE(ConcertDAO::CanCreateConcert());
    engine().current_day = 58;
    const auto announced = DAO::DAOExcel::Agenda->FillData(
        [](const DAO::Agenda& row) { return row.Type == int(AgendaDAORowType::aviso); });
    REQUIRE(announced.size() == 1);
    CHECK(announced[0]->Day == 58);
    CHECK(ConcertDAO::CanCreateConcert());
}

TEST_CASE_FIXTURE(
    Musician,
    "music: a hall fills with subscribers, promotion and cheap tickets, and pays for itself in its time") {
    const std::int64_t subscribersWhenItSuits[] = {20'000, 120'000, 900'000};
    for (std::size_t hall = 0; hall < 3; ++hall) {
        CAPTURE(hall);
        DAO::Concert_data& concert = Book(hall, 12, subscribersWhenItSuits[hall]);
        const int usual = Tickets(concert);
        CHECK(ConcertDAO::getTicketEarnings(concert, 0, usual) > ConcertDAO::getMoneySpent(concert));
        CHECK(ConcertDAO::GetAmountAnticipatedTicketsSold(concert, -1) == 0);
        ConcertDAO::promoteConcert(concert);
        CHECK(Tickets(concert) > usual);
        CHECK(Tickets(Book(hall, 30, subscribersWhenItSuits[hall])) < usual);
        CHECK(Tickets(Book(hall, 6, 50'000'000)) == ConcertDAO::concertSalaCapacity[hall]);
    }
}
