/*
 * Shows one plan as a pooled row, with two pieces of state: m_showCosts, and a timer borrowed
 * while the plan is being made. Changes of data, selection or city resources lead to
 * UpdateContent, which redraws the row from GetEntryData and leaves the bar to ShowProgress.
 * Selecting a row makes CraftingBookGearList call HideCosts on the other active rows. The timer
 * has to go back through ReleaseTimer, which happens when the work ends, when the row shows a plan
 * that is not in progress, or when the listeners are removed.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>A plan in the crafting book: its bonuses, or its costs while it is selected. Its button opens the plan.</summary>
public sealed partial class CraftingBookGearEntry : UiPooledListEntry<CraftingBookGearEntry.EntryData>
{
    const double PROGRESS_INTERVAL = 0.25;

    UiTimer? m_timer;
    bool m_showCosts;

    [Inject] public IUiTimerManager TimerManager { get; set; }

    [Authored] public Graphic[] m_rarityDecorations = [];
    [Authored] public Text m_name;
    [Authored] public UiSkin m_nameFontSkin;
    [Authored] public ModifierRow[] m_modifierRows = [];
    [Authored] public SceneObject m_modifiersContainer, m_costsContainer;
    [Authored] public GearIconComponent m_icon;
    [Authored] public BarPart m_progressFill;
    [Authored] public UiCraftingBookEntryCostList m_costs;
    [Authored] public UiButton m_gotoPlanButton;

    public EntryData? GetEntryData() => GetEntryData(Index);

    public void HideCosts()
    {
        // Rows that already show their bonuses skip the redraw, since BroadcastHideCosts calls
        // this on every other active row. The list's own selection is not touched here.
        if (!m_showCosts) return;
        m_showCosts = false;
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // City resources matter only to the costs, so that event is skipped while the bonuses are
        // shown. A missing entry ends every kind of update, because && binds tighter than ||.
        if (updateType == UiLogicEventType.CityResources && !m_showCosts || GetEntryData() is not { } data) return;
        var plan = data.Plan;
        m_name.Value = UiTextTools.GetGuardianGearName(plan.GroupId);
        m_nameFontSkin.SetStyle(GuardianGearGfxManager.GetGuardianGearRarityTitleFontStyle(plan.Rarity));
        foreach (var decoration in m_rarityDecorations) decoration.Color = GuardianGearGfxManager.GetCraftingGearRarityColor(plan.Rarity);
        if (m_showCosts) m_costs.UpdateContent(plan.Costs, Data.CityResourcesDataProvider);
        else
            for (int i = 0; i < m_modifierRows.Length; i++) m_modifierRows[i].Show(plan.ModifierRanges, i);
        m_costsContainer.SetActive(m_showCosts);
        m_modifiersContainer.SetActive(!m_showCosts);
        m_icon.UpdateContent(plan, data.IsLocked);
        ShowProgress(data);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_gotoPlanButton.SetClickCallback(OnGotoPlan);
        UpdateEventType(UiLogicEventType.CityResources);
    }

    protected override void RemoveListeners()
    {
        ReleaseTimer();
        base.RemoveListeners();
    }

    protected override void OnDataChanged() => NotifyDirty(delayedUpdate: false);

    protected override void OnSelectedStateChanged(bool selected)
    {
        m_showCosts = selected;
        if (selected) ((CraftingBookGearList)List).BroadcastHideCosts(Index);
        NotifyDirty(delayedUpdate: false);
    }

    void ShowProgress(EntryData data)
    {
        m_progressFill.SceneObject.SetActive(data.IsInProgress);
        if (!data.IsInProgress)
        {
            ReleaseTimer();
            return;
        }
        // A timer that is already held is set up again, as taking a second one would lose the
        // first without releasing it.
        m_timer ??= TimerManager.GetTimer();
        m_timer.Init(Data.ServerTimeDataProvider, PROGRESS_INTERVAL, data.StartTime, data.EndTime,
            (_, progress) => m_progressFill.Value = Math.Min(1, progress), OnFinished);
    }

    /// <summary>Work that was hurried ends long after its last step of progress.</summary>
    void OnFinished()
    {
        m_progressFill.Value = 1;
        ReleaseTimer();
    }

    void ReleaseTimer()
    {
        if (m_timer != null) TimerManager.ReleaseTimer(m_timer);
        // Null makes a second call harmless and lets ShowProgress fetch a new timer later.
        m_timer = null;
    }

    bool OnGotoPlan(UiButton button)
    {
        if (GetEntryData() is not { } data) return false;
        HideCosts();
        // CraftingBookGearList scrolls to this index at its next UpdateContent and then sets it to
        // 0, so it is stored before the plan's dialog opens and closes the others.
        SelectionModel.CraftingBookSelectionIndex = Index;
        return DialogManager?.OpenWithParameters(DialogType.CraftingPlan, new CraftingPlanDialogContext(data.Id), closeOthers: true,
            overrideAddToHistory: false) ?? false;
    }
}
