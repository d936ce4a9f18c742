using static Tarvenor.Model.Gear.GuardianGearDefinitionData;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>A one-line display of a bonus and the range in which its value will lie.</summary>
public sealed class ModifierRow : Component
{
    [Authored] public Text m_name, m_value;

    /// <summary>Shows the range at the index. Hides the line if there are fewer ranges.</summary>
    public void Show(ModifierRange[] ranges, int index)
    {
        SceneObject.SetActive(index < ranges.Length);
        if (index >= ranges.Length) return;
        m_name.Value = GetModifierTargetName(ranges[index].ModifierTarget);
        m_value.Value = Format(ranges[index], maxDecimals: 1);
    }

    /// <summary>Returns a text such as "1% – 2%", without signs.</summary>
    public static string Format(ModifierRange range, int maxDecimals) =>
        $"{Percent(range.MinRelativeValue, maxDecimals)} – {Percent(range.MaxRelativeValue, maxDecimals)}";

    static string Percent(double value, int maxDecimals) => FormatPercent((float)(value * 100), maxDecimals, UiValueForcePrefixType.NoPrefix, fixDigits: false);
}
