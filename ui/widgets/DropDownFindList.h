// Marks a drop-down list that one can search by typing.
#pragma once

#include "platform/scene/Component.h"

class DropDownFindList : public platform::Component {};
