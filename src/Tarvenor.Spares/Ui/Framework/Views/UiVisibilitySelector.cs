namespace Tarvenor.Ui.Framework.Views;

/// <summary>Shows one group of objects out of several.</summary>
public sealed class UiVisibilitySelector : UiSelectorBase
{
    [Authored] public SceneObject[][] m_visibilityEntries = [];

    /// <summary>An object that belongs to several groups is shown if one of them is selected.</summary>
    protected override void OnTypeUpdated()
    {
        for (int i = 0; i < m_visibilityEntries.Length; i++)
            if (i != m_type) Show(m_visibilityEntries[i], false);
        if (m_type >= 0 && m_type < m_visibilityEntries.Length) Show(m_visibilityEntries[m_type], true);
    }

    static void Show(SceneObject[] objects, bool on)
    {
        foreach (var o in objects) o.SetActive(on);
    }
}
