#include "services/saving/SaveGameDataManagerInterface.h"

std::string SaveGameDataManagerInterface::lastSlotDataLoaded;
std::string SaveGameDataManagerInterface::lastSlotPathLoaded;
