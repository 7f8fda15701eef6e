// The board on which the networks' commissions hang, a paper for each.
#pragma once
#include <vector>

#include "world/objects/TActionObject.h"

class TWhiteBoard : public TActionObject {
public:
    void Start() override;
    void OnEnable() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    void UpdateNetworkStories();

    Node alert_new_story, papersParent;
    std::vector<Node> papersFromBoard;
    int lastPendingStoriesNum = 0;
};
