// What a character does for its order, and so how long a state lasts. The names are data: "Duo" needs two,
// "Interaction" is aimed at another character.
#pragma once
#include "platform/core/Enum.h"

ENUM(EPlayerActions, int, PA_None, PA_UseComputer, PA_PlayComputerDuo, PA_Goto, PA_UseBed, PA_UseCloset,
     PA_UseConsole, PA_UsePortable, PA_Study, PA_UseMobile, PA_PhoneCall, PA_UseFreezer, PA_UseTablet,
     PA_Talk_Interaction, PA_Dance, PA_DanceFloor, PA_PreparePartyInvite, PA_BoxOpen, PA_ExitHouse,
     PA_RelaxDrink, PA_Butaca, PA_Speech, PA_UseGuitar, PA_StandThink, PA_Bronca_Interaction,
     PA_Congratulate_Interaction, PA_Paga_Interaction, PA_StealPC, PA_Present_Interaction, PA_GiveMonitor,
     PA_AskDate_Interaction, PA_AskEngage_Interaction, PA_AskCollaboration_Interaction, PA_Flirt_Interaction,
     PA_Gift_Interaction, PA_Kiss_Interaction, PA_BreakPartner_Interaction, PA_BreakRelation_Interaction,
     PA_SuperKiss_Interaction, PA_Hug_Interaction, PA_AskRelation_Interaction, PA_DanceGangnam_Interaction,
     PA_PlayConvention, PA_InterviewConvention, PA_Collection, PA_Repair, PA_ShotArrow, PA_ExitArrow,
     PA_Clean, PA_Pose, PA_PhotocallExit, PA_Recreativa, PA_RecordVlog, PA_RecordInterview_Interaction,
     PA_PlayConsoleDuo, PA_PlayPortableDuo, PA_PlayTabletDuo, PA_ComputerUseAuto, PA_ComputerPlayAuto,
     PA_ConsolePlayAuto, PA_PortablePlayAuto, PA_TabletPlayAuto, PA_PlayMusic, PA_PublicConcert,
     PA_EndConcertPlayer, PA_PlayMusicDuo, PA_PlayMusicAuto, PA_CreateMusic, PA_HouseCocina,
     PA_HouseCocinaAuto, PA_HouseCocinaDuo, PA_HouseCocinaTecnica, PA_HouseCocinaTecnicaAuto,
     PA_CreateRecetaAuto, PA_StandAngry, PA_ResponseComents, PA_Tweeting, PA_HouseModa, PA_HouseModaAuto,
     PA_HouseModaDuo, PA_CreateModaSet, PA_CreateModaSetAuto, PA_HouseModaWorkshop, PA_HouseModaWorkshopAuto,
     PA_Use)

bool IsDuo(EPlayerActions action);          // needs two
bool IsInteraction(EPlayerActions action);  // aimed at another character
