/*
 * Gives the leading guardian's march a row of its own, apart from the list, which leaves that
 * march out.
 */
namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>The guardian who leads all troops at a building, or the warning that there is none.</summary>
public sealed class UiAllianceBuildingMarchesListTopArea : Component
{
    [Authored] public UiAllianceBuildingMarchView m_guardianMasterMarchView;
    [Authored] public SceneObject m_guardianMasterContainer, m_headline, m_missingGuardianWarning;

    public void SetViewModel(UiAllianceBuildingAllianceBuildingMarchEntryListViewModel marches)
    {
        var master = marches.GetGuardianMasterViewModel();
        m_guardianMasterContainer.SetActive(!marches.CanHaveMultipleGuardians && marches.HasMarchEntry);
        m_headline.SetActive(master != null);
        m_missingGuardianWarning.SetActive(master == null);
        m_guardianMasterMarchView.SceneObject.SetActive(master != null);
        // ActiveInHierarchy depends on the parents too, so the caller has to switch the outer
        // containers before it calls SetViewModel. A hidden row isn't filled.
        if (master != null && m_guardianMasterContainer.ActiveInHierarchy) m_guardianMasterMarchView.UpdateMarchData(master);
    }
}
