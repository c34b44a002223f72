# shellcheck shell=bash
# Shared by ./run, ./test, ./bench and ./look: installs what is missing and builds.
root=$(cd "$(dirname "${BASH_SOURCE[0]}")/../.." && pwd)

# Runs a command whose words matter only when it fails, but for a compiler's warnings; what it has to say at once goes to 3.
# Where a terminal looks on, its latest line is seen. With Ctrl+C apt still finishes what it unpacks, so the line goes on
# until it ends.
quietly() {
    local log width status=0
    log=$(mktemp -p "$([ -w /dev/shm ] && echo /dev/shm || echo "${TMPDIR:-/tmp}")") # a disk may be full
    # shellcheck disable=SC2064
    trap "rm -f '$log'; exit 130" INT
    if [ -t 2 ]; then
        width=$(($(tput cols 2>/dev/null || echo 80) - 1))
        "$@" 3>&2 2>&1 </dev/null | tee -i "$log" | (
            trap 'printf "\r\e[KStopping, as soon as what has begun is finished…\n" >&2' INT
            while IFS= read -r line || [ $? -gt 128 ]; do printf '\r\e[K%.*s' "$width" "$line" >&2; done
        ) || status=$?
        printf '\r\e[K' >&2
    else
        "$@" 3>&2 >"$log" 2>&1 </dev/null || status=$?
    fi
    if [ "$status" != 0 ]; then
        grep -vE '^(\[[0-9]+/[0-9]+\]|(Get|Hit|Ign):)' "$log" | tail -n 80 >&2
    else # below "[3/8] Building…" stands what that step said
        awk '/^\[[0-9]+\/[0-9]+\] / { step = 1; said = ""; next }
            step { said = said $0 "\n" }
            step && /warning: |\[-W/ { step = 2 }
            step == 2 { printf "%s", said; said = "" }' "$log" >&2
    fi
    rm -f "$log"
    trap - INT
    return "$status"
}

# apt_install APT-GET… -- PACKAGE…: where another apt is at work, as on a new system it often is, this one waits.
apt_install() {
    local apt=() said status waited=0
    while [ "$1" != -- ]; do
        apt+=("$1")
        shift
    done
    shift
    # For the lists apt can't wait by itself.
    while said=$("${apt[@]}" update 2>&1) && status=0 || status=$?; [ "$status" != 0 ] && [[ $said == *lists/lock* ]]; do
        if [ "$waited" = 0 ]; then echo "Another apt is at work. Waiting for it…" >&3; fi
        if [ $((waited += 2)) -gt 600 ]; then break; fi
        sleep 2
    done
    echo "$said"
    [ "$status" = 0 ] && "${apt[@]}" -o DPkg::Lock::Timeout=600 install -y --no-install-recommends "$@"
}

# Installs the missing packages of packages.txt; asks for rights only when there is something to install.
install_packages() {
    local missing patterns rights=()
    missing=$(comm -23 <(grep '^[a-z]' "$root/packages.txt" | sort -u) \
        <(dpkg-query -W -f '${db:Status-Abbrev}${Package}\n' 2>/dev/null | sed -n 's/^[hi]i //p' | sort -u) | xargs)
    [ -z "$missing" ] && return 0
    mapfile -t patterns < <(grep '^?' "$root/packages.txt")
    printf 'These packages are missing, and are installed now. Together they are up to 400 MB to download:\n%s\n' \
        "$(fmt -w 100 <<<"$missing" | sed 's/^/    /')" >&2
    if [ "$(id -u)" != 0 ] && ! { command -v sudo >/dev/null && rights=(sudo) && sudo true; }; then
        echo "That takes root's rights. As root, run this, then $0 again:" >&2
        echo "    apt-get update && apt-get install --no-install-recommends $missing ${patterns[*]@Q}" >&2
        exit 1
    fi
    rights+=(env DEBIAN_FRONTEND=noninteractive apt-get -q)
    # shellcheck disable=SC2086
    if ! quietly apt_install "${rights[@]}" -- $missing "${patterns[@]}"; then
        echo "The packages could not be installed; above is what apt said. When that is mended, run $0 again." >&2
        exit 1
    fi
}

# build PRESET [TARGET…]: configures once, then builds what changed, and CMake runs again by itself when its files change.
# Two builds in one folder would break each other: the second waits.
build() {
    local preset=$1 folder lock configure configured
    shift
    cd "$root" || exit
    exec {lock}<"$root"
    if ! flock -n "$lock"; then
        echo "Another build is under way in this folder. Waiting for it…" >&2
        flock "$lock"
    fi
    folder=build
    if [ "$preset" != default ]; then folder=build-$preset; fi
    configured=$(sed -n 's/^CMAKE_HOME_DIRECTORY:INTERNAL=//p' "$folder/CMakeCache.txt" 2>/dev/null) || true
    if [ -e "$folder/.ninja_log" ] && [ "$configured" -ef . ]; then
        echo "Building what has changed…" >&2
    else
        echo "Building for the first time. This takes some minutes; later it's seconds…" >&2
    fi
    configure=(quietly cmake --preset "$preset" -DCMAKE_COMPILE_WARNING_AS_ERROR="${CI:-false}")
    if [ "$configured" ] && ! [ "$configured" -ef . ]; then
        configure+=(--fresh) # this folder was moved or copied, and what lies in it still names the other one
    elif [ "$folder/build.ninja" -nt CMakePresets.json ] && grep -q "AS_ERROR:.*=${CI:-false}$" "$folder/CMakeCache.txt"; then
        configure=()
    fi
    if ! { "${configure[@]}" && quietly cmake --build --preset "$preset" ${@:+--target "$@"}; }; then
        echo "The build failed." >&2
        exit 1
    fi
    exec {lock}<&- # the program that starts now is no build
}
