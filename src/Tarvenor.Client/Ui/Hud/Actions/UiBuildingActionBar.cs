using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The row of actions in a building's panel.</summary>
public sealed class UiBuildingActionBar : UiOverlayActionBar
{
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelected { get; set; }

    /// <summary>Replaces the icon of the upgrade button while the building is being worked on.</summary>
    [Authored] public UiRoundBuildingProgress m_buildingProgress;
    /// <summary>The action that opens the panel in which the row is shown. It is left out.</summary>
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

    /// <summary>The panel stays open when another building is selected.</summary>
    protected override void AddListeners() => PointOfInterestSelected.AddListener(Refresh);
    protected override void RemoveListeners() => PointOfInterestSelected.RemoveListener(Refresh);

    void Refresh() => NotifyDirty();
}
