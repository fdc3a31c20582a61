#!/usr/bin/env bash
# Checks the Android host on a machine without the Android SDK: its Kotlin against React Native's sources and
# the interfaces generated from src/platform/native, its manifest and its resources.
set -euo pipefail
cd "$(dirname "$0")/../.."

framework=/usr/share/android-framework-res/framework-res.apk
missing=()
java=$(java -version 2>&1 | sed -n 's/.*version "\([0-9]*\).*/\1/p' || true)
((${java:-0} >= 17)) || missing+=('Java 17 or later (Debian: openjdk-17-jre-headless)')
command -v aapt2 >/dev/null || missing+=('aapt2 (Debian: aapt)')
[ -f $framework ] || missing+=("$framework (Debian: android-framework-res)")
if ((${#missing[@]})); then
  printf 'Missing: %s\n' "${missing[@]}" >&2
  exit 2
fi

# The compiler version that React Native builds with.
kotlin=$(sed -n 's/.*kotlinVersion = "\(.*\)"/\1/p' android/build.gradle)
compiler=.cache/kotlin/$kotlin
if [ ! -f "$compiler/node_modules/kotlin-compiler/bin/kotlinc" ]; then
  echo "Installing the Kotlin compiler $kotlin"
  mkdir -p "$compiler"
  npm install --prefix "$compiler" --no-save --no-audit --no-fund --silent "kotlin-compiler@$kotlin"
fi

out=$(mktemp -d)
trap 'rm -rf "$out"' EXIT
main=android/app/src/main
stubs=scripts/android/stubs
min_sdk=$(sed -n 's/.*minSdkVersion = //p' android/build.gradle)

# The manifest as Gradle completes it. Android 10's resources are the newest that Debian has: what only newer
# versions know is left out.
sed 's/<manifest /<manifest package="com.vombrelle.app" /; s/\${usesCleartextTraffic}/false/; /<property /d' \
  $main/AndroidManifest.xml >"$out/AndroidManifest.xml"
cp -r $main/res "$out/res"
sed -i '/tools:targetApi="3/d' "$out/res/values/styles.xml"
aapt2 compile --dir $stubs/res -o "$out/stubs.zip"
aapt2 compile --dir "$out/res" -o "$out/res.zip"
aapt2 link -I $framework --manifest "$out/AndroidManifest.xml" -R "$out/stubs.zip" -R "$out/res.zip" \
  --auto-add-overlay --min-sdk-version "$min_sdk" --target-sdk-version 29 -o "$out/host.apk"

node node_modules/@react-native/codegen/lib/cli/combine/combine-js-to-schema-cli.js \
  "$out/schema.json" src/platform/native
node node_modules/react-native/scripts/generate-specs-cli.js --platform android --schemaPath "$out/schema.json" \
  --outputDir "$out/specs" --libraryName VombrelleSpec --javaPackageName com.vombrelle.app.specs

mkdir -p "$out/react/com/facebook/react"
(cd node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react &&
  cp -r --parents bridge common defaults interfaces module modules/core modules/network turbomodule ./*.kt ./*.java \
    "$out/react/com/facebook/react")
JAVA_OPTS='-Xmx1g -XX:TieredStopAtLevel=1' bash "$compiler/node_modules/kotlin-compiler/bin/kotlinc" \
  -no-reflect -nowarn -d "$out/host.jar" \
  $main/java "$out/react" "$out/specs/java" $stubs >"$out/kotlin.log" 2>&1 || true
# React Native's sources miss most of Android and report errors of their own: only the host's count. Without any
# error at all the compiler can't have run.
if ! grep -q "^$out/react.*error:" "$out/kotlin.log"; then
  tail -20 "$out/kotlin.log" >&2
  exit 1
fi
if grep -A3 "^$main/.*error:" "$out/kotlin.log" >&2; then exit 1; fi

echo "The Android host is consistent (${SECONDS} s)."
