using Tarvenor.Core;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.WorldMap.Data;

/// Stores the selected tile and the kind of entity on it for the screens.
public sealed class MapDataSetSelectionCommand : Command
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public WmEntityType Type { get; set; }
    [Inject] public IntVector2 Coordinates { get; set; }

    public override void Execute() => SelectionModel.UpdateSelectedCoordinates(Coordinates, Type);
}
