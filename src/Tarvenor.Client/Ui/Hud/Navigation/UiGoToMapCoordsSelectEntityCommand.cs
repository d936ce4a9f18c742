using Tarvenor.Core;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Shows a tile of the world map and selects the entity there, unless its type is None.</summary>
public sealed class UiGoToMapCoordsSelectEntityCommand : UiGoToMapCommand
{
    [Inject] public IntVector2 Coords { get; set; }
    [Inject] public WmEntityType EntityToSelect { get; set; }

    public override void Execute() => GoTo(Coords, EntityToSelect);
}
