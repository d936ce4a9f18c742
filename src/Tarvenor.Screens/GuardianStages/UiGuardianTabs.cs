namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Shows the content of the selected tab of the guardian dialog.</summary>
public sealed class UiGuardianTabs : Component
{
    public sealed record TabReference(UiGuardianTabType m_Type, SceneObject m_Reference);

    [Authored] public TabReference[] m_tabs = [];
    [Authored] public UiGuardianTabsList m_tabsList;

    public UiGuardianTabType Current { get; private set; }

    /// <summary>Shows the information in place of a disabled tab.</summary>
    public void SetTab(UiGuardianTabType type)
    {
        if (m_tabsList.IsTabDisabled(type)) type = UiGuardianTabType.Info;
        m_tabsList.SetTab(type);
        SetTabContent(type);
    }

    /// <summary>Does nothing for a disabled tab.</summary>
    public void SetTabContent(UiGuardianTabType type)
    {
        if (type == Current || m_tabsList.IsTabDisabled(type)) return;
        ContentOf(Current)?.SetActive(false);
        Current = type;
        ContentOf(type)?.SetActive(true);
    }

    SceneObject? ContentOf(UiGuardianTabType type) => Array.Find(m_tabs, tab => tab.m_Type == type)?.m_Reference;
}
