namespace Tarvenor.Rules;

/// <summary>An amount at a certain time with its rates of change. Client and server calculate the same value for each second.</summary>
/// <param name="Since">The time of `Amount`, in seconds.</param>
/// <param name="Safe">The amount at which consumption stops.</param>
public readonly record struct ResourceStock(double Amount, long Since, double AddPerSecond, double SubPerSecond, double Most, double Safe)
{
    /// <param name="isPremium">The premium currency has no upper limit and can be negative.</param>
    public double At(long now, bool isPremium = false)
    {
        if (AddPerSecond == 0 && SubPerSecond == 0) return Amount;
        double most = isPremium ? double.MaxValue : Most;
        double change = Change(Math.Max(0, now - Since), most);
        double value = Amount + change;
        if (value > most && change > 0) value = most;
        if (change < 0 && value < Safe) value = Math.Min(Amount, Safe);
        return isPremium ? value : Math.Max(0, value);
    }

    double Change(long seconds, double most)
    {
        double net = AddPerSecond - SubPerSecond;
        if (Amount >= most) return Math.Min(0, net * seconds);
        if (Amount >= Safe) return net * seconds;
        // Nothing is consumed below the safe amount. Once production has reached it, consumption only reduces further growth.
        if (SubPerSecond <= 0 || Amount + AddPerSecond * seconds <= Safe) return AddPerSecond * seconds;
        double missing = Safe - Amount;
        return missing + (seconds - missing / AddPerSecond) * Math.Max(0, net);
    }
}
