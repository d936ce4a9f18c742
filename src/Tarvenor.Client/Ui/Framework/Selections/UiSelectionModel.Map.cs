using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Selections;

/// What is chosen on the world map.
public sealed partial class UiSelectionModel
{
    static readonly IntVector2 s_unselectedMapPosition = new(-1, -1);

    [Inject] public WmUnselectEntitySignal UnselectEntitySignal { get; set; }
    [Inject] public WmSelectionClearedSignal SelectionClearedSignal { get; set; }

    public IntVector2 SelectedMapPosition { get; private set; }
    public WmEntityType SelectedWmEntityType { get; private set; }
    public long SelectedMarch { get; private set; } = -1;
    public bool EntitySelected => SelectedWmEntityType != WmEntityType.None;

    public bool IsSelected(IntVector2 position) => position == SelectedMapPosition;
    public void UpdateSelectedCoordinates(IntVector2 position, WmEntityType type) => (SelectedMapPosition, SelectedWmEntityType, SelectedMarch) = (position, type, -1);

    public void SetSelectedMarchId(long id)
    {
        if (SelectedWmEntityType == WmEntityType.March && id != SelectedMarch) UnselectEntitySignal.Dispatch();
        (SelectedMarch, SelectedWmEntityType, SelectedMapPosition) = (id, WmEntityType.March, s_unselectedMapPosition);
    }

    public void ClearSelectedEntity()
    {
        UpdateSelectedCoordinates(s_unselectedMapPosition, WmEntityType.None);
        SelectionClearedSignal.Dispatch();
    }
}
