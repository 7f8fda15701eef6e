// What a character is in the middle of: one state object each. Names that contain "Duo" need two, those with
// "Auto" run by themselves.
#pragma once
#include "platform/core/Enum.h"

ENUM(EPlayerStates, int, PS_None, PS_Walk, PS_ComputerUse, PS_PlayComputerDuo, PS_Idle, PS_BedUse,
     PS_ClosetUse, PS_ConsoleUse, PS_UsePortable, PS_Study, PS_UseMobile, PS_PhoneCall, PS_UseFreezer,
     PS_UseTablet, PS_Talk, PS_Dance, PS_PrepareParty, PS_BoxOpen, PS_ExitHouse, PS_Drink, PS_Butaca,
     PS_Speech, PS_GuitarUse, PS_StandThink, PS_Bronca, PS_Congratulate, PS_Paga, PS_StealPC, PS_Present,
     PS_GiveMonitor, PS_AskDate, PS_AskEngage, PS_AskCollaboration, PS_Flirt, PS_Gift, PS_Kiss,
     PS_BreakPartner, PS_BreakRelation, PS_SuperKiss, PS_Hug, PS_AskRelation, PS_Selfie, PS_Tweet, PS_Mobile,
     PS_DanceGangnam, PS_PlayConvention, PS_InterviewConvention, PS_Collection, PS_EnterHouse, PS_Repair,
     PS_ArrowIn, PS_ArrowOut, PS_ArrowRun, PS_ArrowShot, PS_Clean, PS_Pose, PS_PhotocallExit, PS_Recreativa,
     PS_RecordVlog, PS_RecordInterview, PS_PlayConsoleDuo, PS_PlayPortableDuo, PS_PlayTabletDuo,
     PS_ComputerUseAuto, PS_ComputerPlayAuto, PS_ConsolePlayAuto, PS_PortablePlayAuto, PS_TabletPlayAuto,
     PS_PlayMusic, PS_PublicConcert, PS_EndConcertPlayer, PS_PlayMusicDuo, PS_PlayMusicAuto, PS_CreateMusic,
     PS_HouseCocina, PS_HouseCocinaAuto, PS_HouseCocinaDuo, PS_HouseCocinaTecnica, PS_HouseCocinaTecnicaAuto,
     PS_CreateRecetaAuto, PS_StandAngry, PS_ResponseComents, PS_HouseModa, PS_HouseModaAuto, PS_HouseModaDuo,
     PS_CreateModaSet, PS_CreateModaSetAuto, PS_CreateModaSetCraft, PS_HouseModaWorkshop,
     PS_HouseModaWorkshopAuto, PS_DyeHair, PS_DyeCloth, PS_Use)

bool IsDuo(EPlayerStates state);   // needs two
bool IsAuto(EPlayerStates state);  // goes on without the player
