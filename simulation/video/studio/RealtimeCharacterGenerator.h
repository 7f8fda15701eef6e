// Films people live for a screen: the tutor, a rival, somebody who tries clothes on.
//     id = generator.GetRT(rival, [image](auto texture, int) { image->texture = texture; });  ... Release(id)
// The picture shows them from head to foot; `bust` is the part that a small image shows.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class RenderTexture;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Cloth_owned;
}  // namespace DAO
class RealtimeCharacterInstance;
class VidstarController;

class RealtimeCharacterGenerator : public platform::Component {
public:
    ENUM_IN_CLASS(eAnimTrigger, int, Hint, Gameover)
    // May be called again with another texture.
    using OnComplete = std::function<void(std::shared_ptr<platform::RenderTexture>, int id)>;

    static platform::Ref<RealtimeCharacterGenerator> Instance();
    int GetRT(platform::Ref<VidstarController> vidstar, OnComplete callback);
    void Release(int id);
    void SetTrigger(eAnimTrigger trigger, int id);
    void SetCloth(int id, const DAO::Cloth_item* cloth, const DAO::Cloth_owned* owned);
    void Redress(int id);            // its Vidstar's look was changed
    void Film(int id, bool goesOn);  // a film costs as much as a room; at rest its last picture stays

    static constexpr platform::Rect bust{.333f, .14f, .334f, .334f};

    std::string instanceTemplate = "studio/live";  // with a RealtimeCharacterInstance
    void Awake() override;
    void Start() override;  // releases everybody

private:
    platform::Routine cGetRT(platform::Ref<VidstarController> vidstar, int number, OnComplete callback);
    RealtimeCharacterInstance* Find(int number) const;

    static platform::Ref<RealtimeCharacterGenerator> _instance;
    std::vector<platform::Ref<RealtimeCharacterInstance>> instances;
    platform::vec3 startingPos{0};
    int id = 0;
};
