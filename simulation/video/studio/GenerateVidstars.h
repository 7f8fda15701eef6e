// Takes portraits of Vidstars, and photos of the player in an outfit. One after the other.
//     Game::instance->vidstarGen->GetPhoto(friend, [face](auto picture) { face->picture = picture; });
// Whoever changes somebody's clothes or hair calls UpdatePhoto: screens that show the face hear of it.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <tuple>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "simulation/video/studio/PhotoQueue.h"

namespace platform {
class Camera;
class Picture;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_set;
struct Vidstar;
}  // namespace DAO
class AvatarData;
class VidstarController;

class GenerateVidstars : public PhotoQueue {
public:
    using OnComplete =
        std::function<void(std::shared_ptr<platform::Picture>)>;  // none if there is no picture
    struct Data {
        ENUM_IN_CLASS(PhotoType, int, Portrait, ModaSet, Pose)
        PhotoType photoType = PhotoType::Portrait;
        OnComplete callback;
        platform::Ref<VidstarController> vidstar;
        const DAO::Moda_set* modaSet = nullptr;
        std::shared_ptr<AvatarData> eveningLook;  // instead of the usual one
        int pose = 0;
    };

    void GetPhoto(VidstarController* vidstar, OnComplete callback);  // at once if it was taken before
    void GetPhoto(const DAO::Moda_set* modaSet, OnComplete callback);
    // Down to the hips, excited in one of a few ways: for the picture of a video. Without an outfit: as
    // usual.
    void GetPose(VidstarController& vidstar, std::size_t anyNumber, const DAO::Moda_set* outfit,
                 OnComplete callback);
    void UpdatePhoto(VidstarController* vidstar, OnComplete callback = {});  // after a new look
    static void Init();
    static std::string getVidstarUniqueId(const DAO::Vidstar& row);

    std::string player = "studio/model";  // the template of who is dressed
    platform::Ref<platform::SceneObject> extraLight;
    platform::Ref<platform::Camera> camPortrait, camModaSetFull, camModaSetTop, camModaSetBottom;
    static constexpr platform::ivec2 portraitSize{256, 256}, modaSetSize{512, 512};
    static platform::Ref<VidstarController> base_vidstarModa;  // who wears the sets

    void Start() override;

private:
    using Posed = std::tuple<std::int64_t, int, std::int64_t>;  // the Vidstar, the pose and the outfit
    std::map<Posed, std::shared_ptr<platform::Picture>> poses_;
    void Ask(Data request);
    platform::Routine cGetPhoto(Data request);
};
