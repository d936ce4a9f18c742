using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Rewards;

namespace Tarvenor.Server.Services.Mails;

/// <summary>The mails from other players.</summary>
sealed class MailBook(World world, RewardBook rewards) : LetterBook<MailRow>(world, rewards), IPlayerPart
{
    public void Tell(long player, Resp.DynamicStartupData state) => state.messageCount = (Resp.MessageCount)CountOf(player);

    public override WireMessage Page(int offset, IEnumerable<MailRow> rows) =>
        new Resp.MessageHeaderList { offset = offset, headers = [.. rows.Select(HeaderOf)] };

    protected override WireMessage Count(int all, int unread) => new Resp.MessageCount { count = all, countUnread = unread, countRead = all - unread };
    protected override WireMessage IdOf(long id) => new Resp.MessageId { id = id };
}
