using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Profiles;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Lists all titles with their bearers.</summary>
public sealed class UiKingTitlesMenuDialog : UiServerDrivenView
{
    /// <summary>Cloned for each title.</summary>
    [Authored] public ThroneWarsTitleEntry m_titleEntryPrefab;

    readonly List<ThroneWarsTitleEntry> m_entries = [];

    [Inject] public ResponseAssignedPlayerTitleListSignal ResponseAssignedPlayerTitleListSignal { get; set; }

    /// <summary>Leads from the list to the player who has got a title. If the ruler came from that profile, he only goes back to it:
    /// each time that it is opened adds a step to the way out.</summary>
    public static void LeaveFor(int bearer, UiOpenPlayerProfileByIdSignal openProfile)
    {
        if (DialogManager?.GetCurrentDialogType() == DialogType.KingTitlesMenu) DialogManager.GoBack();
        if (DialogManager?.GetCurrentDialogType() != DialogType.PlayerProfile || ProfileSelection.Resolve() != bearer) openProfile.Dispatch(bearer);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var titles = Data.ThroneWarsDataProvider.GetTitles();
        while (m_entries.Count < titles.Count) m_entries.Add(Life.Clone(m_titleEntryPrefab, m_titleEntryPrefab.Transform.Parent));
        foreach (var (i, entry) in m_entries.Index())
        {
            entry.SceneObject.SetActive(i < titles.Count);
            if (i < titles.Count) entry.Setup(titles[i], BearerOf(titles[i].title), enableButtons: true);
        }
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ResponseAssignedPlayerTitleListSignal.AddListener(OnTitles);
    }

    protected override void RemoveListeners()
    {
        ResponseAssignedPlayerTitleListSignal.RemoveListener(OnTitles);
        base.RemoveListeners();
    }

    static Shr.PlayerInfo? BearerOf(string title) =>
        Data.ThroneWarsDataProvider.GetAssignedPlayerTitles().FirstOrDefault(assigned => assigned.player?.title == title)?.player;

    void OnTitles(Resp.PlayerTitleList titles) => NotifyDirty();
}
