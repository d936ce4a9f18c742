namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>Pages through the winners. The first page follows the last one.</summary>
public static class PodiumPages
{
    /// <summary>The index of the first winner on the last page.</summary>
    public static int Last(int count, int length) => Math.Max(0, count - 1) / length * length;

    /// <param name="by">-1 for the previous page, 1 for the next one.</param>
    public static int Turn(int offset, int by, int count, int length)
    {
        int next = offset + by * length;
        return next < 0 ? Last(count, length) : next < count ? next : 0;
    }
}
