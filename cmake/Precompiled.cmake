# Sets of headers, compiled once: for plain code and its tests, for code that QML sees, and for interface tests.
function(nomivo_precompile kind)
    set(source ${CMAKE_BINARY_DIR}/precompiled_${kind}.cpp)
    file(CONFIGURE OUTPUT ${source} CONTENT "")
    add_library(precompiled_${kind} STATIC ${source})
    target_link_libraries(precompiled_${kind} PRIVATE ${ARGN})
    target_precompile_headers(precompiled_${kind} PRIVATE ${CMAKE_SOURCE_DIR}/cmake/precompiled/${kind}.h)

    # The result is large. The cache takes this sum for it instead of reading it for each source.
    set(sum "${kind} ${CMAKE_CXX_COMPILER_VERSION} ${Qt6_VERSION} ${CMAKE_BUILD_TYPE} ${NOMIVO_SANITIZE}")
    set(headers ${kind}.h)
    while(headers)
        list(POP_FRONT headers header)
        set(file ${CMAKE_SOURCE_DIR}/cmake/precompiled/${header})
        set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${file})
        file(SHA256 ${file} one)
        string(APPEND sum " ${one}")
        file(STRINGS ${file} included REGEX "^#include \"")
        list(TRANSFORM included REPLACE "^#include \"(.*)\"$" "\\1")
        list(APPEND headers ${included})
    endwhile()
    file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/CMakeFiles/precompiled_${kind}.dir/cmake_pch.hxx.gch.sum
        CONTENT "${sum}")
endfunction()

# The cache can only serve what is compiled this way.
add_compile_options(-fpch-preprocess)

nomivo_precompile(core Qt6::Core)
nomivo_precompile(test Qt6::Core Qt6::Gui Qt6::Network Qt6::Test)
nomivo_precompile(qml Qt6::Core Qt6::Gui Qt6::Network Qt6::Qml Qt6::Quick)
nomivo_precompile(stage Qt6::Core Qt6::Gui Qt6::Network Qt6::Qml Qt6::Quick Qt6::Test)
