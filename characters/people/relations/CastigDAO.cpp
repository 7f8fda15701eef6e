#include "characters/people/relations/CastigDAO.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Castig.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Technology_owned.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace platform;
using DAO::DAOExcel;

namespace {

constexpr float longestKept = 15;  // days after the punishment; then the monitor returns without mom
constexpr std::string_view returnKey = "monitor_returned";  // the last day on which it did

bool IsOfThisGame(const DAO::Castig& one) {
    return one.Id_savegame == Engine::GetSavegame();
}

}  // namespace

TMonitor* CastigDAO::FindTakenMonitor() {
    const DAO::Technology_owned* taken = TechnologyDAO::GetTechHasMom();
    if (!taken) return nullptr;
    return FindThing<TMonitor>(
        [&](TMonitor& one) { return one.id == taken->Id_technology && one.GetGroup() == taken->Id_group; });
}

// Reads this game's punishments from their table. This happens in every scene anew.
void CastigDAO::Init() {
    queueCastigsToRemove.clear();
    SyncCastigs();
    // Mom may have been bringing the monitor back when the game was saved, so find that punishment again.
    const auto taken = std::ranges::find(activeCastigs, monitorTaken, &DAO::Castig::Enum_type);
    idCastigMonitorActive = taken != activeCastigs.end() ? (*taken)->Id : 0;
}

void CastigDAO::SyncCastigs() {
    activeCastigs = DAOExcel::Castig->FillData(IsOfThisGame);
}

void CastigDAO::AddCastig(std::int64_t type_castig, float time_release) {
    DAO::Castig* punishment = nullptr;
    for (DAO::Castig* one : DAOExcel::Castig->fill())
        if (!punishment && IsOfThisGame(*one) && one->Enum_type == type_castig) punishment = one;
    if (!punishment) {
        punishment = DAOExcel::Castig->New();
        punishment->Enum_type = type_castig;
        punishment->Id_savegame = Engine::GetSavegame();
    }
    punishment->End_date = time_release;
    punishment->Save();
    SyncCastigs();
}

void CastigDAO::RemoveCastig(std::int64_t id) {
    queueCastigsToRemove.push_back(id);
}

bool CastigDAO::GetIsCastigActive(std::int64_t type) {
    for (const DAO::Castig* one : DAOExcel::Castig->fill())
        if (IsOfThisGame(*one) && one->Enum_type == type) return true;
    return false;
}

bool CastigDAO::DelaysEvenings() {
    constexpr std::int64_t never = -10;
    const auto today = std::int64_t(Engine::Get()->current_day);
    return GetIsCastigActive(monitorTaken) || today <= DAO::SavedNumber(returnKey, never) + 1;
}

void CastigDAO::Update(float currentDay) {
    const Ref<Engine> engine = Engine::Get();
    for (const DAO::Castig* one : std::vector(activeCastigs)) {
        if (std::ranges::count(queueCastigsToRemove, one->Id)) continue;  // mom has just ended it
        const bool isOver = one->End_date <= currentDay;
        if (one->Enum_type != monitorTaken) {
            if (isOver) RemoveCastig(one->Id);
            continue;
        }
        if (!isOver) {
            // The star waits only at home. Time doesn't run fast yet while a popup waits to be read.
            const bool canWait = Loader::IsInHouse() && !Ui::IsTherePopupOrQueue();
            if (engine->vidstar->action() != VidstarAction::WaitingForPC && canWait) TimelapseWaitingForPC();
            continue;
        }
        const bool isHome = Loader::IsInHouse(), canMomCome = Loader::Here().momVisits;
        // Mom may have brought the monitor back just before the game or the house was left.
        const bool isBack = !TechnologyDAO::GetTechHasMom();
        if (isBack || currentDay >= one->End_date + longestKept || (isHome && !canMomCome)) {
            RemoveCastig(one->Id);
            GiveMonitorUrgent();
        } else if (canMomCome &&
                   engine->unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::GIVE_MONITOR)) {
            idCastigMonitorActive = one->Id;
            HideMonitor();
        } else {
            continue;  // tried again in an hour
        }
        if (engine->vidstar->action() == VidstarAction::WaitingForPC)
            engine->vidstar->setAction(VidstarAction::Idle);
    }
    if (queueCastigsToRemove.empty()) return;
    const std::vector<std::int64_t> over = std::exchange(queueCastigsToRemove, {});
    const bool wasTaken = GetIsCastigActive(monitorTaken);
    DAOExcel::Castig->DeleteData([&](const DAO::Castig& one) {
        return IsOfThisGame(one) && std::find(over.begin(), over.end(), one.Id) != over.end();
    });
    if (wasTaken && !GetIsCastigActive(monitorTaken)) DAO::SaveNumber(returnKey, std::int64_t(currentDay));
    SyncCastigs();
}

void CastigDAO::TimelapseWaitingForPC() {
    const Ref<Engine> engine = Engine::Get();
    engine->vidstar->nextAction = VidstarAction::WaitingForPC;
    engine->vidstar->JumpState(VidstarAction::WaitingForPC);
    SoundManager::playSound("tiempo_rapido");
    if (engine->speed_factor <= 0) engine->SetSpeedFactor(1);
    if (Game::instance && !Game::instance->player.empty())
        Game::instance->player.front()->PauseAllOrders_CancelOthers();
}

void CastigDAO::HideMonitor() {
    if (TMonitor* monitor = FindTakenMonitor()) monitor->GetObject().SetActive(false);
}

void CastigDAO::GiveMonitorUrgent() {
    const DAO::Technology_owned* taken = TechnologyDAO::GetTechHasMom();
    if (!taken) return;
    if (TMonitor* monitor = FindTakenMonitor()) monitor->GetObject().SetActive(true);
    for (TComputer* computer : FindThings<TComputer>()) computer->recoverSmokeState();
    // Note that mom no longer has the monitor.
    TechnologyDAO::SetHasMom(false, taken->Id_technology, taken->Id_group);
}

static const DAO::WhenAnotherGameBegins forget([] {
    CastigDAO::activeCastigs.clear();
    CastigDAO::queueCastigsToRemove.clear();
    CastigDAO::idCastigMonitorActive = 0;
});
