// A course is over: what the Vidstar learnt.
#pragma once
#include <cstdint>

#include "ui/framework/UIGenericScreen.h"

class UICourseResult : public UIGenericScreen {
public:
    static std::int64_t yid;  // whose course it was; set before it opens

    void OnButtonClose();

    // ---- Set by its template.
    float effectDuration = 1, effectPeriod = .5f;  // seconds: of a bar, between two

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
};
