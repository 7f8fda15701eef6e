/*
 * A ComputerLesson is possible only while a monitor whose scene object is active can be found.
 */
#include "ui/tutorial/states/ComputerLesson.h"

#include "platform/scene/SceneObject.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TMonitor.h"

bool ComputerLesson::IsPossible() const {
    return FindThing<TMonitor>([](TMonitor& one) { return one.GetObject().IsActive(); });
}
