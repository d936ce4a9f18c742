/*
 * Shows the load and the remaining time of the player's own march at one building. UpdateComponent
 * stores the building, checks the march, and either shows the panel with an update each second or
 * hides it with the march id at -1. ShowLoad reads the numbers afresh from the data providers, at
 * once and again on each UpdateContent.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>What the player's march has gathered at a building. Hidden while he has none there.</summary>
public sealed class UiAllianceBuildingFarmingComponent : UiServerDrivenView
{
    [Authored] public UiGenericProgressBar m_progressBar;
    [Authored] public Text m_load;

    long m_allianceBuildingId = -1;
    long m_marchId = -1;

    public void UpdateComponent(long buildingId) => UpdateComponent(buildingId, Data.AllianceBuildingMarchDataProvider.GetOwnMarch(buildingId));

    /// <param name="marchId">A march of another player hides the panel.</param>
    public void UpdateComponent(long buildingId, long marchId)
    {
        // Has to be set before IsFarming runs, which reads the building from this field.
        m_allianceBuildingId = buildingId;
        m_marchId = IsFarming(marchId) ? marchId : -1;
        SceneObject.SetActive(m_marchId != -1);
        UpdateEventType(m_marchId != -1 ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
        ShowLoad();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        ShowLoad();
    }

    /// <summary>
    /// The march must be the player's own at this building and have arrived, and the building must
    /// be known and in its farming state. An id of -1 fails at once.
    /// </summary>
    bool IsFarming(long marchId) => marchId != -1 && marchId == Data.AllianceBuildingMarchDataProvider.GetOwnMarch(m_allianceBuildingId)
        && Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(m_allianceBuildingId) is { } info
        && Data.AllianceBuildingUiStateProvider.GetBuildingState(info) == AllianceBuildingUiState.ActiveStateFarming
        && Data.AffairMarchDataProvider.GetMarchStatus(marchId) == UiMarchStatus.AtLocation;

    void ShowLoad()
    {
        if (m_marchId == -1) return;
        Data.AllianceBuildingsDataProvider.GetLoadInformationIfLoaded(m_marchId, m_allianceBuildingId, out long current, out long maximum);
        m_load.Value = UiTextTools.FormatXofY(UiTextTools.FormatResourceValue(current), UiTextTools.FormatResourceValue(maximum));
        // The bar gets the share that is left: a duration progress of 0.25 is passed as 0.75.
        m_progressBar.SetProgress(
            Data.AffairMarchDataProvider.GetRemainingDuration(m_marchId), 1 - Data.AffairMarchDataProvider.GetDurationProgress(m_marchId), showAchieved: false);
    }
}
