// Marks a place where visitors of a convention play.
#pragma once
#include "platform/scene/Component.h"

class Presentacio_PlayPosition : public platform::Component {};
