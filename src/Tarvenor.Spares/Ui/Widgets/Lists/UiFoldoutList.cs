using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A list that can be folded. It takes entries while it is closed, too.</summary>
public class UiFoldoutList : UiList
{
    [Authored] public UiVisibilityToggle m_toggle;

    public bool IsComponentVisible => m_toggle.SceneObject.ActiveSelf;

    /// <summary>Shows or hides the list together with its handle.</summary>
    public void EnableFoldoutComponent(bool enabled)
    {
        m_toggle.SceneObject.SetActive(enabled);
        SceneObject.SetActive(enabled && m_toggle.IsVisible);
    }

    /// <summary>An entry that was never active has not woken, so the list is opened briefly.</summary>
    public override UiListEntry AddEntry(int index)
    {
        bool open = SceneObject.ActiveSelf;
        SceneObject.SetActive(true);
        var entry = base.AddEntry(index);
        SceneObject.SetActive(open);
        return entry;
    }
}
