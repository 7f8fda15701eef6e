#include "ui/video/setup/UIVideoCreativity.h"

#include <algorithm>

#include "characters/camera/CameraControllers.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/VideoTitle.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/video/setup/DropDownImproved.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Faces.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseScreens.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;
using Part = TechonolgyItem::TYPE;
using Extra = DropDownImproved::Extra;

COMPONENT_FROM(UIVideoCreativity, UIWindowScreen, buttonStart, buttonPlay, buttonBack, buttonNext,
               mejorarButton, buttonAuto, buttonChange, title, alertText, pc_name, cam_name, mic_name,
               croma_name, textoCroma, pc_image, cam_image, mic_image, croma_image, dropPCGroups,
               dropResolution, dropMicFilter, dropMicRecording, dropCroma, goPopupName, cromaBox,
               inputNameVideo, maker, soundHint, playHint)

namespace {

constexpr int directionsFrom = 100;  // a microphone's choice is saved as filter + 100 * direction

int& SelectedGroup() {
    return Errands::Get().pc_group_selected;
}

void ShowItem(const DAO::Technology_item& item, Label& name, Image& picture) {
    name.text = TechnologyDAO::GetItemName(item);
    picture.picture = TechnologyDAO::GetItemSprite(item);
}

// Fills the list with "--" for no choice, and a line for each level.
void Offer(DropDownImproved& list, std::string_view key, std::int64_t levels,
           const std::function<Extra(int)>& extraOf) {
    std::vector<std::string> texts{"--"};
    std::vector<Extra> extras(1);
    for (int level = 1; level <= levels; ++level) {
        texts.push_back(LocaleManager::getLiteral(Join(key, level)));
        extras.push_back(extraOf(level));
    }
    list.ClearAndAddOptions(texts, std::move(extras));
}

// Selects what was chosen last time, or the only option there is.
void Propose(DropDownImproved& list, std::int64_t last) {
    const bool hasNoChoice = list.dataExtra.size() == 2;  // "--" and one more
    list.Choose(hasNoChoice ? 1 : int(last));
}

// Whether a lesson asks for this screen now. Other lessons don't keep the player from leaving the screen.
bool IsTaught() {
    return Tutorial::IsActiveObjective(EObjective::Creatividad);
}

bool IsOwnVideo(const VideoMaker& video) {  // and not a teammate's
    return video.data->Id_vidstar == Engine::Get()->vidstar->GetID();
}

bool HasCroma() {
    return Engine::GetChannelType() == ChannelType::Music;
}

// Whether the star is too tired or hungry for a whole new video.
bool IsTired(const VideoMaker& video) {
    const VidstarController& star = *Engine::Get()->vidstar;
    if (!video.clips.empty() || !IsOwnVideo(video)) return false;
    const float most = VideoMaker::getMaxEnergyPoints(float(star.mainLevel));
    return float(VideoMaker::GetCurrentEnergyVidstar(star)) < std::min(CardsDAO::GetSparkOfFullVideo(), most);
}

// This text may hold how much spark the star has now, and the most that the star can have.
std::string TellOfSpark(std::string_view key) {
    const VidstarController& star = *Engine::Get()->vidstar;
    const auto most = std::int64_t(VideoMaker::getMaxEnergyPoints(float(star.mainLevel)));
    return LocaleManager::getLiteral(
        key, {{"spark", Join(VideoMaker::GetCurrentEnergyVidstar(star))}, {"most", Join(most)}});
}

}  // namespace

void UIVideoCreativity::Awake() {
    Listen(dropPCGroups->picked, [this](int group) { setPCGroup(group); });
    for (const auto& list : {dropResolution, dropMicFilter, dropMicRecording, dropCroma})
        Listen(list->picked, [this](int) { checkSelects(); });
    Listen(buttonNext->clicked, [this] { ButtonNext(false); });
    Listen(buttonAuto->clicked, [this] { ButtonNext(true); });
    Listen(buttonStart->clicked, [this] { StartVideoButton(false); });
    Listen(buttonPlay->clicked, [this] { StartVideoButton(true); });
    Listen(buttonBack->clicked, [this] { ShowNamePopup(false); });
    Listen(buttonChange->clicked, [this] { ButtonChange(); });
    Listen(mejorarButton->clicked, [this] { UpdatePCButton(); });
}

// ---- Opening and closing the screen.

void UIVideoCreativity::In(delegate_InFinished callback) {
    if (Game::instance->loading) return;
    UIWindowScreen::In(std::move(callback));
    Hud::Enable(false);
    if (!videMaker) return Out({});
    // The player may skip the lesson while this screen is open.
    ListenWhileEnabled(TutorialManager::OnTutorialChange, [this](EObjective) { checkSelects(); });
}

void UIVideoCreativity::Out(delegate_OutFinished callback) {
    if (IsShown()) {
        if (std::exchange(hasCamera_, false)) Game::instance->cameras->SetMainCamera();
        Hud::Enable(true);
    }
    UIWindowScreen::Out(std::move(callback));
}

void UIVideoCreativity::FillData() {
    hasCamera_ = true;  // the camera flew to the computer before the screen opened
    videMaker = Engine::Get()->currentWorkingVideoMaker;
    if (!videMaker) return;
    const VideoType type = videMaker->videoType;
    const bool isOwn = IsOwnVideo(*videMaker), isRecorded = IsAboutStar(type) || !videMaker->clips.empty();
    title->text = ProposeTitle(*videMaker);
    buttonNext->text = LocaleManager::getLiteral(isRecorded ? "continue_editing_break" : "_start_recording");
    Show(buttonNext, isOwn);
    buttonChange->text = LocaleManager::getLiteral(isOwn ? "setup_later" : "setup_teammate_decides");
    buttonChange->icon = isOwn ? "pause" : "";
    Show(maker, !isOwn);  // shows who will be in the video; the player's Vidstar may stand at the desk
    if (!isOwn) ShowFace(*maker, VidstarDAO::GetVidstarController(videMaker->data->Id_vidstar).Get());
    // Don't offer automatic recording for the player's own video if it has clips: it would add more and keep
    // only the weakest, so the best ones could be lost.
    Show(buttonAuto, !isOwn || (videMaker->clips.empty() && VideoRules::CanMakeItself(KindOf(type))));
    buttonAuto->kind = isOwn ? ButtonKind::Plain : ButtonKind::Go;
    ShowNamePopup(false);
    setPCGroup(SelectedGroup());

    isFilmed_ = false;
    BeginWork();
    isFilmed_ = !videMaker->clips.empty();

    // Keys and gamepad begin at the first list where nothing is chosen yet.
    for (const auto& list : {dropMicRecording, dropMicFilter, dropResolution})
        if (list->chosen == 0) Focus::Set(list.Get());
}

void UIVideoCreativity::Update() {
    const Refusal isNameless = RefuseIf(inputNameVideo->text->empty(), "refused_no_name");
    AllowUnless(*buttonStart, isNameless, isTired_ ? "setup_start_tired_tip" : "");
    AllowUnless(*buttonPlay, isNameless);
}

// ---- The equipment.

void UIVideoCreativity::setPCGroup(int group) {
    TComputer* computer = ComputerAt(group);
    if (!computer) computer = FindThing<TComputer>();
    if (computer) group = computer->GetGroup();
    const auto webcam = TechnologyDAO::GetItemTypeOwned(group, Part::WEBCAM);
    const auto microphone = TechnologyDAO::GetItemTypeOwned(group, Part::MICRO);
    if (computer && webcam && microphone) {
        SelectedGroup() = group;
        base_render_points = TechnologyDAO::GetPCGroupOwned(group);
        LookAt(*computer);
        ShowWebcam(*webcam);
        ShowMicrophone(*microphone);
        ShowCroma();
    }
    ShowComputers();
    checkSelects();
}

void UIVideoCreativity::LookAt(TComputer& computer) {
    if (!computer.creativityCamera || !computer.endCameraCreativityTransform) return;
    computer.creativityCamera->SetPosition(computer.endCameraCreativityTransform->GetPosition());
    computer.creativityCamera->SetTurn(computer.endCameraCreativityTransform->GetTurn());
    Game::instance->cameras->SetCamera(computer.creativityCamera->GetComponent<Camera>());
}

void UIVideoCreativity::ShowComputers() {
    if (const auto box = TechnologyDAO::GetItemTypeOwned(SelectedGroup(), Part::CASE))
        ShowItem(*box, *pc_name, *pc_image);
    std::vector<std::string> texts;
    std::vector<Extra> extras;
    for (std::int64_t group = 0; group < TechnologyDAO::GetNumIdGroups(); ++group) {
        texts.push_back(LocaleManager::getLiteral("_puesto_trabajo_num", "n", ToText(group + 1)));
        extras.push_back({.numenergy = TechnologyDAO::GetPCGroupOwned(group)});
    }
    dropPCGroups->ClearAndAddOptions(texts, std::move(extras));
    dropPCGroups->Choose(SelectedGroup());
}

void UIVideoCreativity::ShowWebcam(const DAO::Technology_item& webcam) {
    ShowItem(webcam, *cam_name, *cam_image);
    cam_owned = TechnologyDAO::GetTechOwned(webcam.Id);
    Offer(*dropResolution, "_video_resolution_", webcam.Special_feature_1, [this](int level) {
        return Extra{.numenergy = -VideoMaker::GetResolutionCost(level),
                     .numfx = videMaker->GetResolutionBonus(level)};
    });
    Propose(*dropResolution, cam_owned->Last_config_selected);
}

// When this screen shows a kind of video for the first time, it doesn't propose the last choice of sound,
// because the best choice depends on the kind.
void UIVideoCreativity::ShowMicrophone(const DAO::Technology_item& microphone) {
    ShowItem(microphone, *mic_name, *mic_image);
    mic_owned = TechnologyDAO::GetTechOwned(microphone.Id);
    const std::string seen = Join("type_done_", int(videMaker->videoType));
    // Older versions saved it with the English name of the kind.
    const std::string seenBefore = "type_done_" + VideoMaker::GetVideoTypeName(videMaker->videoType);
    if (PlayerPrefsCustom::GetInt(seen) != 1 && PlayerPrefsCustom::GetInt(seenBefore) != 1) {
        PlayerPrefsCustom::SetInt(seen, 1);
        mic_owned->Last_config_selected = 0;
    }
    Offer(*dropMicFilter, "_mic_filter_", microphone.Special_feature_1,
          [this](int level) { return Extra{.numaudio = videMaker->GetMicFilterBonus(level)}; });
    Offer(*dropMicRecording, "_mic_recording_", microphone.Special_feature_2,
          [this](int level) { return Extra{.numaudio = videMaker->GetMicDirectionBonus(level)}; });
    Propose(*dropMicFilter, mic_owned->Last_config_selected % directionsFrom);
    Propose(*dropMicRecording, mic_owned->Last_config_selected / directionsFrom);
    ExplainSound(microphone.Special_feature_2);
}

// Says which direction of recording is best for this kind of video, and whether the microphone has it,
// because that explains why a good microphone may sound bad.
void UIVideoCreativity::ExplainSound(std::int64_t directions) {
    const std::int64_t best = videMaker->vTypeDAO->Best_sound_set;
    soundHint->text =
        LocaleManager::getLiteral(best <= directions ? "setup_best_sound" : "setup_best_sound_missing",
                                  "direction", LocaleManager::getLiteral(Join("_mic_recording_", best)));
    Show(soundHint, videMaker->videoType != VideoType::Vlog);  // vlogs sound the same from every direction
}

void UIVideoCreativity::ShowCroma() {
    cromaBox->SetActive(HasCroma());
    if (!HasCroma()) return;
    const auto croma = TechnologyDAO::GetItemTypeOwned(0, Part::CROMA);  // one serves all computers
    const bool isOfUse = croma && videMaker->videoType == VideoType::VideoClip;
    // Other videos have no scenery. If they stored that, the choice for the last clip would be lost.
    croma_owned = isOfUse ? TechnologyDAO::GetTechOwned(croma->Id) : nullptr;
    Show(croma_image, bool(croma));
    if (croma)
        ShowItem(*croma, *croma_name, *croma_image);
    else
        croma_name->text = LocaleManager::getLiteral("setup_no_croma");
    textoCroma->text = LocaleManager::getLiteral(isOfUse ? "_selecciona_modelo" : "setup_croma_for_clips");
    Offer(*dropCroma, "_chroma_value_", isOfUse ? std::min<std::int64_t>(2 * croma->Model_level + 2, 5) : 0,
          [this](int level) {
              return Extra{.numscript = videMaker->GetCromaScriptBonus(level),
                           .numacting = videMaker->GetCromaActingBonus(level)};
          });
    dropCroma->interactable = isOfUse;
    dropCroma->Choose(croma_owned ? int(croma_owned->Last_config_selected) : 0);
}

std::int64_t UIVideoCreativity::RenderPointsLeft() const {
    return base_render_points - VideoMaker::GetResolutionCost(dropResolution->chosen);
}

void UIVideoCreativity::UpdateRenderPoints() {
    EventVideoScoreUpdate message =
        ScoreMessage(*videMaker, PointsOfEquipment(*videMaker, dropResolution->chosen, dropMicFilter->chosen,
                                                   dropMicRecording->chosen, dropCroma->chosen));
    message.render_points = float(RenderPointsLeft());
    message.render_points_total = float(base_render_points);
    EventMessagingManager::TriggerEvent(message);
}

void UIVideoCreativity::checkSelects() {
    UpdateRenderPoints();
    TComputer* const computer = ComputerAt(SelectedGroup());
    const auto character = Game::instance->GetPlayerFromId(videMaker->data->Id_vidstar, true);
    const bool isTaken = computer && Game::instance->MainPlayersAnyIsWillBeUsing(computer, character.Get());
    const bool isReady = computer && !isTaken && dropResolution->chosen > 0 && dropMicFilter->chosen > 0 &&
                         dropMicRecording->chosen > 0;
    const bool wasReady = buttonNext->interactable;
    alertText->text = !isReady ? LocaleManager::getLiteral(isTaken ? "_pc_ocupado" : "_error_config")
                      : IsTired(*videMaker) ? TellOfSpark("setup_tired")
                                            : "";
    buttonNext->interactable = buttonAuto->interactable = isReady;
    AllowUnless(*mejorarButton, RefuseIf(Tutorial::IsRunning(), "refused_lesson"));
    AllowUnless(*closeButton, RefuseIf(IsTaught(), "refused_lesson"));
    // Nobody frees the desk while this screen stops the clock, so the lesson has to allow this way out.
    AllowUnless(*buttonChange, RefuseIf(IsTaught() && !isTaken, "refused_lesson"),
                IsOwnVideo(*videMaker) ? "setup_later_tip" : "setup_teammate_decides_tip");
    if (isReady && !wasReady) BeginAt(buttonNext->IsActive() ? *buttonNext : *buttonAuto);
}

void UIVideoCreativity::RememberChoices() {
    const auto remember = [](DAO::Technology_owned* part, int choice) {
        if (!part) return;
        part->Last_config_selected = choice;
        part->Save();
    };
    remember(cam_owned, dropResolution->chosen);
    remember(mic_owned, dropMicFilter->chosen + directionsFrom * dropMicRecording->chosen);
    remember(croma_owned, dropCroma->chosen);
}

// ---- Naming the video and starting it.

void UIVideoCreativity::ShowNamePopup(bool shown) {
    goPopupName->SetActive(shown);
}

void UIVideoCreativity::ButtonNext(bool isAuto) {
    was_auto = isAuto;
    inputNameVideo->text = ProposeTitle(*videMaker);
    buttonStart->interactable = true;
    // The video gets the spark of this moment, although the star may eat or sleep before the first clip.
    isTired_ = IsTired(*videMaker);
    buttonStart->text = TellOfSpark(isTired_ ? "setup_start_tired" : "setup_start");
    const bool mayPlay = !isAuto && Engine::GetChannelType() == ChannelType::Gaming &&
                         !IsAboutStar(videMaker->videoType) && !Tutorial::IsRunning() &&
                         !videMaker->IsWithFriend();  // a friend wouldn't wait for the end of the game
    Show(buttonPlay, mayPlay);
    Show(playHint, mayPlay);
    ShowNamePopup(true);
}

void UIVideoCreativity::StartVideoButton(bool playsFirst) {
    if (inputNameVideo->text->find_first_not_of(" \t") == std::string::npos)
        return Ui::ShowAlertPopup(LocaleManager::getLiteral("_video_creativity_no_name_video_alert"));

    RememberChoices();
    const std::shared_ptr<VideoMaker> video = videMaker;
    video->data->Title = Trim(inputNameVideo->text.Get());
    video->data->Automatic = was_auto;
    video->CreateVideo(1, SelectedGroup(), dropResolution->chosen, dropMicFilter->chosen,
                       dropMicRecording->chosen, HasCroma() ? dropCroma->chosen.Get() : -1);
    video->data->Render_points = RenderPointsLeft();
    Out({});
    Tutorial::CompleteObjective(EObjective::Creatividad);
    if (playsFirst) return Ui::ShowScreen(EPopup::MiniGames);
    video->NextStep();
    const std::int64_t maker = video->data->Id_vidstar;
    Engine::Get()->OnVideoStateChanged(maker);
    if (was_auto || maker == Engine::Get()->vidstar->GetID()) return;
    const Ref<PlayerStateManager> player = Game::instance->player.front();
    // Before a move, the star doesn't wait for the teammate, who goes on with the video in the next house.
    if (player->IsOrderEnqueued(EOrderActions::OA_Move)) return;
    player->CancelAllOrders();
    player->EnqueueAction({EOrderActions::OA_WaitVideo, player, maker});
}

// ---- Giving the video up, or leaving it for later. Who comes back finds the choices as they were.

void UIVideoCreativity::OnButtonClose() {
    if (IsTaught()) return Tutorial::RemindOfTask();
    if (goPopupName->IsActiveSelf()) return ShowNamePopup(false);
    LeaveWork([this] { GiveUp(); }, isFilmed_ ? "_confirm_drop_film" : "_confirm_cancel_changes");
}

std::string UIVideoCreativity::Work() const {
    std::string choices = isFilmed_ ? "filmed " : "";
    for (const auto& list : {dropResolution, dropMicFilter, dropMicRecording, dropCroma})
        choices += Join(list->chosen.Get(), ' ');
    return choices;
}

void UIVideoCreativity::GiveUp() {
    if (videMaker)
        if (const auto character = Game::instance->GetPlayerFromId(videMaker->data->Id_vidstar, true))
            VideoOrder::DropVideo(*character);
    Out({});
}

void UIVideoCreativity::ButtonChange() {
    RememberChoices();
    const auto character = Game::instance->GetPlayerFromId(videMaker->data->Id_vidstar, true);
    Out({});
    if (character) character->PauseCurrentAction(-1);
    // The lesson has nothing left to ask for, because the teammate now sets the video up alone.
    if (!IsOwnVideo(*videMaker)) Tutorial::CompleteObjective(EObjective::Creatividad);
}

void UIVideoCreativity::UpdatePCButton() {
    RememberChoices();
    Out({});
    Ui::ShowScreen(PartsOfComputer{SelectedGroup(), kind, videMaker.get()});
}
