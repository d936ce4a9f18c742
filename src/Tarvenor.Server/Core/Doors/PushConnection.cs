using System.Net.WebSockets;

namespace Tarvenor.Server.Core.Doors;

/// <summary>The WebSocket on which one player receives pushes. A client that reconnects reloads its whole state.</summary>
sealed class PushConnection(WebSocket socket) : StompConnection(socket, WebSocketMessageType.Binary)
{
    const int MOST_EARLY = 1000;

    readonly Lock _gate = new();
    /// <summary>Pushes from before the subscription. A client loads its state and subscribes at the same time, so
    /// changes in between must not be lost.</summary>
    readonly List<Resp.NotificationList> _early = [];
    StompFrame? _subscription;
    int _counter;
    bool _sessionEnded;

    /// <summary>The number of the last push.</summary>
    public int Counter
    {
        get
        {
            lock (_gate) return _counter;
        }
    }

    /// <summary>With the first of these close codes, clients log in again.</summary>
    protected override (WebSocketCloseStatus, string) Farewell => _sessionEnded ? (WebSocketCloseStatus.PolicyViolation, "Session closed") : base.Farewell;

    public void Send(Resp.NotificationList list)
    {
        lock (_gate)
        {
            if (_subscription != null) Post(Message(list, _subscription, ++_counter).ToBytes());
            else if (_early.Count < MOST_EARLY) _early.Add(list);
            else Close();
        }
    }

    /// <summary>For developers: skips a number in the sequence, so that the client detects a lost push.</summary>
    public void SkipCounter()
    {
        lock (_gate) _counter++;
    }

    public void EndSession()
    {
        _sessionEnded = true;
        Post(new StompFrame("ERROR", [("message", "Session closed")]).ToBytes());
        Close();
    }

    protected override ValueTask<bool> Answer(StompFrame frame)
    {
        if (frame.Command is "CONNECT" or "STOMP") Greet("1.1");
        if (frame.Command == "SUBSCRIBE") Subscribe(frame);
        if (frame.Header("receipt") is { } receipt) Post(new StompFrame("RECEIPT", [("receipt-id", receipt)]).ToBytes());
        return new(frame.Command != "DISCONNECT");
    }

    void Subscribe(StompFrame subscription)
    {
        lock (_gate)
        {
            _subscription = subscription;
            foreach (var list in _early) Send(list);
            _early.Clear();
        }
    }

    static StompFrame Message(Resp.NotificationList list, StompFrame subscription, int counter)
    {
        byte[] body = list.ToBytes();
        return new("MESSAGE",
        [
            ("subscription", subscription.Header("id") ?? "0"),
            ("destination", subscription.Header("destination") ?? ""),
            ("message-id", $"{counter}"),
            ("_msg_type_name_", list.WireName),
            ("message-counter", $"{counter}"),
            ("content-length", $"{body.Length}"),
        ], body);
    }
}
