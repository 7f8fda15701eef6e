// Takes portraits of Vidstars, and photos of the player in an outfit. One after the other.
//     Game::instance->vidstarGen->GetPhoto(friend, [face](auto picture) { face->picture = picture; });
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Picture;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Moda_set;
struct Vidstar;
}  // namespace DAO
class VidstarController;

class GenerateVidstars : public platform::Component {
public:
    using OnComplete =
        std::function<void(std::shared_ptr<platform::Picture>)>;  // none if there is no picture

    void GetPhoto(VidstarController* vidstar, OnComplete callback);  // at once if it was taken before
    void GetPhoto(DAO::Moda_set* modaSet, OnComplete callback);
    void UpdatePhoto(VidstarController* vidstar, OnComplete callback = {});  // after a new look
    static void Init();
    static std::string getVidstarUniqueId(const DAO::Vidstar& row);

    platform::Ref<platform::SceneObject> player;  // who is copied and dressed
    platform::Ref<platform::SceneObject> extraLight;
    platform::Ref<platform::Camera> camPortrait, camModaSetFull, camModaSetTop, camModaSetBottom;

    void Start() override;
    void Update() override;
};
