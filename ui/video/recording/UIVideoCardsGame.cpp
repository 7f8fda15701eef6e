#include "ui/video/recording/UIVideoCardsGame.h"

#include <algorithm>
#include <cmath>

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Action_card.h"
#include "data/tables/Music_song.h"
#include "data/tables/Savegame.h"
#include "data/tables/Situation_card.h"
#include "data/tables/Video.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/DrawsOf.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/input/Devices.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/FilmingSpeed.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/cards/ClipPictures.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/video/Typing.h"
#include "ui/video/cards/UICardBox.h"
#include "ui/video/cards/UISituationBox.h"
#include "ui/video/editor/ClipMaker.h"
#include "ui/video/recording/StarOnAir.h"

using namespace platform;

COMPONENT_FROM(UIVideoCardsGame, UIGenericScreen, star, situationsContainer, cardContainer,
               clipsCounterContainer, recordLight, stage, clipBox, energyText, timeText, newHandCostText,
               verdict, timeBox, energyBar, newhandButton)

namespace {
constexpr float turnLasts = 20, hurryBelow = 10, noNewHandBelow = 5;  // seconds
constexpr float betweenCards = .5f, clipComes = .6f, plugsShow = .4f, bonusShows = .7f, clipSettles = .3f;
constexpr std::string_view usualMusic = "cards_game";  // of all videos but those about music
constexpr float pipWidth = 18;
// Much lighter than the red of a bad clip, because some players can't tell green from red.
constexpr Tone goodClip(0x8FE8B0);
constexpr vec2 deck(1300, 560);  // cards come from here, beyond the button for a new hand

// At a concert, the band plays on while the player chooses cards.
bool HasOwnMusic() {
    return !Loader::Here().isConcertHall;
}
}  // namespace

UIVideoCardsGame::UIVideoCardsGame() = default;
UIVideoCardsGame::~UIVideoCardsGame() = default;

// ---- Opening and closing the screen.

void UIVideoCardsGame::Awake() {
    Listen(newhandButton->clicked, [this] { ButtonNewHand(); });
}

void UIVideoCardsGame::In(delegate_InFinished callback) {
    UIGenericScreen::In({});
    FilmingSpeed::Begin();
    Hud::Enable(false);
    if (Engine::Get()->currentWorkingVideoMaker)
        FillData();
    else
        Out({});
    if (callback) callback();
}

void UIVideoCardsGame::FillData() {
    if (Game::instance->loading || recording_) return;
    videoMaker = Engine::Get()->currentWorkingVideoMaker;
    waitsForHand_ = videoMaker->data->Id != 0;          // begun earlier: the clock waits for the player
    if (videoMaker->data->Id == 0) videoMaker->Save();  // its id decides which cards are dealt
    recording_ = std::make_unique<CardsRecording>(*videoMaker);
    if (recording_->IsOver()) return ButtonNext();  // all clips are recorded: go on to the editor
    firstClip_ = recording_->CurrentClip();
    usedNewHandButton_ThisTurn = recording_->NewHandsOfClip() > 0;
    for (int thrownAway = 0; thrownAway < recording_->NewHandsOfClip(); ++thrownAway) DealHand(thrownAway);
    star->Begin(Game::instance->GetPlayerFromId(videoMaker->data->Id_vidstar, false).Get());
    Energy_start = std::max(1.f, VideoMaker::getMaxEnergyPoints(float(videoMaker->getVidstarChannelLevel())));
    ShowEnergy(Energy_start, 0);  // starts full, and then falls to what is left
    UpdateEnergy();
    CreateSituations();
    ActivateSituation();
    fillBars(false);

    ListenToKey(InputEventManager::OnAlt1, [this] { newhandButton->Click(); });
    ListenToKey(InputEventManager::OnStart,
                [this] { OnCancel(); });  // the HUD, which hears it elsewhere, is away
    ListenWhileEnabled(Message<EventVideoStateChanged>(), [this](const EventVideoStateChanged& e) {
        if (e.vm == videoMaker.get()) Out({});  // the video was cancelled, or its order paused
    });
    darkCamera_ = Game::instance->cameras->mainCamera;
    if (darkCamera_ && !darkCamera_->IsEnabled()) darkCamera_ = nullptr;
    StartRoutine(DarkenHouse());
    if (HasOwnMusic()) {
        previousMusic = SoundManager::currentMusic;
        PlayMusic();
    }
    StartRoutine(dealNewCards());
}

// Stops drawing the house once the page covers it.
Routine UIVideoCardsGame::DarkenHouse() {
    const Ref<Widget> page = GetObject().FindComponent<Widget>();
    while (page->alpha < 1 || page->offset.Get() != vec2(0)) co_await NextFrame();
    if (darkCamera_) darkCamera_->SetEnabled(false);
}

// Plays the song of a music video, or any tune if it has none. All other videos have the same music.
void UIVideoCardsGame::PlayMusic() {
    const auto* const video = dynamic_cast<VideoMakerMusic*>(videoMaker.get());
    const Ref<AudioCore2> player = Engine::Get()->audioCore;
    if (!video || !player) return SoundManager::setCurrentMusic(usualMusic);
    SoundManager::stopMusic();
    DAO::Music_song anyTune;  // for a lesson, which has no song
    if (!video->song) anyTune.Core_data = AudioCore2::GenerarCancion(MusicLibraryDAO::getRandomGenre());
    player->CargarCancion(video->song ? *video->song : anyTune);
    player->PlayMusic();
}

void UIVideoCardsGame::ButtonNext() {
    if (!IsShown() || !videoMaker) return;
    const std::shared_ptr<VideoMaker> video = videoMaker;
    const std::int64_t maker = video->data->Id_vidstar;
    Out({});
    Tutorial::CompleteObjective(EObjective::MiniJuego);
    if (video->clips.empty()) {
        if (const auto character = Game::instance->GetPlayerFromId(maker, false))
            character->CancelCurrentAction(-1);
        // In town, this has dropped the video already, and the current one is an older film.
        if (Engine::Get()->GetCurrentWorkingVideo(maker) == video)
            Engine::Get()->CancelCurrentWorkingVideo(maker);
        return;
    }
    if (video->status == VideoMaker::EState::Recording) video->NextStep();
    Engine::Get()->OnVideoStateChanged(maker);
}

void UIVideoCardsGame::Out(delegate_OutFinished callback) {
    if (IsShown()) {
        if (const Ref<Engine> engine = Engine::Get()) {
            engine->currentWorkingVideoMaker = nullptr;
            if (engine->audioCore && recording_ && HasOwnMusic()) engine->audioCore->StopMusic(false);
        }
        Hud::Enable(true);
        if (Game::instance && Game::instance->cameras) Game::instance->cameras->SetMainCamera();
    }
    UIGenericScreen::Out(std::move(callback));
}

// Opens the pause menu instead of closing the screen. During a lesson, nothing happens.
void UIVideoCardsGame::OnCancel() {
    if (!Tutorial::IsRunning()) UIController::instance->ShowPause();
}

void UIVideoCardsGame::OnDisable() {
    if (darkCamera_) std::exchange(darkCamera_, nullptr)->SetEnabled(true);
    if (previousMusic.empty()) return;
    const std::string before = std::exchange(previousMusic, {});
    // The house's music may have changed meanwhile, as at the end of a party.
    if (SoundManager::currentMusic == usualMusic) SoundManager::setCurrentMusic(before);
    SoundManager::playMusic();  // the song of a music video has stopped it
}

// ---- The row of situations.

void UIVideoCardsGame::CreateSituations() {
    for (int clip = 0; clip < recording_->Clips(); ++clip) {
        const DrawsOf luck(LuckOf("situation", clip));
        const DAO::Situation_card* const situation = recording_->DrawSituation(clip);
        Panel& pip = clipsCounterContainer->GetObject().AddChild("Pip").AddComponent<Panel>();
        pip.width = pipWidth, pip.height = 10.f, pip.corners = 5, pip.fill = Style::white.Alpha(.3f);
        pips_.emplace_back(pip);
        if (clip < firstClip_) {
            const bool isBad = videoMaker->clips[std::size_t(clip)]->badClip;
            pip.fill = isBad ? Style::badFill : goodClip;
            continue;
        }
        auto& box = World::Get()
                        .Instantiate("New_GUI/UIVideoCardsGame/Situation", &situationsContainer->GetObject())
                        .NeedComponent<UISituationBox>();
        box.Fill(situation, clip, recording_->Clips());
        situations_.emplace_back(box);
    }
}

void UIVideoCardsGame::ActivateSituation() {
    const auto clip = std::size_t(recording_->CurrentClip());
    lastSit = situations_[clip - std::size_t(firstClip_)];
    lastSit->startRecording();
    pips_[clip]->fill = Style::white;
    pips_[clip]->width = 2 * pipWidth;
    if (lastSit->situation) StartRoutine(TypeSituation(CardsDAO::GetSituationName(lastSit->situation->Id)));
}

Routine UIVideoCardsGame::TypeSituation(std::string title) {
    for (float elapsed = 0; elapsed < 1; elapsed += Time::Delta()) {
        lastSit->situationText->text = Typing::Part(title, elapsed);
        co_await NextFrame();
    }
    lastSit->situationText->text = title;
    fillBars(false);
}

Routine UIVideoCardsGame::MoveToNextSituation() {
    lastSit->stopRecording();
    const float step = lastSit->GetObject().NeedComponent<Widget>().GetSize().x + situationsContainer->gap;
    situationsContainer->MoveTo(vec2(-step * float(recording_->CurrentClip() - firstClip_), 0), 1,
                                Ease::InOutCubic);

    // The clip shrinks into its mark in the counter of clips.
    const Rect pip = pips_[std::size_t(recording_->CurrentClip() - 1)]->GetRect();
    clipBox->MoveTo(pip.Centre() - clipBox->GetRect().Centre(), .6f, Ease::InCubic);
    clipBox->ScaleTo(.05f, .6f, Ease::InCubic);
    verdict->FadeTo(0);
    co_await Seconds(.6);
    Show(stage, false);
    co_await Seconds(.4);
    ActivateSituation();
    co_await dealNewCards();
}

// ---- The hand of cards.

// The seed of a random draw. After loading it is the same, so that the player finds the same cards.
std::uint64_t UIVideoCardsGame::LuckOf(std::string_view what, int number) const {
    return std::hash<std::string>{}(Join(Engine::Get()->savegameData->Random_hash, " ", what, " ", number,
                                         " of video ", videoMaker->data->Id));
}

std::vector<CardsRecording::DealtCard> UIVideoCardsGame::DealHand(int handOfClip) {
    constexpr int mostHands = 1 + CardsRecording::mostNewHands;
    const DrawsOf luck(LuckOf("hand", recording_->CurrentClip() * mostHands + handOfClip));
    return recording_->Deal();
}

Routine UIVideoCardsGame::dealNewCards() {
    DisableCards();
    DiscardHand(nullptr);
    activeCards.clear();
    const std::vector<CardsRecording::DealtCard> hand = DealHand(recording_->NewHandsOfClip());
    if (hand.empty()) {
        co_await Seconds(1);
        co_return SelectEmptyCard();
    }

    ShowTimer(turnLasts);
    // More cards than usual are shown smaller, or they would cover each other's names.
    const bool isFull = hand.size() > CardsRecording::cardsInHand;
    const float step = isFull ? 170 : 200, size = isFull ? .9f : 1;
    for (const auto& [card, isFromFriend] : hand) {
        const float fromMiddle = float(activeCards.size()) - float(hand.size() - 1) / 2;
        SceneObject& object = World::Get().Instantiate("New_GUI/Cards/Card", &cardContainer->GetObject());
        object.name = Join("Card ", std::int64_t(activeCards.size()));
        UICardBox& box = object.NeedComponent<UICardBox>();
        box.Fill(*card);
        box.MarkSkills(lastSit->modifiers);
        if (isFromFriend) box.MarkAsFriends();
        box.DisableCard(!recording_->CanPlay(*card));
        box.Listen(box.clicked, [this, &box] { CardSelected(box); });
        activeCards.emplace_back(box);

        box.anchor = Anchor::Centre;
        const vec2 from = deck - cardContainer->GetRect().Centre(), to(fromMiddle * step, 0);
        box.offset = from;
        box.GetTweens().Start(.4f, Ease::OutCubic, [&box, from, to, size](float t) {
            box.offset = glm::mix(from, to, t) - vec2(0, 160 * t * (1 - t));
            box.turn = 40 * (1 - t);
            box.scale = Between(.6f, size, t);
        });
        SoundManager::playSound("carta_new");
        co_await Seconds(betweenCards);
    }
    CheckCards();
}

void UIVideoCardsGame::CheckCards() {
    Control* first = nullptr;
    for (const Ref<UICardBox>& box : activeCards) {
        if (!recording_->CanPlay(*box->card)) continue;
        box->EnableCard();
        if (!first) first = box.Get();
    }
    // If no card can be played, the player may take another new hand for the same clip, if any are left.
    if (!first) usedNewHandButton_ThisTurn = false;
    const bool mayAsk = recording_->Energy() >= 1 && !usedNewHandButton_ThisTurn &&
                        recording_->NewHands() < CardsRecording::mostNewHands;
    const bool hasOthers = mayAsk && recording_->HasOtherCards();
    const bool hasNewHand = hasOthers && (first || recording_->MayDrawPlayable());
    newhandButton->interactable = hasNewHand;
    ShowNewHands();
    if (mayAsk && !hasOthers) newHandCostText->text = LocaleManager::getLiteral("cards_no_others");
    animate_new_hand_button = !first && hasNewHand;

    if (recording_->Energy() < 1 || (!first && !hasNewHand)) {
        DisableCards();
        const bool isEmpty = recording_->CurrentClip() == 0;
        return Ui::ShowAlertPopup(
            LocaleManager::getLiteral(
                isEmpty ? "cards_out_of_spark_at_once" : "_cant_record_out_of_energy_text", "n",
                ToText(std::int64_t(recording_->CurrentClip())), "total",
                ToText(std::int64_t(recording_->Clips()))),
            [self = Ref<UIVideoCardsGame>(this)](bool) {
                if (self) self->ButtonNext();
            });
    }
    time_left = turnLasts;
    if (!UIController::instance->IsPauseActive() && !UIController::instance->IsTherePopupVisible())
        Focus::Set(first ? first : newhandButton.Get());
}

void UIVideoCardsGame::DisableCards() {
    time_left = 0;
    animate_new_hand_button = false;
    newhandButton->interactable = false;
    newhandButton->alpha = 1;
    for (const Ref<UICardBox>& box : activeCards)
        if (box) box->DisableCard(false);
    Focus::Set(nullptr);
}

void UIVideoCardsGame::DiscardHand(const UICardBox* except) {
    for (const Ref<UICardBox>& box : activeCards) {
        if (!box || box.Get() == except) continue;
        box->GetObject().name = "Discarded";
        box->MoveTo(box->offset.Get() + vec2(0, 340), .35f, Ease::InCubic,
                    [box] { box->GetObject().Destroy(); });
    }
}

void UIVideoCardsGame::ButtonNewHand() {
    if (!newhandButton->interactable || usedNewHandButton_ThisTurn) return;
    usedNewHandButton_ThisTurn = true;
    recording_->TakeNewHand();
    UpdateEnergy();
    StartRoutine(dealNewCards());
}

void UIVideoCardsGame::CardSelected(UICardBox& box) {
    if (time_left <= 0 || !recording_->CanPlay(*box.card)) return;
    waitsForHand_ = false;
    DisableCards();
    DiscardHand(&box);
    star->Act(box.card->Id);
    box.AnimAddCard(vec2(0), [this, &box] { StartRoutine(RecordClip(box)); });
}

void UIVideoCardsGame::SelectEmptyCard() {
    DisableCards();
    DiscardHand(nullptr);
    star->Act(0);
    StartRoutine(RecordClip(nullptr));
}

// ---- The clip.

// Records the current clip. Without a card, the clip is a bad one.
Routine UIVideoCardsGame::RecordClip(Ref<UICardBox> box) {
    usedNewHandButton_ThisTurn = false;
    Panel& pip = *pips_[std::size_t(recording_->CurrentClip())];
    pip.width = pipWidth, pip.alpha = 1, pip.fill = box ? goodClip : Style::badFill;
    const std::shared_ptr<ClipData> clip = recording_->Play(box ? &*box->card : nullptr, lastSit->modifiers);
    fillBars(true);
    UpdateEnergy();
    SoundManager::playSound(box ? "carta_tirar" : "carta_ko");

    if (box) {
        clipBox->video_preview->picture = box->cardIcon->picture.Get();  // replaced if the star is filmed
        co_await star->CaptureInto(clipBox->video_preview);
        clip->texture = clipBox->video_preview->picture;
        clip->film = star->GetFilm();
        StartRoutine(KeepFilm(clip));
        box->GetObject().Destroy();
    } else {
        clip->texture = AssetsLoader::Instance().GetImage("ClipsScreenshots/error").sprite;
    }
    co_await ShowClip(clip);

    if (!recording_->IsOver()) {
        co_await MoveToNextSituation();
        co_return;
    }
    lastSit->endRecording();
    lastSit->situationText->text = LocaleManager::getLiteral("_video_ended");
    co_await Seconds(2);
    ButtonNext();
}

// Keeps the film as soon as it is complete: all films together would take too long when the game is saved.
Routine UIVideoCardsGame::KeepFilm(std::shared_ptr<ClipData> clip) {
    co_await Until([this] { return !star->IsActing(); });
    ClipPictures::KeepEarly(*clip);
}

Routine UIVideoCardsGame::ShowClip(std::shared_ptr<ClipData> clip) {
    Show(stage, true);
    verdict->alpha = 0;
    clipBox->Init(clip);
    clipBox->HideLabels();
    clipBox->FlyPoints();
    clipBox->offset = vec2(0);
    clipBox->scale = .7f;
    clipBox->ScaleTo(1, .4f);
    if (clip->badClip) ShowVerdict("cards_too_late", Style::badTint);
    co_await Seconds(clipComes);
    clipBox->ShowLabels();
    co_await Seconds(plugsShow);

    const bool hasSkill = clip->HasMatch();
    if (hasSkill) {
        lastSit->PopModifiersOf(*clip->card);
        co_await Seconds(bonusShows / 2);
        IncrementSkillMultiplier();
        co_await Seconds(bonusShows / 2);
    }
    SoundManager::playSound("carta_clip");
    co_await Seconds(clipSettles + (hasSkill && !recording_->IsOver() ? 1 : 0));
}

void UIVideoCardsGame::IncrementSkillMultiplier() {
    std::int64_t gain = 0, gain2 = 0;
    clipBox->IncrementSkillMultiplier(gain, gain2);
    recording_->AddPoints(clipBox->card->Skill, gain);
    recording_->AddPoints(clipBox->card->Skill2, gain2);
    fillBars(true);
    if (gain + gain2 == 0) return;
    const bool fits = gain + gain2 > 0;
    ShowVerdict(fits ? "cards_fits" : "cards_misfits", fits ? Style::sun : Style::badTint);
    verdict->text = Join(verdict->text.Get(), fits ? " +" : " ", gain + gain2);
    SoundManager::playSound(fits ? "activeStar" : "carta_ko");
}

void UIVideoCardsGame::ShowVerdict(std::string_view key, Tone tone) {
    verdict->text = LocaleManager::getLiteral(key);
    verdict->tone = tone;
    verdict->scale = .5f;
    verdict->ScaleTo(1, .35f);
    verdict->FadeTo(1);
}

// ---- Scores, energy and time.

void UIVideoCardsGame::fillBars(bool isFromCard) {
    EventVideoScoreUpdate message = ScoreMessage(*videoMaker, recording_->scores);
    message.waitTimeBeforeShow = isFromCard;
    EventMessagingManager::TriggerEvent(message);
}

void UIVideoCardsGame::ShowNewHands() {
    const bool isLastClip = recording_->CurrentClip() + 1 >= recording_->Clips();
    const bool isTakenForClip =
        usedNewHandButton_ThisTurn && recording_->NewHands() < CardsRecording::mostNewHands;
    newHandCostText->text =
        LocaleManager::getLiteral(!isTakenForClip ? "cards_new_hands_used"
                                  : isLastClip    ? "cards_new_hand_last_clip"
                                                  : "cards_new_hand_next_clip",
                                  "n", ToText(std::int64_t(recording_->NewHands())), "total",
                                  ToText(std::int64_t(CardsRecording::mostNewHands)));
}

void UIVideoCardsGame::UpdateEnergy() {
    ShowNewHands();
    ShowEnergy(float(recording_->Energy()), .5f);
}

void UIVideoCardsGame::ShowEnergy(float points, float seconds) {
    energyText->CountTo(
        points, [](double shown) { return LocaleManager::formatNumber(float(shown), 0); }, seconds);
    energyBar->MoveTo(points / Energy_start, seconds);
}

void UIVideoCardsGame::Update() {
    if (!recording_) return;
    const bool isLit = int(2 * Time::Now()) % 2 == 1;
    recordLight->alpha = isLit || recording_->IsOver() ? 1 : .35f;
    if (time_left <= 0 || Engine::Get()->game_paused) return;
    if (InputEventManager::IsHandOnGame()) waitsForHand_ = false;
    if (WaitsForPlayer()) return;

    time_left -= Time::Delta();
    ShowTimer(time_left);
    pips_[std::size_t(recording_->CurrentClip())]->alpha = isLit ? 1 : 0;
    if (animate_new_hand_button) newhandButton->alpha = .75f + .25f * std::sin(8 * float(Time::Now()));
    if (time_left <= noNewHandBelow) newhandButton->interactable = false;
    if (time_left <= 0) SelectEmptyCard();
}

// Whether the player is in another window, or hasn't touched anything since coming back to this recording.
bool UIVideoCardsGame::WaitsForPlayer() const {
    return time_left > 0 && (waitsForHand_ || !Devices::HasFocus());
}

void UIVideoCardsGame::ShowTimer(float left) {
    const bool isShort = left < hurryBelow;
    timeBox->fill = isShort && (left <= 0 || int(2 * left) % 2 == 1) ? Style::red : Style::ink;
    const int seconds = std::max(int(left), 0);
    if (std::exchange(shownSeconds_, seconds) == seconds) return;
    timeText->text = Join(seconds < 10 ? "00:0" : "00:", std::int64_t(seconds));
    if (left < noNewHandBelow) SoundManager::playSound("turn_tick");
}
