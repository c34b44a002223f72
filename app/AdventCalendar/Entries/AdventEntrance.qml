pragma Singleton
import QtQuick

// What the calendar grows out of.
QtObject {
    property Item banner: null
}
