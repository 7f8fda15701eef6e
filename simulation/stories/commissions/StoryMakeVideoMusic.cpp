#include "simulation/stories/commissions/StoryMakeVideoMusic.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"

const VideoCommission::Traits StoryMakeVideoMusic::traits{.kind = EStoryType::MakeVideoMusic,
                                                          .channel = ChannelType::Music,
                                                          .leastViews = 1000,
                                                          .networkVariants = 5,
                                                          .stem = "story_music",
                                                          .offer = "music",
                                                          .delivery = "song",
                                                          .parcel = "song"};

static InstrumentDAO::Rows InstrumentsToAskFor(const DAO::Story_data& design, bool mayBeBought) {
    if (const InstrumentDAO::Row fixed = InstrumentDAO::GetInstrument(design.Param3)) return {fixed};
    InstrumentDAO::Rows onSale = InstrumentDAO::GetActiveNotOwnedInstruments();
    std::erase_if(onSale, [](const auto* one) { return !InstrumentDAO::CanBeLearnt(*one); });
    InstrumentDAO::Rows choice = mayBeBought ? onSale : InstrumentDAO::Rows();
    std::erase_if(choice, [](const auto* one) { return !AskedThing::IsInReach(*one); });
    for (const auto* owned : InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased))
        choice.push_back(owned);
    if (choice.empty() && !onSale.empty())  // nothing is owned or affordable
        choice = {*std::ranges::min_element(onSale, {}, &DAO::Instrument_data::Price)};
    return choice;
}

// If there is no new song to ask for or the shelf is full, ask for a song that the player has. If all of
// those are the player's own, a new one is lent all the same, because there is no cover of one's own song.
static MusicLibraryDAO::Song ChooseSong(const DAO::Story_data& design) {
    if (design.Param1) return MusicLibraryDAO::GetSongForID(design.Param1);
    const MusicLibraryDAO::Songs onSale = MusicLibraryDAO::GetActiveNotOwnedSongs();
    const MusicLibraryDAO::Songs byOthers = MusicLibraryDAO::GetOwnedSongsNotComposed(6, -1);
    const bool isFromShelf = onSale.empty() || MusicSongsOwnedDAO::FreeSongsSpace() < 1;
    return Extensions::PickRandom(isFromShelf && !byOthers.empty() ? byOthers : onSale);
}

bool StoryMakeVideoMusic::ChooseSubject(const DAO::Story_data& design, bool) {
    const Engine& engine = *Engine::Get();
    const bool isEstablished = engine.current_house > 1;
    song = ChooseSong(design);
    instrument = Extensions::PickRandom(InstrumentsToAskFor(design, isEstablished));
    if (!song || !instrument) {
        platform::LogWarning(song ? "No se han encontrado instrument"
                                  : "No se han encontrado canciones, es necesario crear una cancion nueva");
        return false;
    }
    data->Param1 = song->Id;
    data->Param2 = int(DrawVideoType(design));
    data->Param3 = instrument->Id;
    data->Money = song->Rating * engine.vidstar->mainLevel * 3;
    return true;
}

bool StoryMakeVideoMusic::FindSubject() {
    instrument = InstrumentDAO::GetInstrument(data->Param3);
    return (song = DAO::DAOExcel::Music_song->getByid(data->Param1));
}

bool StoryMakeVideoMusic::IsValidVideo(const VideoMaker& video) const {
    const auto* made = dynamic_cast<const VideoMakerMusic*>(&video);
    return data && made && made->song && made->instrument && made->song->Id == data->Param1 &&
           int(video.videoType) == data->Param2 && Allows(made->instrument->Id);
}

bool StoryMakeVideoMusic::Allows(std::int64_t id) const {
    const auto one = InstrumentDAO::GetInstrument(id), asked = InstrumentDAO::GetInstrument(data->Param3);
    return one && asked && AskedThing::WillDo(*one, *asked);
}

std::string StoryMakeVideoMusic::HowToGetWhatIsMissing() const {
    return instrument ? AskedThing::HowToGet(AskedThing::OneToUse(*instrument)) : "";
}

float StoryMakeVideoMusic::GetExternalRatio() const {
    return float(song->Rating) / 10;
}

std::int64_t StoryMakeVideoMusic::Company() const {
    return song ? song->Id_company_discografica : 0;
}

bool StoryMakeVideoMusic::IsOwned() const {
    return MusicSongsOwnedDAO::IsSongOwned(data->Param1) != PuchaseState::NotOwned;
}

void StoryMakeVideoMusic::Lend(float arrival) {
    DeliveryDataDAO::AddSongDelivery(*song, arrival);
    MusicSongsOwnedDAO::AddPurchasedSong(song->Id, PuchaseState::Delivering, true);
}

void StoryMakeVideoMusic::TakeBack() {
    if (song) MusicSongsOwnedDAO::FreeBorrowedSong(song->Id);
}

LocaleManager::Labels StoryMakeVideoMusic::SubjectLabels() const {
    const std::string played =
        instrument ? InstrumentDAO::GetInstrumentName(AskedThing::OneToUse(*instrument).Id) : "";
    return {{"gamename", song ? song->Name : ""},
            {"instrument", played},
            {"platform_name", played},
            {"console_name", played}};
}

std::string StoryMakeVideoMusic::OfferKey(bool isOwned) const {
    return platform::Join("narrativa_encargo_music_1_", GetSimpleRandom(data, 5), isOwned ? "_no_send" : "");
}
