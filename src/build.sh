# What ./play, ./test and ./bench share: each thing is built when its code has changed, and what the machine lacks is installed.

# bring WHAT PACKAGE...: with apt where that is possible. Otherwise one sentence says what to do.
bring() {
  local what=$1 as=; shift
  if command -v apt-get >/dev/null; then
    [ "$(id -u)" = 0 ] || as=sudo
    if [ -z "$as" ] || { command -v sudo >/dev/null && { [ -t 0 ] || sudo -n true 2>/dev/null; }; }; then
      echo "Installing $what ..."
      mkdir -p out
      { $as apt-get update -qq && DEBIAN_FRONTEND=noninteractive $as apt-get install -y -qq "$@"; } >out/install.log 2>&1 && return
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
  dotnet --list-sdks 2>/dev/null | grep -q '^10\.' || bring "the .NET SDK 10 from https://dot.net" dotnet-sdk-10.0
}

# fresh NAME FOLDER...: whether nothing in the folders has changed since NAME was built.
fresh() {
  local stamp=out/$1.built; shift
  [ -e "$stamp" ] && [ -z "$(find "$@" Directory.Build.props src/*.props \( -name bin -o -name obj \) -prune -o -type f -newer "$stamp" -print -quit)" ]
}

# build NAME PROJECT FOLDER...: compiles a project. What makes pictures or sounds is run, what will be played or timed is laid into out/NAME.
build() {
  local name=$1 project=$2 way=build log; shift 2
  fresh "$name" "$@" && return
  sdk
  mkdir -p out
  touch "out/$name.building"
  echo "Building $name ..."
  case $name in game|bench) way="publish -o out/$name" ;; esac
  log=$(dotnet $way "$project" -c Release -v q -clp:NoSummary 2>&1) || { echo "$log" | grep -E 'error|warn' | sort -u >&2; echo "$name could not be built." >&2; exit 1; }
  case $name in pictures|sounds) dotnet "$project/bin/Release/net10.0/$(basename "$project").dll" || exit 1 ;; esac
  mv "out/$name.building" "out/$name.built"
}

window_libraries() {
  libraries libGL.so.1:libgl1 libX11.so.6:libx11-6 libXrandr.so.2:libxrandr2 libXext.so.6:libxext6 libXfixes.so.3:libxfixes3 libXcursor.so.1:libxcursor1 libXi.so.6:libxi6 libasound.so.2:libasound2
}

virtual_screen() {
  command -v xvfb-run >/dev/null && command -v xauth >/dev/null || bring "a virtual screen" xvfb xauth libgl1-mesa-dri
}

# on_screen COMMAND...: on the screen there is, or else on a virtual one.
on_screen() {
  window_libraries
  if [ -n "${DISPLAY:-}" ]; then "$@"; return; fi
  virtual_screen
  xvfb-run -a -s "-screen 0 1280x1100x24" "$@"
}

build_game() {
  if [ -d src/Art ]; then build pictures src/Art src/Art; fi
  if [ -d src/Sound ]; then build sounds src/Sound src/Sound src/Art/Workshop.cs; fi
  build game src/Desktop src/Engine src/Game src/Content src/Desktop src/Art/Scenes/WorldWay.cs
}
