using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Inboxes;
using Tarvenor.Server.Services.Rewards;

namespace Tarvenor.Server.Services.Mails;

/// <summary>Base class for mails from players and from the game, which can contain rewards.</summary>
abstract class LetterBook<TRow>(World world, RewardBook rewards) : InboxBook<TRow>(world) where TRow : LetterRow, new()
{
    const int SUMMARY_LENGTH = 100;

    /// <summary>Adds a mail to the player's mailbox, and sets its id, time and state.</summary>
    public void Add(long player, Resp.Message mail, PushQueue push)
    {
        var header = mail.header!;
        (header.id, header.sent) = (World.NextId(), World.Now);
        // If the mail consists of text keys, lists read them from the summary, so it must not be truncated.
        header.summary = header.needsLocalization || mail.body.Length <= SUMMARY_LENGTH ? mail.body : mail.body[..SUMMARY_LENGTH];
        var body = new Resp.Message { body = mail.body, rewards = mail.rewards, linkText = mail.linkText, linkUrl = mail.linkUrl };
        File(player, header.id, new() { Header = header.ToBytes(), Body = body.ToBytes(), IsClaimable = mail.rewards.Count > 0 }, push);
    }

    public TRow? Find(long player, long id) => World.Table<TRow>().Get(player, id);

    /// <summary>A mail stays unread until its rewards are claimed, because nothing else tells that they are waiting.</summary>
    public override void Open(TRow row, PushQueue push)
    {
        if (!row.IsClaimable) base.Open(row, push);
    }

    /// <summary>Gives the mail's rewards to the player. Returns false if there are none left.</summary>
    public bool Claim(TRow row, PushQueue push)
    {
        if (!row.IsClaimable) return false;
        World.Table<TRow>().Edit(row).IsClaimable = false;
        Open(row, push);
        rewards.Give(row.Owner, MessageOf(row).rewards, push);
        return true;
    }

    public static Shr.MessageHeader HeaderOf(TRow row)
    {
        var header = WireMessage.Read<Shr.MessageHeader>(row.Header);
        (header.read, header.claimable) = (row.IsRead, row.IsClaimable);
        return header;
    }

    public static Resp.Message MessageOf(TRow row)
    {
        var message = WireMessage.Read<Resp.Message>(row.Body);
        message.header = HeaderOf(row);
        return message;
    }
}
