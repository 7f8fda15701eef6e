// Computers wear out while they are used: first they smoke, then they break.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Particles.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/Missions.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoaderComputer.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TComputer_AlertSign.h"
#include "world/objects/people/UnexpectedIntruders.h"

// ---- How much is left
float TComputer::GetRemainingLifetime() const {
    return computerCaseOwned ? computerCaseOwned->Remaining_lifetime : 0;
}
std::int64_t TComputer::GetNumReparations() const {
    return computerCaseOwned ? computerCaseOwned->Num_reparations : 0;
}
float TComputer::GetLifeTimeRepair() const {
    return computerPartItem ? float(computerPartItem->Life_time * pc_repair_value) / 100 : 0;
}
float TComputer::GetLifeTimeDead() const {
    return computerPartItem ? float(computerPartItem->Life_time * pc_dead_value) / 100 : 0;
}

void TComputer::SetRemainingLifetime(float value) {
    if (!computerCaseOwned) UpdateIsComplete();
    if (!computerCaseOwned) return;
    const float full = float(computerPartItem->Life_time);
    // Each repair lowers the longest possible lifetime by a tenth.
    const float cap = full - full * float(computerCaseOwned->Num_reparations) * 0.1f;
    computerCaseOwned->Remaining_lifetime = value < 0 ? 0 : std::min(value, cap);
}
void TComputer::ResetRemainingLifetime() {
    if (computerPartItem) SetRemainingLifetime(float(computerPartItem->Life_time));
}
void TComputer::InitHealthForDeprecated() {
    if (GetRemainingLifetime() < GetLifeTimeDead()) ResetRemainingLifetime();
}

void TComputer::DecreaseHealthByUse() {
    const float minutes = platform::Time::Delta() / 60 * Engine::Get()->SpeedFactor();
    SetRemainingLifetime(GetRemainingLifetime() - minutes);
}

// ---- Each frame
void TComputer::UpdateBase() {
    if (Game::instance && !Game::instance->loading && Engine::Get() && canBreak) UpdateHealth();
}

bool TComputer::CanShowSmoke() const {
    return !overridingSmoke &&
           (!myObjectLoader || myObjectLoader->floor >= Game::instance->currentActiveFloor);
}

void TComputer::ShowSmoke(int level) {
    const platform::Ref<platform::Particles> all[] = {smoke1, smoke2, smoke3};
    for (int i = 0; i < 3; ++i) {
        if (!all[i]) continue;
        if (i + 1 == level)
            all[i]->Play();
        else
            all[i]->Stop();
    }
    SoundManager::playSound("pc_xispes", GetObject().GetPosition(), 0);
    smokeShownLevel = level;
    if (workingAlertsign) workingAlertsign->UpdateSignVisibility();
}

static bool StartRepairLesson() {
    return Tutorial::StartPostTutorial(PostTutorial::Reparar);
}

static void NotifyWear() {
    if (Ui::IsTold(News::EType::PC_HEALTH)) return;
    const auto describe = [](int broken) {
        return LocaleManager::getLiteral("_notification_brokenpc_desc", "pc_value",
                                         LocaleManager::formatNumber(std::int64_t(broken)));
    };
    News news(News::EType::PC_HEALTH);
    news.title = LocaleManager::getLiteral("_notification_brokenpc_title");
    news.des = describe(TComputer::GetNumberComputersBroken());
    news.waitTime = 0;
    news.on_top = true;
    news.joinsEarlier = true;  // because a worn computer is told again with each homecoming
    news.callback = [](ShownNews&) {
        if (const auto broken = TComputer::GetComputersBroken()) broken->OpenInfoMenu();
    };
    news.UpdateCallback = [describe, shown = -1](ShownNews& box) mutable {
        const int broken = TComputer::GetNumberComputersBroken();
        if (broken < 1)
            box.HideNotification(2);
        else if (std::exchange(shown, broken) != broken)
            box.SetDescription(describe(broken));
    };
    Ui::Tell(std::move(news));
}

static void TellInPopup(std::string_view title, std::string_view text) {
    Ui::Say({.title = LocaleManager::getLiteral(title),
             .text = LocaleManager::getLiteral(text),
             .face = Engine::Get()->narrativa->GetVidstarController().Get()});
}

void TComputer::UpdateHealth() {
    if (!initialized || !computerCaseOwned) return;
    // If the technician is gone before a paid repair, as after loading a save, do the repair at once.
    if (computerCaseOwned->Repair_paid && !Engine::Get()->unexpectedIntruders->oneTimeTechnician) Repair();
    const float left = GetRemainingLifetime(), worn = GetLifeTimeRepair();
    isDead = left < GetLifeTimeDead();
    const int level = isDead ? 1 : left < worn / 2 ? 2 : left < worn ? 3 : -1;
    if (level < 0) {
        isWearTold = false;
        stopSmoke();
    } else if (level != smokeShownLevel) {
        if (CanShowSmoke()) {
            if (!std::exchange(isWearTold, true)) NotifyWear();
            ShowSmoke(level);
        }
        if (level == 3) {
            hasToShowPopupBroken = true;
            Logros::Unlock(LogroID::ACH_CHISPITAS);
        }
        const bool taught = StartRepairLesson();
        if (level == 1 && !taught && hasToShowPopupBroken) {
            hasToShowPopupBroken = false;
            TellInPopup("_ordenador_roto_title", "_ordenador_roto_desc");
        }
    }
    const Character user = NextUser();
    if (!Engine::Get()->game_paused && !Tutorial::IsRunning() && user &&
        user->currentOrder == EOrderActions::OA_CreateVideo)
        DecreaseHealthByUse();
}

void TComputer::stopSmoke() {
    isDead = false;
    if (smokeShownLevel < 1) return;
    platform::LogInfo("parando el humo");
    smokeShownLevel = -1;
    for (const auto& smoke : {smoke1, smoke2, smoke3})
        if (smoke) smoke->Stop();
    if (workingAlertsign) workingAlertsign->UpdateSignVisibility();
}
void TComputer::forceStopSmoke() {
    overridingSmoke = true;
    stopSmoke();
}
void TComputer::recoverSmokeState() {
    overridingSmoke = false;
}
void TComputer::OnFloorDisable() {
    forceStopSmoke();
}
void TComputer::OnFloorEnable() {
    recoverSmokeState();
}

// ---- Repairs
bool TComputer::freeRepair() const {
    if (Tutorial::IsActiveObjective(EObjective::Reparar)) return true;
    const auto engine = Engine::Get();
    const auto passed = [&](CourseType course) {
        return engine->courses->HasCourse(int(course), engine->vidstar->GetID());
    };
    if (!passed(CourseType::TechPc_bas)) return false;
    if (!passed(CourseType::TechPc_med)) return GetRemainingLifetime() >= GetLifeTimeRepair() * 0.6666667f;
    return passed(CourseType::TechPc_adv) || GetRemainingLifetime() >= GetLifeTimeRepair() * 0.33333334f;
}

float TComputer::GetRepairCost() const {
    if (Tutorial::IsRunning()) return 0;  // lessons are free, because the player may have no money
    return computerPartItem ? float(computerPartItem->Life_time_cost) : 0;
}

float TComputer::GetReplacementCost() const {
    return price;
}

TComputer::Repairs TComputer::GetPossibleRepairs() {
    if (!computerCaseOwned) return {};
    isDead = GetRemainingLifetime() < GetLifeTimeDead();
    if (!IsWorn()) return {};
    if (Tutorial::IsActiveObjective(EObjective::Reparar)) {
        SetRemainingLifetime(GetLifeTimeRepair() - 1);
        return {true, false};
    }
    const bool technician = std::ranges::any_of(
        Game::instance->friends, [](const Character& one) { return one && one->isTechnician; });
    return {GetNumReparations() < mostRepairs && !technician, GetNumReparations() >= 1};
}

bool TComputer::IsRepairPlanned() const {
    return std::ranges::any_of(HouseRules::GetPlayer().actionQueue, [this](const auto& order) {
        return order->order == EOrderActions::OA_Repair && order->targetObject == this;
    });
}

void TComputer::ChooseRepair() {
    if (IsRepairPlanned()) return;
    PlayerStateManager& player = HouseRules::GetPlayer();
    const auto engine = Engine::Get();
    Tutorial::CancelPostTutorial(PostTutorial::Reparar);  // a player who can do it needs no lesson
    if (freeRepair()) {
        if (!trStartRepair) return;
        player.EnqueueAction(
            {EOrderActions::OA_Repair, player, platform::Ref<TObject>(this), trStartRepair->GetPosition()});
        engine->missions->SetProgressByObjective("mis_repair_pc", 1);
        return;
    }
    // Pay only if a technician can come now.
    UnexpectedIntruders& visitors = *engine->unexpectedIntruders;
    if (visitors.oneTimeTechnician || Game::instance->loading) return;
    if (!engine->SpendMoney(std::trunc(GetRepairCost())))
        return TellInPopup("_no_money_repair_title", "_no_money_repair_desc");
    if (computerCaseOwned) computerCaseOwned->Repair_paid = 1;
    visitors.MakeTechnicianAppearence(this);
}

void TComputer::AddReparation() {
    if (computerCaseOwned) ++computerCaseOwned->Num_reparations;
}
void TComputer::Repair() {
    if (computerCaseOwned) computerCaseOwned->Repair_paid = 0;
    if (!IsWorn()) return;  // it was repaired or replaced before somebody came to do it
    AddReparation();
    ResetRemainingLifetime();
}
void TComputer::NewDeliveryPC() {
    if (computerCaseOwned) computerCaseOwned->Num_reparations = computerCaseOwned->Repair_paid = 0;
    ResetRemainingLifetime();
}
void TComputer::Replace() {
    if (Engine::Get()->SpendMoney(std::trunc(GetReplacementCost()))) NewDeliveryPC();
}

// ---- All of them
static std::vector<TComputer*> FindBroken() {
    std::vector<TComputer*> broken;
    for (const auto& thing : Game::instance->tObjects)
        if (auto* computer = dynamic_cast<TComputer*>(thing.Get()))
            if (computer->IsComplete() && computer->GetRemainingLifetime() < computer->GetLifeTimeRepair())
                broken.push_back(computer);
    return broken;
}
int TComputer::GetNumberComputersBroken() {
    return int(FindBroken().size());
}
platform::Ref<TComputer> TComputer::GetComputersBroken() {
    const auto broken = FindBroken();
    return broken.empty() ? nullptr : broken.front();
}
