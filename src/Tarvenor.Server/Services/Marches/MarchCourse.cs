using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Moves marches between their stages. A job ends each path and each stay, after which `MarchProgress` decides how to continue.</summary>
sealed class MarchCourse(World world, MarchBook marches, MarchMessages messages, MapBook map)
{
    public const string JOB = "march";

    static readonly Dictionary<Shr.MarchType, Shr.MarchType> s_returns = new()
    {
        [MarchType_ESPIONAGE] = MarchType_RETURNING_ESPIONAGE,
        [MarchType_MONSTERATTACK] = MarchType_RETURNING_MONSTERATTACK,
        [MarchType_FARM] = MarchType_RETURNING_FARM,
        [MarchType_PLUNDER] = MarchType_RETURNING_ARMY,
        [MarchType_TRADE] = MarchType_RETURNING_TRADE,
        [MarchType_REINFORCEMENT] = MarchType_RETURNING_REINFORCEMENT,
        [MarchType_RALLY_ATTACK] = MarchType_RETURNING_RALLY,
        [MarchType_RALLY_SUPPORT] = MarchType_RETURNING_RALLY,
        [MarchType_CONSTRUCT] = MarchType_RETURNING_CONSTRUCT,
        [MarchType_GARRISON] = MarchType_RETURNING_GARRISON,
        [MarchType_DESTRUCT] = MarchType_RETURNING_DESTRUCT,
        [MarchType_REPAIR] = MarchType_RETURNING_REPAIR,
    };

    /// <summary>The march must have its type, target, origin, troops and travel time.
    /// The caller has removed the troops and the guardian from the city.</summary>
    public MarchRow SetOut(long owner, MarchRow march)
    {
        march.Errand = march.Type;
        marches.Add(owner, march);
        Begin(march, MarchStage.OnTheWay, march.Type, world.Now + march.TravelSeconds);
        return march;
    }

    public void Stay(MarchRow march, MarchStay stay, PushQueue push)
    {
        Begin(march, MarchStage.AtTarget, stay.Type, stay.Until);
        messages.Push(march, push);
    }

    /// <summary>Sends an army home from its target.</summary>
    public void GoHome(MarchRow march, PushQueue push) => GoHome(march, march.Target, march.TravelSeconds, push);

    /// <summary>Sends the rest of an army home after a fight.</summary>
    public void Withdraw(MarchRow march, PushQueue push)
    {
        if (!BuryDead(march, push)) GoHome(march, push);
    }

    /// <summary>Removes the dead from an army. Ends the march if nobody is left.</summary>
    /// <returns>True if the march has ended.</returns>
    public bool BuryDead(MarchRow march, PushQueue push)
    {
        marches.Edit(march).Troops.RemoveAll(troop => troop.Ready + troop.Wounded == 0);
        if (march is not { Troops.Count: 0, Guardian: 0 }) return false;
        End(march, push);
        return true;
    }

    /// <summary>Keeps an army that was about to set out in its city until `Depart`.</summary>
    public void Gather(MarchRow march, PushQueue push)
    {
        Begin(march, MarchStage.Gathering, march.Errand, until: -1);
        messages.Push(march, push);
    }

    public void Depart(MarchRow march, int travelSeconds, PushQueue push)
    {
        marches.Edit(march).TravelSeconds = travelSeconds;
        Begin(march, MarchStage.OnTheWay, march.Errand, world.Now + travelSeconds);
        messages.Push(march, push);
    }

    /// <summary>Sends the army to the leader's target.</summary>
    /// <param name="secondsHome">The travel time from the target to the army's own city.</param>
    public void Follow(MarchRow march, MarchRow leader, int secondsHome, PushQueue push)
    {
        marches.Edit(march).TravelSeconds = secondsHome;
        (march.Origin, march.Target) = (leader.Origin, leader.Target);
        (march.TargetId, march.TargetChildId, march.TargetPlayer) = (leader.TargetId, leader.TargetChildId, leader.TargetPlayer);
        Begin(march, MarchStage.Following, march.Errand, until: -1);
        messages.Push(march, push);
    }

    /// <summary>Sends an army home before it has reached its target. The way back takes as long as the army has travelled so far.</summary>
    public void TurnBack(MarchRow march, PushQueue push)
    {
        double share = Math.Clamp((world.Now - march.StartAt) / (double)Math.Max(1, march.ArrivalAt - march.StartAt), 0, 1);
        Tile turningPoint = new(Between(march.Origin.X, march.Target.X), Between(march.Origin.Y, march.Target.Y));
        GoHome(march, turningPoint, (int)Math.Ceiling(march.TravelSeconds * share), push);

        int Between(int from, int to) => (int)Math.Round(double.Lerp(from, to, share));
    }

    /// <summary>Reduces the remaining travel time by a fraction. Refuses armies that are not travelling.</summary>
    public void Hurry(MarchRow march, double share, PushQueue push)
    {
        if (march.Stage is not (MarchStage.OnTheWay or MarchStage.Returning)) throw Refusal.WrongState();
        long rest = Math.Max(0, march.ArrivalAt - world.Now);       // negative if the arrival has failed and is about to be retried
        SetArrival(march, world.Now + (long)Math.Ceiling(rest * (1 - share)));
        messages.Push(march, push);
    }

    /// <summary>Ends the march, at home or because nobody is left.</summary>
    public void End(MarchRow march, PushQueue push)
    {
        Unplan(march);
        messages.PushRemoval(march, push);
        marches.Remove(march);
    }

    void GoHome(MarchRow march, Tile from, int seconds, PushQueue push)
    {
        marches.Edit(march);
        (march.Origin, march.Target) = (from, map.CityOf(march.Owner)?.Tile ?? march.Origin);
        var type = march is { Troops.Count: 0, Guardian: not 0 } ? MarchType_RETURNING_GUARDIAN : s_returns[march.Errand];
        Begin(march, MarchStage.Returning, type, world.Now + seconds);
        messages.Push(march, push);
    }

    void Begin(MarchRow march, MarchStage stage, Shr.MarchType type, long until)
    {
        (march.Stage, march.Type) = (stage, type);
        march.StartAt = world.Now;
        SetArrival(march, until);
    }

    void SetArrival(MarchRow march, long time)
    {
        Unplan(march);
        marches.Edit(march).ArrivalAt = time;
        if (time != -1) world.Plan(time, JOB, march.Owner, TargetOf(march));
    }

    void Unplan(MarchRow march) => world.Unplan(JOB, march.Owner, TargetOf(march));

    static string TargetOf(MarchRow march) => march.Id.ToString(CultureInfo.InvariantCulture);
}
