using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Hud;

/// The row of buttons below the game, and the one who does what they say. A picked building goes through here, too: to its default dialog.
public sealed partial class UiActionBar : UiSelectedBuildingListener
{
    static readonly UiActionButtonType[] s_common =
        [UiActionButtonType.Inventory, UiActionButtonType.Affairs, UiActionButtonType.Alliances, UiActionButtonType.Mails, UiActionButtonType.MoreOptions];
    static readonly UiActionButtonType[] s_defaultActionsCity = [UiActionButtonType.Map, .. s_common];
    static readonly UiActionButtonType[] s_defaultActionsWorldmap = [UiActionButtonType.City, .. s_common];

    ActionButtonList m_actionButtons = null!;
    /// Waits until the row before it has faded.
    (IReadOnlyList<UiActionButtonType> Types, bool IsTabs)? m_nextButtonActions;

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelectedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }

    /// The first button, from which all others are made.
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

    /// For the screen that is open. The list is kept.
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

    /// A hidden bar still hears which building is picked. But its routines end, so no row may wait.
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
