// One course.
#pragma once
#include <cstdint>
#include <functional>
#include <string>
#include <vector>

#include "platform/scene/Component.h"
#include "ui/info/profile/UICorusesScreen.h"

class UICourseItem : public platform::Component {
public:
    using OnButtonClick = std::function<void(std::int64_t id)>;
    static constexpr int ID_CURSO_MODA_CREAR_COLABORADOR = 31;
    void SetData(std::string title, int level, std::string duration, std::int64_t Ppoints,
                 const std::vector<UICorusesScreen::AttributeCourse>& attributes, bool isModaTutorialActive,
                 bool courseStarted, float realCoursePrice, bool buttonInteractable, std::int64_t id,
                 OnButtonClick callback);
    void UpdatePrice();
    void ButtonClick();
    void RemovePrice() {}
};
