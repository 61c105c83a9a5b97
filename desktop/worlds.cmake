# Makes archives of worlds 2 and 3 for a game without a web host. They have the folders of the kitchens, but no pictures.
set(world_archives ${CMAKE_CURRENT_BINARY_DIR}/web)
file(MAKE_DIRECTORY ${world_archives})

function(add_world_archive world)
    set(name World${world}_Res)
    foreach(kitchen ${ARGN})
        file(CONFIGURE OUTPUT worlds/${name}/${kitchen}/upgrade/about.txt
             CONTENT "The pictures of this kitchen's shop belong here, those of the kitchen in the folder above.\n")
    endforeach()
    add_custom_command(
        OUTPUT ${world_archives}/${name}.zip
        COMMAND ${CMAKE_COMMAND} -E tar cf ${world_archives}/${name}.zip --format=zip ${name}
        WORKING_DIRECTORY ${CMAKE_CURRENT_BINARY_DIR}/worlds
        DEPENDS ${CMAKE_CURRENT_LIST_FILE}
        VERBATIM)
    target_sources(desktop PRIVATE ${world_archives}/${name}.zip)
endfunction()

add_world_archive(2 nachos taco burrito pizza Fritters)
add_world_archive(3 pancake "chuck steak" snail "Steak tartare" "duck confit")

set(world_archives_address file://${world_archives}/)
foreach(pair "% %25" "  %20" "# %23" "? %3F")  # characters that must be escaped in an address
    string(SUBSTRING "${pair}" 0 1 plain)
    string(SUBSTRING "${pair}" 2 -1 escaped)
    string(REPLACE "${plain}" "${escaped}" world_archives_address "${world_archives_address}")
endforeach()
target_compile_definitions(desktop INTERFACE WORLD_ARCHIVES="${world_archives_address}")
