// Sends the player's star to a workbench at once; the job is ordered after that. What the star was doing goes
// on afterwards.
#pragma once
#include "simulation/shops/fashion/ModaShopDAO.h"

enum class EPlayerStates : int;

void GoToWorkbench(ModaShopDAO::WorkshopType kind, EPlayerStates work);
bool IsDyeing(EPlayerStates work);  // at the tubs, or in the hairdresser's chair
