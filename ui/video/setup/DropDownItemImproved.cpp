#include "ui/video/setup/DropDownItemImproved.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(DropDownItemImproved, goFX, goAudio, goEnergy, goActing, goScript, imageBG, labelFXNum,
          labelAudioNum, labelEnergyNum, labelActingNum, labelScriptNum)
