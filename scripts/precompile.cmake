# Compiles the standard headers once for every checkout on this machine. Since all of them name the
# same precompiled file, ccache lets one checkout use what another has compiled.
#
# precompile(HEADER FLAGS RESULT): RESULT holds the options that make a target use it.
function(precompile header flags result)
  # The id stands for all that is read, because a precompiled file is refused once a header of the system has changed.
  execute_process(COMMAND ${CMAKE_CXX_COMPILER} --version OUTPUT_VARIABLE compiler)
  execute_process(COMMAND ${CMAKE_CXX_COMPILER} ${flags} -M -x c++ - INPUT_FILE ${header} OUTPUT_VARIABLE headers
    COMMAND_ERROR_IS_FATAL ANY)
  file(READ ${header} content)
  string(REGEX MATCHALL "/[^ \n]+" headers "${headers}")
  foreach(read ${headers})
    file(SHA256 ${read} hash)
    string(APPEND hashes ${hash})
  endforeach()
  string(SHA256 id "${compiler}|${flags}|${content}|${hashes}")
  string(SUBSTRING ${id} 0 16 id)
  if(NOT "$ENV{XDG_CACHE_HOME}" STREQUAL "")
    set(folder $ENV{XDG_CACHE_HOME}/home-on-air-build)
  else()
    set(folder $ENV{HOME}/.cache/home-on-air-build)
  endif()
  set(precompiled ${folder}/${id}.pch)
  if(NOT EXISTS ${precompiled})
    file(WRITE ${folder}/${id}.h "${content}")
    string(RANDOM LENGTH 8 draft)
    execute_process(COMMAND ${CMAKE_CXX_COMPILER} ${flags} -Xclang -fno-pch-timestamp -fpch-instantiate-templates -x c++-header
      ${folder}/${id}.h -o ${folder}/${draft} COMMAND_ERROR_IS_FATAL ANY)
    execute_process(COMMAND sync ${folder}/${id}.h ${folder}/${draft})  # a power cut could leave them empty for good
    file(RENAME ${folder}/${draft} ${precompiled})  # another checkout may do the same right now
  endif()
  # Look again when a cache was emptied, or packages were installed or updated.
  set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${header} ${precompiled} /var/lib/dpkg/status)
  set(${result} -include-pch ${precompiled} PARENT_SCOPE)
endfunction()
