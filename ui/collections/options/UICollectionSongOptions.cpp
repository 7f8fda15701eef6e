#include "ui/collections/options/UICollectionSongOptions.h"

#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Story.h"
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
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/collections/options/UIBoxInstrumentSelect.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/widgets/Rows.h"

using namespace platform;

COMPONENT_FROM(UICollectionSongOptions, UICollectionOptions, instrumentBut, genreBut, colabBut, listBox,
               listTitle, listItems, closeList)

// Columns of a video, as the channel counts by them.
static constexpr std::string_view byInstrument = "2", byGenre = "3";

void UICollectionSongOptions::Awake() {
    UICollectionOptions::Awake();
    for (const auto& kind : typeList->GetChildren())
        kind->NeedComponent<Widget>().height = 112.f;  // room for the choices
    Listen(instrumentBut->clicked, [this] { OpenInstrumentBox(false); });
    Listen(colabBut->clicked, [this] { OpenInstrumentBox(true); });
    Listen(genreBut->clicked, [this] { OpenGenreBox(); });
    Listen(closeList->clicked, [this] { CloseBox(); });
}

std::span<const UICollectionOptions::Kind> UICollectionSongOptions::GetKinds() const {
    using Talent = TalentTree::TalentType;
    static constexpr Kind kinds[] = {{VideoType::Cover},
                                     {VideoType::OriginalSong, Talent::OriginalSong},
                                     {VideoType::Music_Lessons},
                                     {VideoType::VideoClip, Talent::VideoClip},
                                     {VideoType::Duet, Talent::Dueto, true}};
    return kinds;
}

bool UICollectionSongOptions::Suits(VideoType type) const {
    const bool isOwn = MusicLibraryDAO::GetSongForID(itemId)->Composed != 0;
    return type != (isOwn ? VideoType::Cover : VideoType::OriginalSong);
}

int UICollectionSongOptions::GetAdequation(VideoType type) const {
    return VideoMakerMusic::getVideoComboAdequation(type, itemId);
}

void UICollectionSongOptions::OnOpened() {
    instrumentSelected = instrumentColabSelected = nullptr;
    songGenreSelected = 0;
    videoSelected = Suits(VideoType::Cover) ? VideoType::Cover : VideoType::OriginalSong;
    Show(colabBut, MultiplayerForcedVideo);
    Show(listBox, false);
}

bool UICollectionSongOptions::CanBegin() const {
    return instrumentSelected && songGenreSelected != 0 &&
           (!MultiplayerForcedVideo || instrumentColabSelected);
}

std::shared_ptr<VideoMaker> UICollectionSongOptions::MakeVideo(std::int64_t channel, std::int64_t vidstar) {
    const auto video = std::make_shared<VideoMakerMusic>(videoSelected, channel, vidstar,
                                                         MusicLibraryDAO::GetSongForID(itemId),
                                                         instrumentSelected, int(songGenreSelected));
    video->instrument2 = instrumentColabSelected;
    return video;
}

// ---- The choices.

std::string UICollectionSongOptions::CountVideos(std::int64_t id, std::string_view column) const {
    return LocaleManager::getLiteral(
        "song_videos_made", "made",
        Join(ChannelDAO::GetNumberVideosSameExtraID(itemId, videoSelected, id, column)));
}

static void ShowChoice(ListRow& button, std::string_view icon, std::string name,
                       std::shared_ptr<Picture> picture, std::string note) {
    button.icon = picture ? "" : std::string(icon);
    button.isChosen = !picture;  // it still wants an answer
    button.portrait = std::move(picture);
    button.title = std::move(name);
    button.text = std::move(note);
}

void UICollectionSongOptions::ShowChoices() {
    const std::string choose = LocaleManager::getLiteral("song_choose");
    const auto showInstrument = [&](ListRow& button, const Instrument& chosen, const std::string& question,
                                    bool counts) {
        if (!chosen) return ShowChoice(button, "music", question, nullptr, choose);
        ShowChoice(button, "", InstrumentDAO::GetInstrumentName(chosen->Id),
                   InstrumentDAO::GetInstrumentImage(*chosen),
                   counts ? CountVideos(chosen->Id, byInstrument) : question);
    };
    showInstrument(*instrumentBut, instrumentSelected, LocaleManager::getLiteral("song_instrument"), true);
    if (MultiplayerForcedVideo) {
        const std::string partner =
            VidstarDAO::GetVidstarController(Errands::Get().MultiplayerVideoVidstarId)->name();
        showInstrument(*colabBut, instrumentColabSelected,
                       LocaleManager::getLiteral("song_partner_instrument", "name", partner), false);
    }
    if (songGenreSelected == 0)
        ShowChoice(*genreBut, "songs", LocaleManager::getLiteral("song_genre_played"), nullptr, choose);
    else
        ShowChoice(*genreBut, "", MusicLibraryDAO::getGenreName(songGenreSelected),
                   MusicLibraryDAO::GetGenereSprite(songGenreSelected),
                   CountVideos(songGenreSelected, byGenre));
    botonCrear->interactable = CanBegin();
}

// ---- Their lists.

void UICollectionSongOptions::OpenBox(const ListRow& opener) {
    listTitle->text = LocaleManager::getLiteral(&opener == genreBut.Get()   ? "song_which_genre"
                                                : &opener == colabBut.Get() ? "song_which_partner"
                                                                            : "song_which_instrument");
    ClearRows(*listItems);
    Show(listBox, true);
    listBox->Appear();
    GamepadGUIController::Open(*listBox, [this] { CloseBox(); });
}

void UICollectionSongOptions::CloseBox() {
    GamepadGUIController::Close(*listBox);
    Show(listBox, false);
    ShowChoices();
    Control* next = botonCrear.Get();
    for (const Ref<ListRow>& button : {colabBut, genreBut, instrumentBut})
        if (button->IsActive() && button->isChosen) next = button.Get();
    Focus::Set(next);
}

void UICollectionSongOptions::OpenInstrumentBox(bool forPartner) {
    OpenBox(forPartner ? *colabBut : *instrumentBut);
    Instrument& chosen = forPartner ? instrumentColabSelected : instrumentSelected;
    const Instrument& taken = forPartner ? instrumentSelected : instrumentColabSelected;
    const Engine& engine = *Engine::Get();
    const auto requests = engine.storyFactory->GetActiveStoiesyWithEntity(itemId);
    for (bool isFirst = true;
         const auto* instrument : InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased)) {
        if (taken == instrument) continue;
        auto& row = AddRow<UIBoxInstrumentSelect>("New_GUI/Music/Instrument", *listItems);
        row.Show(*instrument, forPartner ? Errands::Get().MultiplayerVideoVidstarId : engine.vidstar->GetID(),
                 songGenreSelected);
        row.text = row.text.Get() + " · " + CountVideos(instrument->Id, byInstrument);
        row.isChosen = chosen == instrument;
        row.encargoSign->SetActive(!forPartner && std::ranges::any_of(requests, [&](const Story* request) {
            return request->data->Param3 == std::int64_t(instrument->Id);
        }));
        row.Listen(row.clicked, [this, &chosen, instrument] {
            chosen = instrument;
            CloseBox();
        });
        if (std::exchange(isFirst, false) || row.isChosen) Focus::Set(&row);
    }
}

void UICollectionSongOptions::OpenGenreBox() {
    OpenBox(*genreBut);
    const std::int64_t own = MusicLibraryDAO::GetSongForID(itemId)->Id_genre;
    for (const EnumMember& genre : AllOf<MusicLibraryDAO::MusicSongGenre>()) {
        auto& row = AddRow<ListRow>("New_GUI/Music/Genre", *listItems);
        row.GetObject().name = Join("As", genre.name);
        row.title = MusicLibraryDAO::getGenreName(genre.value);
        row.portrait = MusicLibraryDAO::GetGenereSprite(genre.value);
        row.text = CountVideos(genre.value, byGenre);
        row.isChosen = genre.value == songGenreSelected;
        row.GetObject().Need("Own").SetActive(genre.value == own);
        row.Listen(row.clicked, [this, chosen = genre.value] {
            songGenreSelected = chosen;
            CloseBox();
        });
        if (genre.value == (songGenreSelected != 0 ? songGenreSelected : own)) Focus::Set(&row);
    }
}
