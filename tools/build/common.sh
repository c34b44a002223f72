# Shared by ./run, ./test and ./bench: installs what is missing and builds.
root=$(cd "$(dirname "${BASH_SOURCE[0]}")/../.." && pwd)

# Installs the missing packages of packages.txt; asks for rights only when there is something to install.
install_packages() {
    local wanted missing
    wanted=$(grep -vE '^\s*(#|$)' "$root/packages.txt")
    missing=$(comm -23 <(sort -u <<<"$wanted") \
        <(dpkg-query -W -f '${db:Status-Abbrev}${Package}\n' 2>/dev/null | sed -n 's/^ii //p' | sort -u))
    [ -z "$missing" ] && return 0
    echo "Installing: $(echo $missing)"
    local sudo=()
    if [ "$(id -u)" != 0 ]; then sudo=(sudo); fi
    export DEBIAN_FRONTEND=noninteractive
    "${sudo[@]}" apt-get update -qq
    # shellcheck disable=SC2086
    "${sudo[@]}" apt-get install -y -qq --no-install-recommends $missing >/dev/null
}

# build PRESET [TARGET…]: configures once, then builds what changed. Quiet unless something fails.
build() {
    local preset=$1 log
    shift
    log=$(mktemp)
    cd "$root"
    if ! { cmake --preset "$preset" && cmake --build --preset "$preset" ${@:+--target "$@"}; } >"$log" 2>&1; then
        grep -vE '^\[[0-9]+/[0-9]+\]' "$log" | tail -n 80 >&2
        rm -f "$log"
        echo "The build failed." >&2
        exit 1
    fi
    rm -f "$log"
}
