using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Base class for the temples of the city and of the alliance:
/// a research tree, the selected power beside it, and buttons to the neighbouring trees.</summary>
public abstract class UiTemple : UiServerDrivenView
{
    [Inject] public TouchSwipeSignal TouchSwipeSignal { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public UiDivinePowerList m_divinePowerList;
    [Authored] public UiDivinePowerModifiers m_details;
    /// <summary>Each button shows the name of the tree that it leads to.</summary>
    [Authored] public UiButton m_btSwipeLeft, m_btSwipeRight;
    [Authored] public UiButton m_btLevels;
    [Authored] public Text m_level;
    /// <summary>The frame around the tree, in the tree's colour.</summary>
    [Authored] public Plate m_frame;

    public UiDivinePowerGroup PowerGroup => (LocalContext as UiTempleContext)?.m_divinePowerGroup ?? DefaultGroup;

    /// <summary>The tree that is shown when the dialog was opened without a context.</summary>
    protected abstract UiDivinePowerGroup DefaultGroup { get; }
    protected abstract UiLogicEventType EventUpdateType { get; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var group = PowerGroup;
        if (group == UiDivinePowerGroup.Invalid) return;
        SetSelectDivinePowerId(group);
        m_dialog.SetTopBarTitle(GetTitleKey(group), localize: true);
        m_level.Value = DescribeLevel(group);
        m_frame.ShowPowerGroup(group);
        m_btLevels.SceneObject.SetActive(UiDivinePowerModifierList.HasLevels(SelectionModel.SelectedDivinePowerId));
        NameNeighbour(m_btSwipeLeft, SwipeDirection.Right);
        NameNeighbour(m_btSwipeRight, SwipeDirection.Left);
        m_divinePowerList.Show(group, SelectionModel.SelectedDivinePowerId);
        m_details.NotifyDirty(delayedUpdate: false);
    }

    protected abstract string GetTitleKey(UiDivinePowerGroup group);
    /// <summary>A swipe to the left brings in the tree on the right.</summary>
    protected abstract UiDivinePowerGroup GetNextDivineGroup(SwipeDirection direction);
    protected abstract void OpenNextTemple(UiDivinePowerGroup group);

    /// <summary>The trees that were shown before are not kept in the dialog history.</summary>
    protected bool SelectNextTemple(SwipeDirection direction)
    {
        var next = GetNextDivineGroup(direction);
        DialogManager?.RemoveCurrentFromHistoryEntry();
        OpenNextTemple(next);
        NotifyDirty();
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btSwipeLeft.SetClickCallback(_ => SelectNextTemple(SwipeDirection.Right));
        m_btSwipeRight.SetClickCallback(_ => SelectNextTemple(SwipeDirection.Left));
        m_btLevels.SetClickCallback(OnBtLevels);
        m_divinePowerList.Picked += Select;
        m_details.m_selection.Jumped += Select;
        UpdateEventType(EventUpdateType);
    }

    protected override void AddListeners() => TouchSwipeSignal.AddListener(OnSwipe);
    protected override void RemoveListeners() => TouchSwipeSignal.RemoveListener(OnSwipe);

    /// <summary>A locked temple has no level yet. What unlocks it is told beside the tree, where there is more room.</summary>
    static string DescribeLevel(UiDivinePowerGroup group) =>
        !group.IsOfAlliance() && Data.BuildingDataProvider.IsLocked(UiEnumHelper.GetBuildingTypeForDivinePowerGroup(group)) ? ""
            : UiTextTools.Fill("base.label.level_x", Math.Max(1, Data.DivinePowersDataProvider.GetUnlockedLevel(group)));

    /// <summary>Keeps a selection of this tree; else takes the running research, else the furthest power within reach.</summary>
    static void SetSelectDivinePowerId(UiDivinePowerGroup group)
    {
        var powers = Data.DivinePowersDataProvider;
        if (powers.GetGroup(SelectionModel.SelectedDivinePowerId) == group) return;
        string running = powers.GetResearchingDivinePowerId(group);
        SelectionModel.SelectedDivinePowerId = running != "" ? running : powers.GetHighestUnlockedDivinePower(group) ?? powers.GetId(group, 0, 0) ?? "";
    }

    void NameNeighbour(UiButton button, SwipeDirection direction) =>
        button.Get<ButtonPart>()!.Caption!.Value = UiTextTools.Localize($"base.temple.tree_{GetNextDivineGroup(direction)}");

    void Select(string id)
    {
        SelectionModel.SelectedDivinePowerId = id;
        NotifyDirty();
    }

    void OnSwipe(SwipeDirection direction)
    {
        if (MessageBox?.Box.IsOpen != true) SelectNextTemple(direction);
    }

    /// <summary>While the dialog closes, its building is not selected any more.</summary>
    bool OnBtLevels(UiButton button) => PowerGroup != UiDivinePowerGroup.Invalid
        && DialogManager?.OpenWithParameters(DialogType.DivinePower, new UiDivinePowerModifiersContext(GetTitleKey(PowerGroup)),
            closeOthers: true, overrideAddToHistory: false) == true;
}
