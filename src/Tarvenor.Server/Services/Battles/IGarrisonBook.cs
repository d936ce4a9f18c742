using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Battles;

/// <summary>The garrisons of players or of bots, and the goods that can be plundered.</summary>
interface IGarrisonBook
{
    bool Knows(long owner);

    /// <summary>Includes fortifications.</summary>
    Force Of(long owner);

    /// <summary>Returns the free beds in the hospital.</summary>
    long FreeBeds(long owner);

    /// <summary>Returns the goods that enemies can take.</summary>
    IReadOnlyDictionary<Shr.ResourceName, long> Plunder(long owner);

    /// <summary>Removes the dead, and adds the wounded and the undead.</summary>
    void Suffer(long owner, IEnumerable<TroopFate> fates, PushQueue push);

    void Rob(long owner, IReadOnlyDictionary<Shr.ResourceName, long> loot);

    /// <summary>Sets the city on fire for the defined duration.</summary>
    void Burn(long owner, PushQueue push);
}
