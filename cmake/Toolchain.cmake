# Compiler, linker and Qt settings that hold for every target.
include(CheckCXXCompilerFlag)

set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)
set(CMAKE_EXPORT_COMPILE_COMMANDS ON)

set(NOMIVO_DEBUG "" CACHE STRING "Folders whose variables a debugger shows: app/Home;system")
option(NOMIVO_SANITIZE "Build with the address and undefined-behaviour sanitizers" OFF)

# Four sources are compiled as one, two where each takes long, and eight tests: each would read the same headers. With
# more, an edit waits longer. With sanitizers each stands alone, which finds what it forgets to include.
if(NOT NOMIVO_SANITIZE)
    set(CMAKE_UNITY_BUILD ON)
    set(CMAKE_UNITY_BUILD_BATCH_SIZE 4)
endif()

add_compile_options(-Wall -Wextra -Wpedantic -Wshadow -Wnon-virtual-dtor)
if(CMAKE_CXX_COMPILER_ID STREQUAL GNU AND CMAKE_CXX_COMPILER_VERSION VERSION_LESS 13)
    # In optimised builds they warn about joined std::strings, wrongly.
    add_compile_options(-Wno-restrict -Wno-array-bounds -Wno-stringop-overflow)
endif()
# The same precompiled headers serve libraries and programs, with -O3 and -Og. GCC 14 takes them only where these agree.
add_compile_options(-fPIC)
set(same_code -mvzeroupper -munroll-only-small-loops)
check_cxx_compiler_flag("${same_code}" NOMIVO_SAME_CODE)
if(NOMIVO_SAME_CODE)
    add_compile_options(${same_code})
endif()
add_compile_options($<$<CXX_COMPILER_ID:GNU>:--param=ggc-min-heapsize=2000000>) # it looks for memory to free too often
add_compile_definitions(QT_NO_KEYWORDS QT_MESSAGELOGCONTEXT)
add_compile_definitions(QT_WARN_DEPRECATED_UP_TO=0x060400) # what later versions call outdated has no other way in 6.4
if(NOMIVO_SANITIZE)
    # Not in a debug build: there Qt 6.4's headers stop at a continuation whose object is gone, which is allowed.
    add_compile_options(-fsanitize=address,undefined -fno-sanitize-recover=undefined -fno-omit-frame-pointer)
    add_compile_options(-fno-sanitize=nonnull-attribute) # Qt compares empty lists by memcmp, too
    # What the checks add confuses the compiler about optional values.
    add_compile_options(-Wno-maybe-uninitialized)
    add_link_options(-fsanitize=address,undefined)
else()
    # A slip with memory ends the program before anybody can make use of it.
    add_compile_options(-fstack-protector-strong -U_FORTIFY_SOURCE -D_FORTIFY_SOURCE=2)
    add_link_options(LINKER:-z,relro,-z,now)
endif()

find_program(NOMIVO_MOLD mold)
if(NOMIVO_MOLD AND NOT NOMIVO_SANITIZE)
    add_link_options(-fuse-ld=mold)
endif()

# A cache that does not look at the folder makes a fresh clone build quickly.
find_program(NOMIVO_CCACHE ccache)
if(NOMIVO_CCACHE)
    set(CMAKE_CXX_COMPILER_LAUNCHER ${CMAKE_COMMAND} -E env
        CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1 CCACHE_PCH_EXTSUM=1
        CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime ${NOMIVO_CCACHE})
endif()

find_package(Qt6 6.4 REQUIRED COMPONENTS
    Core Gui Network Qml Quick QuickControls2 HttpServer LinguistTools Test Svg Concurrent DBus Multimedia)
find_package(SQLiteCpp REQUIRED)
find_package(ZXing REQUIRED)
find_package(ICU REQUIRED COMPONENTS i18n uc data)
find_package(benchmark REQUIRED)
find_package(box2d REQUIRED)
set(QT_QML_GENERATE_QMLLS_INI OFF)
if(Qt6_VERSION VERSION_LESS 6.8) # else it is compiled ahead, which those do wrong
    set(NOMIVO_QML_AS_TEXT NO_CACHEGEN)
endif()

# Qt tells each test its folders, which would keep the cache from serving another clone. None of ours asks.
get_target_property(test_definitions Qt6::Test INTERFACE_COMPILE_DEFINITIONS)
list(FILTER test_definitions EXCLUDE REGEX QT_TESTCASE)
set_target_properties(Qt6::Test PROPERTIES INTERFACE_COMPILE_DEFINITIONS "${test_definitions}")

# It would keep our precompiled headers from holding SQLiteCpp: they serve targets with and without it.
set_target_properties(SQLiteCpp PROPERTIES INTERFACE_COMPILE_DEFINITIONS "")

# moc takes a hundredth of the time when it leaves Qt's own headers alone.
get_target_property(NOMIVO_MOC Qt6::moc IMPORTED_LOCATION_RELEASE)
find_file(NOMIVO_QML_MACROS qqmlintegration.h PATHS ${Qt6QmlIntegration_INCLUDE_DIRS} ${Qt6Qml_INCLUDE_DIRS} REQUIRED)
configure_file(${CMAKE_SOURCE_DIR}/cmake/moc.in ${CMAKE_BINARY_DIR}/moc @ONLY
    FILE_PERMISSIONS OWNER_READ OWNER_WRITE OWNER_EXECUTE)
foreach(configuration "" _NONE _RELEASE _RELWITHDEBINFO _MINSIZEREL)
    set_target_properties(Qt6::moc PROPERTIES IMPORTED_LOCATION${configuration} ${CMAKE_BINARY_DIR}/moc)
endforeach()

if(CMAKE_BINARY_DIR MATCHES "&")
    get_target_property(NOMIVO_RCC Qt6::rcc IMPORTED_LOCATION_RELEASE)
    configure_file(${CMAKE_SOURCE_DIR}/cmake/rcc.in ${CMAKE_BINARY_DIR}/rcc @ONLY
        FILE_PERMISSIONS OWNER_READ OWNER_WRITE OWNER_EXECUTE)
    foreach(configuration "" _NONE _RELEASE _RELWITHDEBINFO _MINSIZEREL)
        set_target_properties(Qt6::rcc PROPERTIES IMPORTED_LOCATION${configuration} ${CMAKE_BINARY_DIR}/rcc)
    endforeach()
endif()
