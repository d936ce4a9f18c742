namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// <summary>Bonuses below their headline, which is hidden if there are none.</summary>
public sealed class UiAllianceBuildingBoostListContainer : Component
{
    [Authored] public UiAllianceBuildingBoostList m_list;
    [Authored] public SceneObject m_header;

    public void UpdateByViewModel(IReadOnlyList<BoostEntryViewModel> boosts)
    {
        m_header.SetActive(boosts.Count > 0);
        m_list.SetContent(boosts);
    }
}
