using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Rewards;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Mails;

/// <summary>The mails from the game.</summary>
sealed class SystemMailBook(World world, RewardBook rewards) : LetterBook<SystemMailRow>(world, rewards), IPlayerPart
{
    const char ARGUMENT = '\u001F';

    /// <summary>New players receive a mail that explains the game and contains gifts.</summary>
    public void Begin(long player) =>
        Add(player, Letter("base.mail.welcome_subject" + ARGUMENT + "%nickname%", "base.mail.welcome_body",
            [Gift.Of(ResourceName_FOOD, 2_000).ToReward(), Gift.Of(ResourceName_BRICK, 2_000).ToReward(), Gift.Of("ITEM_SPEEDUP_300", 3).ToReward()]), new());

    /// <summary>Adds nothing, because clients request the count themselves.</summary>
    public void Tell(long player, Resp.DynamicStartupData state)
    {
    }

    public override WireMessage Page(int offset, IEnumerable<SystemMailRow> rows) =>
        new Resp.SystemMailHeaderList { offset = offset, headers = [.. rows.Select(HeaderOf)] };

    protected override WireMessage Count(int all, int unread) => new Resp.SystemMailCount { count = all, countUnread = unread, countRead = all - unread };
    protected override WireMessage IdOf(long id) => new Resp.SystemMailId { id = id };

    /// <param name="subject">A text key and its arguments, separated by U+001F. The body has the same format.</param>
    public static Resp.Message Letter(string subject, string body, List<Resp.Reward> rewards) => new()
    {
        header = new() { type = Shr.MessageType.SYSTEM_MAIL, needsLocalization = true },
        body = $"base.mail.server_sender\n{subject}\n{body}",
        rewards = rewards,
    };
}
