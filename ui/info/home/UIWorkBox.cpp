#include "ui/info/home/UIWorkBox.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Jobs_data.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/info/home/UIWork.h"
#include "ui/tutorial/TutorialManager.h"
#include "world/objects/HouseRules.h"
#include "world/objects/TObject.h"

using namespace platform;

COMPONENT(UIWorkBox, nombre, reward, time, energyCost, hungerCost, notEnoughRestBox, notEnoughEnergyBox, img,
          buttonAccept)

std::shared_ptr<Picture> UIWorkBox::PictureOf(const DAO::Jobs_data& job) {
    return Picture::Load(Join("New_GUI/UIWork/jobs/", job.Id_texture));
}

void UIWorkBox::Init(const DAO::Jobs_data& job) {
    work = &job;
    nombre->text = LocaleManager::getLiteral(job.Key);
    reward->text = "+" + LocaleManager::formatMoneyShortDigits(float(job.Money), 0, 5);
    time->text = LocaleManager::getLiteral("delivery_date", "hours",
                                           LocaleManager::formatNumber(std::int64_t(job.Hours)));
    energyCost->text = LocaleManager::formatNumber(-std::int64_t(job.Energy));
    hungerCost->text = LocaleManager::formatNumber(-std::int64_t(job.Hunger));
    img->picture = PictureOf(job);

    const VidstarController& worker = *Engine::Get()->vidstar;
    const float energyLeft = worker.energy() - float(job.Energy),
                foodLeft = worker.hunger() - float(job.Hunger);
    const bool isFit = energyLeft >= 0 && foodLeft >= 0;
    buttonAccept->interactable = isFit;
    img->alpha = isFit ? 1 : .5f;
    notEnoughRestBox->text = LocaleManager::getLiteral("jobs_too_tired");
    notEnoughEnergyBox->text = LocaleManager::getLiteral("jobs_too_hungry");
    Show(notEnoughRestBox, !isFit && energyLeft <= foodLeft);
    Show(notEnoughEnergyBox, !isFit && energyLeft > foodLeft);
    accepted_ = buttonAccept->clicked.Subscribe([this] { ButtonAcceptJob(); });
}

void UIWorkBox::ButtonAcceptJob() {
    PlayerStateManager& player = HouseRules::GetPlayer();
    OrderQueue order(EOrderActions::OA_Job, player, GetObject().FindComponentAbove<UIWork>()->GetDoor());
    order.jobData = std::make_shared<OrderQueue::JobData>(work, float(work->Hours) / 24);
    player.EnqueueAction(std::move(order));
    UIController::instance->HideAllScreens();
    Tutorial::CancelPostTutorial(PostTutorial::Trabajar);
}
