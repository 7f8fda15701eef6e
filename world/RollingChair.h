// A chair on wheels. Whoever sits down at a desk beside it draws it up, and pushes it back when getting up.
//     <Object name="OfficeChair"><ModelRenderer model="house/office_chair"/><RollingChair/></Object>
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class RollingChair : public platform::Component {
public:
    // None if all are too far away, or drawn up elsewhere.
    static RollingChair* FindBeside(platform::vec3 seat);
    void DrawUp(platform::vec3 seat, float facing, float amount);  // 0: as it stood, 1: at the seat
    void Start() override;

private:
    platform::vec3 home_{0};
    float facing_ = 0;  // degrees
    bool isDrawnUp_ = false;
};
