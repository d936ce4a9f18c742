using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Sales;

/// <summary>The badges that the server can assign to an item. A badge's id is its index in the list.</summary>
static class UiIngameSalesBadgeConfig
{
    enum BadgeColor { None = 0, Red = 1, Blue = 2, Yellow = 3, Purple = 4 }

    readonly record struct Entry(BadgeColor Color, string LocaKey);

    static readonly Entry[] s_entries =
    [
        new(BadgeColor.None, ""),
        new(BadgeColor.Blue, "base.ingame_sales.badge_1"),
        new(BadgeColor.Red, "base.ingame_sales.badge_2"),
        new(BadgeColor.Yellow, "base.ingame_sales.badge_3"),
        new(BadgeColor.Purple, "base.ingame_sales.badge_4"),
    ];

    static readonly Dictionary<BadgeColor, Look> s_styles = new()
    {
        [BadgeColor.Red] = Style(Theme.Negative),
        [BadgeColor.Blue] = Style(Theme.Sky),
        [BadgeColor.Yellow] = Style(Theme.Gold400),
        [BadgeColor.Purple] = Style(Theme.Of(UiRarity.Epic)),
    };

    public static bool IsValidId(int badgeId) => badgeId >= 0 && badgeId < s_entries.Length;

    /// <summary>Returns false for an unknown id, and for 0, which stands for no badge.</summary>
    public static bool GetData(int badgeId, out Look style, out string locaKey)
    {
        var entry = IsValidId(badgeId) ? s_entries[badgeId] : default;
        locaKey = entry.LocaKey ?? "";
        return s_styles.TryGetValue(entry.Color, out style!);
    }

    static Look Style(Color color) => new(Looks.Fill(12, color), Looks.Edge(12, 1.5f, Theme.Night900));
}
