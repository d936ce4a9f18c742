/*
 * Turns a player's order into a march and starts it. Send lets the march kind choose the goal and
 * has the army checked, while SendAlone takes goal and speed from its caller and carries no
 * troops. Both end in SetOut, which tests alliance, march limit, distance and shield before it
 * takes payment and hands the row to MarchCourse. New checks belong before the payment, since
 * nothing here undoes a change.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Validates and sends players' marches. A refused order changes nothing.</summary>
sealed class MarchOrders(
    World world, MarchProgress progress, MarchCourse course, MarchBook marches, ArmyRules rules, ArmyMuster muster, CityBook cities, ResourceBook resources,
    ModifierBook modifiers, AllianceBook alliances, StaticDataBook definitions)
{
    /// <summary>Sends out an army.</summary>
    public MarchRow Send(long player, Shr.MarchType type, Req.March order, PushQueue push)
    {
        // The kind depends on march type and target type together, so a known type with an
        // unsuitable target is refused too.
        var kind = progress.KindOf(type, order.targetType) ?? throw Refusal.RequirementMissing();
        var goal = kind.Aim(player, order);
        var (troops, leader) = muster.Check(player, order.army);
        var march = SetOut(player, type, order, goal, rules.Speed(player, leader, troops.Select(troop => troop.Id)), troops, leader, push);
        // The army leaves the city only once SetOut has succeeded, so a refusal there keeps the
        // troops at home.
        muster.TakeOut(march, push);
        return march;
    }

    /// <summary>Sends a march without an army, such as spies.</summary>
    /// <param name="speed">In the unit of the troops' definitions.</param>
    public MarchRow SendAlone(long player, Shr.MarchType type, Req.March order, MarchGoal goal, float speed, PushQueue push) =>
        SetOut(player, type, order, goal, speed, troops: [], leader: null, push);

    MarchRow SetOut(
        long player, Shr.MarchType type, Req.March order, MarchGoal goal, float speed, List<MarchTroop> troops, GuardianRow? leader, PushQueue push)
    {
        bool isHostile = WarMarches.Contains(type, order.targetType);
        // A march that joins a rally goes to an ally's city first.
        if (isHostile && goal.Rally == 0 && alliances.AreAllies(player, goal.Player)) throw MarchRefusal.TargetIsAlly();
        var city = cities.Get(player);
        double distance = city.Tile.DistanceTo(goal.Tile);
        // A guardian returning without troops takes up no march. With a limit of 3, two armies and
        // one such guardian count as 2, so another march may start; armies on their way home do
        // count.
        if (marches.Of(player).Count(march => march.Type != Shr.MarchType.MarchType_RETURNING_GUARDIAN) >= MostMarches(player))
            throw MarchRefusal.NoMarchLeft();
        if (distance > definitions.Data.maximumTravelDistance) throw MarchRefusal.TooFar();
        bool losesShield = isHostile && city.ShieldUntil > world.Now;
        // The shield is given up only if the order confirms it. Marches that are not hostile keep
        // it and need no confirmation.
        if (losesShield && !order.confirmedShieldLoss) throw MarchRefusal.OwnShieldActive();

        // Payment follows the refusals above, so an order that they turn down costs nothing.
        resources.Pay(player, goal.Costs);
        if (losesShield)
        {
            cities.Shield(player, 0);
            // Built after the shield has been changed, so that the client receives the new state
            // of the city.
            push.Save(player, cities.Message(player));
        }
        // MarchCourse adds the id, errand, stage and times, and plans the arrival. It pushes no
        // message for a new march; MarchService returns the march in its answer instead.
        // TravelSeconds also serves later as the duration of the way home.
        return course.SetOut(player, new()
        {
            Type = type,
            TargetType = order.targetType,
            TargetId = goal.Id,
            TargetChildId = order.targetChildId,
            TargetName = goal.Name,
            TargetLevel = goal.Level,
            TargetPlayer = goal.Player,
            RallyId = goal.Rally,
            Origin = city.Tile,
            Target = goal.Tile,
            TravelSeconds = rules.TravelSeconds(distance, speed),
            Troops = troops,
            Guardian = leader?.Id ?? 0,
        });
    }

    long MostMarches(long player) => modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_MARCH_AMOUNT).OfWhole(definitions.Data.maximumMarchCount);
}
