/*
 * Lets members of the holding alliance station armies at the throne, and sends them home when it
 * changes hands or their owner leaves the alliance. HandOver is the common path for conquests and
 * commands. Its order matters: the letters need the former holder from the war's state, which
 * SetHolder then overwrites. It also dismisses the guards if the holder stays the same.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Armies that guard the throne for the alliance that holds it.</summary>
sealed class ThroneGuard(ThroneWar war, ThroneLetters letters, BuildingArmies armies, MarchCourse course, MapBook map, AllianceBook alliances)
    : IMarchKind, IAlliancePart
{
    public bool Handles(Shr.MarchType type, Shr.TargetType target) =>
        (type, target) == (Shr.MarchType.MarchType_GARRISON, Shr.TargetType.TargetType_THRONE_WARS_LOCATION);

    public MarchGoal Aim(long player, Req.March order)
    {
        if (map.Find(order.targetObjectId) is not { Kind: MapThingKind.Throne } throne) throw MarchRefusal.TargetGone();
        if (!IsHolder(player)) throw Refusal.NotAllowed();
        // Each player may have one march for the throne at a time.
        if (armies.All(throne).Any(march => march.Owner == player)) throw Refusal.WrongState();
        return new(throne.Id, throne.Tile);
    }

    /// <summary>Turns back if the alliance has lost the throne.</summary>
    public MarchStay? Arrive(MarchRow march, PushQueue push) => IsHolder(march.Owner) ? new(march.Errand, -1) : null;

    /// <summary>Gives the throne to another alliance, or to none for 0.</summary>
    public void HandOver(int alliance, PushQueue push)
    {
        Dismiss(push);
        if (alliance != war.State.HolderId) letters.TellConquest(alliance, war.State.HolderId, push);
        war.SetHolder(alliance);
    }

    /// <summary>Sends all guards home.</summary>
    public void Dismiss(PushQueue push)
    {
        if (war.Throne is not { } throne) return;
        foreach (var march in armies.Inside(throne).ToArray()) course.GoHome(march, push);
    }

    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        // Leaving an alliance that does not hold the throne changes nothing, and without a throne
        // on the map there are no guards to find.
        if (war.State.HolderId != alliance.Id || war.Throne is not { } throne) return;
        // The list is copied first, because sending an army home can change the armies inside
        // during the loop.
        foreach (var march in armies.Inside(throne).Where(march => march.Owner == person).ToArray()) course.GoHome(march, push);
    }

    /// <summary>
    /// Persons without an alliance yield null and fail the pattern, so they do not match a holder
    /// of 0.
    /// </summary>
    bool IsHolder(long person) => alliances.MemberOf(person)?.AllianceId is { } side && side == war.State.HolderId;
}
