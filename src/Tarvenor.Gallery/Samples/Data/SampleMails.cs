/*
 * Puts fakes in place of the three message services and fills the Received lists they hold.
 * BindDoubles has to run before Fill, FillMails or AddMail, because these cast the bound services
 * to the fakes. Each change to a list ends with TellCount, after the last entry is in place.
 * FillMails and AddMail can also be called by themselves, to replace the mails or to put one more
 * on top.
 */
using Tarvenor.Model.Mails;
using Tarvenor.Model.Players;
using Tarvenor.Model.Reports;
using Tarvenor.Model.SystemMails;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's mails, system mails and reports.</summary>
sealed class SampleMails : ISampleData
{
    const int HOUR = 3_600;

    static readonly (string Sender, string? Tag, string Subject, string Body)[] s_mails =
    [
        ("Hatmehit", "NIL", "Grain for bricks",
            "You have more grain than your city can eat, and I have more bricks than I can lay.\n\nShall we trade each morning?"),
        ("Khalid", "SET", "Leave my shores", "Your gatherers were seen on my side of the river. Call them back, or I will."),
        ("Nefer", "NIL", "Rally at the old temple", "We march at sunset. Bring your archers, and somebody who can carry the loot."),
        ("Ani", null, "Hello!", "I am new here. How do I get more food?"),
        ("Merit", "NIL", "Your guardian is strong", "How did you raise it so quickly? Mine only sleeps."),
    ];

    public void BindDoubles(Binder binder)
    {
        binder.Substitute<IMessageService, FakeMessageService>();
        binder.Substitute<ISystemMessageService, FakeSystemMessageService>();
        binder.Substitute<IReportService, FakeReportService>();
    }

    /// <summary>
    /// PlayerInfo must be set by now, because the sample reports are built from it.
    /// </summary>
    public void Fill(Binder binder, long now)
    {
        FillMails(binder, now, 12);
        var news = ((FakeSystemMessageService)binder.Get<ISystemMessageService>()).Received;
        news.Add(News(90, now - HOUR));
        news.Add(News(89, now - 30 * HOUR, read: true));
        news.TellCount();
        var reports = ((FakeReportService)binder.Get<IReportService>()).Received;
        reports.InsertRange(0, new SampleReports(binder.Get<PlayerModel>().PlayerInfo!).All());
        // Dates the whole list by position, including reports that were there before: the first
        // was sent now, the next an hour ago, and so on. The first two are unread.
        foreach (var (i, report) in reports.Index()) (report.header!.sent, report.header.read) = (now - i * HOUR, i > 1);
        reports.TellCount();
    }

    /// <summary>Replaces all mails. The first three are unread.</summary>
    public static void FillMails(Binder binder, long now, int count)
    {
        var mails = ((FakeMessageService)binder.Get<IMessageService>()).Received;
        mails.Clear();
        for (int i = 0; i < count; i++)
        {
            // The five texts repeat when more mails are asked for, so mail 5 has the text of mail
            // 0.
            var (sender, tag, subject, body) = s_mails[i % s_mails.Length];
            // Ids fall while ages grow with the square of the index, so the newest mail comes
            // first with the highest id. Mail 1 is half an hour old, mail 3 four and a half hours
            // and mail 11 sixty and a half.
            mails.Add(Mail(1_000 - i, sender, tag, subject, body, now - i * i * HOUR / 2, read: i > 2));
        }
        mails.TellCount();
    }

    /// <summary>
    /// Puts the mail before the others and keeps them, unlike FillMails.
    /// </summary>
    public static void AddMail(Binder binder, Resp.Message mail)
    {
        var mails = ((FakeMessageService)binder.Get<IMessageService>()).Received;
        mails.Insert(0, mail);
        mails.TellCount();
    }

    /// <summary>
    /// Sender id and avatar follow from the length of the name, so a sender looks the same in each
    /// mail: "Ani" gets id 11 and avatar 4. Avatars stay within 1 to 5. A null tag means a sender
    /// without an alliance.
    /// </summary>
    public static Resp.Message Mail(long id, string sender, string? tag, string subject, string body, long sent, bool read = false) => new()
    {
        header = new()
        {
            id = id,
            sender = new() { id = 8 + sender.Length, name = sender, avatar = 1 + sender.Length % 5,
                alliance = tag == null ? null : new() { id = 3, tag = tag } },
            recipients = ["Neferu"],
            subject = subject,
            sent = sent,
            read = read,
            type = Shr.MessageType.MAIL,
        },
        body = body,
    };

    /// <summary>
    /// The text is made of localization keys, one per line, which is why needsLocalization is set;
    /// the same string serves as summary and body. Rewards can be claimed only while the news is
    /// unread.
    /// </summary>
    static Resp.Message News(long id, long sent, bool read = false)
    {
        string body = "base.mail.server_sender\nbase.mail.welcome_subject\u001F%nickname%\nbase.mail.welcome_body";
        return new()
        {
            header = new() { id = id, sent = sent, read = read, needsLocalization = true, claimable = !read, summary = body,
                type = Shr.MessageType.SYSTEM_MAIL },
            body = body,
            rewards = [new() { category = "RESOURCE", type = "FOOD", amount = 2_000 }, new() { category = "ITEM", type = "ITEM_SPEEDUP_300", amount = 3 }],
        };
    }
}
