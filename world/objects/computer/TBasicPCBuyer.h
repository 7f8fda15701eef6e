// The outline of a computer that one can buy for an empty place.
#pragma once
#include <any>
#include <functional>

#include "world/objects/TActionObject.h"

class TBasicPCBuyer : public TActionObject {
public:
    using Callback = std::function<void(const std::any& data)>;

    void Awake() override;
    void MyUpdate() override;  // breathes
    std::vector<MenuData> Offer() override;
    void OnActionClicked(int action) override;
    void SetGroup(int n);
    int GetZone() const { return group; }
    void SetCallback(Callback call) { callback = std::move(call); }
    void SetData(std::any value) { data = std::move(value); }

    int group = 0;
    Callback callback;  // gets `data` when it is to be bought
    std::any data;
    float scale = 1;

protected:
    bool HasOutline() const override { return false; }
};
