/*
 * Keeps the avatar that clothes are tried on, and tells the editor which garment it wears. Start
 * loads the tables, then cLoad makes the avatar, builds the figure and informs the editor a frame
 * later. Whoever changes the avatar afterwards has to call Rebuild to make it visible. Update
 * turns the figure with the mouse.
 */
#include "tools/clothes/CharacterCustomizerTest.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "data/tables/Cloth_item.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/input/VirtualInput.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "platform/space/Space.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "tools/clothes/ClothCatalogue.h"
#include "tools/clothes/UIClothPropertiesEditor.h"

using namespace platform;
using Input::MouseButton;

COMPONENT(CharacterCustomizerTest, customizer, editor)

void CharacterCustomizerTest::Start() {
    ClothCatalogue::Load();
    StartRoutine(cLoad());
}

Routine CharacterCustomizerTest::cLoad() {
    avatar = std::make_shared<AvatarData>();
    Rebuild();
    co_await NextFrame();
    notifyEditor();
}

void CharacterCustomizerTest::Rebuild() {
    customizer->Customize(avatar);
}

void CharacterCustomizerTest::notifyEditor() {
    if (editor) notifyEditor(editor->GetSelection());
}
void CharacterCustomizerTest::notifyEditor(ClothType type) {
    const AvatarData::Piece* const piece = avatar->GetPiece(type);
    // Null tells the editor that nothing of this type is worn.
    if (editor) editor->ClothItemChanged(piece ? GetClothByPiece(*piece, int(avatar->sex)) : nullptr);
}

// The id decides if it leads to a row. Otherwise the first row of the type with the same model,
// variation and sex is taken, and null is returned if there is none.
DAO::Link<DAO::Cloth_item> CharacterCustomizerTest::GetClothByPiece(const AvatarData::Piece& piece, int sex) {
    const DAO::Cloth_item* worn = ClothDAO::GetCloth(piece.Id_cloth);
    for (const DAO::Cloth_item* cloth : ClothDAO::GetCloth(ClothType(piece.Enum_type)))
        if (!worn && cloth->Model == piece.Type && cloth->Variation == piece.Variation && cloth->Sex == sex)
            worn = cloth;
    // The lookup gives const rows, but the tools edit them in place.
    return const_cast<DAO::Cloth_item*>(worn);
}

void CharacterCustomizerTest::Update() {
    constexpr float degrees = 90;
    static const VirtualAxis across("Mouse X");
    const bool isHeld = Input::IsHeld(MouseButton::Left) || Input::IsHeld(MouseButton::Right);
    // Only letting go of both buttons ends the turning, so the pointer may leave the figure
    // meanwhile.
    if (!isHeld) isHoldingIn = false;
    const Camera* const eye = Camera::Main();
    if (isHeld && !isHoldingIn && eye && !Pointer::WasInterfacePressed()) {
        const auto hit = Space::Cast(eye->ScreenToRay(Input::PointerPosition()));
        isHoldingIn = hit && hit->collider && hit->collider->GetObject().name == "Player";
    }
    // An axis value of 0.1 turns it by 9 degrees.
    if (isHoldingIn)
        GetObject().SetLocalTurn(TurnFromDegrees({0, across.Value() * degrees, 0}) *
                                 GetObject().GetLocalTurn());
}
