// The ladder on which everybody stands towards the player. The names are keys of texts.
#pragma once
#include "platform/core/Enum.h"

ENUM(EFriendRelation, int, Unknown, Someone, Friend, More_than_friends, Colaborator, Dating, Engaged, Hater,
     Married)
