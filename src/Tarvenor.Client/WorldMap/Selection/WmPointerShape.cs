namespace Tarvenor.WorldMap.Selection;

/// <summary>Stands on the picture of the scene while the map is shown, and turns the cursor into a hand over what can be selected.</summary>
public sealed class WmPointerShape : Component, IPointerShape
{
    public WmScenePicker Picker { get; set; }

    public PointerShape ShapeAt(PointerEvent e) => Picker.IsOverEntity(e.Position) ? PointerShape.Hand : PointerShape.Arrow;
}
