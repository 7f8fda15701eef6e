// One offer of the video network.
#pragma once
#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Story;
}
class UIEncargos;

class UIEncargosBox : public platform::Component {
public:
    ENUM_IN_CLASS(StoryBoxType, int, Event, Encargo)

    void Init(UIEncargos& parent, StoryBoxType boxtype, DAO::Story& storyDB);
    void OnSelect();

    StoryBoxType boxtype = StoryBoxType::Event;
    DAO::Link<DAO::Story> storyDB;
};
