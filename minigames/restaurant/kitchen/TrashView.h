// The bin.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class TrashView : public InteractableView {
public:
    bool AnswersPress() const override { return false; }
};
