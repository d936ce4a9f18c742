/*
 * Shows the localized name of a role and chooses a style for it. GuardianPurposeListComponent
 * calls SetContent and SetRarity for an entry.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Names one role of a guardian, in the colour of its rarity.</summary>
public sealed class GuardianPurposeComponent : Component
{
    [Authored] public Text m_name;
    [Authored] public UiStyleSwitcher m_styleSwitcher;

    public void SetContent(string purposeId) => m_name.Value = UiTextTools.Localize("base.guardian_purposes", purposeId, useCache: false);

    /// <summary>
    /// Premium is tested first and outranks rarity: a premium Epic gives Boosted, another Epic
    /// gives Selected, and rarities not listed give None.
    /// </summary>
    public void SetRarity(UiGuardianRarity rarity, bool isPremium) => m_styleSwitcher.SetStyleAndResetOthers((isPremium, rarity) switch
    {
        (true, _) => UiStyleType.Boosted,
        (_, UiGuardianRarity.Legendary) => UiStyleType.Disabled,
        (_, UiGuardianRarity.Epic) => UiStyleType.Selected,
        _ => UiStyleType.None,
    });
}
