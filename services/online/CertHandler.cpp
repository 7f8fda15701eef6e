/*
 * Hands back UNBUILT without looking at the certificate data.
 */
#include "services/online/CertHandler.h"

#include "platform/core/Unbuilt.h"

bool CertHandler::ValidateCertificate(std::string_view certificateData) {
    return UNBUILT;
}
