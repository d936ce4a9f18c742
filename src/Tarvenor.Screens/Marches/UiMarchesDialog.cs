/*
 * Shows the marches that concern the player and offers the actions that fit the chosen one.
 * OnFirstFrame subscribes to data events and wires the buttons; after that UpdateContent decides
 * what is visible, and choosing a row refreshes only the action buttons. MarchActionRules turns
 * the state of a march into flags, which Show translates into visible buttons. The click handlers
 * read MarchId and RallyId when clicked, so they act on the row chosen at that moment.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Rallies;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Obelisks;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>All that is on the move to or from the player, and what can be done about it.</summary>
public sealed class UiMarchesDialog : UiServerDrivenView
{
    [Inject] public MarchOrders Orders { get; set; }
    [Inject] public IncomingReportsModel IncomingReportsModel { get; set; }
    [Inject] public ObeliskUtils ObeliskUtils { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public RallyShowDetailScreenSignal RallyShowDetailScreenSignal { get; set; }
    [Inject] public UiGoToMarchSignal GoToMarchSignal { get; set; }
    [Inject] public UiGotoPlayerSignal GotoPlayerSignal { get; set; }
    [Inject] public UiSwitchToWorldmapAndInitiateHuntSignal InitiateHuntSignal { get; set; }

    [Authored] public UiMarchList m_list;
    [Authored] public SceneObject m_marchEntriesContainer, m_noMarchesContainer, m_actions;
    [Authored] public UiButton m_moreButton, m_goToButton, m_ignoreButton, m_shieldButton, m_boostButton, m_recallButton;
    /// <summary>Holds the buttons that not every march has.</summary>
    [Authored] public SceneObject m_fittingActions;
    [Authored] public UiButton m_recallAllMarchesButton, m_huntButton;
    /// <summary>Offers one more march for some time.</summary>
    [Authored] public SceneObject m_extraMarchComponents;

    /// <summary>The list keeps its last row while the player sees that there are no marches.</summary>
    UiMarchEntry? ChosenEntry => m_marchEntriesContainer.ActiveSelf ? m_list.ChosenEntry : null;
    /// <summary>
    /// 0 stands for no chosen row. GetActions answers None to it, which hides the actions.
    /// </summary>
    long MarchId => ChosenEntry?.MarchId ?? 0;
    long RallyId => ChosenEntry?.RallyId ?? 0;

    /// <summary>Whether the city's shield lasts longer than the chosen attack is on its way.</summary>
    bool IsSafe => Data.ObeliskDataProvider.GetShieldDurationInSec() > Data.IncomingReportsDataProvider.GetRemainingDuration(MarchId);

    /// <summary>
    /// Null from the provider becomes an empty list, so that callers can count and search without a
    /// check.
    /// </summary>
    static List<Resp.ExtendedMarch> OwnMarches => Data.AffairMarchDataProvider.GetMarchesOfPlayer(Data.PlayerDataProvider.GetId()) ?? [];
    /// <summary>The armies with which the player leads rallies that have not set out.</summary>
    static List<Resp.ExtendedMarch> WaitingRallies => OwnMarches.FindAll(march =>
        Data.ExtendedMarchDataProvider.GetMarchType(march.march!.id) == UiMarchType.RallyAttack && IsRallyWaiting(march.march.id));

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var own = OwnMarches;
        // Either kind is enough: no march of one's own and one incoming report still show the
        // list.
        bool hasAny = own.Count + Data.IncomingReportsDataProvider.GetAmountOfIncomingReports() > 0;
        // Has to come before UpdateSelectedMarchContent, because ChosenEntry reads the active
        // state of this container. In the other order the buttons would follow the previous state.
        m_marchEntriesContainer.SetActive(hasAny);
        m_noMarchesContainer.SetActive(!hasAny);
        // Independent of the chosen row: a rally that has not set out is enough, or else any own
        // march whose flags include Recall.
        m_recallAllMarchesButton.SceneObject.SetActive(
            WaitingRallies.Count > 0 || own.Exists(march => GetActionsOfOwn(march.march!.id).HasFlag(MarchActions.Recall)));
        UpdateSelectedMarchContent();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The tick every second also keeps the comparisons of remaining times current, as for the
        // shield and for help that has arrived.
        UpdateEventType(UiLogicEventType.ExtendedMarchData | UiLogicEventType.IncomingReportsData | UiLogicEventType.RallyData
            | UiLogicEventType.OneSecondUpdate);         // a rally sets out with the passing of time alone
        m_list.Chosen += UpdateSelectedMarchContent;
        m_moreButton.SetClickCallback(OnClickMore);
        m_goToButton.SetClickCallback(OnClickGoTo);
        m_ignoreButton.SetClickCallback(OnClickIgnore);
        m_shieldButton.SetClickCallback(OnClickShield);
        m_boostButton.SetClickCallback(OnClickBoost);
        m_recallButton.SetClickCallback(_ => Orders.Recall(MarchId));
        m_recallAllMarchesButton.SetClickCallback(OnClickRecallAll);
        // One fixed key serves this button, so it is set once; the key of the single recall
        // depends on the chosen march and is renewed with each refresh.
        m_recallAllMarchesButton.SetOrder(MarchOrders.RecallAllKey);
        m_huntButton.SetClickCallback(OnClickHunt);
        // Decided once, on the first frame. The pattern turns down null and an empty id alike.
        m_extraMarchComponents.SetActive(Data.ItemsDataProvider.GetAnyItemIdWithEffect(UiItemEffectType.AddExtraMarch) is { Length: > 0 });
    }

    protected override void AddListeners() => LuminaAnswers.LogAffairsViewTab("marches");

    void UpdateSelectedMarchContent()
    {
        var actions = GetActions();
        m_actions.SetActive(actions != MarchActions.None);
        // More and GoTo are masked out first: More with GoTo leaves None and hides the container,
        // More with Recall leaves Recall and shows it.
        m_fittingActions.SetActive((actions & ~(MarchActions.More | MarchActions.GoTo)) != MarchActions.None);
        Show(m_moreButton, MarchActions.More);
        Show(m_goToButton, MarchActions.GoTo);
        Show(m_ignoreButton, MarchActions.Ignore);
        Show(m_shieldButton, MarchActions.Shield);
        // Read once, so that the closed look and the caption agree. The comparison is strict: a
        // shield of 600 seconds against an attack 600 seconds away is not enough, 601 is.
        bool isSafe = IsSafe;
        var shield = m_shieldButton.Get<ButtonPart>()!;
        (shield.Closed, shield.Caption!.Value) = (isSafe, UiTextTools.Localize(isSafe ? "base.obelisk.SHIELD_ON" : "base.label.shield"));
        Show(m_boostButton, MarchActions.Boost);
        Show(m_recallButton, MarchActions.Recall);
        m_recallButton.SetOrder(MarchOrders.KeyOfRecall(MarchId));
        // For a march from the reports the same button dismisses instead of recalling. Only the
        // caption differs; the click goes to Orders.Recall in both cases.
        m_recallButton.Get<ButtonPart>()!.Caption!.Value = UiTextTools.Localize(
            Data.IncomingReportsDataProvider.HasCurrentId(MarchId) ? "base.alliance_buildings_marches.dismiss" : "base.marchinfo.recall");

        void Show(UiButton button, MarchActions action) => button.SceneObject.SetActive(actions.HasFlag(action));
    }

    /// <summary>
    /// The order counts. An attack is tested before the general lookup in the reports, so that it
    /// gets the rules of an attack and not those of a friend. What no report knows is treated as
    /// the player's own.
    /// </summary>
    MarchActions GetActions()
    {
        var reports = Data.IncomingReportsDataProvider;
        if (MarchId < 1) return MarchActions.None;
        if (reports.IsIncomingAttack(MarchId)) return MarchActionRules.OfAttack(IncomingReportsModel.IsIgnored(MarchId), reports.TargetsPlayerCity(MarchId));
        // Help has arrived when a reinforcing march has 0 seconds left; any other friendly march
        // passes false, even at 0.
        if (reports.HasCurrentId(MarchId))
            return MarchActionRules.OfFriend(hasArrivedToHelp: reports.IsReinforcingMarch(MarchId) && reports.GetRemainingDuration(MarchId) == 0);
        return GetActionsOfOwn(MarchId);
    }

    MarchActions GetActionsOfOwn(long march) => MarchActionRules.OfOwn(
        Data.ExtendedMarchDataProvider.GetMarchType(march), Data.AffairMarchDataProvider.GetMarchStatus(march), IsRallyWaiting(march));

    /// <summary>
    /// Goes from the march to the rally that contains it, and only then to the state of that rally.
    /// </summary>
    static bool IsRallyWaiting(long march) =>
        Data.RallyInfoDataProvider.GetRallyState(Data.RallyInfoDataProvider.GetRallyThatContainsMarchId(march)) == UiRallyState.WaitingToBeLaunched;

    bool OnClickMore(UiButton button)
    {
        // A rally has its own detail screen, which takes precedence over the overlay for single
        // marches.
        if (RallyId > 0)
        {
            RallyShowDetailScreenSignal.Dispatch(RallyId);
            return true;
        }
        // The overlay is pushed without an argument, so the march is handed over through the
        // selection, which has to be set first.
        SelectionModel.SetSelectedMarchId(MarchId);
        OverlayStack?.Push(OverlayType.AffairsMarches, null);
        return true;
    }

    /// <summary>Foreign reinforcements are found by their sender, whose city the map knows.</summary>
    bool OnClickGoTo(UiButton button)
    {
        if (ChosenEntry is not { } entry) return false;
        ActionBar?.SetDefaultButtons();
        // Without a known sender even a reinforcing march is looked up by its own place. The id of
        // the entry is used there, since joined rally troops may point to the march of the rally.
        if (Data.IncomingReportsDataProvider.IsReinforcingMarch(MarchId)
            && IncomingReportsModel.Get(MarchId, includeIndirect: true)?.playerInfo is { } sender) GotoPlayerSignal.Dispatch(sender.id);
        else GoToMarchSignal.Dispatch(entry.GoToMarchId, entry.GetMarchCoords());
        return true;
    }

    bool OnClickIgnore(UiButton button)
    {
        IncomingReportsModel.AddToIgnoreList(MarchId);
        return true;
    }

    /// <summary>Whoever is safe can renew his shield, but is not asked to buy energy for it.</summary>
    bool OnClickShield(UiButton button)
    {
        var obelisk = Data.ObeliskDataProvider;
        // Only a player who is safe while the obelisk is not ready gets past this line, and he is
        // told how long the shield still lasts.
        if (!IsSafe || obelisk.IsReadyForShielding()) return ObeliskUtils.DoShield();
        string left = UiTextTools.FormatRemainingTime(obelisk.GetShieldDurationInSec(), twoParts: true);
        MessageBox?.ShowInfo(UiTextTools.Localize("base.obelisk.SHIELD_ON"), UiTextTools.Fill("base.obelisk.ends_in", left), localize: false);
        return false;
    }

    bool OnClickBoost(UiButton button)
    {
        SelectionModel.SetSelectedMarchId(MarchId);
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpMarch, UiResourceType.Invalid, false, 0);
        return true;
    }

    /// <summary>This sends home, too, who has joined the player's rally.</summary>
    bool OnClickRecallAll(UiButton button)
    {
        var rallies = WaitingRallies;
        // With no waiting rally there is nothing to warn about, and the order goes out at once.
        // Otherwise it is given only from the callback of the warning.
        if (rallies.Count == 0) return Orders.RecallAll();
        // One rally against a dungeon among several is enough for the warning to mention stamina.
        bool costsStamina = rallies.Exists(march => Data.AffairMarchDataProvider.GetTargetType(march.march!.id) == WmEntityType.Dungeon);
        MessageBoxTools.ShowDisbandRallyWarning(costsStamina, _ => Orders.RecallAll());
        return true;
    }

    bool OnClickHunt(UiButton button)
    {
        SelectionModel.SelectedWatchtowerMode = WmEntityType.Monster;
        InitiateHuntSignal.Dispatch();
        return true;
    }
}
