// Ends the cut. The strip lies above it, though its last clip seldom reaches that far.
#pragma once
#include "platform/ui/widgets/Button.h"

class UIVideoEditor;

class FinishButton : public platform::Button {
public:
    platform::Ref<UIVideoEditor> editor;
    bool OnMove(platform::Direction direction) override;
};
