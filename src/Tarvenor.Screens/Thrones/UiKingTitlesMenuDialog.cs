using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Lists all titles with their bearers.</summary>
public sealed class UiKingTitlesMenuDialog : UiServerDrivenView
{
    /// <summary>Cloned for each title.</summary>
    [Authored] public ThroneWarsTitleEntry m_titleEntryPrefab;

    readonly List<ThroneWarsTitleEntry> m_entries = [];

    [Inject] public ResponseAssignedPlayerTitleListSignal ResponseAssignedPlayerTitleListSignal { get; set; }

    /// <summary>Goes back to where the ruler came from, once he has given a title.
    /// Otherwise the way out of the bearer's profile would lead here again.</summary>
    public static void Leave()
    {
        if (DialogManager?.GetCurrentDialogType() == DialogType.KingTitlesMenu) DialogManager.GoBack();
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
