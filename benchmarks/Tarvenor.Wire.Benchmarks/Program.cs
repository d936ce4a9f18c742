// Compares our message library with the reference runtime, with the same data in one run:
//     dotnet run -c Release --project benchmarks/Tarvenor.Wire.Benchmarks
// Exits with an error if a goal is missed. The times include garbage collection.
extern alias ours;
using Google.Protobuf;
using ours::Tarvenor.Proto;
using Tarvenor.Wire.Benchmarks;
using Peer = Tarvenor.Proto.Response;
using Resp = ours::Tarvenor.Proto.Response;

var startup = StartupSample.Create();
var map = MapSample.Create();
byte[] startupBytes = startup.ToBytes(), mapBytes = map.ToBytes();
var peerStartup = Peer.StaticStartupData.Parser.ParseFrom(startupBytes);
var peerMap = Peer.Viewport.Parser.ParseFrom(mapBytes);
if (!startupBytes.AsSpan().SequenceEqual(peerStartup.ToByteArray()) || !mapBytes.AsSpan().SequenceEqual(peerMap.ToByteArray()))
    throw new InvalidDataException("The two sides write different bytes, so their times cannot be compared");

var buffer = new MessageBuffer();
byte[] peerBuffer = new byte[startupBytes.Length];

Duel[] duels =
[
    new("start-up data: read", 0.85, () => WireMessage.Read<Resp.StaticStartupData>(startupBytes), () => Peer.StaticStartupData.Parser.ParseFrom(startupBytes)),
    new("start-up data: write, new array", null, () => startup.ToBytes(), () => peerStartup.ToByteArray()),
    new("start-up data: write, kept array", 0.6, () => buffer.Write(startup), () => peerStartup.WriteTo(peerBuffer.AsSpan(0, startupBytes.Length))),
    new("map view: read", null, () => WireMessage.Read<Resp.Viewport>(mapBytes), () => Peer.Viewport.Parser.ParseFrom(mapBytes)),
    new("map view: write, kept array", 0.6, () => buffer.Write(map), () => peerMap.WriteTo(peerBuffer.AsSpan(0, mapBytes.Length))),
];

Console.WriteLine($"start-up data {startupBytes.Length:N0} bytes, map view {mapBytes.Length:N0} bytes; median times in µs\n");
return Duel.Run(duels) ? 0 : 1;
