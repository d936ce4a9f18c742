namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// Pages through winners. Behind the last page comes the first again.
public static class PodiumPages
{
    /// The index of the first winner on the last page.
    public static int Last(int count, int length) => Math.Max(0, count - 1) / length * length;

    /// <param name="by">-1 or 1.</param>
    public static int Turn(int offset, int by, int count, int length)
    {
        int next = offset + by * length;
        return next < 0 ? Last(count, length) : next < count ? next : 0;
    }
}
