namespace Tarvenor.Rules.Alliances;

/// The formulas for donations, shared by client and server.
public static class DonationRules
{
    const int SECONDS_PER_MINUTE = 60;

    /// Returns the price in ankhs to end the cooldown. Each started minute counts.
    public static int PriceOfReset(double seconds, float perMinute) => (int)(Math.Ceiling(seconds / SECONDS_PER_MINUTE) * perMinute);

    /// Returns the reward of a donation. The multiplier combines the factors of the option and of a favourite power.
    public static long Earned(float multiplier, double amount) => (long)(multiplier * amount);
}
