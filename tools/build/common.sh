# shellcheck shell=bash
# Shared by ./run, ./test, ./bench and ./look: installs what is missing and builds.
root=$(cd "$(dirname "${BASH_SOURCE[0]}")/../.." && pwd)

# Runs a command whose words matter only when it fails. Where a terminal looks on, its latest line is seen. With Ctrl+C
# apt still finishes what it unpacks, so the line goes on until it ends.
quietly() {
    local log width status=0
    log=$(mktemp)
    if [ -t 2 ]; then
        width=$(($(tput cols 2>/dev/null || echo 80) - 1))
        "$@" 2>&1 </dev/null | tee -i "$log" | (
            trap 'printf "\r\e[KStopping, as soon as what has begun is finished…\n" >&2' INT
            while IFS= read -r line || [ $? -gt 128 ]; do printf '\r\e[K%.*s' "$width" "$line" >&2; done
        ) || status=$?
        printf '\r\e[K' >&2
    else
        "$@" >"$log" 2>&1 </dev/null || status=$?
    fi
    if [ "$status" != 0 ]; then grep -vE '^(\[[0-9]+/[0-9]+\]|(Get|Hit|Ign):)' "$log" | tail -n 80 >&2; fi
    rm -f "$log"
    return "$status"
}

# For the lists alone apt can't wait until another apt is done.
update_lists() {
    local said status=0
    while said=$("$@" update 2>&1) || status=$?; [ "$status" != 0 ] && grep -q "Could not get lock" <<<"$said"; do
        echo "Another apt is at work. Waiting for it…"
        sleep 2
        status=0
    done
    echo "$said"
    return "$status"
}

# Installs the missing packages of packages.txt; asks for rights only when there is something to install.
install_packages() {
    local wanted missing rights=()
    wanted=$(. /etc/os-release && awk -v debian="${VERSION_ID:-0}" '!/^(#|$)/ && $2 <= debian { print $1 }' "$root/packages.txt")
    missing=$(comm -23 <(sort -u <<<"$wanted") \
        <(dpkg-query -W -f '${db:Status-Abbrev}${Package}\n' 2>/dev/null | sed -n 's/^ii //p' | sort -u) | xargs)
    [ -z "$missing" ] && return 0
    printf 'These packages are missing, and are installed now. Together they are up to 400 MB to download:\n%s\n' \
        "$(fmt -w 100 <<<"$missing" | sed 's/^/    /')" >&2
    if [ "$(id -u)" != 0 ] && ! { command -v sudo >/dev/null && rights=(sudo) && sudo true; }; then
        echo "That takes root's rights. As root, run this, then $0 again:" >&2
        echo "    apt-get update && apt-get install --no-install-recommends $missing" >&2
        exit 1
    fi
    # Another apt may be at work: on a new system it often is.
    rights+=(env DEBIAN_FRONTEND=noninteractive apt-get -q -o DPkg::Lock::Timeout=600)
    trap 'exit 130' INT
    # shellcheck disable=SC2086
    if ! { quietly update_lists "${rights[@]}" && quietly "${rights[@]}" install -y --no-install-recommends $missing; }; then
        echo "The packages could not be installed; above is what apt said. When that is mended, run $0 again." >&2
        exit 1
    fi
    trap - INT
}

# build PRESET [TARGET…]: configures once, then builds what changed, and CMake runs again by itself when its files change.
# Two builds in one folder would break each other: the second waits.
build() {
    local preset=$1 folder lock configure
    shift
    cd "$root" || exit
    exec {lock}<"$root"
    if ! flock -n "$lock"; then
        echo "Another build is under way in this folder. Waiting for it…" >&2
        flock "$lock"
    fi
    folder=build
    if [ "$preset" != default ]; then folder=build-$preset; fi
    if [ -e "$folder/.ninja_log" ]; then
        echo "Building what has changed…" >&2
    else
        echo "Building for the first time. This takes some minutes; later it's seconds…" >&2
    fi
    configure=(quietly cmake --preset "$preset" -DCMAKE_COMPILE_WARNING_AS_ERROR="${CI:-false}")
    if [ "$folder/build.ninja" -nt CMakePresets.json ] && grep -q "AS_ERROR:.*=${CI:-false}$" "$folder/CMakeCache.txt"; then
        configure=()
    fi
    if ! { "${configure[@]}" && quietly cmake --build --preset "$preset" ${@:+--target "$@"}; }; then
        echo "The build failed." >&2
        exit 1
    fi
    exec {lock}<&- # the program that starts now is no build
}
