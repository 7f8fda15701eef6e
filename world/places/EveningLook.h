// Furnishes a place for tonight's kind of event. The template that is named after this kind comes below this
// object, and the controller of that name, if there is one, takes the place of the object's own.
//     <EveningLook folder="town/discos"/>      town/discos/event_masks.xml and event_masks.controller
// A kind without a template gets `usual`, or if there is none, the place stays as it is.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class EveningLook : public platform::Component {
public:
    std::string folder, usual;

    void Awake() override;
};
