using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Actions;

/// One button of a row of actions. It does nothing itself: it tells what the player wants.
public sealed class UiActionButton : UiServerDrivenView
{
    /// Not counted yet. What waits when the button appears is no news.
    const int UNKNOWN = -1;

    int m_lastCount = UNKNOWN;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }

    [Authored] public ActionPart m_look;
    [Authored] public UiButton m_button;
    /// Of the badge.
    [Authored] public Animator m_beat;
    [Authored] public UiActionButtonType m_type = UiActionButtonType.Invalid;

    public UiActionButtonType GetAction() => m_type;

    public void SetAction(UiActionButtonType type)
    {
        if (type != m_type) m_lastCount = UNKNOWN;
        m_type = type;
        UpdateLook();
    }

    /// Off while something else shows in its place.
    public void ShowFace(bool shown)
    {
        m_look.Picture.SceneObject.SetActive(shown);
        m_look.Caption.SceneObject.SetActive(shown);
    }

    public void GreyOut(bool greyOut) => m_look.Closed = greyOut;

    /// The ways between city and map are never "open".
    public void UpdateSelection() => m_look.Chosen = m_type == SelectionModel.SelectedActionButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var counter = ActionCounter.Of(m_type);
        int count = m_look.Badge.Count = counter.Count(Data);
        if (counter.Beats && m_lastCount != UNKNOWN && count > m_lastCount) m_beat.Flash();
        m_lastCount = count;
    }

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
        UpdateEventType(ActionCounter.Of(m_type).Changes);
        NotifyDirty();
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
