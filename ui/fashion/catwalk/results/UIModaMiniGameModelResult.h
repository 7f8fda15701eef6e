// How one model did.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

enum class EQTEResult : int;

class UIModaMiniGameModelResult : public platform::Component {
public:
    std::vector<EQTEResult> qteResults;
    void Init(std::vector<EQTEResult> qteResults);
    void DefaultScreen();
    platform::Routine ShowResults();
};
