// The social wall: the newest posts of one kind, or the highlights.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
class PageDots;
class VirtualList;
}  // namespace platform
namespace DAO {
struct Social_network;
}

class PhoneWall : public platform::Component {
public:
    static constexpr int ownPosts = 1;  // a tab

    void Awake() override;
    void loadTab(int index);
    void StepTab(int by);
    void LoadHighlights();
    bool ShowsHighlights() const { return showsHighlights_; }

    int tab = 0;
    bool upgradeLikeDislikesAsync = false;  // the next post that has likes counts them up

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> wallContainer;
    platform::Ref<platform::Label> filterText, emptyText;
    platform::Ref<platform::PageDots> dots;
    platform::Ref<platform::Button> leftTab, rightTab, otherFace, writeButton;

private:
    void List(const std::vector<DAO::Social_network*>& posts);

    std::vector<std::int64_t> posts_;
    bool showsHighlights_ = false;
};
