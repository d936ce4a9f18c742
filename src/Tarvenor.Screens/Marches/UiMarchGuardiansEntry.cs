/*
 * Fills one row from a MarchGuardian: the id leads to icon, rarity colour and name, while level
 * and evolution make up the rank. Init sets all four widgets, so a reused row keeps nothing of the
 * guardian before.
 */
using System.Globalization;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A guardian in the details of a march.</summary>
public sealed class UiMarchGuardiansEntry : UiListEntry
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_name, m_level;
    /// <summary>Dyes the name in the colour of the guardian's rarity.</summary>
    [Authored] public UiQualityColor m_uiQualityColor;

    public void Init(MarchGuardian guardian)
    {
        m_icon.SetGuardian(guardian.GuardianId);
        m_uiQualityColor.SetGuardianRarity((int)Data.GuardianDataProvider.GetGuardianRarity(guardian.GuardianId), forceUpdate: true);
        m_name.Value = UiTextTools.GetGuardianName(guardian.GuardianId) ?? "";
        // Level 12 becomes "12", while 0 or less becomes "?".
        string level = guardian.Level > 0 ? guardian.Level.ToString(CultureInfo.InvariantCulture) : "?";
        m_level.Value = UiTextTools.FormatGuardianRank(level, guardian.Evolution);
    }
}
