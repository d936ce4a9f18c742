namespace Tarvenor.Ui.Screens.GuardianStages;

/// Shows the content of the selected tab of the guardian dialog.
public sealed class UiGuardianTabs : Component
{
    public sealed record TabReference(UiGuardianTabType m_Type, SceneObject m_Reference);

    [Authored] public TabReference[] m_tabs = [];
    [Authored] public UiGuardianTabsList m_tabsList;
    UiGuardianTabType m_currentTabType;

    /// Shows the information in place of a disabled tab.
    public void SetTab(UiGuardianTabType type)
    {
        if (m_tabsList.IsTabDisabled(type)) type = UiGuardianTabType.Info;
        m_tabsList.SetTab(type);
        SetTabContent(type);
    }

    /// Does nothing for a disabled tab.
    public void SetTabContent(UiGuardianTabType type)
    {
        if (type == m_currentTabType || m_tabsList.IsTabDisabled(type)) return;
        ContentOf(m_currentTabType)?.SetActive(false);
        m_currentTabType = type;
        ContentOf(type)?.SetActive(true);
    }

    SceneObject? ContentOf(UiGuardianTabType type) => Array.Find(m_tabs, tab => tab.m_Type == type)?.m_Reference;
}
