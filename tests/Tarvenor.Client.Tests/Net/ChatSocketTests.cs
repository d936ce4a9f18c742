/*
 * Plays out connections, heartbeats and frames without a network and compares what is reported.
 * The test class is itself the receiver of the socket's callbacks, so each report becomes a word
 * in _heard, while every fake socket that is asked for lands in _sockets. A string of fates is
 * played against the newest fake socket, and the rig passes time after each letter so that a retry
 * can happen. The heartbeat test writes to the same log, and the frame test only parses text.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Net.Push;
using Tarvenor.Net.Sockets;

namespace Tarvenor.Client.Tests.Net;

/// <summary>Tests the chat's WebSocket: its reconnection, and the parsing of frames.</summary>
public sealed class ChatSocketTests : IWebsocketCallbacks
{
    readonly List<FakeSocket> _sockets = [];
    readonly List<string> _heard = [];

    /// <summary>A socket that opens, fails and closes when the test triggers it.</summary>
    sealed class FakeSocket : IWebSocket
    {
        public event WebSocketConnectedHandler? OnConnected;
        public event WebSocketClosedHandler? OnClosed { add { } remove { } }
        public event WebSocketErrorHandler? OnError;
        public event WebSocketMessageHandler? OnMessage { add { } remove { } }
        public event WebSocketBinaryHandler? OnBinary { add { } remove { } }

        public string Headers { get; private set; } = "";
        public bool IsConnected { get; private set; }

        public void Open() { }
        public void Close() => IsConnected = false;
        public void AddCookie(string key, string value) { }
        /// <summary>
        /// Appends instead of replacing, so a header added twice to one socket would read "a=ba=b"
        /// and fail the comparison.
        /// </summary>
        public void AddHeader(string name, string value) => Headers += $"{name}={value}";
        public void Send(byte[] message) { }
        public void Send(string message) { }

        public void Accept()
        {
            IsConnected = true;
            OnConnected?.Invoke();
        }

        /// <summary>
        /// Leaves IsConnected as it is: in "ox" the error comes from a socket that still says it is
        /// connected.
        /// </summary>
        public void Break() => OnError?.Invoke("broken", 1006);
    }

    void IWebsocketCallbacks.OnWebsocketOpened() => _heard.Add("open");
    void IWebsocketCallbacks.OnWebsocketClosed(bool wasClean) => _heard.Add(wasClean ? "closed" : "lost");
    void IWebsocketCallbacks.OnWebsocketError(string exception, string errorMessage) => _heard.Add("error");
    void IWebsocketCallbacks.OnWebsocketConnectionRetryAttempt(int attempt) => _heard.Add($"{attempt}");
    void IWebsocketCallbacks.OnWebsocketConnectionRetriesFailed() => _heard.Add("given up");
    void IWebsocketCallbacks.OnWebsocketMessageReceived(string text) { }

    /// <summary>
    /// Two retries are allowed. "xxx" breaks the first opening and both retries, and the third
    /// error is followed by "given up". In "ox" the opening has succeeded, so the break is reported
    /// as an error and a loss, with no attempt number.
    /// </summary>
    [Theory]
    [InlineData("xxx", "error 1 error 2 error given up")]
    [InlineData("xo", "error 1 open")]
    [InlineData("ox", "open error lost")]               // the owner of the socket decides when to reconnect
    public void Only_a_failed_opening_is_tried_again(string fates, string expected)
    {
        using var rig = new TestRig();
        // The factory makes a new fake for each call, so _sockets[^1] is the one that the latest
        // attempt uses.
        var socket = new Tarvenor.Net.Sockets.QuickwireWebSocket(new SceneObject("main").Add<TvCoroutineProvider>(), _ =>
        {
            _sockets.Add(new());
            return _sockets[^1];
        });
        socket.RegisterCallbacks(this);
        socket.Open(new("ws://chat"), new(ConnectionRetryAttempts: 2, HandShakeHeaders: new Dictionary<string, string> { ["a"] = "b" }));
        foreach (char fate in fates)
        {
            if (fate == 'o') _sockets[^1].Accept();
            else _sockets[^1].Break();
            // A retry needs time to make its socket. Without these steps the next letter would
            // strike the old one.
            rig.Step(5);
        }
        Assert.Equal(expected, string.Join(' ', _heard));
        // Retried sockets must carry the handshake headers too, not just the first.
        Assert.All(_sockets, each => Assert.Equal("a=b", each.Headers));
    }

    [Fact]
    public void Heart_beats_go_on_after_a_frame_that_took_long()
    {
        using var rig = new TestRig();
        var beats = new StompHeartBeats(new SceneObject("main").Add<TvCoroutineProvider>());
        bool isAnswered = true;
        beats.OnHeartBeat += () =>
        {
            _heard.Add("beat");
            if (isAnswered) beats.Acknowledge();
        };
        beats.OnTimeOut += () => _heard.Add("lost");
        beats.Start(offered: 10_000, wanted: 5_000);
        // One step of 60 seconds is longer than both intervals, yet it must not count as a
        // time-out. The only "lost" in the expected list stands at the end, once beats are no
        // longer acknowledged.
        rig.Step(dt: 60);
        rig.Step(dt: 9);
        isAnswered = false;
        rig.Step(2, dt: 3);
        rig.Step(2, dt: 3);
        Assert.Equal(["beat", "beat", "lost"], _heard);
    }

    /// <summary>
    /// In the first case the first "a" wins over the second, "b" keeps everything after its first
    /// colon, the line without a colon is passed over, and the body stops at the zero character, so
    /// "z" is dropped. An empty value or a missing header both read as empty, hence the runs of
    /// spaces.
    /// </summary>
    [Theory]
    [InlineData("MESSAGE\na:1\na:2\nb:c:d\nnothing\n\nx\ny\0z", "MESSAGE 1 c:d x\ny")]
    [InlineData("MESSAGE\r\na:1\r\nb:\r\n\r\nx", "MESSAGE 1  x")]
    [InlineData("", "   ")]
    public void What_a_frame_holds(string text, string expected)
    {
        var frame = StompMessage.FromMessage(text);
        Assert.Equal(expected, $"{frame.Command} {frame["a"]} {frame["b"]} {frame.Body}");
    }
}
