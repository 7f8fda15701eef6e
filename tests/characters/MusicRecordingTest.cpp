// What becomes of a planned music video when its instrument changes before it is played.
#include "data/tables/Instrument_data.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "tests/characters/Studio.h"
#include "world/furnishing/BoxPresent.h"
#include "world/objects/FindThing.h"

namespace {

struct MusicStudio : Studio {
    MusicStudio() : Studio(ChannelType::Music, {"house=3", "learnt=1"}) { engine().AddMoney(50000); }

    void Get(Instrument id) {
        engine().purchaseInstrument(*InstrumentDAO::GetInstrument(int(id)));
        REQUIRE(Until([this] { return engine().deliverySystem->isShowing; }, 30));
        Game::instance->box->Open();
        REQUIRE(Until([] { return Game::instance->box->DidEnd(); }, 5));
    }
    std::shared_ptr<VideoMakerMusic> PlanLesson(Instrument id) {
        const auto channel = ChannelDAO::getChannel(ChannelType::Music);
        auto video = std::make_shared<VideoMakerMusic>(
            VideoType::Music_Lessons, channel->Id, player().vidstar->GetID(), nullptr,
            &*InstrumentDAO::GetInstrument(int(id)), int(MusicLibraryDAO::MusicSongGenre::Blues));
        video->setTacticNum(1);
        return video;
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

TEST_CASE("a music video whose instrument was sold makes room for the next one") {
    MusicStudio studio;
    studio.Get(Instrument::Piano1);
    const auto video = studio.PlanLesson(Instrument::Piano1);
    InstrumentDAO::SellInstrument(int(Instrument::Piano1));
    studio.Begin(video);
    CHECK(studio.Until([&] { return !studio.engine().GetMyVidstarWorkingVideo(); }, 20));
    studio.SeePlayerAtRest();
}
