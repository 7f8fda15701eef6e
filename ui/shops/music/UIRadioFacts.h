// What is told of a radio station, wherever it is shown. Its template may leave parts out.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Image;
class Label;
class Stars;
}  // namespace platform
namespace DAO {
struct Radio_station_data;
}

class UIRadioFacts : public platform::Component {
public:
    void Show(const DAO::Radio_station_data& radio);

    platform::Ref<platform::Image> radioCaratula;
    platform::Ref<platform::Label> radioName, radioDescription, newSongs;
    platform::Ref<platform::Stars> stars;
    Node genres;         // three tags
    Node textRandomObj;  // instead of stars: it plays good and bad songs
};
