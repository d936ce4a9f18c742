using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.MapCards;

/// What the cards do before they open the army setup.
public static class MarchTargets
{
    /// Makes the next army setup a plain march to the selected entity.
    public static void Reset(IUiSelectionModel selection)
    {
        selection.RallySelectionData.Reset();
        selection.ReinforcementsSelectionData.Reset();
    }

    /// Makes the next army setup a new rally of the player.
    /// <param name="childId">The apostate, if the target is a dungeon.</param>
    public static void StartRally(IUiSelectionModel selection, WmEntityType type, long id, long childId = -1)
    {
        Reset(selection);
        var rally = selection.RallySelectionData;
        rally.IsRallyInitiator = true;
        rally.SelectedRallyTargetType = type;
        rally.SelectedRallyTargetId = id;
        rally.SelectedRallyTargetChildId = childId;
    }

    public static bool IsSelectionInRange => UiView.Data.WmMarchDataProvider.IsValidMarchDistance(UiView.SelectionModel.SelectedMapPosition);
}
