/*
 * Draws one place of the podium and handles its two clicks. The owner calls SetData for a winner
 * or SetNoRank for a chest without one, and may do so again for the same place whenever the page
 * turns. Both store the player first and then call ShowRank, which draws what the two cases share.
 * The clicks read the stored player and rank, so they follow the latest call.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>A place on the podium: a winner of last week with his chest, or only the chest.</summary>
public sealed class UiAllianceLeaderboardRankContainer : UiServerDrivenView
{
    /// <summary>
    /// Hides the face in ShowRank and, being below 1, keeps OpenProfile from opening anything.
    /// </summary>
    const int NOBODY = -1;

    static readonly Color s_transparentWhite = Color.White.Faded(0.35f);

    [Authored] public FacePart m_profileImage;
    [Authored] public UiButton m_goToPlayerProfileButton, m_goToChestRewardButton;
    [Authored] public Text m_rankText, m_playerText;
    [Authored] public Image m_chestImage;

    int m_playerId = NOBODY, m_rank;

    /// <summary>Raised with the rank whose chest was clicked.</summary>
    public event Action<int>? ChestClicked;

    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerInfoSignal { get; set; }

    public void SetData(UiPlayerInfo player, int rank)
    {
        // Must be set before ShowRank, which decides by this id whether the face is visible.
        m_playerId = player.id;
        // Avatar numbers below 1 fall back to avatar_1. The player's own face gets a different
        // theme from those of the allies.
        m_profileImage.Show($"avatar_{Math.Max(1, player.avatar)}", Theme.Of(player.id == Data.PlayerDataProvider.GetId() ? Relation.Own : Relation.Ally));
        m_playerText.Value = ForeignText.Clean(player.name ?? "");
        ShowRank(rank, Color.White);
    }

    public void SetNoRank(int rank)
    {
        // Clears the winner of the page shown before; otherwise his face would stay and a click
        // would open his profile.
        m_playerId = NOBODY;
        m_playerText.Value = "";
        ShowRank(rank, s_transparentWhite);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_goToPlayerProfileButton.SetClickCallback(_ => OpenProfile());
        // Registered once, but m_rank is read at the click, so the event carries the rank shown at
        // that moment.
        m_goToChestRewardButton.SetClickCallback(_ =>
        {
            ChestClicked?.Invoke(m_rank);
            return true;
        });
    }

    void ShowRank(int rank, Color chest)
    {
        m_rank = rank;
        m_profileImage.SceneObject.SetActive(m_playerId != NOBODY);
        m_rankText.Value = UiTextTools.FormatRank(rank);
        m_rankText.Color = RankColors.Of(rank) ?? Theme.Sand100;
        m_chestImage.Sprite = UiGfx.GetAllianceLeaderboardRankChest(rank);
        m_chestImage.Color = chest;
    }

    bool OpenProfile()
    {
        if (m_playerId < 1) return false;
        OpenPlayerInfoSignal.Dispatch(m_playerId);
        return true;
    }
}
