#pragma once

// Counts what QML complains about, so that drawing a picture or a test can fail on it.
namespace QmlWarnings {

// Counting starts here; messages still go where they went.
void watch();
int count();

} // namespace QmlWarnings
