using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// The row in a building's panel with all that can be done with the building.
public sealed class UiBuildingActionBar : UiServerDrivenView
{
    readonly List<UiActionButtonType> m_currentActions = [];
    ActionRow? m_row;

    [Authored] public UiActionButton m_button;
    /// The panel that the row stands in.
    [Authored] public UiActionButtonType m_skipAction = UiActionButtonType.BuildingInfo;

    public UiActionButton? GetActionButton(UiActionButtonType type) => m_row?.Buttons.FirstOrDefault(button => button.SceneObject.ActiveInHierarchy && button.GetAction() == type);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UiActionBar.ExtractBuildingActions(m_currentActions, SelectionModel.BuildingSlotId);
        m_currentActions.Remove(m_skipAction);
        m_row ??= new(m_button);
        m_row.SetButtons([.. m_currentActions]);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.BuildingData);
    }
}
