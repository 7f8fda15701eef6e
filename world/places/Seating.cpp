#include "world/places/Seating.h"

#include "characters/machine/CharacterMoveTo.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/NavAgent.h"
#include "simulation/scene/GameHelper.h"
#include "world/objects/TActionObject.h"

void Seating::SendTo(PlayerStateManager& character, TActionObject& seat) {
    character.BeginNow({EOrderActions::OA_None, character, platform::Ref<TObject>(&seat)},
                       EPlayerStates::PS_Butaca, EPlayerActions::PA_Butaca);
}

void Seating::PutOn(PlayerStateManager& character, TActionObject& seat) {
    character.chrMoveto->agent->avoidsOthers = false;
    GameHelper::PutAt(character, *seat.trStart);
    character.GetObject().SetTurn(platform::TurnTowards(seat.trStart->GetForward()));
    SendTo(character, seat);
    character.AnimatorPlay("butaca.anim_butaca_sit_idle");
    character.AnimatorResetTrigger("idle");
    character.ChangeState(EPlayerStates::PS_Butaca);
}
