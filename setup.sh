# What play, check and bench share: a machine that can build the game and show it.
set -euo pipefail
top=$(cd "$(dirname "${BASH_SOURCE[0]}")" && pwd -P) # npm does not find its way through a symbolic link
packed=$top/artifacts/packed                         # how the content was when it was last known to be whole
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
trap 'exit 130' INT # whoever stops a build need not read that it failed

# The libraries that a window needs on Debian, and a virtual display to open it on.
debian_packages="libgl1 libgl1-mesa-dri libglx-mesa0 libx11-6 libxcursor1 libxi6 libxinerama1 libxrandr2 xauth xvfb"

fail() {
  echo "$*" >&2
  exit 1
}

# After a tool has told its reasons.
give_up() {
  fail "$1: see above. Once that is mended, start again."
}

# Everything that building takes, fetched where that is possible.
prepare() {
  command -v dotnet >/dev/null && dotnet --list-sdks | grep '^10\.' >/dev/null ||
    fail "The game needs the .NET 10 SDK: https://dotnet.microsoft.com/download/dotnet/10.0"
  command -v npm >/dev/null || fail "The game needs npm, which brings its fonts and icons: https://nodejs.org"
  install_libraries
  if [ ! "$top/node_modules/.package-lock.json" -nt "$top/package-lock.json" ]; then
    echo "Fetching fonts and icons"
    npm ci --prefix "$top" --no-audit --no-fund --ignore-scripts --prefer-offline --no-update-notifier --loglevel=error >/dev/null ||
      give_up "The fonts and icons could not be fetched"
  fi
}

install_libraries() {
  command -v apt-get >/dev/null && [ "$(id -u)" = 0 ] || return 0
  local missing="" package
  for package in $debian_packages; do
    dpkg-query -W -f '${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing="$missing $package"
  done
  [ -n "$missing" ] || return 0
  echo "Installing$missing"
  { apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing; } </dev/null >/dev/null ||
    fail "These packages could not be installed:$missing"
}

# Says only what is wrong: "dotnet build" would add that it succeeded.
build() {
  dotnet msbuild "$top/$1" -restore -property:Configuration=Release -verbosity:quiet -clp:ErrorsOnly -nologo
}

# The same for a program that people wait for: compiled for this machine beforehand, it starts in two thirds of the time.
publish() {
  dotnet publish "$top/$1" --configuration Release --verbosity quiet -clp:ErrorsOnly
}

has_display() {
  [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]
}

# Runs a program that draws. Where there is no display, a virtual one takes its place.
with_display() {
  if has_display; then
    "$@"
  elif command -v xvfb-run >/dev/null; then
    xvfb-run -a -s "-screen 0 1440x2560x24" "$@"
  else
    fail "There is no display to show the game on, and no Xvfb that could stand in for one."
  fi
}

# A program of the game, with its arguments.
run() {
  local name=$1 kind=publish
  shift
  [ -d "$top/artifacts/publish/$name" ] || kind=bin
  with_display dotnet "$top/artifacts/$kind/$name/release/$name.dll" "$@"
}

# Another one as soon as a file of the content is gone or cut off.
content_state() {
  { find "$top/content" -type f -exec wc -c {} + 2>/dev/null || true; } | LC_ALL=C sort | cksum
}

keep_content() {
  content_state >"$packed"
}

# Builds and packs only when something is newer than the last time, or the content is not as it was packed.
make_game() {
  local ready=$top/artifacts/ready busy="Another start is building the game. Wait until it is done, then start again."
  if [ ! -e "$ready" ] || [ "$(content_state)" != "$(cat "$packed" 2>/dev/null)" ] ||
    [ -n "$(find "$top/content" -newer "$packed" | head -n 1)" ] ||
    [ -n "$(find "$top"/{src,package-lock.json,Directory.Build.props,Directory.Packages.props} -newer "$ready" | head -n 1)" ]; then
    mkdir -p "$top/artifacts"
    # Two that build side by side would be in each other's way.
    ! ps -o args= -p "$(cat "$ready.new" 2>/dev/null)" 2>/dev/null | grep -qE '(^|[ /])(play|bench)( |$)' ||
      fail "$busy"
    echo $$ >"$ready.new"
    sleep 0.1 # the last one of several that start in the same moment goes on
    [ "$(cat "$ready.new")" = $$ ] || fail "$busy"
    prepare
    echo "Building the game"
    {
      build src/Content &&
        # Compiled beforehand for whoever plays for the first time; whoever changes the game waits for the build alone.
        if [ -e "$ready" ]; then rm -rf "$top/artifacts/publish/Desktop"; else publish src/Desktop; fi
    } || give_up "The game could not be built"
    echo "Packing its content"
    # Faults of the content are told, and looked for anew at the next start; the game starts with what there is.
    if run Content >/dev/null; then
      keep_content
      mv "$ready.new" "$ready"
    else
      [ $? = 2 ] || give_up "The game's content could not be packed"
      rm "$ready.new"
    fi
  fi
}
