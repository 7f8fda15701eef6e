// How one model did. After a while it leads back to the dressing room.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

class UIModaMiniGameModelResultItem;
enum class EQTEResult : int;

class UIModaMiniGameModelResult : public platform::Component {
public:
    void Init(std::vector<EQTEResult> results) { qteResults = std::move(results); }  // before it is shown
    void OnEnable() override;

    using Line = platform::Ref<UIModaMiniGameModelResultItem>;
    std::vector<Line> posesBox,
        clothesBox;  // by their kind: hat, hair, jacket, dress, shirt, trousers, shoes

private:
    platform::Routine ShowResults();
    std::vector<EQTEResult> qteResults;
};
