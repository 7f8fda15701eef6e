// Which servers the game talks to: the platform checks every certificate, without exceptions.
#pragma once
#include <string_view>

struct CertHandler {
    static bool ValidateCertificate(std::string_view certificateData);
};
