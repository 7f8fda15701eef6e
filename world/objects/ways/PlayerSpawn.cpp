#include "world/objects/ways/PlayerSpawn.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Dummy.h"
#include "characters/people/guests/AI_Party.h"
#include "characters/people/guests/AI_Photocall.h"
#include "characters/people/guests/Seller.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PlayerSpawn, isMainPlayer, overrideDresscode, dresscode_style, dresscode_id_color, aiPlayer,
          onlyPose, dance, drink, sellsStuff, sellsConsole, sellsGames)

void PlayerSpawn::Start() {
    for (const auto& marker : GetObject().GetChildren()) marker->Destroy();
}

void PlayerSpawn::SetupPlayer(Character character) {
    platform::SceneObject& body = character->GetObject();
    AI_Base* behaviour = nullptr;
    if (aiPlayer == AI::PhotoCall) {
        auto& guest = body.AddComponent<AI_Photocall>();
        guest.startPosing = onlyPose;
        if (drink) character->GiveDrink();
        behaviour = &guest;
    } else if (aiPlayer == AI::Party) {
        auto& guest = body.AddComponent<AI_Party>();
        guest.onlyDance = dance;
        guest.onlyDrink = drink;
        character->GiveDrink();
        behaviour = &guest;
    } else {
        behaviour = &body.AddComponent<AI_Dummy>();
    }
    character->currentAI = behaviour;
    if (sellsStuff) character->seller = body.AddComponent<Seller>();
    behaviour->Init();
    if (sellsGames || sellsConsole || sellsStuff) character->ShowAlertSign();
}
