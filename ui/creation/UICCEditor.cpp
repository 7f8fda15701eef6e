/*
 * Lets the player dress the avatar and shows the result on the body at once. `_clothToEquip` and
 * `_colorToEquip` hold what was chosen, while the avatar holds what is worn now, including a piece
 * only tried on. Preview writes to the avatar alone, Choose writes to the map first, and
 * EquipSelected puts the chosen pieces back on. The body is rebuilt through
 * CharacterCreation::Apply, whose callback refreshes boxes and swatches. Fill must run for a
 * section before its pieces are tried, because it records what to return to.
 */
#include "ui/creation/UICCEditor.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/CustomizerDAO.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCColorBox.h"
#include "ui/creation/UICCEditorBox.h"

using namespace platform;
using enum ClothType;

COMPONENT(UICCEditor, cc, sections, panelTitle, goPanelSex, goPanelOther, trContent, trContentColor,
          trSexContentColor, goColors, boxMale, boxFemale, buttonRandomAvatar)

namespace {

struct Part {
    ClothType type;
    std::string_view title, reaction;  // `reaction`: animation trigger for a new piece
};
// The order is that of the tabs: an index into this array is also the child index in `sections`
// and the value of currentButton. Entry 0 opens the panel for sex and skin, the others the panel
// of pieces.
constexpr Part parts[] = {
    {skin, "_creation_body", "changed_torso"},
    {hair, "character_editor_hair", "changed_hair"},
    {eyes, "character_editor_eyes", ""},
    {eyebrows, "character_editor_eyebrows", ""},
    {mouth, "character_editor_mouth", ""},
    {beard, "character_editor_beard", ""},
    {jacket, "character_editor_jacket", ""},
    {dress, "character_editor_dress", ""},
    {torso, "character_editor_shirt", "changed_torso"},
    {legs, "character_editor_pant", "changed_legs"},
    {shoes, "character_editor_shoes", "changed_shoes"},
    {hat, "character_editor_hat", ""},
    {glasses, "character_editor_glasses", ""},
    {piercing, "character_editor_piercing", ""},
};
constexpr int partCount = int(std::size(parts));

const Part& PartOf(ClothType type) {
    return *std::ranges::find(parts, type, &Part::type);
}
bool HasHairColors(ClothType type) {
    return type == hair || type == beard;
}

}  // namespace

void UICCEditor::Awake() {
    const auto& tabs = sections->GetObject().GetChildren();
    for (int i = 0; i < partCount; ++i)
        tabs[std::size_t(i)]->FindComponent<Tab>()->text = LocaleManager::getLiteral(parts[i].title);
    buttonRandomAvatar->text = LocaleManager::getLiteral("_creation_surprise");
    Listen(sections->picked, [this](int index) { OnActiveButton(index); });
    Listen(buttonRandomAvatar->clicked, [this] { OnbuttonRandomAvatar(); });
}

void UICCEditor::OnEnter() {
    OnCancel();
    OnButtonSex();
}
void UICCEditor::OnCancel() {
    EmptyColor();
    EquipSelected(true);
}

// ---- Sections.

// Hides the tabs of parts for which there is nothing to choose.
void UICCEditor::ShowSections() {
    const int sex = int(cc->avatar->sex);
    for (int i = 1; i < partCount; ++i) {
        // A list of one leaves no choice, so the tab appears from two pieces on. The loop starts
        // at 1 to leave the first tab alone.
        const bool isOffered = ClothDAO::GetClothNoColor(parts[i].type, 1, sex).size() > 1;
        sections->GetObject().GetChildren()[std::size_t(i)]->SetActive(isOffered);
    }
}
void UICCEditor::OnButtonSex() {
    currentButton = 0;
    sections->chosen = 0;
    FillSex(false);
}
void UICCEditor::ActivateButtonAndMenu(int numButton, ClothType menutype) {
    currentButton = numButton;
    sections->chosen = numButton;
    Fill(menutype, int(cc->avatar->sex));
}
void UICCEditor::OnActiveButton(int but) {
    // Ends a preview in the section being left, before Fill reads the worn pieces and takes them
    // for chosen ones.
    EquipSelected(true);
    if (but <= 0) return OnButtonSex();
    if (but < partCount) ActivateButtonAndMenu(but, parts[but].type);
}
void UICCEditor::OnMenuNavigation(int dir) {
    const auto& tabs = sections->GetObject().GetChildren();
    // Hidden tabs are passed over: from 3 with dir 1 and tab 4 hidden it opens 5. Past either end
    // nothing happens. A dir of 0 would not move the loop on.
    for (int next = currentButton + dir; next >= 0 && next < partCount; next += dir)
        if (tabs[std::size_t(next)]->IsActiveSelf()) return OnActiveButton(next);
}
Control* UICCEditor::GetChosen() const {
    for (const Box& box : {boxMale, boxFemale})
        if (box->IsActive() && box->IsSelected()) return box->button.Get();
    for (const Box& box : instances)
        if (box->IsActive() && box->IsSelected()) return box->button.Get();
    for (const Box& box : instances)
        if (box->IsActive()) return box->button.Get();  // a dress covers the chosen piece
    return nullptr;
}

// ---- Pieces.

void UICCEditor::Fill(ClothType type, int sex) {
    // A box that is disabled drops its callback and its selection in OnDisable, so ShowBox sets
    // them again after showing it.
    for (const Box& box : instances) box->GetObject().SetActive(false);
    shown_ = 0;
    goPanelSex->SetActive(false);
    goPanelOther->SetActive(true);
    panelTitle->text = LocaleManager::getLiteral(PartOf(type).title);

    const AvatarData::Piece& worn = *cc->avatar->GetPiece(type);
    // try_emplace leaves an earlier choice alone, even one that is null because the dress was
    // taken off.
    for (const ClothType place : {type, torso, legs})  // remember shirt and trousers below a tried dress
        _clothToEquip.try_emplace(place, ClothDAO::GetCloth(cc->avatar->GetPiece(place)->Id_cloth));
    // Wear writes this colour after the piece, so another haircut keeps the present dye.
    if (HasHairColors(type) && _clothToEquip[type]) _colorToEquip[type] = worn.Color_1;
    if (type == beard && (!_clothToEquip[beard] || _clothToEquip[beard]->Path_prefab.empty()))
        _colorToEquip[beard] = cc->avatar->GetPiece(hair)->Color_1;

    ClothDAO::Clothes offered = ClothDAO::GetClothNoColor(type, 1, sex);
    std::ranges::sort(offered, {}, [](auto* cloth) { return std::int64_t(cloth->Id); });
    // Basic pieces go first and the Id order stays within both groups: Ids 2, 5, 9 with 9 basic
    // become 9, 2, 5.
    std::ranges::stable_partition(offered, [](auto* cloth) { return ClothDAO::IsBasicCloth(*cloth); });
    for (const DAO::Cloth_item* cloth : offered) {
        ClothDAO::Clothes colors;
        // Hair and beard get one box for a piece because swatches choose their colour; other
        // pieces get a box for each colour, or a single one when no colours are listed.
        if (!HasHairColors(type))
            colors = CustomizerDAO::GetColorsCloth(type, sex, cloth->Model, cloth->Variation);
        if (colors.empty()) colors.push_back(cloth);
        for (const DAO::Cloth_item* color : colors)
            if (color->Is_in_character_creation != 0) ShowBox(type, *color);
    }
    EmptyColor();
    FillHairColors(type);
}

void UICCEditor::ShowBox(ClothType type, const DAO::Cloth_item& cloth) {
    // The pool grows only when it is used up: with 12 boxes and 15 pieces, three are created.
    if (shown_ == instances.size())
        instances.push_back(World::Get()
                                .Instantiate("New_GUI/Creation/PieceBox", trContent.Get())
                                .FindComponent<UICCEditorBox>());
    const Box box = instances[shown_++];
    box->GetObject().SetActive(true);
    const AvatarData::Piece& worn = *cc->avatar->GetPiece(type);
    box->GetObject().name = cloth.Title;
    box->button->tooltip = LocaleManager::getLiteral(cloth.Title);
    box->Fill(&cloth, [this, type, item = &cloth, box] { Choose(type, *item, box); });
    box->ShowPicture(cloth, HasHairColors(type) ? worn.Color_1 : "");
    box->pointerEnter = [this, type, item = &cloth] { Preview(type, *item); };
    box->pointerExit = [this] { EquipSelected(true); };
    // Fill has left out the value 0; 1 is free to choose, and another value shows the box locked.
    box->SetLock(cloth.Is_in_character_creation != 1);
    box->SetSelected(cloth.Id == worn.Id_cloth || (worn.Id_cloth == 0 && ClothDAO::IsBasicCloth(cloth)));
}

void UICCEditor::Choose(ClothType type, const DAO::Cloth_item& cloth, const Box& box) {
    _clothToEquip = With(type, cloth);
    // The argument is false because Apply follows below with a callback, and one rebuild of the
    // body is enough.
    EquipSelected(false);
    cc->Apply([this, type, box] {
        for (const Box& other : instances) other->SetSelected(other == box);
        EmptyColor();
        FillHairColors(type);
        TriggerPlayeranimation(type);
    });
}
void UICCEditor::Preview(ClothType type, const DAO::Cloth_item& cloth) {
    if (cloth.Id == cc->avatar->GetPiece(type)->Id_cloth) return;
    // `_clothToEquip` stays as it was, so EquipSelected can undo the preview.
    Wear(With(type, cloth));
    cc->Apply([this, type] { TriggerPlayeranimation(type); });
}
void UICCEditor::EquipSelected(bool applyCharacter) {
    Wear(_clothToEquip);
    if (applyCharacter) cc->Apply({});
}

// Choosing a shirt or trousers takes off the dress. A dress hides the shirt and the trousers only
// while it is worn.
UICCEditor::Pieces UICCEditor::With(ClothType type, const DAO::Cloth_item& cloth) const {
    Pieces pieces = _clothToEquip;
    // A null entry rather than an erased one: Wear visits only pieces in the map, so without the
    // entry the dress would stay on.
    if (type == torso || type == legs) pieces[dress] = nullptr;
    pieces[type] = &cloth;
    return pieces;
}
void UICCEditor::Wear(const Pieces& pieces) {
    for (const auto& [type, cloth] : pieces) {
        cc->avatar->SetClothToPiece(type, cloth);
        if (_colorToEquip.contains(type)) cc->avatar->GetPiece(type)->Color_1 = _colorToEquip[type];
    }
    const auto worn = pieces.find(dress);
    if (worn == pieces.end() || !worn->second || ClothDAO::IsBasicCloth(*worn->second)) return;
    // This runs after the loop, which has just put on the shirt and trousers. Only the avatar gets
    // the basic pieces; the map keeps the chosen ones. With dress A, shirt B and trousers C
    // chosen, picking trousers D takes A off and brings B back with D.
    for (const ClothType covered : {torso, legs})
        cc->avatar->SetClothToPiece(covered, ClothDAO::GetBasicCloth(covered, int(cc->avatar->sex)));
}

// ---- Colours.

void UICCEditor::EmptyColor() {
    for (const auto& container : {trContentColor, trSexContentColor})
        for (const auto& swatch : container->GetChildren()) {
            swatch->SetActive(false);
            swatch->Destroy();
        }
    goColors->SetActive(false);
}
UICCColorBox& UICCEditor::AddSwatch(SceneObject& parent) {
    return *World::Get().Instantiate("New_GUI/Creation/ColorBox", &parent).FindComponent<UICCColorBox>();
}

void UICCEditor::FillHairColors(ClothType type) {
    const AvatarData::Piece& worn = *cc->avatar->GetPiece(type);
    const ClothDAO::Cloth cloth = ClothDAO::GetCloth(worn.Id_cloth);
    if (!HasHairColors(type) || !cloth || cloth->Num_editable_colors <= 0) return;
    ModaShopDAO::Colors palette = ModaShopDAO::FillHairColorsHigherThanWorkshopLevel(0, 1);
    if (palette.size() < 2) return;
    std::ranges::stable_sort(palette, {}, [](auto* color) { return color->Order; });
    goColors->SetActive(true);
    for (const DAO::Cloth_color* color : palette) {
        UICCColorBox& swatch = AddSwatch(*trContentColor);
        if (color->Name == worn.Color_1) chosenColor_ = swatch;
        swatch.Fill(color->Name == worn.Color_1, ClothDAO::GetColorEngine(color->Name),
                    [this, type, cloth, color] {
                        _clothToEquip[type] = cloth;
                        const AvatarData::Piece& chin = *cc->avatar->GetPiece(beard);
                        // Compared before EquipSelected changes the avatar; afterwards the hair
                        // would have the new colour and the match would be lost.
                        if (type == hair && chin.Color_1 == cc->avatar->GetPiece(hair)->Color_1) {
                            // If the beard has the same colour as the hair, dye the beard, too.
                            _clothToEquip[beard] = ClothDAO::GetCloth(chin.Id_cloth);
                            _colorToEquip[beard] = color->Name;
                        }
                        _colorToEquip[type] = color->Name;
                        EquipSelected(false);
                        cc->Apply([this, type] {
                            TriggerPlayeranimation(type);
                            // The boxes are filled again because their pictures use the worn
                            // colour; this also replaces the swatches.
                            Fill(type, int(cc->avatar->sex));
                            // Focus the new swatch, because the clicked one has been replaced.
                            if (chosenColor_) Focus::Set(chosenColor_->button.Get());
                        });
                    });
    }
}

// ---- Sex and skin.

void UICCEditor::FillSex(bool isRandom) {
    if (!isRandom) {
        goPanelOther->SetActive(false);
        goPanelSex->SetActive(true);
    }
    const int sex = int(cc->avatar->sex);
    boxMale->Fill(nullptr, [this] { NewPerson(0); });
    boxFemale->Fill(nullptr, [this] { NewPerson(1); });
    boxMale->SetSelected(sex == 0);
    boxFemale->SetSelected(sex == 1);
    ShowSections();

    EmptyColor();
    const ClothDAO::Clothes tones = CustomizerDAO::GetColorsCloth(skin, sex, 0, 0);
    if (tones.size() < 2) return;
    static constexpr std::size_t mostTones = 11;
    std::set<std::string> seen;
    // The limit counts tones looked at, not swatches made: of 14 tones the first 11 are read, and
    // if two of them share a colour, 10 swatches appear.
    for (std::size_t i = 0; i < std::min(tones.size(), mostTones); ++i) {
        const DAO::Cloth_item* tone = tones[i];
        if (!seen.insert(tone->Color_1).second) continue;
        AddSwatch(*trSexContentColor)
            .Fill(tone->Id == cc->avatar->GetPiece(skin)->Id_cloth, ClothDAO::GetColorEngine(tone->Color_1),
                  [this, tone] {
                      cc->avatar->SetColor(skin, tone->Color_1);
                      cc->Apply([this] { TriggerPlayeranimation(torso); });
                  });
    }
}
void UICCEditor::NewPerson(int sex) {
    cc->avatar = std::make_shared<AvatarData>(AvatarData::CreateRandom(AvatarData::ESex(sex), true));
    // These belong to the previous person; left in place, the next EquipSelected would dress the
    // new one in them.
    _clothToEquip.clear();
    _colorToEquip.clear();
    cc->Apply([this] {
        FillSex(false);
        if (const auto body = cc->customizer->CurrentAnimatorRoot()) body->Play("anim_dressing_idle");
    });
}
void UICCEditor::OnbuttonRandomAvatar() {
    cc->avatar = std::make_shared<AvatarData>(AvatarData::CreateRandom(cc->avatar->sex, true));
    _clothToEquip.clear();
    _colorToEquip.clear();
    // The player stays in the current section. EquipSelected finds an empty map and puts nothing
    // on; for a section of pieces, Fill then records the new ones.
    cc->Apply([this] { OnActiveButton(currentButton); });
}

void UICCEditor::TriggerPlayeranimation(ClothType bodyType) {
    const std::string_view reaction = PartOf(bodyType).reaction;
    // A piece without a reaction returns before the clock is set, so it does not delay the next
    // one. The initial value of -4 lets the first reaction through even at time 0, as 0 - (-4) is
    // not below 4.
    if (reaction.empty() || Time::RealNow() - lastTimeAnimationTrigger < TimeBetweenanimations) return;
    lastTimeAnimationTrigger = Time::RealNow();
    for (const Ref<Animator>& body : cc->customizer->animatorsBasic)
        if (body) body->SetTrigger(reaction);
    if (const auto face = cc->customizer->GetAnimatorExpression()) face->SetTrigger(reaction);
}
