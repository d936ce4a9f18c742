using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Hunts;

/// What an army and a beast do to each other. Hunts only wound troops.
static class HuntRules
{
    /// The share of an army that a beast wounds if the army has just the power that the beast demands.
    const double USUAL_WOUNDS = 0.05, FEWEST_WOUNDS = 0.01, MOST_WOUNDS = 0.25;

    /// The health that the army takes from the beast, in percent.
    public static double Damage(long power, int neededPower, double health) => Math.Min(health, 100.0 * power / Math.Max(1, neededPower));

    /// The weaker the army, the more troops it has wounded. They are spread over all kinds by their share.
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
