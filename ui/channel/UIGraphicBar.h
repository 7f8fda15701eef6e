// One video in the statistics. A click opens its details.
#pragma once
#include "data/Link.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Video;
}

class UIGraphicBar : public platform::Component {
public:
    void FillBar(float value, float max, DAO::Video& video, int data_type);
    void OnVideoDetailsClick();

    DAO::Link<DAO::Video> video;
};
