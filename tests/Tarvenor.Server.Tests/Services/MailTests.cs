/*
 * Checks mails between two players, the system mail that welcomes a player, and complaints. Player
 * writes and _friend receives; both are connected at the same time, so a test can follow a mail
 * from messages/create through the push to the list, the reading and the deletion. Mail builds the
 * request and List reads the mailbox of either player, while refused requests are compared by
 * their error code.
 */
using System.Text.Json;
using Tarvenor.Server.Services.Mails;

namespace Tarvenor.Server.Tests.Services;

public sealed class MailTests : CityTest
{
    const string ME = "Player1", FRIEND = "Player2";

    /// <summary>
    /// Set in InitializeAsync for each test and disposed before the server goes down.
    /// </summary>
    PlainPlayer _friend = null!;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        // Needs the address of the running server, so it follows the base set-up. A device of its
        // own makes it a second player.
        _friend = new(Server.Url, "device-2");
        await _friend.Enter();
    }

    public override async ValueTask DisposeAsync()
    {
        _friend.Dispose();
        await base.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    [Fact]
    public async Task A_mail_reaches_only_its_recipient_and_its_markup_loses_its_power()
    {
        // The capital letters show that recipients are found whatever the case of their name.
        Assert.Null(await Player.Ask("messages/create", Mail("<size=300>Hi", "<link=\"open_weblink|http://x\">Gold</link>\nNow", FRIEND.ToUpperInvariant())));
        Assert.Equal(1, Assert.IsType<Resp.MessageCount>((await _friend.HearPush()).Single().Message).countUnread);
        Assert.Empty((await List(Player)).headers);

        var header = (await List(_friend)).headers.Single();
        // The header names the recipient as the player is called, not as the sender typed it, and
        // the angle brackets of the subject are replaced.
        Assert.Equal((ME, FRIEND, "‹size=300›Hi", (long)START), (header.sender!.name, header.recipients.Single(), header.subject, header.sent));
        // The sender knows the id but does not own the mail, so it is treated like an id that does
        // not exist.
        await Refused(UNKNOWN_ID, "messages/read", new Req.MessageId { id = header.id });
        await Refused(UNKNOWN_ID, "messages/delete", new Req.MessageId { id = header.id });
        await Refused(UNKNOWN_ID, "messages/claim", new Req.MessageId { id = header.id });
        await Refused(UNKNOWN_ID, "messages/report", new Req.AffrontReport { id = header.id });

        var mail = await _friend.Ask<Resp.Message>("messages/read", new Req.MessageId { id = header.id });
        Assert.Equal((true, "‹link=\"open_weblink|http://x\"›Gold‹/link›\nNow"), (mail.header!.read, mail.body));
        // Hears the pushes of the reading first, so that the deletion is the first one in the next
        // batch.
        await _friend.HearPush();
        await _friend.Ask("messages/delete", new Req.MessageId { id = header.id });
        var deletion = (await _friend.HearPush())[0];
        Assert.Equal((true, header.id), (deletion.IsDelete, ((Resp.MessageId)deletion.Message).id));
    }

    /// <summary>
    /// The lengths lie one above the limit: 51 letters for a subject and 2001 for a text, while
    /// 2000 are accepted in the flood test. One unknown name among the recipients is enough to
    /// refuse the mail.
    /// </summary>
    public static TheoryData<int, Req.Message> BadMails => new()
    {
        { UNKNOWN_NAME, Mail("Hi", "Text", "Nobody") },
        { UNKNOWN_NAME, Mail("Hi", "Text", FRIEND, "Nobody") },
        { BAD_TEXT, Mail("Hi", "Text") },
        { BAD_TEXT, Mail("", "Text", FRIEND) },
        { BAD_TEXT, Mail("Hi", "", FRIEND) },
        { BAD_TEXT, Mail(new('a', 51), "Text", FRIEND) },
        { BAD_TEXT, Mail("Two\nlines", "Text", FRIEND) },
        { BAD_TEXT, Mail("Hi", new('a', 2001), FRIEND) },
        { BAD_TEXT, Mail("Hi", "Text\0", FRIEND) },
        { NOT_ALLOWED, new() { header = new() { subject = "Hi", toAllianceId = 1 }, body = "Text" } },
    };

    [Theory]
    [MemberData(nameof(BadMails))]
    public async Task A_mail_that_nobody_could_read_is_refused(int code, Req.Message mail)
    {
        await Refused(code, "messages/create", mail);
        // The known recipient gets nothing either, so a refused mail is not delivered in part.
        Assert.Empty((await List(_friend)).headers);
    }

    /// <summary>
    /// The mail is sent before the change of name, so list and text must both look up the current
    /// name of the sender.
    /// </summary>
    [Fact]
    public async Task A_sender_who_has_another_name_now_can_be_answered()
    {
        await Player.Ask("messages/create", Mail("Hi", "Text", FRIEND));
        await Player.Ask("account/change_name", new Req.NicknameChange { nickname = "Mira" });
        var header = (await List(_friend)).headers.Single();
        var mail = await _friend.Ask<Resp.Message>("messages/read", new Req.MessageId { id = header.id });
        Assert.Equal(("Mira", "Mira"), (header.sender!.name, mail.header!.sender!.name));
    }

    /// <summary>
    /// Ten mails pass at once and the eleventh is too early; a minute later the next one passes.
    /// </summary>
    [Fact]
    public async Task Nobody_floods_a_mailbox()
    {
        for (int i = 0; i < 10; i++) Assert.Null(await Player.Ask("messages/create", Mail("Hi", new('a', 2000), FRIEND)));
        await Refused(TOO_EARLY, "messages/create", Mail("Hi", "Text", FRIEND));
        Clock.Advance(60);
        Assert.Null(await Player.Ask("messages/create", Mail("Hi", "Text", FRIEND)));
    }

    [Fact]
    public async Task The_welcome_mail_waits_for_everybody_and_pays_once()
    {
        var header = (await Player.Ask<Resp.SystemMailHeaderList>("systemmails/list", new Req.MessageRange { limit = 5 })).headers.Single();
        Assert.Equal((true, true), (header.claimable, header.needsLocalization));
        // The request itself answers null, and the mail arrives as a push.
        Assert.Null(await Player.Ask("systemmails/read", new Req.MessageId { id = header.id }));
        var mail = (await Player.HearPush()).Select(push => push.Message).OfType<Resp.Message>().Single();
        Assert.Equal((3, Shr.MessageType.SYSTEM_MAIL, false), (mail.rewards.Count, mail.header!.type, mail.header.read));

        double before = await Food();
        var claimed = (await Player.Ask<Resp.Message>("messages/claim", new Req.MessageId { id = header.id })).header!;
        // Claiming also marks the mail as read, which the count at the end relies on.
        Assert.Equal((false, true), (claimed.claimable, claimed.read));
        Assert.Equal(before + 2_000, await Food());
        // A second claim is refused, and again after a restart, so the claim must have been saved.
        await Refused(WRONG_STATE, "messages/claim", new Req.MessageId { id = header.id });

        await Restart();
        await Player.Enter();
        await Refused(WRONG_STATE, "messages/claim", new Req.MessageId { id = header.id });
        Assert.Equal(1, (await Player.Ask<Resp.SystemMailCount>("systemmails/count")).countRead);
        Assert.Equal(header.id, (await Player.Ask<Resp.SystemMailId>("systemmails/delete", new Req.MessageId { id = header.id })).id);
    }

    [Fact]
    public async Task A_complaint_is_noted_with_the_mail_it_is_about()
    {
        await Player.Ask("messages/create", Mail("Hi", "Bad words", FRIEND));
        // The line break and the braces in the reason must stay inside the JSON text, because the
        // log holds one complaint per line.
        var request = new Req.AffrontReport { id = (await List(_friend)).headers.Single().id, reason = "Rude\n{}" };
        await _friend.Ask("messages/report", request);
        var line = JsonDocument.Parse((await File.ReadAllLinesAsync(Server.Get<ComplaintLog>().File)).Single()).RootElement;
        // The text joins subject and body with a line break, and 2 is the player id of the sender.
        Assert.Equal(("Rude\n{}", "Hi\nBad words", 2), (Text("reason"), Text("text"), line.GetProperty("accused").GetInt32()));

        string? Text(string name) => line.GetProperty(name).GetString();
    }

    async Task<double> Food() => Amount(await State(), "FOOD");

    static Task<Resp.MessageHeaderList> List(PlainPlayer player) => player.Ask<Resp.MessageHeaderList>("messages/list", new Req.MessageRange { limit = 50 });

    static Req.Message Mail(string subject, string body, params string[] recipients) =>
        new() { header = new() { subject = subject, recipients = [.. recipients] }, body = body };
}
