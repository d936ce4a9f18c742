/*
 * Keeps one row per war of the alliance and writes the current wars into the rows by position at
 * each update. The same update toggles the notice for an empty list and dispatches the rally ids
 * through a signal. While its listeners are attached, an added or removed rally id makes the
 * orders object request unknown details.
 */
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>The wars of the alliance. Displayed wars are marked as seen, and missing details are requested.</summary>
public sealed class UiAllianceRallyOverviewList : UiList
{
    readonly List<long> m_ralliesIds = [];

    [Authored] public SceneObject m_emptyInfo;

    [Inject] public RallyIdAddedOrRemoved RallyIdAddedOrRemoved { get; set; }
    [Inject] public RallyOverviewIsShownSignal RallyOverviewIsShownSignal { get; set; }
    [Inject] public RallyOrders Orders { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var wars = Data.RallyDetailDataProvider.GetRallyWarInfos();
        // Rows are rebuilt only when the number of wars changes. If 3 wars give way to 3 others,
        // the rows stay and the loop below overwrites their contents.
        if (wars.Count != GetEntryCount())
        {
            BeginRefill();
            for (int i = 0; i < wars.Count; i++) AddEntry();
            EndRefill();
        }
        for (int i = 0; i < wars.Count; i++) ((UiAllianceWarOverviewEntry)GetEntry(i)!).UpdateWarInfo(wars[i]);
        m_emptyInfo.SetActive(wars.Count == 0);
        // The same list instance is dispatched at each update, so a listener must not keep it as a
        // snapshot.
        Data.RallyDetailDataProvider.GetRallyIds(m_ralliesIds);
        RallyOverviewIsShownSignal.Dispatch(m_ralliesIds);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.RallyData);
    }

    protected override void AddListeners()
    {
        RallyIdAddedOrRemoved.AddListener(Orders.RequestAllUnknownDetails);
        // Requested once directly too, since rallies added before the listener was attached do not
        // reach it.
        Orders.RequestAllUnknownDetails();
    }

    protected override void RemoveListeners() => RallyIdAddedOrRemoved.RemoveListener(Orders.RequestAllUnknownDetails);
}
