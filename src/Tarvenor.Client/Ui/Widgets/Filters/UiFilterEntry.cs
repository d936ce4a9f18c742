using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Filters;

/// <summary>One option in a filter popup.</summary>
public sealed class UiFilterEntry : UiListEntry
{
    [Authored] public Image m_image;
    [Authored] public Text m_text;
    /// <summary>Marks the option that is in force.</summary>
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
