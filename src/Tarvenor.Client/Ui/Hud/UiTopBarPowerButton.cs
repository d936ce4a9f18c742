/*
 * Turns a click into a signal and leaves the opening of the ranking to whoever listens. The
 * callback is set once, in the first frame, but it reads the player's id only at the click.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud;

/// <summary>Opens the ranking of the players by power.</summary>
public sealed class UiTopBarPowerButton : UiView
{
    [Inject] public UiOpenLeaderboardsSignal OpenLeaderboardsSignal { get; set; }

    [Authored] public UiButton m_button;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ =>
        {
            OpenLeaderboardsSignal.Dispatch(UiLeaderboardType.ByPower, UiLeaderboardContext.Players, Data.PlayerDataProvider.GetId());
            return true;
        });
    }
}
