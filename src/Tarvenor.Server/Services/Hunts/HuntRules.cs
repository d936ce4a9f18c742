using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Hunts;

/// <summary>The damage that an army and a beast do to each other. Armies have only wounded troops after a hunt.</summary>
static class HuntRules
{
    /// <summary>The fractions of an army that a beast wounds: if the army has exactly the recommended power, and the limits.</summary>
    const double USUAL_WOUNDS = 0.05, FEWEST_WOUNDS = 0.01, MOST_WOUNDS = 0.25;

    /// <summary>Returns the health that the beast loses, in percent.</summary>
    public static double Damage(long power, int neededPower, double health) => Math.Min(health, 100.0 * power / Math.Max(1, neededPower));

    /// <summary>Weaker armies have more wounded, distributed over all kinds of troops in proportion.</summary>
    public static void Wound(IReadOnlyList<MarchTroop> troops, long power, int neededPower)
    {
        double share = Math.Clamp(USUAL_WOUNDS * neededPower / Math.Max(1, power), FEWEST_WOUNDS, MOST_WOUNDS);
        double rest = 0;
        foreach (var troop in troops)
        {
            rest += troop.Ready * share;
            int wounded = Math.Min(troop.Ready, (int)rest);
            rest -= wounded;
            troop.Ready -= wounded;
            troop.Wounded += wounded;
        }
    }
}
