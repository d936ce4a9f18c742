using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Battles;

/// The reinforcements of allies that defend a city beside its own garrison.
sealed class Guests(MarchBook marches, MarchCourse course, MarchForces forces, MarchMessages messages)
{
    public MarchRow[] Of(long host) => [.. marches.GuestsOf(host)];

    /// Takes the dead out of the army. It goes home when nobody is left who can fight.
    public void Suffer(MarchRow guest, IEnumerable<TroopFate> fates, PushQueue push)
    {
        forces.Suffer(marches.Edit(guest), fates);
        if (course.BuryDead(guest, push)) return;
        if (guest.Troops.All(troop => troop.Ready == 0)) course.GoHome(guest, push);
        else messages.Push(guest, push);
    }
}
