using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Reinforcements that defend a city together with its garrison.</summary>
sealed class Guests(MarchBook marches, MarchCourse course, MarchForces forces, MarchMessages messages)
{
    public MarchRow[] Of(long host) => [.. marches.GuestsOf(host)];

    /// <summary>Removes the dead. An army without healthy troops is sent home.</summary>
    public void Suffer(MarchRow guest, IEnumerable<TroopFate> fates, PushQueue push)
    {
        forces.Suffer(marches.Edit(guest), fates);
        if (course.BuryDead(guest, push)) return;
        if (guest.Troops.All(troop => troop.Ready == 0)) course.GoHome(guest, push);
        else messages.Push(guest, push);
    }
}
