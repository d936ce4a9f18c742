using System.Text.RegularExpressions;
using Tarvenor.Ui.Framework.Vocabulary;

namespace Tarvenor.Content.Checks;

/// The icons that are looked up by words of the interface. A new word needs a new icon.
static partial class ExpectedIcons
{
    public static IEnumerable<string> All =>
    [
        .. Of<UiBuildingType>("building", name => name, UiBuildingType.Invalid),
        .. Of<UiTroopAttribute>("attribute", name => name, UiTroopAttribute.None, UiTroopAttribute.All),
        .. Of<UiBoostCategory>("boost", name => name.ToLowerInvariant(), UiBoostCategory.INVALID),
        .. Of<UiTroopId>("troop", name => $"DP_{Undead().Replace(name, "TROOP_$1_UNDEAD")}", UiTroopId.INVALID),
        .. Of<UiModifierTarget>("modifier", name => $"MODIFIER_{Words().Replace(name, "_").ToUpperInvariant()}", UiModifierTarget.Invalid),
    ];

    static IEnumerable<string> Of<T>(string group, Func<string, string> key, params T[] without) where T : struct, Enum =>
        Enum.GetValues<T>().Except(without).Select(value => $"{group}/{key(value.ToString())}");

    [GeneratedRegex("^UNDEAD_(T[0-9])$")]
    private static partial Regex Undead();

    /// Before every capital letter but the first.
    [GeneratedRegex("(?<!^)(?=[A-Z])")]
    private static partial Regex Words();
}
