/*
 * Reads each address from the settings when it is asked for; only Page checks what it finds.
 */
#include "services/online/ServerAddresses.h"

#include "platform/core/Text.h"
#include "services/settings/PlayerPrefsCustom.h"

std::string ServerAddresses::Page(std::string_view name) {
    const std::string address = PlayerPrefsCustom::GetString(server);
    if (!address.starts_with("https://") && !address.starts_with("http://127.0.0.1:")) return {};
    // Page("") gives the address itself, so callers use it to ask whether there is a server.
    return platform::Join(address, address.ends_with('/') ? "" : "/", name);
}

std::string ServerAddresses::SequelStorePage() {
    return PlayerPrefsCustom::GetString(sequelStore);
}

std::string ServerAddresses::SocialPage(std::string_view network) {
    return PlayerPrefsCustom::GetString(platform::Join(network, "_PAGE"));
}
