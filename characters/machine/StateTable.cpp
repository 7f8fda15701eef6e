#include "characters/machine/StateTable.h"

#include "characters/content/gaming/PlayerComputerPlayAutoState.h"
#include "characters/content/gaming/PlayerConsolePlayAutoState.h"
#include "characters/content/gaming/PlayerConsoleUseState.h"
#include "characters/content/gaming/PlayerPortablePlayAutoState.h"
#include "characters/content/gaming/PlayerTabletPlayAutoState.h"
#include "characters/content/gaming/PlayerUsePortableState.h"
#include "characters/content/gaming/PlayerUseTabletState.h"
#include "characters/content/video/PlayerComputerUseAutoState.h"
#include "characters/content/video/PlayerComputerUseState.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/states/house/PlayerBoxOpenState.h"
#include "characters/states/house/PlayerCleanState.h"
#include "characters/states/house/PlayerClosetUseState.h"
#include "characters/states/house/PlayerCollectionState.h"
#include "characters/states/house/PlayerDrinkState.h"
#include "characters/states/house/PlayerPastimeState.h"
#include "characters/states/house/PlayerRepairState.h"
#include "characters/states/house/PlayerStandAngry.h"
#include "characters/states/house/PlayerStandThink.h"
#include "characters/states/house/PlayerStudyState.h"
#include "characters/states/house/PlayerUseBedState.h"
#include "characters/states/house/PlayerUseFreezerState.h"
#include "characters/states/movement/PlayerEnterHouseState.h"
#include "characters/states/movement/PlayerExitHouseState.h"
#include "characters/states/movement/PlayerExitPhotocallState.h"
#include "characters/states/movement/PlayerIdleState.h"
#include "characters/states/movement/PlayerWalkingState.h"
#include "characters/states/phone/PlayerPhoneCallState.h"
#include "characters/states/places/PlayerButacaState.h"
#include "characters/states/places/PlayerDanceState.h"
#include "characters/states/places/PlayerPreparePartyState.h"
#include "characters/states/places/PlayerSpeechState.h"
#include "characters/states/social/PlayerAskCollaborationState.h"
#include "characters/states/social/PlayerAskDateState.h"
#include "characters/states/social/PlayerAskEngageState.h"
#include "characters/states/social/PlayerAskRelationState.h"
#include "characters/states/social/PlayerBreakCollaboratorState.h"
#include "characters/states/social/PlayerBreakRelationState.h"
#include "characters/states/social/PlayerDanceGangnamState.h"
#include "characters/states/social/PlayerFlirtState.h"
#include "characters/states/social/PlayerGiftRelationState.h"
#include "characters/states/social/PlayerHugState.h"
#include "characters/states/social/PlayerKissState.h"
#include "characters/states/social/PlayerRecordInterview.h"
#include "characters/states/social/PlayerSuperKissState.h"
#include "characters/states/social/PlayerTalkState.h"
#include "characters/states/visits/PlayerArrowInState.h"
#include "characters/states/visits/PlayerArrowOutState.h"
#include "characters/states/visits/PlayerArrowShotState.h"
#include "platform/core/Unbuilt.h"
#include "ui/framework/NotYet.h"
#include "ui/hud/HudRules.h"

namespace {

using Maker = std::unique_ptr<BasePlayerState> (*)(PlayerStateManager&);

template <class State>
std::unique_ptr<BasePlayerState> Make(PlayerStateManager& manager) {
    return std::make_unique<State>(manager);
}

// Holds the place of a state whose class is declared and not built yet: put the class into the table when it
// is. Whoever comes here gives the order up and goes on.
class Later : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;
    void OnUpdate() override {
        UNBUILT;
        if (&manager == HudRules::Player() && manager.currentOrder != EOrderActions::OA_None) NotYet::Tell();
        manager.CancelCurrentAction();
        manager.ChangeState(EPlayerStates::PS_Idle);
    }
};

Maker FindMaker(EPlayerStates state) {
    using enum EPlayerStates;
    switch (state) {
        case PS_Walk:
            return Make<PlayerWalkingState>;
        case PS_ComputerUse:
            return Make<PlayerComputerUseState>;
        case PS_PlayComputerDuo:
            return Make<Later>;
        case PS_Idle:
            return Make<PlayerIdleState>;
        case PS_BedUse:
            return Make<PlayerUseBedState>;
        case PS_ClosetUse:
            return Make<PlayerClosetUseState>;
        case PS_ConsoleUse:
            return Make<PlayerConsoleUseState>;
        case PS_UsePortable:
            return Make<PlayerUsePortableState>;
        case PS_Study:
            return Make<PlayerStudyState>;
        case PS_UseMobile:
            return Make<Later>;
        case PS_PhoneCall:
            return Make<PlayerPhoneCallState>;
        case PS_UseFreezer:
            return Make<PlayerUseFreezerState>;
        case PS_UseTablet:
            return Make<PlayerUseTabletState>;
        case PS_Talk:
            return Make<PlayerTalkState>;
        case PS_Dance:
            return Make<PlayerDanceState>;
        case PS_PrepareParty:
            return Make<PlayerPreparePartyState>;
        case PS_BoxOpen:
            return Make<PlayerBoxOpenState>;
        case PS_ExitHouse:
            return Make<PlayerExitHouseState>;
        case PS_Drink:
            return Make<PlayerDrinkState>;
        case PS_Butaca:
            return Make<PlayerButacaState>;
        case PS_Speech:
            return Make<PlayerSpeechState>;
        case PS_GuitarUse:
            return Make<Later>;
        case PS_StandThink:
            return Make<PlayerStandThink>;
        case PS_Bronca:
            return Make<Later>;
        case PS_Congratulate:
            return Make<Later>;
        case PS_Paga:
            return Make<Later>;
        case PS_StealPC:
            return Make<Later>;
        case PS_Present:
            return Make<Later>;
        case PS_GiveMonitor:
            return Make<Later>;
        case PS_AskDate:
            return Make<PlayerAskDateState>;
        case PS_AskEngage:
            return Make<PlayerAskEngageState>;
        case PS_AskCollaboration:
            return Make<PlayerAskCollaborationState>;
        case PS_Flirt:
            return Make<PlayerFlirtState>;
        case PS_Gift:
            return Make<PlayerGiftRelationState>;
        case PS_Kiss:
            return Make<PlayerKissState>;
        case PS_BreakPartner:
            return Make<PlayerBreakCollaboratorState>;
        case PS_BreakRelation:
            return Make<PlayerBreakRelationState>;
        case PS_SuperKiss:
            return Make<PlayerSuperKissState>;
        case PS_Hug:
            return Make<PlayerHugState>;
        case PS_AskRelation:
            return Make<PlayerAskRelationState>;
        case PS_Selfie:
            return Make<Later>;
        case PS_Tweet:
            return Make<Later>;
        case PS_Mobile:
            return Make<Later>;
        case PS_DanceGangnam:
            return Make<PlayerDanceGangnamState>;
        case PS_PlayConvention:
            return Make<Later>;
        case PS_InterviewConvention:
            return Make<Later>;
        case PS_Collection:
            return Make<PlayerCollectionState>;
        case PS_EnterHouse:
            return Make<PlayerEnterHouseState>;
        case PS_Repair:
            return Make<PlayerRepairState>;
        case PS_ArrowIn:
            return Make<PlayerArrowInState>;
        case PS_ArrowOut:
            return Make<PlayerArrowOutState>;
        case PS_ArrowShot:
            return Make<PlayerArrowShotState>;
        case PS_Clean:
            return Make<PlayerCleanState>;
        case PS_Pose:
            return Make<Later>;
        case PS_PhotocallExit:
            return Make<PlayerExitPhotocallState>;
        case PS_Recreativa:
            return Make<Later>;
        case PS_RecordVlog:
            return Make<Later>;
        case PS_RecordInterview:
            return Make<PlayerRecordInterview>;
        case PS_PlayConsoleDuo:
            return Make<Later>;
        case PS_PlayPortableDuo:
            return Make<Later>;
        case PS_PlayTabletDuo:
            return Make<Later>;
        case PS_ComputerUseAuto:
            return Make<PlayerComputerUseAutoState>;
        case PS_ComputerPlayAuto:
            return Make<PlayerComputerPlayAutoState>;
        case PS_ConsolePlayAuto:
            return Make<PlayerConsolePlayAutoState>;
        case PS_PortablePlayAuto:
            return Make<PlayerPortablePlayAutoState>;
        case PS_TabletPlayAuto:
            return Make<PlayerTabletPlayAutoState>;
        case PS_PlayMusic:
            return Make<Later>;
        case PS_PublicConcert:
            return Make<Later>;
        case PS_EndConcertPlayer:
            return Make<Later>;
        case PS_PlayMusicDuo:
            return Make<Later>;
        case PS_PlayMusicAuto:
            return Make<Later>;
        case PS_CreateMusic:
            return Make<Later>;
        case PS_HouseCocina:
            return Make<Later>;
        case PS_HouseCocinaAuto:
            return Make<Later>;
        case PS_HouseCocinaDuo:
            return Make<Later>;
        case PS_HouseCocinaTecnica:
            return Make<Later>;
        case PS_HouseCocinaTecnicaAuto:
            return Make<Later>;
        case PS_CreateRecetaAuto:
            return Make<Later>;
        case PS_StandAngry:
            return Make<PlayerStandAngry>;
        case PS_HouseModa:
            return Make<Later>;
        case PS_HouseModaAuto:
            return Make<Later>;
        case PS_HouseModaDuo:
            return Make<Later>;
        case PS_CreateModaSet:
            return Make<Later>;
        case PS_CreateModaSetAuto:
            return Make<Later>;
        case PS_CreateModaSetCraft:
            return Make<Later>;
        case PS_HouseModaWorkshop:
            return Make<Later>;
        case PS_HouseModaWorkshopAuto:
            return Make<Later>;
        case PS_DyeHair:
            return Make<Later>;
        case PS_DyeCloth:
            return Make<Later>;
        case PS_Pastime:
            return Make<PlayerPastimeState>;
        default:
            return nullptr;
    }
}

}  // namespace

std::unique_ptr<BasePlayerState> MakeState(EPlayerStates state, PlayerStateManager& manager) {
    const Maker make = FindMaker(state);
    return make ? make(manager) : nullptr;
}
