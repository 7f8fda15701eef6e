// The front door: to study, work, exams, food, the next house, and the channel's big evenings.
#pragma once
#include "world/objects/TActionObject.h"

class TDoor : public TActionObject {
public:
    void Start() override;
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    bool IAmInTheRightHouse() const;  // false in a house that the player has left
    void ShowJobs();

    Node trEndPosition;  // beyond it: who leaves walks there, who arrives begins there
    Node trStartOuter;   // on its inner side: who arrives walks there
};
