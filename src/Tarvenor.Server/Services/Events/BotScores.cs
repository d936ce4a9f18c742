using Tarvenor.Rules;
using Tarvenor.Server.Services.Bots;

namespace Tarvenor.Server.Services.Events;

/// What bots have scored follows from their id, the contest and the time, so nothing of it is stored.
static class BotScores
{
    /// Bots begin at some time within this share of the contest.
    const double LATEST_START = 0.6;
    const int STEP = 10;

    /// <param name="most">What the keenest bot has reached at the end.</param>
    public static long Of(Bot bot, long startAt, long endAt, long most, long now)
    {
        double zeal = Fraction(bot.Id, startAt), delay = Fraction(startAt, bot.Id) * LATEST_START * (endAt - startAt);
        double progress = Share.Of(now - startAt - delay, endAt - startAt - delay);
        return (long)(most * zeal * zeal * progress) / STEP * STEP;
    }

    /// 0..1, evenly spread.
    static double Fraction(long a, long b)
    {
        ulong mixed = unchecked((ulong)a * 0x9E3779B97F4A7C15 + (ulong)b);
        mixed = unchecked((mixed ^ mixed >> 30) * 0xBF58476D1CE4E5B9);
        mixed = unchecked((mixed ^ mixed >> 27) * 0x94D049BB133111EB);
        return (mixed ^ mixed >> 31) / (double)ulong.MaxValue;
    }
}
