/*
 * Maps an appearance type to a ready configuration, and a bar colour to the colour that is drawn.
 * Configurations are searched by type, so their order is free, whereas colours are read by the
 * number of the enum value. UiGenericProgressBar copies a found configuration into its own and
 * then asks here for the colour and the sparkle.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Widgets.Pictures;
using BarColor = Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar.Color;
using ProgressAppearanceType = Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar.ProgressAppearanceType;
using ValueType = Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar.ValueType;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>The predefined progress bars.</summary>
public static class ProgressBarSettings
{
    /// <summary>
    /// Only TimerDefault fills up: with a quarter of the time left it is 75% full, while Shield and
    /// SacrificeTime are then 25% full.
    /// </summary>
    static readonly ProgressBarConfig[] s_barTypeConfigs =
    [
        Bar(ProgressAppearanceType.Load, BarColor.Orange, ValueType.LimitedAmount, UiIcon.DataType.Invalid),
        Bar(ProgressAppearanceType.Health, BarColor.Green, ValueType.Percent, UiIcon.DataType.Heal),
        Bar(ProgressAppearanceType.TimerDefault, BarColor.Blue, ValueType.Time, UiIcon.DataType.Duration, fillsUp: true),
        Bar(ProgressAppearanceType.AllianceHelp, BarColor.Ally, ValueType.LimitedAmount, UiIcon.DataType.TotalTroopAmount),
        Bar(ProgressAppearanceType.Shield, BarColor.Darkblue, ValueType.Time, UiIcon.DataType.Duration),
        Bar(ProgressAppearanceType.Level, BarColor.Vip, ValueType.LimitedAmount, UiIcon.DataType.BuildingLevel),
        Bar(ProgressAppearanceType.GuardianMaterial, BarColor.Purple, ValueType.LimitedAmount, UiIcon.DataType.Invalid),
        Bar(ProgressAppearanceType.GuardianXP, BarColor.GuardianXP, ValueType.LimitedAmount, UiIcon.DataType.BuildingLevel),
        Bar(ProgressAppearanceType.SacrificeTime, BarColor.Purple, ValueType.Time, UiIcon.DataType.Duration),
    ];

    /// <summary>Indexed by `UiGenericProgressBar.Color`.</summary>
    static readonly Color[] s_barColors =
    [
        Theme.Sky, Theme.Warning, Theme.Accents["Epic"], Theme.Positive, Theme.PickTop.Lighter(0.25f),
        Theme.Of(Relation.Own), Theme.Of(Relation.Ally), Theme.Of(Relation.Hostile),
        Theme.Sky, Theme.Gold400, Theme.Positive, Theme.Accents["Daggers"], Theme.Accents["Energy"], Theme.Gold400,
    ];

    /// <summary>
    /// For None or a type without an entry, the result is false and an empty configuration.
    /// </summary>
    public static bool Find(ProgressAppearanceType type, out ProgressBarConfig config)
    {
        int at = type == ProgressAppearanceType.None ? -1 : Array.FindIndex(s_barTypeConfigs, c => c.m_fixedAppearanceType == type);
        // The configuration is a struct, so the caller gets a copy and can change it without
        // altering the table.
        config = at < 0 ? new() : s_barTypeConfigs[at];
        return at >= 0;
    }

    /// <summary>
    /// The table needs an entry for each enum value, in the same order. Vip = 13 reads the last of
    /// 14, and a higher number would throw.
    /// </summary>
    public static Color ColorOf(BarColor color) => s_barColors[(int)color];
    /// <summary>Free offers attract attention.</summary>
    public static bool Sparkles(BarColor color) => color == BarColor.CanInstantFinish;

    static ProgressBarConfig Bar(ProgressAppearanceType type, BarColor color, ValueType value, UiIcon.DataType icon, bool fillsUp = false) =>
        new() { m_fixedAppearanceType = type, m_barColor = color, m_valueType = value, m_icon = icon, m_reduceMode = fillsUp };
}
