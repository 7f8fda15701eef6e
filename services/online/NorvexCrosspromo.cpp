/*
 * Asks a server for a banner about another game and shows it in a panel if the player's settings
 * allow it. Start runs Ask if there is a server: the reply goes through Read, the picture is
 * fetched, and only then does isReadyToShow let showPanel work. Both buttons end in Close, which
 * starts the wait before the next banner. What was taken up, when a banner was last closed and
 * when the game first ran are kept in the settings, so the limits hold across runs.
 */
#include "services/online/NorvexCrosspromo.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "platform/core/Log.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/system/Http.h"
#include "platform/system/Json.h"
#include "platform/system/System.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/online/ServerAddresses.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/CalendarDate.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(NorvexCrosspromo, gameID, show_auto, hour_cap, first_session_hours_cap, test_only, promoPanel,
          promoImage, titleText, descriptionText, okButton, cancelButton)

Ref<NorvexCrosspromo> NorvexCrosspromo::Instance;

namespace {

constexpr std::string_view timeFormat = "yyyy/MM/dd HH:mm:ss";

// Gives the whole minutes between the time in this setting and now; none if the setting holds no time.
std::optional<int> MinutesSince(std::string_view key) {
    const std::optional<CalendarDate> time = CalendarDate::Parse(PlayerPrefsCustom::GetString(key));
    // The distance counts in both directions, so a clock that was set back gives no negative time.
    // Parts of a minute are cut off: 150 seconds are 2.
    return time ? std::optional(int(std::abs(time->SecondsUntil(CalendarDate::Now())) / 60)) : std::nullopt;
}

// Gives the English name of the system's language, which is sent to the server.
std::string_view LanguageName() {
    static const std::map<std::string, std::string_view, std::less<>> names{
        {"en", "English"},    {"es", "Spanish"},  {"eu", "Basque"},    {"ca", "Catalan"},
        {"de", "German"},     {"fr", "French"},   {"it", "Italian"},   {"pt", "Portuguese"},
        {"pl", "Polish"},     {"ru", "Russian"},  {"uk", "Ukrainian"}, {"cs", "Czech"},
        {"tr", "Turkish"},    {"ja", "Japanese"}, {"ko", "Korean"},    {"zh", "Chinese"},
        {"vi", "Vietnamese"}, {"tw", "Chinese"}};
    const auto name = names.find(System::Language());
    return name == names.end() ? "Unknown" : name->second;
}

}  // namespace

void NorvexCrosspromo::Awake() {
    // One that comes while another is in use is destroyed before it listens to a button or touches
    // the settings.
    if (Instance) return GetObject().Destroy();
    Instance = this;
    World::Get().KeepAcrossScenes(GetObject());
    promoPanel->SetActive(false);
    // Written only while no readable time is there, since FirstSessionCap measures from it and a
    // new time would start the wait again.
    if (!MinutesSince("first_install_time"))
        PlayerPrefsCustom::SetString("first_install_time", CalendarDate::Now().Format(timeFormat));
    Listen(okButton->clicked, [this] { buttonOKClicked(); });
    Listen(cancelButton->clicked, [this] { buttonCancelClicked(); });
}

void NorvexCrosspromo::Start() {
    if (!ServerAddresses::Page("").empty()) StartRoutine(Ask());
}

// ---- Asking the server for a banner

std::string NorvexCrosspromo::Address(std::string_view action) const {
    const auto field = [](std::string_view name, std::string_view value) {
        return Join("&", name, "=", Http::Encode(value));
    };
    std::string address = ServerAddresses::Page("banner_server.php");
    address += Join("?id_producto=", gameID, field("accion", action), field("platform", "PC"), "&version=3",
                    field("lang", LanguageName()));
    // The question for a banner carries the list of those taken up; any other action names the
    // banner it is about, so banner_ must be filled by then.
    if (action == "impresion")
        address += field("seen", PlayerPrefsCustom::GetString("CrossPromoBannersSeen"));
    else
        address += field("id_banner", banner_.id);
    return Join(address, field("gversion", System::Version()),
                "&test=", action == "impresion" ? test_only : 0);
}

Routine NorvexCrosspromo::Ask() {
    const std::shared_ptr<HttpAnswer> answer = Http::Send({.url = Address("impresion"), .timeLimit = 10});
    co_await Until([answer] { return answer->isDone; });
    // Read has the last word before the picture is fetched: a banner that may not be shown costs
    // no second download.
    if (!answer->IsGood() || !Read(answer->body)) co_return;
    const std::string address =
        ServerAddresses::Page(Join("images/banners/banner", Http::Encode(banner_.id), ".png"));
    const std::shared_ptr<HttpAnswer> image =
        Http::Send({.url = address, .timeLimit = 20, .sizeLimit = 4 << 20});
    co_await Until([image] { return image->isDone; });
    std::optional<Picture> picture = image->IsGood() ? Picture::Decode(image->body) : std::nullopt;
    if (!picture) co_return;
    promoImage->picture = std::make_shared<Picture>(std::move(*picture));
    isReadyToShow = true;
    if (show_auto) showPanel();
}

bool NorvexCrosspromo::Read(std::string_view reply) {
    const Json json = Json::Parse(reply, "the news of other games");
    if (json["codigo"].Text() != "1") return false;
    // banner_ is filled before the checks, which need its id; a refused one stays there, but
    // isReadyToShow keeps it hidden.
    banner_ = {json["id_banner"].Text(), json["titulo"].Text(), json["descripcion"].Text(),
               json["has_image"].Text() == "1", !json["url"].Text().empty()};
    const bool wasTaken = PlayerPrefsCustom::GetInt(Join("CrossPromoShown", banner_.id)) != 0;
    // A test_only of 1 lets a banner come again that was taken up, but the time limits hold for it
    // too.
    return !banner_.id.empty() && (test_only == 1 || !wasTaken) && CanSeePromoTimeRestriction();
}

bool NorvexCrosspromo::CanSeePromoTimeRestriction() const {
    constexpr std::string_view lastTime = "CrossPromoShown-lasttime";
    const std::optional<int> minutes = MinutesSince(lastTime);
    // No setting at all means that no banner was closed yet, and the check goes on. Text that is
    // no time holds the banner back instead of counting as never.
    if (const std::string written = PlayerPrefsCustom::GetString(lastTime); !minutes && !written.empty()) {
        LogWarning("The setting ", lastTime, " holds no time: ", written);
        return false;
    }
    // With an hour_cap of 1, 60 minutes are still too few and 61 are enough.
    return (!minutes || *minutes > hour_cap * 60) && FirstSessionCap();
}
bool NorvexCrosspromo::FirstSessionCap() const {
    // Here the limit itself is enough: 2 hours let a banner through from minute 120. Without a
    // time, 0 minutes count.
    return MinutesSince("first_install_time").value_or(0) >= first_session_hours_cap * 60;
}

// ---- Showing the banner

void NorvexCrosspromo::showPanel() {
    if (!isReadyToShow) return;
    titleText->text = banner_.title;
    titleText->GetObject().SetActive(!banner_.title.empty());
    descriptionText->text = banner_.description;
    descriptionText->GetObject().SetActive(!banner_.description.empty());
    promoImage->GetObject().SetActive(banner_.hasImage);
    cancelButton->GetObject().SetActive(banner_.hasUrl);
    promoPanel->SetActive(true);
    if (GamepadGUIController::instance)
        GamepadGUIController::instance->StartPanel(promoPanel.Get(), [this] { buttonCancelClicked(); });
}

void NorvexCrosspromo::buttonOKClicked() {
    if (banner_.hasUrl) System::OpenLink(Address("click"));
    // Only OK marks the banner: the number keeps Read from taking it again, the list tells the
    // server. Close saves both.
    PlayerPrefsCustom::SetInt(Join("CrossPromoShown", banner_.id), 1);
    const std::string seen = PlayerPrefsCustom::GetString("CrossPromoBannersSeen");
    PlayerPrefsCustom::SetString("CrossPromoBannersSeen", Join(seen, seen.empty() ? "" : ",", banner_.id));
    Close();
}
void NorvexCrosspromo::buttonCancelClicked() {
    Close();
}

void NorvexCrosspromo::Close() {
    if (GamepadGUIController::instance) GamepadGUIController::instance->EndPanel(promoPanel.Get());
    promoPanel->SetActive(false);
    isReadyToShow = false;
    RegisterPromoSeen();
}

void NorvexCrosspromo::RegisterPromoSeen() {
    PlayerPrefsCustom::SetString("CrossPromoShown-lasttime", CalendarDate::Now().Format(timeFormat));
    PlayerPrefsCustom::Save();
}
