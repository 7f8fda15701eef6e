#include "ui/info/home/UIInfoPC.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Stars.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/TechnologyOffers.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/ProgressController.h"
#include "ui/framework/UIController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/widgets/AllowUnless.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/HouseScreens.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace platform;

COMPONENT_FROM(UIInfoPC, UIWindowScreen, mainImg, mainTitle, damageText, repairNote, mainRendering, pcspeed,
               damage, itemsData, shopButton, repairButton, closeButton)

static bool MayUpgrade() {
    return !Tutorial::IsRunning() &&
           Engine::Get()->progress->CheckProgressElement(ProgressController::ProgressElement::TechShop);
}

void UIInfoPC::Awake() {
    Listen(shopButton->clicked, [this] { onButtonUpgrade(); });
    Listen(repairButton->clicked, [this] { OnButtonRepair(); });
    Listen(closeButton->clicked, [this] { OnButtonClose(); });
}

void UIInfoPC::In(delegate_InFinished callback) {
    if (const auto* const computer = FindGiven<PartsOfComputer>()) {
        groupPC = computer->groupPC;
        OriginScreen = computer->OriginScreen;
        videMaker = computer->videMaker;
        fromOtherscreen = videMaker != nullptr;
    }
    UIWindowScreen::In(std::move(callback));
}

// Closes the screen, and forgets the video for which it was opened.
void UIInfoPC::Out(delegate_OutFinished callback) {
    fromOtherscreen = false;
    videMaker = nullptr;
    UIGenericScreen::Out(std::move(callback));
}

TComputer* UIInfoPC::FindComputer() const {
    return ComputerAt(groupPC);
}

// ---- The computer's parts and its state.

void UIInfoPC::FillData() {
    if (Game::instance->loading || groupPC == -1) return;
    for (const auto& old : itemsData->GetChildren()) {
        old->SetActive(false);
        old->Destroy();
    }
    for (const DAO::Technology_item* part : TechnologyDAO::GetItemsOwneds(groupPC))
        part->Model == int(TechnologyDAO::PCParts::PC) ? ShowCase(*part) : AddRow(*part);
    AllowUnless(*shopButton, RefuseIf(!MayUpgrade(), "refused_lesson"));
    if (!FindComputer()) shopButton->interactable = false;  // `repairNote` says why
    ShowRepair();
}

void UIInfoPC::ShowCase(const DAO::Technology_item& item) {
    mainImg->picture = TechnologyDAO::GetItemSprite(item);
    mainTitle->text = TechnologyDAO::GetItemName(item);
    mainRendering->text = Join(int(item.Reward_rendering));
    mainRendering->tooltip = LocaleManager::getLiteral("_render_points_hint");
    pcspeed->text =
        LocaleManager::formatNumberShortMHz(std::max(1.f, float(item.Reward_rendering) * 30) * 5, 0);
    const DAO::Technology_owned* const owned = TechnologyOffers::FindOwned(item, groupPC);
    const float left =
        owned ? std::clamp(float(owned->Remaining_lifetime) / float(item.Life_time), 0.f, 1.f) : 0;
    damage->value = left;
    damageText->text = LocaleManager::Percent(Join(std::lround(left * 100)));
}

void UIInfoPC::AddRow(const DAO::Technology_item& part) {
    const SceneObject& row = World::Get().Instantiate("New_GUI/UIInfoPc/PartRow", itemsData.Get());
    const std::string kind = Join("part_", NameOf(TechnologyDAO::PCParts(part.Model)));
    row.Need("Picture").NeedComponent<Image>().picture = TechnologyDAO::GetItemSprite(part);
    row.Need("Name").NeedComponent<Label>().text = TechnologyDAO::GetItemName(part);
    row.Need("Kind").NeedComponent<Label>().text = LocaleManager::getLiteral(kind);
    row.Need("Power").NeedComponent<Counter>().text = Join(int(part.Reward_rendering));
    const TechnologyOffers::Rank rank = TechnologyOffers::RankOf(part);
    Stars& stars = row.Need("Quality").NeedComponent<Stars>();
    stars.most = rank.of;
    stars.count = float(rank.place);
}

void UIInfoPC::ShowRepair() {
    TComputer* const computer = FindComputer();
    const bool isWornOut = computer && computer->GetNumReparations() >= TComputer::mostRepairs;
    const bool isPlanned = computer && computer->IsRepairPlanned();
    const bool isPossible = computer && computer->GetPossibleRepairs().repair && !isPlanned &&
                            !Engine::Get()->unexpectedIntruders->oneTimeTechnician;
    const bool costs = computer && !computer->freeRepair();
    repairButton->interactable = isPossible;
    const bool hasPrice = costs && !Tutorial::IsRunning();  // in a lesson, the repair costs nothing
    repairButton->kind = hasPrice ? ButtonKind::Buy : ButtonKind::Plain;
    repairButton->isTooDear = isPossible && hasPrice && !CanPay(std::trunc(computer->GetRepairCost()));
    repairButton->text =
        LocaleManager::getLiteral("repair") +
        (hasPrice ? LocaleManager::InBrackets(LocaleManager::formatMoney(computer->GetRepairCost(), 0)) : "");
    repairNote->text = LocaleManager::getLiteral(
        !computer                                                                ? "_pc_far_away"
        : computer->GetRemainingLifetime() >= computer->GetLifeTimeRepair()      ? "_pc_fine"
        : isWornOut                                                              ? "_pc_worn_out"
        : isPlanned                                                              ? "_pc_repair_planned"
        : !isPossible && Engine::Get()->unexpectedIntruders->tObject == computer ? "_pc_help_comes"
        : !isPossible                                                            ? "_pc_help_elsewhere"
        : costs                                                                  ? "_pc_needs_help"
                                                                                 : "_pc_repair_yourself");
}

// ---- The buttons.

void UIInfoPC::OnButtonRepair() {
    TComputer* const computer = FindComputer();
    if (!computer) return;
    const bool costs = !computer->freeRepair() && !Tutorial::IsRunning();
    if (costs && !CanPay(std::trunc(computer->GetRepairCost())))
        return UIController::instance->ShowAlertPopup(LocaleManager::getLiteral("_no_money_repair_title"));
    computer->ChooseRepair();
    Out({});
    Tutorial::CompleteObjective(EObjective::Reparar2);
}

void UIInfoPC::onButtonUpgrade() {
    if (!MayUpgrade()) return;
    if (!videMaker) return GoShopping();
    UIController::instance->AskBeforeLoss(
        LocaleManager::getLiteral("_pc_shop_drops_video"), LocaleManager::getLiteral("_pc_shop_anyway"),
        LocaleManager::getLiteral("video_partner_gone_keep"), [self = Ref(this)](bool goes) {
            if (!goes || !self || !self->videMaker) return;
            if (const Game::Character body =
                    Game::instance->GetPlayerFromId(self->videMaker->data->Id_vidstar, true))
                VideoOrder::DropVideo(*body);
            self->GoShopping();
        });
}

void UIInfoPC::GoShopping() {
    HouseRules::OpenWebShop(HouseRules::Store::Technology, FindComputer());
}

void UIInfoPC::OnButtonClose() {
    if (HoldsLesson()) return Tutorial::RemindOfTask();
    if (!fromOtherscreen) {
        if (!UIController::instance->HideAndActiveLastScreen()) Out({});
        return;
    }
    for (const auto& video : Engine::Get()->videoMaker)
        if (video.get() == videMaker) Engine::Get()->currentWorkingVideoMaker = video;
    UIController::instance->ShowScreen(OriginScreen);
}
