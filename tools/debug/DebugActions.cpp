// What the buttons of the developers' menu do to the player, the channel and the things of the house. For
// stories and people see DebugStories.cpp, for places outside DebugOutings.cpp.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Moral_system_actions_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Talent_tree.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/MoralSystemDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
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
    const std::int64_t next = VidstarController::getExperienciePerLevel(player.mainLevel + 1);
    // Add one point more than needed, because the experience for a level is a rounded number.
    player.AddMainExp(float(next) + 1 - player.GetCurrentMainExp());
}
// Adds 1000 personality points and raises the player's money by half. If there is no money, adds 69. If there
// are debts, clears them.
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
}
// Makes the fans more content with the videos. Also logs how a fulfilled request would change their mood.
void UIDebugMenu::OnContextStats() {
    const auto channel = ChannelDAO::getChannel();
    if (!channel) return;
    ChannelDAO::UpdateMoral(*channel, 10, 0, 0, true);
    LogInfo(LocaleManager::getLiteral("_twitter_share_image_title"));
    using Moral = MoralSystemDAO;
    const auto effect =
        Moral::GetMoralAction(Moral::Type::content, Moral::Action::encargo, channel->Subscribers);
    if (effect)
        LogInfo(effect->Id, " ", effect->Subs, " ", channel->Subscribers, " ", effect->Add);
    else
        LogInfo("es null");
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

void UIDebugMenu::OnGeneraCancion() {
    if (Engine::GetChannelType() != ChannelType::Music) return;
    AudioCore2& player = AudioCore2::OfScene();
    SoundManager::stopMusic();
    player.StopMusic(false);
    DAO::Music_song& song = *DAO::DAOExcel::Music_song->New();
    song.Core_data = AudioCore2::GenerarCancion(MusicLibraryDAO::getRandomGenre());
    player.CargarCancion(song);
    player.PlayMusic();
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
