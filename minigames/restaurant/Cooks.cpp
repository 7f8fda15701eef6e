// Who cooks: the player, the teammates, and sometimes a rival.
#include <algorithm>

#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Vidstar.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/RivalAI.h"
#include "minigames/restaurant/UIMiniGameController.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/core/Log.h"
#include "platform/render/Picture.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/utilities/Extensions.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/FestivalLine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

static void ShowFace(VidstarController& who, const Ref<Portrait>& portrait) {
    Game::instance->vidstarGen->GetPhoto(&who, [portrait](std::shared_ptr<Picture> picture) {
        if (portrait) portrait->picture = std::move(picture);
    });
}

Routine DesafioCocina::DressAsCook(Character cook) {
    cook->customizer->animator_controller_to_use = m_chefsAnimator;
    co_await Game::instance->VidstarApplyDisfraz(cook, int(ClothDAO::Dresscode::Chef));
}

// ---- The player and the team.

Routine DesafioCocina::BringCooks() {
    constexpr float rested = 100,
                    least = .01f;  // in `Energia_antes`, 0 means that no night is under way
    VidstarController& me = *Engine::Get()->vidstar;
    m_player = Game::instance->player.front();
    m_previousPlayerEnergy = desafioData->Energia_antes = std::max(me.energy(), least);
    me.SetEnergy(rested);
    m_player->customizer->animator_controller_to_use = m_chefsAnimator;
    m_player->root_animator_player()->SetController(Controller::Load(m_chefsAnimator));
    m_walkers = {m_player};
    for (const Ref<VidstarController>& cook : DesafioDAO::GetDesafioPlayers(*desafioData)) {
        if (cook->GetID() == me.GetID() || !EventBooking::StillComes(cook->GetID())) continue;
        co_await cSpawn(cook->data);
        if (!newcomer) continue;
        const Character teammate = newcomer;
        teammate->GetObject().name = Join("Colaboradoor_", cook->GetID());
        teammate->isFriend = false;  // the player steers teammates, as at home
        teammate->isCollaborator = true;
        GameHelper::PutAt(*teammate, *m_colAnchors.at(m_walkers.size() - 1));
        m_walkers.push_back(teammate);
        co_await DressAsCook(teammate);
    }
    for (const Character& cook : m_walkers)  // at first, each cook faces the worktop
        m_attended.push_back(cook->GetObject().GetPosition() + vec3(0, 0, 1));
    ShowFace(me, m_UIController->PlayerPicture);
}

// ---- The rival, who comes only to the story's cook-offs: those have a score to beat.

void DesafioCocina::ChooseRival() {
    constexpr int lastHouseWithout = 3;
    m_isThereRival = false;
    vidstarRival = nullptr;
    const Engine& engine = *Engine::Get();
    if (engine.current_house <= lastHouseWithout || desafioData->Puntuacion_a_superar <= 0) return;
    const auto isBetween = [&](Paso begun, Paso over) {
        return engine.narrativa->IsPasoCompleted(begun) && !engine.narrativa->IsPasoCompleted(over);
    };
    if (isBetween(Paso::Casa5_Festival, Paso::Casa5_FestivalFin)) {
        vidstarRival = FestivalLine::GetRival();
        m_isThereRival = true;
    }
    if (isBetween(Paso::Casa6_Inicio, Paso::Casa6_RestauranteEspacial)) {
        vidstarRival = Narrativa::GetVidstarController();
        m_isThereRival = true;
    }
}

std::vector<vec3> DesafioCocina::DrawPath(bool withTopping) const {
    std::vector<const std::vector<Node>*> kinds{&m_mainDishesSpawnPoints, &m_cookingToolsSpawnPoints};
    if (withTopping) kinds.push_back(&m_toppigsSpawnPoints);
    kinds.push_back(&m_waitingSpots);
    std::vector<vec3> path;
    for (const std::vector<Node>* places : kinds)
        path.push_back(Extensions::PickRandom(*places)->GetPosition());
    return path;
}

Routine DesafioCocina::CreateRival() {
    ChooseRival();
    if (!m_isThereRival || !vidstarRival) co_return;
    co_await cSpawn(vidstarRival->data);
    _psmRival = newcomer;
    if (!_psmRival) co_return;
    co_await DressAsCook(_psmRival);
    ShowFace(*vidstarRival, m_UIController->EnemyPicture);
    _aiRival = _psmRival->GetObject().AddComponent<RivalAI>();
    _aiRival->AddPath(DrawPath(true));
    _aiRival->AddPath(DrawPath(false));
    GameHelper::PutAt(*_psmRival, *m_rivalSpawnPoint);
    _aiRival->Init();
    m_UIController->ActivateRival();
    LogInfo("Loaded rival");
}
