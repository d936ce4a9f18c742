namespace Tarvenor.Ui.Framework.Styles;

/// The part of an entry that shows the state of its list.
public sealed class UiListEntryStyleSwitcher : UiStyleSwitcher
{
    /// The only one that it follows. None: it follows any.
    [Authored] public UiListStyleSwitcher? m_styleSwitcher;
}
