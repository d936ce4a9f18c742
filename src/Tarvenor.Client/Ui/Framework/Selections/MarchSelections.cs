namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Selects what the march setup opens for: a march to the selected place, or a rally.
/// For help to an ally, see `ReinforcementsSelectionData`.</summary>
public static class MarchSelections
{
    public static void SelectPlainMarch(this IUiSelectionModel selection)
    {
        selection.RallySelectionData.Reset();
        selection.ReinforcementsSelectionData.Reset();
    }

    /// <param name="childId">The apostate, if the target is a dungeon.</param>
    public static void SelectNewRally(this IUiSelectionModel selection, WmEntityType type, long id, long childId = -1)
    {
        selection.SelectPlainMarch();
        var rally = selection.RallySelectionData;
        (rally.IsRallyInitiator, rally.SelectedRallyTargetType, rally.SelectedRallyTargetId, rally.SelectedRallyTargetChildId) = (true, type, id, childId);
    }
}
