/*
 * Lists the player's alliance in rows that carry an index into the provider's member list, so
 * sorting never moves the member data itself. Opening the list requests the members, and each
 * update or change of SortMode runs UpdateMemberList, which sorts, refills and restores the
 * selection by player id. Selections are announced through MemberSelected, which the panels beside
 * the list listen to. RemoveListeners resets the provider's members, so they must be requested
 * again on the next opening.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The members of the player's alliance, sorted by rank or power.</summary>
public sealed class UiAllianceMembersList : UiPooledList
{
    public enum MemberSortMode
    {
        Power = 0,
        Rank = 1,
    }

    [Authored] public UiScrollToListIndex m_scrollHelper;
    [Authored] public UiButton m_btToggleSortMode;
    [Authored] public Text m_sortModeText;

    /// <summary>
    /// Remembers the player rather than the row, because rows move when the list is sorted. While
    /// it is -1, UpdateMemberList picks the player's own row.
    /// </summary>
    int m_lastSelectedPlayerId = -1;

    /// <summary>Raised with the index in the member list, or -1 if no row is selected.</summary>
    public event Action<int>? MemberSelected;

    [Inject] public IAlliancesService AlliancesService { get; set; }

    /// <summary>
    /// The initial value is written straight to the field, so UpdateMemberList doesn't run during
    /// construction.
    /// </summary>
    public MemberSortMode SortMode
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            UpdateMemberList();
        }
    } = MemberSortMode.Rank;

    static IAllianceDataProvider Provider => Data.AllianceDataProvider;

    public int GetSelectedMemberIndex() => GetMemberIndex(GetSelectedIndex());
    /// <summary>
    /// Gives -1 if there is no such row, which listeners take as no selection.
    /// </summary>
    public int GetMemberIndex(int rowIndex) => GetEntry(rowIndex) is UiAllianceMemberEntry.EntryData row ? row.m_idx : -1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Member data alone doesn't lead to a request, or each answer could ask for the next one.
        if (updateType.HasFlag(UiLogicEventType.AllianceData)) RetrieveMembers();
        // Must be read before UpdateMemberList, which fills the rows.
        bool wasEmpty = GetEntryCount() == 0;
        if (UpdateMemberList()) m_scrollHelper.ScrollToDelayed(GetSelectedIndex());
        else if (wasEmpty && GetEntryCount() > 0) m_scrollHelper.ScrollTo(0);
    }

    public bool MailToMember()
    {
        SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.AllianceMembers;
        SelectionModel.SelectedMailRecipient = Provider.GetCurrentAllianceMemberName(GetSelectedMemberIndex());
        return DialogType.CreateMail.OpenDialog(closeOthers: true);
    }

    public bool KickMember()
    {
        AllianceOverlayType.KickMember.OpenOverlay(Provider.GetCurrentAllianceMemberId(GetSelectedMemberIndex()));
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceMemberData);
        m_btToggleSortMode.SetClickCallback(_ =>
        {
            SortMode = SortMode == MemberSortMode.Rank ? MemberSortMode.Power : MemberSortMode.Rank;
            return true;
        });
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        if (DialogManager?.GoingBack != true)           // a member's profile leads back to the same rows
        {
            Clear();
            // Makes the next fill start at the player's own row again.
            m_lastSelectedPlayerId = -1;
        }
        AlliancesService.Detail(Provider.GetAllianceId());
        RetrieveMembers();
        LuminaAnswers.LogAllianceViewMembers();
    }

    protected override void RemoveListeners()
    {
        base.RemoveListeners();
        Provider.ResetMembers();
    }

    protected override void OnAfterSelectionChange(int old, int index)
    {
        base.OnAfterSelectionChange(old, index);
        int member = GetMemberIndex(index);
        // Clearing the selection keeps the last id, so a later refill can select that player
        // again.
        if (member >= 0) m_lastSelectedPlayerId = Provider.GetCurrentAllianceMemberId(member);
        MemberSelected?.Invoke(member);
    }

    /// <summary>Returns true if it has selected the player's own row, which may lie out of view.</summary>
    bool UpdateMemberList()
    {
        // The name of the enum value is part of the text key: Rank gives "base.alliances.Rank".
        // Renaming a value changes the key.
        m_sortModeText.Value = UiTextTools.Localize($"base.alliances.{SortMode}");
        // Until the first member is loaded, the existing rows and selection stay as they are.
        if (!Provider.IsMemberDataAvailable(0)) return false;
        int[] members = [.. MemberOrder.Sort(Provider.GetMemberCount(Provider.GetAllianceId()), SortMode, Provider)];
        int selected = Array.FindIndex(members, member => Provider.GetCurrentAllianceMemberId(member) == m_lastSelectedPlayerId);
        bool picksOwn = m_lastSelectedPlayerId == -1;
        // Yields -1 if the player isn't in the list; the clamp below then chooses a row.
        if (picksOwn) selected = Array.IndexOf(members, Provider.GetMemberIndex(Data.PlayerDataProvider.GetId()));
        BeginRefill();
        for (int i = 0; i < members.Length; i++) AddEntry(new UiAllianceMemberEntry.EntryData(i, members[i]));
        EndRefill();
        // If row 4 was selected and four members remain, the clamp gives 3.
        if (selected < 0) selected = Math.Clamp(GetSelectedIndex(), 0, members.Length - 1);           // the next row moves up when somebody leaves
        SetSelectedEntry(selected, notify: true);
        // Raised even if the row number is unchanged, because that row may now hold another member
        // or newer data. Listeners must cope with a repeated index.
        MemberSelected?.Invoke(GetSelectedMemberIndex());
        return picksOwn;
    }

    void RetrieveMembers() => AlliancesService.ListMembers(0, int.MaxValue, forceNewData: true);
}
