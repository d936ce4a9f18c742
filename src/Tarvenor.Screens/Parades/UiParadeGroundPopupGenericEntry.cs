/*
 * Fills one row of the popup's generic list by handing finished texts to `m_row`. The list calls
 * one of the three setters for each row it adds, and the setter decides whether the row shows a
 * source, a total or an element's headline.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Modifiers;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>A row of a bonus's explanation: one source, the total, or the headline of an element.</summary>
public sealed class UiParadeGroundPopupGenericEntry : UiListEntry
{
    static readonly Dictionary<UiModifierTarget, (string Key, string Icon)> s_protections = new()
    {
        [UiModifierTarget.FireProtection] = ("base.parade.elemental_protection_fire", "modifier/MODIFIER_FIRE_PROTECTION"),
        [UiModifierTarget.IceProtection] = ("base.parade.elemental_protection_ice", "modifier/MODIFIER_ICE_PROTECTION"),
        [UiModifierTarget.EarthProtection] = ("base.parade.elemental_protection_earth", "modifier/MODIFIER_EARTH_PROTECTION"),
    };

    [Authored] public ModifierSourceRow m_row;

    public void SetModifierSourceEntry(UiModifierTarget target, UiModifierSource source, float value) =>
        m_row.ShowSource(target, source, UiTextTools.FormatModifierTargetRelativeBonus(value, target));

    /// <summary>
    /// The middle text names the element and stays empty for a target that is no elemental
    /// protection.
    /// </summary>
    public void SetTotalValue(UiModifierTarget target, float value) =>
        m_row.ShowSummary("", UiTextTools.Localize("base.parade.total"), ProtectionText(target), UiTextTools.FormatModifierTargetRelativeBonus(value, target));

    /// <summary>
    /// Takes only targets that are keys of `s_protections`; the lookup throws for others. An
    /// element added to `UiParadeGroundViewModel.ElementalProtections` therefore needs an entry
    /// there too.
    /// </summary>
    public void SetElementalHeadline(UiModifierTarget target) => m_row.ShowSummary(s_protections[target].Icon, ProtectionText(target), "", "");

    static string ProtectionText(UiModifierTarget target) => s_protections.TryGetValue(target, out var protection) ? UiTextTools.Localize(protection.Key) : "";
}
