using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.WorldMap.Data;

/// <summary>Clears the map selection that the screens read.</summary>
public sealed class MapDataClearSelectionCommand : Command
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute() => SelectionModel.ClearSelectedEntity();
}
