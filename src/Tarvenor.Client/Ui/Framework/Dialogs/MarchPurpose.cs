using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>What the march setup was opened for, apart from the selected tile. Other dialogs keep the rally that the player has looked at since.</summary>
sealed record MarchPurpose(UiRallySelectionData Rally, UiReinforcementsSelectionData Ally, AllianceBuildingTypeIdData? Building)
{
    public static MarchPurpose Now(IUiSelectionModel selection) =>
        new(selection.RallySelectionData with { }, selection.ReinforcementsSelectionData with { }, selection.SelectedAllianceBuilding);

    public void Restore(IUiSelectionModel selection)
    {
        (selection.RallySelectionData, selection.ReinforcementsSelectionData) = (Rally with { }, Ally with { });
        if (Building != null) selection.SetSelectedAllianceBuilding(Building.Type, Building.Id);
    }
}
