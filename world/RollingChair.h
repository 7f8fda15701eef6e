// A chair on wheels. Whoever sits down at the desk beside it draws it up, rolls with it, and pushes it back.
//     <Object name="OfficeChair"><ModelRenderer model="house/office_chair"/><RollingChair/></Object>
#pragma once
#include "platform/core/Glide.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class ReachingHand;

class RollingChair : public platform::Component {
public:
    static RollingChair* FindBeside(platform::vec3 desk);  // the one that belongs there, or none
    static bool WillBeAt(platform::vec3 place);            // one goes back there, once it is free
    bool IsFree() const { return !isTaken_; }
    void Come(platform::vec3 seat, float facing);  // from behind whoever stands before that place
    void TakeBy(ReachingHand* hand);
    void Carry(platform::vec3 seat, float facing);  // with somebody on it
    void GoBack();
    void OnEnable() override;
    void OnDisable() override;
    void Start() override;
    void Update() override;

private:
    void Guide();

    platform::Ref<ReachingHand> hand_;  // lies on its back while it rolls
    platform::vec3 home_{0}, seat_{0};
    float homeFacing_ = 0, facing_ = 0;  // degrees
    bool isTaken_ = false, carries_ = false;
    float way_ = 0;  // 0: as it stood, 1: at the seat
    platform::Glide glide_;
};
