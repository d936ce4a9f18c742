using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>Gold, silver and bronze.</summary>
static class RankColors
{
    static readonly Color[] s_colors = [Theme.Gold400, Theme.Accents["AllianceCoin"], Theme.Accents["AllianceToken"]];

    /// <summary>Returns null for ranks after the third, and for no rank.</summary>
    public static Color? Of(int rank) => rank >= 1 && rank <= s_colors.Length ? s_colors[rank - 1] : null;
}
