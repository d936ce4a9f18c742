using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>One slot of the apostate banner: empty while nothing is known, then a living apostate's picture or a skull.</summary>
public sealed class UiApostateIcon : Component
{
    [Authored] public UiIcon m_icon;
    [Authored] public SceneObject m_defeated;

    public void SetNoDetailsYet()
    {
        m_icon.SceneObject.SetActive(false);
        m_defeated.SetActive(false);
    }

    public void SetDisabled(bool isDefeated)
    {
        m_icon.SceneObject.SetActive(!isDefeated);
        m_defeated.SetActive(isDefeated);
    }

    public void SetData(string icon) => m_icon.SetApostate(icon);
}
