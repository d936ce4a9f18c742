/*
 * Tests how clients get into the server: accounts, logins, sessions, the push socket, forms and
 * help pages. A login yields a cookie, which opens the other addresses and the socket. The socket
 * talks in STOMP frames, and Hear returns the next frame or the closing code, so the order of the
 * Hear calls is part of what is tested. Most cases use the shared Player; those that need special
 * headers or a second connection create their own client.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Net.WebSockets;

namespace Tarvenor.Server.Tests.Core;

public sealed class DoorTests : ServerTest
{
    [Fact]
    public async Task First_visit_makes_an_account_and_the_next_one_finds_it()
    {
        var first = await Player.DirectPlay();
        var second = await Player.DirectPlay();
        Assert.True(first.GetProperty("firstLogin").GetBoolean());
        Assert.False(second.GetProperty("firstLogin").GetBoolean());
        Assert.Equal(first.GetProperty("name").GetString(), second.GetProperty("name").GetString());
        Assert.Equal(Server.Url, first.GetProperty("url").GetString());
    }

    [Fact]
    public async Task Login_gives_a_session_that_opens_all_other_doors()
    {
        // Without a session even a known address answers 401. After the login, an unknown one
        // answers 200.
        await Player.Ask("load/hash");
        Assert.Equal(HttpStatusCode.Unauthorized, Player.LastAnswer.StatusCode);

        Assert.Equal(0, await Player.LogIn());
        Assert.StartsWith("SESSION=", Player.Cookie);
        Assert.True(Player.LastAnswer.Content.Headers.ContentLength > 0);      // clients discard an empty response
        await Player.Ask("nobody/knows_this");
        Assert.Equal(HttpStatusCode.OK, Player.LastAnswer.StatusCode);
        // The Date header shows the time of the test clock, not that of the machine.
        Assert.Equal((long)START, Player.LastAnswer.Headers.Date!.Value.ToUnixTimeSeconds());
    }

    [Fact]
    public async Task Wrong_password_and_ended_sessions_stay_outside()
    {
        var account = await Player.DirectPlay();
        // A refused login is reported by the code 1 instead of 0, and no cookie is handed out.
        Assert.Equal(1, await Player.LogIn(account.GetProperty("name").GetString()!, "guess"));
        Assert.Equal("", Player.Cookie);

        await Player.LogIn();
        string old = Player.Cookie;
        await Player.LogIn();
        // The second login has ended the first session, so the old cookie must no longer work
        // although it was valid before.
        Player.Cookie = old;
        await Player.Ask("load/hash");
        Assert.Equal(HttpStatusCode.Unauthorized, Player.LastAnswer.StatusCode);
    }

    [Fact]
    public async Task Push_socket_greets_a_session_and_sends_strangers_back_to_the_login()
    {
        // There is no session yet. The socket still opens, and the refusal arrives as closing code
        // 1008 without a greeting.
        await Player.Listen();
        Assert.Equal("closed 1008", (await Player.Hear()).Head);

        await Player.LogIn();
        await Player.Listen();
        Assert.Equal("CONNECTED\nversion:1.1\nheart-beat:10000,10000", (await Player.Hear()).Head);
        Assert.Equal("RECEIPT\nreceipt-id:1", (await Player.Hear()).Head);
        // A new login ends the session to which the open socket belongs. The socket is told the
        // reason in an ERROR frame before it closes.
        await Player.LogIn();
        Assert.Equal("ERROR\nmessage:Session closed", (await Player.Hear()).Head);
        Assert.Equal("closed 1008", (await Player.Hear()).Head);
    }

    [Fact]
    public async Task What_happens_between_greeting_and_subscription_is_pushed_all_the_same()
    {
        await Player.LogIn();
        // Connect stops after the greeting, whereas Listen also leads to a receipt. This leaves a
        // gap in which the move below happens without a subscription.
        await Player.Connect();
        Assert.StartsWith("CONNECTED", (await Player.Hear()).Head);
        await Player.Ask("buildings/move", new Req.Building { slotId = 25, newSlotId = 28 });
        await Player.Say("SUBSCRIBE\nid:7\ndestination:/news\n\n\0");
        // The waiting message takes the id and destination that the client has just chosen, and
        // its own count still starts at 1.
        Assert.StartsWith("MESSAGE\nsubscription:7\ndestination:/news\nmessage-id:1\n", (await Player.Hear()).Head);
    }

    [Fact]
    public async Task Goodbye_of_a_client_is_answered_as_one()
    {
        await Player.Enter();
        // The receipt must come before the close, so that the client knows its goodbye has
        // arrived. A STOMP frame ends with the zero character.
        await Player.Say("DISCONNECT\nreceipt:2\n\n\0");
        Assert.StartsWith("RECEIPT", (await Player.Hear()).Head);
        Assert.Equal("closed 1000", (await Player.Hear()).Head);
    }

    [Fact]
    public async Task A_second_socket_of_a_session_closes_the_first()
    {
        await Player.Enter();
        // Reuses the cookie, because another login would end the session and close the first
        // socket with 1008 instead of 1000.
        using var second = new PlainPlayer(Server.Url) { Cookie = Player.Cookie };
        await second.Connect();
        Assert.Equal("closed 1000", (await Player.Hear()).Head);
        Assert.StartsWith("CONNECTED", (await second.Hear()).Head);
    }

    [Fact]
    public async Task A_client_that_never_reads_loses_its_socket()
    {
        await Player.Enter();
        // The server answers each frame with a receipt that repeats this long id. As nobody reads
        // them, the replies pile up: 500 frames already make 30 MB.
        string wantsReceipt = $"SEND\nreceipt:{new string('x', 60_000)}\n\n\0";
        await Assert.ThrowsAsync<WebSocketException>(async () =>
        {
            for (int i = 0; i < 2000; i++)
            {
                await Player.Say(wantsReceipt);
                if (i > 500) await Task.Delay(10, TestContext.Current.CancellationToken);       // far beyond the limit: waits until the connection is closed
            }
        });
    }

    /// <summary>
    /// Repeated without a separator, "key" becomes a single name of 3000 characters. The other
    /// forms contain a zero character, lack a boundary or end too early.
    /// </summary>
    [Theory]
    [InlineData("application/x-www-form-urlencoded", "username=%00", 1)]
    [InlineData("application/x-www-form-urlencoded", "key", 1000)]
    [InlineData("multipart/form-data", "no boundary", 1)]
    [InlineData("multipart/form-data; boundary=b", "--b\r\ncut", 1)]
    public async Task A_malformed_form_is_logged_and_answered_without_an_error_status(string type, string text, int times)
    {
        using var http = new HttpClient();
        var form = new StringContent(string.Concat(Enumerable.Repeat(text, times)), MediaTypeHeaderValue.Parse(type));
        var answer = await http.PostAsync($"{Server.Url}/login", form);
        Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
        Assert.EndsWith("GameError", answer.Headers.GetValues("X-PROTOBUF-MESSAGE").Single());
        Assert.Single(Failures);
        Failures.Clear();
    }

    /// <summary>
    /// A browser names the page's site in Origin. A page whose host name has been pointed at this
    /// machine shows that name in Host. Either one leads to 403.
    /// </summary>
    [Fact]
    public async Task Web_pages_and_other_hosts_are_refused()
    {
        using var http = new HttpClient();
        var page = new HttpRequestMessage(HttpMethod.Post, $"{Server.MasterUrl}/direct-play?deviceId=x");
        page.Headers.Add("Origin", "https://example.org");
        Assert.Equal(HttpStatusCode.Forbidden, (await http.SendAsync(page)).StatusCode);
        var rebound = new HttpRequestMessage(HttpMethod.Post, $"{Server.MasterUrl}/direct-play?deviceId=x");
        rebound.Headers.Host = "example.org";
        Assert.Equal(HttpStatusCode.Forbidden, (await http.SendAsync(rebound)).StatusCode);
    }

    /// <summary>The game may speak another language than the browser, which counts only where the address does not name one.</summary>
    [Theory]
    [InlineData("/help?language=de_DE", "ru", "Hilfe")]
    [InlineData("/privacy?language=cs_CZ&inline=1", "ru", "Soukromí")]
    [InlineData("/help", "en;q=0.5, ja, fr-CA;q=0.9", "Aide")]
    [InlineData("/help?language=", "", "Help")]
    public async Task Help_pages_speak_the_language_of_the_player(string address, string browser, string title)
    {
        // Japanese ranks first in the third case but has no page, so French follows with 0.9
        // before English with 0.5. An empty language counts as none, and without any preference
        // the page is English.
        using var http = new HttpClient();
        http.DefaultRequestHeaders.Add("Accept-Language", browser);
        Assert.Contains($"<h1>{title}</h1>", await http.GetStringAsync(new Uri(Server.Url + address)), StringComparison.Ordinal);
    }

    [Fact]
    public async Task Help_pages_are_where_the_player_has_reached_the_server()
    {
        // The links must repeat the address by which this player came, or they might not open on
        // the player's device.
        string address = $"http://127.0.0.1:{Server.Port}";
        using var player = new PlainPlayer(address);
        await player.LogIn();
        var pages = await player.Ask<Resp.SupportSession>("support/link");
        Assert.Equal(($"{address}/help?language=en_US", $"{address}/privacy?language=en_US"), (pages.link, pages.privacyManagement));
    }

    [Fact]
    public async Task Accounts_outlive_a_crash()
    {
        var account = await Player.DirectPlay();
        // The password is known only from the first answer, so the login works only if the account
        // was stored before the restart.
        await Restart();
        Assert.Equal(0, await Player.LogIn(account.GetProperty("name").GetString()!, account.GetProperty("password").GetString()!));
    }
}
