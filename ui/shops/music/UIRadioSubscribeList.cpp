#include "ui/shops/music/UIRadioSubscribeList.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/music/RadioDAO.h"
#include "ui/shops/music/UIRadioSubscribeHolder.h"
#include "ui/widgets/Rows.h"

COMPONENT(UIRadioSubscribeList, radioListContent, radioPrefab)

void UIRadioSubscribeList::initialize() {
    GetObject().SetActive(true);
    ClearRows(*radioListContent);
    for (bool isFirst = true;
         const auto* radio : RadioDAO::getActiveNotSubscribedRadios(Engine::Get()->current_day)) {
        auto& row = AddRow<UIRadioSubscribeHolder>(radioPrefab, *radioListContent);
        row.initialize(*radio);
        if (std::exchange(isFirst, false)) platform::Focus::Set(row.subscribeButton.Get());
    }
}
