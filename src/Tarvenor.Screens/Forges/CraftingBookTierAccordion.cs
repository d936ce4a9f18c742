using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The heading of one tier. A click opens or closes the tier's list; a tier without plans cannot be opened.</summary>
public sealed class CraftingBookTierAccordion : Component
{
    Action<UiTier, bool>? m_toggleAction;

    [Authored] public Text m_name;
    [Authored] public UiButton m_button;
    [Authored] public RowPart m_row;
    [Authored] public UiStyleSwitcher m_styleSwitcher;

    public UiTier Tier { get; private set; } = UiTier.None;
    public bool IsExpanded { get; private set; }
    public bool IsEnabled { get; private set; }

    /// <param name="toggle">Called with the tier, and whether it should open.</param>
    public void Initialize(UiTier tier, bool isExpanded, bool isEnabled, Action<UiTier, bool> toggle)
    {
        (Tier, IsExpanded, IsEnabled, m_toggleAction) = (tier, isExpanded && isEnabled, isEnabled, toggle);
        m_name.Value = UiTextTools.GetTierAsRomanNumerals(tier);
        m_row.Closed = !isEnabled;
        m_styleSwitcher.SetStyleAndResetOthers(!IsEnabled ? UiStyleType.Disabled : IsExpanded ? UiStyleType.Selected : UiStyleType.Default);
        m_button.SetClickCallback(OnClick);
    }

    bool OnClick(UiButton button)
    {
        if (IsEnabled) m_toggleAction?.Invoke(Tier, !IsExpanded);
        return IsEnabled;
    }
}
