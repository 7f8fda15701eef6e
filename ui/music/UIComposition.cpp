/*
 * Lets the player plan a song and, on a later opening, hear and judge the result. FillData picks
 * the mode: without a FinishedComposition it shows the settings, and StartThinking queues the
 * action and stores the choices in the Vidstar's CreateMusicInfo. With one, ShowResult reads that
 * same CreateMusicInfo, generates the score into cancion and plays it. Out then keeps or drops the
 * song, and a filled cancion is its sign that there is one to settle.
 */
#include "ui/music/UIComposition.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Music_song.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Slider.h"
#include "platform/ui/widgets/Stars.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/Words.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/ThrowAway.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/LightStars.h"

using namespace platform;
using Genre = MusicLibraryDAO::MusicSongGenre;

COMPONENT_FROM(UIComposition, UIWindowScreen, settingsBox, resultBox, songNameInputField,
               musicalStyleDropdown, melodySlider, rhythmSlider, crearButton, randomButton, discardSongButton,
               saveSongButton, songNameText, musicalStyleText, verdict, songImage, musicalStyleImage,
               rateSong)

void UIComposition::Awake() {
    std::vector<DropDown::Entry> genres;
    // ChosenGenre turns a list index back into a genre by adding it to Genre::Rock, so the entries
    // must follow the enum's order, start at Rock and have no gaps.
    for (const EnumMember& genre : AllOf<Genre>())
        genres.push_back({MusicLibraryDAO::getGenreName(genre.value)});
    musicalStyleDropdown->SetOptions(std::move(genres));
    musicalStyleDropdown->hint = LocaleManager::getLiteral("_elige_estilo");
    songNameInputField->hint = LocaleManager::getLiteral("compose_name_hint");
    Listen(songNameInputField->changed, [this](const std::string&) { Check(); });
    Listen(musicalStyleDropdown->picked, [this](int) { Check(); });
    Listen(randomButton->clicked, [this] { OnClickGenerateRandomName(); });
    Listen(crearButton->clicked, [this] { StartThinking(); });
    Listen(saveSongButton->clicked, [this] { Out({}); });
    Listen(discardSongButton->clicked, [this] {
        AskToThrowAway(*this, "compose_confirm_discard", songNameText->text, [this] {
            // Must be set before Out, which reads it to decide whether the song is kept.
            isThrownAway_ = true;
            Out({});
        });
    });
}

void UIComposition::FillData() {
    // Both modes share one screen, so each opening shows one box and hides the other.
    const bool isWritten = FindGiven<FinishedComposition>();
    Show(settingsBox, !isWritten);
    Show(closeButton, !isWritten);
    Show(resultBox, isWritten);
    if (isWritten) return ShowResult();
    DefaultSettings();
    ListenToKey(InputEventManager::OnAlt1, [this] { OnClickGenerateRandomName(); });
}

void UIComposition::OnButtonClose() {
    // While the result is shown, closing does nothing: the player has to save or discard.
    if (!settingsBox->IsActiveSelf()) return;
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    UIWindowScreen::OnButtonClose();
}

// The name comes last since it may hold spaces itself; the three numbers before it stay easy to
// tell apart.
std::string UIComposition::Work() const {
    return Join(ChosenGenre(), ' ', melodySlider->value.Get(), ' ', rhythmSlider->value.Get(), ' ',
                songNameInputField->text.Get());
}

// When the screen closes, the finished song is kept, unless the player has thrown it away.
void UIComposition::Out(delegate_OutFinished callback) {
    // The exchange empties cancion, so a second call settles nothing twice. In the settings mode
    // it is empty from the start and only the base class's Out runs.
    if (const std::string song = std::exchange(cancion, {}); !song.empty()) {
        AudioCore2::OfScene().StopMusic(false);
        SoundManager::playMusic();
        // The idea is dropped whether the song is kept or thrown away; only Keep depends on the
        // player's choice.
        Composing::DropIdea();
        if (const Ref<Engine> engine = Engine::Get(); engine && !isThrownAway_)
            Composing::Keep(engine->vidstar->GetCreateMusicInfo(), song);
    }
    UIWindowScreen::Out(std::move(callback));
}

// ---- Planning a song.

void UIComposition::DefaultSettings() {
    songNameInputField->text = "";
    musicalStyleDropdown->chosen = -1;
    melodySlider->value = 5;
    rhythmSlider->value = 5;
    Check();
    BeginWork();
    BeginAt(*randomButton);
}

int UIComposition::ChosenGenre() const {
    // An unpicked list has index -1 and gives 0. Index 0 gives Rock, index 2 the value two above
    // it.
    return musicalStyleDropdown->chosen < 0 ? 0 : int(Genre::Rock) + musicalStyleDropdown->chosen;
}

void UIComposition::Check() {
    // A missing genre is reported before a missing name. The name is trimmed first, so blanks
    // alone do not count as one.
    AllowUnless(*crearButton, ChosenGenre() == 0 ? Refusal{"refused_no_genre"}
                                                 : RefuseIf(Trim(songNameInputField->text.Get()).empty(),
                                                            "refused_no_name"));
}

void UIComposition::OnClickGenerateRandomName() {
    songNameInputField->text = Words::Unused(
        *DAO::DAOExcel::Music_song, [this] { return MusicLibraryDAO::getRandomName(ChosenGenre()); });
    Check();
}

void UIComposition::StartThinking() {
    VidstarController& vidstar = *Engine::Get()->vidstar;
    const Character player = Game::instance->GetPlayerFromId(vidstar.GetID());
    if (!player) return;
    // The action is queued before anything is stored. If the star cannot take it, the previous
    // CreateMusicInfo is untouched and the screen stays open with the player's settings.
    if (!player->EnqueueAction({EOrderActions::OA_CreateMusic, player}))
        return Ui::ShowAlertUnlessPopup(LocaleManager::getLiteral("star_has_enough_to_do"));
    // Rounds the slider to a whole number and counts it from the other end: the default 5 becomes
    // 6, and 2 becomes 9.
    const auto fromRight = [](const Slider& slider) { return 11 - std::nearbyint(slider.value.Get()); };
    vidstar.SetCreateMusicInfo({std::string(Trim(songNameInputField->text.Get())),
                                MusicLibraryDAO::getGenreName(ChosenGenre()), fromRight(*melodySlider),
                                fromRight(*rhythmSlider), ChosenGenre()});
    // Begin gets the info back from the Vidstar, so it has to follow SetCreateMusicInfo.
    Composing::Begin(vidstar.GetCreateMusicInfo());
    Ui::HideAllScreens();
}

// ---- The finished song.

void UIComposition::ShowResult() {
    const CreateMusicInfo& written = Engine::Get()->vidstar->GetCreateMusicInfo();
    cancion = AudioCore2::GenerarCancion(written.genre);
    isThrownAway_ = false;
    // The game's own music stops before the new song plays; Out starts it again.
    SoundManager::stopMusic();
    AudioCore2::OfScene().CargarCancion(cancion);
    AudioCore2::OfScene().PlayMusic();

    songNameText->text = written.name;
    musicalStyleText->text = written.musicalStyle;
    musicalStyleImage->picture = MusicLibraryDAO::GetGenereSprite(written.genre);
    DAO::Music_song song;
    song.Name = written.name;
    song.Id_genre = written.genre;
    song.Composed = 1;
    // The callback holds a reference to the image instead of the screen and tests it first, so a
    // cover that comes after the image is gone is simply dropped.
    const auto showCover = [image = songImage](std::shared_ptr<Picture> cover) {
        if (image) image->picture = std::move(cover);
    };
    CaratulaGenerator::Instance().GetCaratulaForSong(&song, showCover, false);
    StartRoutine(AnimStars(MusicLibraryDAO::getNumStarsRating(Composing::Rate(written))));
    BeginAt(*saveSongButton);
}

Routine UIComposition::AnimStars(int ratingStar) {
    // The verdict stays blank while the stars light up, so as not to give the rating away. Three
    // stars then show the text compose_verdict_3.
    verdict->text = " ";
    co_await LightStars(rateSong, ratingStar);
    verdict->text = LocaleManager::getLiteral(Join("compose_verdict_", ratingStar));
}
