using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Base class for interface elements that stay over the selected building. They are positioned at most once per frame.</summary>
public class Ui3DBuildingSlotAlignedOverlay : UiServerDrivenView
{
    int m_lastUpdated = -1;

    [Inject] public BuildingSlotModel Overlay3DModel { get; set; }

    [Authored] public UiOverlay3DAlignment m_positioner;

    public virtual int SlotId => SelectionModel.BuildingSlotId;
    public bool UpToDate => m_lastUpdated == Time.Frame;

    /// <summary>Without a building on the slot, the overlay stays where it is.</summary>
    public void EnsurePositioned()
    {
        if (UpToDate) return;
        m_lastUpdated = Time.Frame;
        if (CalculateTargetPosition() is { } target) m_positioner.SetTargetPos(target);
    }

    protected override void OnFrame() => EnsurePositioned();

    Vector3? CalculateTargetPosition() =>
        Overlay3DModel.GetSlot(SlotId) is { } slot && Overlay3DModel.GetBuilding(SlotId) is { } building
            ? slot.Transform.ToWorld(building.GetOverlayPosition())
            : null;
}
