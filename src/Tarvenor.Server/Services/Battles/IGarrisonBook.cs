using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Battles;

/// What defends the cities of one kind of owners, people or bots, and what there is to take.
interface IGarrisonBook
{
    bool Knows(long owner);

    /// Fortifications are among the troops.
    Force Of(long owner);

    /// How many wounded the hospital can take.
    long FreeBeds(long owner);

    /// The goods that enemies can take.
    IReadOnlyDictionary<Shr.ResourceName, long> Plunder(long owner);

    /// Removes the dead, and takes in the wounded and the undead.
    void Suffer(long owner, IEnumerable<TroopFate> fates, PushQueue push);

    void Rob(long owner, IReadOnlyDictionary<Shr.ResourceName, long> loot);

    /// Sets the city on fire for as long as the definitions say.
    void Burn(long owner, PushQueue push);
}
