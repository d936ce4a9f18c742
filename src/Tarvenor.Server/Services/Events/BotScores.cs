using Tarvenor.Rules;
using Tarvenor.Server.Services.Bots;

namespace Tarvenor.Server.Services.Events;

/// <summary>The scores of bots. They are derived from the bot, the contest and the time, so nothing is stored.</summary>
static class BotScores
{
    /// <summary>The latest start of a bot, as a fraction of the contest's duration.</summary>
    const double LATEST_START = 0.6;
    const int STEP = 10;

    /// <param name="most">The final score of the best bot.</param>
    public static long Of(Bot bot, long startAt, long endAt, long most, long now)
    {
        double zeal = Fraction(bot.Id, startAt), delay = Fraction(startAt, bot.Id) * LATEST_START * (endAt - startAt);
        double progress = Share.Of(now - startAt - delay, endAt - startAt - delay);
        return (long)(most * zeal * zeal * progress) / STEP * STEP;
    }

    /// <summary>Returns a uniformly distributed number from 0 to 1.</summary>
    static double Fraction(long a, long b)
    {
        ulong mixed = unchecked((ulong)a * 0x9E3779B97F4A7C15 + (ulong)b);
        mixed = unchecked((mixed ^ mixed >> 30) * 0xBF58476D1CE4E5B9);
        mixed = unchecked((mixed ^ mixed >> 27) * 0x94D049BB133111EB);
        return (mixed ^ mixed >> 31) / (double)ulong.MaxValue;
    }
}
