// What one can ask a character to do. The names are part of saved ids.
// `OA_WaitVideo`: the star waits while the player records a teammate's video. No screen begins such a video.
#pragma once
#include "platform/core/Enum.h"

ENUM(EOrderActions, int, OA_None, OA_CreateVideo, OA_Eat, OA_ChangeAppearance, OA_Rest, OA_Course,
     OA_ChatWithFriend, OA_Talk, OA_Dance, OA_PartyInvite, OA_DanceFloor, OA_BoxOpen, OA_GoParty, OA_Job,
     OA_WalkTo, OA_Study, OA_GoExam, OA_Shop, OA_AskDate, OA_AskEngage, OA_AskCollaboration, OA_Flirt,
     OA_Gift, OA_Kiss, OA_SuperKiss, OA_BreakCol, OA_BreakRel, OA_Hug, OA_AskRelation, OA_Mobile,
     OA_Collection, OA_ClothingPreparty, OA_Pose, OA_PhotocallExit, OA_PhotocallEnter, OA_Recreativa,
     OA_VideoOutside, OA_Repair, OA_WaitVideo, OA_Move, OA_PlayMusic, OA_PublicConcert, OA_EndConcertPlayer,
     OA_PlayMusicDuo, OA_CreateMusic, OA_HouseCocina, OA_HouseCocinaAuto, OA_HouseCocinaDuo,
     OA_CreateRecetaAuto, OA_WaitingNeedsEncargo, OA_ResponseComents, OA_Tweeting, OA_HouseModa,
     OA_HouseModaAuto, OA_HouseModaDuo, OA_CreateModaSet, OA_CreateModaSetAuto, OA_Use)
