using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.Ui.Hud.Actions;

/// The row in a building's panel with all that can be done with the building.
public sealed class UiBuildingActionBar : UiServerDrivenView
{
    readonly List<UiActionButtonType> m_currentActions = [];
    ActionRow? m_row;

    [Authored] public UiActionButton m_button;
    /// In place of the picture on the button that leads to the work.
    [Authored] public UiRoundBuildingProgress m_buildingProgress;
    /// The panel that the row stands in.
    [Authored] public UiActionButtonType m_skipAction = UiActionButtonType.BuildingInfo;

    public UiActionButton? GetActionButton(UiActionButtonType type) => m_row?.Buttons.FirstOrDefault(button => button.SceneObject.ActiveInHierarchy && button.GetAction() == type);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UiActionBar.ExtractBuildingActions(m_currentActions, SelectionModel.BuildingSlotId);
        m_currentActions.Remove(m_skipAction);
        m_row ??= new(m_button);
        m_buildingProgress.Transform.SetParent(Transform, keepWorld: false);        // new buttons are copies of the first one
        m_row.SetButtons([.. m_currentActions]);
        ShowProgress();
    }

    void ShowProgress()
    {
        int slot = SelectionModel.BuildingSlotId;
        var upgrade = Data.BuildingProgressProvider.GetTaskEndTime(slot) > 0 ? GetActionButton(UiActionButtonType.UpgradeBuilding) : null;
        foreach (var button in m_row!.Buttons) button.ShowFace(button != upgrade);
        m_buildingProgress.SceneObject.SetActive(upgrade != null);
        if (upgrade == null) return;
        m_buildingProgress.Transform.SetParent(upgrade.Transform, keepWorld: false);
        m_buildingProgress.SetSlotId(slot);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.BuildingData);
    }
}
