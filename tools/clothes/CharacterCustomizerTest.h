// A character to try clothes on. One turns it with the mouse.
#pragma once
#include <memory>

#include "characters/avatar/AvatarData.h"
#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}
class PlayerCustomizer;
class UIClothPropertiesEditor;
enum class ClothType : int;

class CharacterCustomizerTest : public platform::Component {
public:
    void notifyEditor();  // of what is worn where it works now
    void notifyEditor(ClothType type);
    static DAO::Link<DAO::Cloth_item> GetClothByPiece(const AvatarData::Piece& piece, int sex);
    void Rebuild();
    platform::Routine cLoad();

    std::shared_ptr<AvatarData> avatar;

    // ---- Set by its template.
    platform::Ref<PlayerCustomizer> customizer;
    platform::Ref<UIClothPropertiesEditor> editor;

    void Start() override;
    void Update() override;

private:
    bool isHoldingIn = false;  // it is being turned
};
