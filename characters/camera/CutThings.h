// What stands where a camera begins to see would be cut in two: a plant, a lamp. It is left out as a whole,
// with its shadow, until all is shown again.
#pragma once
#include <functional>
#include <memory>

namespace platform {
class Camera;
class Renderer;
class SceneObject;
struct Veil;
}  // namespace platform

class CutThings {
public:
    // Things up to that many metres, in whichever direction.
    void LeaveOut(const platform::Camera& eye, float largest,
                  const std::function<bool(const platform::SceneObject&)>& isKept);
    // As well: all that the camera sees nearer than that.
    void ClearUntil(float metres, const platform::Camera& eye,
                    const std::function<bool(const platform::SceneObject&)>& isKept);
    void ShowAgain();

private:
    struct Reach {
        float from, to;  // metres before the camera
    };
    static Reach ReachOf(const platform::Renderer& part, const platform::Camera& eye);
    void Hide(platform::Renderer& part, const std::function<bool(const platform::SceneObject&)>& isKept);
    std::shared_ptr<const platform::Veil> overThings_, overWalls_;  // none while all is shown
};
