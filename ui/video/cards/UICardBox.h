// One action card: in the hand, in the album where it can be bought, or as a present.
#pragma once
#include <functional>
#include <span>

#include "data/Link.h"
#include "platform/ui/Control.h"
#include "simulation/video/cards/CardsDAO.h"

namespace platform {
class Image;
class Label;
class Panel;
class SceneObject;
class Tag;
}  // namespace platform
class SkillChip;

class UICardBox : public platform::Control {
public:
    using Callback = std::function<void()>;

    void Fill(const DAO::Action_card& card);
    void MarkAsFriends();
    void MarkAsNew();
    // Those that the situation changes.
    void MarkSkills(std::span<const CardsDAO::SituationModifier> modifiers);
    void DisableCard(bool isTooDear);
    void EnableCard();
    void AnimAddCard(platform::vec2 way, Callback landed);  // it is played, and flies that far

    // ---- In the album
    void FillForAlbum(const DAO::Action_card& card, int cardNum);
    bool CanBeBought() const;
    void OnBuyButton(Callback bought);

    DAO::Link<const DAO::Action_card> card;
    bool isFriendGiven = false, isOwned = false, isAvailable = false, isNew = false;

    // ---- Set by its template.
    float rises = 26;  // under the pointer or the focus
    platform::Ref<platform::Panel> face, strip, energyDisc;
    platform::Ref<platform::Image> cardIcon;
    platform::Ref<platform::Label> desc, energyPoints, numCard, cardLevelReq;
    platform::Ref<SkillChip> skill, skill2;
    platform::Ref<platform::Tag> CardsPrice;
    platform::Ref<platform::SceneObject> copyrightGO, isNewImage, friendMark, blockerNotAvailable;

    void Update() override;
    void OnPointerEnter(platform::PointerEvent&) override { SetHovered(true); }  // even before its turn
    float FocusRadius() const override { return 18; }
    platform::Rect FocusBox(platform::Rect box) const override;
    std::string ShownText() const override;

protected:
    void OnClicked() override;

private:
    bool isAnimatingSelected_ = false, isRaised_ = false;
};
