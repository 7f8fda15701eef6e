// The base of the small boxes that come up over the house. UIController queues their Data and shows one at a
// time.
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "services/interface/DataLevelUpItem.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Action_card;
struct Video;
}  // namespace DAO
class VidstarController;

class UIGenericPopup : public platform::Component {
public:
    // clang-format off
    ENUM_IN_CLASS(EType, int, HOMO, BI, RELATION_CHANGE, EXAM, LEVELUP, VIDEO_END, RIVAL, VIDEO_RESULT, VIDEO_COMMENTS,
        MINI_HISTORIAS, MARKET_HOMO, MARKET_BI, CPM)
    // clang-format on
    using delegate_InFinished = std::function<void()>;
    using delegate_OutFinished = std::function<void()>;
    using delegate_Result = std::function<void(bool accepted)>;
    using Sprite = std::shared_ptr<platform::Picture>;

    struct Data {
        using DataLevelUpItem = ::DataLevelUpItem;
        EType type = EType::HOMO;
        std::string title, des, des2, namenpc;  // texts as the player reads them
        std::string textOK, textNO;             // of the buttons; empty: the usual ones
        Sprite sprite, spriteMarket;
        delegate_Result callbackResult;
        bool hasCancel = false;
        bool isForGood = false;  // Escape and B don't answer it
        bool goesOn = false;     // with what the last one said
        int mark = 0, level = 0;
        int fromRelation = 0, toRelation = 0;
        bool isIncrease = false;
        std::vector<DataLevelUpItem> datalevelupItems;
        DAO::Video* video = nullptr;
        VidstarController* vidstar = nullptr;
        std::int64_t speaker = 0;  // the id of whose photo it shows
        DAO::Action_card* cards = nullptr;
    };

    bool StopsTime = false;
    bool isVisible = false;
    bool HasINAnimationEnded = false;  // until then no button closes it

    // What the player hasn't answered or read yet. If a screen covers it, it comes again.
    virtual const Data* Unanswered() const { return nullptr; }
    virtual void In(delegate_InFinished callback, delegate_Result callbackResult);
    void Out(delegate_OutFinished callback);
    void OutSilent();
    void OnAnimationInEnded();

    void OnDisable() override;
    virtual void OnCancel() { OutSilent(); }  // Escape or B

protected:
    virtual void OnClosed() {}  // in whatever way
    platform::Routine AllowCloseScreen();
    float ignoresInputFor = .6f;  // seconds: a click that was meant for the house answers nothing
    delegate_InFinished callbackIn;
    delegate_Result callbackResult;
    bool hasCalledOut = true;
};
