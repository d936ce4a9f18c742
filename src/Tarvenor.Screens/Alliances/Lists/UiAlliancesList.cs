/*
 * Switches between suggested alliances and search results, with InSearchState choosing the data
 * source, the event to listen for and the title. RequestList sends the matching request, and its
 * callback only counts the answer; the rows come from the data models when UpdateContent calls
 * Refill. In a search, OnVisibleRangeChanged feeds AllianceSearchWindow, which decides when to ask
 * for the next range. The search signals restart or end this cycle.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Model.Alliances;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>The alliances that the server suggests, or the results of a search, which are loaded as they scroll into view.</summary>
public sealed class UiAlliancesList : UiPooledList
{
    const int SUGGESTED_ALLIANCES_REQUEST_COUNT = 20;

    [Authored] public UiDialog m_dialog;
    [Authored] public UiResetScrollbar m_resetScroller;
    [Authored] public Text m_emptyHint;

    readonly AllianceSearchWindow m_window = new();
    AllianceSearchModel? m_searchModel;
    /// <summary>True while the player returns from an alliance's page, so that the list stays as it was.</summary>
    bool m_listShouldRemainUnchanged;
    bool m_requestEntries, m_inSearchState;

    [Inject] public UiSearchAllianceTriggeredSignal AlliancesSearchTriggeredSignal { get; set; }
    [Inject] public UiCancelSearchAllianceTriggeredSignal AlliancesCancelSearchTriggeredSignal { get; set; }
    [Inject] public UiSearchAllianceErrorSignal SearchAllianceErrorSignal { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public AlliancesDataModel AlliancesDataModel { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlags { get; set; }

    public bool InSearchState
    {
        get => m_inSearchState;
        private set
        {
            // Each assignment, even of the same value, ends the unchanged mode and drops the
            // selection.
            m_inSearchState = value;
            m_listShouldRemainUnchanged = false;
            UpdateEventType(value ? UiLogicEventType.AllianceSearchData : UiLogicEventType.AllianceData);
            DeselectAllEntries();
        }
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The test is for equality, so an update that carries a data flag besides WasDirty still
        // refills the list.
        if (updateType == UiLogicEventType.WasDirty && m_listShouldRemainUnchanged) return;
        // Set by OnCancelSearch. RequestList clears the flag, so a later update refills the list
        // instead.
        if (m_requestEntries)
        {
            RequestList();
            return;
        }
        Refill();
        // Within one search only the first range starts at 0. Ranges loaded by scrolling start
        // higher and must not throw the player back to the top.
        if (updateType.HasFlag(UiLogicEventType.AllianceSearchData) && m_window.RequestOffset == 0) m_resetScroller.Reset();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        AlliancesSearchTriggeredSignal.AddListener(OnSearch);
        AlliancesCancelSearchTriggeredSignal.AddListener(OnCancelSearch);
        SearchAllianceErrorSignal.AddListener(OnSearchError);
        // Coming back to a filled list keeps its rows and search state. An empty list, or a
        // missing DialogManager, counts as a fresh start.
        bool isBack = DialogManager?.GoingBack == true && GetEntryCount() > 0;
        if (!isBack)
        {
            InSearchState = false;
            RequestList();
        }
        m_listShouldRemainUnchanged = isBack;
        if (!AlliancesDataModel.SentInviteRequestsInitiallyRequested && !Data.AllianceDataProvider.IsPartOfAlliance())
            AlliancesService.ListSentJoinRequests();
    }

    protected override void RemoveListeners()
    {
        AlliancesSearchTriggeredSignal.RemoveListener(OnSearch);
        AlliancesCancelSearchTriggeredSignal.RemoveListener(OnCancelSearch);
        SearchAllianceErrorSignal.RemoveListener(OnSearchError);
        base.RemoveListeners();
    }

    protected override void OnVisibleRangeChanged(int offset, int count)
    {
        base.OnVisibleRangeChanged(offset, count);
        // SetVisibleRange has to come first, because the window needs the row count even before a
        // search starts. With 8 rows in view, a search first asks for 18 results from 0; at offset
        // 9 nothing happens as 17 < 18, and at offset 10 it asks for 18 more from 18 on.
        if (m_window.SetVisibleRange(offset, count) && InSearchState && m_window.Advance()) RequestList();
    }

    void Refill()
    {
        // The selection is kept by id, as an alliance may move to another index. If it is gone,
        // IndexOf yields -1 and nothing is selected.
        int selected = (GetEntry(GetSelectedIndex()) as UIAllianceListEntryData)?.m_allianceId ?? -1;
        // The loaded ranges of search results may overlap.
        int[] ids = InSearchState
            ? [.. Data.AllianceDataProvider.GetAlliancesSearchResult().Distinct()]
            : [.. AlliancesDataModel.GetAlliancesInfoList().Select(alliance => alliance.id)];
        BeginRefill();
        for (int i = 0; i < ids.Length; i++) AddEntry(new UIAllianceListEntryData(i, ids[i]));
        EndRefill();
        if (ids.Length > 0) m_emptyHint.SceneObject.SetActive(false);
        m_dialog.SetTopBarTitle($"base.alliances.screen_{(InSearchState ? "AllianceSearchResults" : "AllianceList")}", localize: true);
        SetSelectedEntry(Array.IndexOf(ids, selected), notify: true);
    }

    /// <param name="answered">Called with the number of alliances in the answer, or 0 if there is none.</param>
    void RequestList(Action<int>? answered = null)
    {
        m_requestEntries = false;
        if (InSearchState && m_searchModel is { m_input: not "" } search)
        {
            RequestSearchResults(search, answered);
            return;
        }
        // An empty search ends up here too and falls back to suggestions. The language of the last
        // search model still applies, even after a cancel; without one the client's locale is
        // used.
        InSearchState = false;
        AlliancesDataModel.ResetAllianceList();
        string language = m_searchModel is { m_language: not "" } chosen ? chosen.m_language : LocalizationData.Instance.GetLocale().ToString();
        Request(() => SendListRequest(language), answered);
    }

    void SendListRequest(string language)
    {
        if (FeatureFlags.IsAllianceLanguageFlagsEnabled()) AlliancesService.ListSuggested(SUGGESTED_ALLIANCES_REQUEST_COUNT, language);
        else AlliancesService.List(SUGGESTED_ALLIANCES_REQUEST_COUNT);
    }

    void RequestSearchResults(AllianceSearchModel search, Action<int>? answered)
    {
        // Copied to locals because the request may have to wait for the service, while the model
        // and the window can change in the meantime.
        var (query, language, offset, count) = (search.m_input, search.m_language, m_window.RequestOffset, m_window.RequestCount);
        if (count > 0) Request(() => AlliancesService.Search(query, language, offset, count), answered);
    }

    /// <summary>
    /// A null answer and a failure both report 0 to the caller.
    /// </summary>
    void Request(Action send, Action<int>? answered) => AnswerWatch.RunWhenFree(AlliancesService, () => AnswerWatch.Run<Shr.AllianceList>(
        AlliancesService.ServiceName, send, answer => answered?.Invoke(answer?.alliances.Count ?? 0), _ => answered?.Invoke(0)));

    void OnSearch(AllianceSearchModel model)
    {
        m_searchModel = model;
        model.m_isRunning = true;
        AlliancesDataModel.ResetSearch();
        m_window.Reset();
        m_emptyHint.SceneObject.SetActive(false);
        InSearchState = true;
        NotifyDirty();
        // Empty input skips the window, as suggestions are not loaded in ranges. Otherwise Advance
        // sets the first range, which works only after the Reset above.
        if (model.m_input == "" || m_window.Advance()) RequestList(model.Answer);
    }

    void OnCancelSearch()
    {
        if (!InSearchState) return;
        AlliancesDataModel.ResetSearch();
        m_window.Reset();
        // The setter also ends the unchanged mode, so the early return in UpdateContent cannot
        // swallow the request that is left to it here.
        InSearchState = false;
        m_requestEntries = true;
        NotifyDirty();
    }

    void OnSearchError(string text)
    {
        // The rows go and the text takes their place until a new search starts or a refill brings
        // rows.
        Clear();
        SetSelectedEntry(-1, notify: true);
        m_emptyHint.Value = text;
        m_emptyHint.SceneObject.SetActive(true);
    }
}
