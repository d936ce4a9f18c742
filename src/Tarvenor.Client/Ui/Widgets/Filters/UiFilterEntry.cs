using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Filters;

/// One option in a filter popup.
public sealed class UiFilterEntry : UiListEntry
{
    [Authored] public Image m_image;
    [Authored] public Text m_text;
    /// Marks the option that is in force.
    [Authored] public Image m_selectIndicator;

    public void UpdateContent(FilterEntryViewModel option)
    {
        m_text.Value = option.Text;
        m_selectIndicator.Enabled = option.IsSelected;
        m_image.SceneObject.SetActive(option.ShowIcon);
        if (!option.ShowIcon) return;
        m_image.Sprite = option.Icon;
        m_image.Color = option.TintColor;
    }
}
