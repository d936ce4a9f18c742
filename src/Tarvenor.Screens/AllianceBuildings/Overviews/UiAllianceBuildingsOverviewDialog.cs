/*
 * Spreads the building types of the player's alliance over the cards, and does so again when
 * building, building state or player data changes. The cards do the rest themselves in
 * SetBuildingTypeId.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Overviews;

/// <summary>The buildings of the player's alliance: the citadel, and one entry for each other type, placed or not.
/// It closes when the player has no alliance.</summary>
public sealed class UiAllianceBuildingsOverviewDialog : UiServerDrivenView
{
    [Authored] public UiAllianceBuildingEntry m_citadelEntry;
    [Authored] public UiAllianceBuildingEntry[] m_otherEntries = [];

    [Inject] public IAllianceBuildingsService AllianceBuildingsService { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (!Data.PlayerDataProvider.InAlliance())
        {
            DialogManager?.CloseCurrent(DialogType.AllianceBuildingsOverview);
            return;
        }
        // Counts the cards used on the right. The index is evaluated just for types other than the
        // citadel, so the citadel may come anywhere: for A, Citadel, B, A gets card 0 and B card
        // 1.
        int next = 0;
        foreach (var building in Data.AllianceBuildingsDataProvider.GetAllBuildingTypeIdForPlayerAlliance())
            (building.Type == AllianceBuildingType.Citadel ? m_citadelEntry : m_otherEntries[next++]).SetBuildingTypeId(building);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceBuildingData | UiLogicEventType.AllianceBuildingUiStateData | UiLogicEventType.PlayerData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Requests the buildings when the view starts to listen. The cards are filled from the
        // data provider in UpdateContent.
        AllianceBuildingsService.GetAllBuildings();
    }
}
