using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Marches;

/// Leads marches from home to their target and back. Each way and each stay ends with a job, so marches go on while the server is off.
sealed class MarchCourse(World world, MarchBook marches, MarchMessages messages, MarchReturn homecoming, MapBook map, IReadOnlyList<IMarchKind> kinds)
{
    const string JOB = "march";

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

    public static bool IsReturning(MarchRow march) => march.Type == MarchType_RETURNING_GUARDIAN || s_returns.ContainsValue(march.Type);

    /// Null if there are no marches of this kind.
    public IMarchKind? KindOf(Shr.MarchType type, Shr.TargetType target) => kinds.FirstOrDefault(kind => kind.Handles(type, target));

    /// The march needs its type, target, origin, troops and travel time. The caller has taken the troops and the guardian out of the city.
    public MarchRow SetOut(long owner, MarchRow march)
    {
        march.Errand = march.Type;
        marches.Add(owner, march);
        Begin(march, march.Type, world.Now + march.TravelSeconds);
        return march;
    }

    /// Sends an army home from where it is. Refuses one that is on its way home already.
    public void Recall(MarchRow march, PushQueue push)
    {
        if (IsReturning(march)) throw Refusal.WrongState();
        if (march.Type == march.Errand && march.ArrivalAt != -1)
        {
            double share = Progress(march);
            var turningPoint = Between(march.Origin, march.Target, share);
            GoHome(march, turningPoint, (int)Math.Ceiling(march.TravelSeconds * share), push);
        }
        else
        {
            Leave(march, isRecalled: true, push);
        }
    }

    /// Takes a share of the time that is left off the present way.
    public void Hurry(MarchRow march, double share, PushQueue push)
    {
        long rest = march.ArrivalAt - world.Now;
        SetArrival(march, world.Now + (long)Math.Ceiling(rest * (1 - share)));
        messages.Push(march, push);
    }

    [Job(JOB)]
    void Advance(JobRow job, PushQueue push)
    {
        var march = marches.Find(long.Parse(job.Target, CultureInfo.InvariantCulture));
        if (march == null || march.ArrivalAt != job.Due) return;
        if (IsReturning(march)) ComeHome(march, push);
        else if (march.Type == march.Errand) Arrive(march, push);
        else Leave(march, isRecalled: false, push);
    }

    void Arrive(MarchRow march, PushQueue push)
    {
        marches.Edit(march);
        var kind = KindOf(march.Errand, march.TargetType);
        if (kind == null || map.TileOf(march.TargetId) != march.Target)
        {
            kind?.Miss(march, push);
            GoHome(march, march.Target, march.TravelSeconds, push);
            return;
        }

        bool hadTroops = march.Troops.Count > 0;
        var stay = kind.Arrive(march, push);
        march.Troops.RemoveAll(troop => troop.Ready + troop.Wounded == 0);
        if (hadTroops && march is { Troops.Count: 0, Guardian: 0 })
        {
            End(march, push);
        }
        else if (stay is { } next)
        {
            Begin(march, next.Type, next.Until);
            messages.Push(march, push);
        }
        else
        {
            GoHome(march, march.Target, march.TravelSeconds, push);
        }
    }

    void Leave(MarchRow march, bool isRecalled, PushQueue push)
    {
        marches.Edit(march);
        KindOf(march.Errand, march.TargetType)?.Leave(march, isRecalled, push);
        GoHome(march, march.Target, march.TravelSeconds, push);
    }

    void GoHome(MarchRow march, Tile from, int seconds, PushQueue push)
    {
        marches.Edit(march);
        (march.Origin, march.Target) = (from, map.CityOf(march.Owner)?.Tile ?? march.Origin);
        Begin(march, march is { Troops.Count: 0, Guardian: not 0 } ? MarchType_RETURNING_GUARDIAN : s_returns[march.Errand], world.Now + seconds);
        messages.Push(march, push);
    }

    void ComeHome(MarchRow march, PushQueue push)
    {
        End(march, push);
        homecoming.Unload(march, push);
    }

    void End(MarchRow march, PushQueue push)
    {
        messages.PushRemoval(march, push);
        marches.Remove(march);
    }

    void Begin(MarchRow march, Shr.MarchType type, long until)
    {
        march.Type = type;
        march.StartAt = world.Now;
        SetArrival(march, until);
    }

    void SetArrival(MarchRow march, long time)
    {
        string target = march.Id.ToString(CultureInfo.InvariantCulture);
        world.Unplan(JOB, march.Owner, target);
        marches.Edit(march).ArrivalAt = time;
        if (time != -1) world.Plan(time, JOB, march.Owner, target);
    }

    double Progress(MarchRow march) => Math.Clamp((world.Now - march.StartAt) / (double)Math.Max(1, march.ArrivalAt - march.StartAt), 0, 1);

    static Tile Between(Tile from, Tile to, double share) =>
        new((int)Math.Round(double.Lerp(from.X, to.X, share)), (int)Math.Round(double.Lerp(from.Y, to.Y, share)));
}
