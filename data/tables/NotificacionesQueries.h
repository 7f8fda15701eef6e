// The phone keeps a short history of notifications.
#pragma once

namespace DAO {

struct Notificaciones;

// Puts a new row into the history, unless its kind is not worth keeping, and drops the oldest one.
void Remember(Notificaciones& notification);
void TidyNotifications();  // when a game begins

}  // namespace DAO
