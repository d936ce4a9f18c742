using Tarvenor.Core;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Places;

/// <summary>Lets a view take the player to a tile of the world map.</summary>
public sealed class UiCoordinatesNavigator : UiView
{
    [Inject] public UiGoToMapCoordsSelectEntitySignal GoToMapCoordsSelectEntitySignal { get; set; }

    public void NavigateTo(IntVector2 coordinates) => NavigateToAndSelect(coordinates, WmEntityType.None);
    public void NavigateToAndSelect(IntVector2 coordinates, WmEntityType type) => GoToMapCoordsSelectEntitySignal.Dispatch(coordinates, type);
}
