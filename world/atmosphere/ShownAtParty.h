// What hangs in a house only during a party, such as garlands: all that lies below this object. It unrolls
// from this object's height.
//     <Object position="2 2.5 0"><ShownAtParty/><Object><ModelRenderer
//     model="house/party_lights"/></Object></Object>
#pragma once
#include "platform/scene/Component.h"

class ShownAtParty : public platform::Component {
public:
    void Start() override;
    void Update() override;

private:
    void Unroll(float share);

    float shown_ = 0;  // 0 to 1
};
