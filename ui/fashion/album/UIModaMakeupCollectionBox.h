// One make-up.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Moda_makeup_data;
}  // namespace DAO
class UIModaMakeupCollection;

class UIModaMakeupCollectionBox : public platform::Component {
public:
    void Init(UIModaMakeupCollection& parent, const DAO::Moda_makeup_data& makeup, bool available);
    void DefaultScreen();
    void FillSetBox();
};
