// The round menu over something that was clicked: options to both sides of its picture. UISpawner opens it.
#pragma once
#include <functional>
#include <string_view>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "services/interface/MenuData.h"

namespace platform {
class Control;
class Icon;
class Widget;
}  // namespace platform
class MenuPill;
class TObject;

class UICircularMenu : public platform::Component {
public:
    using MenuData = ::MenuData;
    using OnItemClicked = std::function<void(int id)>;

    // As near to `place` as it gets within `room`, in design pixels.
    // `icon`: none for the one of the owner's kind.
    void Create(platform::vec2 place, const platform::Rect& room, const std::vector<MenuData>& items,
                OnItemClicked callback, platform::Ref<TObject> owner, std::string_view icon = {});
    // Shows from now on what `now` says; without any option the menu closes. A choice counts only if `now`
    // still says it. If not, the menu stays open, and shows at once what has changed.
    void Follow(std::function<std::vector<MenuData>()> now);
    void Release();
    void ItemClicked(int id);
    void OnHideMenu();       // "cancel"
    bool HasOption() const;  // without one, the menu only says why nothing can be done now
    bool HasWordsAt(const platform::Rect& place) const;

    static constexpr int mostItems = 20;
    platform::Ref<TObject> queEs;  // whose menu it is

    // ---- Set by its template.
    platform::Ref<platform::Widget> options;
    platform::Ref<platform::Icon> imageCenter;
    platform::Ref<platform::Control> originalButtonCentre;  // closes it, as "cancel" does

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    platform::Routine _RemoveCircularMenu();
    platform::Routine StayTrue();
    bool IsStillOffered(int id) const;
    void ShowOptions(const std::vector<MenuData>& items);
    void FocusFirst();
    int CountAtRight() const;
    void Arrange();

    platform::vec2 place_{0};  // of the click
    platform::Rect room_;
    std::vector<MenuData> items_;
    OnItemClicked callback_;
    std::function<std::vector<MenuData>()> now_;  // what the menu follows; may be none
    float nextLook_ = 0;                          // real seconds until the menu asks that again
    std::vector<platform::Ref<MenuPill>> pills_;
    std::vector<platform::Subscription> clicks_;
};
