// Something to choose for a video, and how well that would suit: an instrument for a genre, a tool for a
// cuisine.
#pragma once
#include <optional>
#include <string_view>

#include "platform/ui/widgets/ListRow.h"
#include "world/SceneRefs.h"

class UIAnswerRow : public platform::ListRow {
public:
    // 0 to 5; none until viewers have told. `key` is the text that explains the bars; key_unknown explains
    // the question mark.
    void ShowFit(std::optional<std::int64_t> fit, std::string_view key);
    void HideFit();

    // ---- Set by its template.
    Node calidad;        // five bars
    Node textRandomObj;  // instead, until viewers have told
    Node encargoSign;    // somebody asked for it
};
