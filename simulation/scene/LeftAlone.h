#pragma once

class PlayerStateManager;
class TGenericConsole;

// Nobody else uses that computer or console, is on the way there, or would be sat down on.
bool IsLeftAlone(TGenericConsole& device, PlayerStateManager* by);
