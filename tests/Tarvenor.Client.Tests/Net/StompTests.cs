/*
 * Tests the STOMP client without a network: a direct channel passes its frames to a fake
 * connection, which records them and delivers the test's answers. In the test frames "|" stands
 * for a line feed. The heartbeat test adds a manager that watches the client's incoming frames in
 * game time.
 */
using System.Text;
using Tarvenor.Net.Channels;
using Tarvenor.Net.Push;

namespace Tarvenor.Client.Tests.Net;

public sealed class StompTests : IDisposable
{
    readonly NetRig _net = new();
    readonly FakeConnection _connection = new();
    readonly StompClient _client;

    public StompTests()
    {
        var channel = new DirectCommunicationChannel(_connection);
        _client = new(channel);
        channel.Open();
    }

    public void Dispose() => _net.Dispose();

    void Receive(string frame) => _connection.Answer(Encoding.UTF8.GetBytes(frame.Replace('|', '\n')));

    /// <summary>
    /// The content length decides where the body ends: "xyz" with length 1 gives "x". A length that
    /// is missing, negative or larger than the body discards the message. Names and values are
    /// trimmed, the last of two equal headers wins, and lines such as "to:/a:b" or "nothing", which
    /// do not have exactly one colon, are ignored.
    /// </summary>
    [Theory]
    [InlineData("MESSAGE|a:1|content-length:3||x|y\0", "a=1 content-length=3: x|y")]
    [InlineData("MESSAGE\r| Content-Length : 1 \r|\r|xyz", "Content-Length=1: x")]
    [InlineData("MESSAGE|to:/a:b|nothing|a:1|a: 2|content-length:0||\0", "a=2 content-length=0: ")]
    [InlineData("MESSAGE|a:1||xyz\0", null)]                           // the length is unknown
    [InlineData("MESSAGE|content-length:9||xyz\0", null)]
    [InlineData("MESSAGE|content-length:-1||xyz\0", null)]
    [InlineData("RECEIPT|content-length:1||x\0", null)]
    public void What_a_frame_holds(string frame, string? expected)
    {
        string? received = null;
        _client.OnResponse += (_, args) => received =
            $"{string.Join(' ', args.Headers.Select(header => $"{header.Key}={header.Value}"))}: {Encoding.UTF8.GetString(args.Data).Replace('\n', '|')}";
        _client.Connect(new());
        _client.Subscribe("next");
        Receive(frame);
        Assert.Equal(expected, received, ignoreCase: true);
        Assert.Equal("SUBSCRIBE\nid:0\ndestination:next\n\n\0", _connection.Sent[^1]);          // an invalid frame does not block the following ones
    }

    [Fact]
    public void What_is_sent_tells_its_length_in_bytes()
    {
        _client.Send("/a", "é");
        // "é" is one character but two bytes in UTF-8, hence the length 2.
        Assert.Equal("SEND\ndestination:/a\ncontent-length:2\ncontent-type:text/plain;charset=utf-8\n\né\0", _connection.Sent.Single());
    }

    /// <summary>
    /// Each sign is one round: "." is silent, "m" brings a message, "b" a heartbeat. The number is
    /// the round in which the server counts as gone, and 0 means that it does not. In "..m." rounds
    /// 1, 2 and 4 are silent, so the third silent one is round 4; in "..b.." the heartbeat clears
    /// the first two, and two more are not enough.
    /// </summary>
    [Theory]
    [InlineData("...", 3)]
    [InlineData("..m.", 4)]                 // a message only resets its own interval
    [InlineData("..b..", 0)]                // a heartbeat resets all intervals
    [InlineData("mmmmmm", 0)]
    [InlineData("bbbbbb", 0)]
    public void Server_counts_as_gone_after_three_silent_intervals(string intervals, int expected)
    {
        int interval = 0, goneAt = 0;
        var heartbeats = new StompHeartbeatManager(_net.Runner, _client);
        heartbeats.SetHeartbeat(0, 10_000, 2);
        heartbeats.OnTimeout += () => goneAt = interval;
        _client.Connect(new());
        Receive("CONNECTED||\0");
        foreach (char sign in intervals)
        {
            interval++;
            // A round lasts 12 seconds. The frame comes 2 seconds after its start, and not on the
            // border between two rounds.
            _net.Step(2, dt: 1);
            if (sign == 'm') Receive("MESSAGE|content-length:0||\0");
            if (sign == 'b') Receive("|");
            _net.Step(10, dt: 1);
        }
        Assert.Equal(expected, goneAt);
    }
}
