using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Rewards;
using static Tarvenor.Proto.Response.AllianceGiftStatus;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Gifts;

/// <summary>The gifts that members receive when their allies kill beasts.</summary>
sealed class GiftBook(World world, AllianceBook alliances, AllianceNews news, RewardBook rewards) : IPlayerPart, IAlliancePart
{
    const string EXPIRY_JOB = "gift_expiry";
    const long LIFETIME = DAY;
    /// <summary>In seconds. Who looks at an expired gift requests it first, and keeps the list.</summary>
    const int COUNTED_AFTER = 5;
    /// <summary>The maximum number of gifts per player. A new gift then replaces the oldest one.</summary>
    const int MOST = 100;

    /// <summary>The contents of small, good and great gifts.</summary>
    static readonly Gift[][] s_contents =
    [
        [Gift.Of(ResourceName_FOOD, 1000), Gift.Of(ResourceName_BRICK, 1000), Gift.Of("ITEM_SPEEDUP_60")],
        [Gift.Of(ResourceName_GOLD, 3000), Gift.Of(ResourceName_ALLIANCE_COIN, 20), Gift.Of("ITEM_SPEEDUP_300")],
        [Gift.Of(ResourceName_ANKHS, 10), Gift.Of(ResourceName_ALLIANCE_COIN, 60), Gift.Of("ITEM_SPEEDUP_3600")],
    ];

    public IReadOnlyCollection<GiftRow> Of(long player) => world.Table<GiftRow>().Of(player);
    public GiftRow Own(long player, long id) => world.Table<GiftRow>().Get(player, id) ?? throw Refusal.UnknownId();

    /// <summary>Clients request an expired gift when their countdown shows 0, which can be up to one second early.</summary>
    public bool HasExpired(GiftRow gift) => gift.ExpiresAt <= world.Now + 1;

    /// <summary>Gives a gift to every other member.</summary>
    /// <param name="level">The level of the killed beast. Higher levels lead to better gifts.</param>
    public void ShareKill(long hunter, string beast, int level, PushQueue push)
    {
        if (alliances.Of(hunter) is not { } alliance) return;
        int size = Math.Clamp((level - 1) / 7, 0, s_contents.Length - 1);
        foreach (long player in news.PlayersOf(alliance).Where(player => player != hunter))
            Add(player, $"ALLIANCEGIFT_KILLREWARD_{beast}_{size + 1}", size, LIFETIME, push);
    }

    /// <param name="type">The type by which clients select the picture.</param>
    /// <param name="size">0 for small, 1 for good and 2 for great gifts.</param>
    public void Add(long player, string type, int size, long lifetime, PushQueue push)
    {
        var content = s_contents[size][world.Dice().Next(s_contents[size].Length)];
        if (Of(player) is { Count: >= MOST } all) world.Table<GiftRow>().Remove(all.First());
        long id = world.NextId();
        var gift = world.Table<GiftRow>().Add(player, id, new()
        {
            Id = id,
            Type = type,
            ExpiresAt = world.Now + lifetime,
            Category = content.IsItem ? "ITEM" : "RESOURCE",
            Content = content.Type,
            Amount = content.Amount,
        });
        push.Save(player, Message(gift));
        push.Save(player, Count(player));       // the client may have counted the gift already, or still hold the removed one
        world.Plan(gift.ExpiresAt + COUNTED_AFTER, EXPIRY_JOB, player, $"{id}");
    }

    public Resp.AllianceGiftReward Claim(GiftRow gift, PushQueue push)
    {
        if (HasExpired(gift)) throw Refusal.WrongState();
        var reward = Content(gift);
        world.Table<GiftRow>().Remove(gift);
        rewards.Give(gift.Owner, [reward.reward!], push);
        return reward;
    }

    public void RemoveExpired(long player)
    {
        foreach (var gift in Of(player).Where(HasExpired).ToArray()) world.Table<GiftRow>().Remove(gift);
    }

    public Resp.AllianceGiftCount Count(long player) => new() { open = Of(player).Count(gift => !HasExpired(gift)), expired = Of(player).Count(HasExpired) };

    /// <summary>The contents of expired gifts are included, because the player can no longer claim them.</summary>
    public Resp.AllianceGift Message(GiftRow gift) => new()
    {
        id = gift.Id,
        giftType = gift.Type,
        expiresAt = gift.ExpiresAt,
        status = HasExpired(gift) ? AllianceGiftStatus_EXPIRED : AllianceGiftStatus_OPEN,
        reward = HasExpired(gift) ? Content(gift) : null,
    };

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        var count = Count(player);
        (state.allianceGifts, state.expiredAllianceGifts) = (count.open, count.expired);
    }

    public void Welcome(long player, AllianceRow alliance, PushQueue push) => push.Save(player, Count(player));

    /// <summary>Unclaimed gifts are lost when a member leaves.</summary>
    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        foreach (var gift in Of(person).ToArray()) world.Table<GiftRow>().Remove(gift);
    }

    /// <summary>Clients that have only counted the gift do not know when it expires.</summary>
    [Job(EXPIRY_JOB)]
    void Expire(JobRow job, PushQueue push)
    {
        if (world.Table<GiftRow>().Get(job.Player, long.Parse(job.Target)) != null) push.Save(job.Player, Count(job.Player));
    }

    static Resp.AllianceGiftReward Content(GiftRow gift) =>
        new() { giftId = gift.Id, reward = new() { category = gift.Category, type = gift.Content, amount = gift.Amount } };
}
