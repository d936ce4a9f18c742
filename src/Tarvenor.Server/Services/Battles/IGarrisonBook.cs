using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Battles;

/// The garrisons of players or of bots, and the goods that can be plundered.
interface IGarrisonBook
{
    bool Knows(long owner);

    /// Includes fortifications.
    Force Of(long owner);

    /// Returns the free beds in the hospital.
    long FreeBeds(long owner);

    /// Returns the goods that enemies can take.
    IReadOnlyDictionary<Shr.ResourceName, long> Plunder(long owner);

    /// Removes the dead, and adds the wounded and the undead.
    void Suffer(long owner, IEnumerable<TroopFate> fates, PushQueue push);

    void Rob(long owner, IReadOnlyDictionary<Shr.ResourceName, long> loot);

    /// Sets the city on fire for the defined duration.
    void Burn(long owner, PushQueue push);
}
