// Works out the score of a cut, and marks on the clips in the editor how well they join.
#include <algorithm>

#include "data/tables/Video_editor_effects.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/video/editor/ClipMaker.h"

void VideoMaker::setEditionScore(const std::vector<platform::Ref<ClipMaker>>& shown, const Effects& effects) {
    std::vector<std::shared_ptr<ClipData>> edit;
    Cut cut;
    for (const auto& clip : shown) {
        edit.push_back(clip->data);
        cut.clips.push_back(int(std::ranges::find(clips, clip->data) - clips.begin()));
    }
    for (const DAO::Video_editor_effects* effect : effects) cut.effects.push_back(int(effect->Id));
    SetCut(cut);
    calculateEditionScore(edit, effects);
    if (shown.empty()) return;
    shown.front()->applyStartingLabels();
    for (std::size_t i = 0; i + 1 < shown.size(); ++i) shown[i]->applyCombinationLabels(*shown[i + 1]);
    shown.back()->applyEndingLabels();
}
