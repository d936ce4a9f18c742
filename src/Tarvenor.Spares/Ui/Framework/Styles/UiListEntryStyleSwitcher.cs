namespace Tarvenor.Ui.Framework.Styles;

/// The style switcher of a list entry. It receives its state from the list's `UiListStyleSwitcher`.
public sealed class UiListEntryStyleSwitcher : UiStyleSwitcher
{
    /// If set, only this list switcher changes the state.
    [Authored] public UiListStyleSwitcher? m_styleSwitcher;
}
