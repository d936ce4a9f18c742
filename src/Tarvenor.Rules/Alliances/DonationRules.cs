namespace Tarvenor.Rules.Alliances;

/// What clients show of a donation, and the server charges and pays.
public static class DonationRules
{
    const int SECONDS_PER_MINUTE = 60;

    /// The price in ankhs for donating again at once. Each minute that has begun counts.
    public static int PriceOfReset(double seconds, float perMinute) => (int)(Math.Ceiling(seconds / SECONDS_PER_MINUTE) * perMinute);

    /// What a donation earns of something, with the factor of the option and the bonus of a favourite together.
    public static long Earned(float multiplier, double amount) => (long)(multiplier * amount);
}
