namespace Tarvenor.Benchmarks;

static class Goal
{
    /// <summary>Prints a line that says whether the goal is met, and returns the same.</summary>
    public static bool Judge(bool isMet, string goal, string measured)
    {
        Console.WriteLine($"{(isMet ? "MET   " : "MISSED")} {goal}: {measured}");
        return isMet;
    }
}
