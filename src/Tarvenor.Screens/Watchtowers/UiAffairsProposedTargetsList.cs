/*
 * Lists the targets of the selected mode and keeps them up to date. ChangeMode stores the mode,
 * marks its button and calls RequestList, which asks the server; the answer marks the list dirty.
 * UpdateContent then passes the mode to the filter, whose Filtered event calls Show to refill the
 * rows. The filter's own buttons reach Show the same way, without a new request.
 */
using Tarvenor.Frame.Logins;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Model.Watchtowers.WatchtowerModel;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Targets near the city: beasts, farming grounds or dungeons. The player changes between them in the bottom bar.</summary>
public sealed class UiAffairsProposedTargetsList : UiList
{
    static readonly Dictionary<UiActionButtonType, WmEntityType> s_modes = new()
    {
        [UiActionButtonType.WatchtowerModeMonsters] = WmEntityType.Monster,
        [UiActionButtonType.WatchtowerModeFarmingGrounds] = WmEntityType.FarmingGround,
        [UiActionButtonType.WatchtowerModeDungeons] = WmEntityType.Dungeon,
    };

    /// <summary>
    /// True from a request until an answer for the mode still selected. Meanwhile an empty list
    /// isn't reported as "nothing found".
    /// </summary>
    bool m_isWaiting;

    [Inject] public IWatchtowerService WatchtowerService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }
    [Inject] public LoginCompletedSignal LoginCompletedSignal { get; set; }
    [Inject] public ExtendedMarchModelChangedSignal MarchModelChangedSignal { get; set; }

    [Authored] public UiAffairsProposedTargetsFilter m_filter;
    [Authored] public ScrollView m_scrollView;
    [Authored] public SceneObject m_nothingFound;

    public static IEnumerable<UiActionButtonType> Modes => s_modes.Keys;

    static WmEntityType Mode => SelectionModel.SelectedWatchtowerMode;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_filter.SetEntries(Mode);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.WatchtowerData);
    }

    protected override void AddListeners()
    {
        ExecuteAction.AddListener(OnExecuteAction);
        LoginCompletedSignal.AddListener(RequestList);
        MarchModelChangedSignal.AddListener(RequestList);
        // Subscribed before ChangeMode, so that no filter result is missed. RemoveListeners takes
        // it off again, or Show would run twice after the next opening.
        m_filter.Filtered += Show;
        // A selected mode that has no button here is replaced by beasts, because ChangeMode throws
        // when it finds no button for the mode.
        ChangeMode(s_modes.ContainsValue(Mode) ? Mode : WmEntityType.Monster);
    }

    protected override void RemoveListeners()
    {
        MarchModelChangedSignal.RemoveListener(RequestList);
        LoginCompletedSignal.RemoveListener(RequestList);
        ExecuteAction.RemoveListener(OnExecuteAction);
        m_filter.Filtered -= Show;
    }

    void OnExecuteAction(UiActionButtonType action)
    {
        // Skips actions that aren't modes, and a click on the current mode, which would otherwise
        // send another request and move the scroll position.
        if (!s_modes.TryGetValue(action, out var mode) || mode == Mode) return;
        ChangeMode(mode);
        m_scrollView.VerticalPosition = 1;
    }

    void ChangeMode(WmEntityType mode)
    {
        SelectionModel.SelectedWatchtowerMode = mode;
        ActionBar?.SelectedAction = s_modes.First(each => each.Value == mode).Key;
        RequestList();
        NotifyDirty();
    }

    /// <summary>Asks again when the player's state arrives anew, because the computer may have slept, and when his marches change,
    /// because one may have killed a beast.</summary>
    void RequestList()
    {
        // Remembers the mode for which is asked. The request may have to wait until the service is
        // free, and the player may change the mode before the answer arrives.
        var mode = Mode;
        m_isWaiting = true;
        AnswerWatch.RunWhenFree(WatchtowerService, () =>
            AnswerWatch.Run<Resp.Propositions>(WatchtowerService.ServiceName, () => WatchtowerService.GetList(mode), _ => End(), _ => End()));

        void End()
        {
            // An answer for a mode that the player has left must not end the wait for the current
            // one. Both callbacks of the request lead here, so the wait doesn't depend on which of
            // them is called.
            if (mode != Mode) return;
            m_isWaiting = false;
            NotifyDirty();
        }
    }

    void Show(IReadOnlyList<WatchtowerEntry> targets, bool changed)
    {
        BeginRefill();
        foreach (var target in targets) ((UiAffairsProposedTargetsListEntry)AddEntry()).Initialize(Mode, target);
        EndRefill();
        m_nothingFound.SetActive(targets.Count == 0 && !m_isWaiting);
        // Only a change of the filter by the player moves the scroll position; refills after an
        // answer leave it.
        if (changed) m_scrollView.VerticalPosition = 1;
    }
}
