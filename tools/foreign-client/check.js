// Plays the first upgrade against a server of its own, with libraries that know nothing of the game but its .proto files.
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
const signal = AbortSignal.timeout(300_000); // the server may have to be built first
const wire = loadWire(join(project, "wire"));
const world = mkdtempSync(join(tmpdir(), "tarvenor-foreign-"));
const server = spawn("dotnet", ["run", "--project", join(project, "src/Tarvenor.Server"), "--", "--data", world, "--port", "0", "--pace", "4"],
  { stdio: ["ignore", "pipe", "inherit"] });
const ended = once(server, "exit");
try {
  await play(await addressOf(server));
} finally {
  server.kill();
  await ended;
  rmSync(world, { recursive: true });
}

async function play(url) {
  const cookie = await logIn(url);
  const { stomp, pushed } = await listen(url, cookie);
  const state = await ask(url, cookie, "load/current");
  const farm = state.building.find(b => b.buildingType === wire.lookupEnum("shared.BuildingType").values.BuildingType_FARM);
  console.log(`Logged in: ${state.building.length} buildings, a farm of level ${farm.level}.`);

  const order = wire.lookupType("request.Building").encode({ slotId: farm.slotId }).finish();
  assert.ok((await ask(url, cookie, "buildings/upgrade", order)).levelChange, "the work has begun");
  for await (const [record] of pushed) {
    if (record.$type.name === "Building" && record.slotId === farm.slotId && record.level === farm.level + 1) break;
  }
  console.log(`Pushed: the farm has level ${farm.level + 1}.`);
  await stomp.deactivate();
}

async function logIn(url) {
  const account = await (await fetch(`${url}/master/direct-play?deviceId=foreign`, { method: "POST", body: "{}", signal })).json();
  const answer = await fetch(`${url}/login`, { method: "POST", body: new URLSearchParams({ username: account.name, password: account.password }), signal });
  assert.equal((await read(answer)).status, 0, "the login is accepted");
  return answer.headers.get("set-cookie").split(";")[0];
}

async function ask(url, cookie, address, body = Uint8Array.of(0x10)) {
  return read(await fetch(`${url}/${address}`, { method: "POST", headers: { cookie, "content-type": "application/x-protobuf" }, body, signal }));
}

async function read(answer) {
  assert.equal(answer.status, 200);
  return wire.lookupType(answer.headers.get("x-protobuf-message")).decode(new Uint8Array(await answer.arrayBuffer()));
}

// Returns when the server has confirmed the subscription, so that no push is missed.
async function listen(url, cookie) {
  const events = new EventEmitter();
  const pushed = on(events, "record", { signal });
  const stomp = new Client({
    webSocketFactory: () => new WebSocket(`${url.replace("http", "ws")}/tarvenor/notification-ws/websocket`, { headers: { cookie } }),
    reconnectDelay: 0,
    onConnect() {
      stomp.watchForReceipt("subscribed", () => events.emit("subscribed"));
      stomp.subscribe("/user/queue/tarvenor/notification", frame => {
        const list = wire.lookupType(frame.headers._msg_type_name_).decode(frame.binaryBody);
        for (const entry of list.notification) events.emit("record", wire.lookupType(entry.type).decode(entry.data));
      }, { receipt: "subscribed" });
    },
  });
  stomp.activate();
  await once(events, "subscribed", { signal });
  return { stomp, pushed };
}

async function addressOf(process) {
  for await (const line of createInterface({ input: process.stdout, signal })) {
    if (line.startsWith("Master server: ")) return new URL(line.split(" ").at(-1)).origin;
  }
  throw new Error("The server did not start.");
}

function loadWire(folder) {
  const root = new protobuf.Root();
  root.resolvePath = (_, file) => join(folder, file);
  return root.loadSync(readdirSync(folder, { recursive: true }).filter(file => file.endsWith(".proto")), { keepCase: true });
}
