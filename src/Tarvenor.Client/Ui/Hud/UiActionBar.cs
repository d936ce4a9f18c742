using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Hud;

/// The row of buttons below the game, and the one who does what they say. A picked building goes through here, too: to its default dialog.
public sealed partial class UiActionBar : UiSelectedBuildingListener
{
    static readonly UiActionButtonType[] s_common =
        [UiActionButtonType.Inventory, UiActionButtonType.Affairs, UiActionButtonType.Alliances, UiActionButtonType.Mails, UiActionButtonType.MoreOptions];
    static readonly UiActionButtonType[] s_defaultActionsCity = [UiActionButtonType.Map, .. s_common], s_defaultActionsWorldmap = [UiActionButtonType.City, .. s_common];

    ActionRow m_row = null!;

    [Inject] public UiStartBuildingTaskSignal StartBuildingTaskSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelectedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }

    /// The first button, from which all others are made.
    [Authored] public UiActionButton m_actionButton;
    [Authored] public ActionBand m_band;
    /// Before the place for a new building opens, the camera is on its way.
    [Authored] public float m_createBuildingDelay = 0.3f;

    public UiActionButtonType SelectedAction
    {
        get => SelectionModel.SelectedActionButton;
        set
        {
            if (value == SelectedAction) return;
            SelectionModel.SelectedActionButton = value;
            m_row.UpdateSelection();
        }
    }

    public IReadOnlyList<UiActionButton> GetActionButtons() => m_row.Buttons;
    public UiActionButton? GetButton(UiActionButtonType type) => m_row.GetButton(type);
    public UiActionButton? GetButton(int index) => m_row.Buttons.ElementAtOrDefault(index);

    /// What has no screen yet is not offered. Without the menu behind "More", the options stand beside the others.
    public void SetDefaultButtons()
    {
        var types = (ApplicationModel.OnMap ? s_defaultActionsWorldmap : s_defaultActionsCity).Where(CanExecute).ToList();
        if (!types.Contains(UiActionButtonType.MoreOptions) && CanExecute(UiActionButtonType.Settings)) types.Add(UiActionButtonType.Settings);
        Show(types, isTabs: false);
    }

    /// For the screen that is open. The list is kept.
    public void UpdateButtons(IReadOnlyList<UiActionButtonType> types) => Show(types, isTabs: true);

    /// Fills in what the building on this slot offers now.
    public static void ExtractBuildingActions(List<UiActionButtonType> result, int slotId)
    {
        var (type, state) = (Data.BuildingDataProvider.GetType(slotId), Data.BuildingDataProvider.GetStatus(slotId));
        var offers = BuildingActionsDefinition.GetActions(type, state);
        result.Clear();
        if (offers.Status) result.Add(UiActionButtonType.BuildingInfo);
        if (offers.Enter && DialogManager?.Exists(type) == true) result.Add(UiActionButtonType.VisitBuilding);
        if (offers.Upgrade && Data.BuildingDataProvider.GetLevel(slotId) < Data.BuildingDataProvider.GetMaxLevel(slotId)) result.Add(UiActionButtonType.UpgradeBuilding);
        if (offers.Destroy) result.Add(UiActionButtonType.DestroyBuilding);
        if (offers.Move) result.Add(UiActionButtonType.MoveBuilding);
        foreach (var custom in BuildingActionsDefinition.GetCustomActions(type))
            if (custom.IsSet(state) && CanExecute(custom.ActionButton)) result.Add(custom.ActionButton);
    }

    public override void PostConstruct()
    {
        m_row = new(m_actionButton);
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
        if (PostConstructCompleted) SetDefaultButtons();
    }

    /// A hidden bar still hears which building is picked.
    protected override void OnDisabled() { }

    protected override void OnBuildingSelected(int slot, BuildingPickMode pickMode)
    {
        var type = Data.BuildingDataProvider.GetType(slot);
        if (type == UiBuildingType.Invalid) VisitLater();
        else if (pickMode == BuildingPickMode.VisitBuilding && BuildingActionsDefinition.GetActions(type, Data.BuildingDataProvider.GetStatus(slot)).Enter) ExecuteAction(UiActionButtonType.VisitBuilding);
        else if (pickMode == BuildingPickMode.OpenDefaultDialog) ExecuteAction(DefaultAction(type, slot));
    }

    protected override void OnPointOfInterestDeselected(PointOfInterestType type)
    {
        if (type != PointOfInterestType.ParadeGround) DialogManager?.CloseCurrent();
    }

    void Show(IReadOnlyList<UiActionButtonType> types, bool isTabs)
    {
        if (m_row.IsSame(types)) return;
        MessageBox?.Close();
        m_row.SetButtons(types, ActionBand.GetButtonWidth(isTabs));
        m_band.Fit(types.Count, isTabs);
    }

    static UiActionButtonType DefaultAction(UiBuildingType type, int slot) => BuildingActionsDefinition.GetActions(type, Data.BuildingDataProvider.GetStatus(slot)).DefaultDialog switch
    {
        DefaultDialog.Status => UiActionButtonType.BuildingInfo,
        DefaultDialog.Upgrade => UiActionButtonType.UpgradeBuilding,
        DefaultDialog.Enter => UiActionButtonType.VisitBuilding,
        _ => UiActionButtonType.Invalid,
    };

    void OnPointOfInterestSelected()
    {
        if (SelectionModel.SelectedPointOfInterestType == PointOfInterestType.ParadeGround) VisitLater();
    }

    void VisitLater()
    {
        if (SceneObject.ActiveInHierarchy) DelayedCall(m_createBuildingDelay, () => ExecuteAction(UiActionButtonType.VisitBuilding));
        else ExecuteAction(UiActionButtonType.VisitBuilding);
    }
}
