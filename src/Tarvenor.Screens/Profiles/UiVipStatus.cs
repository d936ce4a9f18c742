/*
 * Init fills the display from a player's data and finds out by the id whether it is the local
 * player. Others get the name of the level only; the player himself also gets the state, the info
 * button and, below the highest level, the progress. Nothing here listens for changes, so the
 * owner has to call Init again when the data change.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>A player's VIP level. Of the player himself, also whether it counts now and how far the next level is.</summary>
public sealed class UiVipStatus : UiView
{
    [Authored] public Image m_targetImage;
    [Authored] public Text m_levelText, m_vipPoints, m_nextLevelText;
    [Authored] public BarPart m_progressBar;
    [Authored] public UiButton m_infoButton;

    public void Init(UiPlayerInfo player)
    {
        SceneObject.SetActive(player.vipLevel > 0);
        // Without a VIP level the whole object is hidden, so the parts need no update.
        if (player.vipLevel == 0) return;
        bool isOwn = player.id == Data.PlayerDataProvider.GetId(), isActive = player.vipActiveUntil > Data.ServerTimeModel.CurrentTime;
        string level = UiTextTools.GetVipLevelName(player.vipLevel);
        m_levelText.Value = isOwn ? $"{level} {UiTextTools.Localize(isActive ? "base.vip.state_active" : "base.vip.state_inactive")}" : level;
        // Grey means that the player's own VIP is not active. For others the state does not affect
        // the display.
        m_levelText.Color = isOwn && !isActive ? Theme.Mist400 : isOwn ? Theme.Positive : Theme.Sand100;
        m_targetImage.Color = isOwn && !isActive ? Theme.Mist400 : Theme.Gold400;
        m_infoButton.SceneObject.SetActive(isOwn);
        // At the highest level there is no next one to ask for, so ShowProgress, which needs the
        // points of level + 1, must not run.
        bool hasNextLevel = isOwn && !Data.VipDataProvider.IsAtMaxVipLevel();
        m_progressBar.SceneObject.SetActive(hasNextLevel);
        m_vipPoints.SceneObject.SetActive(hasNextLevel);
        m_nextLevelText.SceneObject.SetActive(hasNextLevel);
        if (hasNextLevel) ShowProgress(player);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_infoButton.SetClickCallback(_ => DialogType.Vip.OpenDialog(closeOthers: true));
    }

    void ShowProgress(UiPlayerInfo player)
    {
        // Points are counted from the start of the level. If it starts at 500 and the next at 800,
        // a player with 620 points reads 120 / 300.
        int start = Data.VipDataProvider.GetRequiredPointsForLevel(player.vipLevel), end = Data.VipDataProvider.GetRequiredPointsForLevel(player.vipLevel + 1);
        m_nextLevelText.Value = UiTextTools.GetVipLevelName(player.vipLevel + 1);
        // GetLevelProgress takes no player, so the bar is right only for the local one, and Init
        // calls this method for no other.
        m_progressBar.Value = Data.VipDataProvider.GetLevelProgress();
        m_vipPoints.Value = $"{UiTextTools.FormatVipPoints(player.vipPoints - start)} / {UiTextTools.FormatVipPoints(end - start)}";
    }
}
