// Brings people into the scene: the player and the team, visitors, Mom, the technician.
#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/avatar/Stature.h"
#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "characters/people/visitors/AI_Mom.h"
#include "characters/people/visitors/AI_Technician.h"
#include "data/tables/Vidstar.h"
#include "platform/animation/Skeleton.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/GameHelper.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/PlayerSpawn.h"
#include "world/objects/ways/TDoor.h"

using platform::SceneObject;

namespace {

constexpr platform::vec3 outOfSight{0, -100, 0};

// Creates a body that doesn't belong to a Vidstar yet.
PlayerStateManager& MakeBody(const std::string& templatePath, const std::string& name,
                             platform::vec3 position, platform::quat turn = platform::quat(1, 0, 0, 0)) {
    SceneObject& object = platform::World::Get().Instantiate(templatePath);
    object.name = "Vidstar_" + name;
    object.SetPosition(position);
    object.SetTurn(turn);
    return object.NeedComponent<PlayerStateManager>();
}

// Gives a body its height and girth. The star keeps the normal size.
void GiveStature(const PlayerStateManager& body, std::int64_t vidstar) {
    if (auto* const skeleton = body.GetObject().FindComponent<platform::Skeleton>())
        Stature::Of(vidstar).Give(*skeleton);
}

std::shared_ptr<AvatarData> CopyOfLook(const AvatarData& look) {
    return std::make_shared<AvatarData>(look.GetCopy());
}

AI_Base& Attach(PlayerStateManager& body, const std::string& behaviour) {
    const platform::ComponentType* type = platform::ComponentType::Find(behaviour);
    if (!type) throw std::runtime_error("there is no behaviour " + behaviour);
    auto* mind = dynamic_cast<AI_Base*>(&body.GetObject().AddComponent(type->make()));
    if (!mind) throw std::runtime_error(behaviour + " is no behaviour of a character");
    if (auto* teammate = dynamic_cast<AI_Colaborator*>(mind)) teammate->colaborator = body.vidstar.Get();
    body.currentAI = mind;
    return *mind;
}

void ChangeMind(PlayerStateManager& body, const std::string& behaviour) {
    AI_Base* old = body.GetObject().GetComponent<AI_Base>();
    const auto* talk = dynamic_cast<const AI_Talk*>(old);
    // Whoever has come for the story, or with a question that wasn't heard yet, goes on waiting to talk.
    if (talk && (talk->isNarrativa || (body.npcStory && !talk->end))) return;
    if (old) old->Destroy();
    // What belongs to the old behaviour, such as a party guest's glass. The new one brings its own.
    body.HideAlertSign();
    body.PutDrinkAway();
    Attach(body, behaviour).Init();
}

bool IsMom(std::string_view behaviour) {
    return behaviour == "AI_Mom" || behaviour == "AI_MomInHouse";
}

}  // namespace

platform::Routine Game::SpawnPlayer(DAO::Vidstar* vidstar, std::string behaviour, int, int,
                                    OnPlayerSpawned callback) {
    if (vidstar && Loader::IsInHouse()) Visits::TakeBackGone(*VidstarDAO::GetVidstarController(vidstar->Id));
    if (IsMom(behaviour)) {
        co_await SpawnMom(behaviour, callback);
    } else if (behaviour == "AI_Technician") {
        co_await SpawnTechnician(callback);
    } else if (behaviour == "AI_Arrow" || behaviour == "AI_Xaxa") {
        throw std::runtime_error("Cacha not yet implemented!");
    } else if (!vidstar) {
        co_await SpawnUserPlayer(callback);
    } else if (const Character here = GetPlayerInSceneWithId(vidstar->Id)) {
        here->GetObject().SetActive(true);
        ChangeMind(*here, behaviour);
        if (callback) callback(here);
    } else {
        co_await SpawnOtherVidstar(vidstar, behaviour, callback);
    }
}

platform::Routine Game::SpawnUserPlayer(OnPlayerSpawned callback) {
    const SceneObject* start = actionPositions ? actionPositions->trStartingPlayer.Get() : nullptr;
    for (const auto& spawn : spawns)
        if (!start && spawn && spawn->isMainPlayer) start = &spawn->GetObject();
    if (!start) throw std::runtime_error("the scene has no place where the player begins");

    VidstarController& vidstar = *engine->vidstar;
    const Character body = MakeBody(playerTemplate, vidstar.name(), start->GetPosition(), start->GetTurn());
    player = {body};
    if (body->customizer) co_await body->customizer->cCustomize(CopyOfLook(*vidstar.avatar), {}, true, false);
    GameHelper::PutAt(*body, *start);
    body->Initialize(int(vidstar.GetID()));
    vidstar.SetPlayerStateManager(body);
    if (callback) callback(body);
}

// Creates the body of another person. If the scene has a door, the body begins behind it, ready to come in.
platform::Routine Game::SpawnOtherVidstar(DAO::Vidstar* vidstar, std::string behaviour,
                                          OnPlayerSpawned callback) {
    PlayerStateManager& body = MakeBody(playerTemplate, vidstar->Name, outOfSight);
    if (body.chrMoveto) body.chrMoveto->Disable();
    const auto entrance = FindThing<TDoor>();
    if (entrance && entrance->trEndPosition)
        GameHelper::PutAt(body, *entrance->trEndPosition);
    else if (actionPositions && actionPositions->trDoorEntrance)
        GameHelper::PutAt(body, *actionPositions->trDoorEntrance);

    const auto controller = VidstarDAO::GetVidstarController(vidstar->Id);
    if (body.customizer) body.customizer->Customize(CopyOfLook(*controller->avatar), {}, true);
    GiveStature(body, vidstar->Id);
    if (body.chrMoveto) body.chrMoveto->MakeAgent();
    body.Initialize(int(vidstar->Id));
    controller->SetPlayerStateManager(&body);
    body.isFriend = true;
    friends.push_back(&body);
    if (entrance) body.ChangeState(EPlayerStates::PS_EnterHouse);
    if (!behaviour.empty()) Attach(body, behaviour).Init();
    if (callback) callback(&body);
    co_return;
}

// Brings a guest to an event, dressed for it.
platform::Routine Game::SpawnOtherVidstar(DAO::Vidstar* vidstar, platform::Ref<PlayerSpawn> spawn,
                                          int dresscode_style, int dresscode_color,
                                          OnPlayerSpawned callback) {
    if (spawn && spawn->overrideDresscode) {
        dresscode_style = spawn->dresscode_style;
        dresscode_color = spawn->dresscode_id_color;
    }
    PlayerStateManager& body = MakeBody(playerTemplate, vidstar->Name, outOfSight);
    if (body.chrMoveto) body.chrMoveto->Disable();
    const auto controller = VidstarDAO::GetVidstarController(vidstar->Id);
    if (body.customizer) {
        const auto look = GetNewAvatarFromDresscodes(*controller->avatar, dresscode_style, dresscode_color);
        DressUnlikeOthers(*look);
        body.customizer->Customize(look, {}, true);
    }
    GiveStature(body, vidstar->Id);
    if (spawn) GameHelper::PutAt(body, spawn->GetObject());
    if (body.chrMoveto) body.chrMoveto->MakeAgent();
    body.Initialize(int(vidstar->Id));
    controller->SetPlayerStateManager(&body);
    body.isFriend = true;
    if (spawn) spawn->SetupPlayer(body);  // may put a glass into the hand, which exists now
    friends.push_back(&body);
    if (callback) callback(&body);
    co_return;
}

platform::Routine Game::SpawnMom(std::string behaviour, OnPlayerSpawned callback) {
    const auto entrance = FindThing<TDoor>();
    if (!Loader::Here().momVisits || momTemplate_.empty() || !entrance) co_return;
    PlayerStateManager& mom = MakeBody(momTemplate_, "MOM", entrance->trEndPosition->GetPosition(),
                                       entrance->trEndPosition->GetTurn());
    GameHelper::PutAt(mom, *entrance->trEndPosition);
    mom.Initialize(-1);
    mom.isMom = mom.isFriend = true;
    momReference = &mom;
    if (!mom.estropajo)
        if (SceneObject* sponge = mom.GetObject().Find("Estropajo")) {
            mom.estropajo = sponge;
            sponge->SetActive(false);
        }
    AI_Base& mind = Attach(mom, behaviour);
    mom.ChangeState(EPlayerStates::PS_EnterHouse);
    if (auto* visit = dynamic_cast<AI_Mom*>(&mind)) visit->SetTodo(engine->unexpectedIntruders->momBehaviour);
    mind.Init();
    if (callback) callback(&mom);
}

platform::Routine Game::SpawnTechnician(OnPlayerSpawned callback) {
    const auto entrance = FindThing<TDoor>();
    if (technicianTemplate_.empty() || !entrance) co_return;
    PlayerStateManager& body =
        MakeBody(technicianTemplate_, "Technician", entrance->trEndPosition->GetPosition(),
                 entrance->trEndPosition->GetTurn());
    GameHelper::PutAt(body, *entrance->trEndPosition);
    body.Initialize(-1);
    body.isTechnician = body.isFriend = true;
    friends.push_back(&body);
    body.ChangeState(EPlayerStates::PS_EnterHouse);
    AI_Base& mind = Attach(body, "AI_Technician");
    dynamic_cast<AI_Technician&>(mind).SetObj(
        dynamic_cast<TComputer*>(engine->unexpectedIntruders->tObject.Get()));
    mind.Init();
    if (callback) callback(&body);
}

platform::Routine Game::cLoadNeededPlayers() {
    // The first two houses share the film of the arrow that hits the monitor, because all its places are
    // measured from the monitor.
    constexpr const char* arrowFilm = "Prefabs/ArrowAnimationHabitacion0";
    momTemplate_.clear();
    technicianTemplate_.clear();
    if (Loader::Here().momVisits) {
        momTemplate_ = "Prefabs/Player_final_mom";
        arrow0 = arrowFilm;
    }
    if (Loader::Here().house == 1) arrow1 = arrowFilm;
    if (Loader::IsInHouse()) technicianTemplate_ = "Prefabs/Player_final_technician";
    co_return;
}

void Game::ReleaseLoadedPlayers() {
    arrow0.clear();
    arrow1.clear();
    momTemplate_.clear();
    technicianTemplate_.clear();
}

platform::Routine Game::VidstarApplyDisfraz(Character character, int dresscode) {
    std::shared_ptr<AvatarData> look = CopyOfLook(*character->vidstar->avatar);
    if (dresscode == int(ClothDAO::Dresscode::Chef))
        look->SetRopaDeCocina();
    else if (dresscode != 0)
        look = GetNewAvatarFromDresscodeOld(*look, dresscode);
    co_await character->customizer->cCustomize(look, {}, true, false);
}
