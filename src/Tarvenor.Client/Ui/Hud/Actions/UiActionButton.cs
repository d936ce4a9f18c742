using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Actions;

/// One button of a row of actions. It does nothing itself: it tells what the player wants.
public sealed class UiActionButton : UiView
{
    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }

    [Authored] public ActionPart m_look;
    [Authored] public UiButton m_button;
    [Authored] public UiActionButtonType m_type = UiActionButtonType.Invalid;

    public UiActionButtonType GetAction() => m_type;

    public void SetAction(UiActionButtonType type)
    {
        m_type = type;
        UpdateLook();
    }

    public void GreyOut(bool greyOut) => m_look.Closed = greyOut;

    /// The ways between city and map are never "open".
    public void UpdateSelection() => m_look.Chosen = m_type == SelectionModel.SelectedActionButton;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (!m_button.HasClickCallback) m_button.SetClickCallback(OnClick);
        UpdateLook();
    }

    bool OnClick(UiButton button)
    {
        ExecuteAction.Dispatch(m_type);
        return true;
    }

    void UpdateLook()
    {
        if (m_type == UiActionButtonType.Invalid || SelectionModel == null) return;
        m_look.Picture.Sprite = Art.Icon(ActionIcons.Of(m_type));
        m_look.Caption.Value = GetLabel();
        UpdateSelection();
    }

    /// A building that is worked on tells what is done to it, and each building has its own word for a visit.
    string GetLabel()
    {
        var state = Data.BuildingDataProvider.GetStatus(SelectionModel.BuildingSlotId);
        return m_type switch
        {
            UiActionButtonType.UpgradeBuilding when state is UiBuildingState.Constructing or UiBuildingState.Upgrading or UiBuildingState.Destructing => UiTextTools.GetBuildingStatus(state),
            UiActionButtonType.VisitBuilding when UiTextTools.GetVisitText(SelectionModel.BuildingType) is { } visit => visit,
            _ => UiTextTools.GetActionText(m_type),
        };
    }
}
