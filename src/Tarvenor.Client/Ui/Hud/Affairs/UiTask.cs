/*
 * Shows one task of the list and carries out what a click on it does. On each refill UiTaskList
 * calls Initialize, which stores the task, derives m_view from it and then m_currentConfig from
 * the mode; the other methods read these three fields, so they need Initialize to have run.
 * Afterwards a one-second update either refreshes text, bar and time through ShowTimes or, when
 * the entry no longer fits its task, asks the whole list to rebuild. Clicks on the row's button,
 * its text area and the square picture all arrive in OnPressed, which branches on task type and
 * mode.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>An entry of the task list. Work is a row: an icon, a text above a progress bar, and a button with the most useful action or the remaining time.
/// A suggestion is only a picture with a short caption, and tells more when the mouse rests on it.</summary>
public sealed class UiTask : UiListEntry
{
    /// <summary>What a click on the button does.</summary>
    public enum Mode
    {
        /// <summary>
        /// Also decides the shape of the entry: IsSuggestion tests for this mode alone, so a view
        /// that uses it turns the row into a picture.
        /// </summary>
        Goto = 0,
        /// <summary>
        /// The one mode in which ApplyConfig shows the sign on the button.
        /// </summary>
        Speedup = 1,
        Finish = 2,
        Help = 3,
        /// <summary>
        /// Chosen for a march that is not moving, and for a rally attack whose rally is not found.
        /// </summary>
        GotoMarch = 4,
        Rally = 5,
        QueueBuyable = 6,
    }

    /// <summary>The kind of work. Its icon has the same name.</summary>
    public enum Category
    {
        March = 0,
        Construct = 1,
        Research = 2,
        Ceremony = 3,
        Training = 4,
        Fortification = 5,
        Heal = 6,
        EmptyPremiumBuilding = 7,
        EmptyPremiumTraining = 8,
        EmptyPremiumResearch = 9,
        Hunt = 10,
        Crafting = 11,
    }

    [Inject] public PremiumBuildingQueueUnlockViewModel PremiumBuildingQueueUnlockViewModel { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiGoToMapCoordsSelectEntitySignal GotoMapSignal { get; set; }
    [Inject] public RallyShowDetailScreenSignal RallyShowDetailScreenSignal { get; set; }
    [Inject] public IAllianceBuildingsService AllianceBuildingsService { get; set; }

    [Authored] public SceneObject m_row, m_square;
    /// <summary>The text area is the whole row except for the button.</summary>
    [Authored] public UiButton m_button, m_textAreaButton;
    [Authored] public ButtonPart m_buttonType;
    [Authored] public Text m_text, m_buttonText;
    [Authored] public UiTimeFormatter m_timeFormatter;
    [Authored] public BarPart m_progress;
    [Authored] public Image m_categoryImage;
    [Authored] public Plate m_frame;
    [Authored] public ParticleSystem[] m_clickEffects = [];
    /// <summary>The remaining time of a temporary queue.</summary>
    [Authored] public Text m_premiumTime;
    [Authored] public SceneObject m_premiumTimeParent;
    [Authored] public UiButton m_squareButton;
    [Authored] public UiIcon m_squarePicture;
    [Authored] public Text m_squareCaption;

    /// <summary>
    /// A copy of the view model's entry. IsOutdated passes its city task by reference to the data
    /// provider, so it can come to differ from the value that Initialize received.
    /// </summary>
    TaskRootInformationStruct m_rootTaskData;
    UiCityTaskActionViewConfig m_view;
    UiTaskModeConfig m_currentConfig;

    /// <summary>Leads to a building that has nothing to do, in contrast to running work.</summary>
    bool IsSuggestion => m_view.m_taskMode == Mode.Goto;

    /// <summary>
    /// Is 0 when the task has no march; the march lookups below are then made with 0.
    /// </summary>
    long MarchId => m_rootTaskData.m_marchData?.march?.id ?? 0;
    UiMarchType MarchType => Data.AffairMarchDataProvider.GetMarchType(MarchId);
    bool IsMarchMoving => Data.AffairMarchDataProvider.GetMarchStatus(MarchId) is UiMarchStatus.EnRoute or UiMarchStatus.Returning;
    bool IsRallyWaiting => Data.RallyInfoDataProvider.GetRallyState(RallyId) == UiRallyState.WaitingToBeLaunched;

    /// <summary>Below 1 if the march belongs to no rally.</summary>
    long RallyId => m_rootTaskData.m_rallyData?.id
        ?? (MarchType is UiMarchType.RallyAttack or UiMarchType.RallySupport ? Data.RallyInfoDataProvider.GetRallyThatContainsMarchId(MarchId) : 0);

    /// <summary>
    /// All three conditions must hold: the kind of march, its having arrived, and a target that is
    /// an alliance building. While the march is still travelling, GetMarchProgress therefore shows
    /// the journey and not the building.
    /// </summary>
    bool WorksAtAllianceBuilding => MarchType is UiMarchType.Construct or UiMarchType.Destruct or UiMarchType.Repair
        && Data.AffairMarchDataProvider.GetMarchStatus(MarchId) == UiMarchStatus.Stationed
        && Data.AffairMarchDataProvider.GetTargetType(MarchId) == WmEntityType.AllianceBuilding;

    /// <summary>0 for permanent queues, and for queues that are for sale.</summary>
    uint QueueSeconds => m_rootTaskData.m_isPremium && m_rootTaskData.GetQueueId() is var queue and not -1
        ? Data.TasksDataProvider.GetRemainingAvailabilitySeconds(queue)
        : 0;

    /// <summary>
    /// The member's name becomes part of the path, so Category.Heal loads "task/Heal". Renaming a
    /// member changes which picture is requested.
    /// </summary>
    public static Sprite? GetIcon(Category category) => Art.Icon($"task/{category}");

    public void Initialize(in TaskRootInformationStruct root)
    {
        m_rootTaskData = root;
        // Must follow the assignment of m_rootTaskData, which it reads, and precede all uses of
        // IsSuggestion, which reads m_view. ShowTimes comes last because it also needs the
        // m_currentConfig that ApplyConfig sets.
        m_view = GetViewConfig();
        m_categoryImage.Sprite = GetIcon(TaskViews.GetCategory(root));
        m_text.Value = GetText();
        StyleAsPremium(root.m_isPremium);
        TaskListBuilder.Shape(this, IsSuggestion);
        if (IsSuggestion) Suggest(root.m_cityTaskData);
        ApplyConfig(m_view.m_taskMode);
        // A view without a caption key is one that shows the time, so the same test decides here
        // and in ShowTimes.
        EnableTime(m_view.m_buttonLocaKey == null);
        if (m_view.m_buttonLocaKey is { } key) m_buttonText.Value = UiTextTools.Localize(key);
        // Highlights every rally, but a march only while it is not moving, since && binds more
        // tightly than ||.
        m_timeFormatter.SetHighlighted(root.m_taskType == TaskType.Rally || root.m_taskType == TaskType.March && !IsMarchMoving);
        ShowTimes();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // An outdated entry cannot repair itself, because its mode, place and even existence may
        // change. It marks the list dirty, and the refill then calls Initialize again.
        if (updateType.HasFlag(UiLogicEventType.OneSecondUpdate) && IsOutdated()) List.NotifyDirty();
        else ShowTimes();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnPressed);
        m_textAreaButton.SetClickCallback(OnPressed);
        m_squareButton.SetClickCallback(OnPressed);
        // The text is read when the mouse arrives and not when the trigger is set up, so the
        // tooltip follows later calls of Initialize. It is already localized, hence localize:
        // false.
        TooltipTrigger.AddHover(m_squareButton, () => ToolTip?.Open(m_text.Value, "", null, null, localize: false));
        // Drives the countdown and the check in IsOutdated; without it the entry would stand still
        // between refills.
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    /// <summary>True after changes that raise no event: a temporary queue has expired, the remaining work can be finished for free, or gear is ready.</summary>
    bool IsOutdated()
    {
        if (m_rootTaskData.m_taskType != TaskType.CityTask) return false;
        // A reference and not a copy, so that what UpdateVolatileData changes stays in
        // m_rootTaskData.
        ref var task = ref m_rootTaskData.m_cityTaskData;
        // The visible premium time is the memory of the last ShowTimes: if it still shows but
        // QueueSeconds is now 0, the queue has just run out. The tests stop at the first that is
        // true, so UpdateVolatileData does not run in that case. A crafting task without a
        // progress function compares null with 1, which is false.
        return m_premiumTimeParent.ActiveSelf && QueueSeconds == 0
            || Data.AffairCityDataProvider.UpdateVolatileData(ref task)
            || task is { m_category: UiAffairsCategory.Crafting, m_actionType: CityTaskActionType.SpeedUp } && task.m_progressUpdateFunction?.Invoke() >= 1;
    }

    /// <summary>
    /// City tasks take their view from a table by action type; the others are decided here. A march
    /// first looks for a rally: with a RallyId above 0 it opens that rally. Otherwise a moving
    /// march offers a speedup, except for a rally attack, and the rest lead to the map. The caption
    /// GO_THERE needs both a march at rest and one of the three listed types, because "or" joins
    /// the patterns before &amp;&amp; applies; without it the button shows the time.
    /// </summary>
    UiCityTaskActionViewConfig GetViewConfig() => m_rootTaskData.m_taskType switch
    {
        TaskType.None => new(Mode.QueueBuyable, "base.tasklist.buyable_queue_button_label"),
        TaskType.CityTask => TaskViews.Actions[m_rootTaskData.m_cityTaskData.m_actionType],
        TaskType.Rally => new(Mode.Rally),
        _ => new(RallyId > 0 ? Mode.Rally : IsMarchMoving && MarchType != UiMarchType.RallyAttack ? Mode.Speedup : Mode.GotoMarch,
            !IsMarchMoving && MarchType is UiMarchType.RallySupport or UiMarchType.Reinforcement or UiMarchType.Garrison ? TaskViews.GO_THERE : null),
    };

    void ApplyConfig(Mode mode)
    {
        m_currentConfig = TaskViews.Modes[mode];
        // Without a fill colour the bar keeps its last colour, which does not matter because
        // ShowTimes hides it.
        if (m_currentConfig.m_fill is { } color) m_progress.Color = color;
        // A button kind set by the view wins over the one of the mode. It must be assigned before
        // the time styles below, which depend on it.
        m_buttonType.Kind = m_view.m_buttonType ?? m_currentConfig.m_buttonType;
        m_buttonType.Sign!.SceneObject.SetActive(mode == Mode.Speedup);
        m_button.m_clickPositive = m_textAreaButton.m_clickPositive = m_currentConfig.m_clickSound;
        m_timeFormatter.m_valueStyleRegular = m_timeFormatter.m_unitStyleRegular =
            m_buttonType.Kind == ButtonKind.Yellow ? TaskViews.TimeOnYellow : TaskViews.Time;
    }

    /// <summary>The button shows either the time or its caption.</summary>
    void EnableTime(bool enabled)
    {
        m_timeFormatter.SceneObject.SetActive(enabled);
        m_buttonText.SceneObject.SetActive(!enabled);
    }

    void StyleAsPremium(bool isPremium)
    {
        m_frame.Look = isPremium ? TaskLooks.Premium : TaskLooks.Plain;
        m_squareCaption.Color = isPremium ? Theme.Gold400 : Theme.Sand100;
    }

    /// <summary>Each temple has its own picture, because their captions are equal.</summary>
    void Suggest(in CityTaskInformationStruct task)
    {
        var category = TaskViews.GetCategory(m_rootTaskData);
        m_squareCaption.Value = UiTextTools.Localize(TaskViews.Captions[category]);
        // For research, the task's name is expected to be the name of a building type, and
        // TryParse writes the result straight into the picture's field. If the name does not
        // parse, the icon of the category is used as for other suggestions.
        if (category == Category.Research && Enum.TryParse(task.m_name, out m_squarePicture.m_optionalBuildingType))
            m_squarePicture.ShowKind(UiIcon.DataType.BuildingType);
        else if (GetIcon(category) is { } icon) m_squarePicture.ShowSprite(icon);
    }

    string GetText()
    {
        // Filled only for city tasks; the branches for the other task types do not read it.
        var task = m_rootTaskData.m_cityTaskData;
        return m_rootTaskData.m_taskType switch
        {
            TaskType.None => UiTextTools.Localize("base.tasklist.buyable_queue_label"),
            TaskType.March => UiTextTools.GetMarchHeadline(MarchType, isOwn: true),
            TaskType.Rally => UiTextTools.Localize(IsRallyWaiting ? "base.rallies.waiting_rally" : "base.rallies.running_rally"),
            _ when task.m_actionType == CityTaskActionType.GoToBuilding => UiTextTools.GetTaskFinishedText(task.m_actionType, task.m_category, task.m_name),
            _ => task.m_name ?? "",
        };
    }

    void ShowTimes()
    {
        if (m_rootTaskData.m_taskType == TaskType.Rally) m_text.Value = GetText();        // it sets out with the passing of time alone
        // Read once, so that the visibility and the text of the premium time agree. At 0 the label
        // is hidden.
        uint stays = QueueSeconds;
        m_premiumTimeParent.SetActive(stays > 0);
        if (stays > 0) m_premiumTime.Value = UiTextTools.FormatRemainingTime(stays, twoParts: false);
        (float progress, long rest) = GetProgress();
        // A bar needs both a colour from the mode and some progress, so work that has just begun
        // at 0 shows none.
        m_progress.SceneObject.SetActive(m_currentConfig.m_fill != null && progress > 0);
        m_progress.Value = progress;
        if (m_view.m_buttonLocaKey == null) m_timeFormatter.RemainingSeconds = rest;
    }

    (float, long) GetProgress()
    {
        // The second value is the remaining seconds. For a city task it is the end time minus the
        // server's time: an end at 1000 and a current time of 940 leave 60. It can become negative
        // once the end has passed.
        var task = m_rootTaskData.m_cityTaskData;
        return m_rootTaskData.m_taskType switch
        {
            TaskType.None => (0, 0),
            TaskType.March => GetMarchProgress(),
            TaskType.Rally => GetRallyProgress(),
            _ => (task.m_progressUpdateFunction?.Invoke() ?? 0, task.m_taskEndTime - Data.ServerTimeDataProvider.CurrentTime),
        };
    }

    /// <summary>Button and text area differ only for a moving march: the button speeds it up, the text area leads to its target.</summary>
    bool OnPressed(UiButton button)
    {
        // The order of the branches matters. A city task brings its own command, whatever its
        // mode. Speedup requires the row's button, so a click on the text area of a moving march
        // falls through to GoToMarch, as does GotoMarch from either place.
        var mode = m_view.m_taskMode;
        if (m_currentConfig.m_hasClickEffect)
            foreach (var effect in m_clickEffects) effect.Play();
        if (m_rootTaskData.m_taskType == TaskType.CityTask) m_rootTaskData.m_cityTaskData.m_command();
        else if (mode == Mode.QueueBuyable) OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(PremiumBuildingQueueUnlockViewModel));
        else if (mode == Mode.Rally) RallyShowDetailScreenSignal.Dispatch(RallyId);
        else if (mode == Mode.Speedup && button == m_button) SpeedUpMarch();
        else GoToMarch();
        return true;
    }

    (float, long) GetRallyProgress()
    {
        var rallies = Data.RallyInfoDataProvider;
        // Before the launch the bar and time run towards the end of the waiting period, after it
        // towards the end of the march. Both values must come from the same phase, or they would
        // contradict each other.
        return IsRallyWaiting
            ? (rallies.GetExpiryDurationProgress(RallyId), rallies.GetRemainingExpiryDuration(RallyId))
            : (rallies.GetMarchDurationProgress(RallyId), rallies.GetRemainingMarchDuration(RallyId));
    }

    /// <summary>A march that works on an alliance building shows the progress of that building.</summary>
    (float, long) GetMarchProgress()
    {
        var (marches, buildings) = (Data.AffairMarchDataProvider, Data.AllianceBuildingsDataProvider);
        if (!WorksAtAllianceBuilding) return (marches.GetDurationProgress(MarchId), marches.GetRemainingDuration(MarchId));
        long building = marches.GetTargetId(MarchId);
        if (buildings.GetAllianceBuildingInfo(building) != null)
            return (buildings.GetConstructionPointsProgress(building), buildings.GetConstructionPointsRemainingSecs(building));
        // The building is not known yet. This call asks for it and its result is not used here;
        // (0, 0) hides the bar meanwhile, and the next ShowTimes looks again.
        AllianceBuildingsService.GetBuildingInfo(building);
        return (0, 0);
    }

    void SpeedUpMarch()
    {
        // The signal below does not say which march is meant, so the selection has to be set
        // before it is dispatched.
        SelectionModel.SetSelectedMarchId(MarchId);
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpMarch, UiResourceType.Invalid, true, 0);
    }

    void GoToMarch()
    {
        ActionBar?.SetDefaultButtons();
        Data.AffairMarchDataProvider.GetTargetCoordinates(MarchId, out int x, out int y);
        GotoMapSignal.Dispatch(new(x, y), Data.AffairMarchDataProvider.GetTargetType(MarchId));
    }
}
