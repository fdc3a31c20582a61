// Stands in for a module that react-native-svg `require`s on Android only. With the real one, the bundler puts
// every part of react-native-web that any screen uses into the first script.
export default null;
