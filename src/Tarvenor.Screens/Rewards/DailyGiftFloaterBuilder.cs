/*
 * Adds a UiDailyLoginRewardsFloater to the HUD's floater slot, with its flags for the world map
 * and for open dialogs both turned off.
 */
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>Adds the button that opens the daily gifts.</summary>
sealed class DailyGiftFloaterBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 10;

    public void AddTo(SceneObject parent)
    {
        var floater = parent.Floater<UiDailyLoginRewardsFloater>("action/m_affairsDailyRewards", "Daily gift");
        floater.m_activeOnWorldmap = false;
        floater.m_showWhenDialogOpen = false;
    }
}
