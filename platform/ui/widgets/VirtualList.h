// A list of any length: only the rows that can be seen exist, and are used again for others.
//     <VirtualList name="comments" row="ui/comment_row" rowHeight="60" gap="8"/>
//     list->Show(comments.size(), [&](int index, SceneObject& row) { row.NeedComponent<ListRow>().title =
//     ...; });
#pragma once
#include "platform/ui/widgets/ScrollView.h"

namespace platform {

class VirtualList : public ScrollView {
public:
    std::string row;  // the template of a row
    Property<float> rowHeight{this, 60};
    bool fitsRows = false;  // each is as high as what is in it; rowHeight stands for those not seen yet
    Property<int> rowColumns{this, 1};

    using Fill = std::function<void(int index, SceneObject& row)>;
    void Show(int count, Fill fill);
    void Refresh();                        // fills the rows that are shown again
    SceneObject* GetRow(int index) const;  // none if it isn't shown
    void ScrollToRow(int index, float seconds = 0);

    void Update() override;

protected:
    void ArrangeChildren(const Rect& box) override;

private:
    struct Row {
        Ref<SceneObject> object;
        int index;
    };
    void FitRows(float width);
    float TopOf(int line) const;
    int LineAt(float place) const;
    float Step() const { return rowHeight + gap; }
    int count_ = 0;
    Fill fill_;
    std::vector<Row> rows_;
    std::vector<float> tops_;  // of lists that fit their rows; the last one is where a further row would be
};

}  // namespace platform
