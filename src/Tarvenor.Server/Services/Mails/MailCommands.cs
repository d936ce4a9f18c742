using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Mails;

/// <summary>Developer commands that fill the mailboxes.</summary>
[DeveloperCommands]
sealed class MailCommands(MailBook mails, SystemMailBook systemMails, PlayerBook players, BotRoster bots)
{
    static readonly string[] s_subjects = ["Grain for bricks", "Your guardian is strong", "Who owns the eastern ground?", "Peace until the flood"];

    [Method("mail/seed")]
    Answer SeedMails(long player, Req.GenericMessage request, PushQueue push)
    {
        for (int i = 0; i < CountOf(request); i++)
        {
            var header = new Shr.MessageHeader
            {
                sender = bots.Info(bots.All[i * BotRoster.PER_ALLIANCE % bots.All.Count]),
                recipients = [players.Get(player).Name],
                subject = s_subjects[i % s_subjects.Length],
                type = Shr.MessageType.MAIL,
            };
            mails.Add(player, new() { header = header, body = $"My caravans could bring you some every morning. ({i + 1})", rewards = RewardsOf(i) }, push);
        }
        return Answer.Ack;
    }

    [Method("systemmails/seed")]
    Answer SeedSystemMails(long player, Req.GenericMessage request, PushQueue push)
    {
        for (int i = 0; i < CountOf(request); i++)
            systemMails.Add(player, SystemMailBook.Letter("base.mail.welcome_subject\u001F%nickname%", "base.mail.welcome_body", RewardsOf(i)), push);
        return Answer.Ack;
    }

    static int CountOf(Req.GenericMessage request) => (int)request.Number("count", most: MailBook.MOST);

    static List<Resp.Reward> RewardsOf(int index) => index % 4 == 0 ? [Gift.Of(ResourceName_GOLD, 500).ToReward(), Gift.Of("ITEM_SPEEDUP_300").ToReward()] : [];
}
