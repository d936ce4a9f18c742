/*
 * Shows one labelled value of the selected player, and the authored m_type decides where it comes
 * from: one counted value, the share of two, or a stat outside the counted ones. OnWake sets the
 * first label; each update then resolves the player and shows the value, or the text for a missing
 * entry while the profile is not loaded.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>One thing that is counted of the player whose profile is shown.</summary>
public sealed class UiPlayerProfileStatsEntry : UiServerDrivenView
{
    public enum StatType
    {
        Absolute = 0,
        /// <summary>The share of one value in two, such as the victories in all battles.</summary>
        Ratio = 1,
        /// <summary>Not among the counted values.</summary>
        External = 2,
    }

    public enum ExternalStat
    {
        None = 0,
        PalaceLevel = 1,
    }

    const string MISSING_ENTRY_LOCA_KEY = "base.player_profile.missing_entry";
    /// <summary>
    /// Stands for each count other than 1, including 0, when the label's wording is chosen.
    /// </summary>
    const int MANY = 2;

    [Authored] public StatType m_type;
    [Authored] public ExternalStat m_externalStat;
    /// <summary>
    /// An Absolute entry uses only m_statNameA, a Ratio uses both names, and an External one uses
    /// neither but m_externalStat.
    /// </summary>
    [Authored] public string m_labelLocaKey = "", m_statNameA = "", m_statNameB = "";
    [Authored] public StatPart m_row;

    static IPlayerProfileDataProvider Profiles => Data.PlayerProfileDataProvider;

    /// <summary>
    /// Stats other than the palace level give an empty text. The caller has to make sure that the
    /// profile is loaded, as UpdateContent does.
    /// </summary>
    public static string GetFormattedExternalStat(int playerId, ExternalStat stat) =>
        stat == ExternalStat.PalaceLevel ? UiTextTools.FormatNumberValue(Profiles.GetPalaceLevel(playerId)) : "";

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int player = ProfileSelection.Resolve();
        m_row.Show(Profiles.IsProfileLoaded(player) ? GetValue(player) : UiTextTools.Localize(MISSING_ENTRY_LOCA_KEY));
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.PlayerProfileData);
        // Ratio and External entries keep this label, whereas an Absolute one gets another in
        // GetValue once its number is known.
        UpdateLabel(m_type == StatType.Absolute ? MANY : 1);
    }

    string GetValue(int player)
    {
        switch (m_type)
        {
            case StatType.External:
                return GetFormattedExternalStat(player, m_externalStat);
            case StatType.Ratio:
                return Profiles.TryGetRatioStatValue(player, m_statNameA, m_statNameB, out double ratio)
                    ? UiTextTools.FormatPercent((float)ratio, 2, UiTextTools.UiValueForcePrefixType.NoPrefix, fixDigits: false)
                    : UiTextTools.Localize(MISSING_ENTRY_LOCA_KEY);
            default:
                Profiles.TryGetStatValue(player, m_statNameA, out long value);
                // The label follows the number: a value of 1 takes the wording for one, while 0 or
                // 25 take the one for many.
                UpdateLabel(value == 1 ? 1 : MANY);
                return UiTextTools.FormatValueWithDigitGrouping(value, asIncrement: false);
        }
    }

    void UpdateLabel(int count) => m_row.Label.Value = UiTextTools.Localize(m_labelLocaKey, useCache: true, count);
}
