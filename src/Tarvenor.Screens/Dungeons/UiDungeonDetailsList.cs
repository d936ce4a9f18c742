using System.Collections;
using Tarvenor.Model.Dungeons;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>One row for each living apostate of the selected dungeon. The selection follows its apostate when others are killed.</summary>
public sealed class UiDungeonDetailsList : UiList
{
    long m_selectedApostateId = -1;
    bool m_hadRows;
    /// <summary>Set while new data refill the list, which stays where the player has scrolled it.</summary>
    bool m_keepsPlace;

    [Inject] public WmDungeonUpdatedSignal DungeonUpdatedSignal { get; set; }
    [Inject] public RallyIdAddedOrRemoved RallyIdAddedOrRemoved { get; set; }
    [Inject] public DungeonOrders Orders { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var dungeons = Data.DungeonDataProvider;
        long selected = m_selectedApostateId;
        m_keepsPlace = m_hadRows;
        BeginRefill();
        for (int i = 0; dungeons.GetSelectedApostateData(i, out var apostate, out int troops, out _); i++)
            ((UiDungeonDetailsListEntry)AddEntry()).SetApostate(apostate, troops);
        EndRefill();
        SetSelectedEntry(m_hadRows ? dungeons.FindApostateIndex(selected) : 0, notify: true);
        m_hadRows = GetEntryCount() > 0;
        m_keepsPlace = false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.DungeonInfoData);
    }

    protected override void OnAfterSelectionChange(int old, int index)
    {
        m_selectedApostateId = (GetSelectedEntry() as UiDungeonDetailsListEntry)?.ApostateId ?? -1;
        Data.StateModel.SetRequiredResource(UiResourceType.Stamina, Math.Max(0, Data.DungeonDataProvider.GetStaminaCost(m_selectedApostateId)));
        if (m_selectedApostateId != -1 && !m_keepsPlace) StartCoroutine(ScrollToSelection());
    }

    /// <summary>The map changes only when a single apostate is left. Earlier kills are noticed by the end of their rally, or when the list opens.</summary>
    protected override void AddListeners()
    {
        DungeonUpdatedSignal.AddListener(OnDungeonUpdated);
        RallyIdAddedOrRemoved.AddListener(RequestInfo);
        RequestInfo();
    }

    protected override void RemoveListeners()
    {
        DungeonUpdatedSignal.RemoveListener(OnDungeonUpdated);
        RallyIdAddedOrRemoved.RemoveListener(RequestInfo);
        m_selectedApostateId = -1;
        m_hadRows = false;
        Data.StateModel.SetRequiredResource(UiResourceType.Stamina, 0);
    }

    /// <summary>Not for the last apostate, because the dungeon is gone once he is killed.</summary>
    void RequestInfo()
    {
        if (Data.DungeonDataProvider.GetSelectedDungeon() is { LastApostate: false } dungeon) Orders.RequestInfo(dungeon);
    }

    void OnDungeonUpdated(MapDataDungeon dungeon, int observers, bool changedRenderable)
    {
        if (dungeon.Id == Data.DungeonDataProvider.GetId()) Orders.RequestInfo(dungeon);
    }

    /// <summary>The row has its expanded height only in the next frame.</summary>
    IEnumerator ScrollToSelection()
    {
        yield return null;
        if (GetSelectedIndex() >= 0) EnsureThatEntryIsFullyVisible(m_parentScrollRect!, GetSelectedIndex());
    }
}
