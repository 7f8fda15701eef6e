// What the buttons of the developers' menu do. Those at the end wait for the parts of the game they start.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Talent_tree.h"
#include "platform/core/Random.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/SceneObject.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/debug/UIDebugMenu.h"
#include "ui/hud/HudRules.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

// ---- The player and the clock

void UIDebugMenu::OnSpeed(int factor) {
    Engine::Get()->SetSpeedFactor(float(factor));
}
void UIDebugMenu::OnHunger(int value) {
    if (const auto who = Engine::Get()->GetSelectedVidstar())
        who->SetHunger(who->hunger() + (value == 1 ? 25.f : -25.f));
}
void UIDebugMenu::OnEnergy(int value) {
    if (const auto who = Engine::Get()->GetSelectedVidstar())
        who->SetEnergy(who->energy() + (value == 1 ? 25.f : -25.f));
}
void UIDebugMenu::OnAddXP() {
    VidstarController& player = *Engine::Get()->vidstar;
    player.AddMainExp(float(VidstarController::getExperienciePerLevel(player.mainLevel + 1) -
                            VidstarController::getExperienciePerLevel(player.mainLevel) + 1));
}
// Half as much again; without any, a little; debts are forgiven.
void UIDebugMenu::OnAddMoney() {
    Engine& engine = *Engine::Get();
    engine.AddPersonalityPoint(1000);
    const float money = engine.Money();
    engine.AddMoney(money > 0 ? money / 2 : money < 0 ? -money : 69);
}
void UIDebugMenu::OnTalents() {
    TalentTreeController& talents = *Engine::Get()->talentController;
    for (const DAO::Talent_tree* const row : talents.talentsBD) talents.rankUp(int(row->Id), true);
}
void UIDebugMenu::OnCancelOrders() {
    if (PlayerStateManager* const player = HudRules::Player()) player->CancelAllOrders();
}

// ---- The channel

void UIDebugMenu::OnmodAddSubs() {
    const auto channel = ChannelDAO::getChannel();
    if (!channel) return;
    ChannelDAO::IncreaseChannelSubscribers(*channel, channel->Subscribers / 2 + 25);
    ChannelDAO::checkChannelScores(*channel);
}
void UIDebugMenu::OnContextStats() {
    if (const auto channel = ChannelDAO::getChannel()) ChannelDAO::UpdateMoral(*channel, 10, 0, 0, true);
}
void UIDebugMenu::OnPublishStats() {
    if (const auto channel = ChannelDAO::getChannel()) ChannelDAO::UpdateMoral(*channel, 0, 10, 0, true);
}
void UIDebugMenu::OnExposureStats() {
    if (const auto channel = ChannelDAO::getChannel()) ChannelDAO::UpdateMoral(*channel, 0, 0, 10, true);
}
void UIDebugMenu::OnGenerate200Recipes() {
    if (Engine::GetChannelType() != ChannelType::Cocina) return;
    for (int i = 0; i < 200; ++i) CocinaLibraryDAO::CreateRandomReceta()->Save();
}

// ---- People and things

void UIDebugMenu::OnTalk() {
    const auto& friends = Game::instance->friends;
    PlayerStateManager* const player = HudRules::Player();
    if (friends.empty() || !player) return;
    const auto who = friends[std::size_t(Random::Shared().Range(0, int(friends.size())))];
    if (!who) return;
    SceneObject& person = who->GetObject();
    AI_Talk* talk = person.GetComponent<AI_Talk>();
    if (!talk) {
        if (auto* const other = person.GetComponent<AI_Base>()) other->Destroy();
        talk = &person.AddComponent<AI_Talk>();
    }
    talk->Init();
    talk->StartTalk();
}
void UIDebugMenu::OnPC30() {
    for (const auto& thing : Game::instance->tObjects)
        if (auto* const computer = thing ? thing->GetObject().GetComponent<TComputer>() : nullptr)
            return computer->SetRemainingLifetime(0);
}

// ---- Stories and places outside

void UIDebugMenu::OnGeneraCancion() {
    UNBUILT;
}
void UIDebugMenu::OnCasa() {
    UNBUILT;
}
void UIDebugMenu::OnMiniHistoria() {
    UNBUILT;
}
void UIDebugMenu::OnStory() {
    UNBUILT;
}
void UIDebugMenu::OnLifeObjective() {
    UNBUILT;
}
void UIDebugMenu::OnTutoDeco() {
    UNBUILT;
}
void UIDebugMenu::OnInvParty() {
    UNBUILT;
}
void UIDebugMenu::OnEngageSomeone() {
    UNBUILT;
}
void UIDebugMenu::OnColaborator() {
    UNBUILT;
}
void UIDebugMenu::OnArrow() {
    UNBUILT;
}
void UIDebugMenu::OnCine() {
    UNBUILT;
}
void UIDebugMenu::OnDisco() {
    UNBUILT;
}
void UIDebugMenu::OnModaStudio() {
    UNBUILT;
}
void UIDebugMenu::OnEvento() {
    UNBUILT;
}
void UIDebugMenu::OnAgendaCine() {
    UNBUILT;
}
void UIDebugMenu::OnBarco() {
    UNBUILT;
}
void UIDebugMenu::OnActes() {
    UNBUILT;
}
void UIDebugMenu::OnFeria(int id) {
    UNBUILT;
}
void UIDebugMenu::OnConcierto(int id) {
    UNBUILT;
}
void UIDebugMenu::OnMyConcert(int id) {
    UNBUILT;
}
void UIDebugMenu::OnRestaurante(int idRest) {
    UNBUILT;
}
void UIDebugMenu::OnEndDesafioCocina() {
    UNBUILT;
}
void UIDebugMenu::OnGotoPasarela(int id) {
    UNBUILT;
}
