/*
 * Displays one row from a single tuple of data. `SetData` stores new values and requests an
 * update, and `UpdateContent` derives texts, colours and marks from them. A click goes to
 * `OpenProfile`, which prefers a custom handler, then opens an alliance dialog or dispatches the
 * signal for a player. Ids below 1 belong to nobody, so such rows are never marked as the player's
 * own and open no profile by themselves.
 */
using System.Globalization;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>A player or alliance in a leaderboard, with rank and score. A click opens the profile.</summary>
public sealed class UiGenericLeaderboardEntry : UiServerDrivenView
{
    /// <summary>
    /// Shown as a dash, and it also keeps the mark for the own row hidden.
    /// </summary>
    public const int NO_RANK = -1;
    const string NO_RANK_STRING = "-", LOADING_ENTRY_TEXT = "...";

    [Authored] public Text m_rankText, m_scoreText;
    [Authored] public UiPlayerName m_playerName;
    [Authored] public UiButton m_goToPlayerProfileButton;
    /// <summary>Highlights the first ranks, in the colours of `RankColors`.</summary>
    [Authored] public Image m_rankImage;
    /// <summary>Marks the player's own row, unless `m_rankImage` does.</summary>
    [Authored] public SceneObject m_ownRankFlag;
    /// <summary>Shown in a row without a name.</summary>
    [Authored] public string m_optionalEmptyNameReplacement = "";

    (int EntityId, string AllianceTag, string Name, int Rank, long Score, bool IsAlliance) m_data = (-1, "", "", NO_RANK, 0, false);

    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerInfoSignal { get; set; }

    /// <summary>Replaces the click that opens the profile.</summary>
    public UiButton.CbClick? CustomButtonClickHandler { get; set; }

    /// <summary>Entries that are still loading belong to nobody.</summary>
    bool IsOwnEntry => m_data.EntityId > 0
        && m_data.EntityId == (m_data.IsAlliance ? Data.AllianceDataProvider.GetAllianceId() : Data.PlayerDataProvider.GetId());

    /// <summary>
    /// A missing tag or name becomes an empty string, which `GetDisplayedName` recognizes.
    /// </summary>
    public void SetData(UiPlayerInfo player, int rank, long score) => SetData(player.id, player.allianceTag ?? "", player.name ?? "", rank, score, false);

    public void SetData(int id, string allianceTag, string name, int rank, long score, bool isAllianceEntry)
    {
        var data = (id, allianceTag, name, rank, score, isAllianceEntry);
        // Tuples are compared by value, so setting the same data again causes no update.
        if (data == m_data) return;
        m_data = data;
        NotifyDirty(delayedUpdate: false);
    }

    /// <summary>Returns false if the row's player or alliance is unknown.</summary>
    public bool OpenProfile()
    {
        // Comes before the check of the id, so a custom handler is also called for rows that are
        // still loading.
        if (CustomButtonClickHandler is { } handler) return handler(m_goToPlayerProfileButton);
        if (m_data.EntityId < 1) return false;
        if (m_data.IsAlliance) return OpenAlliance();
        // The signal gives no result, so the click counts as handled once it is dispatched.
        OpenPlayerInfoSignal.Dispatch(m_data.EntityId);
        return true;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int rank = m_data.Rank;
        // Ranks 1 to 3 are on top. The player's own row shows the coloured picture at rank 2, the
        // own mark at rank 7, and neither without a rank.
        bool isTop = RankColors.Of(rank) != null, isOwn = IsOwnEntry;
        m_scoreText.Value = UiTextTools.FormatValueWithDigitGrouping(m_data.Score, asIncrement: false);
        m_rankText.Value = rank == NO_RANK ? NO_RANK_STRING : rank.ToString(CultureInfo.CurrentCulture);
        m_playerName.Set(ForeignText.Clean(m_data.AllianceTag), GetDisplayedName());
        // Set in both cases, because the same row can show somebody else after the next `SetData`.
        m_playerName.m_name.Color = isOwn ? Theme.Gold400 : Theme.Heading.Color;
        m_rankImage.SceneObject.SetActive(isTop);
        m_rankImage.Color = RankColors.Of(rank) ?? Color.White;
        m_ownRankFlag.SetActive(!isTop && isOwn && rank != NO_RANK);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The callback reads the data at the click, so it is set once and stays valid when the row
        // changes.
        m_goToPlayerProfileButton.SetClickCallback(_ => OpenProfile());
    }

    /// <summary>
    /// Only names from the data pass through `ForeignText.Clean`. Without a name, the localized
    /// replacement is used if there is one, otherwise the dots.
    /// </summary>
    string GetDisplayedName() => m_data.Name != "" ? ForeignText.Clean(m_data.Name)
        : m_optionalEmptyNameReplacement != "" ? UiTextTools.Localize(m_optionalEmptyNameReplacement)
        : LOADING_ENTRY_TEXT;

    /// <summary>
    /// The player's own alliance opens in its overview, and any other one in the information dialog
    /// by its id. `OpenProfile` has already excluded ids below 1.
    /// </summary>
    bool OpenAlliance()
    {
        if (IsOwnEntry) return DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceOverview), closeOthers: true);
        return DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(m_data.EntityId), closeOthers: true);
    }
}
