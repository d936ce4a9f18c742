/*
 * Runs a repeating job per alliance in which one random bot member donates to a research that
 * still needs donations. Follow plans the job when a player in an alliance is active. Donate
 * carries it out and calls Follow again for the player members, so the cycle ends once none of
 * them is playing. Where a bot leads, Lead also starts a fully donated research and buys one shop
 * item with the alliance's tokens.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.AllianceShops;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>Bots that donate to the research of players' alliances. If a bot leads the alliance, they also start the research and restock the shop.</summary>
sealed class GenerousBots(
    World world, AlliancePowerBook powers, AllianceResearch research, DonationWork work, ShopBook shops, AllianceBook alliances, MemberActivity activity,
    StaticDataBook definitions) : IFollowUp
{
    const string JOB = "alliance_donation";
    const int SECONDS_BETWEEN_DONATIONS = 1800;

    public int Rank => 20;

    /// <summary>Bots pause when no player has been online for a day.</summary>
    public void Follow(long player, PushQueue push)
    {
        if (alliances.MemberOf(player) is { } member && activity.IsPlaying(player)) world.PlanOnce(SECONDS_BETWEEN_DONATIONS, JOB, 0, $"{member.AllianceId}");
    }

    [Job(JOB)]
    void Donate(JobRow job, PushQueue push)
    {
        if (alliances.Find(long.Parse(job.Target)) is not { } alliance) return;
        var members = alliances.MembersOf(alliance.Id).Select(member => member.Owner).ToLookup(alliances.IsBot);
        long[] donors = [.. members[true]];
        if (donors.Length == 0) return;
        // False sorts before true, so MaxBy prefers a favorite. Without one it takes the first
        // power that needs donations, and without candidates it returns null.
        var wanted = powers.All.Where(power => research.NeedsDonations(alliance, power)).MaxBy(power => powers.Get(alliance.Id, power.Id).IsFavorite);
        if (wanted != null) work.Give(donors[world.Dice().Next(donors.Length)], alliance, wanted, factor: 1, push);
        long leader = alliances.LeaderOf(alliance.Id).Owner;
        if (alliances.IsBot(leader)) Lead(alliance, leader, push);
        foreach (long player in members[false]) Follow(player, push);
    }

    void Lead(AllianceRow alliance, long leader, PushQueue push)
    {
        var ready = powers.All.FirstOrDefault(power =>
            research.IsWithinReach(alliance, power) && !research.NeedsDonations(alliance, power) && !research.IsBusy(alliance, power.Group));
        if (ready != null) research.Start(alliance, ready, leader, push);

        var goods = definitions.Data.allianceShop!.supplierItemIds;
        string item = goods[world.Dice().Next(goods.Count)];
        int price = definitions.Item(item)!.storeCost.Find(offer => offer.storeType == Shr.ItemStoreType.ItemStoreType_ALLIANCESUPPLIER)!.cost!.amount;
        // ShopBook does not check the balance itself, so this must come before AddTokens. With 90
        // tokens and a price of 100, nothing is bought in this round.
        if (shops.Of(alliance).Tokens < price) return;
        shops.AddTokens(alliance, -price, push);
        shops.Move(alliance, leader, item, 1, push);
    }
}
