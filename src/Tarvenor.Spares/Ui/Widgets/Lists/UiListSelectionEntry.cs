using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>An option among others. The selected one cannot be clicked again.</summary>
public class UiListSelectionEntry : UiListEntry
{
    [Authored] public UiStyleSwitcher m_styleSwitcher;
    [Authored] public Button? m_buttonToDisableOnSelect;

    protected override void OnSelectedStateChanged(bool selected)
    {
        m_styleSwitcher.Selected = selected;
        if (m_buttonToDisableOnSelect.Exists()) m_buttonToDisableOnSelect!.Interactable = !selected;
        base.OnSelectedStateChanged(selected);
    }
}
