// A tile for one kind of video: how many can be made of it, and how many are.
#pragma once
#include "platform/scene/Component.h"

class UICreativityVideoType : public platform::Component {
public:
    void setNumPosibleVideos(int count);
    void setNumCompletedVideos(int count);
    void setActive();
    void setSelected();
    void setDisabled();
    void SetAvailable(bool available);

    int num_possibles = 0, num_done = 0;
};
