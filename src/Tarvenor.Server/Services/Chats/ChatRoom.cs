using System.Text.Json;
using System.Text.Json.Nodes;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Chats;

/// <summary>The players who are connected to the chat. Runs in the steps of the world: frames are sent after the step has been committed.</summary>
sealed class ChatRoom(World world, ChatBook chat, ChatFrames frames)
{
    const int MOST_LINES = 20, SECONDS = 10;

    /// <summary>Rejects duplicate properties, on which readers would fail, and deep nesting, because the history nests each message once more.</summary>
    static readonly JsonDocumentOptions s_strict = new() { AllowDuplicateProperties = false, MaxDepth = 32 };

    readonly List<IChatListener> _listeners = [];
    /// <summary>The times of each player's last messages, for the rate limit.</summary>
    readonly Dictionary<long, Queue<double>> _written = [];

    /// <summary>Adds the listener to the chat.</summary>
    public void Enter(IChatListener listener, PushQueue push)
    {
        if (!_listeners.Contains(listener)) _listeners.Add(listener);
        Reply(listener, frames.Connected(listener.Player), push);
    }

    public void Leave(IChatListener listener) => _listeners.Remove(listener);

    public void TellJoined(long player, string channel, PushQueue push) => Send([player], ChatFrames.Joined(channel), push);

    /// <summary>Call this while the player is still a member.</summary>
    public void TellLeft(long player, string channel, PushQueue push) => Send(MembersOf(channel), ChatFrames.Left(channel, player), push);

    /// <param name="customData">Additional JSON of the message.</param>
    public void Say(long author, string channel, string text, PushQueue push, string customData = "{}")
    {
        var line = chat.Write(author, channel, text, customData);
        Send(MembersOf(channel), frames.Update(channel, author), push);
        Send(MembersOf(channel), ChatFrames.Said(line), push);
    }

    /// <summary>Executes a SEND frame. The author is always the connection's player, whatever the frame says.</summary>
    public void Answer(IChatListener listener, StompFrame frame, PushQueue push)
    {
        string channel = frame.Header("X-SocketServer-Topic") ?? "";
        if (!chat.IsMember(listener.Player, channel)) throw Refusal.NotAllowed();
        switch (frame.Header("X-SocketServer-Plugin"), frame.Header("X-SocketServer-Method"))
        {
            case ("chat", "send"):
                Write(listener.Player, channel, Read(frame), push);
                break;
            case ("chat", "who"):
                Reply(listener, ChatFrames.Who(channel, MembersOf(channel)), push);
                break;
            case ("chat/rpc", "get-history"):
                Reply(listener, frames.History(channel), push);
                break;
            case ("chat/rpc", "get-user-metadata"):
                if (Read(frame)["userId"] is not JsonValue id || !id.TryGetValue(out long player) || !frames.Knows(player)) throw Refusal.UnknownId();
                Reply(listener, frames.Metadata(channel, player), push);
                break;
            case ("chat/markasread", "update"):
                break;              // clients store the mark themselves
            default:
                throw Refusal.UnknownName();
        }
    }

    void Write(long author, string channel, JsonObject body, PushQueue push)
    {
        if (body["message"] is not JsonValue message || !message.TryGetValue(out string? text)) throw Refusal.BadText();
        CheckRate(author);
        string customData = (body["customData"] as JsonObject ?? []).ToJsonString();
        if (!chat.HasArrived(author, channel, customData)) Say(author, channel, text, push, customData);
    }

    void CheckRate(long author)
    {
        if (!_written.TryGetValue(author, out var times)) _written[author] = times = [];
        double now = world.Clock.Exact;
        while (times.TryPeek(out double first) && first <= now - SECONDS) times.Dequeue();
        if (times.Count >= MOST_LINES) throw Refusal.LimitReached();
        times.Enqueue(now);
    }

    /// <summary>Returns the connected players of the channel.</summary>
    IEnumerable<long> MembersOf(string channel) => _listeners.Select(l => l.Player).Distinct().Where(player => chat.IsMember(player, channel));

    void Send(IEnumerable<long> to, StompFrame frame, PushQueue push)
    {
        long[] players = [.. to];
        var listeners = _listeners.Where(l => players.Contains(l.Player)).ToArray();
        push.Then(() => Array.ForEach(listeners, listener => listener.Send(frame)));
    }

    static void Reply(IChatListener listener, StompFrame frame, PushQueue push) => push.Then(() => listener.Send(frame));

    static JsonObject Read(StompFrame frame)
    {
        try
        {
            var body = JsonNode.Parse(frame.Body.Span, documentOptions: s_strict) as JsonObject ?? throw Refusal.BadText();
            _ = body.ToJsonString();        // decodes all strings, and throws for an unpaired surrogate
            return body;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            throw Refusal.BadText();
        }
    }
}
