using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.Ui.Hud.Actions;

/// The row in a building's panel with all that can be done with the building.
public sealed class UiBuildingActionBar : UiOverlayActionBar
{
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelected { get; set; }

    /// In place of the picture on the button that leads to the work.
    [Authored] public UiRoundBuildingProgress m_buildingProgress;
    /// The panel that the row stands in.
    [Authored] public UiActionButtonType m_skipAction = UiActionButtonType.BuildingInfo;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        UiActionBar.ExtractBuildingActions(m_currentActions, SelectionModel.BuildingSlotId);
        m_currentActions.Remove(m_skipAction);
        base.UpdateContent(updateType);
    }

    protected override void InitializeActions()
    {
        base.InitializeActions();
        var upgrade = UiActionBar.IsSelectedBuildingAtWork ? GetActionButton(UiActionButtonType.UpgradeBuilding) : null;
        foreach (var button in m_buttons) button.ShowFace(button != upgrade);
        m_buildingProgress.SceneObject.SetActive(upgrade != null);
        if (upgrade == null) return;
        m_buildingProgress.Transform.SetParent(upgrade.Transform, keepWorld: false);
        m_buildingProgress.SetSlotId(SelectionModel.BuildingSlotId);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.BuildingData);
    }

    /// From one building to the next the panel stays open.
    protected override void AddListeners() => PointOfInterestSelected.AddListener(Refresh);
    protected override void RemoveListeners() => PointOfInterestSelected.RemoveListener(Refresh);

    void Refresh() => NotifyDirty();
}
