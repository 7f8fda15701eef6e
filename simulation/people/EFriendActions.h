// What the player and somebody else can do to each other. The names are keys of the table of answers.
#pragma once
#include "platform/core/Enum.h"

ENUM(EFriendActions, int, Chat, PostMessage, FollowFB, UnfollowFB, AskDate, Subscribe, Unsubscribe,
     AskSeriousRelation, AskEngage, AskColaboration, StopRelation, StopColaboration, PostPhoto, Gift,
     InviteParty, Talk, Dance, Flirt, Kiss, ColaborateOneVideo, Hug, SuperKiss, Interview)
