// One action card: in the hand, in the album where it can be bought, or as a present.
#pragma once
#include <functional>

#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Action_card;
struct Action_card_owned;
}  // namespace DAO
class UIAlbum;
class UIVideoCardsGame;

class UICardBox : public platform::Component {
public:
    using Callback = std::function<void()>;

    void Fill(const DAO::Action_card& card, Callback callback, bool isAlbum, bool isPopupNew, int cardNum,
              Callback callbackEndClick = {}, UIVideoCardsGame* cardsGame = nullptr,
              UIAlbum* album = nullptr);
    void setSkillPoints();
    void SetColorsActive();
    void SetColorsInactive();
    void ChangeColorsAlbum();
    void OnBuyButton();
    void DisableCard();
    void EnableCard();
    void RenoveCard();
    void AnimAddCard();  // it is played
    void CardClicked();
    void EndCardDestroy();  // it has flown in

    DAO::Link<const DAO::Action_card> card;
    DAO::Link<DAO::Action_card_owned> owned;
    bool isFriendGiven = false, isOwned = false, isAvailable = false, isActive = false, isNew = false;

    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
