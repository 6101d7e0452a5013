# What ./play, ./test and ./bench share: what the machine lacks is installed, and the rest is left to dotnet.

# bring WHAT PACKAGE...: with apt where that is possible. Otherwise one sentence says what to do.
bring() {
  local what=$1 as=; shift
  if command -v apt-get >/dev/null; then
    [ "$(id -u)" = 0 ] || as=sudo
    if [ -z "$as" ] || { command -v sudo >/dev/null && { [ -t 0 ] || sudo -n true 2>/dev/null; }; }; then
      echo "Installing $what ..."
      mkdir -p out
      { $as apt-get update -qq && $as env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "$@"; } >out/install.log 2>&1 && return
      echo "That has failed: see out/install.log." >&2
    fi
  fi
  echo "Please install $what (on Debian: $*)." >&2
  exit 1
}

# libraries FILE:PACKAGE...
libraries() {
  local known missing=() pair
  known=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p 2>/dev/null) || return 0
  for pair in "$@"; do [[ $known == *"${pair%%:*}"* ]] || missing+=("${pair##*:}"); done
  [ ${#missing[@]} = 0 ] || bring "the libraries that a window needs" "${missing[@]}"
}

sdk() {
  dotnet --list-sdks 2>/dev/null | grep -q '^10\.' && return
  # Debian has no package of it, but some of its relatives do.
  apt-cache show dotnet-sdk-10.0 >/dev/null 2>&1 || { echo "Please install the .NET SDK 10 from https://dot.net." >&2; exit 1; }
  bring "the .NET SDK 10" dotnet-sdk-10.0
}

# build ARGUMENT...
build() {
  sdk
  dotnet "$@" -c Release -nologo -clp:NoSummary || { echo "The build has failed." >&2; exit 1; }
}

# publish PROJECT FOLDER: "-o" would put the whole path into the build, which stumbles over an apostrophe in it.
publish() {
  build publish "$1" -p:PublishDir="../../$2/"
}

# Lays the game into out/game. Whether any code has changed is looked up here, since dotnet takes seconds to find that none has.
build_game() {
  local stamp=out/game/built
  # A folder changes when a file in it is deleted. That of a project also does when the build lays bin and obj there.
  [ -e $stamp ] && [ -z "$(find src Directory.Build.* \( -name bin -o -name obj \) -prune -o \( -type f -o -path 'src/*/*' \) -newer $stamp -print -quit)" ] && return
  mkdir -p out/game
  touch $stamp.soon
  publish src/Desktop out/game
  mv $stamp.soon $stamp
}

window_libraries() {
  libraries libGL.so.1:libgl1 libX11.so.6:libx11-6 libXrandr.so.2:libxrandr2 libXext.so.6:libxext6 libXfixes.so.3:libxfixes3 libXcursor.so.1:libxcursor1 libXi.so.6:libxi6 libasound.so.2:libasound2
  # Without it the game can still play through Xwayland, so a machine that can't have it is not turned away.
  [ -z "${WAYLAND_DISPLAY:-}" ] || (libraries libwayland-egl.so.1:libwayland-egl1)
}

virtual_screen() {
  command -v xvfb-run >/dev/null && command -v xauth >/dev/null || bring "a virtual screen" xvfb xauth libgl1-mesa-dri
}

virtual_hands() {
  command -v openbox >/dev/null && command -v xdotool >/dev/null || bring "a window manager and a virtual mouse" --no-install-recommends openbox xdotool
}

# on_screen COMMAND...: on the screen there is, or else on a virtual one.
on_screen() {
  window_libraries
  if [ -n "${DISPLAY:-}" ]; then "$@"; return; fi
  virtual_screen
  xvfb-run -a -s "-screen 0 1280x1100x24" "$@"
}
