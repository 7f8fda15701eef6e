// The round menu over something that was clicked. UISpawner opens it.
#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/hud/menus/MenuData.h"

namespace platform {
class Picture;
}
class TObject;

class UICircularMenu : public platform::Component {
public:
    using MenuData = ::MenuData;
    using OnItemClicked = std::function<void(int id)>;

    void Create(const std::vector<MenuData>& items, OnItemClicked callback, platform::Ref<TObject> owner,
                std::shared_ptr<platform::Picture> forcedIcon = {});
    void Release();
    void ItemClicked(int id);
    void OnHideMenu();  // "cancel"
    void OnCancelContextual();

    platform::Ref<TObject> queEs;  // whose menu it is

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
};
