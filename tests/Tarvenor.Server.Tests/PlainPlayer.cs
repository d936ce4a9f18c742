/*
 * Talks to the server over HTTP and a WebSocket, with the session cookie carried by hand. LogIn
 * stores the cookie that Ask and Connect then send, so it has to come first. Ask posts one message
 * and builds the answer from the type named in a response header. Enter chains login, connection
 * and subscription, after which Hear and HearPush read the frames that the server pushes.
 */
using System.Net;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;

namespace Tarvenor.Server.Tests;

/// <summary>A simple client that implements the protocol independently of the game's client.</summary>
public sealed class PlainPlayer(string url, string device = "device-1") : IDisposable
{
    /// <summary>
    /// The handler must not manage cookies itself, because the Cookie property alone decides which
    /// session a request belongs to.
    /// </summary>
    readonly HttpClient _http = new(new SocketsHttpHandler { UseCookies = false });
    /// <summary>
    /// Shared by all calls of Hear, which empties it first, so two calls must not overlap.
    /// </summary>
    readonly List<byte> _heard = [];

    public string Device => device;
    public string Cookie { get; set; } = "";
    public string? Authorization { get; set; }
    public HttpResponseMessage LastAnswer { get; private set; } = new();
    public ClientWebSocket? Socket { get; private set; }

    public async Task<JsonElement> DirectPlay()
    {
        var answer = await _http.PostAsync($"{url}/master/direct-play?deviceId={device}", new ByteArrayContent("{ }"u8.ToArray()));
        return JsonDocument.Parse(await answer.Content.ReadAsStringAsync()).RootElement;
    }

    public async Task<int> LogIn()
    {
        var account = await DirectPlay();
        return await LogIn(account.GetProperty("name").GetString()!, account.GetProperty("password").GetString()!);
    }

    /// <summary>Returns the status; 0 means accepted.</summary>
    public async Task<int> LogIn(string name, string password)
    {
        var form = new FormUrlEncodedContent(new Dictionary<string, string> { ["username"] = name, ["password"] = password });
        LastAnswer = await _http.PostAsync($"{url}/login", form);
        // A refused login without this header keeps the previous cookie. Single throws if the
        // server sets more than one.
        if (LastAnswer.Headers.TryGetValues("Set-Cookie", out var cookies)) Cookie = cookies.Single();
        return WireMessage.Read<Resp.Login>(await LastAnswer.Content.ReadAsByteArrayAsync()).status;
    }

    /// <summary>Returns the response, or null if it was empty.</summary>
    public async Task<WireMessage?> Ask(string address, WireMessage? request = null)
    {
        var content = new HttpRequestMessage(HttpMethod.Post, $"{url}/{address}") { Content = new ByteArrayContent(request?.ToBytes() ?? [0x10]) };
        content.Headers.TryAddWithoutValidation("Cookie", Cookie);
        if (Authorization != null) content.Headers.TryAddWithoutValidation("Authorization", Authorization);
        LastAnswer = await _http.SendAsync(content);
        // Null stands for both a failed status and a success without a message; LastAnswer tells
        // them apart.
        if (LastAnswer.StatusCode != HttpStatusCode.OK || !LastAnswer.Headers.TryGetValues("X-PROTOBUF-MESSAGE", out var types)) return null;
        var answer = MessageRegistry.Create(types.Single())!;
        answer.Read(await LastAnswer.Content.ReadAsByteArrayAsync());
        return answer;
    }

    /// <summary>
    /// Demands exactly the type T, so a null or a GameError fails the test here.
    /// </summary>
    public async Task<T> Ask<T>(string address, WireMessage? request = null) where T : WireMessage => Assert.IsType<T>(await Ask(address, request));

    /// <summary>Opens the push connection and waits until the server has subscribed it.</summary>
    public async Task Listen()
    {
        await Connect();
        // Returns once the frame is sent. The receipt header makes the server confirm the
        // subscription, and that RECEIPT frame still has to be read, as Enter does.
        await Say("SUBSCRIBE\nid:0\ndestination:/user/queue/tarvenor/notification\nreceipt:1\n\n\0");
    }

    public async Task Connect()
    {
        Socket = new();
        Socket.Options.SetRequestHeader("Cookie", Cookie);
        await Socket.ConnectAsync(new($"{url.Replace("http:", "ws:", StringComparison.Ordinal)}/tarvenor/notification-ws/websocket"), default);
        // STOMP requires this frame before any other, and a NUL ends each frame.
        await Say("CONNECT\naccept-version:1.1\nheart-beat:10000,10000\n\n\0");
    }

    /// <summary>Logs in, and opens the push connection.</summary>
    public async Task Enter()
    {
        Assert.Equal(0, await LogIn());
        // Frames that come before the receipt, such as the reply to CONNECT, are read and dropped,
        // so the next Hear starts with what follows the subscription.
        await Listen();
        while (!(await Hear()).Head.StartsWith("RECEIPT", StringComparison.Ordinal)) continue;
    }

    /// <summary>Returns the contents of the next push, in the order in which they apply.</summary>
    public async Task<IReadOnlyList<Push>> HearPush()
    {
        var list = WireMessage.Read<Resp.NotificationList>((await Hear()).Body);
        return [.. list.notification.AsEnumerable().Reverse().Select(n =>
        {
            var message = MessageRegistry.Create(n.type)!;
            message.Read(n.data);
            return new Push(message, n.actionType == Shr.ActionType.ActionType_DELETE);
        })];
    }

    public readonly record struct Push(WireMessage Message, bool IsDelete);

    public Task Say(string frame) => Socket!.SendAsync(Encoding.UTF8.GetBytes(frame), WebSocketMessageType.Text, true, default);

    /// <summary>Returns the header and body of the next frame.</summary>
    public async Task<(string Head, byte[] Body)> Hear()
    {
        // Limits the whole wait, heart-beats included; when it runs out, the receive is cancelled
        // with an exception.
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(2));
        byte[] buffer = new byte[64 * 1024];
        _heard.Clear();
        while (true)
        {
            var part = await Socket!.ReceiveAsync(buffer, patience.Token);
            // A closed connection is reported as a head such as "closed 1000" with an empty body.
            if (part.MessageType == WebSocketMessageType.Close) return ($"closed {(int)Socket.CloseStatus!}", []);
            _heard.AddRange(buffer.AsSpan(0, part.Count));
            // Clearing the list makes the next line go on waiting, so callers do not see
            // heart-beats.
            if (part.EndOfMessage && _heard is [0x0A]) _heard.Clear();        // a heart-beat
            if (!part.EndOfMessage || _heard.Count == 0) continue;
            byte[] frame = [.. _heard];
            // The first blank line ends the header, and the closing NUL is cut off. In
            // "RECEIPT\nreceipt-id:1\n\n\0" it is found at 20, so the body runs from 22 to 22 and
            // is empty.
            int end = frame.AsSpan().IndexOf("\n\n"u8);
            return (Encoding.UTF8.GetString(frame, 0, end), frame[(end + 2)..^1]);
        }
    }

    public void Dispose()
    {
        Socket?.Dispose();
        _http.Dispose();
    }
}
