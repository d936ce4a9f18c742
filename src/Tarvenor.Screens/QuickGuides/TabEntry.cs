using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>One tab of the quick guide. Its page is loaded when it is first shown.</summary>
public sealed class TabEntry : Component
{
    [Authored] public TabInformation m_topic;
    [Authored] public RowPart m_look;
    [Authored] public UiButton m_button;
    [Authored] public SceneObject m_contentPage;

    public void SetSelected(bool selected)
    {
        m_look.Chosen = selected;
        m_contentPage.SetActive(selected);
    }
}
