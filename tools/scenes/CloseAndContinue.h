// What "reload" does in a script.
#pragma once
#include "platform/core/Routine.h"

// Saves what closing the window saves, goes to the menu and on with "Continue". Done once the house is ready.
platform::Routine CloseAndContinue();
