#include "simulation/vidstar/VidstarController.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "services/interface/Tutorial.h"
#include "services/startup/Loader.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/engine/Engine.h"

VidstarController::VidstarController()
    : data(DAO::DAOExcel::Vidstar->New()), avatar(std::make_shared<AvatarData>()) {}
VidstarController::~VidstarController() = default;

// Begins without an action or a plan, at level 1. Each `Init` then works out the real
// level with `UpdateMainLevel`.
void VidstarController::BeIdle() {
    nextAction = VidstarAction::Idle;
    setAction(VidstarAction::Idle);
    mainLevel = 1;
    talentPoints = 0;
    base_energy_speed = base_hunger_speed = 0;
}

void VidstarController::Init(DAO::Vidstar* row) {
    data = row;
    avatar->sex = AvatarData::ESex(row->Sex);
    avatar->SetPieces(AvataDataDAO::GetAvatarPieces(row->Id));
    if (IsPlayer()) avatar->SetCustomOwnedVariations();
    BeIdle();
    UpdateMainLevel();
}

void VidstarController::Init(const std::string& newName, std::shared_ptr<AvatarData> look, int perk) {
    data->Name = newName;
    data->Energy = data->Hunger = data->Social_life = data->Motivation = 100;
    SetPerks(Perks(perk));
    data->Scripting = data->Acting = data->Sound = data->Editing = data->Effects = 1;
    data->Gaming = data->Cooking = data->Life = data->Music = data->Fashion = 1;
    SetVoiceType(1);
    avatar = std::move(look);
    data->Sex = int(avatar->sex);
    currentChannelIndex = 0;
    BeIdle();
    UpdateMainLevel();
}

void VidstarController::Init() {
    BeIdle();
    SetVoiceType(1);
    UpdateMainLevel();
}

std::shared_ptr<AvatarData> VidstarController::GetEveningLook() const {
    const bool isOut = myplayerStateManager && myplayerStateManager->customizer && !Loader::IsInHouse();
    std::shared_ptr<AvatarData> worn = isOut ? myplayerStateManager->customizer->GetCurrentAvatar() : nullptr;
    return worn && worn->ToText() != avatar->ToText() ? worn : nullptr;
}

void VidstarController::Save() {
    VidstarDAO::SaveVidstar(*data);
    AvataDataDAO::SaveAvatar(avatar.get(), data->Id);
}

void VidstarController::SetMaxStats() {
    SetHunger(100);
    SetEnergy(100);
}

void VidstarController::SetPlayerStateManager(platform::Ref<PlayerStateManager> character) {
    myplayerStateManager = std::move(character);
}

std::int64_t VidstarController::GetID() const {
    return data->Id;
}

bool VidstarController::IsPlayer() const {
    const auto engine = Engine::Get();
    return engine && engine->vidstar && engine->vidstar->GetID() == GetID();
}

// ---- Values that the row holds.

const std::string& VidstarController::name() const {
    return data->Name;
}
void VidstarController::SetName(const std::string& value) {
    data->Name = value;
}
int VidstarController::voiceType() const {
    return int(data->Voice_type);
}
void VidstarController::SetVoiceType(int value) {
    data->Voice_type = value;
}
VidstarController::Perks VidstarController::perks() const {
    return Perks(data->Perk);
}
void VidstarController::SetPerks(Perks value) {
    data->Perk = int(value);
}

static float Skill(float value) {
    return std::clamp(value, 1.0f, 100.0f);
}
float VidstarController::scripting() const {
    return data->Scripting;
}
void VidstarController::SetScripting(float value) {
    data->Scripting = Skill(value);
}
float VidstarController::acting() const {
    return data->Acting;
}
void VidstarController::SetActing(float value) {
    data->Acting = Skill(value);
}
float VidstarController::sound() const {
    return data->Sound;
}
void VidstarController::SetSound(float value) {
    data->Sound = Skill(value);
}
float VidstarController::editing() const {
    return data->Editing;
}
void VidstarController::SetEditing(float value) {
    data->Editing = Skill(value);
}
float VidstarController::effects() const {
    return data->Effects;
}
void VidstarController::SetEffects(float value) {
    data->Effects = Skill(value);
}

// In the first house, starts a lesson if the need is below the limit and the lesson hasn't been finished yet.
static void TeachWhenLow(float need, float limit, PostTutorial lesson) {
    const auto engine = need < limit ? Engine::Get() : nullptr;
    if (engine && engine->savegameData && engine->savegameData->House == 0 &&
        !Tutorial::IsPostTutorialfinished(lesson))
        Tutorial::StartPostTutorial(lesson);
}

float VidstarController::energy() const {
    return data->Energy;
}
void VidstarController::SetEnergy(float value) {
    data->Energy = std::clamp(value, 0.0f, 100.0f);
    TeachWhenLow(data->Energy, minEnergyToTutorial, PostTutorial::Dormir);
}
float VidstarController::hunger() const {
    return data->Hunger;
}
void VidstarController::SetHunger(float value) {
    data->Hunger = std::clamp(value, 0.0f, 100.0f);
    TeachWhenLow(data->Hunger, minHungerToTutorial, PostTutorial::ComerInicio);
}
float VidstarController::motivation() const {
    return data->Motivation;
}
void VidstarController::SetMotivation(float) {
    data->Motivation = 100;
}
float VidstarController::social_life() const {
    return data->Social_life;
}
void VidstarController::SetSocialLife(float) {
    data->Social_life = 100;
}

void VidstarController::setAction(VidstarAction value) {
    const auto engine = Engine::Get();
    if (engine) last_action_change = engine->current_day;
    const bool letTimePass = LetsTimePass();
    action_ = value;
    // When the player has finished a job, an exam, a video away from home or the wait for the monitor that
    // Mom took away, set the normal speed again.
    if (letTimePass && !LetsTimePass() && engine && IsPlayer()) engine->SetSpeedFactor(1);
}
bool VidstarController::LetsTimePass() const {
    return action_ == VidstarAction::DoingJob || action_ == VidstarAction::Exam ||
           action_ == VidstarAction::VideoOutside || action_ == VidstarAction::WaitingForPC;
}

// ---- Plans and timers.

static float Bounded(float days) {
    return days >= std::numeric_limits<float>::max() ? VidstarController::MaxPartyDuration : days;
}
void VidstarController::SetPartyRemainingTime(float days) {
    partyRemainingTime = partyTime = Bounded(days);
}
void VidstarController::SetJobRemainingTime(float days) {
    jobRemainingTime = jobTime = Bounded(days);
}
void VidstarController::SetCreateCompositionRemainingTime(float days) {
    createCompositionRemainingTime = createCompositionTime = days;
}
void VidstarController::SetCreateRecipeRemainingTime(float seconds) {
    createRecipeRemainingTime = createRecipeTime = seconds;
}
void VidstarController::SetCreateModaSetThink_RemainingTime(float seconds) {
    createModaSetThink_RemainingTime = createModaSetThink_Time = seconds;
}

DAO::Cocina_receta* VidstarController::GetCreateRecipeInfoAsDaoReceta() const {
    DAO::Cocina_receta* recipe = DAO::DAOExcel::Cocina_receta->New();
    recipe->Name = createRecipeInfo.name;
    recipe->User_created = createRecipeInfo.userCreated;
    recipe->Valoracion = createRecipeInfo.valoration;
    recipe->Id_gastronomia = createRecipeInfo.gastronomyId;
    recipe->Id_ingrediente1 = createRecipeInfo.ingredient1Id;
    recipe->Id_ingrediente2 = createRecipeInfo.ingredient2Id;
    recipe->Id_ingrediente3 = createRecipeInfo.ingredient3Id;
    recipe->Id_ingrediente4 = createRecipeInfo.ingredient4Id;
    return recipe;
}
