// A part of a computer, and the plain kinds of parts: what they are matters to TComputer::UpdateIsComplete.
#pragma once
#include "platform/core/Math.h"
#include "world/objects/TObject.h"

class TComputer;

class TComputerPart : public TObject {
public:
    int GetGroup() const override;
    int GetUniqueID() const override;
    void SetOriginalParent();  // this is its place

    platform::Ref<TComputer> computer;
    int type = 0;  // a TechnologyDAO::PCParts
    Node originalParent;
    platform::vec3 originalPosition{0}, originalScale{1};
    platform::quat originalRotation{1, 0, 0, 0};
};

class TCase : public TComputerPart {};
class TKeyboard : public TComputerPart {};
class TMouse : public TComputerPart {};
class TWebcam : public TComputerPart {};
class TMicro : public TComputerPart {};
