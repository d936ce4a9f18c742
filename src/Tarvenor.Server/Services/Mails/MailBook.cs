using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Rewards;

namespace Tarvenor.Server.Services.Mails;

/// <summary>The mails from other players.</summary>
sealed class MailBook(World world, RewardBook rewards, PlayerBook players) : LetterBook<MailRow>(world, rewards), IPlayerPart
{
    public void Tell(long player, Resp.DynamicStartupData state) => state.messageCount = (Resp.MessageCount)CountOf(player);

    public override WireMessage Page(int offset, IEnumerable<MailRow> rows) =>
        new Resp.MessageHeaderList { offset = offset, headers = [.. rows.Select(row => Renew(HeaderOf(row)))] };

    /// <summary>The sender is found and answered by his name, which he may have changed since.</summary>
    public Shr.MessageHeader Renew(Shr.MessageHeader header)
    {
        if (header.sender is { id: var sender } && players.Exists(sender)) header.sender = players.Info(sender);
        return header;
    }

    protected override WireMessage Count(int all, int unread) => new Resp.MessageCount { count = all, countUnread = unread, countRead = all - unread };
    protected override WireMessage IdOf(long id) => new Resp.MessageId { id = id };
}
