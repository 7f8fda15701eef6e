#include "ui/missions/UIHUDMissionsBox.h"

#include "characters/camera/CameraControllers.h"
#include "data/tables/Mission.h"
#include "data/tables/Story.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/interface/EPopup.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Story.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/missions/UIHUDMissionsBoxRewards.h"
#include "ui/missions/UIMissions.h"

using namespace platform;

COMPONENT(UIHUDMissionsBox, button, icon, descriptionText, progressText, bar, content, rewards)

namespace {

struct KindLook {
    const char* icon;
    Tone backing, fill;
};
KindLook LookOf(BoxType type) {
    switch (type) {
        case BoxType::Story:
            return {"story", Style::goodTint, Style::goodFill};
        case BoxType::Mission:
            return {"video", Style::infoTint, Style::infoFill};
        case BoxType::LifeObjective:
            return {"reputation", Style::goodTint, Style::goodFill};
        case BoxType::Network:
            return {"network", Style::infoTint, Style::infoFill};
        case BoxType::Exam:
            return {"exam", Style::infoTint, Style::infoFill};
        default:
            return {"award", Style::warnTint, Style::warnFill};
    }
}

constexpr float away = -270;  // design pixels: beyond the left edge

}  // namespace

Widget& UIHUDMissionsBox::Box() const {
    return GetObject().NeedComponent<Widget>();
}

void UIHUDMissionsBox::Init() {
    refreshed_ = 0;
    data = {};
    data.type = type;
    clicked_ = button->clicked.Subscribe([this] { OnClicked(); });
    const KindLook look = LookOf(type);
    icon->icon = look.icon;
    icon->backing = look.backing;
    bar->fill = look.fill;
    Return();
    Hide();
    isActive = false;
}

void UIHUDMissionsBox::ShowItem() {
    descriptionText->text = title;
    button->tooltip = title;  // of a long one, all of it
    GetObject().SetActive(true);
    isActive = true;
}

void UIHUDMissionsBox::ShowProgress() {
    const bool hasProgress = !progress.empty();
    bar->GetObject().SetActive(hasProgress);
    progressText->GetObject().SetActive(hasProgress);
    if (hasProgress) {
        bar->MoveTo(progressAmount);
        progressText->text = progress;
    }
    if (isActive) GetObject().SetActive(true);
}

void UIHUDMissionsBox::Update() {
    if (!isActive || !HudRules::RunningGame() || Time::Now() - refreshed_ < 1)
        return;  // the HUD outlives a game
    refreshed_ = Time::Now();
    if (type == BoxType::Exam) RefreshExam();
    if (type == BoxType::Story) RefreshStory();
}

void UIHUDMissionsBox::OnClicked() {
    UIController& screens = *UIController::instance;
    const Game* const game = Game::instance.Get();
    if (screens.IsPauseActive() || screens.IsTherePopupVisible() ||
        (game && game->cameras && game->cameras->IsMovingCamera()))
        return;
    screens.uiGame->fromMenuHud = false;
    screens.ShowScreen(EPopup::MissionPopup, [shown = data] {
        UIGenericScreen* const screen = UIController::instance->GetScreen(EPopup::MissionPopup);
        if (auto* const missions = screen->GetObject().GetComponent<UIMissions>())
            missions->selectMission(shown);
    });
}

// ---- It comes and goes

void UIHUDMissionsBox::Hide() {
    GetObject().SetActive(false);
}

void UIHUDMissionsBox::Return() {
    Widget& box = Box();
    box.offset = vec2(0);
    box.alpha = 1;
    box.grey = false;
    content->GetObject().SetActive(true);
    rewards->GetObject().SetActive(false);
}

void UIHUDMissionsBox::DoAnimationIn_New() {
    Return();
    GetObject().SetActive(true);
    isActive = true;
    Box().offset = vec2(away, 0);
    Box().MoveTo(vec2(0), Style::notificationComes, Ease::OutBack);
}

void UIHUDMissionsBox::Leave() {
    isActive = false;
    Box().MoveTo(vec2(away, 0), Style::screenComes, Ease::InBack);
}

void UIHUDMissionsBox::DoAnimationOut_Fail() {
    isActive = false;
    Box().grey = true;
    Box().FadeTo(0, 1);
}
void UIHUDMissionsBox::DoAnimationOut_Normal() {
    isActive = false;
    Box().FadeTo(0);
}

void UIHUDMissionsBox::DoAnimationOut_Success() {
    GetObject().SetActive(true);
    progressAmount = 1;
    ShowProgress();
    if (type == BoxType::Mission && !data.mission) return LogWarning("No mission can be found");
    if (type == BoxType::Story) {
        const DAO::Story& row = *data.story->data;
        return rewards->init(*this, int(row.Money), int(row.Experience), 0);
    }
    if (type == BoxType::Mission)
        return rewards->init(*this, MissionDAO::GetReward_Money(data.mission),
                             MissionDAO::GetReward_XP(data.mission),
                             MissionDAO::GetReward_Personality(data.mission));
    if (type == BoxType::LifeObjective) {
        const LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
        const DAO::Mission_life_data& dream = *data.lifeObjective.second;
        return rewards->init(*this, 0, dreams.getRewardXP(dream), dreams.getReward(dream));
    }
    rewards->init(*this, 0, 0, 0);
}
