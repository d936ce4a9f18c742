using Tarvenor.Core;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.WorldMap.Data;

/// <summary>Stores the selected tile and the kind of entity on it for the screens.</summary>
public sealed class MapDataSetSelectionCommand : Command
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public WmEntityType Type { get; set; }
    [Inject] public IntVector2 Coordinates { get; set; }

    public override void Execute() => SelectionModel.UpdateSelectedCoordinates(Coordinates, Type);
}
