// How a console's popularity goes on, one day each frame.
#pragma once
#include "data/Link.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Gaming_platform;
}

class testString : public platform::Component {
public:
    // ---- Set by its template.
    int plaformid = 0;
    float date = 0;

    void Start() override;
    void Update() override;

private:
    DAO::Link<const DAO::Gaming_platform> platf;
};
