/*
 * Copies the current player's id, name and face into the top bar. OnFirstFrame subscribes to
 * player and building events, and UpdateContent then reads the whole player info afresh, passing
 * the event type only to its base.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud;

/// <summary>The player's face, name and palace level. A click on the face opens the profile.</summary>
public sealed class UiTopBarPlayer : UiServerDrivenView
{
    [Authored] public FacePart m_face;
    [Authored] public UiOpenPlayerProfileButton m_profile;
    [Authored] public Text m_name;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var player = Data.PlayerDataProvider.GetPlayerInfo();
        m_profile.PlayerId = player.id;
        m_name.Value = ForeignText.Clean(player.name);
        // The sprite key is built from the avatar value, so an avatar of 7 asks for avatar_7.
        m_face.Show($"avatar_{player.avatar}", Theme.Gold400, player.palaceLevel);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.BuildingData);
    }
}
