// Where a fashion show is, and how its quick tests ended.
#pragma once
#include "platform/core/Enum.h"

ENUM(EModaMinigameState, int, RoundInfo, RoundCountDown, MoodBoard, Wearing, RoundResult, Result, Pasarela,
     GameResult)
ENUM(EQTEResult, int, Countdown, Failure, Success)
ENUM(EModaMinigameModelState, int, Dressing, Starting, GoingToPose, Posing, GoingBack)
