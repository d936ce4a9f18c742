# Sourced by ./play and ./test: names or installs what this machine lacks.

need_dotnet() {
  if ! command -v dotnet >/dev/null 2>&1 && [ -x "$HOME/.dotnet/dotnet" ]; then
    PATH="$HOME/.dotnet:$PATH"
  fi
  if ! command -v dotnet >/dev/null 2>&1 || ! dotnet --list-sdks | grep -q '^10\.'; then
    echo "The .NET 10 SDK is missing. Get it from https://dotnet.microsoft.com/download and run this again." >&2
    exit 1
  fi
  export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
}

# OpenGL in software and, for windows without a screen, a virtual one. Other systems bring their own.
need_graphics() {
  [ "$(uname -s)" = Linux ] || return 0
  missing=
  have_library libEGL.so.1 || missing="$missing libegl1"
  have_library libGL.so.1 || missing="$missing libgl1"
  have_driver || missing="$missing libgl1-mesa-dri"
  command -v Xvfb >/dev/null 2>&1 || missing="$missing xvfb"
  command -v xauth >/dev/null 2>&1 || missing="$missing xauth"
  [ -n "$missing" ] || return 0
  if ! command -v apt-get >/dev/null 2>&1; then
    echo "Missing here, please install what your system calls:$missing" >&2
    return 0
  fi
  as_root=
  if [ "$(id -u)" != 0 ]; then
    if ! sudo -n true 2>/dev/null; then
      echo "Missing here: sudo apt-get install$missing" >&2
      return 0
    fi
    as_root=sudo
  fi
  echo "Installing$missing" >&2
  { $as_root apt-get update && DEBIAN_FRONTEND=noninteractive $as_root apt-get install -y --no-install-recommends $missing; } >/dev/null ||
    echo "That failed. Pictures need:$missing" >&2
}

have_library() { ldconfig -p 2>/dev/null | grep -q "$1" || /sbin/ldconfig -p 2>/dev/null | grep -q "$1"; }
have_driver() {
  for driver in /usr/lib/*/dri/*_dri.so /usr/lib/dri/*_dri.so; do
    if [ -e "$driver" ]; then return 0; fi
  done
  return 1
}
