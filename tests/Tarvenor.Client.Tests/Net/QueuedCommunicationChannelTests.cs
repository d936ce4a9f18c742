/*
 * Drives the channel over a fake connection, so that the test decides when an answer or a failure
 * arrives. The channel's events are written to _log as short texts, which makes their order
 * comparable, while the fake's Sent list shows what really went out. The channel holds later
 * requests back until the current one has ended.
 */
using Tarvenor.Net.Channels;

namespace Tarvenor.Client.Tests.Net;

public sealed class QueuedCommunicationChannelTests : IDisposable
{
    readonly NetRig _net = new();
    readonly FakeConnection _provider = new() { RefusesTexts = true };
    readonly QueuedCommunicationChannel _channel;
    readonly List<string> _log = [];

    public QueuedCommunicationChannelTests()
    {
        _channel = new(_provider, _net.Runner);
        _channel.OnStateChange += (_, args) => _log.Add($"{args.NewState} {args.ErrorCode}");
        _channel.OnWaitingForResponse += (_, args) => _log.Add($"{(args.IsWaiting ? "waits" : "goes on")} {args.Url}");
        _channel.OnResponse += (_, args) => _log.Add($"answer {args.Url}");
        _channel.OnError += (_, args) => _log.Add($"failure {args.Url}");
        _channel.Open();
        // Opening raises a state change of its own, which would otherwise stand at the head of
        // each expected log.
        _log.Clear();
    }

    public void Dispose() => _net.Dispose();

    void Send(string url, int data = 1, bool shows = true) => _channel.Send(url, [(byte)data], shows, "", null, null);

    [Fact]
    public void Equal_requests_travel_once_and_the_others_one_by_one()
    {
        Dictionary<string, string> form = new() { ["a"] = "b" }, twin = new(form);
        Send("1");
        Send("1", shows: false);
        Send("1", data: 2);
        // Byte data is compared by content, since Send creates a new array each time, but forms by
        // reference: the repeated form is dropped, while twin travels although its entries are
        // equal.
        foreach (var sent in (Dictionary<string, string>[])[form, form, twin]) _channel.Send("form", sent, false, "", null, null);
        for (int i = 0; i < 4; i++) _provider.Answer([]);
        Assert.Equal(["1", "1", "form", "form"], _provider.Sent);
        // The channel empties the caller's dictionary, so a form cannot be used again after
        // sending.
        Assert.Empty(form);
    }

    [Theory]
    [InlineData(0.9f, true, "answer 1?x")]
    [InlineData(1.5f, true, "waits 1, goes on 1?x, answer 1?x")]
    [InlineData(5f, false, "answer 1?x")]
    public void Player_learns_of_slow_answers(float seconds, bool shows, string expected)
    {
        Send("1", shows: shows);
        _net.Step((int)(seconds * 10), dt: 0.1f);
        _provider.Answer([]);
        // Two more seconds after the answer would reveal a waiting notice that comes too late.
        // With shows set to false there is none even after 5 seconds.
        _net.Step(20, dt: 0.1f);
        Assert.Equal(expected, string.Join(", ", _log));
    }

    [Fact]
    public void Lost_connection_is_told_first_and_forgets_what_waits()
    {
        Send("1");
        Send("2");
        // Request 2 was still waiting. It disappears without an event of its own and is not sent
        // after the reconnect either.
        _provider.Fail(1002);
        Assert.Equal(["Disconnected 1002", "failure 1"], _log);
        _channel.Reconnect();
        Send("3");
        Assert.Equal(["1", "3"], _provider.Sent);
    }

    [Fact]
    public void Fault_of_a_listener_or_a_send_does_not_hold_up_the_others()
    {
        _channel.OnResponse += (_, _) => throw new InvalidOperationException();
        Send("1");
        Send("2");
        // The listener's exception reaches the caller of Answer, yet request 2 has to go out, or
        // the next Answer would have nothing to answer.
        Assert.Throws<InvalidOperationException>(() => _provider.Answer([]));
        Assert.Throws<InvalidOperationException>(() => _provider.Answer([]));
        // The fake refuses texts. The failed send must not leave the channel busy, otherwise
        // request 3 would wait for ever.
        Assert.Throws<NotSupportedException>(() => _channel.Send("text", "text", true, "", null, null));
        Send("3");
        Assert.Equal(["1", "2", "3"], _provider.Sent);
    }
}
