#include "simulation/narrative/StoryLine.h"

#include <algorithm>

#include "data/tables/Player_dataQueries.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaDefinition.h"
#include "simulation/narrative/Paso.h"
#include "simulation/scene/Game.h"

using enum Paso;

StoryLine::StoryLine(Narrativa& parent, std::span<const platform::EnumMember> steps, Script script)
    : NarrativaDefinition(parent), script_(std::move(script)) {
    for (const platform::EnumMember& step : steps)
        if (const auto paso = platform::FromName<Paso>(step.name)) numbers_[*paso] = int(step.value);
}

// ---- Steps

int StoryLine::NumberOf(Paso paso) const {
    const auto found = numbers_.find(paso);
    return found == numbers_.end() ? -1 : found->second;
}

std::vector<Paso> StoryLine::GetSteps() const {
    std::vector<Paso> steps;
    for (const auto& [paso, number] : numbers_) steps.push_back(paso);
    return steps;
}

bool StoryLine::IsDone(Paso paso) const {
    return parent.IsPasoCompleted(NumberOf(paso));
}

bool StoryLine::IsBegun(Paso paso) const {
    return parent.IsPasoStarted(NumberOf(paso));
}

bool StoryLine::Begin(Paso paso, bool wentWell) {
    const bool isNew = !IsBegun(paso);
    parent.EmpezarPaso(NumberOf(paso));
    parent.UpdateObjetivos(wentWell);
    return isNew;
}

void StoryLine::Complete(Paso paso, bool wentWell) {
    parent.CompletarPaso(NumberOf(paso));
    underWay_.erase(paso);
    parent.UpdateObjetivos(wentWell);
}

float StoryLine::DaysSince(Paso paso) const {
    return parent.GetCurrentDay() - parent.GetDateOfPaso(NumberOf(paso));
}

bool StoryLine::CanTell() {
    return Game::instance && !Game::instance->loading && Loader::IsInHouse();
}

void StoryLine::CheckEmpezarPaso(Paso paso, Cause cause) {
    if (!CanTell() || !numbers_.contains(paso) || IsDone(paso) || underWay_.contains(paso) ||
        !IsDue(paso, cause))
        return;
    underWay_.insert(paso);
    InitPaso(paso, cause);
    if (!IsBegun(paso) && !IsUnheard(paso)) underWay_.erase(paso);
}

void StoryLine::CheckAll(const Cause& cause) {
    for (const auto& [paso, number] : numbers_) CheckEmpezarPaso(paso, cause);
    SendUnheardAgain();
}

// ---- Events after which a step may be due

void StoryLine::OnProgress() {
    ReplaceCandidate();
    TeachOutingLate();
    CheckAll({});
}

void StoryLine::OnReported(Paso paso) {
    CheckEmpezarPaso(paso, {.isReported = true});
    CheckAll({});
}

void StoryLine::OnEventNotGoingEvent(bool) {
    CheckAll({.stayedHome = true});
}

void StoryLine::OnFinEncargoEvent(bool success, std::int64_t) {
    const std::string_view outcome = platform::NameOf(Casa1_EncargoFin);
    if (IsDone(Casa1_Encargo) && !IsDone(Casa1_EncargoFin) && !DAO::HasSavedNumber(outcome))
        DAO::SaveNumber(outcome, success);
    CheckAll({});
}

// ---- Goals

std::vector<StoryLine::Goal> StoryLine::UsualGoals(std::vector<Goal> own) {
    using Is = EObjetivo;
    own.insert(own.end(), {{Is::Casa2_100KSubs, Casa2_BlackberryPublicaciones, Casa2_MasEspacio},
                           {Is::Casa3Colaborador_5videos, Casa3_ColaboradorContratado, Casa3_NuevoPC},
                           {Is::Casa3NuevoPC, Casa3_NuevoPC, Casa3_NuevoPCComprado},
                           {Is::Casa3NuevoPC_10videos, Casa3_NuevoPCComprado, Casa3_Cambiar},
                           {Is::Casa4_EntrarNetworkTop, Casa4_IPhoneSelfies, Casa4_Cambiar},
                           {Is::Casa5NumeroUno, Casa5_Inicio, Casa5_NumeroUno}});
    return own;
}

bool StoryLine::IsGoalShown(std::optional<EObjetivo> objective) const {
    using Is = EObjetivo;
    static constexpr Goal ofAllLines[] = {
        {Is::narrativa_preencargo_1, Casa1_FinTutorial, Casa1_ConsigueSubs},
        {Is::Casa2_AsistirPresentacion, Casa2_EventoblackBerry, Casa2_EventoblackBerryFin},
        {Is::Casa2_ComprarMovil, Casa2_EventoblackBerryFin, Casa2_EventoblackBerryBuy},
        {Is::Casa2_PublicacionesMobil, Casa2_EventoblackBerryBuy, Casa2_BlackberryPublicaciones},
        {Is::Casa3ContrataColaborador, Casa3_ContrataColaborador, Casa3_ColaboradorContratado},
        {Is::Casa4_EntrarNetwork, Casa4_Inicio, Casa4_AlgunaNetwork},
        {Is::Casa4_AsistirPresentacion, Casa4_Presentacion, Casa4_PresentacionFin},
        {Is::Casa4_ComprarMovil, Casa4_PresentacionFin, Casa4_IPhoneBuy},
        {Is::Casa4_PublicacionesMobil, Casa4_IPhoneBuy, Casa4_IPhoneSelfies},
    };
    const auto isShown = [&](const Goal& goal) {
        return objective.value_or(goal.objective) == goal.objective && IsDone(goal.from) &&
               !IsDone(goal.until) && !IsBegun(goal.until) && (!goal.needs || IsDone(*goal.needs)) &&
               !(goal.unless && IsDone(*goal.unless));
    };
    return std::ranges::any_of(ofAllLines, isShown) || std::ranges::any_of(script_.goals, isShown);
}

// The hint to move on is shown only while there is no other goal.
bool StoryLine::IsVisualObjectiveActive(EObjetivo objective) const {
    if (objective == EObjetivo::TalkToVisitor) return parent.GetWaitingVisitor() != nullptr;
    if (objective == EObjetivo::VisitorComes) return parent.GetVisitorOfTomorrow() != nullptr;
    if (!IsHint(objective)) return IsGoalShown(objective);
    const bool hasAnother =
        IsGoalShown(std::nullopt) || parent.GetWaitingVisitor() || parent.GetVisitorOfTomorrow();
    return !hasAnother && underWay_.empty() && CanAccessChangeHouse(Engine::Get()->current_house);
}

// ---- What the story allows by now

bool StoryLine::CanAccessEncargos() const {
    return IsDone(Casa1_EncargoFin) || IsDone(Casa1_Cambiar);
}

bool StoryLine::CanAccessTrabajo() const {
    return IsDone(Casa1_Trabajar) || IsDone(Casa2_Inicio);  // from the second house on, Mom isn't asked
}

bool StoryLine::CanAccessPresentations() const {
    return IsDone(script_.opensPresentations);
}

bool StoryLine::CanDiscountBlackBerry() const {
    return DAO::SavedNumber(platform::NameOf(Casa2_EventoblackBerryFin)) == 1;
}

bool StoryLine::CanDiscountIPhone() const {
    return DAO::SavedNumber(platform::NameOf(Casa4_PresentacionFin)) == 1;
}

bool StoryLine::CanAccessChangeHouse(int house) const {
    return house >= 0 && house < std::ssize(script_.opensMove) &&
           IsDone(script_.opensMove[std::size_t(house)]);
}
