/*
 * Runs the chat of a test server over peer connections, with two logged-in players who talk to
 * each other. ChatPeer.Enter opens a connection for one of them. Write and Ask return the frames
 * that answer a request, and the tests judge success by the last one, a RECEIPT or an ERROR, while
 * Hear waits for a frame that the server pushes. What the server has kept is checked through the
 * history request or directly in ChatBook.
 */
using System.Buffers.Text;
using System.Text;
using Tarvenor.Server.Services.Chats;

namespace Tarvenor.Server.Tests.Services.Chats;

public sealed class ChatTests : ServerTest
{
    /// <summary>
    /// The ids match the order of the logins in InitializeAsync: Player comes first and is 2,
    /// _other comes second and is 3.
    /// </summary>
    const long ANNA = 2, BERTA = 3;

    PlainPlayer _other = null!;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        // The second device needs the address of the server, so it can only be created after the
        // base class has started it.
        _other = new(Server.Url, "device-2");
        await Player.LogIn();
        await _other.LogIn();
    }

    public override async ValueTask DisposeAsync()
    {
        // The second player goes before the base class ends the server it is connected to.
        _other.Dispose();
        await base.DisposeAsync();
    }

    [Fact]
    public async Task A_line_reaches_everybody_under_the_name_of_its_author()
    {
        using var anna = await ChatPeer.Enter(Server.Url, Player);
        using var berta = await ChatPeer.Enter(Server.Url, _other);
        var answers = await anna.Write("Привет <size=300>😀</size>");
        Assert.StartsWith("RECEIPT", answers[^1].Head);

        // Berta needs the author's metadata to show a name, because the line itself carries only
        // the user's id.
        Assert.Equal("Player1", (string)(await berta.Hear("update-other-user-metadata")).Body!["metadata"]!["public_nickname"]!);
        var heard = await berta.Hear("send");
        // Angle brackets come back as ‹ and ›, so no markup survives, while Cyrillic letters and
        // the emoji, a surrogate pair, pass unchanged.
        Assert.Equal((ANNA, "Привет ‹size=300›😀‹/size›"), ((long)heard.Body!["user"]!, (string)heard.Body["message"]!));

        var history = (await berta.Ask("chat/rpc", "get-history", "global"))[0].Body!["payload"]!;
        // The pushed frame and the entry in the history must carry the same uuid, since a
        // complaint names a line by it.
        Assert.True(heard.Is($"X-UUID:{history["messages"]![0]!["uuid"]}"));
        Assert.Equal("Player1", (string)history["users"]![0]!["metadata"]!["public_nickname"]!);
    }

    /// <summary>The first copy may arrive after the client has given its connection up.</summary>
    [Fact]
    public async Task A_line_that_is_sent_twice_appears_once()
    {
        using var anna = await ChatPeer.Enter(Server.Url, Player);
        // All three lines have the same text, so only customMessageId can tell them apart: 1, 1, 2
        // leaves two lines.
        foreach (int id in new[] { 1, 1, 2 })
            await anna.Ask("chat", "send", "global", $$$"""{"message":"hi","customData":{"customMessageId":"{{{id}}}"}}""");
        Assert.Equal(2, await Server.Run(_ => Server.Get<ChatBook>().LinesOf(ChatBook.GLOBAL).Count()));
    }

    [Fact]
    public async Task The_last_hundred_lines_outlive_the_server()
    {
        await Change(_ =>
        {
            var chat = Server.Get<ChatBook>();
            for (int i = 0; i <= ChatBook.MOST_LINES; i++) chat.Write(ANNA, i == 50 ? "alliance-1" : ChatBook.GLOBAL, $"{i}", "{}");
            chat.Write(ANNA, ChatBook.GLOBAL, "last", "{}");
        });
        await Restart();
        await Player.LogIn();
        using var anna = await ChatPeer.Enter(Server.Url, Player);
        var lines = (await anna.Ask("chat/rpc", "get-history", "global"))[0].Body!["payload"]!["messages"]!.AsArray();
        Assert.Equal((100, "1", "last"), (lines.Count, (string)lines[0]!["text"]!, (string)lines[^1]!["text"]!));
    }

    [Fact]
    public async Task Only_members_read_and_write_in_the_channel_of_an_alliance()
    {
        using var anna = await ChatPeer.Enter(Server.Url, Player);
        using var berta = await ChatPeer.Enter(Server.Url, _other);
        // Both peers are connected before Anna joins, because the next steps hear what the server
        // pushes on joining.
        await Player.Ask<Shr.AllianceInfo>("alliance/membership/join", new Req.Alliance { id = 7 });
        Assert.Equal("alliance", (string)(await anna.Hear("joined-channel")).Body!["channelMetadata"]!["public_type"]!);
        Assert.StartsWith("¶", (string)(await anna.Hear("send")).Body!["message"]!);           // the welcome message of the leader, who is a bot
        var history = (await anna.Ask("chat/rpc", "get-history", "alliance-7"))[0].Body!["payload"]!;
        Assert.Equal(1, (int)history["users"]![0]!["metadata"]!["public_allianceRank"]!);
        await anna.Write("secret", "alliance-7");

        // One body serves all four requests: it holds a message for sending and a userId for the
        // metadata.
        foreach (var (plugin, method) in new[] { ("chat", "send"), ("chat", "who"), ("chat/rpc", "get-history"), ("chat/rpc", "get-user-metadata") })
            Assert.StartsWith("ERROR", (await berta.Ask(plugin, method, "alliance-7", """{"message":"hi","userId":2}""")).Last().Head);
        await anna.Write("public");
        // Berta's line is the public one and not "secret", which was written earlier.
        Assert.Equal("public", (string)(await berta.Hear("send")).Body!["message"]!);

        await Player.Ask("alliance/membership/leave");
        Assert.Equal("¶base.chat.auto_alliance_left", await Server.Run(_ => Server.Get<ChatBook>().LinesOf("alliance-7").Last().Text));
        Assert.Equal(ANNA, (long)(await anna.Hear("user-left")).Body!["userIds"]![0]!);
        // Anna's connection is still open, so the refusal depends on her current membership and
        // not on what she was when she connected.
        Assert.StartsWith("ERROR", (await anna.Write("still here?", "alliance-7")).Last().Head);
    }

    [Theory]
    [InlineData("""{"message":"broken""")]
    [InlineData("""{"message":5}""")]
    [InlineData("""{"message":""}""")]
    [InlineData("""{"message":"a","message":"b"}""")]
    [InlineData("""{"message":"deep","data":[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]}""")]
    [InlineData("""{"message":"half a character \ud83d"}""")]
    [InlineData("""{"message":"a","customData":{"customJsonDataString":"\ud83d"}}""")]
    [InlineData("[]")]
    [InlineData("")]
    public async Task An_unreadable_line_is_refused_and_the_chat_goes_on(string body)
    {
        using var anna = await ChatPeer.Enter(Server.Url, Player);
        Assert.StartsWith("ERROR", (await anna.Ask("chat", "send", "global", body)).Last().Head);
        // The same connection must still work after the refusal.
        Assert.StartsWith("RECEIPT", (await anna.Write("hi")).Last().Head);
    }

    [Fact]
    public async Task Nobody_floods_the_chat()
    {
        using var anna = await ChatPeer.Enter(Server.Url, Player);
        // 2000 characters are the most a line may have, as the last step shows.
        Assert.StartsWith("ERROR", (await anna.Write(new('x', 2001))).Last().Head);
        // These 19 lines pass. With the long one refused before them, "too much" is the 21st
        // attempt within the same moment, and ten seconds later there is room again.
        for (int i = 1; i < 20; i++) Assert.StartsWith("RECEIPT", (await anna.Write($"{i}")).Last().Head);
        Assert.StartsWith("ERROR", (await anna.Write("too much")).Last().Head);
        Clock.Advance(10);
        Assert.StartsWith("RECEIPT", (await anna.Write(new('x', 2000))).Last().Head);
    }

    [Fact]
    public async Task Only_a_token_of_this_server_opens_the_chat()
    {
        string token = (await Player.Ask<Resp.Token>("socketserver/token")).authToken;
        string[] parts = token.Split('.');
        // Decodes the middle part of the token, puts Berta's id in place of Anna's and encodes it
        // again. The third part is left as it was and no longer fits the changed content.
        string forged = Base64Url.EncodeToString(Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(parts[1]))
            .Replace($"\"{ANNA}\"", $"\"{BERTA}\"")));
        foreach (string wrong in new[] { "", "a.b.c", $"{parts[0]}.{parts[1]}.", $"{parts[0]}.{forged}.{parts[2]}" }) await Refuse(wrong);
        // The unchanged token is refused too once a day has passed, so its age alone decides here.
        Clock.Advance(24 * 3600);
        await Refuse(token);

        // Each attempt gets its own connection. The error must name the receipt of the request, so
        // that a client can tell which one failed.
        async Task Refuse(string passcode)
        {
            using var peer = new ChatPeer(Server.Url);
            var answer = await peer.Connect(passcode);
            Assert.True(answer.Is("ERROR") && answer.Is("receipt-id:hi"), answer.Head);
        }
    }

    [Fact]
    public async Task A_complaint_names_the_line_and_its_author()
    {
        using var anna = await ChatPeer.Enter(Server.Url, Player);
        await anna.Write("something rude");
        string uuid = (string)(await anna.Ask("chat/rpc", "get-history", "global"))[0].Body!["payload"]!["messages"]![0]!["uuid"]!;
        Assert.IsType<Resp.GameError>(await _other.Ask("socketserver/chat/report",
            new Req.ChatAffrontReport { channel = "global", uuid = "?", reason = "rude" }));
        await _other.Ask("socketserver/chat/report", new Req.ChatAffrontReport { channel = "global", uuid = uuid, reason = "rude" });
        // The request names only channel, uuid and reason, so the server must find the accused and
        // the text in its own record of the line.
        Assert.Contains($"\"player\":{BERTA},\"accused\":{ANNA},\"reason\":\"rude\",\"text\":\"something rude\"",
            await File.ReadAllTextAsync(Path.Combine(Folder, "complaints.log")));
    }
}
