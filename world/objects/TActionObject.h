// A thing that answers a click with a round menu. What is chosen becomes an order for the player's Vidstar,
// or opens a screen. As long as its menu is open, it is asked again and again what it offers, so that the
// menu stays true.
//     std::vector<MenuData> TBed::Offer() { return {Option("OA_Rest", 0)}; }
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "services/interface/MenuData.h"
#include "world/objects/IInteractable.h"
#include "world/objects/TObject.h"

class TActionObject : public TObject, public IInteractable {
public:
    void Start() override;
    void ClickedObject(platform::vec3 point) override;
    void NotClickedObject() override;
    virtual bool CheckOutline() const;              // whether it may light up under the pointer
    virtual void OnActionClicked(int action);       // chosen in its menu, which still offers it
    virtual void OnUsed(PlayerStateManager& by) {}  // who came for an order OA_Use has done it
    std::vector<MenuData> OptionsNow();             // what a click would offer; nothing: it opens no menu

    // Its picture stands in assets/ui/emoji.txt, by the same key.
    static MenuData Option(std::string_view key, int action, bool enabled = true);
    static MenuData PaidOption(std::string_view key, int action, float price);  // grey without the money
    static MenuData LongOption(std::string_view key, int action, float days);   // says how long it takes

    Node trStart;           // where one stands to use it
    Node goCameraWhenUsed;  // shown meanwhile
    std::string literalName;
    bool canDoClick = true;

protected:
    virtual bool HasOutline() const { return true; }
    void SetName(std::string_view key);  // of a text

    static bool IsPlayerFree();  // the selected Vidstar takes orders
    // It only tells, and changes nothing. Where there is nothing, a click opens no menu.
    virtual std::vector<MenuData> Offer() { return {}; }
    // What speaks against all of them makes them grey.
    static std::vector<MenuData> AllUnless(const Refusal& refusal, std::vector<MenuData> options);
};
