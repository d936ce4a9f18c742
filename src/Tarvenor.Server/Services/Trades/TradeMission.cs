/*
 * Delivers the load of a trade march to an allied city. Arrive moves the goods from the march to
 * the receiver and reports the trade, but only while sender and receiver are still allies.
 * Otherwise, and in Miss, the load stays on the march and a letter is added. Whatever is left in
 * the march's Loot decides whether goods were delivered.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Trades;

/// <summary>Marches that bring goods to an ally. They return with the goods if the target has moved or is no longer an
/// ally, or when they are recalled.</summary>
sealed class TradeMission(
    MapBook map, AllianceBook alliances, GuardianMessages people, RewardBook rewards, StatBook stats, ReportBook reports, NoFightLetters letters) : IMarchKind
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) => (type, target) == (Shr.MarchType.MarchType_TRADE, Shr.TargetType.TargetType_CITY);

    /// <summary>Goods cannot be sent with an army; see `TradeService`.</summary>
    public MarchGoal Aim(long player, Req.March order) => throw Refusal.NotAllowed();

    public MarchStay? Arrive(MarchRow march, PushQueue push)
    {
        // The receiver is the player stored when the march set out, so the alliance is checked
        // again here because it may have changed on the way.
        long receiver = march.TargetPlayer;
        if (!alliances.AreAllies(march.Owner, receiver))
        {
            letters.AddUndelivered(march, isForAlly: false, push);
            return null;
        }
        // The copy must come before Clear, which would otherwise also lose the goods that are
        // still to be given and reported.
        List<MarchLoot> goods = [.. march.Loot];
        march.Loot.Clear();
        stats.Add(march.Owner, StatNames.RESOURCES_TRADED, goods.Sum(part => part.Amount));
        // The sender's statistic already counts the trade. A receiver who is not a player gets
        // neither rewards nor a report, and the goods do not return.
        if (!people.IsPlayer(receiver)) return null;

        rewards.Give(receiver, goods.Select(part => part.ToReward()), push);
        // The enum name is built from the loot type, so "FOOD" becomes ResourceName_FOOD. The
        // sender's coordinates stay null if he has no city now.
        reports.Add(receiver, OtherDrafts.Trade(new()
        {
            resources = [.. goods.Select(part => ReportDraft.Item(Enum.Parse<Shr.ResourceName>($"ResourceName_{part.Type}"), part.Amount))],
            sender = people.Info(march.Owner),
            receiver = people.Info(receiver),
            senderCoordinates = map.CityOf(march.Owner)?.Tile.ToMessage(),
            receiverCoordinates = march.Target.ToMessage(),
        }), push);
        return null;
    }

    public void Miss(MarchRow march, PushQueue push) => letters.AddUndelivered(march, isForAlly: true, push);
}
