# Functions that ./play, ./test and ./bench share. They install what is missing on this computer, and leave the rest to dotnet.

# Lets the .NET SDK run without the ICU library, which minimal systems lack.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

# Microsoft's installation script puts the SDK into this folder, but doesn't add it to PATH permanently.
PATH=$PATH:~/.dotnet

# install_packages DESCRIPTION PACKAGE...
# Installs Debian packages if possible. Otherwise, tells the user what to install, and exits.
install_packages() {
  local description=$1 sudo=; shift
  if command -v apt-get >/dev/null; then
    [ "$(id -u)" = 0 ] || sudo=sudo
    if [ -z "$sudo" ] || { command -v sudo >/dev/null && { [ -t 0 ] || sudo -n true 2>/dev/null; }; }; then
      echo "Installing $description ..."
      mkdir -p out
      # The installation can succeed even if the update fails, for example because of one outdated source. It waits for up to five minutes
      # while other packages are being installed, such as automatic updates. A single sudo asks for the password only once.
      $sudo sh -c "apt-get update -qq; DEBIAN_FRONTEND=noninteractive apt-get install -y -qq -o DPkg::Lock::Timeout=300 $*" >out/install.log 2>&1 && return
      echo "The installation has failed. See out/install.log for the reason." >&2
    fi
  fi
  echo "Please install $description (on Debian: $*)." >&2
  exit 1
}

# install_libraries FILE:PACKAGE...
# Installs the packages whose library files are missing.
install_libraries() {
  local known missing=() pair
  known=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p 2>/dev/null) || return 0
  for pair in "$@"; do [[ $known == *"${pair%%:*}"* ]] || missing+=("${pair##*:}"); done
  [ ${#missing[@]} = 0 ] || install_packages "the libraries that a window needs" "${missing[@]}"
}

install_sdk() {
  dotnet --list-sdks 2>/dev/null | grep -q '^10\.' && return
  # Debian has no package of the SDK, but some distributions based on Debian do.
  apt-cache show dotnet-sdk-10.0 >/dev/null 2>&1 || { echo "Please install the .NET SDK 10 from https://dot.net." >&2; exit 1; }
  install_packages "the .NET SDK 10" dotnet-sdk-10.0
}

install_window_libraries() {
  # libasound2-dev also installs libasound.so.2, whose own package is called libasound2 or libasound2t64, depending on the system.
  install_libraries libGL.so.1:libgl1 libX11.so.6:libx11-6 libXrandr.so.2:libxrandr2 libXext.so.6:libxext6 libXfixes.so.3:libxfixes3 libXcursor.so.1:libxcursor1 libasound.so.2:libasound2-dev
  # If this library can't be installed, the game still works through Xwayland. The subshell keeps the script running then.
  [ -z "${WAYLAND_DISPLAY:-}" ] || (install_libraries libwayland-egl.so.1:libwayland-egl1)
}

install_virtual_screen() {
  command -v xvfb-run >/dev/null && command -v xauth >/dev/null || install_packages "a virtual screen" xvfb xauth libgl1-mesa-dri
}

# Installs the programs that the tests of the window need. Systems other than Linux skip these tests.
install_window_test_tools() {
  [ "$(uname)" = Linux ] || return 0
  install_virtual_screen
  command -v openbox >/dev/null && command -v xdotool >/dev/null || install_packages "a window manager and a virtual mouse" --no-install-recommends openbox xdotool
}

# build ARGUMENT...
# Runs dotnet with these arguments, for a release build.
build() {
  install_sdk
  dotnet "$@" -c Release -nologo -clp:NoSummary || { echo "The build has failed." >&2; exit 1; }
}

# publish PROJECT FOLDER
# Sets PublishDir instead of "-o", which fails if the path of the project contains an apostrophe.
publish() {
  build publish "$1" -p:PublishDir="../../$2/"
}

# Builds the game into out/game. Checks for changes by itself, since dotnet takes seconds to find that there are none.
build_game() {
  local stamp=out/game/built
  # A folder's date changes when a file in it is deleted. The dates of the project folders are ignored, because the build changes them when
  # it creates bin and obj.
  [ -e $stamp ] && [ -z "$(find src Directory.Build.* \( -name bin -o -name obj \) -prune -o \( -type f -o -path 'src/*/*' \) -newer $stamp -print)" ] && return
  mkdir -p out/game
  touch $stamp.soon
  publish src/Desktop out/game
  mv $stamp.soon $stamp
}

# run_on_screen COMMAND...
# Runs a command on the current screen, or on a virtual one if a Linux system has none.
run_on_screen() {
  install_window_libraries
  if [ -n "${DISPLAY:-}" ] || [ "$(uname)" != Linux ]; then "$@"; return; fi
  install_virtual_screen
  xvfb-run -a -s "-screen 0 1280x1200x24" "$@"
}
