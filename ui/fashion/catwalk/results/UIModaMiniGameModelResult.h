// How one model did, line by line. After a while it leads back to the dressing room.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

enum class EQTEResult : int;

class UIModaMiniGameModelResult : public platform::Component {
public:
    void Init(std::vector<EQTEResult> results) { qteResults = std::move(results); }  // before it is shown
    void OnEnable() override;

    Node lines;
    std::string lineTemplate;

private:
    platform::Routine ShowResults();
    void AddLine(const std::string& sign, const std::string& name, bool isGood, std::int64_t points);

    std::vector<EQTEResult> qteResults;
};
