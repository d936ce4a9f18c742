using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Hud;

/// The row of buttons at the bottom of the screen. It executes their actions, and opens the default dialog of a building that was clicked.
public sealed partial class UiActionBar : UiSelectedBuildingListener
{
    static readonly UiActionButtonType[] s_common =
        [UiActionButtonType.Inventory, UiActionButtonType.Affairs, UiActionButtonType.Alliances, UiActionButtonType.Mails, UiActionButtonType.MoreOptions];
    static readonly UiActionButtonType[] s_defaultActionsCity = [UiActionButtonType.Map, .. s_common];
    static readonly UiActionButtonType[] s_defaultActionsWorldmap = [UiActionButtonType.City, .. s_common];

    ActionButtonList m_actionButtons = null!;
    /// The row that replaces the present one when that has faded out; null for none.
    (IReadOnlyList<UiActionButtonType> Types, bool IsTabs)? m_nextButtonActions;

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelectedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }

    /// The template of all buttons, and the first of them.
    [Authored] public UiActionButton m_actionButton;
    [Authored] public ActionBand m_band;
    [Authored] public UiOpenCloseAnimator m_animator;
    [Authored] public float m_fadeOutTime;

    public UiActionButtonType SelectedAction
    {
        get => SelectionModel.SelectedActionButton;
        set
        {
            SelectionModel.SelectedActionButton = value;
            foreach (var button in GetActionButtons()) button.UpdateSpriteByState();
        }
    }

    public IReadOnlyList<UiActionButton> GetActionButtons() => m_actionButtons.GetActionButtons();
    public UiActionButton? GetButton(UiActionButtonType type) => m_actionButtons.GetButton(type);
    public UiActionButton? GetButton(int index) => GetActionButtons().ElementAtOrDefault(index);

    public void SetDefaultButtons() => Show(ApplicationModel.OnMap ? s_defaultActionsWorldmap : s_defaultActionsCity, isTabs: false);

    /// Shows the tabs of the open screen. The caller must not change the list afterwards.
    public void UpdateButtons(IReadOnlyList<UiActionButtonType> types) => Show(types, isTabs: true);

    public override void PostConstruct()
    {
        m_actionButtons = new(m_actionButton);
        SceneSwitchedSignal.AddListener(SetDefaultButtons);
        AllDialogsClosedSignal.AddListener(SetDefaultButtons);
        ExecuteActionSignal.AddListener(ExecuteAction);
        PointOfInterestSelectedSignal.AddListener(OnPointOfInterestSelected);
        base.PostConstruct();
    }

    protected override void PreDestruct()
    {
        SceneSwitchedSignal.RemoveListener(SetDefaultButtons);
        AllDialogsClosedSignal.RemoveListener(SetDefaultButtons);
        ExecuteActionSignal.RemoveListener(ExecuteAction);
        PointOfInterestSelectedSignal.RemoveListener(OnPointOfInterestSelected);
        base.PreDestruct();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (!PostConstructCompleted) return;
        SetDefaultButtons();
        m_animator.Open();
    }

    /// Shows a waiting row at once, because coroutines end with the object. The selection listeners stay, so a hidden bar still reacts to clicks on buildings.
    protected override void OnDisabled()
    {
        m_animator.State = UiOpenCloseAnimator.DialogState.Closed;
        ShowNextButtons();
    }

    void Show(IReadOnlyList<UiActionButtonType> types, bool isTabs)
    {
        if (m_nextButtonActions?.Types.SequenceEqual(types) ?? m_actionButtons.IsSame(types)) return;
        MessageBox?.Close();
        m_nextButtonActions = (types, isTabs);
        if (m_animator.State != UiOpenCloseAnimator.DialogState.Open)
        {
            ShowNextButtons();
            return;
        }
        m_animator.Close();
        DelayedCall(m_fadeOutTime, ShowNextButtons);
    }

    void ShowNextButtons()
    {
        if (m_nextButtonActions is not var (types, isTabs)) return;
        m_nextButtonActions = null;
        m_actionButtons.SetButtons(types);
        m_band.Fit(GetActionButtons(), isTabs);
        if (IsActiveAndEnabled) m_animator.Open();
    }
}
