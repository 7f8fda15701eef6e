// What a Vidstar is doing. It decides how fast the needs change and how long a day lasts.
#pragma once
#include "platform/core/Enum.h"

ENUM(VidstarAction, int, Editing, Recording, Thinking, Resting, Idle, Walking, Coursing, ChatingFriend,
     DoingJob, Repairing, Studying, Exam, Interaction, EventParty, WaitingForPC, VideoOutside, CreateMusic,
     CreateRecetaAuto, Angry, RespondingComments, Tweeting, CreateModaSet, CreateModaSetThink,
     CreateModaSetOutside)
