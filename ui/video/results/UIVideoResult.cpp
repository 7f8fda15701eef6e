#include "ui/video/results/UIVideoResult.h"

#include <algorithm>
#include <cmath>

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Company.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/Strikes.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/video/makers/WhenOnline.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "ui/channel/VideoFacts.h"
#include "ui/framework/Hud.h"
#include "ui/framework/ThrowAway.h"
#include "ui/info/profile/VideoSkills.h"
#include "ui/video/VideoScreens.h"
#include "ui/video/results/CompanyBond.h"
#include "ui/video/results/SkillRow.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/UIColorBar.h"

using namespace platform;

COMPONENT_FROM(UIVideoResult, UIGenericScreen, effectDuration, effectPeriod, goButtonPublish, goButtonCancel,
               goButtonLater, skipLeyenda, penaltyHelp, friendBox, musicRoyaltiesPanel, musicRoyalties_advise,
               titulo, creatividad, nameFriend, musicRoyalties_amount, imgVideo, stars, boxRecord1,
               motivacionFriend, pictureFriend, _interestBar, _trendingBar_1, _trendingBar_2, skills,
               extraSkills, companyRelation, whenOnline)

namespace {

constexpr float skillCap = 100;
constexpr float latePress = .5f;  // seconds

bool IsOfTeammate(const DAO::Video& video) {
    return video.Id_vidstar != 0 && video.Id_vidstar != Engine::Get()->vidstar->GetID();
}

// False for a finished video whose Vidstar has filmed an evening since, and works on that film now.
bool IsInWork(const Engine::Video& video) {
    return Engine::Get()->GetCurrentWorkingVideo(video->data->Id_vidstar) == video;
}

}  // namespace

// ---- Opening and closing the screen.

void UIVideoResult::Awake() {
    Listen(goButtonPublish->clicked, [this] { publishvideo(); });
    Listen(goButtonCancel->clicked, [this] {
        AskToThrowAway(*this, "result_confirm_throw_away", titulo->text, [this] { OnButtonClose(); });
    });
    Listen(goButtonLater->clicked, [this] { OnButtonLater(); });
    Listen(skipLeyenda->clicked, [this] { OnSkip(); });
    Listen(Message<EventSongLicenceRenew>(), [this](const EventSongLicenceRenew& message) {
        const auto licence = videoMaker ? Licence() : nullptr;
        if (licence && message.song && licence->Id_song == message.song->Id) publishvideo();
    });
}

void UIVideoResult::In(delegate_InFinished callback) {
    UIGenericScreen::In({});
    if (const auto* const done = FindGiven<VideoToPublish>()) videoMaker = done->video;
    Hud::Enable(false);
    if (videoMaker)
        FillData();
    else
        Out({});
    if (callback) callback();
}

void UIVideoResult::Out(delegate_OutFinished callback) {
    const bool wasShown = IsShown();
    UIGenericScreen::Out(std::move(callback));
    if (!wasShown) return;
    Hud::Enable(true);
    if (const Ref<Engine> engine = Engine::Get()) engine->CheckShowGameOver();
}

// ---- What is shown before the animations.

void UIVideoResult::FillData() {
    if (Game::instance->loading) return;
    const DAO::Video& video = *videoMaker->data;
    vidstar = VidstarDAO::GetVidstarController(video.Id_vidstar);
    ShowCover(*imgVideo, video);
    titulo->text = std::string(video.Title);

    gains_.clear();
    FillSkills();
    FillExtraSkills();
    if (const CompanyBond bond{*videoMaker}) {
        companyRelation->Init(CompanyDAO::GetCompanyName(bond.companyData),
                              CompanyDAO::GetCompanyImage(bond.companyData), bond.LevelNow(),
                              float(CompanyDAO::affinityLevels.size()));
        if (bond.company->Affinity >= CompanyDAO::maxAffinity) companyRelation->ShowMax();
        gains_.push_back({companyRelation, bond.LevelAfter()});
    }
    FillLicence();
    StartRoutine(StartAnimation());
}

void UIVideoResult::FillSkills() {
    const float factor = vidstar->GetLearningFactor();
    const float learnt[] = {videoMaker->getSkillIncrementScripting(), videoMaker->getSkillIncrementActing(),
                            videoMaker->getSkillIncrementSound(), videoMaker->getSkillIncrementEditing(),
                            videoMaker->getSkillIncrementEffects()};
    for (std::size_t i = 0; i < videoSkills.size(); ++i) {
        const float now = (*vidstar.*videoSkills[i].level)();
        skills[i]->Init(videoSkills[i], now);
        if (vidstar->IsAsGoodAsPlayer() || now >= skillCap)
            skills[i]->ShowMax();
        else
            gains_.push_back({skills[i], now + factor * learnt[i]});
    }
}

// Shows the player's own skills with instruments or kitchen tools, even if a teammate made the video. In that
// case, the name of the player's Vidstar stands behind them.
void UIVideoResult::FillExtraSkills() {
    std::size_t used = 0;
    const std::string whose =
        IsOfTeammate(*videoMaker->data) ? LocaleManager::InBrackets(Engine::Get()->vidstar->name()) : "";
    const auto add = [&](std::int64_t skill, std::string name, std::shared_ptr<Picture> picture,
                         float learnt) {
        if (used == extraSkills.size()) return;
        const auto known = VidstarSkillDAO::getVidstarSkill(Engine::Get()->vidstar->GetID(), int(skill));
        const float amount = known ? known->Skill_amount : 0, houseCap = VidstarSkillDAO::getSkillHouseCap();
        const Ref<SkillRow> row = extraSkills[used++];
        row->Init(name + whose, std::move(picture), amount, houseCap);
        if (vidstar->IsAsGoodAsPlayer() || amount >= std::min(known ? float(known->Skill_cap) : 0, houseCap))
            row->ShowMax();
        else
            gains_.push_back({row, amount + learnt});
    };
    if (auto* const music = dynamic_cast<VideoMakerMusic*>(videoMaker.get()); music && music->instrument) {
        const std::int64_t family = music->instrument->Instrument_family;
        const std::string_view name = NameOf(InstrumentDAO::InstrumentFamilyType(family));
        add(family, LocaleManager::getLiteral(Join("descripcion_family_", name)),
            InstrumentDAO::GetFamilyImage(int(family)), VidstarController::GetInstrumentGain(*music));
    }
    auto* const cooking = dynamic_cast<VideoMakerCocina*>(videoMaker.get());
    if (!cooking) return;
    // Both tools may teach the same skill, so add up what each skill gains.
    std::vector<std::pair<std::int64_t, float>> learnt;
    for (const DAO::Cocina_utensilio_skill* tool : cooking->getUtensilioSkillsFromVideo()) {
        auto known = std::ranges::find(learnt, tool->Id_skill, &std::pair<std::int64_t, float>::first);
        if (known == learnt.end()) known = learnt.insert(known, {tool->Id_skill, 0.f});
        known->second += cooking->getUtensilioSkillIncrementFromVideo(*tool);
    }
    for (const auto& [skill, amount] : learnt)
        add(skill, UtensilioDAO::GetSkillName(skill), UtensilioDAO::getSkillIcon(skill), amount);
}

DAO::Link<DAO::Music_song_owned> UIVideoResult::Licence() const {
    const auto* const music = dynamic_cast<const VideoMakerMusic*>(videoMaker.get());
    if (!music || !music->song || music->song->Composed != 0) return nullptr;
    return MusicSongsOwnedDAO::GetSongOwnedById(music->song->Id);
}

bool UIVideoResult::IsLicenceUsedUp() const {
    const auto licence = Licence();
    return licence && licence->Remaining_videos < 1;
}

void UIVideoResult::FillLicence() {
    const auto licence = Licence();
    musicRoyaltiesPanel->SetActive(bool(licence));
    if (!licence) return;
    const bool isUsedUp = IsLicenceUsedUp();
    musicRoyalties_advise->SetActive(isUsedUp);
    Show(musicRoyalties_amount, !isUsedUp);
    // For a lent song, don't say how many videos are left, because the player has to give the song back.
    musicRoyalties_amount->text =
        LocaleManager::getLiteral(licence->Borrowed != 0 ? "licence_lent" : "_music_resumevideo_counter",
                                  "value", ToText(licence->Remaining_videos));
}

// ---- The animations, one after the other.

Routine UIVideoResult::StartAnimation() {
    const DAO::Video& video = *videoMaker->data;
    skip = false;
    Show(skipLeyenda, !Tutorial::IsRunning());
    if (!Tutorial::IsRunning()) Focus::Set(skipLeyenda.Get());
    const auto [first, second] = TrendsOf(video);  // the two bars beside the interest
    _interestBar->Init("video_interest");
    _trendingBar_1->Init(first.title);
    _trendingBar_2->Init(second.title);
    co_await WaitForSecondsOrClick(effectPeriod);

    ShowFriend();
    if (!first.title.empty()) StartRoutine(UpgradeTemperaturaAsync(_trendingBar_1, float(first.value), 0));
    if (!second.title.empty()) StartRoutine(UpgradeTemperaturaAsync(_trendingBar_2, float(second.value), 0));
    StartRoutine(UpgradeTemperaturaAsync(_interestBar, video.Trending_video_type + video.Bufmodificator,
                                         video.Bufmodificator));
    co_await WaitForSecondsOrClick(effectPeriod);

    ShowCreativity();
    co_await WaitForSecondsOrClick(effectPeriod);

    for (const Gain& gain : gains_) gain.row->Raise(gain.to, effectDuration, 2);
    co_await WaitForSecondsOrClick(effectPeriod);
    if (skip)
        for (const Gain& gain : gains_) gain.row->Finish();
    Show(skipLeyenda, false);
    co_await RealSeconds(latePress);  // or a press that was meant to skip would publish
    ShowButtons();
}

// Waits until the time is over or the player skips the animation, but for at least one frame.
Routine UIVideoResult::WaitForSecondsOrClick(float seconds) {
    do {
        co_await NextFrame();
        seconds -= Time::Delta();
    } while (seconds > 0 && !skip);
}

void UIVideoResult::OnCancel() {
    if (skipLeyenda->IsActive()) return OnSkip();
    if (goButtonLater->IsActive()) OnButtonLater();
}

void UIVideoResult::OnSkip() {
    skip = true;
}

// Fills the bar without the boost first, then shows what the boost adds or takes.
Routine UIVideoResult::UpgradeTemperaturaAsync(Ref<UIColorBar> bar, float final_value, float modifier) {
    const float plain = (final_value - modifier) / 100, boosted = final_value / 100;
    for (float shown = 0; !skip && shown < plain; shown += Time::Delta() / effectDuration) {
        bar->ShowValue(shown);
        co_await NextFrame();
    }
    if (modifier != 0) {
        bar->ShowValue(plain);
        co_await WaitForSecondsOrClick(.5f);
        bar->ActiveBuff(modifier > 0 ? UIColorBar::EBuffType::BUFF : UIColorBar::EBuffType::DEBUFF);
        for (float part = 0; !skip && part < 1; part += 2 * Time::Delta()) {
            bar->ShowValue(Between(plain, boosted, part));
            co_await NextFrame();
        }
    }
    bar->ShowValue(boosted);
}

void UIVideoResult::ShowFriend() {
    if (!videoMaker->IsWithFriend() || videoMaker->videoType == VideoType::Interview) return;
    const auto interest = std::int64_t(videoMaker->getFriendInterest());
    friendBox->SetActive(true);
    motivacionFriend->text = Join(interest > 0 ? "+" : "", interest);
    motivacionFriend->kind = interest < 0 ? TagKind::Bad : TagKind::Good;
    nameFriend->text = videoMaker->collaborator->name();
    ShowFace(*pictureFriend, videoMaker->collaborator.Get());
}

void UIVideoResult::ShowCreativity() {
    const auto score = std::int64_t(VideoMaker::getAbsoluteScore(*videoMaker->data));
    const float part = std::clamp(videoMaker->getPercentualScore(), 0.f, 1.f);
    creatividad->tone =
        part < .5f ? Mix(Style::bad, Style::starOn, 2 * part) : Mix(Style::starOn, Style::good, 2 * part - 1);
    creatividad->CountTo(
        double(score), [](double shown) { return LocaleManager::formatNumber(float(shown), 0); },
        effectDuration);
    creatividad->scale = 1.5f;
    creatividad->ScaleTo(1, effectDuration);
    GetTweens().Start(effectDuration, Ease::Linear,
                      [this, part](float t) { stars->count = std::ceil(10 * part * t) / 2; });

    const auto channel = ChannelDAO::getVidstarChannel(Engine::Get()->vidstar->GetID());
    has_record = channel && channel->Record_creativity < score;
    Show(boxRecord1, has_record);
    if (has_record) boxRecord1->Appear(effectDuration / 2);
    SoundManager::playSound(has_record ? "mission_complete" : "activeStar");
}

void UIVideoResult::ShowButtons() {
    const DAO::Video& video = *videoMaker->data;
    const bool isBlocked = Strikes::ForbidPublishing(video.Id_channel, video.Id_vidstar);
    Show(goButtonPublish, true);
    Show(goButtonCancel, isBlocked || !Tutorial::IsRunning());
    Show(goButtonLater, isBlocked || IsLicenceUsedUp());
    penaltyHelp->SetActive(isBlocked);
    Show(whenOnline, !isBlocked);
    whenOnline->text = TellWhenOnline(video);
    if (isBlocked) musicRoyaltiesPanel->SetActive(false);  // `penaltyHelp` needs its room
    goButtonPublish->interactable = !isBlocked;
    goButtonPublish->Appear();
    Focus::Set(isBlocked ? goButtonLater.Get() : goButtonPublish.Get());
}

// ---- Publishing the video, throwing it away, or leaving it for later.

void UIVideoResult::publishvideo() {
    if (!videoMaker || !goButtonPublish->IsActive() || !goButtonPublish->interactable) return;
    if (IsLicenceUsedUp()) return MusicSongsOwnedDAO::RefreshSongLicence(Licence()->Id_song);
    RealPublishVideo();
}

void UIVideoResult::RealPublishVideo() {
    Engine& engine = *Engine::Get();
    const auto licence = Licence();
    const std::shared_ptr<VideoMaker> maker = std::exchange(videoMaker, nullptr);
    DAO::Video& video = *maker->data;
    const bool wasInWork = IsInWork(maker);
    maker->NextStep();
    if (video.Automatic == 1) {
        video.Publish_asap = 1;
        maker->Save();
    }
    // This sends the Vidstar on to the video in work. If that is a newer one, the player decides when it goes
    // on.
    if (wasInWork) engine.OnVideoStateChanged(video.Id_vidstar);
    if (const auto character = Game::instance->GetPlayerFromId(video.Id_vidstar, true);
        character && !character->IsMainPlayer())
        if (auto* const mind = dynamic_cast<AI_Colaborator*>(character->currentAI.Get()))
            mind->forceMove = true;
    if (IsOfTeammate(video)) engine.collaborators->UpgradeCollaboratorRelation(video.Id_vidstar);
    engine.pendingWorkingVideoMaker = nullptr;
    Out({});

    Tutorial::CompleteObjective(EObjective::Publicar);
    engine.miniHistorias->CheckKeyPoint(MiniHistorias::KeyPoint::PublicarVideo, &video);
    if (licence) licence->Remaining_videos = licence->Remaining_videos - 1;
}

void UIVideoResult::OnButtonClose() {
    const std::shared_ptr<VideoMaker> maker = std::exchange(videoMaker, nullptr);
    if (!maker) return;
    Engine& engine = *Engine::Get();
    const std::int64_t whose = maker->data->Id_vidstar;
    if (IsOfTeammate(*maker->data)) engine.collaborators->DecreaseCollaboratorRelation(whose);
    IsInWork(maker) ? engine.CancelCurrentWorkingVideo(whose) : engine.ThrowAway(maker);
    Out({});
}

void UIVideoResult::OnButtonLater() {
    const std::shared_ptr<VideoMaker> maker = std::exchange(videoMaker, nullptr);
    if (!maker) return;
    Out({});
    if (maker->status == VideoMaker::EState::Editing) VideoOrder::PutOff(maker->data->Id_vidstar);
}
