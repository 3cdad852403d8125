#!/usr/bin/env bash
# Builds with warnings as errors, runs every test, starts the built program in its window and as a server.
# Ends with the line "N passed, N failed" and with status 0 only when nothing failed.
set -u
cd "$(dirname "$0")" || exit 1
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_CLI_UI_LANGUAGE=en
logs=$(mktemp -d)
trap 'rm -rf "$logs"' EXIT
passed=0 failed=0

finish() {
  echo "$passed passed, $failed failed"
  ((failed == 0)) && exit 0 || exit 1
}

check() { # NAME COMMAND...: runs one check and counts its result
  local name=$1
  shift
  if "$@" >"$logs/check" 2>&1; then
    passed=$((passed + 1))
    echo "ok      $name"
  else
    failed=$((failed + 1))
    echo "FAILED  $name"
    tail -n 60 "$logs/check"
  fi
}

command -v dotnet >/dev/null || { echo "Please install the .NET 10 SDK: https://dotnet.microsoft.com/download"; failed=1; finish; }

# A virtual screen with a software renderer, and a sound device that discards its input.
# If they can't be installed, the checks that need them are skipped; in CI all checks must run.
libraries=/usr/lib/$(uname -m)-linux-gnu
has_screen() { command -v Xvfb >/dev/null && [[ -e $libraries/dri/swrast_dri.so ]]; }
has_sound() { [[ -e $libraries/libasound.so.2 ]]; }
missing=()
has_screen || missing+=(xvfb libgl1-mesa-dri libgl1)
# The name of the sound library's own package varies between systems, so a package that depends on it is installed.
has_sound || missing+=(alsa-utils)
if ((${#missing[@]} && EUID == 0)) && command -v apt-get >/dev/null; then
  { apt-get update -qq && apt-get install -y -qq --no-install-recommends "${missing[@]}"; } >"$logs/apt" 2>&1 || tail -n 5 "$logs/apt"
fi
if ! { has_screen && has_sound; } && [[ -n ${CI-} ]]; then
  echo "Please install: ${missing[*]}"
  failed=1
  finish
fi

if has_sound; then
  printf '%s\n' '</usr/share/alsa/alsa.conf>' 'pcm.!default { type null }' >"$logs/sound.conf"
  export ALSA_CONFIG_PATH=$logs/sound.conf PULSE_SERVER=/dev/null
else
  echo "skipped music on a sound device: apt-get install ${missing[*]}"
fi

check "build" dotnet build -c Release -v quiet -p:EnforceCodeStyleInBuild=true
grep -oE '[^/ ]+\.cs\([0-9]+,[0-9]+\): warning .*' "$logs/check" | sed 's/ \[.*//' | sort -u
((failed)) && finish

for project in tests/*/*.Tests.csproj; do
  timeout 1800 dotnet test "$project" -c Release --no-build -v minimal >"$logs/tests" 2>&1
  status=$?
  summary=$(grep -E '(Passed|Failed)! ' "$logs/tests" | tail -n 1)
  ok=$(grep -oP 'Passed: +\K[0-9]+' <<<"$summary") bad=$(grep -oP 'Failed: +\K[0-9]+' <<<"$summary")
  passed=$((passed + ${ok:-0})) failed=$((failed + ${bad:-0}))
  echo "$(basename "$project" .csproj): ${ok:-0} passed, ${bad:-0} failed"
  if ((status != 0)); then
    ((${bad:-0} == 0)) && failed=$((failed + 1))
    grep -vE '^\s+at (System|Xunit|InvokeStub)' "$logs/tests" | tail -n 120
  fi
done

program() { # runs the built program with its own data folder; fails if there is an error in its log
  XDG_DATA_HOME=$logs timeout 90 dotnet app/bin/Release/net10.0/Vortane.dll -exitAfter 6 "$@" 2>&1 | tee "$logs/program"
  local status=${PIPESTATUS[0]}
  ((status == 0)) && ! grep -E '^[0-9:.]+ error: ' "$logs/program"
}

window() {
  exec 3< <(exec Xvfb -displayfd 1 -screen 0 1280x720x24 -nolisten tcp 2>/dev/null)
  local screen=$! number
  read -r -t 20 number <&3 || { echo "no virtual screen"; return 1; }
  DISPLAY=:$number LIBGL_ALWAYS_SOFTWARE=1 program
  local status=$?
  kill "$screen" 2>/dev/null
  return $status
}

if has_screen; then
  check "the program opens its window and ends cleanly" window
else
  echo "skipped the program opens its window: apt-get install ${missing[*]}"
fi
check "the program runs as a server and ends cleanly" program -server -port $((20000 + $$ % 20000))
check "a benchmark that needs a process of its own comes to its end" timeout 180 dotnet run -c Release --no-build --project bench -- whole-battle
finish
