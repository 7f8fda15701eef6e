// What a comment can teach the channel. Saved with each hint.
#pragma once
#include "platform/core/Enum.h"

ENUM(CommentHintType, int, Item, Video, Style, Color, MakeUp)
