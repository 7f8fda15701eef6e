// The page of a screen that one uses at the computer. It lies exactly on the glass of the monitor, once the
// view has arrived there. Where there is no monitor, it is a window before its backdrop.
//     <Canvas takesPointer="true"><Backdrop name="Backdrop"/>
//       <MonitorGlass backdrop="Backdrop" fill="paper" layout="Column"> ... </MonitorGlass></Canvas>
#pragma once
#include "platform/ui/widgets/Panel.h"

namespace platform {
class Backdrop;
}

class MonitorGlass : public platform::Panel {
public:
    MonitorGlass();
    platform::Ref<platform::Backdrop> backdrop;

    void OnEnable() override;
    void Update() override;
    bool IsBusy() const override { return alpha <= 0; }

protected:
    bool IsOpaque() const override { return true; }
};
