/*
 * Shows the player's consent in the toggle beside it and hands each click on to UIReportLog.
 * Without a server address it hides the parent object and listens to nothing.
 */
#include "services/online/ReportsToggle.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Toggle.h"
#include "services/online/ServerAddresses.h"
#include "services/online/UIReportLog.h"

COMPONENT(ReportsToggle)

void ReportsToggle::Start() {
    if (ServerAddresses::Page("").empty()) return GetObject().GetParent()->SetActive(false);
    auto& toggle = GetObject().NeedComponent<platform::Toggle>();
    toggle.on = UIReportLog::MaySend();
    Listen(toggle.clicked, [&toggle] { UIReportLog::SetMaySend(toggle.on); });
}
