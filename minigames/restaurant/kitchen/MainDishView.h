// Raw food as one sees it.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class MainDishView : public InteractableView {};
