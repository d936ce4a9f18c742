// Plays the first upgrade and chats, against a server of its own, with libraries that know nothing of the game but its .proto files.
import assert from "node:assert/strict";
import { spawn } from "node:child_process";
import { EventEmitter, on, once } from "node:events";
import { mkdtempSync, readdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { fileURLToPath } from "node:url";
import { Client } from "@stomp/stompjs";
import protobuf from "protobufjs";
import WebSocket from "ws";

const project = fileURLToPath(new URL("../..", import.meta.url));
/**
 * One limit of five minutes, counted from here, is shared by the requests and by the waits that
 * take this signal.
 */
const signal = AbortSignal.timeout(300_000); // the server may have to be built first
const wire = loadWire(join(project, "wire"));
const world = mkdtempSync(join(tmpdir(), "tarvenor-foreign-"));
/**
 * Port 0 lets the system choose a free port, so the address is known only from the server's
 * output, which is why stdout is piped.
 */
const server = spawn("dotnet", ["run", "--project", join(project, "src/Tarvenor.Server"), "--", "--data", world, "--port", "0", "--pace", "4"],
  { stdio: ["ignore", "pipe", "inherit"] });
/**
 * Listening starts before anything can fail. If the server ended early and the listener were added
 * only after kill, the wait would never finish.
 */
const ended = once(server, "exit");
try {
  await play(await addressOf(server));
} finally {
  server.kill();
  // The folder is removed only after the process has exited, as the server may still be using its
  // files.
  await ended;
  rmSync(world, { recursive: true });
}

async function play(url) {
  const cookie = await logIn(url);
  // The subscription must stand before the upgrade is ordered, or the push that ends the loop
  // below could be missed.
  const { stomp, pushed } = await listen(url, cookie);
  const state = await ask(url, cookie, "load/current");
  // Decoded enum fields are numbers, so the name is first looked up in the schema.
  const farm = state.building.find(b => b.buildingType === wire.lookupEnum("shared.BuildingType").values.BuildingType_FARM);
  console.log(`Logged in: ${state.building.length} buildings, a farm of level ${farm.level}.`);

  const order = wire.lookupType("request.Building").encode({ slotId: farm.slotId }).finish();
  assert.ok((await ask(url, cookie, "buildings/upgrade", order)).levelChange, "the work has begun");
  // Each item is the argument array of one event, hence the brackets. Other records are skipped: a
  // farm of level 1 ends the loop only with a Building record for the same slot at level 2.
  for await (const [record] of pushed) {
    if (record.$type.name === "Building" && record.slotId === farm.slotId && record.level === farm.level + 1) break;
  }
  console.log(`Pushed: the farm has level ${farm.level + 1}.`);
  await stomp.deactivate();
  await chat(url, cookie);
}

// Two players talk; the second one finds in the history what the first one wrote.
async function chat(url, cookie) {
  const first = await enterChat(url, cookie);
  await first.request("chat", "send", { message: "Привет 😀", customData: {} });
  const second = await enterChat(url, await logIn(url, "neighbour"));
  const { payload } = (await second.request("chat/rpc", "get-history", { maxMessages: 100 }))["get-history"];
  assert.equal(payload.messages.at(-1).text, "Привет 😀");
  // The wait is set up before the second player writes, since an event emitted without a listener
  // is lost.
  const heard = once(first.heard, "send", { signal });
  // Claims the first player's id as sender; the server must put in another one and replace the
  // angle brackets.
  await second.request("chat", "send", { user: payload.messages[0].user, message: "<b>hello", customData: {} });
  const [line] = await heard;
  assert.equal(line.message, "‹b›hello");
  assert.notEqual(line.user, payload.messages[0].user, "nobody writes under another player's name");
  await Promise.all([first.stomp.deactivate(), second.stomp.deactivate()]);
  console.log("Chatted: two players have read each other's lines.");
}

async function enterChat(url, cookie) {
  const { authToken } = await ask(url, cookie, "socketserver/token");
  const heard = new EventEmitter();
  const stomp = new Client({
    webSocketFactory: () => new WebSocket(`${url.replace("http", "ws")}/chat`),
    connectHeaders: { passcode: authToken },
    reconnectDelay: 0,
    // Frames are passed on under the name of their method, so callers wait for a method and not
    // for a frame.
    onConnect: () => stomp.subscribe("/queue/", frame => heard.emit(frame.headers["X-SocketServer-Method"], JSON.parse(frame.body)), { id: "sub-0" }),
  });
  // Created before activate, so that the greeting cannot arrive unheard.
  const connected = once(heard, "connected", { signal });
  stomp.activate();
  await connected;
  let receipts = 0;
  // Returns what the server has sent until it confirmed the request, by method.
  async function request(plugin, method, body) {
    // The counter gives each request its own receipt (ask-1, ask-2), so a confirmation ends only
    // the request it belongs to.
    const receipt = `ask-${++receipts}`, answers = {};
    // Keeps the last body if several arrive for the method. It may also come from another player's
    // line, as the listener goes by method name alone.
    const note = answer => { answers[method] = answer; };
    heard.on(method, note);
    await new Promise(resolve => {
      stomp.watchForReceipt(receipt, resolve);
      const headers = { receipt, "X-SocketServer-Plugin": plugin, "X-SocketServer-Method": method, "X-SocketServer-Topic": "global" };
      stomp.publish({ destination: "/queue/", headers, body: JSON.stringify(body) });
    });
    heard.off(method, note);
    return answers;
  }
  return { stomp, heard, request };
}

/**
 * Gets an account for the device id, then logs in with its name and password. The chat passes
 * another id to play a second player.
 */
async function logIn(url, device = "foreign") {
  const account = await (await fetch(`${url}/master/direct-play?deviceId=${device}`, { method: "POST", body: "{}", signal })).json();
  const answer = await fetch(`${url}/login`, { method: "POST", body: new URLSearchParams({ username: account.name, password: account.password }), signal });
  assert.equal((await read(answer)).status, 0, "the login is accepted");
  // Keeps the name and value and drops the attributes: "a=b; Path=/" becomes "a=b".
  return answer.headers.get("set-cookie").split(";")[0];
}

async function ask(url, cookie, address, body = Uint8Array.of(0x10)) {
  return read(await fetch(`${url}/${address}`, { method: "POST", headers: { cookie, "content-type": "application/x-protobuf" }, body, signal }));
}

/**
 * The response header names the message type, so callers get whatever the server chose to send and
 * must check the fields they need.
 */
async function read(answer) {
  assert.equal(answer.status, 200);
  return wire.lookupType(answer.headers.get("x-protobuf-message")).decode(new Uint8Array(await answer.arrayBuffer()));
}

// Returns when the server has confirmed the subscription, so that no push is missed.
async function listen(url, cookie) {
  const events = new EventEmitter();
  // Collects records from this moment on, so those that arrive before the caller starts its loop
  // wait in the queue.
  const pushed = on(events, "record", { signal });
  const stomp = new Client({
    webSocketFactory: () => new WebSocket(`${url.replace("http", "ws")}/tarvenor/notification-ws/websocket`, { headers: { cookie } }),
    reconnectDelay: 0,
    onConnect() {
      stomp.watchForReceipt("subscribed", () => events.emit("subscribed"));
      stomp.subscribe("/user/queue/tarvenor/notification", frame => {
        const list = wire.lookupType(frame.headers._msg_type_name_).decode(frame.binaryBody);
        // Decoding takes two steps: the list holds entries, and each entry carries its own type
        // name and bytes.
        for (const entry of list.notification) events.emit("record", wire.lookupType(entry.type).decode(entry.data));
      }, { receipt: "subscribed" });
    },
  });
  stomp.activate();
  await once(events, "subscribed", { signal });
  return { stomp, pushed };
}

/**
 * Takes the last word of the announcing line and cuts it down to scheme, host and port. If the
 * output ends without that line, it throws.
 */
async function addressOf(process) {
  for await (const line of createInterface({ input: process.stdout, signal })) {
    if (line.startsWith("Master server: ")) return new URL(line.split(" ").at(-1)).origin;
  }
  throw new Error("The server did not start.");
}

function loadWire(folder) {
  const root = new protobuf.Root();
  // Imports are resolved from the wire folder itself, whichever file they stand in.
  root.resolvePath = (_, file) => join(folder, file);
  // keepCase leaves the field names as the .proto files spell them; otherwise names with
  // underscores would be turned into camel case.
  return root.loadSync(readdirSync(folder, { recursive: true }).filter(file => file.endsWith(".proto")), { keepCase: true });
}
