#include "ui/collections/options/UICollectionSongOptions.h"

#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Errands.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/collections/options/UIAnswerList.h"
#include "ui/collections/options/UIBoxInstrumentSelect.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;

COMPONENT_FROM(UICollectionSongOptions, UICollectionOptions, instrumentBut, genreBut, colabBut, answers)

// The columns Extra_id2 and Extra_id3 of a video, as ChannelDAO names them.
static constexpr std::string_view byInstrument = "2", byGenre = "3";

void UICollectionSongOptions::Awake() {
    UICollectionOptions::Awake();
    for (const auto& kind : typeList->GetChildren())
        kind->NeedComponent<Widget>().height = 112.f;  // room for the choices
    Listen(instrumentBut->clicked, [this] { OpenInstrumentBox(false); });
    Listen(colabBut->clicked, [this] { OpenInstrumentBox(true); });
    Listen(genreBut->clicked, [this] { OpenGenreBox(); });
}

bool UICollectionSongOptions::Suits(VideoType type) const {
    const bool isOwn = MusicLibraryDAO::GetSongForID(itemId)->Composed != 0;
    return type != (isOwn ? VideoType::Cover : VideoType::OriginalSong);
}

std::int64_t UICollectionSongOptions::SubjectOf(VideoType type) const {
    return type == VideoType::Music_Lessons ? 0 : itemId;
}

std::vector<Ref<ListRow>> UICollectionSongOptions::GetQuestions() const {
    return {instrumentBut, genreBut, colabBut};
}

int UICollectionSongOptions::GetAdequation(VideoType type) const {
    return VideoMakerMusic::getVideoComboAdequation(type, itemId);
}

void UICollectionSongOptions::OnOpened() {
    instrumentSelected = OnlyAnswer(InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased));
    instrumentColabSelected = nullptr;
    songGenreSelected = 0;
    videoSelected = VideoType::AllVideoTypes;
    Show(colabBut, MultiplayerForcedVideo);
    Show(answers, false);
}

bool UICollectionSongOptions::CanBegin() const {
    return instrumentSelected && songGenreSelected != 0 &&
           (!MultiplayerForcedVideo || instrumentColabSelected);
}

std::shared_ptr<VideoMaker> UICollectionSongOptions::MakeVideo(std::int64_t channel, std::int64_t vidstar) {
    const std::int64_t song = SubjectOf(videoSelected);
    const auto video = std::make_shared<VideoMakerMusic>(videoSelected, channel, vidstar,
                                                         song ? MusicLibraryDAO::GetSongForID(song) : nullptr,
                                                         instrumentSelected, int(songGenreSelected));
    video->instrument2 = instrumentColabSelected;
    return video;
}

// ---- The choices.

// Says how many videos were made with this instrument or genre. Only videos about this song count, or lessons
// if the player has chosen lessons. If a kind of video is chosen, only this kind counts.
std::string UICollectionSongOptions::CountVideos(std::int64_t id, std::string_view column) const {
    std::int64_t made = 0;
    for (const VideoKind& kind : videoKinds) {
        if (kind.channel != GetChannel()) continue;
        const std::int64_t subject = SubjectOf(kind.type);
        if (videoSelected == VideoType::AllVideoTypes ? subject == itemId : kind.type == videoSelected)
            made += ChannelDAO::GetNumberVideosSameExtraID(subject, kind.type, id, column);
    }
    if (videoSelected == VideoType::AllVideoTypes)
        return LocaleManager::getLiteral("song_videos_made", "made", Join(made));
    return LocaleManager::getLiteral("song_kind_made", "kind", VideoMaker::GetVideoTypeName(videoSelected),
                                     "made", Join(made));
}

bool UICollectionSongOptions::SuitsChoice(const VideoCommission& request) const {
    return !instrumentSelected || request.Allows(instrumentSelected->Id);
}

void UICollectionSongOptions::ShowChoices() {
    const auto showInstrument = [&](ListRow& button, const Instrument& chosen, std::string question,
                                    bool counts) {
        if (!chosen) return UIAnswerList::Ask(button, "music", std::move(question));
        UIAnswerList::ShowAnswer(button, InstrumentDAO::GetInstrumentImage(*chosen),
                                 InstrumentDAO::GetInstrumentName(chosen->Id),
                                 counts ? CountVideos(chosen->Id, byInstrument) : std::move(question));
    };
    showInstrument(*instrumentBut, instrumentSelected, LocaleManager::getLiteral("song_instrument"), true);
    if (MultiplayerForcedVideo) {
        const std::string partner =
            VidstarDAO::GetVidstarController(Errands::Get().MultiplayerVideoVidstarId)->name();
        showInstrument(*colabBut, instrumentColabSelected,
                       LocaleManager::getLiteral("song_partner_instrument", "name", partner), false);
    }
    if (songGenreSelected == 0)
        UIAnswerList::Ask(*genreBut, "songs", LocaleManager::getLiteral("song_genre_played"));
    else
        UIAnswerList::ShowAnswer(*genreBut, MusicLibraryDAO::GetGenereSprite(songGenreSelected),
                                 MusicLibraryDAO::getGenreName(songGenreSelected),
                                 CountVideos(songGenreSelected, byGenre));
    AllowUnless(*botonCrear, RefuseIf(!IsReady(), "refused_not_all_chosen"));
    MarkRequests();
}

// ---- The lists of answers.

void UICollectionSongOptions::OpenBox(std::string_view question) {
    answers->Open(LocaleManager::getLiteral(question), [this] {
        ShowChoices();
        Focus::Set(&NextToChoose());
    });
}

void UICollectionSongOptions::OpenInstrumentBox(bool forPartner) {
    OpenBox(forPartner ? "song_which_partner" : "song_which_instrument");
    answers->ExplainFit();
    Instrument& chosen = forPartner ? instrumentColabSelected : instrumentSelected;
    const Instrument& taken = forPartner ? instrumentSelected : instrumentColabSelected;
    for (const auto* instrument : InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased)) {
        if (taken == instrument) continue;
        auto& row = answers->Add<UIBoxInstrumentSelect>("New_GUI/Music/Instrument", chosen == instrument,
                                                        [&chosen, instrument] { chosen = instrument; });
        row.Show(*instrument,
                 forPartner ? Errands::Get().MultiplayerVideoVidstarId : Engine::Get()->vidstar->GetID(),
                 songGenreSelected);
        row.text = row.text.Get() + " · " + CountVideos(instrument->Id, byInstrument);
        if (forPartner) continue;
        row.encargoSign->SetActive(IsRequested(instrument->Id));
    }
}

void UICollectionSongOptions::OpenGenreBox() {
    OpenBox("song_which_genre");
    const std::int64_t own = MusicLibraryDAO::GetSongForID(itemId)->Id_genre;
    for (const EnumMember& genre : AllOf<MusicLibraryDAO::MusicSongGenre>()) {
        auto& row = answers->Add("New_GUI/Music/Genre", genre.value == songGenreSelected,
                                 [this, chosen = genre.value] { songGenreSelected = chosen; });
        row.GetObject().name = Join("As", genre.name);
        row.title = MusicLibraryDAO::getGenreName(genre.value);
        row.portrait = MusicLibraryDAO::GetGenereSprite(genre.value);
        row.text = CountVideos(genre.value, byGenre);
        row.GetObject().Need("Own").SetActive(genre.value == own);
        if (songGenreSelected == 0 && genre.value == own) Focus::Set(&row);
    }
}
