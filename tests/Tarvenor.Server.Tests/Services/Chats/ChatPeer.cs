/*
 * Talks to the server's chat over a web socket with hand-written STOMP frames, so that tests see
 * the real text on the wire. Enter is the usual way in: it fetches a token, connects, subscribes
 * and waits until the subscription is confirmed. After that, Ask and Write send requests and
 * collect the frames up to the matching receipt, while Hear waits for whatever comes next. They
 * all read from the same socket, so a frame taken by one call is gone for the others.
 */
using System.Net.WebSockets;
using System.Text;
using System.Text.Json.Nodes;

namespace Tarvenor.Server.Tests.Services.Chats;

/// <summary>A simple chat client that implements the protocol itself.</summary>
sealed class ChatPeer(string url) : IDisposable
{
    readonly ClientWebSocket _socket = new();
    int _receipts;

    /// <summary>A frame with its headers as lines, and its body as JSON if there is one.</summary>
    public sealed record Frame(string Head, JsonNode? Body)
    {
        /// <summary>
        /// Compares whole lines, so "receipt-id:1" is not found in a frame with "receipt-id:12".
        /// </summary>
        public bool Is(string line) => Head.Split('\n').Contains(line);
    }

    public static async Task<ChatPeer> Enter(string url, PlainPlayer player)
    {
        var peer = new ChatPeer(url);
        Assert.Equal("CONNECTED", (await peer.Connect((await player.Ask<Resp.Token>("socketserver/token")).authToken)).Head.Split('\n')[0]);
        // The receipt marks the moment from which messages arrive. Frames that come before it are
        // thrown away, so a test starts with a clean stream.
        await peer.Say("SUBSCRIBE\nid:sub-0\ndestination:/queue/\nreceipt:in");
        while (!(await peer.Hear()).Is("receipt-id:in")) continue;
        return peer;
    }

    public async Task<Frame> Connect(string token)
    {
        await _socket.ConnectAsync(new($"{url.Replace("http:", "ws:", StringComparison.Ordinal)}/chat"), default);
        await Say($"CONNECT\npasscode:{token}\naccept-version:1.2\nreceipt:hi");
        return await Hear();
    }

    /// <summary>
    /// A blank line ends the headers and a zero character ends the frame, even if the body is
    /// empty.
    /// </summary>
    public Task Say(string head, string body = "") =>
        _socket.SendAsync(Encoding.UTF8.GetBytes($"{head}\n\n{body}\0"), WebSocketMessageType.Text, true, default);

    /// <summary>Sends a request, and returns all frames up to its receipt or error.</summary>
    public async Task<List<Frame>> Ask(string plugin, string method, string channel, string body = "{}")
    {
        // Counts up before use, so the header below carries the same number. The first request
        // waits for "receipt-id:1".
        string receipt = $"receipt-id:{++_receipts}";
        await Say($"SEND\nX-SocketServer-Plugin:{plugin}\nX-SocketServer-Method:{method}\nX-SocketServer-Topic:{channel}\nreceipt:{_receipts}", body);
        List<Frame> frames = [];
        // Messages that arrive in between are kept in the list, with the answer last. An error
        // ends the loop too if it names the receipt.
        do frames.Add(await Hear());
        while (!frames[^1].Is(receipt));
        return frames;
    }

    public Task<List<Frame>> Write(string text, string channel = "global") =>
        Ask("chat", "send", channel,
            new JsonObject { ["user"] = 99, ["message"] = text, ["customData"] = new JsonObject { ["customJsonDataString"] = "{}" } }.ToJsonString());

    /// <summary>Returns the next frame of a method.</summary>
    public async Task<Frame> Hear(string method)
    {
        while (true)
            if (await Hear() is var frame && frame.Is($"X-SocketServer-Method:{method}")) return frame;
    }

    public async Task<Frame> Hear()
    {
        // The minute covers the whole call, heartbeats included. When it is over, ReceiveAsync
        // throws, so a missing frame fails the test instead of blocking it.
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
        using var frame = new MemoryStream();
        byte[] buffer = new byte[64 * 1024];
        while (true)
        {
            var part = await _socket.ReceiveAsync(buffer, patience.Token);
            frame.Write(buffer, 0, part.Count);
            // A long message comes in several parts, which are joined before decoding, so that a
            // character split between two parts stays intact.
            if (!part.EndOfMessage) continue;
            string text = Encoding.UTF8.GetString(frame.ToArray()).TrimEnd('\0');
            // Empties the buffer before the heartbeat check, or the next frame would begin with
            // the heartbeat's line break.
            frame.SetLength(0);
            if (text == "\n") continue;         // a heartbeat
            // Splits at the first blank line only, so blank lines within the body are kept.
            string[] halves = text.Split("\n\n", 2);
            return new(halves[0], halves is [_, { Length: > 0 } body] ? JsonNode.Parse(body) : null);
        }
    }

    public void Dispose() => _socket.Dispose();
}
