namespace Tarvenor.Ui.Framework.Styles;

/// <summary>The style switcher of a list entry. It receives its state from the list's `UiListStyleSwitcher`.</summary>
public sealed class UiListEntryStyleSwitcher : UiStyleSwitcher
{
    /// <summary>If set, only this list switcher changes the state.</summary>
    [Authored] public UiListStyleSwitcher? m_styleSwitcher;
}
