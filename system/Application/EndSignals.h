#pragma once

// When the system asks the program to end, as at a logout, it ends as if the user had quit: everything that
// is open is closed in order. Asked again, it ends at once. To be called once there is an application.
void endInOrderWhenAsked();
