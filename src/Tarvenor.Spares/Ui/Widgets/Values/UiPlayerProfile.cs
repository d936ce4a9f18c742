/*
 * Shows a player's data as it was when `Open` was called; a later change needs another `Open`. The
 * texts are written before the object is activated, so the previous player does not appear. From
 * the first frame on, the button's click runs `Close`, which deactivates the object.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>A small panel with a player's name, alliance and power.</summary>
public sealed class UiPlayerProfile : UiServerDrivenView
{
    [Authored] public Text m_playerName, m_power;
    [Authored] public UiButton m_button;

    public void Open(Shr.PlayerInfo player)
    {
        m_playerName.Value = UiTextTools.FormatPlayerName(new UiPlayerInfo(player), withAllianceTag: true);
        m_power.Value = UiTextTools.FormatResourceValue(player.power);
        SceneObject.SetActive(true);
    }

    public bool Close(UiButton button)
    {
        SceneObject.SetActive(false);
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(Close);
    }
}
