/*
 * Checks a trade request, sends the march and loads it with the goods. Trade first validates the
 * good and the amount against Load, then lets City resolve the target, and only then orders the
 * march, so a refused request sends nothing. The sender is charged the goods plus a fee, but the
 * march carries only the goods. Their delivery is up to TradeMission.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Trades;

/// <summary>Sends goods to members of the player's own alliance.</summary>
[GameService("march")]
sealed class TradeService(
    MarchOrders orders, MarchBook marches, MarchMessages messages, MapBook map, AllianceBook alliances, BuildingBook buildings, ModifierBook modifiers,
    StaticDataBook definitions)
{
    [Method("trade")]
    Answer Trade(long player, Req.Trade request, PushQueue push)
    {
        // Exactly one kind of goods is accepted per march; an empty list and a list of two are
        // both refused.
        if (request.resources is not [{ amount: var amount } item]) throw Refusal.LimitReached();
        // Find returns the enum's zero value when no tradable good has the requested name, which
        // the next check turns into a refusal.
        var good = Array.Find(TradeWork.s_goods, good => good.ToString() == item.resourceName);
        if (good == 0) throw Refusal.NotAllowed();
        // Without a marketplace Load is 0, so even an amount of 1 is refused here.
        if (amount < 1 || amount > Load(player)) throw Refusal.LimitReached();

        var order = new Req.March { targetType = Shr.TargetType.TargetType_CITY, targetObjectId = City(player, request.march) };
        // City has already made sure that the target has an owner and a city, which is why the
        // lookups of tile and owner are taken as not null.
        var goal = new MarchGoal(order.targetObjectId, map.TileOf(order.targetObjectId)!.Value)
        {
            Player = map.OwnerOfCity(order.targetObjectId)!.Value,
            Costs = [Price.In(good, amount + TradeWork.Fee(amount, Fee(player)))],
        };
        var march = orders.SendAlone(player, Shr.MarchType.MarchType_TRADE, order, goal, (float)definitions.Data.tradeMarchSpeed, push);
        var load = Gift.Of(good, amount).ToReward();
        // The load is added after the march exists and leaves out the fee, so a march that returns
        // undelivered does not bring the fee back.
        marches.Edit(march).Take(load.category, load.type, amount);
        return messages.Extended(march);
    }

    /// <summary>Accepts the id of a player or of his city as the target.</summary>
    long City(long player, Req.March? order)
    {
        // Both target types are reduced to the owner, and the march then goes to the city he has
        // now. A missing order or another target type gives null and is refused.
        long? owner = order?.targetType switch
        {
            Shr.TargetType.TargetType_PLAYER => order.targetObjectId,
            Shr.TargetType.TargetType_CITY => map.OwnerOfCity(order.targetObjectId),
            _ => null,
        };
        if (owner is not { } ally || map.CityOf(ally) is not { } city) throw MarchRefusal.TargetGone();
        // The player's own city is refused separately, whatever AreAllies says about a player and
        // himself.
        return ally != player && alliances.AreAllies(player, ally) ? city.Id : throw MarchRefusal.TargetIsNoAlly();
    }

    /// <summary>Returns the fee as a fraction of the goods.</summary>
    public float Fee(long player) => (float)Math.Max(0, modifiers.Sum(player, ModifierTarget_TRADE_FEE).Of(definitions.Data.tradeBaseFee));

    /// <summary>Returns the amount that the marketplace can send at once; 0 without one.</summary>
    public long Load(long player)
    {
        int level = buildings.Highest(player, Shr.BuildingType.BuildingType_MARKETPLACE);
        // Level 0 must return before the lookup, which expects a definition with a supported
        // amount for the level.
        return level == 0 ? 0 : modifiers.Sum(player, ModifierTarget_TRADE_CAPACITY)
            .OfWhole(definitions.Building(Shr.BuildingType.BuildingType_MARKETPLACE, level)!.supported!.amount);
    }
}
