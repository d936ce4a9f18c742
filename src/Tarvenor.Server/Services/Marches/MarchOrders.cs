using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Marches;

/// Checks what players want to send out, and sends it. Nothing has changed when an order is refused.
sealed class MarchOrders(
    World world, MarchProgress progress, MarchCourse course, MarchBook marches, ArmyRules rules, TroopBook troops, GuardianBook guardians, GuardianMessages guardianMessages,
    CityBook cities, ResourceBook resources, ModifierBook modifiers, StaticDataBook definitions)
{
    /// Sends out an army.
    public MarchRow Send(long player, Shr.MarchType type, Req.March order, PushQueue push)
    {
        // STAND-IN(alliances): reinforcements and marches to alliance buildings have no class yet.
        var kind = progress.KindOf(type, order.targetType) ?? throw Refusal.RequirementMissing();
        var goal = kind.Aim(player, order);
        var leader = Leader(player, order);
        var army = Army(player, order);
        if (army.Sum(troop => (long)troop.Ready) > rules.LargestSize(player, leader)) throw MarchRefusal.ArmyTooLarge();
        var march = SetOut(player, type, order, goal, rules.Speed(player, leader, army.Select(troop => troop.Id)), army, leader, push);
        foreach (var troop in army) push.Save(player, TroopBook.Message(troops.Take(player, troop.Id, troop.Ready)));
        if (leader != null)
        {
            guardians.Edit(leader).MarchId = march.Id;
            guardianMessages.Push(leader, push);
        }
        return march;
    }

    /// Sends out somebody who needs no army: a spy or a trader.
    /// <param name="speed">As in the definitions of troops.</param>
    public MarchRow SendAlone(long player, Shr.MarchType type, Req.March order, MarchGoal goal, float speed, PushQueue push) =>
        SetOut(player, type, order, goal, speed, [], leader: null, push);

    MarchRow SetOut(long player, Shr.MarchType type, Req.March order, MarchGoal goal, float speed, List<MarchTroop> army, GuardianRow? leader, PushQueue push)
    {
        var city = cities.Get(player);
        double distance = city.Tile.DistanceTo(goal.Tile);
        if (marches.Of(player).Count(march => march.Type != MarchType_RETURNING_GUARDIAN) >= MostMarches(player)) throw MarchRefusal.NoMarchLeft();
        if (distance > definitions.Data.maximumTravelDistance) throw MarchRefusal.TooFar();
        bool losesShield = goal.IsHostile && city.ShieldUntil > world.Now;
        if (losesShield && !order.confirmedShieldLoss) throw MarchRefusal.OwnShieldActive();

        resources.Pay(player, goal.Costs);
        if (losesShield)
        {
            cities.Shield(player, 0);
            push.Save(player, cities.Message(player));
        }
        return course.SetOut(player, new()
        {
            Type = type,
            TargetType = order.targetType,
            TargetId = goal.Id,
            TargetChildId = order.targetChildId,
            TargetName = goal.Name,
            TargetLevel = goal.Level,
            TargetPlayer = goal.Player,
            IsHostile = goal.IsHostile,
            Origin = city.Tile,
            Target = goal.Tile,
            TravelSeconds = rules.TravelSeconds(distance, speed),
            Troops = army,
            Guardian = leader?.Id ?? 0,
        });
    }

    long MostMarches(long player) => modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_MARCH_AMOUNT).OfWhole(definitions.Data.maximumMarchCount);

    List<MarchTroop> Army(long player, Req.March order)
    {
        var wishes = order.army?.troops ?? [];
        if (wishes.Count == 0 || wishes.DistinctBy(wish => wish.troopId).Count() < wishes.Count) throw Refusal.LimitReached();
        foreach (var wish in wishes)
        {
            if (TroopWork.IsFortification(troops.Definition(wish.troopId))) throw Refusal.NotAllowed();
            troops.Require(player, wish.troopId, wish.amount);
        }
        return [.. wishes.Select(wish => new MarchTroop { Id = wish.troopId, Ready = wish.amount })];
    }

    GuardianRow? Leader(long player, Req.March order)
    {
        if (order.army?.guardians is not { Count: > 0 } wishes) return null;
        if (wishes.Count > 1) throw Refusal.LimitReached();
        var leader = guardians.Find(player, wishes[0].id) ?? throw Refusal.UnknownId();
        return leader is { State: Resp.GuardianState.GuardianState_SUMMONED, MarchId: 0 } ? leader : throw Refusal.WrongState();
    }
}
