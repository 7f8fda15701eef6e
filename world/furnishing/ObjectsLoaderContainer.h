// Marks a part of a house whose named objects are places for decoration.
#pragma once
#include "platform/scene/Component.h"

class ObjectsLoaderContainer : public platform::Component {};
