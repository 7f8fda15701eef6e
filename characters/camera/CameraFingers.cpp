#include "characters/camera/CameraFingers.h"

#include "characters/camera/CameraMove.h"
#include "platform/input/Input.h"
#include "platform/render/Screen.h"

using namespace platform;
using Touch = Input::Touch;

namespace {

constexpr float tapMoves = 20,  // pixels; after a longer drag, the next tap is ignored
    twistBegins = 10;           // degrees; two fingers that turn less tilt the view
constexpr float twistSpeed = .05f, tiltSpeed = .005f;

std::vector<Touch> FingersDown() {
    std::vector<Touch> down = Input::Touches();
    std::erase_if(down, [](const Touch& touch) { return touch.phase == Touch::Phase::Ended; });
    for (Touch& touch : down)
        for (vec2* at : {&touch.position, &touch.movement})
            *at = vec2(at->x, -at->y) / (Screen::IsOpen() ? Screen::Scale() : 1);
    return down;
}
float Between(float fromAngle, float toAngle) {  // the shorter way, from -180 to 180 degrees
    const float turn = CameraMove::NormalizeAngle(toAngle - fromAngle);
    return turn > 180 ? turn - 360 : turn;
}
bool IsNew(const Touch& touch) {
    return touch.phase == Touch::Phase::Began;
}

}  // namespace

CameraFingers::Wish CameraFingers::Read() {
    const std::vector<Touch> down = FingersDown();
    Wish wish;
    if (down.empty()) secondTouchBegan = false;
    if (down.size() == 1) {
        if (IsNew(down[0])) totaldistancemove = 0;
        if (secondTouchBegan || down[0].movement == vec2(0)) return wish;
        wish.isDragging = true;
        wish.drag = down[0].movement;
        totaldistancemove += glm::length(wish.drag);
    }
    if (down.size() != 2) return wish;

    secondTouchBegan = true;
    const Touch &one = down[0], &two = down[1];
    if (IsNew(one) || IsNew(two)) {
        isTwist_ = false;
        firstAngle_ = CameraMove::Angle(one.position, two.position);
        return wish;
    }
    if (one.movement == vec2(0) && two.movement == vec2(0)) return wish;
    wish.isTurning = wish.isPinching = true;
    wish.turn = ReadTurn(one.position, two.position, one.movement, two.movement);
    wish.pinch = glm::distance(one.position, two.position) -
                 glm::distance(one.position - one.movement, two.position - two.movement);
    return wish;
}

vec2 CameraFingers::ReadTurn(vec2 first, vec2 second, vec2 firstMoved, vec2 secondMoved) {
    const float now = CameraMove::Angle(first, second),
                before = CameraMove::Angle(first - firstMoved, second - secondMoved);
    isTwist_ = isTwist_ || std::abs(Between(firstAngle_, now)) >= twistBegins;
    if (!isTwist_) return {0, -firstMoved.y * tiltSpeed};
    return {-Between(before, now) * twistSpeed, 0};
}

bool CameraFingers::IsTap() const {
    const std::vector<Touch> down = FingersDown();
    return down.size() == 1 && IsNew(down[0]) && totaldistancemove < tapMoves;
}
