namespace Tarvenor.Rules.Alliances;

/// <summary>The formulas for donations, shared by client and server.</summary>
public static class DonationRules
{
    const int SECONDS_PER_MINUTE = 60;

    /// <summary>Returns the price in ankhs to end the cooldown. Each started minute counts.</summary>
    public static int PriceOfReset(double seconds, float perMinute) => (int)(Math.Ceiling(seconds / SECONDS_PER_MINUTE) * perMinute);

    /// <summary>Returns the reward of a donation. The multiplier combines the factors of the option and of a favourite power.</summary>
    public static long Earned(float multiplier, double amount) => (long)(multiplier * amount);
}
