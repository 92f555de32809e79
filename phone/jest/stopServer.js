// Kills the server process that the global setup kept in `globalThis`.
module.exports = () => void globalThis.localServer.kill();
