# Shared by play, check and bench: prepares the machine, and builds and runs the game.
set -euo pipefail
top=$(cd "$(dirname "${BASH_SOURCE[0]}")" && pwd -P) # npm does not work behind a symbolic link
packed=$top/artifacts/packed                         # checksum of the content when it was last known to be complete
ready=$top/artifacts/ready                           # written when the game was last built and packed
building=$top/artifacts/building                     # process of the script that is building. It removes the file afterwards
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
trap 'exit 130' INT # no error message when the user stops a build
trap 'kill 0' HUP   # when the terminal is closed, a virtual display would stay

# The libraries that a window needs on Debian, and a virtual display to open it on.
debian_packages="libgl1 libgl1-mesa-dri libglx-mesa0 libx11-6 libxcursor1 libxi6 libxinerama1 libxrandr2 xauth xvfb"

fail() {
  echo "$*" >&2
  exit 1
}

# Ends the script when a tool has failed and has already printed why.
give_up() {
  fail "$1: see the errors above. Correct them, then start again."
}

# Prints the command line of a process. Git Bash has no "ps -o", and macOS no /proc.
command_line() {
  { tr '\0' ' ' <"/proc/$1/cmdline" || ps -o args= -p "$1"; } 2>/dev/null
}

# Lets only one script at a time fetch and build, because two would disturb each other. Fails while another one does.
claim_build() {
  local other
  other=$(cat "$building" 2>/dev/null || true)
  # In a container, a script often has the same number as the interrupted one before it.
  if [ "${other:-$$}" != $$ ] && command_line "$other" | grep -qE '(^|[ /])(play|check|bench)( |$)'; then return 1; fi
  mkdir -p "$top/artifacts" && echo $$ >"$building" || exit
  sleep 0.1 # the last one of several that start in the same moment goes on
  [ "$(cat "$building")" = $$ ]
}

# Checks what building needs, and installs what can be installed here.
prepare() {
  command -v dotnet >/dev/null && dotnet --list-sdks | grep '^10\.' >/dev/null ||
    fail "The game needs the .NET 10 SDK: https://dotnet.microsoft.com/download/dotnet/10.0"
  command -v npm >/dev/null || fail "The game needs npm, which brings its fonts and icons: https://nodejs.org"
  if ! claim_build; then
    echo "Waiting until another start has built the game"
    until claim_build; do sleep 1; done
  fi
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

# Runs a command of the SDK in the project's folder. A global.json in the user's current folder could demand another version.
# Each command ends before it would pay to profile the SDK's code.
sdk() {
  (cd "$top" && DOTNET_TieredPGO=0 dotnet "$@")
}

# Prints errors only. "dotnet build" would also print that it succeeded.
build() {
  sdk msbuild "$1" -restore -property:Configuration=Release -verbosity:quiet -clp:ErrorsOnly -nologo
}

# The same for a program that people wait for. It is compiled to machine code, and so starts in two thirds of the time.
publish() {
  sdk publish "$1" --configuration Release --verbosity quiet -clp:ErrorsOnly
}

has_display() {
  [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]
}

# Runs a program that draws. Where there is no display, it gets a virtual one.
with_display() {
  if has_display; then
    "$@"
  elif command -v xvfb-run >/dev/null; then
    xvfb-run -a -s "-screen 0 1440x2560x24" "$@"
  else
    fail "There is no display to show the game on, and no Xvfb for a virtual one."
  fi
}

# Runs one of the game's programs with these arguments.
run() {
  local name=$1 kind=publish
  shift
  [ -d "$top/artifacts/publish/$name" ] || kind=bin
  with_display dotnet "$top/artifacts/$kind/$name/release/$name.dll" "$@"
}

# Prints a checksum of the names and sizes of all content files. It changes when a file is missing or was cut off.
content_state() {
  { find "$top/content" -type f -exec wc -c {} + 2>/dev/null || true; } | LC_ALL=C sort | cksum
}

keep_content() {
  content_state >"$packed"
}

# Whether the game was built from the present sources, and its content is still as it was packed or updated.
is_ready() {
  [ -e "$ready" ] && [ "$(content_state)" = "$(cat "$packed" 2>/dev/null)" ] &&
    [ -z "$(find "$top/content" -newer "$packed" | head -n 1)" ] &&
    [ -z "$(find "$top"/{src,package-lock.json,Directory.Build.props,Directory.Packages.props} -newer "$ready" | head -n 1)" ]
}

# Builds the game and packs its content, but only if that is needed.
make_game() {
  if is_ready; then return; fi
  prepare
  # Another start may just have done it.
  if is_ready; then
    rm "$building"
    return
  fi
  echo "Building the game"
  {
    build src/Content &&
      # The first start compiles to machine code, for players. Later ones follow changes of the source, where a plain build takes less time.
      if [ -e "$ready" ]; then rm -rf "$top/artifacts/publish/Desktop"; else publish src/Desktop; fi
  } || give_up "The game could not be built"
  echo "Packing its content"
  # If the content has faults, they are printed and the game starts with what there is. The next start then packs it again.
  if run Content >/dev/null; then
    keep_content
    mv "$building" "$ready"
  else
    [ $? = 2 ] || give_up "The game's content could not be packed"
    rm "$building"
  fi
}
