/*
 * Shows an AvatarData as skinned models under the object of smc, one for each place, and gives the
 * body and face their animator controllers. Build does the work: it puts together a PieceLook for
 * a place, compares it with the one in worn_, and only if they differ lets Wear set the model and
 * Tint colour it. Make-up, shapes and controllers follow once the pieces are in place. Awake has
 * to run first, since it finds smc and the bones. A costume goes round Build: its single model is
 * worn in the place of the head.
 */
#include "characters/avatar/PlayerCustomizer.h"

#include <algorithm>

#include "characters/animation/CharacterAnimationEventsHandler.h"
#include "characters/avatar/AvatarData.h"
#include "characters/avatar/BipedBones.h"
#include "characters/avatar/CustomizerDAO.h"
#include "characters/avatar/SkinnedMeshCombiner.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_makeup_data.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/core/Text.h"
#include "platform/render/Material.h"
#include "platform/render/Mesh.h"
#include "platform/render/Picture.h"
#include "platform/render/SkinnedModel.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"

using namespace platform;
using enum ClothType;

COMPONENT(PlayerCustomizer, costume, animator_controller_to_use, animator_face_to_use)

namespace {

// Which pieces of a look aren't shown. For example, a dress hides what is worn on torso and legs.
struct Covers {
    bool face = false, dress = false, hat = false, jacket = false;

    Covers(const AvatarData& look, bool isHatOff) {
        // A garment counts only if it has a model, so a dress row without one doesn't hide top and
        // trousers.
        const auto shows = [&](ClothType type) {
            const AvatarData::Piece* piece = look.GetPiece(type);
            const ClothDAO::Cloth cloth = piece ? ClothDAO::GetCloth(piece->Id_cloth) : nullptr;
            return cloth && !cloth->Path_prefab.empty() ? cloth : nullptr;
        };
        dress = shows(ClothType::dress);
        jacket = shows(ClothType::jacket);
        // With the hat off, both hat and face stay false, so hair, beard, piercing and glasses
        // that it covered appear again.
        const ClothDAO::Cloth worn = isHatOff ? nullptr : shows(ClothType::hat);
        hat = worn;
        // Only hats with a dress code from Trooper_1 to Trooper_3 cover the face.
        face = worn && worn->Dresscode >= int(ClothDAO::Dresscode::Trooper_1) &&
               worn->Dresscode <= int(ClothDAO::Dresscode::Trooper_3);
    }
    // For dress, hat and jacket the answer is turned round: they are hidden unless they show. That
    // is how a hat that is off for a while gets no model, though the look still has it.
    bool Hides(ClothType type) const {
        switch (type) {
            case hair:
            case beard:
            case piercing:
            case glasses:
                return face;
            case torso:
            case legs:
                return dress;
            case ClothType::dress:
                return !dress;
            case ClothType::hat:
                return !hat;
            case ClothType::jacket:
                return !jacket;
            default:
                return false;
        }
    }
};

// Unless a dress covers them, these pieces are always shown: if one has no model, `FirstModel` is used.
bool IsAlwaysSeen(ClothType type) {
    return type == torso || type == shoes || type == legs || type == head;
}

// Gives an empty path if there is no garment for that sex, and Wear then hides the piece.
std::string FirstModel(ClothType type, AvatarData::ESex sex) {
    for (const DAO::Cloth_item* cloth : ClothDAO::GetCloth(type))
        if (cloth->Sex == std::int64_t(sex)) return cloth->Path_prefab;
    return {};
}

// `tint` is 1.25 times the colour to set, so scale it back. If that colour is white, the
// material keeps its own.
void SetTint(Material& material, std::string_view property, Colour tint) {
    if (tint.r >= 1.25f && tint.g >= 1.25f && tint.b >= 1.25f) return;
    // A tint of 1.25, .625, 0 sets the colour 1, .5, 0.
    material.SetColour(property, {tint.r * .8f, tint.g * .8f, tint.b * .8f, 1});
}

const Colour lipsOnDarkSkin = Colour::FromHex("CC7468");

bool IsDark(Colour skin) {
    return .3f * skin.r + .6f * skin.g + .1f * skin.b < .52f;
}

}  // namespace

void PlayerCustomizer::Awake() {
    if (!smc) smc = GetObject().FindComponent<SkinnedMeshCombiner>();
    bipedBones = GetObject().FindComponent<BipedBones>();
    if (!bipedBones) return;
    // Must come before eyeBone is used on the next line.
    bipedBones->FindBones();
    currentAnimatorFaceExpression = bipedBones->eyeBone->GetComponent<Animator>();
    if (costume.empty()) return;
    // worn_ isn't told of the costume, so a later Customize sets the head anew in this same piece.
    Wear(head, costume);
    Animate(false);
}

Ref<Animator> PlayerCustomizer::CurrentAnimatorRoot() const {
    return smc ? smc->GetObject().GetComponent<Animator>() : nullptr;
}
// Wear switches a piece off instead of removing it, so having an entry isn't enough: the object
// must be active too.
SkinnedModel* PlayerCustomizer::GetPiece(ClothType type) const {
    const auto found = pieces_.find(type);
    return found != pieces_.end() && found->second && found->second->GetObject().IsActiveSelf()
               ? found->second.Get()
               : nullptr;
}

// The look is shared with the caller, not copied. If the caller alters it later, the next Build
// picks that up, even one that TakeOffHat starts.
void PlayerCustomizer::Customize(std::shared_ptr<AvatarData> data, Callback_OnFinishedCustomize callback,
                                 bool) {
    currentAvatar = std::move(data);
    Build(false);
    if (callback) callback();
}
// Never waits: the pieces are built and the callback is called in a single step, and co_return
// only makes the function a routine.
Routine PlayerCustomizer::cCustomize(std::shared_ptr<AvatarData> data, Callback_OnFinishedCustomize callback,
                                     bool, bool ignoreEventsListener) {
    currentAvatar = std::move(data);
    Build(ignoreEventsListener);
    if (callback) callback();
    co_return;
}

void PlayerCustomizer::Build(bool ignoreEventsListener) {
    AvatarData& look = *currentAvatar;
    const Covers covers(look, isHatOff_);
    for (const ClothType type : CustomizerDAO::ClothDataValuesHelper()) {
        if (type == skin) continue;  // each piece has its own bare skin
        PieceLook shown;
        if (!covers.Hides(type)) {
            shown.model = look.GetGenericPartAndTexture(shown.texture, type);
            if (shown.model.empty() && IsAlwaysSeen(type)) shown.model = FirstModel(type, look.sex);
        }
        shown.main = look.GetCurrentColor1(type), shown.trim = look.GetCurrentColor2(type);
        // Skin and hair are part of the look of each piece, so a new skin tone tints them all
        // again, including clothes that leave some skin bare.
        shown.skin = look.GetCurrentColor1(skin), shown.hair = look.GetCurrentColor1(hair);
        if (const auto before = worn_.find(type); before != worn_.end() && before->second == shown) continue;
        Wear(type, shown.model);
        // Needs the model from Wear, because it starts from the materials of that model.
        Tint(type, shown);
        worn_[type] = std::move(shown);
    }
    PaintFace(covers.face);
    // Done on each build, even for pieces that were skipped above, because a shape depends on the
    // other pieces: taking off a jacket changes the top under it.
    SetShapes();
    Animate(ignoreEventsListener);
}

void PlayerCustomizer::TakeOffHat(bool off) {
    // Builds again only if the flag really changes. Without a look the flag is just kept, and the
    // next Customize goes by it.
    if (std::exchange(isHatOff_, off) != off && currentAvatar) Build(true);
}

// The list is emptied first so that repeated builds don't add the same animator twice. The events
// handler is added once at most, and ignoreEventsListener doesn't remove one that is already
// there.
void PlayerCustomizer::Animate(bool ignoreEventsListener) {
    animatorsBasic.clear();
    if (const Ref<Animator> body = CurrentAnimatorRoot()) {
        animatorsBasic.push_back(body);
        SceneObject& object = body->GetObject();
        if (!ignoreEventsListener && !object.GetComponent<CharacterAnimationEventsHandler>())
            object.AddComponent<CharacterAnimationEventsHandler>();
    }
    SetControllers();
}

// A piece is made when its place first gets a model, and is then kept and reused. An empty path
// only switches it off, so putting the same model on again doesn't load it.
void PlayerCustomizer::Wear(ClothType type, const std::string& model) {
    Ref<SkinnedModel>& piece = pieces_[type];
    if (model.empty()) {
        if (piece) piece->GetObject().SetActive(false);
        return;
    }
    if (!piece) {
        SceneObject& object = smc->GetObject().AddChild(std::string(NameOf(type)));
        object.layer = smc->GetObject().layer;
        piece = object.AddComponent<SkinnedModel>();
    }
    piece->GetObject().SetActive(true);
    if (!piece->model || piece->model->path != model) piece->SetModel(Model::Load(model));
}

// The start of a material's name, in lower case, decides its colour: "nocol" keeps its own, "skin"
// takes the skin, "hair" and "brow" the hair, and others the main colour of the piece. "lips" must
// match in full and changes only on dark skin.
void PlayerCustomizer::Tint(ClothType type, const PieceLook& shown) {
    SkinnedModel* piece = GetPiece(type);
    if (!piece) return;
    // Each material starts from the model's own one. SetTint does nothing for white and light skin
    // leaves the lips alone, so a former colour would otherwise remain.
    for (int i = 0; i < piece->CountMaterials(); ++i) {
        // Undo earlier tints.
        piece->SetMaterial(i, piece->model->materials[std::size_t(i)]);
        const std::string name = Lower(piece->GetSharedMaterial(i).name);
        if (name.starts_with("nocol")) continue;
        const bool isSkin = name.starts_with("skin"),
                   isHair = name.starts_with("hair") || name.starts_with("brow");
        Material& material = piece->GetMaterial(i);
        if (name == "lips") {
            if (IsDark(shown.skin)) material.SetColour("_Color", lipsOnDarkSkin);
            continue;
        }
        // On the hair and beard pieces, hair goes on to the lines below and takes the main colour
        // of the piece itself.
        if (isHair && type != hair && type != beard) {  // such as eyebrows
            SetTint(material, material.tint == 3 ? "_Color3" : "_Color", shown.hair);
            continue;
        }
        SetTint(material, "_Color", isSkin ? shown.skin : shown.main);
        SetTint(material, "_Color2", shown.trim);
        if (!isSkin && !shown.texture.empty()) material.SetTexture("_MainTex", Texture::Load(shown.texture));
    }
}

// All people with the same make-up share one texture. Its colours are multiplied by its alpha.
static std::shared_ptr<Texture> LoadMakeup(const std::string& name) {
    // Holds weak pointers, so a texture is freed once no face uses it, and is loaded again when
    // next asked for.
    static std::map<std::string, std::weak_ptr<Texture>> shared;
    std::weak_ptr<Texture>& known = shared[name];
    if (auto texture = known.lock()) return texture;
    Picture picture = *Picture::Load("people/makeup/" + name);
    std::vector<std::uint8_t>& pixels = picture.Pixels();
    // Pixels have four bytes with alpha last, and i | 3 finds the alpha of the same pixel: for
    // byte 5 it is byte 7. A colour of 200 with alpha 128 becomes 100.
    for (std::size_t i = 0; i < pixels.size(); ++i)
        if (i % 4 != 3) pixels[i] = std::uint8_t(pixels[i] * pixels[i | 3] / 255);
    const auto texture = std::make_shared<Texture>(picture);
    known = texture;
    return texture;
}

// A covered face counts as make-up 0. When the cover goes, the wanted id differs from painted_
// again, and the make-up returns.
void PlayerCustomizer::PaintFace(bool isHidden) {
    const std::int64_t wanted = isHidden ? 0 : currentAvatar->makeup;
    if (std::exchange(painted_, wanted) == wanted) return;
    const auto makeup = ModaLibraryDAO::GetModaMakeupForId(wanted);
    // An id without a row hides the layer but keeps the object for the next make-up.
    if (makeup_) makeup_->GetObject().SetActive(bool(makeup));
    if (!makeup) return;
    if (!makeup_) {
        SceneObject& object = smc->GetObject().AddChild("makeup");
        object.layer = smc->GetObject().layer;
        makeup_ = object.AddComponent<SkinnedModel>();
        makeup_->castsShadow = false;
    }
    makeup_->SetModel(Model::Load(currentAvatar->sex == AvatarData::ESex::Male ? "people/man/makeup/face"
                                                                               : "people/woman/makeup/face"));
    // Comes after SetModel, so that the texture goes to the material of the face model just set.
    makeup_->GetMaterial(0).SetTexture("_MainTex", LoadMakeup(makeup->Makeup));
}

// Accepts a null piece, so SetShapes can pass on what GetPiece returns without checking it.
void PlayerCustomizer::SetBlendShapeValue(SkinnedModel* piece, std::string_view key, float value) {
    if (piece) piece->SetMorph(key, value);
}

// Coats have a shape for legs that sit, and mantles one for the seat. Short jackets have neither.
static bool HangsOverSkirts(const SkinnedModel* jacket) {
    return jacket && std::ranges::any_of(jacket->model->mesh->morphs, [](const Mesh::Morph& morph) {
               return morph.name == "sentada" || morph.name == "asiento";
           });
}

// Fits pieces to each other: trousers go into boots, tops lie closer under a jacket, skirts under a coat,
// neckwear lies over a jacket, and a hat presses the hair.
void PlayerCustomizer::SetShapes() {
    const AvatarData::Piece* onFeet = currentAvatar->GetPiece(shoes);
    const ClothDAO::Cloth worn = onFeet ? ClothDAO::GetCloth(onFeet->Id_cloth) : nullptr;
    // Both are 1 or 0, and the shapes below are set either way, so taking off boots or jacket
    // brings them back to 0.
    const float boots = worn && worn->Is_boot == 1, covered = GetPiece(jacket) != nullptr;
    SetBlendShapeValue(GetPiece(hair), "sombrero", GetPiece(hat) != nullptr);
    SetBlendShapeValue(GetPiece(legs), "botas", boots);
    SetBlendShapeValue(GetPiece(torso), "chaqueta", covered);
    SetBlendShapeValue(GetPiece(neck), "chaqueta", covered);
    SetBlendShapeValue(GetPiece(dress), "botas", boots);
    SetBlendShapeValue(GetPiece(dress), "chaqueta", covered);
    for (const ClothType below : {legs, dress})
        SetBlendShapeValue(GetPiece(below), "abrigo", HangsOverSkirts(GetPiece(jacket)));
}

// A controller is loaded only if its path differs from the present one, so a new look leaves the
// running controller in place.
void PlayerCustomizer::SetControllers() {
    const auto set = [](const Ref<Animator>& animator, const std::string& path) {
        if (animator && (!animator->controller || animator->controller->path != path))
            animator->SetController(Controller::Load(path));
    };
    // For the default path this is "Animator/Bip Controller fem", used only if that file exists.
    // There is no look yet when Awake puts on a costume, and then the common controller is used.
    const std::string hers = animator_controller_to_use + " fem";
    const bool hasOwn = currentAvatar && currentAvatar->sex != AvatarData::ESex::Male &&
                        Resources::Exists(hers, {".controller"});
    set(CurrentAnimatorRoot(), hasOwn ? hers : animator_controller_to_use);
    set(currentAnimatorFaceExpression, animator_face_to_use);
}
