# The few functions with which the folders describe themselves.
# Sources are found by looking into the folder: a new file needs no entry anywhere.

# nomivo_add_folders(DIR [SUBFOLDER…]): adds DIR itself, or the named subfolders in their order.
function(nomivo_add_folders dir)
    set(folders ${ARGN})
    if(NOT folders)
        set(folders .)
    endif()
    foreach(folder IN LISTS folders)
        if(EXISTS ${CMAKE_CURRENT_SOURCE_DIR}/${dir}/${folder}/CMakeLists.txt)
            add_subdirectory(${dir}/${folder})
        endif()
    endforeach()
endfunction()

# nomivo_library(NAME [LINKS …] [QML URI] [FOLDERS …]): a static library of all sources in this folder,
# or in the named ones below it. With QML it also carries the QML module URI, made of the .qml files and
# the QML_ELEMENT types found there.
function(nomivo_library name)
    cmake_parse_arguments(ARG "" "QML" "LINKS;RESOURCES;FOLDERS" ${ARGN})
    if(NOT ARG_FOLDERS)
        set(ARG_FOLDERS .)
    endif()
    list(TRANSFORM ARG_FOLDERS APPEND /*.cpp OUTPUT_VARIABLE patterns)
    list(TRANSFORM ARG_FOLDERS APPEND /*.h OUTPUT_VARIABLE header_patterns)
    list(TRANSFORM ARG_FOLDERS APPEND /*.qml OUTPUT_VARIABLE qml_patterns)
    file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${patterns} ${header_patterns})
    file(GLOB_RECURSE qml_files CONFIGURE_DEPENDS RELATIVE ${CMAKE_CURRENT_SOURCE_DIR} ${qml_patterns})
    if(ARG_QML)
        foreach(file IN LISTS qml_files)
            file(STRINGS ${file} singleton REGEX "^pragma Singleton" LIMIT_COUNT 1)
            if(singleton)
                set_source_files_properties(${file} PROPERTIES QT_QML_SINGLETON_TYPE TRUE)
            endif()
        endforeach()
        qt_add_qml_module(${name} STATIC
            URI ${ARG_QML} VERSION 1.0 RESOURCE_PREFIX /qt/qml
            SOURCES ${sources} QML_FILES ${qml_files} RESOURCES ${ARG_RESOURCES}
            OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/qml/${ARG_QML})
        # The registration code includes the headers of the types by their bare names.
        set(folders ${CMAKE_CURRENT_SOURCE_DIR})
        foreach(header IN LISTS sources)
            cmake_path(GET header PARENT_PATH folder)
            list(APPEND folders ${folder})
        endforeach()
        list(REMOVE_DUPLICATES folders)
        target_include_directories(${name} PRIVATE ${folders})
        target_link_libraries(${name} PUBLIC Qt6::Qml Qt6::Quick Qt6::QuickControls2)
    else()
        add_library(${name} STATIC ${sources})
    endif()
    target_include_directories(${name} PUBLIC ${CMAKE_SOURCE_DIR} ${CMAKE_SOURCE_DIR}/kits ${CMAKE_SOURCE_DIR}/app)
    target_link_libraries(${name} PUBLIC Qt6::Core ${ARG_LINKS})
endfunction()

# nomivo_use_qml(TARGET MODULE…): links the QML modules of these libraries into an executable.
function(nomivo_use_qml target)
    foreach(module IN LISTS ARGN)
        target_link_libraries(${target} PRIVATE ${module} ${module}plugin)
    endforeach()
endfunction()

# nomivo_tests([DISPLAY] [LINKS …] [QML …]): each tst_*.cpp of this folder becomes a test of its own.
# DISPLAY gives every test a window system of its own.
function(nomivo_tests)
    cmake_parse_arguments(ARG "DISPLAY" "TIMEOUT" "LINKS;QML" ${ARGN})
    if(NOT ARG_TIMEOUT)
        set(ARG_TIMEOUT 120)
    endif()
    file(GLOB tests CONFIGURE_DEPENDS tst_*.cpp)
    cmake_path(GET CMAKE_CURRENT_SOURCE_DIR FILENAME folder)
    foreach(source IN LISTS tests)
        cmake_path(GET source STEM stem)
        string(REPLACE "tst_" "" stem ${stem})
        set(target tst_${folder}_${stem})
        add_executable(${target} ${source})
        target_link_libraries(${target} PRIVATE Qt6::Test ${ARG_LINKS})
        target_compile_definitions(${target} PRIVATE NOMIVO_SOURCE_DIR="${CMAKE_SOURCE_DIR}")
        nomivo_use_qml(${target} ${ARG_QML})
        set(command ${CMAKE_SOURCE_DIR}/tests/isolated)
        if(ARG_DISPLAY)
            list(APPEND command --display)
        endif()
        add_test(NAME ${folder}/${stem} COMMAND ${command} $<TARGET_FILE:${target}>)
        set_tests_properties(${folder}/${stem} PROPERTIES TIMEOUT ${ARG_TIMEOUT})
    endforeach()
endfunction()

# nomivo_benchmark(NAME [LINKS …] [QML …]): the program NAME.cpp with Google Benchmark; ./bench runs it.
function(nomivo_benchmark name)
    cmake_parse_arguments(ARG "" "" "LINKS;QML" ${ARGN})
    add_executable(bench_${name} ${name}.cpp)
    target_link_libraries(bench_${name} PRIVATE benchmark::benchmark ${ARG_LINKS})
    nomivo_use_qml(bench_${name} ${ARG_QML})
    set_target_properties(bench_${name} PROPERTIES RUNTIME_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/bench)
    set_property(GLOBAL APPEND PROPERTY NOMIVO_BENCHMARKS bench_${name})
endfunction()
