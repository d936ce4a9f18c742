using System.Collections;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>A button of an action row. A click dispatches its action; the bar or a dialog executes it.</summary>
public sealed class UiActionButton : UiServerDrivenView
{
    /// <summary>No count yet. The first count must not flash the badge.</summary>
    const int UNKNOWN = -1;

    int m_lastCount = UNKNOWN;
    ActionButtonSprite m_sprites;
    bool m_isHighlighted;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }

    [Authored] public ActionPart m_look;
    [Authored] public UiButton m_button;
    /// <summary>Flashes the badge.</summary>
    [Authored] public Animator m_countAnimator;
    [Authored] public SceneObject m_warningBackground;
    [Authored] public UiActionButtonType m_type = UiActionButtonType.Invalid;

    public bool Warning { set => m_warningBackground.SetActive(value); }

    public UiActionButtonType GetAction() => m_type;

    public void SetAction(UiActionButtonType type)
    {
        if (type != m_type) m_lastCount = UNKNOWN;
        m_type = type;
        Initialize();
    }

    /// <summary>Hides icon and caption, so that something else can be shown in their place.</summary>
    public void ShowFace(bool shown)
    {
        m_look.Picture.SceneObject.SetActive(shown);
        m_look.Caption.SceneObject.SetActive(shown);
    }

    public void GreyOut(bool greyOut) => m_look.Closed = greyOut;

    /// <summary>Updates the look after the selected action has changed.</summary>
    public void UpdateSpriteByState()
    {
        m_look.Chosen = m_isHighlighted || m_type == SelectionModel.SelectedActionButton;
        m_look.Picture.Sprite = m_look.Chosen ? m_sprites.m_pressed : m_sprites.m_default;
    }

    /// <summary>Shows the button as selected for a moment, for example when an item has flown to it.</summary>
    public void StartHighlightEffect(float duration, float delay)
    {
        if (SceneObject.ActiveInHierarchy) StartCoroutine(Highlight(duration, delay));
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var counter = ActionCounter.Of(m_type);
        int count = m_look.Badge.Count = counter.Count(Data);
        if (counter.Beats && m_lastCount != UNKNOWN && count > m_lastCount) m_countAnimator.Flash();
        m_lastCount = count;
        Warning = counter.Warns && Data.IncomingReportsDataProvider.IsAttackIncoming(Shr.TargetType.TargetType_ALLIANCE_BUILDING, isTargeted: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (!m_button.HasClickCallback) m_button.SetClickCallback(OnClick);
        Initialize();
    }

    /// <summary>Ends the highlight, because coroutines stop with the object.</summary>
    protected override void OnDisabled()
    {
        m_isHighlighted = false;
        base.OnDisabled();
    }

    bool OnClick(UiButton button)
    {
        ExecuteAction.Dispatch(m_type);
        return true;
    }

    void Initialize()
    {
        if (SelectionModel == null || !UiGfx.GetActionButton(m_type, SelectionModel.BuildingType, out m_sprites)) return;
        m_look.Caption.Value = GetLabel();
        var counter = UiGfx.GetCounterStyleSetting(m_sprites.m_counterStyle);
        m_look.Badge.Skin().SetStyle(counter.m_counterImageStyle);
        m_look.Badge.Number.Skin().SetStyle(counter.m_counterTextStyle);
        UpdateSpriteByState();
        UpdateEventType(ActionCounter.Of(m_type).Changes);
        NotifyDirty();
    }

    /// <summary>"Upgrade" is replaced by the kind of work that is running, and "Visit" by the building's own word.</summary>
    string GetLabel() => m_type switch
    {
        UiActionButtonType.UpgradeBuilding when UiActionBar.IsSelectedBuildingAtWork =>
            UiTextTools.GetBuildingStatus(Data.BuildingDataProvider.GetStatus(SelectionModel.BuildingSlotId)),
        UiActionButtonType.VisitBuilding when UiTextTools.GetVisitText(SelectionModel.BuildingType) is { } visit => visit,
        _ => UiTextTools.GetActionText(m_type),
    };

    IEnumerator Highlight(float duration, float delay)
    {
        yield return new WaitSeconds(delay);
        m_isHighlighted = true;
        UpdateSpriteByState();
        yield return new WaitSeconds(duration);
        m_isHighlighted = false;
        UpdateSpriteByState();
    }
}
