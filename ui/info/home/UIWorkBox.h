// One job.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Jobs_data;
}  // namespace DAO

class UIWorkBox : public platform::Component {
public:
    const DAO::Jobs_data* work = nullptr;
    void Init(const DAO::Jobs_data& job);
    void ButtonAcceptJob();
};
